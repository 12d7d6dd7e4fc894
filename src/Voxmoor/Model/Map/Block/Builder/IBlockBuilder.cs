namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Draws the cells of one shape. Shared by kinds and threads: it keeps nothing of a build in its fields.</summary>
public interface IBlockBuilder
{
    /// <summary>The corners of each face.</summary>
    Vector3[][] Vertices { get; }

    /// <returns>Whether anything was drawn.</returns>
    bool Build(BuildingData buildingData);

    IMeshData BuildSimple(Block block, byte metadata);

    void SetMap(IMap map);
}
