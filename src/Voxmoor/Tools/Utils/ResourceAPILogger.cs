using GameEngine.Resources;
using Voxmoor.Tools.Performance;

namespace Voxmoor.Tools.Utils;

/// <summary>Logs how long each call for a resource takes. A developer sets it as <see cref="ResourceLibrary.Watcher"/>; the game doesn't.</summary>
public sealed class ResourceAPILogger : IResourceWatcher
{
    public T Run<T>(string call, Func<T> operation)
    {
        var start = CurrentFrame.NowTicks;
        var result = operation();
        var millis = FrameProfiler.DurationMillis(start);
        if (millis > 0)
            Log.Info(() => $"{call} Time: {millis} {new string('!', ((int)millis).DigitsCount())}");
        return result;
    }
}
