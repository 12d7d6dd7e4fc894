namespace Voxmoor.Model.Map.Block;

// Faces, collisions and crumbs.
public partial class Block
{
    /// <summary>A neighbour isn't loaded yet, and its face waits.</summary>
    protected const byte StubNeighbour = 128;

    private const float MinParticleFaceOffset = 0;
    private const float MaxParticleFaceOffsetX = 0.02f;
    private const float MaxParticleFaceOffsetY = 0.02f;
    private const float ParticleFaceAdjustFactor = 0.015f;

    /// <summary>Which faces of a cell are drawn.</summary>
    /// <param name="vertexCount">Four for each of them.</param>
    /// <param name="initResult">Faces that are drawn in any case.</param>
    /// <returns>Bit i for face i, bit 7 when a neighbour isn't loaded. Kinds with builders of their own use other bits.</returns>
    public virtual byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        vertexCount = 0;
        var mask = initResult;
        for (var i = 0; i < 6; i++)
        {
            var bit = (byte)(1 << i);
            if ((initResult & bit) == 0)
            {
                var neighbour = Map.GetBlock(worldPos + Vector3i.Directions[i]);
                if (neighbour.IsStub)
                {
                    mask |= StubNeighbour;
                    continue;
                }

                if (neighbour.Id == blockData.Id || HidesFaces(neighbour))
                    continue;
                mask |= bit;
            }

            vertexCount += 4;
        }

        return mask;
    }

    /// <summary>The place in the atlas that gives the crumbs of a broken block their colours.</summary>
    public virtual Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(GetPreviewFace(CubeFace.Left, metaData));

    /// <summary>A random place near the corner of a face.</summary>
    protected static Vector2 CrumbsOf(Rect face) => new(
        face.X + RandomParticleOffset(MaxParticleFaceOffsetX), face.Y + RandomParticleOffset(MaxParticleFaceOffsetY));

    /// <summary>Adds the boxes of a cell that a body overlaps.</summary>
    public bool AddCollisionBoxesToList(int x, int y, int z, BlockData blockData, Bounds entityAABB, List<Bounds>? collisionList)
    {
        var hit = false;
        foreach (var box in GetCollisionBoundingBoxes(new Vector3i(x, y, z), blockData.Metadata))
        {
            if (!box.Overlaps(entityAABB))
                continue;
            hit = true;
            collisionList?.Add(box);
        }

        return hit;
    }

    public bool HasCollision(int x, int y, int z, BlockData blockData, Bounds bounds) =>
        AddCollisionBoxesToList(x, y, z, blockData, bounds, null);

    private static float RandomParticleOffset(float max) =>
        MathU.Clamp(Random.Shared.NextSingle() / 10 - ParticleFaceAdjustFactor, MinParticleFaceOffset, max);
}
