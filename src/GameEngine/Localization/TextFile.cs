namespace GameEngine.Localization;

/// <summary>The file of one language: a line "Sheet/Key=Text" for each term; "\n" in a text stands for a line break.</summary>
public static class TextFile
{
    public static IEnumerable<(string Term, string Text)> Parse(string content)
    {
        foreach (var line in content.Split('\n'))
            if (line.IndexOf('=') is > 0 and var at)
                yield return (line[..at], line[(at + 1)..].TrimEnd('\r').Replace("\\n", "\n"));
    }
}
