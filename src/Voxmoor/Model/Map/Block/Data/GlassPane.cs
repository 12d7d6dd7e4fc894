using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Its edges show the frame of the glass: without it, one would hardly see a pane that stands alone.</summary>
public class GlassPane(short id, BlockMaterial material) : CrossPaneBlock(id, material)
{
    private const float Frame = 0.0625f;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        SlimTexture = Cut(Texture, Frame, 1);
        TopTexture = Cut(Texture, Frame, 0.5625f);
        TopSmallTexture = Cut(Texture, Frame, Frame);
    }
}
