/*
 * Sets up a real map with real block kinds for tests, with substitutes for graphics and for the
 * service that processes edits. The constructor builds the block set, ties the edit service back
 * to the map and fills three by three columns. Edits that blocks make through the service land in
 * Change, which writes them to the map and logs them in Changes. Tile names that FindTile can't
 * place are gathered in MissingTiles.
 */
using GameEngine.Maths;
using Voxmoor.Controller.Map;
using Voxmoor.Data.Pictures;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Service.Map;
using Voxmoor.Tests.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Tests.World;

/// <summary>Nine columns of air around the origin, with all kinds of blocks and without a server.</summary>
public sealed class TestWorld
{
    public TestWorld()
    {
        _ = new MainThread();
        Model.Map.Map.InitHeight(128);
        var tiles = Substitute.For<IMaterialResources>();
        // Answers any member that returns a Rect by looking up its string argument. This has to be
        // set before the block set is created with these tiles.
        tiles.ReturnsForAll(call => FindTile(call.Arg<string>()));
        Blocks = new BlockSet(new BlockFactory(Substitute.For<IBiomeColorService>()), Builders(), tiles);
        Map = new Model.Map.Map(Blocks);
        Map.SetCoordinateOffsetService(new CoordinatesOffsetService());
        // Stands in for the service that would handle edits: each call is applied to the map at
        // once. Arguments are taken by position, so a change to the signatures of these two
        // methods must be followed in the indices here.
        var edits = Substitute.For<IBlocksProcessService>();
        edits.WhenForAnyArgs(it => it.PutBlockData(0, 0, default, false, false, null))
            .Do(call => Change((Vector3i)call[2], (short)call[0], (byte)call[1], (bool)call[3]));
        edits.WhenForAnyArgs(it => it.RemoveBlockData(default, false, false))
            .Do(call => Change((Vector3i)call[0], BlockFactory.AirId, 0, (bool)call[1]));
        Map.SetBlockProcessService(edits);
        Map.InitBounds(new Bounds2i(new Vector2i(-8, -8), new Vector2i(8, 8)));
        Map.Init(new Vector2i(-1, -1), new Vector2i(1, 1), 1);
        for (var x = -1; x <= 1; x++)
        {
            for (var z = -1; z <= 1; z++)
                Map.SetChunk(CreateChunk(new Vector2i(x, z)));
        }
    }

    public BlockSet Blocks { get; }

    public Model.Map.Map Map { get; }

    /// <summary>Names that kinds ask for and the atlas doesn't have.</summary>
    public List<string> MissingTiles { get; } = [];

    /// <summary>What kinds changed since the test last looked.</summary>
    public List<(Vector3i Position, short Id, byte Metadata, bool Sent)> Changes { get; } = [];

    /// <summary>
    /// Writing here goes to the map without an entry in Changes, so a test can lay out its blocks
    /// without logging them as changes of its own.
    /// </summary>
    public (short Id, byte Metadata) this[Vector3i position]
    {
        get => (Map.GetBlockData(position).Id, Map.GetBlockData(position).Metadata);
        set => Map.SetBlockData(new BlockData(value.Id, value.Metadata, 15, 0), position);
    }

    /// <summary>Builders that build nothing.</summary>
    public static IBlockBuilderFactory Builders()
    {
        var builder = Substitute.For<IBlockBuilder>();
        builder.Vertices.Returns(BlockBuilder.SimpleCubeVertices);
        var builders = Substitute.For<IBlockBuilderFactory>();
        builders.ReturnsForAll(builder);
        return builders;
    }

    public Chunk CreateChunk(Vector2i position)
    {
        var chunk = new Chunk(position);
        var controller = Substitute.For<IChunkletsController>();
        // One chunklet for each 16 blocks of height, numbered from the bottom.
        controller.CreateChunklets(null!).ReturnsForAnyArgs(
            [.. Enumerable.Range(0, Chunk.SIZE_Y / 16).Select(y => new Chunklet(new Vector3i(position.X, y, position.Z)))]);
        chunk.Initialize(position, new ChunkContent { IsMutableByPlayers = true }, controller, Blocks);
        chunk.IsReady = true;
        return chunk;
    }

    private Rect FindTile(string name)
    {
        // An unknown name gives an empty rectangle instead of an exception, so that one run can
        // gather all of them. A name is added again each time it is asked for.
        if (!AtlasLayout.Tiles.TryGetValue(name, out var place))
        {
            MissingTiles.Add(name);
            return default;
        }

        const float size = 1f / AtlasLayout.Columns;
        // Rows count from the top but y grows upwards, hence the flip: row 0 lies at 1 - size, and
        // row Columns - 1 at 0. The same size serves both axes, so the atlas is taken as square.
        return new Rect(place.Column * size, 1 - (place.Row + 1) * size, size, size);
    }

    private void Change(Vector3i position, short id, byte metadata, bool isSent)
    {
        this[position] = (id, metadata);
        Changes.Add((position, id, metadata, isSent));
    }
}
