/*
 * Builds the shared dialogs, from plain text inputs to the terms of service and the rating, as
 * well as the connection spinner. Most methods ask DialogFrame for a card with slab, plank and
 * title, add a message and their own parts, and finish with AddButtons. Parts are mostly measured
 * from the lower edge, starting at Heights.Footer, so that they stand clear of the buttons. Some
 * dialogs also fill a template component; in the others the parts are reached by name.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.InputWindow;
using Voxmoor.View.Shared.Windows.RateUsWindowView;
using Voxmoor.View.Store.BuyStoreItemWindow;

namespace Voxmoor.Templates.View.Shared;

internal static class Dialogs
{
    [Template("View/Shared/Windows/InputWindow")]
    public static SceneObject InputWindow()
    {
        var dialog = DialogFrame.Named("InputWindow", 380, 210);
        var root = dialog.Card;
        // The number is the height above the lower edge at which the message ends. Here it leaves
        // 42 units above the footer for the input.
        dialog.AddMessage(Heights.Footer + 42);
        Theme.CheckedInput(root, "TextInput").Bottom(Heights.Field, Gaps.Margin, Heights.Footer);
        dialog.AddButtons();
        return root.SceneObject;
    }

    /// <summary>Its view gives the ground one of two heights; the description fills what the higher one has more.</summary>
    [Template("View/Shared/Windows/InputWindowWithDescription")]
    public static SceneObject InputWindowWithDescription()
    {
        var dialog = DialogFrame.Named("InputWindowWithDescription", 400, 206, TemplateUnits.Fine);
        var root = dialog.Card;
        var template = root.SceneObject.AddComponent<InputWithDescriptionTemplate>();
        var ground = template.Background = dialog.Slab;
        // The anchors have to go first, or they would go on setting the slab's size and the view
        // could not change its height.
        ground.RemoveAnchors();
        ground.Sized(400, 0).Height = InputWithDescriptionDialog.HeightWithoutDescription;

        // Everything hangs on the ground, whatever height it has.
        dialog.Plank.TopAt(ground, 1, -Gaps.Margin).BottomAt(ground, 1, -Gaps.Margin - Heights.Plank);

        // The dialog never has a title: its message stands on a plank in that place.
        var heading = Theme.Plank(root, "Heading").FillOf(dialog.Plank);
        var message = Theme.Title(root, "MessageLabel", "Message").Depth(heading.Depth + 1).FillOf(heading, Gaps.Medium, Gaps.Medium, Gaps.Small, Gaps.Small);

        var input = Theme.CheckedInput(root, "TextInput");
        template.TextInput = input;
        // Hangs on the message and not on the card, so it follows the slab's upper edge: slab,
        // plank, heading, message, field. It begins 34 below the message and is 68 - 34 = 34 high;
        // the gap has room for the progress text, which is 14 high and starts 15 above the field.
        var field = input.Widget().LeftAt(root, 0, Gaps.Margin).RightAt(root, 1, -Gaps.Margin).TopAt(message, 0, -34).BottomAt(message, 0, -68);
        template.Progress = Theme.Text(input, "Progress", "0/0", Theme.SmallTextSize, ThemeColors.FaintText, WidgetPivot.Right)
            .Pin(WidgetPivot.TopRight, 80, 14, 2, -15);

        // Stretched between the field above and the slab's footer below, so its height is whatever
        // the slab leaves.
        var container = Theme.Inset(root, "Description")
            .LeftAt(root, 0, Gaps.Margin).RightAt(root, 1, -Gaps.Margin).TopAt(field, 0, -8).BottomAt(ground, 0, Heights.Footer);
        template.DescriptionContainer = container.SceneObject;
        template.DescriptionText = Theme.Text(container, "Text", "Description", Theme.SmallTextSize + 2, ThemeColors.FaintText)
            .Inside(Gaps.Medium, bottom: 4, top: 4);

        (template.PositiveButton, var negative) = dialog.AddButtons();
        // The buttons are tied to the slab's lower edge, as the card keeps its height while the
        // slab changes. Otherwise they would stay behind when the slab grows.
        foreach (var button in new[] { template.PositiveButton, negative })
            button.BottomAt(ground, 0, Gaps.Margin).TopAt(ground, 0, Gaps.Margin + Heights.Button);
        // The check and the coin share one place on the button, so only one of them should be
        // visible.
        template.PositiveIcon = Theme.Icon(template.PositiveButton, "PositiveIcon", "Check").Pin(WidgetPivot.Left, 17, 17, 10, 1);
        template.Currency = Theme.Icon(template.PositiveButton, "Currency", "Coin").Pin(WidgetPivot.Left, 17, 17, 10, 1);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/NameTagInputWindow")]
    public static SceneObject NameTagInputWindow()
    {
        var dialog = DialogFrame.Named("NameTagInputWindow", 380, 200);
        var root = dialog.Card;
        // The field's left edge: margin, slot and a gap. It follows slotSide, as do the slot, the
        // message and the field's height above the footer.
        const float slotSide = 56, afterSlot = Gaps.Margin + slotSide + Gaps.Medium;
        dialog.AddMessage(Heights.Footer + slotSide);
        var slot = Theme.Picture(root, "ItemSlot", "Slot").Pin(WidgetPivot.BottomLeft, slotSide, slotSide, Gaps.Margin, Heights.Footer + Gaps.Small);
        Theme.Texture(root, "ItemTexture").Depth(slot.Depth + 1).FillOf(slot, Gaps.Small, Gaps.Small, Gaps.Small, Gaps.Small);
        // Half the difference between slot and field is added so that the field is centred on the
        // slot. FromLeft comes after Bottom to replace the left margin.
        Theme.CheckedInput(root, "TextInput").Bottom(Heights.Field, Gaps.Margin, Heights.Footer + Gaps.Small + (slotSide - Heights.Field) / 2)
            .FromLeft(afterSlot);
        dialog.AddButtons();
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/TwoCheckboxWindow")]
    public static SceneObject TwoCheckboxWindow()
    {
        var dialog = DialogFrame.Named("TwoCheckboxWindow", 420, 310, TemplateUnits.Fine);
        var root = dialog.Card;
        // The title can repeat what a stranger writes: up to four lines.
        dialog.Plank.Top(Heights.Plank + 40, Gaps.Margin, Gaps.Margin);
        // With a line count of 0, the height of 68 is what limits the title. The plank is raised
        // by 40 to hold it.
        dialog.Title.High(68);
        (dialog.Title.MaxLineCount, dialog.Title.FontSize) = (0, Theme.Scaled(root, Theme.TextSize));
        dialog.AddMessage(Heights.Footer + 66);
        // The boxes are 30 apart and the message ends 32 above the start of the upper one.
        // TwoCheckboxInputWindow uses the same two places and puts its field at 66.
        Checkbox(root, "FirstCheckbox", Heights.Footer + 34);
        Checkbox(root, "SecondCheckbox", Heights.Footer + 4);
        dialog.AddButtons();
        dialog.AddCloseButton("NeutralButton");
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/TwoCheckboxInputWindow")]
    public static SceneObject TwoCheckboxInputWindow()
    {
        var dialog = DialogFrame.Named("TwoCheckboxInputWindow", 420, 280, TemplateUnits.Fine);
        var root = dialog.Card;
        dialog.AddMessage(Heights.Footer + 102);
        Theme.CheckedInput(root, "TextInput").Bottom(Heights.Field, Gaps.Margin, Heights.Footer + 66);
        Checkbox(root, "FirstCheckbox", Heights.Footer + 34);
        Checkbox(root, "SecondCheckbox", Heights.Footer + 4);
        dialog.AddButtons();
        return root.SceneObject;
    }

    /// <summary>The first thing that a new player sees, so it opens with the game's name over its land.</summary>
    [Template("View/Shared/Windows/TermsOfServiceWindow")]
    public static SceneObject TermsOfServiceWindow()
    {
        var dialog = DialogFrame.Named("TermsOfServiceWindow", 440, 200);
        var root = dialog.Card;
        // One below the shade, so the shade tints the picture and the dialog stays in front of
        // both.
        var picture = Theme.Texture(root, "Picture").Depth(dialog.Shade.Depth - 1);
        // If the picture can't be loaded the dialog is still built, just without the land behind
        // it.
        if (ResourceLibrary.Load<Texture2D>("Images/ProgressbarPicture") is { } valley)
            picture.ShowCovering(valley);
        // Only this dialog's shade becomes lighter: "with" makes a changed copy and leaves the
        // theme's colour alone.
        dialog.Shade.Color = ThemeColors.Shade with { A = 0.2f };
        // The negative offset lifts the logo out of the card: at 88 high it lies between 106 and
        // 18 above the upper edge.
        Theme.Logo(root, "Logo").Depth(dialog.Slab.Depth).Pin(WidgetPivot.Top, 440, 88, 0, -106);
        // The message starts at the slab's upper edge, in the place where other dialogs have a
        // title.
        dialog.AddMessage(Heights.Footer + 40).TopAt(dialog.Slab, 1, -Gaps.Margin);
        Link("TermsOfService").Between(0, 0.5f);
        Link("PrivacyPolicy").Between(0.5f, 1);
        dialog.AddButtons();
        return root.SceneObject;

        UIButtonAdv Link(string name) => Theme.Button(root, name, name, ThemeColors.Disabled, "Info", 13).Bottom(30, Gaps.Margin, Heights.Footer);
    }

    [Template("View/Store/RewardedVideoStoreItemWindow")]
    public static SceneObject RewardedVideoWindow()
    {
        // The root's name differs from the end of the template's path, so don't derive one from
        // the other.
        var dialog = DialogFrame.Named("RewardedVideoWindow", 380, 230);
        var root = dialog.Card;
        var template = root.SceneObject.AddComponent<RewardedVideoDialogTemplate>();
        template.Background = dialog.Slab;
        dialog.AddMessage(Heights.Footer + 66);
        template.DescriptionMessage = Theme.Text(root, "DescriptionMessage", "Description", Theme.SmallTextSize + 2, ThemeColors.FaintText)
            .Bottom(20, Gaps.Margin, Heights.Footer + 40);
        // Icon and price stand side by side around the middle: the icon spans -26 to -2, and the
        // price, 80 wide around 46, begins at 6. Being aligned left, the number stays next to the
        // icon whatever its length.
        template.PriceLabel = Theme.Text(root, "PriceLabel", "100", Theme.TitleSize, ThemeColors.Accent, WidgetPivot.Left)
            .Pin(WidgetPivot.Bottom, 80, 28, 46, Heights.Footer + 8);
        template.MoneyIconSprite = Theme.Icon(root, "MoneyIcon", "Coin").Pin(WidgetPivot.Bottom, 24, 24, -14, Heights.Footer + 10);
        dialog.AddButtons();
        return root.SceneObject;
    }

    /// <summary>Up to three inputs, each with its caption above. The buttons hang below the lowest, and the slab reaches down to them.</summary>
    [Template("View/Shared/Windows/MultipleInputWindow")]
    public static SceneObject MultipleInputWindow()
    {
        const float width = 400;
        var dialog = DialogFrame.Named("MultipleInputWindow", width, 300);
        var root = dialog.Card;
        var caption = Caption("MessageLabel", Heights.Head);
        caption.MultiLine = false;
        // Fields follow at steps of 60, and the second and third have their caption 20 higher.
        // Those two captions are also given to their inputs as MessageLabel; the first caption
        // stands on its own.
        var first = Field("TextInput", 72);
        Field("SecondTextInput", 132).MessageLabel = Caption("SecondCaption", 112);
        Field("ThirdTextInput", 192).MessageLabel = Caption("ThirdCaption", 172);

        // Outer edges are counted from the field's middle and end a margin inside the dialog's
        // width of 400, inner ones a tight gap from the middle.
        var positive = Hang("PositiveButton", ThemeColors.Positive, Gaps.Margin - width / 2, -Gaps.Tight);
        Hang("NegativeButton", ThemeColors.Button, Gaps.Tight, width / 2 - Gaps.Margin);
        // The view moves the outer buttons to 115 template units from the middle.
        Hang("NeutralButton", ThemeColors.Selection, -80, 80);
        // The slab ends below the positive button, so moving that button also moves the slab's
        // lower edge. The buttons must keep the same height for this to fit them all.
        dialog.Slab.BottomAt(positive, 0, -Gaps.Margin);
        return root.SceneObject;

        Label Caption(string name, float from)
        {
            var label = Theme.Text(root, name, name, 14, ThemeColors.FaintText, WidgetPivot.Left).Top(Heights.Caption, Gaps.Wide, from);
            label.MaxLineCount = 1;
            return label;
        }

        UIInputAdvanced Field(string name, float from)
        {
            var input = Theme.CheckedInput(root, name);
            input.Top(Heights.Field, Gaps.Margin, from);
            return input;
        }

        // Anchors the button 12 below the first field. With more fields in use it would cover
        // them, so the buttons then have to be anchored to the lowest one.
        UIButtonAdv Hang(string name, Color color, float left, float right) =>
            Theme.Button(root, name, name, color).LeftAt(first, 0.5f, left).RightAt(first, 0.5f, right)
                .BottomAt(first, 0, -(12 + Heights.Button)).TopAt(first, 0, -12);
    }

    [Template("View/Shared/Windows/WayPointEditWindow")]
    public static SceneObject WayPointEditWindow()
    {
        var dialog = DialogFrame.Named("WayPointEditWindow", 440, 290);
        var root = dialog.Card;
        dialog.AddMessage();
        Theme.CheckedInput(root, "TextInput").Top(Heights.Field, Gaps.Margin, Heights.Head);
        // The two boxes take 252 + 152 = 404 of the dialog's 440, so 36 remain for both margins
        // and the gap between them.
        var picker = Theme.Inset(root, "ColorPicker").Pin(WidgetPivot.BottomLeft, 252, 128, Gaps.Margin, Heights.Footer + 4);
        Header(picker);
        Theme.Picture(picker, "ColorPreviewSpite", "Row").Pin(WidgetPivot.Left, 54, 82, 10, -10);
        // Finds the preview by the name given just above; the two spellings have to stay the same.
        Theme.MakeTappable(picker.Part("ColorPreviewSpite"));
        Slider("RedSlider", 26, new Color(0.85f, 0.25f, 0.2f));
        Slider("GreenSlider", 58, new Color(0.35f, 0.7f, 0.25f));
        Slider("BlueSlider", 90, new Color(0.25f, 0.45f, 0.9f));

        var coordinates = Theme.Inset(root, "Coordinates").Pin(WidgetPivot.BottomRight, 152, 128, Gaps.Margin, Heights.Footer + 4);
        Header(coordinates);
        // Each label is 26 high at steps of 30, so the last ends at 116 inside a box of 128.
        foreach (var (name, from) in ((string, float)[])[("XLabel", 30), ("YLabel", 60), ("ZLabel", 90)])
            Theme.Text(coordinates, name, name, 14, ThemeColors.FaintText, WidgetPivot.Left).Top(26, Gaps.Margin, from).MaxLineCount = 1;
        dialog.AddButtons();
        return root.SceneObject;

        void Header(Widget parent) => Theme.Text(parent, "Header", "Header", 14).Top(20, Gaps.Medium, Gaps.Tight).MaxLineCount = 1;

        // Starts at 74, past the preview, which ends at 10 + 54 = 64. The bar takes the colour of
        // the channel it sets, and the last slider ends at 90 + 28 = 118 of 128.
        void Slider(string name, float from, Color color)
        {
            var slider = Theme.Slider(picker, name);
            slider.ForegroundWidget!.Color = color;
            slider.Top(28, from: from).FromLeft(74).FromRight(12);
        }
    }

    [Template("View/Shared/Windows/ReportAbuseWindow")]
    public static SceneObject ReportAbuseWindow()
    {
        // High enough that the open list ends on the screen.
        var dialog = DialogFrame.Named("ReportAbuseWindow", 400, 330);
        var root = dialog.Card;
        dialog.AddMessage();
        // Placed from the top and not from the footer, as the list opens downwards.
        DropDowns.Make(root, "DropDown", 260).Pin(WidgetPivot.Top, 280, 38, 0, 60);
        dialog.AddButtons();
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/ReportProblemWindow")]
    public static SceneObject ReportProblemWindow()
    {
        var dialog = DialogFrame.Named("ReportProblemWindow", 440, 340);
        var root = dialog.Card;
        // From the footer up: the long text takes 2 to 126, the address starts at 134, its caption
        // takes 170 to 188, and the message ends at 196. A higher text field means moving the
        // other three.
        dialog.AddMessage(Heights.Footer + 196);
        Theme.Text(root, "EmailFeedbackLabel", "E-mail", 14, ThemeColors.FaintText, WidgetPivot.Left)
            .Bottom(18, Gaps.Wide, Heights.Footer + 170).MaxLineCount = 1;
        Theme.CheckedInput(root, "TextInput").Bottom(Heights.Field, Gaps.Margin, Heights.Footer + 134);
        Theme.CheckedInput(root, "MessageInput", true).Scrolling().Bottom(124, Gaps.Margin, Heights.Footer + 2);
        dialog.AddButtons();
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/ThanksAfterReviewWindow")]
    public static SceneObject ThanksAfterReviewWindow()
    {
        var dialog = DialogFrame.Named("ThanksAfterReviewWindow", 320, 160, TemplateUnits.Fine);
        var root = dialog.Card;
        dialog.AddMessage();

        // There is nothing to cancel.
        var (ok, cancel) = dialog.AddButtons();
        // AddButtons makes a pair, so the second is hidden and the first takes the middle half of
        // the footer. The hidden button still exists for code that looks it up.
        ok.InFooter(0.25f, 0.75f);
        cancel.Hidden();
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/RateUsWindow")]
    public static SceneObject RateUsWindow()
    {
        var dialog = DialogFrame.Named("RateUsWindow", 420, 330, TemplateUnits.Fine);
        var root = dialog.Card;
        var template = root.SceneObject.AddComponent<RateUsTemplate>();
        dialog.AddMessage(Heights.Footer + 182);
        template.Texture = Theme.Texture(root, "Picture").Pin(WidgetPivot.Bottom, 110, 110, 0, Heights.Footer + 66);
        // Select makes nothing until it is read. ToArray runs MakeStar exactly once per star,
        // where indexing the query itself would build stars again each time.
        var stars = Enumerable.Range(0, 5).Select(MakeStar).ToArray();
        (template.Star1, template.Star2, template.Star3, template.Star4, template.Star5) = (stars[0], stars[1], stars[2], stars[3], stars[4]);
        dialog.AddButtons();
        return root.SceneObject;

        Star MakeStar(int i)
        {
            // The index runs from 0 to 4 and the names from 1 to 5. Counting from the middle star
            // gives offsets of -116, -58, 0, 58 and 116, so frames 50 wide stand 8 apart.
            var frame = Theme.Picture(root, $"Star{i + 1}", "Row", Color.FromBytes(123, 150, 172))
                .Pin(WidgetPivot.Bottom, 50, 50, (i - 2) * 58, Heights.Footer + 8);
            Theme.MakeTappable(frame);
            var star = frame.SceneObject.AddComponent<Star>();
            star.Frame = frame;
            // A dark star of the same size lies behind the bright one, so hiding StarSprite leaves
            // an empty star instead of a bare frame.
            Theme.Icon(frame, "Hole", "Star", new Color(0.16f, 0.2f, 0.24f)).Pin(WidgetPivot.Center, 35, 35);
            star.StarSprite = Theme.Icon(frame, "Star", "Star").Pin(WidgetPivot.Center, 35, 35);
            star.Button = frame.SceneObject.AddComponent<UIButtonAdv>();
            // The frame takes the tap, but the star is what moves or changes in response.
            star.Button.TweenTarget = star.StarSprite.SceneObject;
            return star;
        }
    }

    [Template("View/Shared/Spinner")]
    public static SceneObject Spinner()
    {
        var root = Theme.Root("Spinner").Sized(320, 180);
        // Far larger than the root of 320 by 180, to cover the screen around it. It lies at depth
        // 1 and the root is set to 2, which keeps the shade behind.
        Theme.Shade(root, "BlockingCollider").Depth(1).Pin(WidgetPivot.Center, 2000, 1000).Color = ThemeColors.Shade with { A = 0.82f };
        root.Depth = 2;
        // Below the middle, where the start shows its logo.
        Theme.Spinner(root, "Loader").Pin(WidgetPivot.Center, 52, 52, 0, -76);
        var label = Theme.Text(root, "Label", "Connecting", 20);
        label.Effect = LabelEffect.Outline;
        // Offsets are counted from the root's middle: the loader ends at -102, this text spans
        // -105 to -155, and the button's middle is at -180. They hang below the root's own 180
        // units.
        label.Pin(WidgetPivot.Center, 420, 50, 0, -130);
        Theme.Button(root, "CancelButton", "Cancel").Pin(WidgetPivot.Center, 170, Heights.Button, 0, -180);
        return root.SceneObject;
    }

    /// <summary>
    /// The name serves both as the object's name and as the first caption. The last argument is the
    /// distance from the lower edge, so a larger number puts the box higher.
    /// </summary>
    private static void Checkbox(Widget root, string name, float from) => Theme.Toggle(root, name, name).Bottom(Heights.Toggle, Gaps.Wide, from);
}
