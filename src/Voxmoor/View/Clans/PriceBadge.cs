using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Core.Sales;

namespace Voxmoor.View.Clans;

/// <summary>A price at the right end of a field or a button. What costs nothing has none.</summary>
public sealed class PriceBadge(TestableSceneObject obj) : TestableComponent(obj)
{
    [Specify] private readonly Widget _widget = null!;
    [Specify("Icon")] private readonly Sprite _icon = null!;
    [Specify("Label")] private readonly Label _label = null!;

    /// <param name="text">Ends where the badge begins; without one, as far from the edge as on its left.</param>
    public void Show(Money? price, Label text)
    {
        var isShown = price is { Amount: not 0 };
        Obj.SetActive(isShown);
        if (price is { } money)
        {
            _icon.SpriteName = money.GetSpriteName();
            _label.Text = $"{money.Amount}";
        }

        if (isShown)
            text.RightAnchor.Set(_widget.Transform, 0, 0);
        else
            text.RightAnchor.Set(_widget.Transform.Parent, 1, -text.LeftAnchor.Absolute);
        text.ResetAndUpdateAnchors();
    }
}
