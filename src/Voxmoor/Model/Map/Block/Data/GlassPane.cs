using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class GlassPane(short id, BlockMaterial material) : CrossPaneBlock(id, material)
{
    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        TopSmallTexture = Texture;
        SlimTexture = Texture;
        TopTexture = Cut(Texture, 1, 0.5625f);
    }
}
