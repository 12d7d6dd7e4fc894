namespace Voxmoor.Model.Map.Item.Data;

/// <summary>The kinds of raw fish.</summary>
public enum FishMetadata
{
    RawFish = 0,
    RawSalmon = 1,
    Clownfish = 2,
    Pufferfish = 3,
}
