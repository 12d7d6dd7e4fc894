using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A post, with arms towards what it joins.</summary>
public class FenceBlock : Block
{
    private const float CollisionAddHeight = 0.12f;
    private const byte GateOpen = 4;
    private const byte SideFaces = 15;
    private const float ArmLength = 0.375f;

    private Rect _fenceTexture;
    private Rect _itemTexture;
    private Rect _topFenceTexture;

    public FenceBlock(short id) : base(id, BlockMaterial.Wood) => MakeOpenShape();

    public override Vector3 DefaultSize => new(0.25f, 1, 0.25f);

    /// <summary>Of the bars.</summary>
    public Rect SideFenceTexture { get; private set; }

    /// <summary>Whether the fence at a position has an arm in a direction.</summary>
    public bool CheckNeighborBlock(Vector3i position, Vector3i direction)
    {
        var cell = Map.GetBlockData(position + direction);
        var neighbour = Map.GetBlock(cell.Id);
        if (neighbour.ItemGroup == ItemGroup.FenceGates)
        {
            // A gate is only joined at its ends.
            var gate = cell.Metadata & ~GateOpen;
            if (gate <= 3)
                return gate is 0 or 2 ? direction.Z == 0 : direction.X == 0;
        }

        return neighbour is { IsSolid: true, IsTransparent: false } or GlassBlock or StainedGlassBlock
            || neighbour.ItemGroup == ItemGroup.Fences;
    }

    public Vector3 GetSize(Vector3i position)
    {
        var (min, max) = GetFootprint(position);
        return max - min;
    }

    public override Bounds[] GetCollisionBoundingBoxes(Vector3i position, byte metadata)
    {
        var (min, max) = GetFootprint(position);
        return [BoxInCell(position, min, max + new Vector3(0, CollisionAddHeight, 0))];
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        var (min, max) = GetFootprint(position);
        return [BoxInCell(position, min, max)];
    }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _topFenceTexture : _fenceTexture;

    public override Rect GetPreviewFace(CubeFace face, byte metaData) =>
        face == CubeFace.Left ? _fenceTexture : _itemTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out _, (byte)(initResult | SideFaces));
        vertexCount = 152;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateFenceBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        var planks = materialResources.GetBlockTextureRect(TextureName!.Replace("fence", "wood"));
        _fenceTexture = Cut(planks, 0.2f, 1);
        SideFenceTexture = Cut(planks, 0.2f, 0.4f);
        _topFenceTexture = Cut(planks, 0.2f, 0.2f, 1, 1);
        _itemTexture = materialResources.GetBlockTextureRect(TextureName);
    }

    private (Vector3 Min, Vector3 Max) GetFootprint(Vector3i position) => (
        new Vector3(
            CheckNeighborBlock(position, Vector3i.Left) ? 0 : ArmLength, 0,
            CheckNeighborBlock(position, Vector3i.Back) ? 0 : ArmLength),
        new Vector3(
            CheckNeighborBlock(position, Vector3i.Right) ? 1 : 1 - ArmLength, 1,
            CheckNeighborBlock(position, Vector3i.Forward) ? 1 : 1 - ArmLength));
}
