using System.Collections;
using GameEngine.Diagnostics;
using GameEngine.Timing;

namespace GameEngine.Scene;

/// <summary>What a routine waits for. Null waits for the next frame, an enumerator for its own end.</summary>
public abstract class Wait
{
    /// <summary>Whether to wait on; asked once a frame.</summary>
    public abstract bool KeepWaiting { get; }

    public static Wait Seconds(float scaledSeconds) => new ForSeconds(scaledSeconds);

    /// <summary>Resumes when the current frame has been drawn.</summary>
    public static Wait EndOfFrame { get; } = new ForEndOfFrame();

    private sealed class ForSeconds(float seconds) : Wait
    {
        private readonly double _end = FrameTime.PreciseTime + seconds;

        public override bool KeepWaiting => FrameTime.PreciseTime < _end;
    }

    internal sealed class ForEndOfFrame : Wait
    {
        public override bool KeepWaiting => false;
    }
}

/// <summary>Steps that run over several frames on behalf of a component. Ends silently with its object's activity.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> _steps = new();
    private Wait? _wait;
    private long _pausedInFrame = -1;

    internal Routine(Scene.Component owner, IEnumerator steps)
    {
        Owner = owner;
        _steps.Push(steps);
    }

    public Scene.Component Owner { get; }

    public bool IsDone { get; private set; }

    internal bool WaitsForEndOfFrame => _wait is Wait.ForEndOfFrame;

    public void Stop() => IsDone = true;

    /// <summary>Runs up to the next wait.</summary>
    internal void Advance()
    {
        if (IsDone || _pausedInFrame == FrameTime.FrameCount || _wait is { KeepWaiting: true })
            return;
        _wait = null;
        _pausedInFrame = -1;
        while (_steps.TryPeek(out var current))
        {
            bool more;
            try
            {
                more = current.MoveNext();
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, Owner.ToString());
                IsDone = true;
                return;
            }

            if (IsDone)
                return;
            if (!more)
            {
                _steps.Pop();
                continue;
            }

            switch (current.Current)
            {
                case IEnumerator inner:
                    _steps.Push(inner);
                    continue;
                case Wait wait:
                    _wait = wait;
                    return;
                default:
                    _pausedInFrame = FrameTime.FrameCount;
                    return;
            }
        }

        IsDone = true;
    }
}
