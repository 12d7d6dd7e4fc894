using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

public class ChunkletSceneObjectFactory : IChunkletSceneObjectFactory
{
    private readonly SceneObjectPool<IChunkletSceneObject> _chunkletPool;
    private readonly ICoordinatesOffsetService _coordinatesOffsetService;

    public ChunkletSceneObjectFactory(Container container, IToolsService toolsService)
    {
        _coordinatesOffsetService = toolsService.CoordinatesOffsetService;
        _chunkletPool = new SceneObjectPool<IChunkletSceneObject>(container, 0, Cube(2 * Prefs.ChunkletLookRadius.Value + 1));
    }

    public IChunkletSceneObject CreateChunkletSceneObject(IChunklet chunklet)
    {
        var sceneObject = _chunkletPool.Get();
        var (real, own) = (_coordinatesOffsetService.RemoveOffset(chunklet.Position), chunklet.Position);
        sceneObject.Init(chunklet, $"real: ({real.X}, {real.Y}, {real.Z}); w/offset: ({own.X}, {own.Y}, {own.Z})");
        sceneObject.Dispose += TakeBack;
        return sceneObject;
    }

    public void Resize(int radius) => _chunkletPool.Resize(Cube(radius));

    public IList<IReleasable> Release() => [_chunkletPool];

    private static uint Cube(int edge) => (uint)(edge * edge * edge);

    private void TakeBack(IChunkletSceneObject sceneObject)
    {
        sceneObject.Dispose -= TakeBack;
        _chunkletPool.Put(sceneObject);
    }
}
