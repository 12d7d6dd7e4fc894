using GameEngine.Graphics;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Builds the meshes of items in hands and on the ground. Everybody who shows the same item shares its mesh.</summary>
public interface IItemMeshBuilder
{
    /// <summary>A flat item as a thin body cut out of its picture.</summary>
    /// <param name="renderer">Gets the material and the colour.</param>
    Mesh Build(Item.Item item, short metaData, int? rgb, Renderer? renderer, bool enchanted);

    /// <summary>A block as it stands in the world.</summary>
    Mesh Build(Block block, short metaData, Renderer? renderer);

    /// <summary>The pictures have changed.</summary>
    void ClearItemCache();

    void InitMaterials(IMaterialResources materialResources);
}
