/*
 * Models a cauldron, an open vessel whose inside is drawn as well as its outside. The metadata
 * holds the water level with a separate potion flag, which is masked out where the water alone
 * matters. GetVisibleFaces counts the vertices for both parts, and GetFace tells them apart by the
 * direction, None being the inside. GetParticleProperty reads the potion flag from the map and
 * looks at the block above.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bits 0 and 1 are the water, bit 2 tells that a potion simmers in it.</summary>
public class CauldronBlock : Block
{
    private Rect _bottomTexture;
    private Rect _fluidTexture;
    private Rect _internalBottomTexture;
    private Rect _itemTexture;
    private Rect _sideTexture;
    private Rect _topTexture;

    public CauldronBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override bool HasComparatorInputOverride => true;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < CauldronContainsPotion;

    /// <summary>
    /// One can aim at the whole cell, the opening included.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) => [UnitBox(position)];

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_sideTexture);

    /// <param name="dir">None for the water and the floor inside.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => dir == CardinalDirections.None ? _fluidTexture : _topTexture,
        CubeFace.Bottom => dir == CardinalDirections.None ? _internalBottomTexture : _bottomTexture,
        _ => _sideTexture,
    };

    /// <summary>
    /// The level comes from the item's sub-block; neither the clicked side nor the cursor matters.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos, byte currentSubBlock) =>
        new(currentSubBlock);

    public override ParticleProperty GetParticleProperty(Vector3i pos)
    {
        var above = Map.GetBlock(pos + Vector3i.Up);
        // A solid block on top works as a lid and keeps the steam in.
        var steams = Map.GetBlockData(pos).Metadata.IsFlagEnabled(CauldronContainsPotion) && !above.IsSolid;
        if (!steams && !above.IsStub)
            return ParticleProperty.Empty;
        return new ParticleProperty
        {
            Type = ParticleType.Cauldron,
            Position = (Vector3)pos + new Vector3(0, 0.375f, 0),
        };
    }

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // A count of 0 means that nothing outside is seen, and then the inside is left out too.
        // Otherwise it adds five quads, or six with water in it. Metadata 4, the potion flag
        // alone, masks to 0 and adds 20; metadata 6 masks to 2 and adds 24. The mask has no bits
        // for these quads.
        if (vertexCount != 0)
            vertexCount += (blockData.Metadata & ~CauldronContainsPotion) == 0 ? 20 : 24;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateCauldronBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _bottomTexture = materialResources.GetBlockTextureRect("cauldron_bottom");
        _sideTexture = materialResources.GetBlockTextureRect("cauldron_side");
        _topTexture = materialResources.GetBlockTextureRect("cauldron_top");
        // The water is 0.875 of a tile wide; the offset of 2/32 = 0.0625 leaves the same margin on
        // both sides.
        _fluidTexture = Cut(materialResources.GetBlockTextureRect("fluid"), 0.875f, 0.875f, 2, 2);
        _internalBottomTexture = materialResources.GetBlockTextureRect("cauldron_inner");
        _itemTexture = materialResources.GetBlockTextureRect(TextureName!);
    }
}
