/*
 * Builds the small records that many requests share, such as positions, items, stacks and rooms,
 * and reads some of them back. The overloads narrow down to one method per record: map positions
 * end in the one that takes separate coordinates, and stacks end in NewPItem. Optional item fields
 * are set only when there is a value, and the Get methods turn an unset field back into null.
 * Everything is static and nothing is remembered between calls.
 */
using Google.Protobuf;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>Makes the protocol's shared records from game values. Positions are taken as given.</summary>
public static partial class ProtoFactory
{
    public static pChunkPosition NewPChunkPosition(Vector2i chunkPosition) =>
        new() { X = chunkPosition.X, Z = chunkPosition.Z };

    /// <summary>
    /// The sequence is lazy: the records are made while it is enumerated, and made anew on each
    /// pass.
    /// </summary>
    public static IEnumerable<pChunkPosition> NewPChunkPositions(IEnumerable<Vector2i> chunkPositions) =>
        chunkPositions.Select(NewPChunkPosition);

    /// <summary>
    /// A missing position becomes (0, 0), which the caller can't tell from the real chunk at the
    /// origin.
    /// </summary>
    public static Vector2i ToVector2i(pChunkPosition? chunkPosition) =>
        chunkPosition == null ? Vector2i.Zero : new Vector2i(chunkPosition.X, chunkPosition.Z);

    public static pVector NewPVector(Vector3 vector) => new() { X = vector.X, Y = vector.Y, Z = vector.Z };

    /// <param name="heading">Whole degrees relative to yaw.</param>
    public static pMapPosition NewPMapPosition(
        Vector2i chunkPosition, float x, float y, float z, float yaw, float pitch, int heading) => new()
        {
            ChunkPosition = NewPChunkPosition(chunkPosition),
            X = x,
            Y = y,
            Z = z,
            Yaw = MapPosition.CompressAngle(yaw),
            Pitch = MapPosition.CompressAngle(pitch),
            Heading = heading,
        };

    public static pMapPosition NewPMapPosition(
        Vector2i chunkPosition, Vector3 local, float yaw, float pitch, int heading) =>
        NewPMapPosition(chunkPosition, local.X, local.Y, local.Z, yaw, pitch, heading);

    /// <summary>
    /// Whole block coordinates widen to float and name the block's corner, not its middle.
    /// </summary>
    public static pMapPosition NewPMapPosition(
        Vector2i chunkPosition, Vector3i local, float yaw, float pitch, int heading) =>
        NewPMapPosition(chunkPosition, local.X, local.Y, local.Z, yaw, pitch, heading);

    /// <param name="rotation">Pitch, yaw, roll.</param>
    public static pMapPosition NewPMapPosition(Vector2i chunkPosition, Vector3 local, Vector3 rotation) =>
        NewPMapPosition(chunkPosition, local, rotation.Y, rotation.X, 0);

    /// <summary>
    /// The world position is split in two: the chunk it lies in, and the place inside that chunk
    /// packed into one index.
    /// </summary>
    public static pBlockPosition ToPBlockPosition(Vector3i worldPosition) => new()
    {
        ChunkPosition = NewPChunkPosition(Chunk.ToChunkPosition(worldPosition)),
        BlockIndex = TDLBlockParser.PackPos(Chunk.ToLocalPosition(worldPosition)),
    };

    public static pItem NewPItem(int type, int? metadata, int? rgb, byte[]? enchantments, int? repairCost)
    {
        // The type is always set, even when it is 0; the other fields depend on the checks below.
        var item = new pItem { Type = type };
        // A 0 is set like any other value, so it stays distinct from no metadata at all.
        if (metadata is { } itsMetadata)
            item.Metadata = itsMetadata;
        if (rgb is { } itsRgb)
            item.Rgb = itsRgb;
        // Null and an empty array both leave the field unset, so GetEnchantments later gives null
        // for either.
        if (enchantments is { Length: > 0 })
            item.Enchantments = AsByteString(enchantments);
        if (repairCost is { } itsRepairCost)
            item.RepairCost = itsRepairCost;
        return item;
    }

    public static pItemStack CreatePItemStack(
        int id, int? metadata, int size, int? rgb, byte[]? enchantments, int? repairCost) =>
        new() { Size = size, Item = NewPItem(id, metadata, rgb, enchantments, repairCost) };

    /// <summary>
    /// Here the size comes before the item type, while CreatePItemStack starts with the id. All are
    /// integers, so the compiler won't notice a swap.
    /// </summary>
    public static pItemStack NewPItemStack(int size, int itemType, int? metadata, int? rgb) =>
        CreatePItemStack(itemType, metadata, size, rgb, null, null);

    /// <summary>Wraps the array without a copy: it must not change any more.</summary>
    public static ByteString AsByteString(byte[] bytes) => UnsafeByteOperations.UnsafeWrap(bytes);

    /// <summary>A room that everyone may join, friends may edit and only the owner may copy.</summary>
    public static pRoom NewPRoom(Action<pRoom>? initialize = null)
    {
        var room = new pRoom
        {
            JoinPrivilege = pMapPrivilege.All,
            EditPrivilege = pMapPrivilege.Friends,
            CopyPrivilege = pMapPrivilege.Owner,
            InstantBreak = pMapPrivilege.Owner,
        };
        // Runs after the defaults are in place, so the caller can override any of them and needs
        // to set only what differs.
        initialize?.Invoke(room);
        return room;
    }

    public static byte[]? GetEnchantments(pItem item) => item.HasEnchantments ? item.Enchantments.ToByteArray() : null;

    /// <summary>
    /// Keeps just the low 16 bits without an overflow error: 65535 becomes -1, and 65536 becomes 0.
    /// </summary>
    public static short? GetMetadata(pItem item) => item.HasMetadata ? unchecked((short)item.Metadata) : null;

    public static int? GetRgb(pItem item) => item.HasRgb ? item.Rgb : null;

    public static int? GetRepairCost(pItem item) => item.HasRepairCost ? item.RepairCost : null;
}
