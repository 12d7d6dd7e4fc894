/*
 * Restarts colour tweens, either with the colours they already have or with new ones, which FadeTo
 * sets before it starts the run through Fade.
 */
using GameEngine.Ui;

namespace Voxmoor.View.Ui;

public static class TweenColorExt
{
    /// <summary>Plays the tween from its beginning.</summary>
    public static void Fade(this TweenColor fadeSprite)
    {
        fadeSprite.ResetToBeginning();
        fadeSprite.PlayForward();
    }

    public static void FadeTo(this TweenColor fadeSprite, Color fadeFrom, Color fadeTo)
    {
        fadeSprite.To = fadeTo;
        fadeSprite.From = fadeFrom;
        fadeSprite.Fade();
    }
}
