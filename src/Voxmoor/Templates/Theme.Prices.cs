using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates;

public static partial class Theme
{
    /// <summary>
    /// A price at the right end of a button. The caption keeps to the middle, like those of other buttons, until the price needs its
    /// room. The amount lies below the currency's picture and is hidden with it.
    /// </summary>
    /// <param name="longestCaption">The width at which the caption breaks.</param>
    public static (Label Amount, Sprite Currency) AddPrice(UIButtonAdv button, float longestCaption, float size = TextSize)
    {
        var currency = Icon(button, "CurrencyIcon", "Coin").Pin(WidgetPivot.Right, 18, 18, 10, Lip);
        var amount = Text(currency, "PriceLabel", "0", size, ThemeColors.Accent, WidgetPivot.Right).MovedTo(-13, 0);
        amount.Overflow = LabelOverflow.ResizeFreely;
        currency.SceneObject.Add(new FadeInAfterLabelChange { WatchedLabel = amount });

        var caption = button.Label!;
        var middle = (caption.LeftAnchor.Absolute + caption.RightAnchor.Absolute) / 2f;
        caption.SetAnchor(null);
        caption.Transform.LocalPosition = new Vector3(middle, Scaled(button, Lip), 0);
        (caption.Overflow, caption.OverflowWidth, caption.MaxLineCount) = (LabelOverflow.ResizeFreely, Scaled(button, longestCaption), 2);
        caption.SceneObject.Add(new CenterUntilOverlapped { Parent = amount, Offset = Scaled(button, Gaps.Medium) });
        return (amount, currency);
    }
}
