namespace Voxmoor.Model.Entity;

/// <summary>How a wolf holds its tail.</summary>
public enum TailState
{
    Wild = 0,
    Hostile = 1,
    Tamed = 2,
}
