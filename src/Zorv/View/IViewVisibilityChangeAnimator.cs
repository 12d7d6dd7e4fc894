namespace Zorv.View;

public interface IViewVisibilityChangeAnimator
{
    void Show(IView view);

    /// <param name="onComplete">Closes the window; may be called later.</param>
    void Hide(IView view, bool isOnTop, Action? onComplete);
}

/// <summary>Shows and hides at once.</summary>
public class EmptyViewVisibilityChangeAnimation : IViewVisibilityChangeAnimator
{
    public void Show(IView view)
    {
    }

    public void Hide(IView view, bool isOnTop, Action? onComplete) => onComplete?.Invoke();
}
