/*
 * Describes a gate that keeps its direction and its open state in the metadata. Size, offset and
 * outline all come from ClosedPanel, which ignores the open bit, so they stay the same when the
 * gate opens. A click goes through OnBlockActivated to Tap, and GetUsageEffect picks the sound by
 * comparing the new metadata with that in the map. IsNearWall also matters for the faces, since a
 * gate beside a wall shows its top.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Metadata: direction in bits 0 and 1, open 4.</summary>
public class FenceGateBlock : Block
{
    private const byte SideFaces = 15;
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _fenceGateTexture;
    private Rect _itemTexture;
    private Rect _topFenceGateTexture;

    public FenceGateBlock(short id) : base(id, BlockMaterial.Wood) => MakeOpenShape();

    public override Vector3 DefaultSize => new(1, 1, 0.125f);

    /// <summary>Of the bars.</summary>
    public Rect SideFenceGateTexture { get; private set; }

    public override bool IsInteractive => true;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// Admits 0 to 15 and 32 to 47: 240 keeps the upper four bits, which must then equal 32.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata < 16 || (metadata & 240) == 32;

    /// <summary>
    /// The height is set to 1 whatever the solid panel has; width and depth follow the direction.
    /// </summary>
    public Vector3 GetSize(byte metadata) => (ClosedPanel(metadata).Max - ClosedPanel(metadata).Min) with { Y = 1 };

    /// <summary>Centres the panel.</summary>
    public Vector3 GetOffset(byte metadata) => ClosedPanel(metadata).Min;

    /// <summary>Beside a wall the gate hangs lower.</summary>
    public bool IsNearWall(Vector3i position, byte metadata)
    {
        Vector3i axis;
        // Without the open bit an open gate is judged like a closed one: 5 becomes 1 and looks
        // along Forward. What still exceeds 3, such as 8, counts as not near a wall.
        switch (metadata & ~Open)
        {
            case 0 or 2:
                axis = Vector3i.Right;
                break;
            case 1 or 3:
                axis = Vector3i.Forward;
                break;
            default:
                return false;
        }

        return Map.GetBlock(position + axis).ItemGroup == ItemGroup.CobbleStoneWall
            || Map.GetBlock(position - axis).ItemGroup == ItemGroup.CobbleStoneWall;
    }

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // The cell to fill is the clicked one plus the side, so this tests the block under the new
        // gate.
        if (!Map.GetBlockMaterial(hitPosition + side + Vector3i.Down).IsSolid)
            interactionResult = InteractionResult.Failed;
        // Read from the result, so that the answer and the out value agree after both checks.
        return interactionResult == InteractionResult.Success;
    }

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _topFenceGateTexture : _fenceGateTexture;

    /// <summary>
    /// North and any direction not listed give 0. The values use bits 0 and 1 only, so a new gate
    /// starts closed.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.South => 2,
        CardinalDirections.East => 3,
        CardinalDirections.West => 1,
        _ => 0,
    });

    public override Rect GetPreviewFace(CubeFace face, byte metaData) =>
        face == CubeFace.Left ? _fenceGateTexture : _itemTexture;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        var min = GetOffset(metadata);
        return [BoxInCell(position, min, min + GetSize(metadata))];
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // The sides are preset and the bottom is added afterwards, so neither depends on the
        // neighbours; only the top is left to the base call.
        var mask = (byte)(base.GetVisibleFaces(blockData, worldPos, out _, (byte)(initResult | SideFaces)) | BottomBit);
        // Another gate above, or a wall at either end, brings the top into view even if the base
        // call has hidden it.
        if (Map.GetBlockData(worldPos + Vector3i.Up).Id == Id || IsNearWall(worldPos, blockData.Metadata))
            mask |= TopBit;
        // A fixed number, so the count from the base call is dropped.
        vertexCount = 160;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateFenceGateBuilder());

    /// <summary>Opens away from the player.</summary>
    public override Vector3i? OnBlockActivated(
        Vector3i position, BlockData blockData, CardinalDirections playerDirection, string text) =>
        Tap(position, blockData, playerDirection);

    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata)
    {
        // The XOR leaves the bits that differ: going from 1 to 5 gives 4 and a sound, from 5 to 4
        // gives 1 and none. The map must still hold the old metadata at this point, or no change
        // is seen.
        if (((newMetadata ^ Map.GetBlockData(position).Metadata) & Open) == 0)
            return default;
        return UsageEffect.Sound(
            newMetadata.IsFlagEnabled(Open) ? PlayerAudioType.FenceGateOpen : PlayerAudioType.FenceGateClose);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The name must contain "fence_gate", which is swapped for "wood" to find the planks.
        var planks = materialResources.GetBlockTextureRect(TextureName!.Replace("fence_gate", "wood"));
        _fenceGateTexture = Cut(planks, 0.2f, 0.75f);
        SideFenceGateTexture = Cut(planks, 0.2f, 0.3f);
        _topFenceGateTexture = Cut(planks, 0.2f, 0.2f, 1, 1);
        _itemTexture = materialResources.GetBlockTextureRect(TextureName);
    }

    /// <summary>
    /// Looks up the boxes of the closed state and takes the first, whether or not the gate is open.
    /// </summary>
    private SolidBox ClosedPanel(byte metadata) => SolidBoxes.Of(Id, metadata & ~Open)[0];
}
