using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.KnowledgeBase;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Progress;

/// <summary>What the player can read: the tutorial and tips.</summary>
internal static class KnowledgeWindows
{
    private const float Topics = 200;

    [Template("View/KnowledgeBase/KnowledgeBaseWindow")]
    public static SceneObject KnowledgeBase()
    {
        var window = WindowLayout.Make("KnowledgeBaseWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<KnowledgeBaseTemplate>();
        template.Template = window.Layout;
        (template.TutorialTitle, template.TutorialButton) = Card("Tutorial", "Book", -1);
        (template.TipsTitle, template.TipsButton) = Card("Tips", "Info", 1);
        return window.Root.SceneObject;

        (Label, UIButtonAdv) Card(string name, string icon, int side)
        {
            var card = Theme.Inset(content, name).Pin(WidgetPivot.Center, S(250), S(280), side * S(136));
            var title = Theme.Text(card, $"{name}Title", name, 22, ThemeColors.TitleText).Top(S(34), S(8), S(14));
            Theme.Icon(card, "Icon", icon).Pin(WidgetPivot.Center, S(112), S(112), 0, S(6));
            var button = Theme.Button<UIButtonAdv>(card, $"{name}Button", "Learn", ThemeColors.Positive, size: 18);
            button.GetComponent<Widget>()!.Bottom(S(46), S(24), S(18));
            return (title, button);
        }
    }

    [Template("View/KnowledgeBase/TutorialWindow")]
    public static SceneObject Tutorial()
    {
        var window = WindowLayout.Make("TutorialWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<TutorialTemplate>();
        template.Template = window.Layout;
        template.GroupsScrollView = Theme.Scroll<UIScrollViewAdv>(Theme.Inset(content, "Topics").Left(S(Topics), S(10), S(10)));
        template.GroupsScrollView.ContentPivot = WidgetPivot.Top;
        template.GroupsContainer = Theme.Grid(template.GroupsScrollView.SceneObject.Find("Container")!.Transform, "Grid", S(Topics - 20), S(36), 1);
        template.GroupsContainer.Pivot = WidgetPivot.Top;

        var page = Theme.Area(content, "Page").Fill(S(Topics + 20), S(10), S(10), S(10));
        var frame = Theme.Inset(page, "Frame").Fill(0, 0, S(112), 0);
        template.Image = Theme.Texture(frame, "Image");
        template.Image.Color = new Color(0.16f, 0.19f, 0.22f);
        template.Image.Height = S(244);
        template.Image.AspectRatio = 1.55f;
        template.Image.KeepAspectRatio = AspectLock.BasedOnHeight;
        template.Image.TopAnchor.Set(frame.Transform, 1, -S(3));
        template.Image.BottomAnchor.Set(frame.Transform, 0, S(3));

        template.GroupName = Theme.Text(page, "GroupName", "Name", 17, ThemeColors.TitleText, WidgetPivot.Left).Bottom(S(24), S(6), S(84));
        var text = Theme.Inset(page, "Text").Bottom(S(80));
        template.DescriptionScrollView = Theme.Scroll<UIScrollViewAdv>(text);
        template.DescriptionScrollView.ContentPivot = WidgetPivot.Top;
        template.Description = Theme.Text(template.DescriptionScrollView.SceneObject.Find("Container")!.Transform, "Description", "Description", 14,
            align: WidgetPivot.Top);
        template.Description.Alignment = TextAlignment.Left;
        template.Description.Overflow = LabelOverflow.ResizeHeight;
        template.Description.LeftAnchor.Set(text.Transform, 0, S(10));
        template.Description.RightAnchor.Set(text.Transform, 1, -S(22));

        var navigation = Theme.Area(page, "Navigation").RaisedTo(20).Bottom(S(28), 0, S(82));
        navigation.LeftAnchor.Set(1, -S(160));
        template.Navigation = navigation.SceneObject;
        template.LeftArrow = Arrow("LeftArrow", "Back", WidgetPivot.Left);
        template.RightArrow = Arrow("RightArrow", "Next", WidgetPivot.Right);
        template.NavigationLabel = Theme.Text(navigation, "NavigationLabel", "1/1", 15).Fill(S(46), S(46));
        return window.Root.SceneObject;

        UIButtonAdv Arrow(string name, string icon, WidgetPivot side)
        {
            var button = Theme.Button<UIButtonAdv>(navigation, name, icon: icon);
            button.GetComponent<Widget>()!.Pin(side, S(44), S(28));
            return button;
        }
    }

    [Template("View/KnowledgeBase/TutorialGroupItem")]
    public static SceneObject Topic()
    {
        var root = Theme.Root("TutorialGroupItem", TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(Topics - 22), S(34));
        var template = root.SceneObject.AddComponent<TutorialGroupItemTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        var ground = Theme.Row(root, "SelectButton").Fill();
        template.SelectButton = ground.SceneObject.AddComponent<UIStateButton>();
        // The background vanishes for topics within a chapter, and takes everything in it along: these stand beside it.
        template.SelectButton.IconActive = Theme.Picture(root, "Selected", "Row", ThemeColors.Selection).RaisedTo(3).Fill();
        template.SelectButton.Icon = Theme.Picture(root, "Unselected", "White", new Color(1, 1, 1, 0)).RaisedTo(3).Fill();
        template.SelectButton.Label = Theme.Text(root, "Label", "Topic", 13, align: WidgetPivot.Left).RaisedTo(5).Fill(S(10), S(4));
        template.SelectButton.Label.MaxLineCount = 2;
        return root.SceneObject;
    }
}
