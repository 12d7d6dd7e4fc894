/*
 * Fixes the rules by which single blocks behave, each in a fresh TestWorld around one cell. The
 * tests write the surroundings straight into the world, call one method of the block, and then
 * compare the cells or the list in Changes. Writing through the world's indexer adds nothing to
 * Changes, so that list shows what the blocks did themselves, and whether it was marked to be sent
 * to the server. Most expectations are raw metadata, in which single bits stand for direction,
 * half or state. Tap is the shared way to activate a block.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Tools.Map;
using Xunit;
using static Voxmoor.Controller.Game.InteractionResult;
using static Voxmoor.Enums.CardinalDirections;

namespace Voxmoor.Tests.World;

/// <summary>Where blocks may stand, how they are turned, what falls with what, and what a tap does.</summary>
public class BlockRulesTests
{
    private static readonly Vector3i Cell = new(5, 64, 5);

    private readonly TestWorld _world = new();

    /// <summary>
    /// Each row gives the block to place, the block clicked, the side clicked, the expected result
    /// and the metadata. The metadata is compared even where placing fails: a torch on a slab is
    /// refused and still gets 5.
    /// </summary>
    [Theory]
    [InlineData(Ids.TorchId, Ids.StoneId, East, Success, 1)]
    [InlineData(Ids.TorchId, Ids.StoneId, Top, Success, 5)]
    [InlineData(Ids.TorchId, Ids.StoneId, Bottom, Failed, 0)]
    [InlineData(Ids.TorchId, Ids.SlabId, Top, Failed, 5)]
    [InlineData(Ids.TorchId, Ids.FenceId, Top, Success, 5)]
    [InlineData(Ids.StoneButtonId, Ids.GlassId, North, Success, 3)]
    [InlineData(Ids.StoneButtonId, Ids.RedstoneBlockId, Top, Failed, 5)]
    [InlineData(Ids.StoneButtonId, Ids.RedstoneBlockId, Bottom, Success, 0)]
    [InlineData(Ids.LadderId, Ids.StoneId, West, Success, 4)]
    [InlineData(Ids.LadderId, Ids.StoneId, Top, Failed, 0)]
    [InlineData(Ids.HopperBlockId, Ids.StoneId, North, Success, 3)]
    [InlineData(Ids.WoodId, Ids.StoneId, East, Success, 4)]
    [InlineData(Ids.CropsBlockId, Ids.FarmlandId, Top, Success, 0)]
    [InlineData(Ids.CropsBlockId, Ids.DirtId, Top, Failed, 0)]
    [InlineData(Ids.SaplingId, Ids.DirtId, Top, Success, 0)]
    [InlineData(Ids.SaplingId, Ids.MyceliumId, Top, Failed, 0)]
    [InlineData(Ids.DoublePlantsId, Ids.GrassPath, Top, Failed, 0)]
    [InlineData(Ids.CactusId, Ids.SandId, Top, Success, 0)]
    [InlineData(Ids.SugarCaneBlockId, Ids.SandId, Top, Failed, 0)]
    [InlineData(Ids.BambooId, Ids.DirtWithGrassId, Top, Success, 8)]
    [InlineData(Ids.SnowId, Ids.IceId, Top, Failed, 0)]
    [InlineData(Ids.SnowId, Ids.StoneId, Top, Success, 0)]
    [InlineData(Ids.VinesId, Ids.StoneId, North, Success, 1)]
    [InlineData(Ids.VinesId, Ids.FenceId, North, Failed, 1)]
    [InlineData(Ids.LilyPadId, Ids.StillWaterId, Top, Success, 0)]
    [InlineData(Ids.LilyPadId, Ids.StoneId, Top, Failed, 0)]
    [InlineData(Ids.WallSignId, Ids.StoneId, North, Success, 3)]
    [InlineData(Ids.SignId, Ids.WallSignId, Top, Failed, 0)]
    [InlineData(Ids.HeadId, Ids.StoneId, Top, Failed, 0)]
    public void BlocksChooseWhatTheyStandOnAndHow(
        short id, short clicked, CardinalDirections side, InteractionResult expected, byte metadata)
    {
        // The cell passed to CanBePlaced is the clicked one, not the one that the new block would
        // fill.
        _world[Cell] = (clicked, 0);
        var block = _world.Blocks[id];
        Assert.Equal(expected == Success, block.CanBePlaced(side, Cell, out var result));
        Assert.Equal(expected, result);
        Assert.Equal(metadata, block.GetMetadata(side, Cell, 0).DataLo);
    }

    [Theory]
    [InlineData(Ids.DispenserId, North, 2)]
    [InlineData(Ids.DispenserId, Top, 1)]
    [InlineData(Ids.ChestId, North, 2)]
    [InlineData(Ids.PumpkinId, North, 2)]
    [InlineData(Ids.AnvilId, West, 3)]
    [InlineData(Ids.RepeaterId, North, 2)]
    [InlineData(Ids.WoodStairsId, East, 0)]
    [InlineData(Ids.ObserverId, East, 5)]
    public void OthersAreTurnedByThePlayersLook(short id, CardinalDirections look, byte metadata) =>
        Assert.Equal(metadata, _world.Blocks[id].GetMetadata(look, Cell, 0).DataLo);

    [Fact]
    public void NothingIsPlacedInSpawnZonesOrAtTheTopOfTheWorld()
    {
        var stone = _world.Blocks[Ids.StoneId];
        // Clicking the top of layer 126 would fill layer 127. That is the last one of a world 128
        // high, and it is refused although it exists.
        Assert.False(stone.CanBePlaced(Top, new Vector3i(5, 126, 5), out var result));
        Assert.Equal(ModifyUpperBlocks, result);
        // Cell lies in the column (0, 0), so marking that column is enough to forbid building
        // there.
        _world.Map.GetChunk(0, 0).IsSpawnChunk = true;
        Assert.False(stone.CanBePlaced(Top, Cell, out result));
        Assert.Equal(SpawnZone, result);
    }

    /// <summary>
    /// Each row gives the block, its metadata, the side that carries it, and whether its removal is
    /// marked to be sent.
    /// </summary>
    [Theory]
    [InlineData(Ids.TorchId, 1, West, false)]
    [InlineData(Ids.LadderId, 4, East, false)]
    [InlineData(Ids.LeverId, 0, Top, false)]
    [InlineData(Ids.StoneButtonId, 12, North, false)]
    [InlineData(Ids.TripwireHookId, 1, East, false)]
    [InlineData(Ids.WallSignId, 3, South, false)]
    [InlineData(Ids.WallBannerId, 0x54, West, false)]
    [InlineData(Ids.RedstoneDustBlockId, 7, Bottom, false)]
    [InlineData(Ids.SnowId, 3, Bottom, false)]
    [InlineData(Ids.CarpetId, 3, Bottom, true)]
    [InlineData(Ids.CactusId, 0, Bottom, true)]
    [InlineData(Ids.DandelionId, 0, Bottom, true)]
    [InlineData(Ids.DoublePlantsId, 12, Bottom, false)]
    [InlineData(Ids.WoodDoorId, 8, Bottom, false)]
    public void WhatCarriesABlockTakesItAlong(short id, byte metadata, CardinalDirections support, bool isSent)
    {
        _world[Cell] = (id, metadata);
        var block = _world.Blocks[id];
        // Stone stands on every side, so that only the removals below can matter. A cactus gets
        // empty sides and sand beneath it instead.
        foreach (var side in Enum.GetValues<CardinalDirections>().Where(side => side != None))
            _world[Cell + side] = id == Ids.CactusId && side.IsHorizontal() ? default : ((short)Ids.StoneId, (byte)0);
        if (id == Ids.CactusId)
            _world[Cell + Bottom] = (Ids.SandId, 0);

        // The opposite side goes first and must change nothing; only then does the support go. A
        // torch with metadata 1 outlives the loss of its east neighbour and falls with the west
        // one.
        _world[Cell + support.Inverse()] = default;
        block.OnNeighborBlockChange(Cell + support.Inverse(), support);
        Assert.Empty(_world.Changes);
        _world[Cell + support] = default;
        block.OnNeighborBlockChange(Cell + support, support.Inverse());
        // Exactly one change: the cell itself becomes air, id 0 with metadata 0.
        Assert.Equal((Cell, (short)0, (byte)0, isSent), Assert.Single(_world.Changes));
    }

    [Theory]
    [InlineData(Ids.WoodDoorId, 1, 8)]
    [InlineData(Ids.DoublePlantsId, 4, 8)]
    public void TheServerHearsOfTheLowerHalfOnly(short id, byte lower, byte upperBit)
    {
        var above = Cell + Vector3i.Up;
        // Whichever half is broken, both have to go, and only the removal of the lower one is
        // sent.
        foreach (var broken in new[] { Cell, above })
        {
            _world[Cell] = (id, lower);
            _world.Blocks[id].DependentPut(lower, Cell);
            // The upper half carries the lower one's metadata with bit 8 added: a door's 1 becomes
            // 9, a plant's 4 becomes 12.
            Assert.Equal((id, (byte)(lower | upperBit)), _world[above]);
            // DependentPut has placed the upper half, and that must not count among the changes of
            // the breaking.
            _world.Changes.Clear();
            _world.Blocks[id].BreakBlock(broken, sendEvent: true);
            // Sorted by height, because the order of the two changes may depend on which half was
            // broken.
            Assert.Equal(
                [(Cell, true), (above, false)],
                _world.Changes.Select(change => (change.Position, change.Sent)).OrderBy(change => change.Position.Y));
        }
    }

    [Fact]
    public void ABedTakesItsOtherHalfButNotTheNeighbours()
    {
        var bed = _world.Blocks[Ids.BedBlockId];
        var head = Cell + Vector3i.Forward;
        _world[Cell] = (Ids.BedBlockId, 2);
        // 10 is 2 with bit 8 added, so this is the head of the same bed, and breaking it clears
        // the foot as well.
        _world[head] = (Ids.BedBlockId, 10);
        bed.BreakBlock(head, sendEvent: true);
        Assert.Equal((default, default), (_world[Cell], _world[head]));

        _world[Cell] = (Ids.BedBlockId, 2);
        // Here 3 lacks bit 8 and has another direction, so this cell belongs to a different bed
        // and must stay.
        _world[head] = (Ids.BedBlockId, 3);
        bed.BreakBlock(Cell, sendEvent: true);
        Assert.Equal((Ids.BedBlockId, 3), _world[head]);
    }

    /// <summary>
    /// Each row gives the metadata before and after a tap. Only the bits that the tap concerns may
    /// change: a note block's 56 is 32 + 24, and as 24 is the last note it wraps to 0 and leaves
    /// 32. The repeater's 0x2E has its two delay bits, 0x0C, full; they go back to 0 and the rest
    /// stays as 0x22.
    /// </summary>
    [Theory]
    [InlineData(Ids.RepeaterId, 0x2E, 0x22)]
    [InlineData(Ids.RepeaterId, 0x01, 0x05)]
    [InlineData(Ids.ComparatorId, 0x0B, 0x0F)]
    [InlineData(Ids.NoteBlockId, 24, 0)]
    [InlineData(Ids.NoteBlockId, 56, 32)]
    [InlineData(Ids.LeverId, 13, 5)]
    [InlineData(Ids.StoneButtonId, 4, 12)]
    [InlineData(Ids.DaylightDetectorId, 0, 32)]
    [InlineData(Ids.TrapDoorId, 1, 5)]
    [InlineData(Ids.CakeId, 5, 6)]
    public void ATapShowsAtOnceAndIsReported(short id, byte before, byte after)
    {
        // The returned cell says that the tap had an effect. The change itself is made in the
        // local world and not marked as sent.
        Assert.Equal(Cell, Tap(id, before));
        Assert.Equal((id, after), _world[Cell]);
        Assert.All(_world.Changes, change => Assert.False(change.Sent));
    }

    [Fact]
    public void TapsEndWhereTheyHaveNoEffect()
    {
        // 12 is 4 with the pressed bit 8, so a second press does nothing: no cell is returned and
        // the metadata stays.
        Assert.Null(Tap(Ids.StoneButtonId, 12));
        Assert.Equal((Ids.StoneButtonId, 12), _world[Cell]);
        Assert.Null(Tap(Ids.GlowingRedstoneOreId, 0));
        // 6 is the last stage of a cake, so this bite removes the block instead of counting on to
        // 7.
        Assert.Equal(Cell, Tap(Ids.CakeId, 6));
        Assert.Equal(default, _world[Cell]);
    }

    [Fact]
    public void NotesSoundAsTheBlockBelowSaysAndOnlyUnderTheOpenSky()
    {
        _world[Cell + Vector3i.Down] = (Ids.WoolId, 0);
        _world[Cell] = (Ids.NoteBlockId, 12);
        var note = _world.Blocks[Ids.NoteBlockId];
        // The metadata passed is the new one, while the cell still holds 12. Wool below selects
        // the guitar, and note 24 sounds at twice the normal pitch.
        var effect = note.GetUsageEffect(Cell, 24);
        Assert.Equal((PlayerAudioType.Guitar, 2f), (effect.AudioType, effect.AudioPitch));
        // The same value as in the cell means that nothing was played. With bit 32 added the value
        // differs, and the note sounds again.
        Assert.Equal(default, note.GetUsageEffect(Cell, 12).Type);
        Assert.NotEqual(default, note.GetUsageEffect(Cell, 12 | 32).Type);
        _world[Cell + Vector3i.Up] = (Ids.StoneId, 0);
        Assert.Equal(default, note.GetUsageEffect(Cell, 24).Type);
    }

    [Fact]
    public void WiresJoinWiresUpAndDownAndPowerBesideThem()
    {
        var wire = (RedstoneWireBlock)_world.Blocks[Ids.RedstoneDustBlockId];
        var step = Cell + Vector3i.Forward + Vector3i.Up;
        _world[Cell + Vector3i.Right] = (Ids.LeverId, 5);
        // The second wire lies one cell forward and one up, so the two can only join diagonally
        // over the step.
        _world[Cell] = _world[step] = (Ids.RedstoneDustBlockId, 0);
        // The low bits 0011 come from the wire up the step and 0001_0000 from the lever, as the
        // later mask shows, where only the lever is left. The upper wire sees its partner below as
        // 0100.
        Assert.Equal(0b0001_0011, wire.CheckNeighborBlocks(Cell));
        Assert.Equal(0b0000_0100, wire.CheckNeighborBlocks(step));
        // A solid block over the lower wire cuts the diagonal, and both ends must notice it.
        _world[Cell + Vector3i.Up] = (Ids.StoneId, 0);
        Assert.Equal(0b0001_0000, wire.CheckNeighborBlocks(Cell));
        Assert.Equal(0, wire.CheckNeighborBlocks(step));
    }

    [Fact]
    public void FluidsSlopeFromTheirSource()
    {
        var water = (FlowingBlock)_world.Blocks[Ids.WaterId];
        _world[Cell] = (Ids.WaterId, 0);
        _world[Cell + Vector3i.Right] = (Ids.WaterId, 1);
        // Level 0 is the source and level 1 lies to its right, so the flow points almost purely
        // along X.
        Assert.True(water.GetFlowingDirection(Cell, 0).X > 0.99f);
        var drops = water.GetFluidHeightCorrection(Cell);
        Assert.All(drops.Values, drop => Assert.InRange(drop, 0.1f, 0.6f));
        Assert.True(drops[Vector2i.RightForward] > drops[Vector2i.LeftForward] - 0.3f);
        // With water above, the surface is no longer open, so no corner may sink.
        _world[Cell + Vector3i.Up] = (Ids.WaterId, 0);
        Assert.All(water.GetFluidHeightCorrection(Cell).Values, drop => Assert.Equal(0, drop));
    }

    [Fact]
    public void StairsMakeCornersWithStairsAcrossThem()
    {
        var stairs = _world.Blocks[Ids.WoodStairsId];
        // In halves of the cell, a straight stair is a slab of 1 plus a step of 0.5. An outer
        // corner keeps half of the step, 1.25, and an inner corner adds half a step, 1.75.
        Assert.Equal(1.5f, Volume());
        _world[Cell + Vector3i.Right] = (Ids.StoneStairsId, 2);
        Assert.Equal(1.25f, Volume());
        // The right side has to be empty again, or both neighbours would shape the stair at once.
        _world[Cell + Vector3i.Right] = default;
        _world[Cell + Vector3i.Left] = (Ids.StoneStairsId, 2);
        Assert.Equal(1.75f, Volume());

        // In halves of the cell.
        float Volume()
        {
            _world[Cell] = (Ids.WoodStairsId, 0);
            return stairs.GetCollisionBoundingBoxes(Cell, 0).Sum(box => box.Size.X * box.Size.Y * box.Size.Z) * 2;
        }
    }

    [Fact]
    public void SnowMakesTheGrassBelowItWhite()
    {
        var grass = _world.Blocks[Ids.DirtWithGrassId];
        _world[Cell] = (Ids.DirtWithGrassId, 0);
        // The same cell goes through both cases in this order, so the second one shows that the
        // white mark is also taken back.
        foreach (var (above, expected) in new[] { (Ids.SnowId, 1), (Ids.AirId, 0) })
        {
            _world[Cell + Vector3i.Up] = (above, 0);
            grass.OnNeighborBlockChange(Cell + Vector3i.Up, Vector3i.Down);
            Assert.Equal(expected, _world[Cell].Metadata);
        }
    }

    private Vector3i? Tap(short id, byte metadata)
    {
        _world[Cell] = (id, metadata);
        return _world.Blocks[id].OnBlockActivated(Cell, _world.Map.GetBlockData(Cell), North, "");
    }
}
