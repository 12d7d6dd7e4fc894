namespace GameEngine.Loop;

/// <summary>
/// The tags of the default frame, in the order in which they run. The first and the last phase stand at the top level,
/// so that others can be put right behind them.
/// </summary>
public static class Stages
{
    /// <summary>The clock moves on.</summary>
    public sealed class TimeUpdate;

    /// <summary>Devices are polled.</summary>
    public sealed class Input;

    /// <summary>Pointer and key events of the interface are raised.</summary>
    public sealed class UiInput;

    public sealed class Update
    {
        /// <summary>First-frame calls of components.</summary>
        public sealed class Starts;

        public sealed class Components;

        /// <summary>Code that awaited on the main thread goes on.</summary>
        public sealed class Continuations;

        /// <summary>The application's update event.</summary>
        public sealed class Event;

        public sealed class Routines;
    }

    public sealed class Animate
    {
        public sealed class Tweens;

        public sealed class Animators;

        public sealed class Particles;
    }

    public sealed class LateUpdate
    {
        public sealed class Components;

        /// <summary>The application's late-update event; the main-thread task queue drains here.</summary>
        public sealed class Event;
    }

    /// <summary>Anchors, grids, tables and texts settle.</summary>
    public sealed class Layout;

    public sealed class Render;

    public sealed class EndOfFrame
    {
        /// <summary>Routines that wait for the drawn frame.</summary>
        public sealed class Routines;

        /// <summary>Destroyed objects are cleaned up.</summary>
        public sealed class Destruction;
    }

    /// <summary>The last work of a frame.</summary>
    public sealed class PostLateUpdate;
}
