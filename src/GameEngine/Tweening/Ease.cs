namespace GameEngine.Tweening;

/// <summary>How a tween spreads its way over its time.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad,
    InCubic,
    InOutElastic,

    /// <summary>Swells to the full value, then sinks back a good part of the way.</summary>
    InOutFlash,

    Default = OutQuad
}
