namespace Voxmoor.View.Map;

/// <summary>What a board with advertisements stands beside.</summary>
public enum NativeAdsPlacement
{
    Trader = 0,
    PrivateChest = 1,
    Portal = 2,
}
