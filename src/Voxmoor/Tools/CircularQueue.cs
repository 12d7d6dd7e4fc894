/*
 * Stores items in an array whose indices wrap around, so nothing is shifted when items come or go.
 * Enqueue writes after the newest item and, once the ring is full, overwrites the oldest; Dequeue
 * and the indexer count from the oldest. Nothing is locked, so callers on several threads must
 * synchronize.
 */
namespace Voxmoor.Tools;

/// <summary>A ring of fixed capacity that keeps the newest items.</summary>
public class CircularQueue<T>
{
    private readonly T?[] _buffer;
    private int _tail;
    private int _head;

    public CircularQueue(int capacity)
    {
        if (capacity < 1)
            throw new ArgumentOutOfRangeException(nameof(capacity), "must be positive");
        _buffer = new T?[capacity];
        // One slot before the start of the ring, because Enqueue advances first: the first item
        // lands in slot 0.
        _tail = capacity - 1;
    }

    public int Count { get; private set; }
    public int Capacity => _buffer.Length;
    public bool IsEmpty => Count == 0;

    /// <summary>Index 0 is the oldest item.</summary>
    public T this[int index]
    {
        get => _buffer[Slot(index)]!;
        set => _buffer[Slot(index)] = value;
    }

    /// <returns>What the slot held before: the oldest item when the ring was full.</returns>
    public T? Enqueue(T item)
    {
        _tail = (_tail + 1) % Capacity;
        var evicted = _buffer[_tail];
        _buffer[_tail] = item;
        // With capacity 3 holding a, b, c from slot 0, adding d overwrites a, and the head moves
        // to slot 1, where b is now the oldest.
        if (Count == Capacity)
            _head = (_head + 1) % Capacity;
        else
            Count++;
        return evicted;
    }

    public T Dequeue()
    {
        if (IsEmpty)
            throw new IndexOutOfRangeException("Trying to call Dequeue on an empty queue");
        var item = _buffer[_head]!;
        // Drops the reference, so the ring doesn't keep the removed item alive.
        _buffer[_head] = default;
        _head = (_head + 1) % Capacity;
        Count--;
        return item;
    }

    public void Clear()
    {
        _head = 0;
        Count = 0;
        _tail = Capacity - 1;
    }

    private int Slot(int index)
    {
        if (index < 0 || index >= Count)
            throw new ArgumentOutOfRangeException(nameof(index));
        // With capacity 3 and the head at 2, index 1 wraps to slot 0.
        return (_head + index) % Capacity;
    }
}
