/*
 * Holds the items in a wrapper object in memory and writes that wrapper as JSON to the open
 * preference store. The constructor loads it once; after that, reads are answered from memory, and
 * changing members alter the wrapper first and then call SavePrefs.
 */
using System.Collections;
using System.Text.Json;
using GameEngine.Platform;

namespace Zorv.Persistence;

/// <summary>A list that is stored under one key; every change saves all of it.</summary>
public class PrefsList<T> : IList<T>
{
    /// <summary>
    /// The serializer skips public fields by default; with this, items that keep their data in
    /// fields are stored too.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new() { IncludeFields = true };

    private readonly string _key;
    private PrefsListWrapper<T> _wrapper = new();

    public PrefsList(string key)
    {
        _key = key;
        LoadPrefs();
    }

    public int Count => _wrapper.Items.Count;
    public bool IsReadOnly => false;

    public T this[int index]
    {
        // A change made inside a returned object isn't noticed here; call SavePrefs afterwards to
        // keep it.
        get => _wrapper.Items[index];
        set
        {
            _wrapper.Items[index] = value;
            SavePrefs();
        }
    }

    public int IndexOf(T item) => _wrapper.Items.IndexOf(item);

    public bool Contains(T item) => _wrapper.Items.Contains(item);

    public void Insert(int index, T item)
    {
        _wrapper.Items.Insert(index, item);
        SavePrefs();
    }

    public void RemoveAt(int index)
    {
        _wrapper.Items.RemoveAt(index);
        SavePrefs();
    }

    public void Add(T item)
    {
        _wrapper.Items.Add(item);
        SavePrefs();
    }

    public void AddRange(IEnumerable<T> items)
    {
        // Saves once for the whole batch, where Add in a loop would serialize the list for each
        // item.
        _wrapper.Items.AddRange(items);
        SavePrefs();
    }

    public void Clear()
    {
        _wrapper.Items.Clear();
        SavePrefs();
    }

    public void CopyTo(T[] array, int arrayIndex)
    {
        _wrapper.Items.CopyTo(array, arrayIndex);
        SavePrefs();
    }

    public bool Remove(T item)
    {
        var removed = _wrapper.Items.Remove(item);
        if (removed)
            SavePrefs();
        return removed;
    }

    public IEnumerator<T> GetEnumerator() => _wrapper.Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>A stored text that can't be read counts as an empty list.</summary>
    public void LoadPrefs()
    {
        // Starts from an empty list, so items of an earlier load don't survive when the key is
        // missing or the text is damaged.
        _wrapper = new PrefsListWrapper<T>();
        if (!Preferences.Store.HasKey(_key))
            return;
        try
        {
            // The JSON text "null" deserializes to null; the empty wrapper then stays.
            _wrapper = JsonSerializer.Deserialize<PrefsListWrapper<T>>(Preferences.Store.GetString(_key), Format) ?? _wrapper;
        }
        catch (JsonException e)
        {
            // The damaged text remains in the store until the next save overwrites it.
            Log.Warn($"Can't read the stored list {_key}", e);
        }
    }

    /// <summary>
    /// Writes to the store open at this moment. After a change of store, call LoadPrefs first, or
    /// the items of the old one are written into the new one.
    /// </summary>
    public void SavePrefs() => Preferences.Store.SetString(_key, JsonSerializer.Serialize(_wrapper, Format));
}
