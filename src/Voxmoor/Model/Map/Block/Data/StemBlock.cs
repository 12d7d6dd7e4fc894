/*
 * A crop stem whose metadata, 0 to 7, picks its tile and the height of its selection box through
 * StageOf. GetState reads the neighbouring cells for the fruit id given to the constructor and
 * tells which way a ripe stem bends. RegisterTexture has to fill the tiles before GetFace can
 * return them.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The stem of pumpkins and melons. The metadata is the growth; a ripe stem bends to its fruit.</summary>
public class StemBlock(short id, short fruitId) : FlowerBlock(id)
{
    private const byte Ripe = 7;
    private const int Straight = -1;

    /// <summary>
    /// Indexed by growth. The length also sets how many stem tiles RegisterTexture loads, so stages
    /// and tiles keep the same count.
    /// </summary>
    private static readonly float[] Heights = [0.15f, 0.2f, 0.4f, 0.5f, 0.7f, 0.88f, 0.9f, 0.98f];

    private readonly Rect[] _textures = new Rect[Heights.Length];
    private Rect _sideTexture;

    public override bool MetadataIsAvailable => true;

    public override bool IsValidInventoryMetadata(short metadata) => metadata <= Ripe;

    /// <summary>
    /// When the base refuses, the farmland test is skipped and the base's result stands.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        base.CanBePlaced(side, hitPosition, out interactionResult)
        && IsOnFarmland(side, hitPosition, out interactionResult);

    /// <summary>Where the fruit lies: 0 towards +x, 1 +z, 2 −x, 3 −z, and −1 without one.</summary>
    public int GetState(int x, int y, int z)
    {
        if (Map.GetBlockData(x, y, z).Metadata < Ripe)
            return Straight;
        // The first match wins, in the order +x, −x, +z, −z: with fruit at both +x and +z the
        // answer is 0.
        if (IsFruit(x + 1, y, z))
            return 0;
        if (IsFruit(x - 1, y, z))
            return 2;
        if (IsFruit(x, y, z + 1))
            return 1;
        return IsFruit(x, y, z - 1) ? 3 : Straight;
    }

    /// <summary>The top is the bent stem.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face == CubeFace.Top ? _sideTexture : _textures[StageOf(metadata)];

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [ShiftedBox(position, new Vector3(0.35f, 0, 0.35f), new Vector3(0.65f, Heights[StageOf(metadata)], 0.65f))];

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateStemBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < _textures.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect("stem_" + i);
        _sideTexture = materialResources.GetBlockTextureRect("stem_side");
    }

    /// <summary>
    /// Keeps the index inside Heights and _textures: 3 stays 3, while 9 becomes 0 and gets the
    /// height 0.15.
    /// </summary>
    private static int StageOf(byte metadata) => metadata <= Ripe ? metadata : 0;

    private bool IsFruit(int x, int y, int z) => Map.GetBlockData(x, y, z).Id == fruitId;
}
