namespace Voxmoor.Model.Map.Block.Builder;

using Material = GameEngine.Graphics.Material;

/// <summary>Draws the cells of one shape. Shared by kinds and threads: it keeps nothing of a build in its fields.</summary>
public interface IBlockBuilder
{
    /// <summary>The corners of each face.</summary>
    Vector3[][] Vertices { get; }

    /// <returns>False when the cell is hidden altogether.</returns>
    bool Build(BuildingData buildingData);

    /// <summary>A block in hands, on the ground or on an icon: no colours and no light.</summary>
    IMeshData BuildSimple(Block block, byte metadata);

    /// <summary>For the parts of <see cref="BuildSimple"/>.</summary>
    Material[] GetMaterials(Block block);

    void SetMap(IMap map);
}
