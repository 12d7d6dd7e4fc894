/*
 * Lets the metadata choose the picture, the same on all faces: RegisterTexture loads one rect for
 * each name in Tiles, and GetFace uses the metadata as index.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Changes its picture with the season.</summary>
public class FestBlock(short id, BlockMaterial material) : Block(id, material)
{
    /// <summary>By the number of the season in the protocol.</summary>
    private static readonly string[] Tiles = ["CustomFest", "PatricksDay", "ValentinesDay", "Halloween", "Christmas"];

    /// <summary>
    /// Runs parallel to Tiles, so 3 gives "Halloween".
    /// </summary>
    private readonly Rect[] _textures = new Rect[Tiles.Length];

    public override int SubBlocksCount => Tiles.Length;

    /// <summary>
    /// Values past the list, such as 5, show the first picture instead of overrunning the array.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        _textures[metadata < Tiles.Length ? metadata : 0];

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < Tiles.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(Tiles[i]);
    }
}
