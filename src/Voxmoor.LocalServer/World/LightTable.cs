namespace Voxmoor.LocalServer.World;

/// <summary>How cells take, stop and give light, by block id.</summary>
internal static class LightTable
{
    public const int Size = 1024;

    /// <summary>Light lost in the cell: 0 none, 15 all.</summary>
    public static readonly byte[] Opacity = new byte[Size];

    public static readonly byte[] Glow = new byte[Size];

    /// <summary>Slabs and stairs: lit like air by their neighbours, but they pass nothing on.</summary>
    public static readonly bool[] IsGreedy = new bool[Size];

    static LightTable()
    {
        Array.Fill(Opacity, (byte)15);
        // Everything through which one can see.
        foreach (var id in (ReadOnlySpan<int>)[
            0, 6, 20, 26, 31, 32, 37, 38, 39, 40, 50, 51, 55, 59, 63, 64, 65, 68, 69, 70, 71, 72, 75, 76, 77, 78, 80, 81, 83, 85, 90, 92, 93,
            95, 96, 101, 102, 104, 105, 106, 107, 111, 116, 117, 118, 131, 132, 137, 138, 139, 140, 141, 142, 143, 144, 145, 149, 151, 154,
            160, 165, 166, 167, 171, 175, 176, 177, 183, 184, 185, 186, 187, 188, 189, 190, 191, 192, 193, 194, 195, 196, 197, 207,
            500, 501, 502, 503, 504, 505, 506, 507, 508, 509, 510, 511, 512, 513, 514, 515, 516, 517, 518, 519, 522, 523, 524, 525, 526, 527,
            528, 529, 533, 46, 89])
            Opacity[id] = 0;
        Opacity[18] = Opacity[30] = 1;
        Opacity[8] = Opacity[9] = Opacity[10] = Opacity[11] = 2;
        Opacity[79] = 3;

        foreach (var id in (ReadOnlySpan<int>)[44, 126, 182, 53, 67, 108, 109, 114, 128, 134, 135, 136, 156, 163, 164, 180, 520, 521])
            IsGreedy[id] = true;

        foreach (var (id, level) in (ReadOnlySpan<(int, byte)>)[
            (50, 14), (62, 13), (91, 15), (89, 15), (10, 15), (11, 15), (90, 15), (39, 1), (130, 7), (51, 15), (138, 15), (74, 9), (76, 7),
            (116, 12), (124, 15), (117, 1)])
            Glow[id] = level;
    }
}
