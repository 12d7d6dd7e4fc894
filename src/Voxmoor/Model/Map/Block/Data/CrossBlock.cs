/*
 * Serves as the base of blocks drawn as two crossed sheets. It fixes the vertex count and the
 * direction, leaves the texture to GetFace of the derived class, and refuses cells with a flowing
 * fluid through IsFlowing, which derived classes can use as well.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Two crossed sheets, as plants are drawn. Bodies pass.</summary>
public abstract class CrossBlock : Block
{
    /// <summary>To the stem, low enough that the crumbs show nothing of the next tile.</summary>
    private static readonly Vector2 ParticleFaceOffset = new(0.0125f, 0.0025f);

    protected CrossBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    /// <summary>In a fluid only where it doesn't flow.</summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        var target = hitPosition + side;
        if (IsFlowing(target))
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    /// <summary>
    /// The whole cell can be aimed at, though the sheets fill little of it.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) => [UnitBox(position)];

    /// <summary>
    /// Goes through GetFace, so a derived block gets crumbs of its own tile for this metadata.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) =>
        GetFace(CubeFace.Left, CardinalDirections.North, metaData).Min + ParticleFaceOffset;

    public override CardinalDirections GetDirection(int metadata) => CardinalDirections.North;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // Two quads of four vertices, whatever the neighbours are.
        vertexCount = 8;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateCrossBuilder();

    protected bool IsFlowing(Vector3i position)
    {
        var material = Map.GetBlockMaterial(position);
        // Metadata 0 is a still fluid, which may be replaced; any other value is flowing.
        return (material == BlockMaterial.Water || material == BlockMaterial.Lava)
            && Map.GetBlockData(position).Metadata != 0;
    }
}
