using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;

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

    /// <summary>How high a flat kind rises in its cell.</summary>
    protected float SolidHeight => SolidBoxes.Of(Id, 0)[0].Max.Y;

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

    /// <summary>The boxes that stop bodies.</summary>
    public Bounds[] GetCollisionBoundingBoxes(Vector3i position, byte metadata)
    {
        var solid = GetSolidBoxes(position, metadata);
        if (solid.Length == 0)
            return EmptyBoundsList;
        var boxes = new Bounds[solid.Length];
        for (var i = 0; i < boxes.Length; i++)
            boxes[i] = BoxInCell(position, solid[i].Min, solid[i].Max);
        return boxes;
    }

    /// <summary>Adds the boxes of a cell that a body overlaps.</summary>
    public bool AddCollisionBoxesToList(int x, int y, int z, BlockData blockData, Bounds entityAABB, List<Bounds>? collisionList)
    {
        var hit = false;
        var position = new Vector3i(x, y, z);
        foreach (var solid in GetSolidBoxes(position, blockData.Metadata))
        {
            var box = BoxInCell(position, solid.Min, solid.Max);
            if (!box.Overlaps(entityAABB))
                continue;
            hit = true;
            collisionList?.Add(box);
        }

        return hit;
    }

    public bool HasCollision(int x, int y, int z, BlockData blockData, Bounds bounds) =>
        AddCollisionBoxesToList(x, y, z, blockData, bounds, null);

    /// <summary>The boxes that stop bodies, within the cell. Shared: not to be changed.</summary>
    protected SolidBox[] GetSolidBoxes(Vector3i position, byte metadata) => SolidBoxes.LooksAround(Id)
        ? SolidBoxes.Of(
            new BlockCell(Id, metadata), CellAt(position + Vector3i.Left), CellAt(position + Vector3i.Right),
            CellAt(position + Vector3i.Back), CellAt(position + Vector3i.Forward))
        : SolidBoxes.Of(Id, metadata, position.X, position.Z);

    /// <summary>What a cell holds, as the shared tables take it.</summary>
    protected BlockCell CellAt(Vector3i position)
    {
        var cell = Map.GetBlockData(position);
        return new BlockCell(cell.Id, cell.Metadata);
    }

    /// <summary>A box by its corners within the cell, where a plant that stands beside the middle is drawn.</summary>
    protected Bounds ShiftedBox(Vector3i position, Vector3 min, Vector3 max)
    {
        var offset = CrossBuilder.GetRandomOffsetByPosition(GetOffsetType, position);
        return BoxInCell(position, min + offset, max + offset);
    }

    private static float RandomParticleOffset(float max) =>
        MathU.Clamp(Random.Shared.NextSingle() / 10 - ParticleFaceAdjustFactor, MinParticleFaceOffset, max);
}
