using GameEngine.Ui.Widgets;

namespace Voxmoor.View.Game;

public sealed class GameViewTemplate : CustomViewTemplate
{
    /// <summary>Every part of the HUD hangs on it.</summary>
    public Widget Widget { get; set; } = null!;

    public override Widget? GetSafeArea() => Widget;
}
