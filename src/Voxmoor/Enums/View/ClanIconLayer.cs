namespace Voxmoor.Enums.View;

/// <summary>The parts of a clan logo.</summary>
public enum ClanIconLayer
{
    BackgroundColor = 0,
    BackgroundShape = 1,
    BackgroundShapeColor = 2,
    Badge = 3,
}
