/*
 * Builds the knowledge base: a window with two cards, the tutorial window with topics on the left
 * and a page on the right, and the row for one topic. Each public method makes its frame, adds the
 * parts and hands those that change to a typed template component. The tutorial window and the
 * topic row are separate templates that are tied together by the shared width of the topic list.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.KnowledgeBase;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Progress;

/// <summary>What the player can read: the tutorial and tips.</summary>
internal static class KnowledgeWindows
{
    /// <summary>
    /// Width of the topic list, from which the other widths follow: grid cells are 200 - 20 = 180
    /// wide, topic rows 200 - 22 = 178, and the page begins at 220. Change it here and they move
    /// together.
    /// </summary>
    private const float Topics = 200;

    [Template("View/KnowledgeBase/KnowledgeBaseWindow")]
    public static SceneObject KnowledgeBase()
    {
        var window = WindowFrame.Typed("KnowledgeBaseWindow", out KnowledgeBaseTemplate template);
        var content = window.Content;
        (template.TutorialTitle, template.TutorialButton) = Card("Tutorial", "Book", -1);
        (template.TipsTitle, template.TipsButton) = Card("Tips", "Info", 1);
        return window.SceneObject;

        (Label, UIButtonAdv) Card(string name, string icon, int side)
        {
            // The side is -1 or 1 and puts the card's middle 136 from the window's middle. At 250
            // wide the cards reach from 11 to 261 on either side, which leaves 22 between them.
            var card = Theme.Inset(content, name).Pin(WidgetPivot.Center, 250, 280, side * 136);
            var title = Theme.Text(card, $"{name}Title", name, 22, ThemeColors.TitleText).Top(34, Gaps.Medium, 14);
            Theme.Icon(card, "Icon", icon).Pin(WidgetPivot.Center, 112, 112, 0, 6);
            var button = Theme.Button(card, $"{name}Button", "Learn", ThemeColors.Positive, size: 18).Bottom(46, 24, 18);
            return (title, button);
        }
    }

    [Template("View/KnowledgeBase/TutorialWindow")]
    public static SceneObject Tutorial()
    {
        var window = WindowFrame.Typed("TutorialWindow", out TutorialTemplate template);
        var content = window.Content;
        template.GroupsScrollView = Theme.Scroll<UIScrollViewAdv>(Theme.Inset(content, "Topics").Left(Topics, Gaps.Margin, Gaps.Margin));
        template.GroupsScrollView.ContentPivot = WidgetPivot.Top;
        // Cells are 36 high and a topic row is 34, so 2 units stay free between rows. Keep both in
        // step.
        template.GroupsContainer = Theme.Grid(template.GroupsScrollView.MiddleContent().Transform, "Grid", Topics - 20, 36, 1);
        template.GroupsContainer.Pivot = WidgetPivot.Top;

        var page = Theme.Area(content, "Page").Inside(Gaps.Margin, left: Topics + 20);
        // The page is stacked from its lower edge: the text takes 0 to 80, the group's name 84 to
        // 108, and the picture's frame everything from 112 up. A higher text box means raising the
        // other two.
        var frame = template.ImageFrame = Theme.Inset(page, "Frame").Fill(bottom: 112);
        template.Image = Theme.Texture(frame, "Image");
        template.Image.Color = new Color(0.16f, 0.19f, 0.22f);

        template.GroupName = Theme.Text(page, "GroupName", "Name", 17, ThemeColors.TitleText, WidgetPivot.Left).Bottom(24, Gaps.Small, 84);
        var text = Theme.Inset(page, "Text").Bottom(80);
        template.DescriptionScrollView = Theme.Scroll<UIScrollViewAdv>(text);
        template.DescriptionScrollView.ContentPivot = WidgetPivot.Top;
        // The label has to sit in the scroll view's "Container" to scroll with it. Without a child
        // of that name the lookup gives null and the build fails here.
        template.Description = Theme.Text(template.DescriptionScrollView.SceneObject.Find("Container")!.Transform, "Description", "Description", 14,
            align: WidgetPivot.Top);
        template.Description.Alignment = TextAlignment.Left;
        // Width comes from the anchors and height from the text: the sides are tied to the inset,
        // not to the container, and the label grows with its lines. The scroll view can thus move
        // a description longer than the 80 units of its box.
        template.Description.Overflow = LabelOverflow.ResizeHeight;
        template.Description.LeftAt(text, 0, 10).RightAt(text, 1, -22);

        // Shares the row of the group's name, at its right end. LeftAt comes after Bottom because
        // it replaces the left edge, leaving a strip of 160, where each arrow takes 44 and the
        // label keeps 46 free on both sides.
        var navigation = Theme.Area(page, "Navigation").RaisedTo(20).Bottom(28, from: 82).LeftAt(1, -160);
        template.Navigation = navigation.SceneObject;
        template.LeftArrow = Arrow("LeftArrow", "Back", WidgetPivot.Left);
        template.RightArrow = Arrow("RightArrow", "Next", WidgetPivot.Right);
        template.NavigationLabel = Theme.Text(navigation, "NavigationLabel", "1/1", 15).Fill(left: 46, right: 46);
        return window.SceneObject;

        UIButtonAdv Arrow(string name, string icon, WidgetPivot side) =>
            Theme.Button(navigation, name, icon: icon).Pin(side, 44, 28);
    }

    [Template("View/KnowledgeBase/TutorialGroupItem")]
    public static SceneObject Topic()
    {
        var root = Theme.Root("TutorialGroupItem", TemplateUnits.Fine).Sized(Topics - 22, 34);
        var template = root.SceneObject.AddComponent<TutorialGroupItemTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        // The background vanishes for topics within a chapter, and what can't be seen takes no clicks: it is not the button itself.
        var button = Theme.Area(root, "SelectButton", tappable: true).Fill();
        button.SceneObject.AddComponent<DragScroll>();
        var ground = Theme.Picture(button, "Background", "Row", ThemeColors.Row).Fill();
        // The state button sits on the clickable area, while its colours act on the background
        // picture as the tween target. Hiding the background therefore leaves the topic
        // selectable.
        template.SelectButton = button.SceneObject.AddComponent<UIStateButton>();
        (template.SelectButton.BackgroundSprite, template.SelectButton.TweenTarget) = (ground, ground.SceneObject);
        (template.SelectButton.HoverColor, template.SelectButton.PressedColor) = (ThemeColors.SelectedRow, ThemeColors.Row.Darker());
        template.SelectButton.IconActive = Theme.Picture(root, "Selected", "Row", ThemeColors.Selection).RaisedTo(4).Fill();
        // White with an alpha of 0, so nothing is drawn: an unselected topic shows just its
        // background. Both state pictures lie at depth 4 and the label at 5, which keeps the text
        // readable on the selection.
        template.SelectButton.Icon = Theme.Picture(root, "Unselected", "White", new Color(1, 1, 1, 0)).RaisedTo(4).Fill();
        template.SelectButton.Label = Theme.Text(root, "Label", "Topic", 13, align: WidgetPivot.Left).RaisedTo(5).Fill(left: Gaps.Margin, right: Gaps.Tight);
        template.SelectButton.Label.MaxLineCount = 2;
        return root.SceneObject;
    }
}
