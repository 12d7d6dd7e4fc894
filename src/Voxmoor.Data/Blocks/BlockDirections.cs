using Voxmoor.Enums;
using static Voxmoor.Enums.CardinalDirections;

namespace Voxmoor.Data.Blocks;

/// <summary>Where blocks that act in one direction look.</summary>
public static class BlockDirections
{
    private static readonly (int X, int Y, int Z)[] Steps = [(0, 0, 1), (0, 0, -1), (1, 0, 0), (-1, 0, 0), (0, 1, 0), (0, -1, 0)];

    /// <summary>The direction of a mouth, spout or face, through a gate, from a bed's foot to its head, of a repeater's output, or to a hook's wall.</summary>
    public static CardinalDirections Of(int id, int metadata) => id switch
    {
        Ids.HopperBlockId => Pick(metadata & 7, Bottom, Bottom, North, South, West, East, Bottom, Bottom),
        Ids.DispenserId or Ids.DropperId => Pick(metadata & 7, Bottom, Top, South, North, West, East),
        Ids.ObserverId => Pick(metadata & 7, Top, Bottom, North, South, East, West),
        Ids.BedBlockId => Pick(metadata & 3, South, West, North, East),
        Ids.RepeaterId or Ids.ComparatorId or Ids.TripwireHookId => Pick(metadata & 3, South, East, North, West),
        _ when BlockKinds.Find(id)?.Shape == BlockShape.FenceGate => Pick(metadata & 3, North, West, South, East),
        _ => North,
    };

    /// <summary>The same as a step to the next cell.</summary>
    public static (int X, int Y, int Z) StepOf(int id, int metadata) => Steps[(int)Of(id, metadata)];

    private static CardinalDirections Pick(int index, params ReadOnlySpan<CardinalDirections> directions) =>
        index < directions.Length ? directions[index] : North;
}
