using GameEngine.Scene;
using Zorv.Inject;

namespace Zorv.View;

/// <summary>A window as the stack sees it.</summary>
public interface IView : ILazyDisposable
{
    /// <summary>Switched on and off to show and hide the window.</summary>
    SceneObject RootSceneObject { get; }

    float Opacity { get; set; }

    int Depth { get; set; }

    void OnVisible();

    void OnHidden();

    /// <summary>The window has left the stack, whoever closed it.</summary>
    void OnLeftStack();

    /// <summary>The window is seen again after one that covered it has closed. Called a little later, so that it may close itself.</summary>
    void OnUncovered();

    /// <summary>The window is on top again after one over it has closed.</summary>
    void OnForegrounded();

    /// <summary>A smaller window was opened over it.</summary>
    void OnBackgrounded();

    /// <summary>Every frame while on top.</summary>
    void OnEngineUpdate();

    /// <summary>Every frame while on top.</summary>
    void OnEngineLateUpdate();

    /// <summary>Whether it covers everything below.</summary>
    bool IsFullScreen();

    void OnBackButtonClicked();
}
