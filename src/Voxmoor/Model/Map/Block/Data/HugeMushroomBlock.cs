/*
 * Picks the cap, pore or stem tile for a face from the metadata. GetFace settles the stem cases
 * first, then tests the face's bit in CapFaces, which is indexed by metadata. RegisterTexture has
 * to load the three tiles beforehand.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The metadata says which faces show the cap, the pores or the stem.</summary>
public class HugeMushroomBlock(short id) : Block(id, BlockMaterial.Wood)
{
    /// <summary>
    /// Entry 14 of CapFaces is 63, the bits of six faces. It is also the one number an item may
    /// have.
    /// </summary>
    private const byte AllCap = 14;
    private const byte AllStem = 15;
    private const byte Trunk = 10;

    /// <summary>The faces with a cap, one bit each; pores on the others.</summary>
    private static readonly byte[] CapFaces =
    [
        0, Faces(CubeFace.Back, CubeFace.Left), Faces(CubeFace.Back), Faces(CubeFace.Back, CubeFace.Right),
        Faces(CubeFace.Left), Faces(), Faces(CubeFace.Right), Faces(CubeFace.Front, CubeFace.Left), Faces(CubeFace.Front),
        Faces(CubeFace.Front, CubeFace.Right), 0, 0, 0, 0, 63, 0,
    ];

    private Rect _textureHugeMushroomCap;
    private Rect _textureHugeMushroomPores;
    private Rect _textureStemHugeMushroom;

    public override int SubBlocksCount => CapFaces.Length;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < CapFaces.Length;

    public override bool IsValidInventoryMetadata(short metadata) => metadata == AllCap;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // A trunk shows the stem on its four sides. Its top and bottom go on to the table, where
        // entry 10 is 0, and so get pores.
        if (metadata == AllStem || (metadata == Trunk && face is not (CubeFace.Top or CubeFace.Bottom)))
            return _textureStemHugeMushroom;
        // Metadata 2 has the bits for back and top, so those two show the cap and the rest pores.
        // The length check gives numbers above 15 pores instead of an exception.
        return metadata < CapFaces.Length && (CapFaces[metadata] & (1 << (int)face)) != 0
            ? _textureHugeMushroomCap
            : _textureHugeMushroomPores;
    }

    public override short GetSubBlockMetadata(short blockMetadata) => AllCap;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureHugeMushroomCap = materialResources.GetBlockTextureRect(TextureName!);
        _textureHugeMushroomPores = materialResources.GetBlockTextureRect("mushroom_block_inside");
        _textureStemHugeMushroom = materialResources.GetBlockTextureRect("mushroom_block_stem");
    }

    /// <summary>Together with the top.</summary>
    private static byte Faces(params CubeFace[] faces) =>
        (byte)faces.Append(CubeFace.Top).Aggregate(0, (mask, face) => mask | (1 << (int)face));
}
