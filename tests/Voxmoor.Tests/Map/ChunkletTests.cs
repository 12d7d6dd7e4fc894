/*
 * Checks that a chunklet's scene object returns to the factory's pool on disposal and serves the
 * next chunklet, and that a chunklet reports changes of visibility. Both tests get their factory
 * from CreateFactory, which binds the container to the single substitute in _sceneObject, so they
 * can follow the calls it receives and raise its events.
 */
using GameEngine.Injection;
using Voxmoor.Model.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.Network;
using Voxmoor.Tools.Map;
using Voxmoor.View.Map;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>Chunklets and the objects that show them.</summary>
public class ChunkletTests
{
    private readonly IChunkletSceneObject _sceneObject = Substitute.For<IChunkletSceneObject>();
    /// <summary>
    /// Counts how often the container had to make an object; 1 after two chunklets shows that the
    /// second was served from the pool.
    /// </summary>
    private int _made;

    [Fact]
    public void RenderObjectsGoBackWhenTheirChunkletEndsAndAreUsedAgain()
    {
        var factory = CreateFactory();
        Chunklet[] chunklets = [new(new Vector3i(2, 3, -1)), new(new Vector3i(0, 0, 0))];
        foreach (var chunklet in chunklets)
        {
            chunklet.SetChunkletSceneObject(factory.CreateChunkletSceneObject(chunklet));
            chunklet.Dispose();
            // Disposing twice must still give a single OnPutToPool in the sequence below.
            chunklet.Dispose();
            Assert.Null(chunklet.ChunkletGO);
        }

        Assert.Equal(1, _made);
        Received.InOrder(() =>
        {
            _sceneObject.OnGetFromPool();
            _sceneObject.Init(chunklets[0], "real: (12, 3, 4); w/offset: (2, 3, -1)");
            _sceneObject.OnPutToPool();
            _sceneObject.OnGetFromPool();
            _sceneObject.Init(chunklets[1], "real: (10, 0, 5); w/offset: (0, 0, 0)");
            _sceneObject.OnPutToPool();
        });
    }

    [Fact]
    public void ChunkletsTellWhenSomethingAppearsOrDisappears()
    {
        var chunklet = new Chunklet(new Vector3i(1, 1, 1)) { EmptyBlocksCount = 5 };
        var states = new List<bool>();
        chunklet.VisibleStateChanged += (_, visible) => states.Add(visible);
        chunklet.SetChunkletSceneObject(CreateFactory().CreateChunkletSceneObject(chunklet));
        // IsEmpty starts as true, so the first false and the first true are changes, and the
        // repeated values must stay silent.
        foreach (var isEmpty in new[] { false, false, true, true })
        {
            _sceneObject.IsEmpty.Returns(isEmpty);
            _sceneObject.EmptyMeshStateChanged += Raise.Event<Action>();
        }

        Assert.Equal([true, false], states);
    }

    private ChunkletSceneObjectFactory CreateFactory()
    {
        _ = new MainThread();
        _sceneObject.IsEmpty.Returns(true);
        // A substitute does nothing by itself, so Destroy has to raise Dispose here.
        _sceneObject.When(it => it.Destroy())
            .Do(_ => _sceneObject.Dispose += Raise.Event<Action<IChunkletSceneObject>>(_sceneObject));
        var container = new Container();
        container.Bind<IChunkletSceneObject>().ToMethod(_ =>
        {
            _made++;
            return _sceneObject;
        }).Transient();
        var tools = Substitute.For<IToolsService>();
        // Shifts by (10, 0, 5), so (2, 3, -1) gets the real position (12, 3, 4) in its name.
        tools.CoordinatesOffsetService.ReturnsForAll(call => call.Arg<Vector3i>() + new Vector3i(10, 0, 5));
        return new ChunkletSceneObjectFactory(container, tools);
    }
}
