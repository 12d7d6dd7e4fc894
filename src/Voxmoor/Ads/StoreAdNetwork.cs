namespace Voxmoor.Ads;

/// <summary>The networks that the advertising software of a store reaches.</summary>
public enum StoreAdNetwork
{
    Microsoft,
    AdDuplex,
    Vungle,
}
