/*
 * Lends pooled scene objects to chunklets and takes each back through that object's own Dispose
 * event, so there is no method for returning one.
 */
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

public class ChunkletSceneObjectFactory(Container kernel, IToolsService toolsService) : IChunkletSceneObjectFactory
{
    /// <summary>
    /// Counts a cube, as chunklets also stack in height: radius 2 gives an edge of 5 and so 125.
    /// </summary>
    private readonly SceneObjectPool<IChunkletSceneObject> _chunkletPool =
        new(kernel, 0, Cube(2 * Prefs.ChunkletLookRadius.Value + 1));

    private readonly ICoordinatesOffsetService _coordinatesOffsetService = toolsService.CoordinatesOffsetService;

    public IChunkletSceneObject CreateChunkletSceneObject(IChunklet chunklet)
    {
        var sceneObject = _chunkletPool.Get()!;
        // The chunklet carries the shifted position; RemoveOffset gives the real one, and the
        // label shows both.
        var (here, there) = (chunklet.Position, _coordinatesOffsetService.RemoveOffset(chunklet.Position));
        sceneObject.Init(chunklet, $"real: ({there.X}, {there.Y}, {there.Z}); w/offset: ({here.X}, {here.Y}, {here.Z})");
        sceneObject.Dispose += OnDispose;
        return sceneObject;
    }

    public void Resize(int radius) => _chunkletPool.Resize(Cube(radius));

    public IList<IReleasable> Release() => [_chunkletPool];

    private static uint Cube(int edge) => (uint)(edge * edge * edge);

    private void OnDispose(IChunkletSceneObject sceneObject)
    {
        // The object will be lent out again and subscribed anew; a handler left on it would put it
        // into the pool twice next time.
        sceneObject.Dispose -= OnDispose;
        _chunkletPool.Put(sceneObject);
    }
}
