using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Controls;

/// <summary>The controls on the screen.</summary>
public interface IControlsWidget : IBaseWidget
{
    /// <summary>Also shown on the sneak button.</summary>
    bool IsSneakMode { get; set; }

    /// <summary>The buttons at the lower right.</summary>
    UIWidget Widget { get; }

    /// <summary>Shows the aim cross.</summary>
    void EnableCross(bool value);

    void SetControlsVisibility(bool visible);
}
