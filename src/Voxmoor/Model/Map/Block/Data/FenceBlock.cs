/*
 * Describes a fence whose shape depends on its neighbours. CheckNeighborBlock decides on one arm
 * at a time, while the first solid box at the position supplies the outline that
 * GetSelectedBoundingBoxes levels and GetSize measures. RegisterTexture cuts the textures of post
 * and bars from the matching wood tile.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A post, with arms towards what it joins.</summary>
public class FenceBlock : Block
{
    private const byte SideFaces = 15;

    private Rect _fenceTexture;
    private Rect _itemTexture;
    private Rect _topFenceTexture;

    public FenceBlock(short id) : base(id, BlockMaterial.Wood) => MakeOpenShape();

    public override Vector3 DefaultSize => new(0.25f, 1, 0.25f);

    /// <summary>Of the bars.</summary>
    public Rect SideFenceTexture { get; private set; }

    /// <summary>Whether the fence at a position has an arm in a direction.</summary>
    public bool CheckNeighborBlock(Vector3i position, Vector3i direction) =>
        BlockJoins.WithFence(CellAt(position + direction), isAlongX: direction.X != 0);

    /// <summary>
    /// Measures the selection box, not the solid one, so the height is that of the outline.
    /// </summary>
    public Vector3 GetSize(Vector3i position) => GetSelectedBoundingBoxes(position, 0)[0].Size;

    /// <summary>One aims at no more than is drawn, but can't jump over it.</summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        var box = GetSolidBoxes(position, metadata)[0];
        // Only the top is replaced: a solid box that reached 1.5 would still be outlined up to 1.
        return [BoxInCell(position, box.Min, box.Max with { Y = 1 })];
    }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _topFenceTexture : _fenceTexture;

    public override Rect GetPreviewFace(CubeFace face, byte metaData) =>
        face == CubeFace.Left ? _fenceTexture : _itemTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // The four sides, bits 0 to 3, are preset, which leaves the base call to decide on top and
        // bottom. Its vertex count is dropped.
        var mask = base.GetVisibleFaces(blockData, worldPos, out _, (byte)(initResult | SideFaces));
        // A fixed number, whatever arms the fence has.
        vertexCount = 152;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateFenceBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Relies on "fence" being part of the name: fence_oak would look up wood_oak. A null name
        // throws here.
        var planks = materialResources.GetBlockTextureRect(TextureName!.Replace("fence", "wood"));
        _fenceTexture = Cut(planks, 0.2f, 1);
        SideFenceTexture = Cut(planks, 0.2f, 0.4f);
        _topFenceTexture = Cut(planks, 0.2f, 0.2f, 1, 1);
        _itemTexture = materialResources.GetBlockTextureRect(TextureName);
    }
}
