using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Game.Shared.Button;

/// <summary>Fits a button's caption beside its price.</summary>
public sealed class PriceButton : Behaviour
{
    private UITablePositioned _table = null!;
    private Widget _widget = null!;

    public Label Label { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Label PriceLabel { get; set; } = null!;

    /// <summary>A layout is owed at the end of this frame.</summary>
    public bool RepositionNow { get; set; }

    /// <summary>To be called after a change of the caption or the price.</summary>
    public void Reposition()
    {
        var price = (Icon.SceneObject.ActiveSelf ? Icon.Width : 0) + (PriceLabel.SceneObject.ActiveSelf ? PriceLabel.Width : 0);
        Label.OverflowWidth = (int)(_widget.Width - price - 2 * _table.Columns * _table.Padding.X);
        _table.Reposition();
    }

    protected override void OnCreated()
    {
        (_table, _widget) = (GetComponent<UITablePositioned>()!, GetComponent<Widget>()!);
        _widget.DimensionsChanged += Reposition;
    }

    protected override void OnEnabled() => RepositionNow = true;

    protected override void OnLateUpdate()
    {
        if (!RepositionNow)
            return;
        RepositionNow = false;
        Reposition();
    }
}
