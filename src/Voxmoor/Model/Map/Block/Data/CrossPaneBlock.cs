/*
 * Models a pane made of up to two upright panels, one east-west and one north-south, that reach
 * towards joining neighbours. GetNeighbors collects the four joins, and the rest follows from
 * them: GetVisibleFaces chooses the builder's sets of quads, and GetTexture picks the cut for a
 * set. Both number the sets alike, even for east-west and odd for north-south, and must be changed
 * together. RegisterTexture makes the cuts from one tile and has to run first.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A thin panel that stretches towards what it joins.</summary>
public abstract class CrossPaneBlock : Block
{
    private const float ThicknessBlock = 0.125f;
    /// <summary>
    /// From the cell's edge to the far side of the middle post: 0.5 + 0.0625 = 0.5625.
    /// </summary>
    private const float BandMax = 0.5f + ThicknessBlock / 2;

    private Rect _halfTexture;
    private Rect _sideTexture;

    protected CrossPaneBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public Rect SlimTexture { get; protected set; }

    protected Rect Texture { get; private set; }

    protected Rect TopSmallTexture { get; set; }

    protected Rect TopTexture { get; set; }

    /// <summary>Whether a pane beside this cell joins it.</summary>
    public bool CheckNeighborBlock(Vector3i position) => BlockJoins.WithPane(Id, Map.GetBlockData(position).Id);

    /// <summary>
    /// The arguments go by position, so their order must stay that of the constructor.
    /// </summary>
    public CrossPaneNeighbors GetNeighbors(Vector3i position) => new(
        CheckNeighborBlock(position + Vector3i.Forward), CheckNeighborBlock(position + Vector3i.Back),
        CheckNeighborBlock(position + Vector3i.Left), CheckNeighborBlock(position + Vector3i.Right));

    /// <summary>The cut of the texture for one of the builder's sets of quads.</summary>
    public Rect GetTexture(CubeFace face, CrossPaneNeighbors neighbors)
    {
        var (eastWest, northSouth) = ((neighbors.IsEast ? 1 : 0) + (neighbors.IsWest ? 1 : 0),
            (neighbors.IsNorth ? 1 : 0) + (neighbors.IsSouth ? 1 : 0));
        // The face is used here as the number of a set, not as a side of the block.
        return (int)face switch
        {
            0 => Plane(eastWest),
            1 => Plane(northSouth),
            2 or 4 => Edge(eastWest),
            3 or 5 => Edge(northSouth),
            _ => Texture,
        };

        // With one join the panel covers half the cell. If that is the pane's sole join, it also
        // takes in the far half of the post, hence 0.5625 instead of 0.5. East alone gives
        // _sideTexture for set 0; East and North give _halfTexture for sets 0 and 1.
        Rect Plane(int joins) => joins switch
        {
            0 => SlimTexture,
            1 => neighbors.Count == 1 ? _sideTexture : _halfTexture,
            _ => Texture,
        };

        // The narrow strips along a panel: a small square for no join, 0.5625 long for one, the
        // full length for two.
        Rect Edge(int joins) => joins switch
        {
            0 => TopSmallTexture,
            1 => TopTexture,
            _ => SlimTexture,
        };
    }

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(GetPreviewFace(CubeFace.Front, metaData));

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => Texture;

    /// <summary>One box around both sheets.</summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        var sheets = GetSolidBoxes(position, metadata);
        // With a single sheet, first and last are the same, and the box is that sheet.
        return [BoxInCell(position, Vector3.Min(sheets[0].Min, sheets[^1].Min), Vector3.Max(sheets[0].Max, sheets[^1].Max))];
    }

    /// <returns>Bit i for set i of the builder's quads: even ones for the east-west panel, odd ones for the other.</returns>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var neighbors = GetNeighbors(worldPos);
        // No neighbours must come first, as that would also match the next case. It leaves the
        // post, with sets 0, 1, 2 and 4.
        byte mask = neighbors switch
        {
            { Count: 0 } => 0b010111,
            { IsNorthOrSouth: false } => 0b010101,
            { IsEastOrWest: false } => 0b101010,
            _ => 0b111111,
        };
        // A sole join costs one quad more, which has no bit in the mask. East alone gives 3 sets,
        // 12 + 4 = 16 vertices; East and West give 12, and a corner gives 24.
        vertexCount = 4 * BitOperations.PopCount(mask) + (neighbors.Count == 1 ? 4 : 0);
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateCrossPaneBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Has to be loaded first, since the cuts below are taken from it.
        Texture = materialResources.GetBlockTextureRect(TextureName!);
        _halfTexture = Cut(Texture, 0.5f, 1);
        _sideTexture = Cut(Texture, BandMax, 1);
        SlimTexture = Cut(Texture, ThicknessBlock, 1);
        TopTexture = Cut(Texture, ThicknessBlock, BandMax);
        TopSmallTexture = Cut(Texture, ThicknessBlock, ThicknessBlock);
    }
}
