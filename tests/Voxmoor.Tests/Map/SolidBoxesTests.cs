/*
 * Checks SolidBoxes.Of, which turns a block cell and its four side neighbours into the boxes that
 * bar movement. Each row of Cases names a situation, gives the five cells and the expected boxes
 * as text, and the one test walks the rows and compares that text. Left and Right are the
 * neighbours towards low and high x, Back and Forward those towards low and high z. Coordinates
 * are relative to the cell, so a box may reach past it: the upper half of a door starts at y -1
 * and the head of a bed at x -1.
 */
using System.Numerics;
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Xunit;

namespace Voxmoor.Tests.World;

public class SolidBoxesTests
{
    /// <summary>
    /// Rows with Air on all four sides show the boxes of the block alone, while Stone stands for a
    /// neighbour that fences, walls and panes join.
    /// </summary>
    private static readonly BlockCell Air = default, Stone = new(Ids.StoneId, 0);

    /// <summary>The blocks that turn, open or reach out, each with what it bars: from west, floor and south to east, top and north.</summary>
    private static readonly (string Name, BlockCell Cell, BlockCell Left, BlockCell Right, BlockCell Back, BlockCell Forward, string Boxes)[] Cases =
    [
        ("a closed door", new(Ids.WoodDoorId, 0), Air, Air, Air, Air, "0.875 0 0 to 1 2 1"),
        ("an open door", new(Ids.WoodDoorId, 4), Air, Air, Air, Air, "0 0 0 to 1 2 0.125"),
        ("an open door with the other hinge, above", new(Ids.IronDoorId, 4 + 8 + 16), Air, Air, Air, Air, "0 -1 0.875 to 1 1 1"),
        ("a hatch below the ceiling", new(Ids.TrapDoorId, 8), Air, Air, Air, Air, "0 0.8125 0 to 1 1 1"),
        ("the same hatch when open", new(Ids.TrapDoorId, 8 + 4 + 1), Air, Air, Air, Air, "0 0 0 to 1 1 0.1875"),
        ("a gate along z", new(Ids.FenceGateId, 1), Air, Air, Air, Air, "0.4375 0 0 to 0.5625 1.12 1"),
        ("the head of a bed", new(Ids.BedBlockId, 3 + 8), Air, Air, Air, Air, "-1 0 0 to 1 0.5625 1"),
        ("a fence before stone, a gate's end, a gate's front and a wall", new(Ids.FenceId, 0),
            Stone, new(Ids.FenceGateId, 4), new(Ids.FenceGateId, 2), new(Ids.CobbleStoneWallId, 0), "0 0 0.375 to 1 1.12 0.625"),
        ("a wall before stone, a gate's front, a fence and glass", new(Ids.CobbleStoneWallId, 0),
            Stone, new(Ids.FenceGateId, 1), new(Ids.FenceId, 0), new(Ids.GlassId, 0), "0 0 0.25 to 1 1.12 0.75"),
        ("a pane in a corner", new(Ids.GlassPaneId, 0), Stone, Air, new(Ids.GlassPaneId, 0), new(Ids.SnowId, 3),
            "0 0 0.4375 to 0.5625 1 0.5625, 0.4375 0 0 to 0.5625 1 0.5625"),
        ("stairs before stairs across them", new(Ids.WoodStairsId, 0), Air, new(Ids.StoneStairsId, 2), Air, Air,
            "0 0 0 to 1 0.5 1, 0.5 0.5 0.5 to 1 1 1"),
        ("stairs behind stairs across them", new(Ids.WoodStairsId, 4), new(Ids.StoneStairsId, 4 + 3), Air, Air, Air,
            "0 0.5 0 to 1 1 1, 0.5 0 0 to 1 0.5 1, 0 0 0 to 0.5 0.5 0.5"),
        ("stairs in a row that goes on", new(Ids.WoodStairsId, 0), new(Ids.WoodStairsId, 3), Air, new(Ids.WoodStairsId, 0), Air,
            "0 0 0 to 1 0.5 1, 0.5 0.5 0 to 1 1 1"),
        ("a number without a block", new(-3, 300), Air, Air, Air, Air, "0 0 0 to 1 1 1"),
    ];

    [Fact]
    public void BlocksBarTheirCellAsTheyStandAndAsTheyJoinTheirNeighbours()
    {
        foreach (var (name, cell, left, right, back, forward, boxes) in Cases)
        {
            // Numbers are written in the invariant culture, because a decimal comma on the machine
            // would otherwise break the match with the rows.
            var own = SolidBoxes.Of(cell, left, right, back, forward).Select(box => FormattableString.Invariant($"{Text(box.Min)} to {Text(box.Max)}"));
            // The joined text also fixes the number and order of the boxes. The name stands on
            // both sides, so a failure tells which row it comes from.
            Assert.Equal($"{name}: {boxes}", $"{name}: {string.Join(", ", own)}");
        }

        static string Text(Vector3 corner) => FormattableString.Invariant($"{corner.X} {corner.Y} {corner.Z}");
    }
}
