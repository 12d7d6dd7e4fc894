namespace Voxmoor.Ads;

/// <summary>A place for advertisements, as a store's network knows it.</summary>
public sealed record StoreAdUnit(string AppId, string Unit)
{
    /// <param name="id">The application id and the unit, joined by an underscore.</param>
    public static StoreAdUnit Parse(string? id) => id?.Split('_') is [var appId, var unit]
        ? new StoreAdUnit(appId, unit)
        : throw new ArgumentException($"\"{id}\" is not an application id and an ad unit joined by \"_\".", nameof(id));
}
