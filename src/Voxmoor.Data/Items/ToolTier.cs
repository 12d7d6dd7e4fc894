namespace Voxmoor.Data.Items;

/// <summary>What a tool is made of, from <see cref="ToolTiers"/>.</summary>
public enum ToolTier
{
    None,
    Wood,
    Stone,
    Iron,
    Diamond,
    Gold,
    BeeQueen,
}
