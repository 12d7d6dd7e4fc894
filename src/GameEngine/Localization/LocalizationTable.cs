using System.Collections.Concurrent;

namespace GameEngine.Localization;

/// <summary>
/// Texts in several languages, found by a term "Sheet/Key". A language's name is its code. What a language lacks is
/// answered in the first one. Texts can be added and changed while the program runs.
/// </summary>
public sealed class LocalizationTable
{
    private readonly ConcurrentDictionary<string, TermData> _terms = new();
    private int _current;

    /// <param name="read">The texts of a language with their terms.</param>
    public LocalizationTable(IReadOnlyList<string> languages, Func<string, IEnumerable<(string Term, string Text)>> read)
    {
        Languages = languages;
        for (var i = 0; i < languages.Count; i++)
        {
            foreach (var (term, text) in read(languages[i]))
            {
                var data = AddTerm(term);
                data.Languages[i] = text;
                data.OwnText ??= text;
            }
        }
    }

    public IReadOnlyList<string> Languages { get; }
    public string CurrentLanguage => Languages[_current];
    public IEnumerable<TermData> Terms => _terms.Values;

    /// <summary>An unknown code changes nothing.</summary>
    public void SelectLanguage(string code)
    {
        for (var i = 0; i < Languages.Count; i++)
        {
            if (Languages[i] == code)
                _current = i;
        }
    }

    public bool TryTranslate(string term, out string text)
    {
        text = _terms.TryGetValue(term, out var data) ? data.Languages[_current] ?? data.Languages[0] ?? "" : "";
        return text.Length > 0;
    }

    /// <summary>The texts of a term, which is added when the table doesn't have it.</summary>
    public TermData AddTerm(string term) => _terms.GetOrAdd(term, static (t, count) => new TermData(t, count), Languages.Count);
}
