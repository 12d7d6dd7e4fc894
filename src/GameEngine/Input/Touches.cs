using System.Numerics;
using GameEngine.Timing;

namespace GameEngine.Input;

/// <summary>All fingers on the screen in this frame, those that left it just now included.</summary>
public static class Touches
{
    private static readonly List<Touch> Active = [];

    public static IReadOnlyList<Touch> All => Active;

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

            touch.Phase = TouchPhase.Held;
            touch.Delta = default;
            touch.Seconds += FrameTime.UnscaledDeltaTime;
        }
    }

    internal static void Apply(long device, TouchPhase phase, Vector2 position)
    {
        var touch = Active.Find(t => t.DeviceId == device && t.Phase != TouchPhase.Ended);
        if (touch is null)
        {
            if (phase != TouchPhase.Began) return;
            var finger = 0;
            while (Active.Exists(t => t.Finger == finger)) finger++;
            Active.Add(new Touch { DeviceId = device, Finger = finger, Position = position });
            return;
        }

        touch.Delta += position - touch.Position;
        touch.Position = position;
        if (phase == TouchPhase.Ended) touch.Phase = TouchPhase.Ended;
    }

    internal static void Reset() => Active.Clear();
}
