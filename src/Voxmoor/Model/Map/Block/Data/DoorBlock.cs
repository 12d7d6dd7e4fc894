/*
 * Models a door as two map cells that have to change together. GetMetadata chooses direction and
 * hinge for both, DependentPut on the lower half writes the upper one, and BreakBlock removes
 * whichever halves it finds. OnBlockActivated hands the lower half to the base class, whichever
 * half was clicked. GetFace ignores the direction and returns textures for the model's own faces,
 * which RegisterTexture must have loaded before.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// A panel two cells high. Metadata: direction in bits 0 and 1, open 4, upper half 8, hinge on the other side 16. Both
/// halves are placed, toggled and broken together.
/// </summary>
public class DoorBlock : Block
{
    /// <summary>
    /// Admits any mix of the six lowest bits.
    /// </summary>
    private const int MaxAllowedMetadataValue = 63;
    private const byte DirectionMask = 3;
    /// <summary>
    /// Bits 0 to 3, the four upright faces.
    /// </summary>
    private const byte SideFaces = 15;
    private const float Thickness = 0.125f;

    /// <summary>
    /// The index is the number in bits 0 and 1, so this order must agree with the codes in
    /// GetMetadata.
    /// </summary>
    private static readonly CardinalDirections[] Directions =
        [CardinalDirections.West, CardinalDirections.North, CardinalDirections.East, CardinalDirections.South];

    // Lower half, upper half.
    private readonly Rect[] _back = new Rect[2];
    private readonly Rect[] _forward = new Rect[2];
    private Rect _edge;
    private Rect _cap;

    public DoorBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override bool IsInteractive => true;

    public override bool MetadataIsAvailable => true;

    /// <summary>Where the panel begins within its cell.</summary>
    public static Vector3 GetOffset(byte metadata) =>
        SolidBoxes.Of(BlockFactory.WoodDoorId, metadata & ~UpperHalf)[0].Min;

    public override bool IsAllowedMetadata(byte metadata) => metadata <= MaxAllowedMetadataValue;

    public override void BreakBlock(Vector3i position, bool sendEvent)
    {
        if (Map.GetBlock(position) != this)
            return;
        // Read before anything is removed, because the metadata is gone afterwards.
        var isUpper = Map.GetBlockData(position).Metadata.IsFlagEnabled(UpperHalf);
        var other = position + (isUpper ? Vector3i.Down : Vector3i.Up);
        // The server hears of the lower half only.
        Remove(position, sendEvent && !isUpper);
        // The partner may be missing, or already removed in answer to the notice sent for the
        // first half, so it is looked up again.
        if (Map.GetBlock(other) == this)
            Remove(other, sendEvent && isUpper);

        void Remove(Vector3i half, bool send) => Map.RemoveBlockData(half, send, notifyNeighbour: send);
    }

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        interactionResult = InteractionResult.Failed;
        var target = hitPosition + side;
        var above = target + Vector3i.Up;
        // The upper half needs room as well; the base method is only asked about the clicked spot.
        if (Map.GetBlockData(above).IsDestroyable && !Map.GetBlock(above).IsReplaceable(above))
            return false;
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // The base has overwritten the result, so a door that fails these further tests has to set
        // it back to Failed. Only a click on the top of a block will do, as the door stands on
        // what was clicked.
        if (side != CardinalDirections.Top || !Map.GetBlock(target).IsReplaceable(target) || !CanStandOn(target + Vector3i.Down))
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    public override void DependentPut(byte metadata, Vector3i blockPos)
    {
        // The test for the lower half stops the upper one from writing yet another above itself. A
        // lower half with 2 gives an upper half with 10.
        if (!metadata.IsFlagEnabled(UpperHalf))
            Map.PutBlockData(Id, (byte)(metadata | UpperHalf), blockPos + Vector3i.Up, sendEvent: false, notifyNeighbour: false);
    }

    public override CardinalDirections GetDirection(int metadata) => Directions[metadata & DirectionMask];

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // Only the broad sides differ between the halves; edge and cap are shared.
        var half = metadata.IsFlagEnabled(UpperHalf) ? 1 : 0;
        return face switch
        {
            CubeFace.Front => _forward[half],
            CubeFace.Back => _back[half],
            CubeFace.Right or CubeFace.Left => _edge,
            CubeFace.Top or CubeFace.Bottom => _cap,
            _ => default,
        };
    }

    /// <summary>The hinge goes to the side with a wall, unless that makes one wing of a double door.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos)
    {
        // The second value is the step along the wall from this door to the cell where the other
        // wing of a pair would stand. East and all remaining directions take the last case.
        var (code, towards) = direction switch
        {
            CardinalDirections.North => (1, Vector3i.Right),
            CardinalDirections.South => (3, Vector3i.Left),
            CardinalDirections.West => (0, Vector3i.Forward),
            _ => (2, Vector3i.Back),
        };
        // The cursor's cell is the floor under the door, so the lower half goes one above it.
        var lower = cursorPos + Vector3i.Up;
        var near = Map.GetBlock(lower + towards);
        var far = Map.GetBlock(lower - towards);
        // The hinge is normal beside a door of the same kind on the near side, or with a solid
        // block on the far side and an opaque or empty cell on the near one. Facing north with a
        // wall on the far side and nothing near gives 1 and 9; with both sides empty the hinge is
        // mirrored, giving 17 and 25.
        var isNormal = near == this || (far.IsSolid && far != this && (near.Material.IsOpaque || near.IsEmpty));
        var metadata = (byte)(isNormal ? code : code | HingeMirrored);
        return new BlockMetadata(metadata, (byte)(metadata | UpperHalf));
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // The panel is thinner than its cell, so neighbours can't hide its four upright faces: 4
        // times 4 vertices.
        vertexCount = 16;
        var mask = (byte)(initResult | SideFaces);
        foreach (var face in (ReadOnlySpan<CubeFace>)[CubeFace.Top, CubeFace.Bottom])
        {
            var bit = (byte)(1 << (int)face);
            var neighbour = Map.GetBlock(worldPos + (Vector3i)face);
            // The same id hides the seam between the halves. With no bits set by the caller, a
            // lower half on a floor that hides faces stays at 16 vertices, and an upper half under
            // open air has 20.
            if ((mask & bit) != 0 || neighbour.IsStub || HidesFaces(neighbour) || neighbour.Id == blockData.Id)
                continue;
            mask |= bit;
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateDoorBlockBuilder();

    public override Vector3i? OnBlockActivated(Vector3i position, BlockData blockData)
    {
        if (blockData.Metadata.IsFlagEnabled(UpperHalf))
        {
            position += Vector3i.Down;
            blockData = Map.GetBlockData(position);
        }

        // Below an upper half left alone there is no door, and null is returned without asking the
        // base.
        return blockData.Id == Id ? base.OnBlockActivated(position, blockData) : null;
    }

    /// <summary>From the upper half only, so that it sounds once.</summary>
    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata)
    {
        // Compares with the metadata still in the map, so it has to run before the new one is
        // written. Stored 8 and new 12 differ in bit 4, which is now set, so the opening sound
        // plays.
        var changed = (newMetadata ^ Map.GetBlockData(position).Metadata) & Open;
        if (!newMetadata.IsFlagEnabled(UpperHalf) || changed == 0)
            return default;
        return UsageEffect.Sound(newMetadata.IsFlagEnabled(Open) ? PlayerAudioType.DoorOpen : PlayerAudioType.DoorClose);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _back[0] = materialResources.GetBlockTextureRect(TextureName + "_lower");
        _back[1] = materialResources.GetBlockTextureRect(TextureName + "_upper");
        // The forward side reuses the back tile with a negative width, so the back textures must
        // be loaded first.
        for (var half = 0; half < 2; half++)
            _forward[half] = Cut(_back[half], -1, 1);
        _edge = Cut(_back[0], Thickness, 1);
        _cap = Cut(_back[0], 1, Thickness);
    }

    private bool CanStandOn(Vector3i position)
    {
        var floor = Map.GetBlock(position);
        // Snow with metadata below 8 is refused by its number; with 8 it still has to pass the
        // other tests.
        return !(floor.Id == BlockFactory.SnowId && Map.GetBlockData(position).Metadata < 8)
            && !floor.IsTransparent && floor.Material != BlockMaterial.Leaves
            && floor.Id is not (BlockFactory.SlabId or BlockFactory.FarmlandId);
    }
}
