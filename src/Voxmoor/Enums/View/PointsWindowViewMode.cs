namespace Voxmoor.Enums.View;

/// <summary>What the home point window is used for.</summary>
public enum PointsWindowViewMode
{
    Default = 0,
    Replace = 1,
    Respawn = 2,
}
