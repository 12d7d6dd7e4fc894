/*
 * Adds a fixed far torch and, nearer, a torch or a lock bar that slides with the delay. Both are
 * lit by the repeater's power, and the base draws the plate and supplies the turn.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The near torch slides back with the delay; a locked repeater has a bar in its place.</summary>
public class RedstoneRepeaterBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : RedstoneDiodeBuilder(materialResources, meshDataFactory), IRedstoneRepeaterBuilder
{
    private const float StepOfDelay = 0.125f;

    private static readonly Vector3[][] FarTorch = Torch(13, 7);
    private static readonly Vector3[][] NearTorch = Torch(9, 7);
    /// <summary>
    /// The last of the six faces, the bottom, is cut off because the bar rests on the plate at
    /// height 2.
    /// </summary>
    private static readonly Vector3[][] Lock = Box(2, 2, 8, 14, 4, 10)[..5];

    protected override void BuildTorches(in BuildingData data, Matrix4x4 turn)
    {
        var isPowered = RedstoneRepeaterBlock.IsPowered(data.Metadata);
        BuildPart(data, FarTorch, turn, isPowered);
        // Slides along the plate before turning. A delay of 2 gives -0.25 blocks, which moves the
        // middle from z = 9 to z = 5.
        var slid = Turns.Shift(0, 0, -StepOfDelay * RedstoneRepeaterBlock.GetDelay(data.Metadata)) * turn;
        BuildPart(data, data.Metadata.IsFlagEnabled(BlocksDataValue.RepeaterLocked) ? Lock : NearTorch, slid, isPowered);
    }

    protected override Rect GetPicture(RedstoneDiodeBlock block, Vector3[][] part, CubeFace face, byte metadata)
    {
        var repeater = (RedstoneRepeaterBlock)block;
        // Tells the parts apart by reference, so the static arrays must be passed on as they are.
        return part == Lock ? repeater.GetLockTexture(face) : repeater.GetTorchTexture(face, metadata);
    }
}
