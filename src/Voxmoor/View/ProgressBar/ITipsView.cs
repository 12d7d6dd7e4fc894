using GameEngine.Ui.Widgets;

namespace Voxmoor.View.ProgressBar;

/// <summary>Shows a piece of advice with its picture.</summary>
public interface ITipsView : IView
{
    Label GameModeLabel { get; }

    void SetTip(TipType type, int index);
}
