namespace Voxmoor.Tools.Performance;

/// <summary>
/// What happened in the running frame, as functions that only build their text when an account is written. The main
/// thread writes; the watchdog may copy it at any time.
/// </summary>
internal sealed class FrameJournal
{
    private readonly Lock _lock = new();
    private readonly List<Func<string>> _lines = new(3000);

    /// <summary>The bytes of the list itself, filled and in all.</summary>
    public (long Used, long Reserved) Memory
    {
        get
        {
            lock (_lock)
                return (_lines.Count * nint.Size, _lines.Capacity * nint.Size);
        }
    }

    /// <returns>The line's place, for <see cref="Replace"/>.</returns>
    public int Add(Func<string> line)
    {
        lock (_lock)
        {
            _lines.Add(line);
            return _lines.Count - 1;
        }
    }

    /// <summary>Does nothing when the journal was cleared meanwhile.</summary>
    public void Replace(int index, Func<string> line)
    {
        lock (_lock)
        {
            if (index < _lines.Count)
                _lines[index] = line;
        }
    }

    public Func<string>[] Copy()
    {
        lock (_lock)
            return [.. _lines];
    }

    public void Clear()
    {
        lock (_lock)
            _lines.Clear();
    }
}
