namespace Voxmoor.Enums;

/// <summary>How the player signs in.</summary>
public enum SessionType
{
    None = 0,
    Guest = 1,
    Facebook = 2,
    Email = 3,
}
