using System.Numerics;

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

            touch.Delta = default;
            CatchUp(touch);
        }
    }

    internal static void Apply(long device, TouchPhase phase, Vector2 position)
    {
        var touch = Active.Find(t => t.DeviceId == device && !t.Reported.IsLifted);
        if (touch == null)
        {
            if (phase != TouchPhase.Began)
                return;
            IsScreenPresent = true;
            var finger = 0;
            while (Active.Exists(t => t.Finger == finger))
                finger++;
            Active.Add(new Touch { DeviceId = device, Finger = finger, Position = position, Reported = (position, false) });
            return;
        }

        touch.Reported = (position, phase == TouchPhase.Ended);
        // However long a frame takes, a touch is first seen where it began.
        if (touch.Phase != TouchPhase.Began)
            CatchUp(touch);
    }

    internal static void Reset()
    {
        Active.Clear();
        IsScreenPresent = false;
    }

    private static void CatchUp(Touch touch)
    {
        touch.Delta += touch.Reported.Position - touch.Position;
        touch.Position = touch.Reported.Position;
        touch.Phase = touch.Reported.IsLifted ? TouchPhase.Ended : TouchPhase.Held;
    }
}
