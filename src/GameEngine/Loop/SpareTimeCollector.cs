using System.Diagnostics;

namespace GameEngine.Loop;

/// <summary>
/// Collects young garbage in frames that have time to spare. Left alone, the runtime collects when an allocation exceeds its budget,
/// which is just when a window or a mob is being built: two long pauses in one frame. That budget is 4 MB on a small processor,
/// and most of it should be left when such a frame begins.
/// </summary>
public sealed class SpareTimeCollector : IDisposable
{
    private const long WorthCollectingBytes = 1 << 20;
    private static readonly TimeSpan ShortFrame = TimeSpan.FromMilliseconds(5);

    private long _frameStart;
    private long _allocatedAtCollection;
    private int _collections;

    public SpareTimeCollector()
    {
        GameLoop.AddTo<Stages.TimeUpdate>(BeginFrame);
        // The last stage before drawing, whose time depends on the graphics driver.
        GameLoop.AddTo<Stages.Layout>(CollectIfShort);
    }

    public void Dispose()
    {
        GameLoop.RemoveFrom<Stages.TimeUpdate>(BeginFrame);
        GameLoop.RemoveFrom<Stages.Layout>(CollectIfShort);
    }

    private void BeginFrame() => _frameStart = Stopwatch.GetTimestamp();

    private void CollectIfShort()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (_collections != GC.CollectionCount(0))
            (_collections, _allocatedAtCollection) = (GC.CollectionCount(0), allocated);
        else if (allocated - _allocatedAtCollection >= WorthCollectingBytes && Stopwatch.GetElapsedTime(_frameStart) <= ShortFrame)
            GC.Collect(0);
    }
}
