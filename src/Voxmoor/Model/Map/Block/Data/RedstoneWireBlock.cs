/*
 * Describes redstone wire, whose shape is worked out anew from the map whenever it is needed.
 * CheckNeighborBlocks asks IsConnectedTo about each side and packs the answers into a byte.
 * GetOffset, GetSize and GetFace read that byte, while GetColor and GetParticleProperty read the
 * stored power. The two bytes have the same type, so a caller must take care not to mix them up.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// A thin strip on the block below. The metadata is its power, 0 to 15, which the server works out. Where it joins its
/// neighbours is never stored: two bits for each direction, "joined" and "climbs that side". Faces, sizes and offsets
/// are asked for with these bits in the metadata's place.
/// </summary>
public class RedstoneWireBlock : Block
{
    private const byte PowerMask = 15;
    /// <summary>
    /// Picks the lower bit of each pair, "joined", and drops the "climbs" bits. North with a climb
    /// is 3, and the mask leaves 1.
    /// </summary>
    private const byte JoinedMask = 0b01010101;
    private const byte North = 1;
    private const byte South = 4;
    private const byte East = 16;
    private const byte West = 64;
    private const float Margin = 0.1875f;

    /// <summary>
    /// The middle part without arms: 0.625 + 2 × 0.1875 = 1, so an arm on each side fills the cell
    /// exactly.
    /// </summary>
    private static readonly Vector3 Size = new(0.625f, 0.0625f, 0.625f);

    private Rect _crossTexture;
    private Rect _lineTexture;

    public RedstoneWireBlock(short id, BlockMaterial material) : base(id, material)
    {
        MakeOpenShape();
        CanProvidePower = true;
    }

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// True for a straight line only: 1, 4 and 5 pass, but 17, North with East, is a corner and
    /// fails. No joined side at all fails too.
    /// </summary>
    public static bool IsConnectedToNorthSouth(int metadata) =>
        (metadata & JoinedMask) is North or South or (North | South);

    public static bool IsConnectedToEastWest(int metadata) => (metadata & JoinedMask) is East or West or (East | West);

    /// <summary>
    /// West and South are the low ends of X and Z, so an arm there starts the strip at 0. A lone
    /// East or North does the same, because one joined side is drawn as a line through the whole
    /// cell.
    /// </summary>
    public static Vector3 GetOffset(byte metadata) => new(
        metadata.IsFlagEnabled(West) || (metadata & JoinedMask) == East ? 0 : Margin,
        0,
        metadata.IsFlagEnabled(South) || (metadata & JoinedMask) == North ? 0 : Margin);

    public static Vector3 GetSize(byte metadata)
    {
        if (IsConnectedToNorthSouth(metadata))
            return Size with { Z = 1 };
        if (IsConnectedToEastWest(metadata))
            return Size with { X = 1 };
        // Corners, crosses and lone dots grow by one margin for each arm. North with East gives
        // 0.625 + 0.1875 = 0.8125 on both axes, and with an offset of 0.1875 it ends at 1.
        return Size + new Vector3(LengthOf(East) + LengthOf(West), 0, LengthOf(North) + LengthOf(South));

        float LengthOf(byte side) => metadata.IsFlagEnabled(side) ? Margin : 0;
    }

    public override bool IsAllowedMetadata(byte metadata) => true;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // Glowstone and glass can carry wire without being fully opaque. The floor check comes
        // first, and the base check is skipped if it fails.
        var floor = Map.GetBlock(hitPosition + side + Vector3i.Down);
        return Decide(floor.IsFullyOpaque || floor.Id == BlockFactory.GlowStoneId || IsGlass(floor), out interactionResult)
            && base.CanBePlaced(side, hitPosition, out interactionResult);
    }

    /// <param name="direction">A side, plus the level: −1, 0 or 1.</param>
    public bool IsConnectedTo(Vector3i position, Vector3i direction)
    {
        var neighbour = Map.GetBlock(position + direction);
        // Other blocks join only on the same level and only if they can provide power; wire can
        // also join one level up or down.
        if (neighbour.Id != Id)
            return direction.Y == 0 && neighbour.CanProvidePower;
        // An opaque block cuts a slope where the wire would bend: above this wire on the way up,
        // above the lower wire on the way down.
        return direction.Y switch
        {
            0 => true,
            > 0 => !Map.GetBlock(position + Vector3i.Up).IsFullyOpaque,
            _ => !Map.GetBlock(position + new Vector3i(direction.X, 0, direction.Z)).IsFullyOpaque,
        };
    }

    public byte CheckNeighborBlocks(Vector3i position)
    {
        var joined = 0;
        for (var i = 0; i < 4; i++)
        {
            var side = Vector3i.HorizontalDirections[i];
            // Up is tried first because it sets both bits of the pair, while a level or lower
            // neighbour sets just "joined". For i = 2 that is 48 against 16. The order of
            // HorizontalDirections has to match the constants North, South, East and West.
            if (IsConnectedTo(position, side + Vector3i.Up))
                joined |= 3 << (2 * i);
            else if (IsConnectedTo(position, side) || IsConnectedTo(position, side + Vector3i.Down))
                joined |= 1 << (2 * i);
        }

        return (byte)joined;
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        // The metadata passed in holds the power, so the shape is taken from the neighbours
        // instead.
        var joined = CheckNeighborBlocks(position);
        var min = GetOffset(joined);
        return [BoxInCell(position, min, min + GetSize(joined))];
    }

    public override Color GetColor(byte metadata) => BlockColors.GetRedstoneWireColor(metadata & PowerMask);

    public override Vector2 GetCrashParticleFace(byte metaData) => EnhancedMath.Translate(_crossTexture, 10, 10).Min;

    public override CardinalDirections GetDirection(int metadata) => CardinalDirections.None;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        if (face == CubeFace.Bottom)
            return default;
        // The number of a side face also picks its bit pair: face 2 asks with 3 << 4 = 48. The
        // four sides must therefore be numbered in the order of the pairs.
        if (face != CubeFace.Top)
            return metadata.IsFlagEnabled((byte)(3 << (2 * (int)face))) ? _lineTexture : default;
        if (IsConnectedToNorthSouth(metadata) || IsConnectedToEastWest(metadata))
            return Cut(_lineTexture, Size.X, 1, 6);

        // A cross without the arms that lead nowhere.
        var cross = _crossTexture;
        // The cuts add up, as each works on what the one before has left.
        if (!metadata.IsFlagEnabled(North))
            cross = Cut(cross, 1, 0.6875f);
        if (!metadata.IsFlagEnabled(South))
            cross = Cut(cross, 1, 0.6875f, 0, 10);
        if (!metadata.IsFlagEnabled(East))
            cross = Cut(cross, 0.6875f, 1);
        if (!metadata.IsFlagEnabled(West))
            cross = Cut(cross, 0.6875f, 1, 10);
        return cross;
    }

    public override ParticleProperty GetParticleProperty(Vector3i pos)
    {
        var metadata = Map.GetBlockData(pos).Metadata;
        // Wire without power gives off no particles.
        if ((metadata & PowerMask) == 0)
            return ParticleProperty.Empty;
        return new ParticleProperty
        {
            Type = ParticleType.RedstoneWire,
            Color = GetColor(metadata),
            Position = (Vector3)pos + new Vector3(0, Size.Y - 0.5f, 0),
        };
    }

    /// <summary>
    /// The top is drawn whatever lies above it and gives the first 4 vertices. Each side that
    /// passes the test adds its face and 4 more, and the bottom is never added here.
    /// </summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var joined = CheckNeighborBlocks(worldPos);
        vertexCount = 4;
        var mask = (byte)(initResult | (1 << (int)CubeFace.Top));
        for (var side = 0; side < 4; side++)
        {
            if (!joined.IsFlagEnabled((byte)(3 << (2 * side))))
                continue;
            mask |= (byte)(1 << side);
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateRedstoneWireBuilder());

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _crossTexture = materialResources.GetBlockTextureRect("redstone_wire_cross");
        _lineTexture = materialResources.GetBlockTextureRect("redstone_wire_line");
    }
}
