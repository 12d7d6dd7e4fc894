namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Fills its cell up to some height only: whether a neighbour covers a face depends on both heights.</summary>
public abstract class PartlyFilledBlock(short id, BlockMaterial material) : Block(id, material)
{
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        vertexCount = 0;
        var mask = initResult;
        for (var face = CubeFace.Front; face <= CubeFace.Bottom; face++)
        {
            var bit = (byte)(1 << (int)face);
            if ((initResult & bit) != 0)
                continue;
            var cell = Map.GetBlockData(worldPos + (Vector3i)face);
            var neighbour = Map.GetBlock(cell.Id);
            if (neighbour.IsStub || IsCovered(face, blockData, cell, neighbour))
                continue;
            mask |= bit;
            vertexCount += 4;
        }

        return mask;
    }

    /// <param name="cell">The one before the face.</param>
    /// <param name="neighbour">The kind of block in it.</param>
    protected abstract bool IsCovered(CubeFace face, BlockData blockData, BlockData cell, Block neighbour);
}
