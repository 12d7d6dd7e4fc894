/*
 * Sets up a container with real block, mesh and material services and a substitute for the
 * chunklet controller, then fills a square map with columns. The constructor leaves only air; Put
 * changes one cell, Generate replaces the square with made land, and Light works out the light
 * again from the blocks in the map. Columns from all of these but Put go into the map through
 * AddColumn, as new chunks that replace the old ones. Put gives light to its own cell alone, so
 * call Light after the last Put if the cells around it matter.
 */
using System.Collections.Concurrent;
using GameEngine.Injection;
using Testables.Module;
using Voxmoor.Controller.Map;
using Voxmoor.Core.Tasks;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Service.Map;
using Voxmoor.Service.NativeAds;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Model;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.View.Materials;
using Zorv.Signal;
using Zorv.Tools;
using Map = Voxmoor.Model.Map.Map;

namespace Voxmoor.TestSupport;

/// <summary>
/// A square of columns with the real kinds, builders and materials and no server: air, or generated land. Tests, pictures
/// and measurements share it.
/// </summary>
public sealed class SampleWorld
{
    private readonly IChunkletsController _controller;

    /// <param name="radius">Columns in each direction from the middle one, beyond what is built.</param>
    public SampleWorld(int radius = 1)
    {
        // The height and the materials are static state shared by every world in the process, and
        // they must be in place before blocks or chunks are made.
        Map.InitHeight(Column.Height);
        Voxmoor.Templates.Materials.Register();
        Container = new Container();
        Container.Install<EngineInstaller>();
        Container.Bind<IMainThreadExecutor>().To<MainThreadExecutor>().Single();
        Container.Bind<SignalBus>().Single();
        Container.Bind<MySignals>();
        // Without a listener, every column would leave a warning in the log.
        Container.Resolve<SignalBus>().Subscribe<ChunkMetadataUpdatedSignal>(static _ => { });
        Container.Bind<ICoordinatesOffsetService>().To<CoordinatesOffsetService>().Single();
        Container.Bind<ITextureMapService>().To<TextureMapService>().Single();
        Container.Bind<IWeatherSettings>().To<WeatherSettings>().Single();
        // Built by a method because the constructor takes an array, here with a single colour
        // generator that the container fills with its own dependencies.
        Container.Bind<IBiomeColorService>().ToMethod(context => new BiomeColorService(
            context.Container.Resolve<ITextureMapService>(),
            [context.Container.Instantiate<DefaultBiomeColorGen>()])).Single();
        Container.BindSubstitute<INativeAdsService>();
        Container.Bind<IMeshData>().To<MeshData>();
        Container.Bind<IMeshDataFactory>().To<MeshDataFactory>().Single();
        Container.Bind<ITextureMeshCreator>().To<TextureMeshCreator>().Single();
        Container.Bind<IItemMeshBuilder>().To<ItemMeshBuilder>().Single();
        Container.Bind<IMaterialResources>().To<MaterialResources>().Single();
        Container.Install<BlockBuildersInstaller>();
        Container.Bind<IBlockBuilderFactory>().To<BlockBuilderFactory>().Single();
        Container.Bind<IBlockFactory>().To<BlockFactory>().Single();
        Container.Bind<IBlockSet>().To<BlockSet>().Single();
        Container.Bind<IMap>().To<Map>().Single();
        Container.Bind<IChunkletBuilder>().To<ChunkletBuilder>().Single();

        _controller = Substitute.For<IChunkletsController>();
        // Gives a column one chunklet for each 16 cells of its height, all at the column's x and
        // z. Their y is the index of the section, not a cell: section 2 begins at cell 32.
        _controller.CreateChunklets(null!).ReturnsForAnyArgs(call =>
            [.. Enumerable.Range(0, Chunk.SIZE_Y / 16).Select(y => new Chunklet(ToChunklet(call.Arg<IChunk>().Position, y)))]);
        _controller.CauldronsInfos.Returns([]);
        _controller.FlowerPotsContent.Returns([]);

        Map = (Map)Container.Resolve<IMap>();
        Blocks = Container.Resolve<IBlockSet>();
        Map.SetCoordinateOffsetService(Container.Resolve<ICoordinatesOffsetService>());
        Map.InitBounds(new Bounds2i(new Vector2i(-1000, -1000), new Vector2i(1000, 1000)));
        Map.Init(new Vector2i(-radius, -radius), new Vector2i(radius, radius), radius);
        // Has to come before the loop: Positions is worked out from Radius, and with 0 it would
        // yield only the middle column.
        Radius = radius;
        foreach (var position in Positions)
            AddColumn(position, new ChunkContent());
    }

    public Container Container { get; }

    public int Radius { get; }

    public Map Map { get; }

    public IBlockSet Blocks { get; }

    public IChunkletsController Controller => _controller;

    public IEnumerable<IChunklet> Chunklets => Positions.SelectMany(position => Map.GetChunk(position).Chunklets!);

    /// <summary>
    /// Evaluated anew on each use. Radius 1 gives -1 to 1 on both axes, so 9 columns; radius 2
    /// gives 25.
    /// </summary>
    private IEnumerable<Vector2i> Positions =>
        from x in Enumerable.Range(-Radius, 2 * Radius + 1)
        from z in Enumerable.Range(-Radius, 2 * Radius + 1)
        select new Vector2i(x, z);

    /// <summary>In full daylight.</summary>
    public void Put(int x, int y, int z, short id, byte metadata = 0) =>
        Map.SetBlockData(new BlockData(id, metadata, 15, 0), new Vector3i(x, y, z));

    /// <summary>Replaces everything by the land around a place, which becomes the middle.</summary>
    /// <returns>How high the ground is there.</returns>
    public int Generate(long seed, int chunkX = 0, int chunkZ = 0)
    {
        var generator = new Generator(seed);
        var columns = new ConcurrentDictionary<ChunkPos, Column>();
        // Each worker gets a Lighting of its own, handed on from one column to the next, so no two
        // threads use the same one. The made columns are shared through the dictionary, as
        // neighbours need them too.
        Parallel.ForEach(Positions.ToArray(), () => new Lighting(), (position, _, lighting) =>
        {
            // The map keeps counting from its own middle while the generator gets places in the
            // land: with chunkX 10, the map's column -1 holds the land's column 9.
            var (x, z) = (position.X + chunkX, position.Z + chunkZ);
            // Walks the 3 by 3 columns around this one: i / 3 - 1 is the step in x and i % 3 - 1
            // the step in z. So 0 is (-1, -1), 5 is (0, 1), and 4 is the column itself, which is
            // why around[4] gets packed. At the rim this also makes columns beyond the square, so
            // light there comes from real land.
            var around = Enumerable.Range(0, 9).Select(i => ColumnAt(new ChunkPos(x + i / 3 - 1, z + i % 3 - 1))).ToArray();
            var light = new byte[Column.CellCount];
            lighting.Compute(around, light);
            AddColumn(position, Pack(around[4], light));
            return lighting;
        }, _ => { });
        // One above the highest block that isn't empty at cell 8, 8 of the middle column, so the
        // first free cell there.
        return Map.GetChunk(Vector2i.Zero).HighestNonEmptyBlockPositionY(8, 8) + 1;

        // Threads that ask for the same column at once may both make it, but GetOrAdd keeps one
        // and gives that to both. Make therefore has to bear calls from several threads and give
        // the same land for the same place.
        Column ColumnAt(ChunkPos position) => columns.GetOrAdd(position, generator.Make);
    }

    /// <summary>Lights all cells anew after <see cref="Put"/>, as the server would.</summary>
    public void Light()
    {
        // Reads every column before the first is replaced, since each one is lit together with its
        // eight neighbours. Only ids and metadata are taken from the map; the biome is that of a
        // new column.
        var columns = Positions.ToDictionary(position => position, position =>
        {
            var column = new Column(new ChunkPos(position.X, position.Z));
            for (var i = 0; i < Column.CellCount; i++)
            {
                var (x, y, z) = Column.Unpack(i);
                var cell = Map.GetChunk(position).GetBlockData(x, y, z);
                (column.Ids[i], column.Data[i]) = (cell.Id, cell.Metadata);
            }

            return column;
        });
        // Stands in for each neighbour outside the square, so at the rim light behaves as if there
        // were only air beyond, unlike in Generate.
        var empty = new Column(new ChunkPos(0, 0));
        var lighting = new Lighting();
        // One buffer serves all columns. That works because Pack copies the light into the content
        // before the next Compute writes to it.
        var light = new byte[Column.CellCount];
        foreach (var position in Positions.ToArray())
        {
            var around = Enumerable.Range(0, 9)
                .Select(i => columns.GetValueOrDefault(position + new Vector2i(i / 3 - 1, i % 3 - 1), empty)).ToArray();
            lighting.Compute(around, light);
            AddColumn(position, Pack(around[4], light));
        }
    }

    private static Vector3i ToChunklet(Vector2i column, int y) => new(column.X, y, column.Z);

    private static ChunkContent Pack(Column column, byte[] light)
    {
        var content = new ChunkContent { CanPrecipitate = true, Temperature = 0.8f };
        for (var i = 0; i < Column.CellCount; i++)
        {
            var (x, y, z) = Column.Unpack(i);
            // Column and chunk number their cells in their own ways, so the index goes through x,
            // y and z. A cell is one number: id from bit 16 up, light in bits 8 to 15, metadata in
            // the lowest 8. Id 1 with light 240 and metadata 2 gives 65536 + 61440 + 2 = 126978.
            content.Blocks[Chunk.IndexOf(x, y, z)] =
                new BlockData(column.Ids[i] << 16 | light[i] << 8 | column.Data[i]);
        }

        foreach (var row in content.Biomes)
            Array.Fill(row, (byte)column.BiomeId);
        return content;
    }

    /// <summary>
    /// The chunk is filled and marked ready before the map gets it, so nobody finds a half-built
    /// one there. Generate calls this from many threads; only SetChunk is under the lock, and the
    /// costly filling runs in parallel.
    /// </summary>
    private void AddColumn(Vector2i position, ChunkContent content)
    {
        var chunk = new Chunk(position);
        chunk.Initialize(position, content, _controller, Blocks);
        chunk.IsReady = true;
        lock (_controller)
            Map.SetChunk(chunk);
    }
}
