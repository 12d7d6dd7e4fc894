using GameEngine.Injection;
using Voxmoor.Model.Map;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.Network;
using Voxmoor.Tools.Map;
using Voxmoor.View.Map;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>Chunklets and the objects that show them.</summary>
public class ChunkletTests
{
    private readonly List<string> _calls = [];
    private Action<IChunkletSceneObject>? _dispose;
    private Action? _emptyStateChanged;
    private bool _isEmpty = true;

    [Fact]
    public void RenderObjectsGoBackWhenTheirChunkletEndsAndAreUsedAgain()
    {
        var factory = CreateFactory();
        foreach (var position in new[] { new Vector3i(2, 3, -1), new Vector3i(0, 0, 0) })
        {
            var chunklet = new Chunklet(position);
            chunklet.SetChunkletSceneObject(factory.CreateChunkletSceneObject(chunklet));
            chunklet.Dispose();
            chunklet.Dispose();
            Assert.Null(chunklet.ChunkletGO);
        }

        Assert.Equal(
            [
                "made", "get", "real: (12, 3, 4); w/offset: (2, 3, -1)", "put",
                "get", "real: (10, 0, 5); w/offset: (0, 0, 0)", "put",
            ],
            _calls);
    }

    [Fact]
    public void ChunkletsTellWhenSomethingAppearsOrDisappears()
    {
        var chunklet = new Chunklet(new Vector3i(1, 1, 1)) { EmptyBlocksCount = 5 };
        var states = new List<bool>();
        chunklet.VisibleStateChanged += (_, visible) => states.Add(visible);
        chunklet.SetChunkletSceneObject(CreateFactory().CreateChunkletSceneObject(chunklet));
        foreach (var isEmpty in new[] { false, false, true, true })
        {
            _isEmpty = isEmpty;
            _emptyStateChanged!();
        }

        Assert.Equal([true, false], states);
    }

    private ChunkletSceneObjectFactory CreateFactory()
    {
        _ = new MainThread();
        var container = new Container();
        container.Bind<IChunkletSceneObject>().ToMethod(_ => CreateSceneObject()).Transient();
        var offset = Fake.Of<ICoordinatesOffsetService>((_, arguments) => (Vector3i)arguments[0]! + new Vector3i(10, 0, 5));
        return new ChunkletSceneObjectFactory(container, Fake.Of<IToolsService>((_, _) => offset));
    }

    private IChunkletSceneObject CreateSceneObject()
    {
        _calls.Add("made");
        IChunkletSceneObject sceneObject = null!;
        return sceneObject = Fake.Of<IChunkletSceneObject>((method, arguments) =>
        {
            switch (method.Name)
            {
                case "get_IsEmpty":
                    return _isEmpty;
                case "add_EmptyMeshStateChanged":
                    _emptyStateChanged = (Action)arguments[0]!;
                    break;
                case "add_Dispose":
                    _dispose = (Action<IChunkletSceneObject>)arguments[0]!;
                    break;
                case "Destroy":
                    _dispose!(sceneObject);
                    break;
                case "Init":
                    _calls.Add((string)arguments[1]!);
                    break;
                case "OnGetFromPool":
                    _calls.Add("get");
                    break;
                case "OnPutToPool":
                    _calls.Add("put");
                    break;
            }

            return null;
        });
    }
}
