/*
 * Lends out chunk contents from a pool and takes them back when they raise Disposing. The pool
 * itself is the lock for its use, since contents may be asked for and disposed on different
 * threads. Its capacity follows the look radius, and Recreate renews it when the world's height
 * has changed.
 */
using GameEngine.Injection;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Pool;

namespace Voxmoor.Service.ChunkContent;

public class ChunkContentFactory : IChunkContentFactory
{
    private readonly InterfacePool<IChunkContent> _cache;
    private int _chunkHeight = Chunk.SIZE_Y;

    [Inject]
    public ChunkContentFactory(Container container) : this(() => container.Resolve<IChunkContent>())
    {
    }

    public ChunkContentFactory(Func<IChunkContent> create) =>
        _cache = new InterfacePool<IChunkContent>(0, Square(Prefs.ChunkletLookRadius.Value), create);

    public IChunkContent Create()
    {
        lock (_cache)
        {
            // Only a warning: the pool is asked for a content all the same.
            if (_cache.CacheCount == 0 && _cache.Count >= _cache.MaxCapacity)
                Loggers.Map.Warn($"ChunkContentFactory creates chunk outside pool`s MaxCapacity {_cache.MaxCapacity}");
            var content = _cache.Get();
            content.Disposing += OnDisposing;
            return content;
        }
    }

    public void Recreate()
    {
        if (Chunk.SIZE_Y == _chunkHeight)
            return;
        _chunkHeight = Chunk.SIZE_Y;
        lock (_cache)
            _cache.Recreate();
    }

    public void Resize(int lookRadius)
    {
        lock (_cache)
            _cache.Resize(Square(lookRadius));
    }

    private void OnDisposing(IChunkContent content)
    {
        // Create subscribes anew at each loan, so a handler left here would run twice the next
        // time.
        content.Disposing -= OnDisposing;
        content.Reset();
        lock (_cache)
        {
            // It may have been in use while the height changed.
            if (content.Blocks.Length == Chunk.BLOCKS_COUNT)
                _cache.Put(content);
            else
                _cache.RemoveActiveItem(content);
        }
    }

    /// <summary>
    /// The columns in a square around the player: radius 10 gives 21 * 21 = 441.
    /// </summary>
    private static uint Square(int lookRadius) => (uint)((2 * lookRadius + 1) * (2 * lookRadius + 1));
}
