/*
 * Handles digging, building and switching of single cells, and supplies the checks that other
 * handlers share. Put unpacks the request and runs Check and CheckSign before Dig, for id 0, or
 * Build. Build refuses step by step and takes the block from the inventory only after the other
 * refusals, then edits the room. Use goes its own way to the room's switches, without Check.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Digging, building and using.</summary>
internal static class BlockRequests
{
    /// <summary>The reach counts to the middle of the body; a corner of a cell may lie a little farther.</summary>
    private const double Reach = Settings.PutDistance + 2.5;

    /// <summary>Clients add line breaks to what was typed.</summary>
    private const int LongestSign = Limits.MaxSignLength + 16;

    public static ActionError? Put(Player player, pPutBlockAction request)
    {
        if (request.ChunkPosition.ToBlock(request.BlockIndex) is not { } at)
            return ActionError.InvalidBlockIndex;
        if (!player.Feed.Subscribed.Contains(at.Chunk))
            return ActionError.NonsubscribedChunk;
        // The low 16 bits hold the id and the next 8 the data: 0x00030011 gives id 17 and data 3.
        int id = request.BlockTdl & 0xFFFF, data = (request.BlockTdl >> 16) & 0xFF;
        // Each ?? goes on only while there is no error, so nothing is dug or built before both
        // checks have passed.
        return Check(player, at) ?? CheckSign(request) ?? (id == 0 ? Dig(player, at) : Build(player, at, id, data, request.BlockEntity));
    }

    /// <summary>The rules that hold for every touch of a cell.</summary>
    public static ActionError? Check(Player player, BlockPos at)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        if (!IsInReach(player, at))
            return ActionError.PutBlockDistanceExceeded;
        if (!player.Room.Rents.MayBuild(player, at.Chunk))
            return ActionError.PrivateChunkRestriction;
        // Asked last, so PermissionDenied tells that the player is alive, in reach and not kept
        // out by a rent; MayReachInto relies on this when it lets that one error pass in the spawn
        // zone.
        return player.Room.MayBuild(player, at.Chunk) ? null : ActionError.PermissionDenied;
    }

    /// <summary>The only record that comes with a block is the text of a sign in that very cell.</summary>
    private static ActionError? CheckSign(pPutBlockAction request)
    {
        if (request.BlockEntity is not { } entity)
            return null;
        if (entity is not { Type: pBlockEntityType.Sign, Sign.Title: var title } || title.Length > LongestSign
            || !request.ChunkPosition.Equals(entity.ChunkPosition) || entity.BlockIndex != request.BlockIndex)
        {
            return ActionError.InvalidBlockData;
        }

        return PlayerTexts.HasBadWord(title) ? ActionError.BadWord : null;
    }

    /// <summary>The chests and furnaces of the spawn zone can't be dug out, but everybody may use them.</summary>
    public static bool MayReachInto(Player player, BlockPos at) =>
        Check(player, at) is var error && (error == null || (error == ActionError.PermissionDenied && player.Room.IsSpawnZone(at.Chunk)));

    public static bool IsInReach(Player player, BlockPos at) => Place.On(at).DistanceTo(player.Place with { Y = player.Place.Y + 1 }) <= Reach;

    private static ActionError? Dig(Player player, BlockPos at)
    {
        var (id, _) = player.Room.Chunks[at];
        if (id == 0)
        {
            // The second half of a bed, which was removed with the first.
            player.Room.Edits.Restore(player, at);
            return null;
        }
        if (Cells.IsFluid(id) || BlockKinds.Find(id) is not { IsBreakable: true })
            return ActionError.ImmutableBlock;
        player.Room.Dug(player, at, id);
        return null;
    }

    private static ActionError? Build(Player player, BlockPos at, int id, int data, pBlockEntity? entity)
    {
        var room = player.Room;
        if (BlockKinds.Find(id) is not { IsBreakable: true } kind || IsNeverPut(id))
            return ActionError.InvalidBlockType;
        if (data > kind.MaxMetadata && kind.Id != Ids.BambooId)
            return ActionError.InvalidBlockData;
        var (there, thereData) = room.Chunks[at];
        // A sign's text for a cell that already holds this id is an edit: only the text is written
        // and no block is spent.
        if (there == id && entity is { Type: pBlockEntityType.Sign })
        {
            room.Containers.WriteSign(at, entity.Sign?.Title ?? "");
            return null;
        }
        // Clients send a sign without a text twice.
        if (there == id && thereData == data && id is Ids.SignId or Ids.WallSignId)
            return null;
        // A merge gives the id to put in place of the requested one; null means there is none, and
        // then the cell must be replaceable.
        var merged = Merges.Of(there, thereData, id, data);
        if (merged == null && !Cells.IsReplaceable(there))
            return ActionError.InvalidPlacement;
        // For blocks of two cells the other half must fit as well. The cast turns a Y of -1 into
        // 4294967295, so one comparison catches both below and above the world, before the cell is
        // read.
        if (Halves.Other(at, id, data) is { } half && ((uint)half.Y >= Column.Height || !Cells.IsReplaceable(room.Chunks[half].Id)))
            return ActionError.IllegalBlockPosition;
        // An empty support cell gets its own error, apart from a block that can't carry this one.
        if (Supports.Of(at, id, data) is { } support && room.Chunks[support].Id is var basement && !Supports.Carries(basement, id))
            return basement == 0 ? ActionError.BasementNotSpecified : ActionError.InvalidBasement;
        // Takes the block from the inventory, so it comes after the refusals above; sooner, a
        // refused block would be lost.
        if (!room.IsCreative && !player.SpendBlock(id, data))
            return ActionError.PutBlockFailed;
        room.Edits.Put(at, merged ?? id, data, player.Id);
        room.Built(player, at, id);
        if (entity is { Type: pBlockEntityType.Sign })
            room.Containers.WriteSign(at, entity.Sign?.Title ?? "");
        return null;
    }

    private static bool IsNeverPut(int id) =>
        id is Ids.StubBlockId or Ids.LuckyBlockId or Ids.DoubleSlabId or Ids.DoubleWoodSlabId or Ids.DoubleRedSandstoneSlabId;

    public static ActionError? Use(Player player, pUseBlockAction request)
    {
        if (request.ChunkPosition.ToBlock(request.BlockIndex) is not { } at || !player.Feed.Subscribed.Contains(at.Chunk))
            return ActionError.UnusableBlockUsed;
        var (id, data) = player.Room.Chunks[at];
        // The order counts: Switches.Use acts, so it runs only for a living player near enough.
        // Here the distance is taken from the player's place itself, not from one above it.
        return player.Vitals.IsDead || Place.On(at).DistanceTo(player.Place) > Reach || !player.Room.Switches.Use(player, at, id, data)
            ? ActionError.UnusableBlockUsed
            : null;
    }
}
