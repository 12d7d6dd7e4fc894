using GameEngine.Platform;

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

    /// <summary>Any index, each as likely as its share of all weights.</summary>
    public static int GetIndexByWeight(float[] weightCoefs)
    {
        var drawn = weightCoefs.Sum() * Random.Shared.NextSingle();
        var sum = 0f;
        for (var i = 0; i < weightCoefs.Length; i++)
        {
            if (drawn <= (sum += weightCoefs[i]))
                return i;
        }

        return 0;
    }

    /// <summary>Keeps an angle of 0 to 360 degrees within a limit to either side of 0. Straight behind has no nearer side, and stays.</summary>
    public static float ClampAngle(float angle, float limit) => angle switch
    {
        > 180 => Math.Max(angle, 360 - limit),
        < 180 when angle > limit && angle < 360 - limit => limit,
        _ => angle,
    };

    /// <returns>The place of a number's only bit, counted from 1; −1 when it has none or several.</returns>
    public static int FindPosition(int n) => int.PopCount(n) == 1 ? int.TrailingZeroCount(n) + 1 : -1;

    /// <summary>The game's folder on a memory card, else on the built-in shared storage; empty without either, as on a desktop.</summary>
    public static string GetAndroidExternalFilesDir()
    {
        var folders = PlatformServices.ExternalFolders?.Invoke() ?? [];
        var card = folders.LastOrDefault(static folder => folder is { IsRemovable: true, IsEmulated: false });
        return (card ?? folders.LastOrDefault(static folder => folder.IsEmulated))?.Path ?? "";
    }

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
