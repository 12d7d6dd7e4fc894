using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui;

namespace Voxmoor.View.UIRootInheritor;

/// <summary>The one root of the interface. Every window is placed under it.</summary>
public interface IUIRootInheritor
{
    Camera? Camera { get; }

    /// <summary>The map's HUD without its controls; none before a map was built.</summary>
    SceneObject? NonControlsHUD { get; }

    Transform Transform { get; }

    UiCamera? UICamera { get; }

    UIRootTemplate Template { get; }

    /// <summary>The HUD is built anew with every map.</summary>
    void OnLeaveMap();
}
