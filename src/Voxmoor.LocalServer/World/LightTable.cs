using Voxmoor.Data.Blocks;

namespace Voxmoor.LocalServer.World;

/// <summary>How cells take, stop and give light, by block id.</summary>
internal static class LightTable
{
    public const int Size = 1024;

    /// <summary>Light lost in the cell: 0 none, 15 all.</summary>
    public static readonly byte[] Opacity = new byte[Size];

    public static readonly byte[] Glow = new byte[Size];

    /// <summary>Single slabs and stairs: lit like air by their neighbours, but they pass nothing on.</summary>
    public static readonly bool[] IsGreedy = new bool[Size];

    static LightTable()
    {
        foreach (var kind in BlockKinds.All)
        {
            Opacity[kind.Id] = kind.Opacity;
            Glow[kind.Id] = kind.Light;
            IsGreedy[kind.Id] = kind.IsGreedyForLight;
        }
    }
}
