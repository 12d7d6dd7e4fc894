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

    /// <summary>The smooth light of the thread's build so far.</summary>
    public Dictionary<Vector3i, Vector2>? CachedLightPositions;
    public Vector3i[]? NeighborBlocksPositions;
    public Block Block;
    public Color32 Color;

    public BlockData BlockData { get; private set; }

    public void SetBlockData(BlockData blockData) => BlockData = blockData;

    public void SetMetadata(byte metadata) => BlockData = BlockData with { Data = metadata };

    public void AddLocalOffset(Vector3 offset) => LocalPos += offset;
}
