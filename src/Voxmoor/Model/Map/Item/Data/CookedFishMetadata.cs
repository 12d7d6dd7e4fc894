namespace Voxmoor.Model.Map.Item.Data;

/// <summary>The kinds of cooked fish.</summary>
public enum CookedFishMetadata
{
    CookedFish = 0,
    CookedSalmon = 1,
}
