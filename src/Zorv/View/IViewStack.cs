namespace Zorv.View;

/// <summary>The open windows. Showing and closing work from any thread; everything else belongs to the main thread.</summary>
public interface IViewStack
{
    /// <summary>Another window, or none, is on top.</summary>
    event Action<IView?>? TopViewUpdated;

    /// <summary>The number of windows has changed.</summary>
    event Action? OnUpdated;

    void Show(IView view);

    void Close(IView view);

    void CloseAll();

    bool IsOnTop(IView view);

    /// <summary>Closes the window if it's on top.</summary>
    void OnBackButtonClicked(IView view);

    /// <summary>Closes everything above a window.</summary>
    void CloseOtherToMakeVisible(IView viewInStackToShow);

    bool Has(Type type);

    /// <summary>From bottom to top.</summary>
    IEnumerable<IView> VisibleViews();
}
