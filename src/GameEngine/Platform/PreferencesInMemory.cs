/*
 * Stores preferences in one dictionary of boxed values, with all typed getters and setters running
 * through the generic Get and Set. Both work under Gate, as do HasKey and DeleteKey. A real change
 * calls OnChanged while the lock is still held, so a subclass can react to it there, and can fill
 * the store through Load.
 */
namespace GameEngine.Platform;

/// <summary>Keeps values for this run only.</summary>
public class PreferencesInMemory : IPreferenceStore
{
    private readonly Dictionary<string, object> _values = new(StringComparer.Ordinal);

    protected Lock Gate { get; } = new();

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);
    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);
    public string GetString(string key, string defaultValue = "") => Get(key, defaultValue);

    public void SetInt(string key, int value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);
    public void SetString(string key, string value) => Set(key, value);

    public bool HasKey(string key)
    {
        lock (Gate)
            return _values.ContainsKey(key);
    }

    public void DeleteKey(string key)
    {
        lock (Gate)
        {
            if (_values.Remove(key))
                OnChanged(key);
        }
    }

    public virtual void Flush()
    {
    }

    /// <summary>Called inside the lock.</summary>
    protected virtual void OnChanged(string key)
    {
    }

    /// <summary>
    /// Takes no lock and doesn't call OnChanged, so filling the store doesn't count as a change.
    /// </summary>
    protected void Load(string key, object value) => _values[key] = value;

    /// <summary>All values; only inside the lock.</summary>
    protected IEnumerable<KeyValuePair<string, object>> Values => _values;

    private T Get<T>(string key, T defaultValue)
    {
        // A value of another type counts as missing: after SetFloat("a", 1), GetInt("a", 5) gives
        // 5.
        lock (Gate)
            return _values.TryGetValue(key, out var value) && value is T match ? match : defaultValue;
    }

    private void Set(string key, object value)
    {
        lock (Gate)
        {
            // An equal value of the same type raises no change. Boxed 1 and 1f differ, so a new
            // type replaces the old value.
            if (_values.TryGetValue(key, out var old) && old.Equals(value))
                return;
            _values[key] = value;
            OnChanged(key);
        }
    }
}
