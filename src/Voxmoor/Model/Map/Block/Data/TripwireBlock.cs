/*
 * A thin string whose look depends on its four neighbours. CheckSides runs a test on each side and
 * packs the answers into bits 4 to 7; one test asks for tight hooks, the other for any string or
 * hook. GetVisibleFaces asks both on each call to count vertices and fill the mask, so nothing
 * about the neighbours is stored here.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A string between two hooks; 1 while somebody stands in it.</summary>
public class TripwireBlock : Block
{
    private const byte TopBit = 1 << (int)CubeFace.Top;

    private Rect _lineTexture;

    public TripwireBlock(short id, BlockMaterial material) : base(id, material)
    {
        MakeOpenShape();
        IsTranslucent = true;
    }

    public override bool IsInteractive => true;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// The disarmed flag is taken out before the comparison, so it is allowed beside either trodden
    /// state.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => (metadata & ~TripwireDisarmed) <= Trodden;

    /// <summary>
    /// The hook must have its HookAttached flag set; a slack hook counts only in IsConnectedTo.
    /// </summary>
    public bool IsAttachedToHook(Vector3i position, Vector3i direction)
    {
        var cell = Map.GetBlockData(position + direction);
        return cell.Id == BlockFactory.TripwireHookId && cell.Metadata.IsFlagEnabled(HookAttached);
    }

    /// <summary>Bits 4 to 7: tight hooks to the north, south, east and west.</summary>
    public byte CheckAttachingToHook(Vector3i position) => CheckSides(position, IsAttachedToHook);

    public bool IsConnectedTo(Vector3i position, Vector3i direction)
    {
        var id = Map.GetBlockData(position + direction).Id;
        return id == Id || id == BlockFactory.TripwireHookId;
    }

    /// <summary>Bits 4 to 7: strings and hooks to the north, south, east and west.</summary>
    public byte CheckConnectingToBlocks(Vector3i position) => CheckSides(position, IsConnectedTo);

    /// <summary>
    /// Particles take the corner of a side face, whatever the metadata.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) =>
        GetFace(CubeFace.Front, CardinalDirections.North, 0).Min;

    /// <summary>
    /// Top and sides share one strip, shifted by different amounts.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        EnhancedMath.Translate(_lineTexture, 0, face == CubeFace.Top ? 16 : 12);

    /// <summary>
    /// The box fills the cell's floor area but is only 0.03125 high, just above the ground.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, 0, 0.0625f, 0, 1, 0.09375f, 1)];

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Moves the sides from bits 4 to 7 down to bits 0 to 3, where the mask carries them.
        var hooks = CheckAttachingToHook(worldPos) >> 4;
        // With tight hooks to the north and east, CheckSides gives 16 + 64 = 80, so hooks is 5 and
        // the count 8 + 4 × 2 = 16. Those hooks are connections too, which adds 8 and makes 24.
        vertexCount = 8 + 4 * BitOperations.PopCount((uint)hooks);
        if (CheckConnectingToBlocks(worldPos) != 0)
            vertexCount += 8;
        return (byte)(initResult | TopBit | hooks);
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateTripwireBuilder());

    /// <summary>
    /// False once the string is trodden, so standing in it does not count as a new step.
    /// </summary>
    public override bool OnPlayerCollidedWithBlock(Vector3i position, BlockData blockData) =>
        !blockData.Metadata.IsFlagEnabled(Trodden);

    public override void RegisterTexture(IMaterialResources materialResources) =>
        _lineTexture = Cut(materialResources.GetBlockTextureRect(TextureName!), 1, 0.125f);

    private static byte CheckSides(Vector3i position, Func<Vector3i, Vector3i, bool> test)
    {
        var sides = 0;
        for (var i = 0; i < 4; i++)
        {
            // The bit follows the order of HorizontalDirections, so a change there would move the
            // sides in both masks.
            if (test(position, Vector3i.HorizontalDirections[i]))
                sides |= 16 << i;
        }

        // All four sides together make 240, which still fits a byte.
        return (byte)sides;
    }
}
