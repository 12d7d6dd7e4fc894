namespace Voxmoor.Tools.Light;

/// <summary>
/// The work list of the light flood fill: each position around the changed block is queued once and afterwards only
/// raised. Of the entries not yet read the brightest comes first. An entry is one word: three offset bytes (+32 each) and the light.
/// </summary>
public class LightCalculationQueue
{
    private const int PackedOrigin = 32 + (32 << 8) + (32 << 16);

    private readonly int[] _lightUpdateQueue;
    private readonly int[] _valuesByPosition = new int[LightQueueUtils.QueueSize];
    private int _index;
    private int _size;
    private int _x;
    private int _y;
    private int _z;

    /// <param name="queue">The entries' memory; the owner may lend it to several queues in turn.</param>
    public LightCalculationQueue(int[] queue) => _lightUpdateQueue = queue;

    public bool HasNext => _index + 1 < _size;

    public void Init(int x, int y, int z)
    {
        _x = x;
        _y = y;
        _z = z;
        _index = -1;
        _size = 0;
        ClearQueueArray();
    }

    /// <summary>Queues a position, or raises its light and has it visited again.</summary>
    public void Add(int x, int y, int z, int light)
    {
        var id = LightQueueUtils.GetId(x - _x, y - _y, z - _z);
        if (id < 0)
            return;
        var queuedLight = _valuesByPosition[id];
        var word = x - _x + ((y - _y) << 8) + ((z - _z) << 16) + PackedOrigin;
        int slot;
        if (queuedLight < 0)
        {
            if (_size >= _lightUpdateQueue.Length)
                return;
            slot = _size++;
        }
        else if (queuedLight >= light)
        {
            return;
        }
        else
        {
            slot = _lightUpdateQueue.AsSpan(0, _size).LastIndexOf(word + (queuedLight << 24));
            if (_index >= slot)
                _index = slot - 1;
        }

        // The first entry of each darker level makes room by moving to the end of that level.
        while (slot > _index + 1 && GetLight(slot - 1) is var darker && darker < light)
        {
            var first = FirstWith(darker, slot);
            _lightUpdateQueue[slot] = _lightUpdateQueue[first];
            slot = first;
        }

        _lightUpdateQueue[slot] = word + (light << 24);
        _valuesByPosition[id] = light;
    }

    public bool Contains(int x, int y, int z)
    {
        var id = LightQueueUtils.GetId(x - _x, y - _y, z - _z);
        return id >= 0 && _valuesByPosition[id] >= 0;
    }

    public bool Next()
    {
        if (!HasNext)
            return false;
        _index++;
        return true;
    }

    public int GetX() => GetX(_index);
    public int GetY() => GetY(_index);
    public int GetZ() => GetZ(_index);
    public int GetLight() => GetLight(_index);

    public int GetX(int index) => _x + (_lightUpdateQueue[index] & 0xFF) - 32;
    public int GetY(int index) => _y + ((_lightUpdateQueue[index] >> 8) & 0xFF) - 32;
    public int GetZ(int index) => _z + ((_lightUpdateQueue[index] >> 16) & 0xFF) - 32;
    public int GetLight(int index) => _lightUpdateQueue[index] >>> 24;

    /// <summary>Where a level of light begins among the unread entries before a slot, whose last ones have it.</summary>
    private int FirstWith(int light, int end)
    {
        var start = _index + 1;
        while (start < end)
        {
            var middle = (start + end) / 2;
            if (GetLight(middle) > light)
                start = middle + 1;
            else
                end = middle;
        }

        return start;
    }

    private void ClearQueueArray() => Array.Fill(_valuesByPosition, -1);
}
