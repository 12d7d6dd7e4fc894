using System.Collections;
using GameEngine.Scene;
using GameEngine.Timing;

namespace Voxmoor.Tools.Extensions;

public static class ComponentExtensions
{
    /// <summary>
    /// Runs an action after real seconds, on behalf of a component: when its object is switched off or destroyed first,
    /// the action never runs.
    /// </summary>
    public static void DelayedStart(this Component obj, Action action, float delay) => obj.StartRoutine(DelayedStartRoutine(action, delay));

    public static void DelayedStart(this Component obj, Action action, Wait delay) => obj.StartRoutine(DelayedStartRoutine(action, delay));

    public static IEnumerator DelayedStartRoutine(Action action, float delay)
    {
        yield return Wait.Seconds(delay * FrameTime.TimeScale);
        action();
    }

    public static IEnumerator DelayedStartRoutine(Action action, Wait delay)
    {
        yield return delay;
        action();
    }
}
