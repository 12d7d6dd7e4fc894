/*
 * Holds keys and values in two parallel lists, where a key and its value share the same index.
 * Lookups search the keys from the front, so their cost grows with the length. Both lists are open
 * to callers, who must change them together.
 */
namespace Voxmoor.Tools;

/// <summary>A short dictionary that keeps the order in which its entries were added.</summary>
public class IndexedDictionary<TKey, TValue>
{
    public List<TKey> Keys { get; } = [];
    public List<TValue> Values { get; } = [];
    public int Count => Keys.Count;

    public void Add(TKey key, TValue value)
    {
        if (Keys.Contains(key))
            throw new ArgumentException("An element with the same key already exists", nameof(key));
        Keys.Add(key);
        Values.Add(value);
    }

    public bool TryGetValue(TKey key, out TValue value)
    {
        var index = IndexOfKey(key);
        // A missing key gives the type's default, which is null for classes, so go by the returned
        // bool.
        value = index < 0 ? default! : Values[index];
        return index >= 0;
    }

    public int IndexOfKey(TKey key) => Keys.IndexOf(key);

    public bool ContainsKey(TKey key) => Keys.Contains(key);

    public void Clear()
    {
        Keys.Clear();
        Values.Clear();
    }
}
