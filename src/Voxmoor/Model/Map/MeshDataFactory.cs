/*
 * Pools mesh buffers by vertex count and keeps a running total of the bytes in use. Create takes
 * an idle buffer of the fitting class or makes a new one, and the buffer's own Disposing event
 * leads to OnDisposing, which returns it. The stacks and the total change only under the gate.
 */
using GameEngine.Injection;

namespace Voxmoor.Model.Map;

/// <summary>Six size classes, each with its idle data, so that lists rarely grow during a build.</summary>
public class MeshDataFactory(Func<IMeshData> create) : IMeshDataFactory
{
    private const float DefaultMaxActivePoolSizeMB = 3;

    private static readonly SizeClass[] Classes =
    [
        new(500, 500, 30), new(2_000, 2_000, 25), new(4_000, 4_000, 15), new(8_000, 8_000, 6), new(16_000, 16_000, 5),
        new(int.MaxValue, 65_534, 3),
    ];

    private readonly Lock _gate = new();
    private readonly Stack<IMeshData>[] _cacheArray = [.. Classes.Select(size => new Stack<IMeshData>(size.MaxIdle))];
    private readonly float _maxActivePoolSizeMB = DefaultMaxActivePoolSizeMB;
    private Action<IMeshData>? _onDisposing;
    private long _activePoolSize;

    [Inject]
    public MeshDataFactory(Container kernel) : this(() => kernel.Resolve<IMeshData>())
    {
    }

    /// <param name="Below">Requests for fewer vertices belong here, from the class before on.</param>
    private readonly record struct SizeClass(int Below, int Capacity, int MaxIdle);

    /// <summary>
    /// Read without the gate, yet atomically; the pool counts as full from 3 * 1024 * 1024 =
    /// 3,145,728 bytes on.
    /// </summary>
    public bool IsActivePoolFull => Interlocked.Read(ref _activePoolSize) / 1024f / 1024f >= _maxActivePoolSizeMB;

    public IMeshData Create(int vertexCount)
    {
        var index = 0;
        // Bounds are exclusive: 499 vertices stay in class 0, while 500 go to class 1.
        while (vertexCount >= Classes[index].Below)
            index++;
        lock (_gate)
        {
            if (!_cacheArray[index].TryPop(out var meshData))
                meshData = create();
            meshData.Initialize(Classes[index].Capacity, index);
            _activePoolSize += meshData.GetSize();
            meshData.Disposing += _onDisposing ??= OnDisposing;
            return meshData;
        }
    }

    public void Reset()
    {
        lock (_gate)
            _activePoolSize = 0;
    }

    private void OnDisposing(IMeshData meshData)
    {
        // Detached before the buffer is pooled, because Create subscribes again on reuse and a
        // second handler would return it twice.
        meshData.Disposing -= _onDisposing;
        meshData.Clear();
        lock (_gate)
        {
            // Data that were handed out before a reset come back after it.
            _activePoolSize = Math.Max(0, _activePoolSize - meshData.GetSize());
            // A buffer beyond the class's MaxIdle isn't kept.
            if (_cacheArray[meshData.PoolIndex].Count < Classes[meshData.PoolIndex].MaxIdle)
                _cacheArray[meshData.PoolIndex].Push(meshData);
        }
    }
}
