/*
 * Makes a block that lets light through, has no selection box and gets a builder only in debug
 * builds with IsNeedToShow set. The flag is read in InitBuilder, so a change has no effect until
 * that runs again.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Stops bodies, and can't be seen or aimed at.</summary>
public class BarrierBlock : Block
{
    public BarrierBlock(short id, BlockMaterial material) : base(id, material)
    {
        IsTranslucent = true;
        IsTransparent = true;
        LightOpacity = 0;
    }

    /// <summary>Shows barriers to developers.</summary>
    public static bool IsNeedToShow { get; set; }

    public override bool IsFullyOpaque => false;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) => EmptyBoundsList;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        if (!DeviceInfo.IsDebugBuild)
            return;
        if (IsNeedToShow)
        {
            base.InitBuilder(blockBuilderFactory);
            return;
        }

        // Undoes an earlier call made while the flag was set, so barriers can be hidden again.
        BlockBuilder = null;
        Vertices = null;
    }
}
