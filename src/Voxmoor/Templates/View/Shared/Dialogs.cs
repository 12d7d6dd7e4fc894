using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.InputWindow;
using Voxmoor.View.Shared.Windows.RateUsWindowView;
using Voxmoor.View.Store.BuyStoreItemWindow;

namespace Voxmoor.Templates.View.Shared;

using static DialogParts;

internal static class Dialogs
{
    [Template("View/Shared/Windows/InputWindow")]
    public static SceneObject InputWindow()
    {
        var root = Dialog("InputWindow", 380, 210);
        Message(root, Title(root), Footer + 42);
        Input(root, "TextInput").GetComponent<Widget>()!.Bottom(Theme.Scaled(root, 34), Theme.Scaled(root, Margin), Theme.Scaled(root, Footer));
        Buttons(root);
        return root.SceneObject;
    }

    /// <summary>Its view gives the ground one of two heights; the description fills what the higher one has more.</summary>
    [Template("View/Shared/Windows/InputWindowWithDescription")]
    public static SceneObject InputWindowWithDescription()
    {
        var root = Dialog("InputWindowWithDescription", 400, 206, TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<InputWithDescriptionTemplate>();
        var ground = root.SceneObject.Find("Background")!.GetComponent<Sprite>()!;
        ground.RemoveAnchors();
        ground.SetDimensions(S(400), InputWithDescriptionDialog.HeightWithoutDescription);
        template.Background = ground;

        // Everything hangs on the ground, whatever height it has.
        var title = Title(root);
        title.TopAnchor.Set(ground.Transform, 1, -S(15));
        root.SceneObject.Find("DelimiterSprite")!.GetComponent<Widget>()!.TopAnchor.Set(ground.Transform, 1, -S(10));
        root.SceneObject.Find("DelimiterSprite")!.GetComponent<Widget>()!.BottomAnchor.Set(ground.Transform, 1, -S(46));
        var message = Message(root, title);
        message.BottomAnchor.Set(title.Transform, 0, -S(62));

        var input = Input(root, "TextInput");
        template.TextInput = input;
        var field = input.GetComponent<Widget>()!;
        field.LeftAnchor.Set(root.Transform, 0, S(Margin));
        field.RightAnchor.Set(root.Transform, 1, -S(Margin));
        field.TopAnchor.Set(message.Transform, 0, -S(4));
        field.BottomAnchor.Set(message.Transform, 0, -S(38));
        template.Progress = Theme.Text(input, "Progress", "0/0", Theme.SmallTextSize, ThemeColors.FaintText, WidgetPivot.Right)
            .Pin(WidgetPivot.TopRight, S(80), S(14), S(2), -S(15));

        var container = Theme.Inset(root, "Description");
        container.LeftAnchor.Set(root.Transform, 0, S(Margin));
        container.RightAnchor.Set(root.Transform, 1, -S(Margin));
        container.TopAnchor.Set(field.Transform, 0, -S(8));
        container.BottomAnchor.Set(ground.Transform, 0, S(Footer));
        template.DescriptionContainer = container.SceneObject;
        template.DescriptionText = Theme.Text(container, "Text", "Description", Theme.SmallTextSize + 2, ThemeColors.FaintText).Fill(S(8), S(8), S(4), S(4));

        Buttons(root);
        foreach (var name in (string[])["PositiveButton", "NegativeButton"])
        {
            var button = root.SceneObject.Find(name)!.GetComponent<Widget>()!;
            button.BottomAnchor.Set(ground.Transform, 0, S(Margin));
            button.TopAnchor.Set(ground.Transform, 0, S(Margin + ButtonHeight));
        }

        template.PositiveButton = root.SceneObject.Find("PositiveButton")!.GetComponent<UIButtonAdv>()!;
        template.PositiveIcon = Theme.Icon(template.PositiveButton, "PositiveIcon", "Check").Pin(WidgetPivot.Left, S(17), S(17), S(10), S(1));
        template.Currency = Theme.Icon(template.PositiveButton, "Currency", "Coin").Pin(WidgetPivot.Left, S(17), S(17), S(10), S(1));
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/NameTagInputWindow")]
    public static SceneObject NameTagInputWindow()
    {
        var root = Dialog("NameTagInputWindow", 380, 230);
        int S(float units) => Theme.Scaled(root, units);
        var message = Message(root, Title(root), Footer + 42);
        message.LeftAnchor.Absolute = S(84);
        var slot = Theme.Picture(root, "ItemSlot", "Slot").Pin(WidgetPivot.BottomLeft, S(56), S(56), S(Margin + 4), S(Footer + 46));
        var picture = Theme.Texture(root, "ItemTexture").Depth(slot.Depth + 1);
        picture.FillOf(slot.Transform, S(6), S(6), S(6), S(6));
        Input(root, "TextInput").GetComponent<Widget>()!.Bottom(S(34), S(Margin), S(Footer));
        Buttons(root);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/TwoCheckboxWindow")]
    public static SceneObject TwoCheckboxWindow()
    {
        var root = Dialog("TwoCheckboxWindow", 420, 270, TemplateUnits.Fine);
        Message(root, Title(root), Footer + 66);
        Checkbox(root, "FirstCheckbox", Footer + 34);
        Checkbox(root, "SecondCheckbox", Footer + 4);
        Buttons(root);
        var side = Theme.Scaled(root, 30);
        Button(root, "NeutralButton", ThemeColors.Button, icon: "Close").Pin(WidgetPivot.TopRight, side, side, -side / 3, -side / 3).RaisedTo(30);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/TwoCheckboxInputWindow")]
    public static SceneObject TwoCheckboxInputWindow()
    {
        var root = Dialog("TwoCheckboxInputWindow", 420, 290, TemplateUnits.Fine);
        Message(root, Title(root), Footer + 108);
        Input(root, "TextInput").GetComponent<Widget>()!.Bottom(Theme.Scaled(root, 34), Theme.Scaled(root, Margin), Theme.Scaled(root, Footer + 66));
        Checkbox(root, "FirstCheckbox", Footer + 34);
        Checkbox(root, "SecondCheckbox", Footer + 4);
        Buttons(root);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/TermsOfServiceWindow")]
    public static SceneObject TermsOfServiceWindow()
    {
        var root = Dialog("TermsOfServiceWindow", 440, 260);
        int S(float units) => Theme.Scaled(root, units);
        Message(root, Title(root), Footer + 40);
        Link("TermsOfService", 0, S(Margin), 0.5f, -S(5));
        Link("PrivacyPolicy", 0.5f, S(5), 1, -S(Margin));
        Buttons(root);
        return root.SceneObject;

        void Link(string name, float from, int left, float to, int right)
        {
            var link = Theme.Button<UIButtonAdv>(root, name, name, ThemeColors.Disabled, "Info", 13).GetComponent<Widget>()!;
            link.Bottom(S(30), 0, S(Footer + 4));
            link.LeftAnchor.Set(from, left);
            link.RightAnchor.Set(to, right);
        }
    }

    [Template("View/Shared/Windows/RewardedVideoWindow")]
    public static SceneObject RewardedVideoWindow()
    {
        var root = Dialog("RewardedVideoWindow", 380, 230);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<RewardedVideoDialogTemplate>();
        template.Background = root.SceneObject.Find("Background")!.GetComponent<Sprite>()!;
        Message(root, Title(root), Footer + 66);
        template.DescriptionMessage = Theme.Text(root, "DescriptionMessage", "Description", Theme.SmallTextSize + 2, ThemeColors.FaintText)
            .Bottom(S(20), S(Margin), S(Footer + 40));
        template.PriceLabel = Theme.Text(root, "PriceLabel", "100", Theme.TitleSize, ThemeColors.Accent, WidgetPivot.Left)
            .Pin(WidgetPivot.Bottom, S(80), S(28), S(46), S(Footer + 8));
        template.MoneyIconSprite = Theme.Icon(root, "MoneyIcon", "Coin").Pin(WidgetPivot.Bottom, S(24), S(24), -S(14), S(Footer + 10));
        Buttons(root);
        return root.SceneObject;
    }

    /// <summary>Up to three inputs, each with its caption above. The buttons hang below the lowest, and the slab reaches down to them.</summary>
    [Template("View/Shared/Windows/MultipleInputWindow")]
    public static SceneObject MultipleInputWindow()
    {
        const float width = 400;
        var root = Dialog("MultipleInputWindow", width, 300);
        int S(float units) => Theme.Scaled(root, units);
        Title(root);
        var caption = Caption("MessageLabel", 52);
        caption.MultiLine = false;
        var first = Field("TextInput", 72);
        Field("SecondTextInput", 132).MessageLabel = Caption("SecondCaption", 112);
        Field("ThirdTextInput", 192).MessageLabel = Caption("ThirdCaption", 172);

        var positive = Hang("PositiveButton", ThemeColors.Positive, -S(width / 2 - Margin), -S(5));
        Hang("NegativeButton", ThemeColors.Button, S(5), S(width / 2 - Margin));
        // The view moves the outer buttons to 115 units from the middle.
        Hang("NeutralButton", ThemeColors.Selection, -107, 107);
        root.SceneObject.Find("Background")!.GetComponent<Sprite>()!.BottomAnchor.Set(positive.Transform, 0, -S(Margin));
        return root.SceneObject;

        Label Caption(string name, float from)
        {
            var label = Theme.Text(root, name, name, 14, ThemeColors.FaintText, WidgetPivot.Left).Top(S(18), S(Margin + 4), S(from));
            label.MaxLineCount = 1;
            return label;
        }

        UIInputAdvanced Field(string name, float from)
        {
            var input = Input(root, name);
            input.GetComponent<Widget>()!.Top(S(34), S(Margin), S(from));
            return input;
        }

        Widget Hang(string name, GameEngine.Maths.Color color, int left, int right)
        {
            var button = Button(root, name, color);
            button.LeftAnchor.Set(first.Transform, 0.5f, left);
            button.RightAnchor.Set(first.Transform, 0.5f, right);
            button.BottomAnchor.Set(first.Transform, 0, -S(12 + ButtonHeight));
            button.TopAnchor.Set(first.Transform, 0, -S(12));
            return button;
        }
    }

    [Template("View/Shared/Windows/WayPointEditWindow")]
    public static SceneObject WayPointEditWindow()
    {
        var root = Dialog("WayPointEditWindow", 440, 300);
        int S(float units) => Theme.Scaled(root, units);
        Message(root, Title(root));
        Input(root, "TextInput").GetComponent<Widget>()!.Top(S(34), S(Margin), S(54));
        var picker = Theme.Inset(root, "ColorPicker").Pin(WidgetPivot.BottomLeft, S(252), S(128), S(Margin), S(Footer + 4));
        Header(picker);
        Theme.Picture(picker, "ColorPreviewSpite", "Row").Pin(WidgetPivot.Left, S(54), S(82), S(10), S(-10));
        Theme.MakeTappable(picker.SceneObject.Find("ColorPreviewSpite")!.GetComponent<Widget>()!);
        Slider("RedSlider", 26, new GameEngine.Maths.Color(0.85f, 0.25f, 0.2f));
        Slider("GreenSlider", 58, new GameEngine.Maths.Color(0.35f, 0.7f, 0.25f));
        Slider("BlueSlider", 90, new GameEngine.Maths.Color(0.25f, 0.45f, 0.9f));

        var coordinates = Theme.Inset(root, "Coordinates").Pin(WidgetPivot.BottomRight, S(152), S(128), S(Margin), S(Footer + 4));
        Header(coordinates);
        foreach (var (name, from) in ((string, float)[])[("XLabel", 30), ("YLabel", 60), ("ZLabel", 90)])
            Theme.Text(coordinates, name, name, 14, ThemeColors.FaintText, WidgetPivot.Left).Top(S(26), S(10), S(from)).MaxLineCount = 1;
        Buttons(root);
        return root.SceneObject;

        void Header(Widget parent) => Theme.Text(parent, "Header", "Header", 14).Top(S(20), S(8), S(4)).MaxLineCount = 1;

        void Slider(string name, float from, GameEngine.Maths.Color color)
        {
            var slider = Theme.Slider(picker, name);
            slider.ForegroundWidget!.Color = color;
            slider.GetComponent<Widget>()!.Top(S(28), 0, S(from));
            slider.GetComponent<Widget>()!.LeftAnchor.Absolute = S(74);
            slider.GetComponent<Widget>()!.RightAnchor.Absolute = -S(12);
        }
    }

    [Template("View/Shared/Windows/ReportAbuseWindow")]
    public static SceneObject ReportAbuseWindow()
    {
        // High enough that the open list ends on the screen.
        var root = Dialog("ReportAbuseWindow", 400, 330);
        Message(root, Title(root));
        DropDowns.Make(root, "DropDown", 260).Pin(WidgetPivot.Top, Theme.Scaled(root, 280), Theme.Scaled(root, 38), 0, Theme.Scaled(root, 60));
        Buttons(root);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/ReportProblemWindow")]
    public static SceneObject ReportProblemWindow()
    {
        var root = Dialog("ReportProblemWindow", 440, 340);
        int S(float units) => Theme.Scaled(root, units);
        Message(root, Title(root), Footer + 196);
        Theme.Text(root, "EmailFeedbackLabel", "E-mail", 14, ThemeColors.FaintText, WidgetPivot.Left)
            .Bottom(S(18), S(Margin + 4), S(Footer + 170)).MaxLineCount = 1;
        Input(root, "TextInput").GetComponent<Widget>()!.Bottom(S(34), S(Margin), S(Footer + 134));
        Input(root, "MessageInput", true).GetComponent<Widget>()!.Bottom(S(124), S(Margin), S(Footer + 2));
        Buttons(root);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/ThanksAfterReviewWindow")]
    public static SceneObject ThanksAfterReviewWindow()
    {
        var root = Dialog("ThanksAfterReviewWindow", 360, 190, TemplateUnits.Fine);
        Message(root, Title(root));
        Buttons(root);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/RateUsWindow")]
    public static SceneObject RateUsWindow()
    {
        var root = Dialog("RateUsWindow", 420, 330, TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<RateUsTemplate>();
        Message(root, Title(root), Footer + 182);
        template.Texture = Theme.Texture(root, "Picture").Pin(WidgetPivot.Bottom, S(110), S(110), 0, S(Footer + 66));
        var stars = Enumerable.Range(0, 5).Select(MakeStar).ToArray();
        (template.Star1, template.Star2, template.Star3, template.Star4, template.Star5) = (stars[0], stars[1], stars[2], stars[3], stars[4]);
        Buttons(root);
        return root.SceneObject;

        Star MakeStar(int i)
        {
            var frame = Theme.Picture(root, $"Star{i + 1}", "Row", GameEngine.Maths.Color.FromBytes(123, 150, 172))
                .Pin(WidgetPivot.Bottom, S(50), S(50), S((i - 2) * 58), S(Footer + 8));
            Theme.MakeTappable(frame);
            var star = frame.SceneObject.AddComponent<Star>();
            star.Frame = frame;
            Theme.Icon(frame, "Hole", "Star", new GameEngine.Maths.Color(0.16f, 0.2f, 0.24f)).Pin(WidgetPivot.Center, S(35), S(35));
            star.StarSprite = Theme.Icon(frame, "Star", "Star").Pin(WidgetPivot.Center, S(35), S(35));
            star.Button = frame.SceneObject.AddComponent<UIButtonAdv>();
            star.Button.TweenTarget = star.StarSprite.SceneObject;
            return star;
        }
    }

    [Template("View/Shared/Spinner")]
    public static SceneObject Spinner()
    {
        var root = Theme.Root("Spinner", TemplateUnits.Plain, 320, 180);
        Theme.Backdrop(root, "BlockingCollider", ThemeColors.Shade).Depth(1).Pin(WidgetPivot.Center, 2000, 1000);
        root.Depth = 2;
        Theme.Spinner(root, "Loader").Pin(WidgetPivot.Center, 52, 52, 0, 24);
        var label = Theme.Text(root, "Label", "Connecting", 20);
        label.Effect = LabelEffect.Outline;
        label.Pin(WidgetPivot.Center, 420, 50, 0, -32);
        Button(root, "CancelButton", ThemeColors.Button).Pin(WidgetPivot.Center, 170, 38, 0, -86);
        return root.SceneObject;
    }
}
