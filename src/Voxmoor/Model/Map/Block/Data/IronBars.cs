/*
 * Reuses the crossed pane and moves its narrow tiles sideways by BarX to another strip of the
 * texture.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class IronBars(short id, BlockMaterial material) : CrossPaneBlock(id, material)
{
    private const int BarX = 14;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Comes first, because the shifts start from the tiles it sets.
        base.RegisterTexture(materialResources);
        SlimTexture = EnhancedMath.Translate(SlimTexture, BarX, 0);
        TopTexture = EnhancedMath.Translate(TopTexture, BarX, 0);
        TopSmallTexture = EnhancedMath.Translate(TopSmallTexture, BarX, 0);
    }
}
