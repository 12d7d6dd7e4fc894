namespace Voxmoor.View;

/// <summary>A window that the view stack shows.</summary>
public interface IView : IUIElement, Zorv.View.IView
{
    event Action? EscapePressed;

    /// <summary>The window is closed, by the player or by what happened in the game.</summary>
    event Action? LeftStack;

    bool SupportsBanner { get; }

    /// <summary>Whether the world stays visible behind the window.</summary>
    bool ShowsGameCamera();

    /// <summary>Whether the player can go on playing.</summary>
    bool EnablesGameInput();
}

/// <summary>A window that doesn't cover everything.</summary>
public interface IDialog : IView;
