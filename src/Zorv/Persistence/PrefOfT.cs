using GameEngine.Platform;
using Zorv.Tools;

namespace Zorv.Persistence;

/// <summary>One stored value: read when the preference is created, written through on every set.</summary>
public class Pref<TType> : IPref
{
    private readonly string _key;
    private readonly TType _defaultValue;
    private readonly Action<string, TType> _prefsSetter;
    private readonly Func<string, TType, TType> _prefsGetter;
    private IPreferenceStore _store = Preferences.Store;
    private TType _value;
    private Action<TType>? _onSet;
    private string? _lastTestName;
    private bool _hasBeenSet;

    public Pref(string key, TType defaultValue, Action<string, TType> prefsSetter, Func<string, TType, TType> prefsGetter)
    {
        _key = key;
        _defaultValue = defaultValue;
        _prefsSetter = prefsSetter;
        _prefsGetter = prefsGetter;
        _value = App.IsTestMode ? defaultValue : prefsGetter(key, defaultValue);
    }

    public TType Value
    {
        get
        {
            Refresh();
            return _value;
        }
        set
        {
            Refresh();
            Set(value);
        }
    }

    /// <summary>Calls an action after every set, also when the value stayed the same. Replaces the action before.</summary>
    public Pref<TType> OnSet(Action<TType>? onSet)
    {
        _onSet = onSet;
        return this;
    }

    public void Reset() => Value = _defaultValue;

    public void Remove()
    {
        if (!App.IsTestMode)
            Preferences.Store.DeleteKey(_key);
        _value = _defaultValue;
        _hasBeenSet = false;
        _onSet?.Invoke(_defaultValue);
    }

    public bool Exists() => _hasBeenSet || Preferences.Store.HasKey(_key);

    private void Set(TType value)
    {
        _value = value;
        _hasBeenSet = true;
        if (!App.IsTestMode)
            _prefsSetter(_key, value);
        _onSet?.Invoke(value);
    }

    private void Refresh()
    {
        // Another store may have been opened since: that of another player, or of the next start.
        if (!App.IsTestMode && !ReferenceEquals(_store, Preferences.Store))
        {
            _store = Preferences.Store;
            _value = _prefsGetter(_key, _defaultValue);
        }

        // Every test starts with the default.
        if (_lastTestName == App.RunningTestName)
            return;
        _lastTestName = App.RunningTestName;
        Set(_defaultValue);
    }
}
