using System.Numerics;
using GameEngine.Timing;

namespace GameEngine.Input;

/// <summary>All fingers on the screen in this frame, those that left it just now included.</summary>
public static class Touches
{
    private static readonly List<Touch> Active = [];

    public static IReadOnlyList<Touch> All => Active;

    /// <summary>Whether there is a touch screen: the window says so, or a finger has come down.</summary>
    public static bool IsScreenPresent { get; set; }

    internal static void BeginFrame()
    {
        for (var i = Active.Count - 1; i >= 0; i--)
        {
            var touch = Active[i];
            if (touch.Phase == TouchPhase.Ended)
            {
                Active.RemoveAt(i);
                continue;
            }

            touch.Phase = touch.IsLifted ? TouchPhase.Ended : TouchPhase.Held;
            touch.Delta = default;
            touch.Seconds += FrameTime.UnscaledDeltaTime;
        }
    }

    internal static void Apply(long device, TouchPhase phase, Vector2 position)
    {
        var touch = Active.Find(t => t.DeviceId == device && !t.IsLifted);
        if (touch is null)
        {
            if (phase != TouchPhase.Began) return;
            IsScreenPresent = true;
            var finger = 0;
            while (Active.Exists(t => t.Finger == finger)) finger++;
            Active.Add(new Touch { DeviceId = device, Finger = finger, Position = position });
            return;
        }

        touch.Delta += position - touch.Position;
        touch.Position = position;
        if (phase != TouchPhase.Ended) return;
        touch.IsLifted = true;
        // A tap within one frame ends in the next, so that its beginning isn't missed.
        if (touch.Phase != TouchPhase.Began) touch.Phase = TouchPhase.Ended;
    }

    internal static void Reset()
    {
        Active.Clear();
        IsScreenPresent = false;
    }
}
