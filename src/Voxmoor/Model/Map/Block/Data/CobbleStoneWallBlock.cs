/*
 * Models a wall in two kinds, cobble and mossy, whose shape depends on what it joins. Bit 0 of the
 * metadata picks the kind and indexes the texture arrays, and bit 1 is set by the builder when it
 * asks GetFace for a narrow piece. CheckNeighborBlock decides what joins, CheckBuildColumn turns
 * that into post or no post, and the selection box takes its height from there. RegisterTexture
 * and UpdateLocalization fill the arrays and must have run before textures and names are read.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Thicker than a fence, and without a post on a straight run.</summary>
public class CobbleStoneWallBlock : Block
{
    private const float LowHeight = 0.8125f;
    private const byte SideFaces = 15;
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    /// <summary>The builder asks for the narrow pieces.</summary>
    private const byte Narrow = 2;

    /// <summary>
    /// The entries of both lists belong together by position: 0 is the plain kind, 1 the mossy one.
    /// </summary>
    private static readonly string[] BlockTextures = ["cobble", "moss_stone"];
    private static readonly string[] BlockTypes = ["COBBLESTONE_WALL", "MOSSY_COBBLESTONE_WALL"];

    private readonly string[] _blockNames = new string[2];
    private readonly Rect[] _itemTexture = new Rect[2];
    private readonly Rect[] _columnTopTexture = new Rect[2];
    private readonly Rect[] _textureColumnSide = new Rect[2];
    private readonly Rect[] _wallTopTexture = new Rect[2];
    private readonly Rect[] _wallWideTopTexture = new Rect[2];
    private readonly Rect[] _wallNarrowSideTexture = new Rect[2];
    private readonly Rect[] _wallSideTexture = new Rect[2];
    private readonly Rect[] _wallWideSideTexture = new Rect[2];

    public CobbleStoneWallBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override int SubBlocksCount => BlockTypes.Length;

    public override bool MetadataIsAvailable => true;

    /// <summary>Whether a wall beside this cell joins it.</summary>
    public bool CheckNeighborBlock(Vector3i position) => BlockJoins.WithWall(Map.GetBlockData(position).Id);

    /// <summary>Whether there is a post: always, except on a straight run with nothing on top.</summary>
    public bool CheckBuildColumn(Vector3i position)
    {
        var mask = 0;
        // The first four directions are two opposite pairs, and the fifth is up, so a joining
        // block on top sets bit 4.
        for (var i = 0; i < 5; i++)
        {
            if (CheckNeighborBlock(position + Vector3i.Directions[i]))
                mask |= 1 << i;
        }

        // Neighbours 0 and 1 alone give 0b00011, a straight run without a post. A joining block on
        // top makes it 0b10011, and the post is back. No neighbours, a single one, a corner or a
        // crossing match neither pattern and get a post too.
        return mask is not (0b0011 or 0b1100);
    }

    /// <summary>
    /// Metadata 0 will do, as the size is the same for both kinds.
    /// </summary>
    public Vector3 GetSize(Vector3i position) => GetSelectedBoundingBoxes(position, 0)[0].Size;

    /// <summary>One aims at no more than is drawn, but can't jump over it.</summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        var box = GetSolidBoxes(position, metadata)[0];
        // The width and depth are those of the solid box, but the height is replaced: 1 with a
        // post, 0.8125 without.
        return [BoxInCell(position, box.Min, box.Max with { Y = CheckBuildColumn(position) ? 1 : LowHeight })];
    }

    /// <summary>The pieces between the posts for no direction, the post for any other.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var variant = metadata & 1;
        var isNarrow = metadata.IsFlagEnabled(Narrow);
        // The cases for the post come first, so the later ones are reached only with None.
        // Metadata 3 is the mossy kind, narrow; 0 is the plain kind, wide. The ends, Left and
        // Right, look the same in both widths.
        return (dir, face) switch
        {
            (not CardinalDirections.None, CubeFace.Top or CubeFace.Bottom) => _columnTopTexture[variant],
            (not CardinalDirections.None, _) => _textureColumnSide[variant],
            (_, CubeFace.Front or CubeFace.Back) => (isNarrow ? _wallNarrowSideTexture : _wallWideSideTexture)[variant],
            (_, CubeFace.Top or CubeFace.Bottom) => (isNarrow ? _wallTopTexture : _wallWideTopTexture)[variant],
            _ => _wallSideTexture[variant],
        };
    }

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_wallWideSideTexture[metaData & 1]);

    public override string GetName(byte metadata) => _blockNames[MathU.Min(metadata, 1)];

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture[MathU.Min(metaData, 1)];

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out _, (byte)(initResult | SideFaces));
        // Between stacked walls the faces that meet are drawn all the same, since a post and a
        // thinner piece don't cover each other.
        if (Map.GetBlock(worldPos + Vector3i.Up).ItemGroup == ItemGroup)
            mask |= TopBit;
        if (Map.GetBlock(worldPos + Vector3i.Down).ItemGroup == ItemGroup)
            mask |= BottomBit;
        // Counted from the finished mask, so it has to follow both checks; the count of the base
        // class is dropped. It gives 80 with neither bit, 84 with the top and 104 with both.
        vertexCount = 80 + (mask.IsFlagEnabled(TopBit) ? 4 : 0) + (mask.IsFlagEnabled(BottomBit) ? 20 : 0);
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateCobbleStoneWallBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < BlockTextures.Length; i++)
        {
            var tile = materialResources.GetBlockTextureRect(BlockTextures[i]);
            // A post is half a tile wide, which leaves 0.25 on either side of it, the length of
            // the narrow pieces.
            _columnTopTexture[i] = Cut(tile, 0.5f, 0.5f);
            _textureColumnSide[i] = Cut(tile, 0.5f, 1);
            _wallTopTexture[i] = Cut(tile, 0.25f, 0.375f);
            _wallWideTopTexture[i] = Cut(tile, 1, 0.375f);
            _wallNarrowSideTexture[i] = Cut(tile, 0.25f, LowHeight);
            _wallSideTexture[i] = Cut(tile, 0.375f, LowHeight);
            _wallWideSideTexture[i] = Cut(tile, 1, LowHeight);
            _itemTexture[i] = materialResources.GetBlockTextureRect(BlockTextures[i] + "_wall");
        }
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < BlockTypes.Length; i++)
            _blockNames[i] = LangResources.Get(BlockTypes[i], "Blocks");
        // The block's general name is that of the plain kind.
        Name = _blockNames[0];
    }
}
