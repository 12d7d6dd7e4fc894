namespace Voxmoor.View.Game.HUD.Controls;

/// <summary>The controls on the screen.</summary>
public partial interface IControlsWidget : IBaseWidget
{
    /// <summary>Also shown on the sneak button.</summary>
    bool IsSneakMode { get; set; }
}
