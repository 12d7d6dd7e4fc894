namespace Voxmoor.Module.Map.Craft.View;

public enum CraftListItemType
{
    /// <summary>Alone in its group.</summary>
    Simple = 0,
    MinimizedGroup = 1,
    ExpandedGroup = 2,
    SubItem = 3,
}
