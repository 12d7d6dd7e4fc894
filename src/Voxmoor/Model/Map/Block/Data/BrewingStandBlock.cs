/*
 * Describes a brewing stand drawn in parts: stone, base plate, rod and three bottle holders. The
 * cell's metadata uses bits 0 to 2 for the bottles, and bits 3 and 4 are added for GetFace to name
 * the part, so one byte carries both. GetVisibleFaces reserves corners by the number of open
 * neighbours. RegisterTexture loads the three tiles and has to come before GetFace and
 * GetPreviewFace.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A rod on a plate; bits 0 to 2 tell which of its three arms hold a bottle.</summary>
public class BrewingStandBlock : Block
{
    private const int BasePlate = 8;
    private const int Rod = 16;
    /// <summary>
    /// Both bits of the part together, 8 + 16, so it also serves as the mask that takes the part
    /// out of the metadata.
    /// </summary>
    private const int Holders = 24;

    private Rect _bottomTexture;
    private Rect _itemTexture;
    private Rect _sideTexture;

    public BrewingStandBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override bool CanBeOpened => true;

    public override bool HasComparatorInputOverride => true;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// Values of 8 and more would run into the part bits.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata < 8;

    /// <summary>
    /// Crumbs come from the base plate's cut of the stone tile.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) =>
        CrumbsOf(GetFace(CubeFace.Bottom, CardinalDirections.North, BasePlate));

    /// <param name="metadata">With the part that is drawn in bits 3 and 4.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var isFlat = face is CubeFace.Top or CubeFace.Bottom;
        switch (metadata & Holders)
        {
            // The face's number picks the arm, 0 to 2. Without the limit, faces 3 and 4 would read
            // the part bits, which are both set here, and seem to hold bottles. For 29, which is
            // 24 + 5, arms 0 and 2 have a bottle and arm 1 is empty.
            case Holders:
                // One half of the tile shows an arm with a bottle, the other half an empty one.
                var hasBottle = face <= CubeFace.Right && metadata.IsFlagEnabled((byte)(1 << (int)face));
                return Cut(_sideTexture, hasBottle ? 0.5f : -0.5f, 1);
            case Rod:
                return Cut(_sideTexture, 0.125f, isFlat ? 0.125f : 0.875f, 14);
            case BasePlate:
                return Cut(_bottomTexture, 0.375f, isFlat ? 0.375f : 0.125f);
            // Part 0 takes the stone tile uncut.
            default:
                return _bottomTexture;
        }
    }

    /// <summary>
    /// A solid block above that isn't a stub stops the particles.
    /// </summary>
    public override ParticleProperty GetParticleProperty(Vector3i pos) =>
        Map.GetBlock(pos + Vector3i.Up) is { IsSolid: true, IsStub: false }
            ? ParticleProperty.Empty
            : new ParticleProperty
            {
                Type = ParticleType.BrewingStand,
                Position = (Vector3)pos + new Vector3(0, 0.375f, 0),
            };

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    /// <summary>It always counts as seen; open neighbours only make room for more corners.</summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Seven quads at least, and four more for an open neighbour: with six open sides 28 + 6 *
        // 16 = 124.
        vertexCount = 28;
        // Bit 5 alone starts clear; the loop may still set it.
        byte mask = 0b11011111;
        for (var face = CubeFace.Front; face <= CubeFace.Bottom; face++)
        {
            var neighbour = Map.GetBlock(worldPos + (Vector3i)face);
            // Stubs and neighbours that hide faces add neither corners nor a bit.
            if (neighbour.IsStub || HidesFaces(neighbour))
                continue;
            vertexCount += 16;
            mask |= (byte)(1 << (int)face);
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateBrewingStandBlockBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _bottomTexture = materialResources.GetBlockTextureRect("Stone");
        _sideTexture = materialResources.GetBlockTextureRect("brewing_stand_block");
        _itemTexture = materialResources.GetBlockTextureRect("brewing_stand");
    }
}
