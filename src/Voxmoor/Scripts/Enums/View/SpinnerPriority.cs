namespace Voxmoor.Scripts.Enums.View;

/// <summary>Which waiting spinner stays when several are asked for.</summary>
public enum SpinnerPriority
{
    None = 0,
    Low = 1,
    High = 2,
}
