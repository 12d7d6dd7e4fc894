using GameEngine.Timing;

namespace Voxmoor.Module.Chat.View;

/// <summary>Lets lines that were read fade off the world.</summary>
internal sealed class ChatLineFading
{
    private const float ReadingSeconds = 20;
    private const float FadingSeconds = 1.5f;

    private Dictionary<long, float> _shownSince = [];

    /// <summary>Every line gets its time anew.</summary>
    public void Restart() => _shownSince.Clear();

    /// <summary>Starts the time of the new lines, and forgets those that have left the list.</summary>
    public void Follow(IEnumerable<long> lineIds) => _shownSince = lineIds.ToDictionary(static id => id, ShownSince);

    public float AlphaOf(long lineId) => Math.Clamp(1 - (FrameTime.Time - ShownSince(lineId) - ReadingSeconds) / FadingSeconds, 0, 1);

    private float ShownSince(long lineId) => _shownSince.TryAdd(lineId, FrameTime.Time) ? FrameTime.Time : _shownSince[lineId];
}
