namespace GameEngine.Animation;

/// <summary>What happens at the end of a clip.</summary>
public enum ClipWrap
{
    /// <summary>It stops, and the body goes back to rest.</summary>
    Once,
    Loop,

    /// <summary>There and back, again and again.</summary>
    PingPong,

    /// <summary>It holds its last pose until it is stopped.</summary>
    ClampForever,
}
