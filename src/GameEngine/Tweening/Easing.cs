namespace GameEngine.Tweening;

public static class Easing
{
    private const float FlashPeak = 0.6f;
    private const float FlashRest = 0.3f;

    /// <summary>The part of the way that is done at <paramref name="t"/> (0 to 1) of the time.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - (1 - t) * (1 - t),
        Ease.InCubic => t * t * t,
        Ease.InOutElastic => t < 0.5f ? Elastic(2 * t) / 2 : 1 - Elastic(2 - 2 * t) / 2,
        Ease.InOutFlash => t < FlashPeak
            ? Ease.InOutSine.At(t / FlashPeak)
            : 1 - (1 - FlashRest) * Ease.InOutSine.At((t - FlashPeak) / (1 - FlashPeak)),
        _ => t
    };

    // A spring that swings wider and wider until it reaches 1.
    private static float Elastic(float t) =>
        t is 0 or 1 ? t : MathF.Pow(2, 10 * (t - 1)) * MathF.Cos((t - 1) * 2 * MathF.PI / 0.45f);
}
