using System.Numerics;

namespace GameEngine.Input;

public enum TouchPhase
{
    Began,
    Held,
    Ended,
}

/// <summary>A finger on the screen.</summary>
public sealed class Touch
{
    /// <summary>0 for the first finger; numbers are reused when a finger has left.</summary>
    public int Finger { get; internal init; }

    public TouchPhase Phase { get; internal set; }

    /// <summary>Pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Movement since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    internal long DeviceId { get; init; }

    /// <summary>The device's latest word, which the frame of the first contact doesn't show yet.</summary>
    internal (Vector2 Position, bool IsLifted) Reported { get; set; }
}
