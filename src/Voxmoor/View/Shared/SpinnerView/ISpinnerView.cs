using GameEngine.Graphics;

namespace Voxmoor.View.Shared.SpinnerView;

/// <summary>Covers everything while something takes a while.</summary>
public interface ISpinnerView : IView
{
    /// <summary>What draws the screen.</summary>
    Camera? Camera { get; }

    /// <param name="title">With a place for the seconds that are left when there is a countdown.</param>
    /// <param name="delayCancelSeconds">After which time the player may give up; never when negative.</param>
    /// <param name="isFullscreen">Whether it also hides what lies behind.</param>
    void SetParameters(string title, int delayCancelSeconds, string? cancelButtonText, long countDownSeconds, bool isFullscreen);
}
