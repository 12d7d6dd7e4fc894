using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Templates.View;

/// <summary>
/// The frame of every full-screen window: a plank along the top with the way back and the title, and below it a slab for the
/// content. Views without a typed template find "Backdrop", "SafeArea", "SafeArea/Plank/BackButton", "SafeArea/Plank/Title" and
/// "SafeArea/Content".
/// </summary>
internal sealed class WindowFrame
{
    /// <summary>Where the slab begins.</summary>
    public const float Head = Gaps.Medium + Heights.Plank + Gaps.Tight;

    /// <summary>What the player's coins and gems take at the right end of the plank.</summary>
    public const float MoneyWidth = 2 * (PurseWidth + Gaps.Small);

    private const float PurseWidth = 100;

    public WindowFrame(string name, float units = TemplateUnits.Plain)
    {
        Root = Theme.ScreenRoot(name, units);
        Backdrop = Theme.Backdrop(Root, "Backdrop").Fill();
        SafeArea = Theme.Area(Root, "SafeArea").Sized(Theme.ScreenWidth, Theme.ScreenHeight).RaisedTo(4);
        Plank = Theme.Plank(SafeArea).Top(Heights.Plank, Gaps.Medium, Gaps.Medium);
        BackButton = Theme.Button(Plank, "BackButton", icon: "Back").OnPlank(WidgetPivot.Left);
        Title = Theme.Title(Plank, text: name).Inside(3, left: Theme.PlankEnd, right: Theme.PlankEnd);
        Content = Theme.Frame(SafeArea, "Content").Inside(Gaps.Medium, top: Head);
        // Clicks on the window aren't clicks beside it.
        Theme.MakeTappable(Content);
    }

    public Widget Root { get; }
    public Sprite Backdrop { get; }
    public Widget SafeArea { get; }
    public Sprite Plank { get; }
    public UIButtonAdv BackButton { get; }
    public Label Title { get; }

    /// <summary>Everything of the window's own goes here.</summary>
    public Sprite Content { get; }

    public SceneObject SceneObject => Root.SceneObject;

    /// <summary>A window with a typed template: drawn in fine units, with the player's money on its plank.</summary>
    public static WindowFrame Typed<T>(string name, out T template) where T : BaseViewTemplate, new()
    {
        var window = new WindowFrame(name, TemplateUnits.Fine);
        var layout = window.SceneObject.AddComponent<ViewTemplateLayout>();
        (layout.FullscreenBackground, layout.SafeArea, layout.BackButton) = (window.Backdrop, window.SafeArea, window.BackButton);
        layout.Title = window.Title.FromRight(MoneyWidth + Gaps.Medium);
        (layout.GemsValue, layout.AddGems) = Purse(window.Plank, "Gem", 0);
        (layout.CoinsValue, layout.AddCoins) = Purse(window.Plank, "Coin", 1);
        template = window.SceneObject.AddComponent<T>();
        template.Template = layout;
        return window;
    }

    /// <summary>A second way out, at the right end of the plank.</summary>
    public UIButtonAdv AddCloseButton() => Theme.Button(Plank, "CloseButton", "", ThemeColors.Negative, "Close").OnPlank(WidgetPivot.Right);

    private static (Label Value, UIButtonAdv Add) Purse(Widget plank, string currency, int place)
    {
        var purse = Theme.Picture(plank, $"{currency}s", "Track").Pin(WidgetPivot.Right, PurseWidth, 26, Gaps.Small + place * (PurseWidth + Gaps.Small));
        Theme.Icon(purse, "Icon", currency).Pin(WidgetPivot.Left, 18, 18, 5);
        var value = Theme.Text(purse, $"{currency}sValue", "0", 14, align: WidgetPivot.Right).Inside(2, left: 24, right: 30);
        value.MaxLineCount = 1;
        return (value, Theme.Button(purse, $"Add{currency}s", "", ThemeColors.Positive, "Plus").Pin(WidgetPivot.Right, 25, 25).IconSized(14));
    }
}
