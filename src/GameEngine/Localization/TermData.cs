namespace GameEngine.Localization;

/// <summary>The texts of one term, one slot for each language of the table; a missing text is null.</summary>
public sealed class TermData(string term, int languages)
{
    public string Term => term;
    public string?[] Languages { get; } = new string?[languages];

    /// <summary>The text that the table was made with, in its first language that has one. It stays when others take its place.</summary>
    public string? OwnText { get; internal set; }
}
