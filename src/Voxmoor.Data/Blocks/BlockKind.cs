using Voxmoor.Enums;
using Voxmoor.Model.Map.Block.Material;

namespace Voxmoor.Data.Blocks;

/// <summary>The facts about one kind of block that client, server and content share.</summary>
/// <param name="Key">
/// Key of its name in the sheet "Blocks"; empty for kinds that are never named, absent when each variant has its own.
/// </param>
/// <param name="Tile">Its main tile; absent for kinds that pick their tiles by face or variant.</param>
public sealed record BlockKind(short Id, BlockMaterial Material, string? Key, string? Tile, ItemGroup Group)
{
    /// <summary>Digging time; -1 can't be dug. Absent where the kind keeps the default, 0.</summary>
    public float? Hardness { get; init; }

    /// <summary>Holds out against explosions, before the usual factor of 1.25.</summary>
    public float? Resistance { get; init; }

    /// <summary>How long it burns in a furnace, in ticks.</summary>
    public int FuelTime { get; init; }

    /// <summary>The light it gives, 0 to 15.</summary>
    public byte Light { get; init; }

    /// <summary>The light it swallows, 0 to 15.</summary>
    public byte Opacity { get; init; } = 15;

    /// <summary>Takes light like air, but passes none on.</summary>
    public bool IsGreedyForLight { get; init; }

    public BlockShape Shape { get; init; }

    /// <summary>Carries what needs a support, and panes reach out to it. As its material, if the row doesn't say otherwise.</summary>
    public bool IsSolid { get => field || Material.IsSolid; init; }

    /// <summary>Whether fences reach out to it; without a word they do if it is solid and fills its cell.</summary>
    public bool? JoinsFences { get; init; }

    /// <summary>Whether walls reach out to it; without a word they do if it also hides what is behind it.</summary>
    public bool? JoinsWalls { get; init; }

    /// <summary>The highest metadata that a cell of this kind may hold.</summary>
    public byte MaxMetadata { get; init; }

    /// <summary>How many variants it has as an item; variant i is the item with metadata i.</summary>
    public byte Variants { get; init; } = 1;

    /// <summary>Whether digging or an explosion takes it away. Nobody puts what would stay for ever.</summary>
    public bool IsBreakable { get => field && Hardness != -1; init; } = true;
}
