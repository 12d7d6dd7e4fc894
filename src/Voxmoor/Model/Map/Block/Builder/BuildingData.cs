namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Everything that a builder needs to draw one cell. Each call gets a copy that it may change.</summary>
public struct BuildingData
{
    /// <summary>For the mesh of a single block.</summary>
    public BuildingData(Block block, IMeshData mesh, BlockData blockData)
    {
        Block = block;
        Mesh = mesh;
        BlockData = blockData;
    }

    /// <summary>The cell within its chunklet.</summary>
    public Vector3 LocalPos;
    public Vector3i WorldPos;
    public IMeshData Mesh;

    /// <summary>The answer of <see cref="Block.GetVisibleFaces"/>.</summary>
    public byte FacesMask;

    /// <summary>Only colours and light change.</summary>
    public bool OnlyLight;

    /// <summary>Light flows over the corners of faces. Needs <see cref="Cells"/>.</summary>
    public bool IsLightSmooth;

    /// <summary>The chunklet's cells; none for a single block.</summary>
    public ChunkletCells? Cells;
    public Block Block;
    public Color32 Color;

    public BlockData BlockData { get; private set; }

    public readonly byte Metadata => BlockData.Metadata;

    /// <summary>All faces are covered, or wait for a neighbour: nothing to draw.</summary>
    public readonly bool IsCovered => (FacesMask & 0x7F) == 0;

    public readonly bool IsVisible(int face) => (FacesMask >> face & 1) != 0;

    public void SetMetadata(byte metadata) => BlockData = BlockData with { Data = metadata };

    public void AddLocalOffset(Vector3 offset) => LocalPos += offset;

    public void MultiplyColor(Color32 tint) => Color = Color == Color32.White ? tint : (Color32)((Color)Color * (Color)tint);
}
