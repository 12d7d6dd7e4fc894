/*
 * Turns blocks into quads: corners, picture coordinates and indices first, then a colour and a
 * light value for each corner. Build serves blocks in the map and skips hidden faces, while
 * BuildSimple makes a new mesh of a single block without light. Other shapes override these two
 * and reuse BuildFace, AddQuad and the light methods. Light has to be added in the order of the
 * quads, since mesh lists are matched by position. SetMap must come before any light is looked up.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

using Material = GameEngine.Graphics.Material;

/// <summary>Draws plain cubes, and has the quads and the light of which all other shapes are made.</summary>
public partial class BlockBuilder : IBlockBuilder
{
    protected const int FacesCount = 6;

    protected static readonly Vector3 HalfVector = new(0.5f, 0.5f, 0.5f);

    private readonly Material _transparentBlockItemsMaterial;

    public BlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    {
        MaterialResources = materialResources;
        MeshDataFactory = meshDataFactory;
        BlockItemsMaterial = materialResources.GetBlockItemsMaterial(MaterialFeature.None);
        _transparentBlockItemsMaterial =
            materialResources.GetBlockItemsMaterial(EntityMaterialType.Transparent2Side, MaterialFeature.None);
        // Put off until first use because it reads virtual members, which must not run before the
        // constructors of derived builders are done.
        _lighting = new Lazy<QuadLighting>(() => new QuadLighting(this));
    }

    public virtual Vector3[][] Vertices => SimpleCubeVertices;

    protected IMaterialResources MaterialResources { get; }

    protected IMeshDataFactory MeshDataFactory { get; }

    protected Material BlockItemsMaterial { get; }

    protected IMap Map { get; private set; } = null!;

    public void SetMap(IMap map) => Map = map;

    public virtual Material[] GetMaterials(Block block) =>
        [block.IsFullyOpaque ? BlockItemsMaterial : _transparentBlockItemsMaterial];

    public virtual bool Build(BuildingData data)
    {
        // A covered block adds nothing and reports whether its mask has any face; otherwise the
        // result is true, even if no face was visible.
        if (data.IsCovered)
            return data.FacesMask != 0;
        var vertices = data.Block.Vertices!;
        for (var i = 0; i < FacesCount; i++)
        {
            if (data.IsVisible(i))
            {
                BuildFace(data, (CubeFace)i, vertices[i]);
                // Must directly follow its quad: smooth light may flip the last six indices of
                // this material.
                BuildFaceSoftLight(data, (CubeFace)i);
            }
        }

        return true;
    }

    public virtual IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        var vertices = block.Vertices ?? Vertices;
        for (var i = 0; i < FacesCount; i++)
        {
            // An empty picture means that the kind has no such face. Neighbours aren't asked, as
            // there are none.
            if (block.GetFace((CubeFace)i, CardinalDirections.North, metadata) != default)
                BuildFace(data, (CubeFace)i, vertices[i]);
        }

        return data.Mesh;
    }

    protected BuildingData StartSimple(Block block, byte metadata) =>
        new(block, MeshDataFactory.Create(0), new BlockData(block, metadata));

    /// <summary>A quad with the picture that the kind has for a face; nothing when only the light changes.</summary>
    protected void BuildFace(in BuildingData data, CubeFace face, ReadOnlySpan<Vector3> vertices)
    {
        if (!data.OnlyLight)
            AddQuad(data, vertices, data.LocalPos, data.Block.GetFace(face, CardinalDirections.North, data.Metadata));
    }

    /// <summary>A quad in the kind's own material.</summary>
    protected void AddQuad(in BuildingData data, ReadOnlySpan<Vector3> vertices, Vector3 offset, Rect picture) =>
        AddQuad(data, MaterialResources.GetChunkletMaterial(data.Block), vertices, offset, picture);

    protected static void AddQuad(
        in BuildingData data, IChunkletMaterial material, ReadOnlySpan<Vector3> vertices, Vector3 offset, Rect picture)
    {
        if (data.OnlyLight)
            return;
        // Indices go first, because the count of vertices before the quad is the index of its
        // first corner: with 8 present, the quad uses 8 to 11.
        BuildUtils.AddFaceIndices(data.Mesh.Vertices.Count, data.Mesh.GetIndices(material));
        BuildUtils.AddVertices(data.Mesh.Vertices, vertices, offset);
        BuildUtils.AddFaceUV(picture, data.Mesh.Uv);
    }

    /// <summary>A quad in the kind's own material that is placed within its cell first.</summary>
    protected void AddQuad(in BuildingData data, ReadOnlySpan<Vector3> vertices, in Matrix4x4 placement, Rect picture)
    {
        if (data.OnlyLight)
            return;
        Span<Vector3> placed = stackalloc Vector3[4];
        for (var i = 0; i < placed.Length; i++)
            placed[i] = Vector3.Transform(vertices[i], placement);
        // The cell's position is added only after the placement, so that a turn doesn't swing the
        // quad out of its cell.
        AddQuad(data, placed, data.LocalPos, picture);
    }
}
