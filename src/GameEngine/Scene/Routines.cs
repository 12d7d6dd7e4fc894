/*
 * Keeps unfinished routines in one list and advances them in two kinds of pass, split by whether
 * they wait for the end of the frame. Stopping only marks a routine; the next pass drops it.
 */
using System.Collections;
using GameEngine.Diagnostics;

namespace GameEngine.Scene;

/// <summary>All running routines.</summary>
internal static class Routines
{
    private static readonly List<Routine> Running = [];

    /// <summary>Runs the first steps at once. A routine on an inactive object is dropped with a warning.</summary>
    public static Routine? Start(Component owner, IEnumerator steps)
    {
        if (!owner.IsAlive || !owner.SceneObject.ActiveInHierarchy)
        {
            EngineConsole.Warn($"{owner.SceneObject.Path}: a routine can't start on an inactive object.");
            return null;
        }

        var routine = new Routine(owner, steps);
        routine.Advance();
        if (!routine.IsDone)
            Running.Add(routine);
        return routine;
    }

    public static void StopAll(Component owner)
    {
        // Removing entries here would shift the indexes of a pass whose step called this.
        for (var i = 0; i < Running.Count; i++)
        {
            if (Running[i].Owner == owner)
                Running[i].Stop();
        }
    }

    public static void RunFrame() => Run(endOfFrame: false);

    public static void RunEndOfFrame() => Run(endOfFrame: true);

    public static void Clear() => Running.Clear();

    private static void Run(bool endOfFrame)
    {
        // Routines that a step starts lie past this count, so they don't advance twice in one
        // pass; the second bound covers a step that calls Clear.
        var count = Running.Count;
        for (var i = 0; i < count && i < Running.Count; i++)
        {
            if (!Running[i].IsDone && Running[i].WaitsForEndOfFrame == endOfFrame)
                Running[i].Advance();
        }

        Running.RemoveAll(static r => r.IsDone);
    }
}
