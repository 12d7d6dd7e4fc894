using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game;

/// <summary>A part of the HUD, which lives by the frames in which nothing covers the game.</summary>
public interface IGameWidget
{
    void OnEngineUpdate()
    {
    }

    /// <param name="parent">The whole HUD.</param>
    void SetAnchor(UIWidget parent)
    {
    }
}
