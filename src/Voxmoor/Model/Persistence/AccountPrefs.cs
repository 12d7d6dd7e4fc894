using Zorv.Persistence;

namespace Voxmoor.Model.Persistence;

/// <summary>Preferences of one account, stored under keys that end with its id.</summary>
public sealed class AccountPrefs
{
    private readonly List<IPref> _all = [];

    public AccountPrefs(long? accountId)
    {
        var suffix = accountId is { } id ? $"_{id}" : "";
        CurrentLanguage = Register(Pref.Create("Language" + suffix,
            LanguageWrapper.GetApplicationSystemLanguage().ToCountryCode().First));
    }

    /// <summary>The code of the interface's language.</summary>
    public Pref<string> CurrentLanguage { get; }

    public void RemoveAll() => _all.ForEach(pref => pref.Remove());

    private Pref<T> Register<T>(Pref<T> pref)
    {
        _all.Add(pref);
        return pref;
    }
}
