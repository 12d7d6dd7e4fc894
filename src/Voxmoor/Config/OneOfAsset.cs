/*
 * Keeps entries in a list and searches it from the front, comparing keys with their default
 * equality.
 */
namespace Voxmoor.Config;

/// <summary>Values by key; of several entries with one key the first counts.</summary>
public class OneOfAsset<TKey, TReference>
{
    public OneOfAsset()
    {
    }

    public OneOfAsset(params IEnumerable<(TKey Key, TReference Value)> assets) =>
        Assets.AddRange(assets.Select(a => new ObjectByKey<TKey, TReference>(a.Key, a.Value)));

    public List<ObjectByKey<TKey, TReference>> Assets { get; } = [];

    public TReference? Get(TKey k)
    {
        foreach (var asset in Assets)
        {
            if (EqualityComparer<TKey>.Default.Equals(asset.Key, k))
                return asset.Value;
        }

        // A missing key gives null for reference types, but for an enum its zero value, which
        // looks like a real entry.
        return default;
    }
}
