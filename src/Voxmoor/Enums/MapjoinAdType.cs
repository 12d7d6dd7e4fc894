namespace Voxmoor.Enums;

/// <summary>When a full-screen advertisement accompanies joining a map.</summary>
public enum MapjoinAdType
{
    Noad = 0,
    Before = 1,
    After = 2,
}
