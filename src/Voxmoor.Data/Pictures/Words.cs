namespace Voxmoor.Data.Pictures;

/// <summary>Lets long lists of names be written as running text.</summary>
internal static class Words
{
    public static string[] Of(string text) =>
        text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
