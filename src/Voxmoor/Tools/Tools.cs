namespace Voxmoor.Tools;

/// <summary>Small helpers that belong to no other class.</summary>
public static partial class Tools
{
    /// <summary>Brings a number into 0 to max − 1, also from below zero.</summary>
    public static long RepeatIndex(long val, long max)
    {
        if (max < 1)
            return 0;
        var rest = val % max;
        return rest < 0 ? rest + max : rest;
    }

    /// <returns>−1 or 1 with equal chance.</returns>
    public static int RandomSign() => Random.Shared.Next(2) * 2 - 1;

    /// <returns>Any item; the default value, with an Error line, when there is none.</returns>
    public static T? GetRandomItem<T>(IReadOnlyList<T>? items)
    {
        if (items is { Count: > 0 })
            return items[PseudoRandom.Next(items.Count)];
        var line = items is T[]? "GetRandomItem" : "Tools GetRandomItem";
        Log.Error(line, new ArgumentNullException(nameof(items), "List is empty"));
        return default;
    }
}
