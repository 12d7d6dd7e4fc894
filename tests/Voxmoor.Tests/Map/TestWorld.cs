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
        var builder = Fake.Of<IBlockBuilder>((method, _) =>
            method.Name == "get_Vertices" ? BlockBuilder.SimpleCubeVertices : null);
        Blocks = new BlockSet(
            new BlockFactory(Fake.Of<IBiomeColorService>()),
            Fake.Of<IBlockBuilderFactory>((_, _) => builder),
            Fake.Of<IMaterialResources>((_, arguments) => FindTile((string)arguments[0]!)));
        Map = new Model.Map.Map(Blocks);
        Map.SetCoordinateOffsetService(Fake.Of<ICoordinatesOffsetService>((_, arguments) => arguments[0]));
        Map.SetBlockProcessService(Fake.Of<IBlocksProcessService>(Change));
        Map.InitBounds(new Bounds2i(new Vector2i(-8, -8), new Vector2i(8, 8)));
        Map.Init(new Vector2i(-1, -1), new Vector2i(1, 1), 1);
        for (var x = -1; x <= 1; x++)
            for (var z = -1; z <= 1; z++)
                Map.SetChunk(CreateChunk(new Vector2i(x, z)));
    }

    public BlockSet Blocks { get; }

    public Model.Map.Map Map { get; }

    /// <summary>Names that kinds ask for and the atlas doesn't have.</summary>
    public List<string> MissingTiles { get; } = [];

    /// <summary>What kinds changed since the test last looked.</summary>
    public List<(Vector3i Position, short Id, byte Metadata, bool Sent)> Changes { get; } = [];

    public (short Id, byte Metadata) this[Vector3i position]
    {
        get => (Map.GetBlockData(position).Id, Map.GetBlockData(position).Metadata);
        set => Map.SetBlockData(new BlockData(value.Id, value.Metadata, 15, 0), position);
    }

    public Chunk CreateChunk(Vector2i position)
    {
        var chunk = new Chunk(position);
        var controller = Fake.Of<IChunkletsController>((method, _) => method.Name == "CreateChunklets"
            ? Enumerable.Range(0, Chunk.SIZE_Y / 16)
                .Select(y => (IChunklet)new Chunklet(new Vector3i(position.X, y, position.Z))).ToArray()
            : null);
        chunk.Initialize(position, new ChunkContent { IsMutableByPlayers = true }, controller, Blocks);
        chunk.IsReady = true;
        return chunk;
    }

    private Rect FindTile(string name)
    {
        if (!AtlasLayout.Tiles.TryGetValue(name, out var place))
        {
            MissingTiles.Add(name);
            return default;
        }

        const float size = 1f / AtlasLayout.Columns;
        return new Rect(place.Column * size, 1 - (place.Row + 1) * size, size, size);
    }

    private object? Change(System.Reflection.MethodInfo method, object?[] arguments)
    {
        var isPut = method.Name == nameof(IBlocksProcessService.PutBlockData);
        var position = (Vector3i)arguments[isPut ? 2 : 0]!;
        var (id, metadata) = isPut ? ((short)arguments[0]!, (byte)arguments[1]!) : (BlockFactory.AirId, (byte)0);
        this[position] = (id, metadata);
        Changes.Add((position, id, metadata, (bool)arguments[isPut ? 3 : 1]!));
        return null;
    }
}
