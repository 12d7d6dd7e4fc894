/*
 * Builds the two ways a poster is shown: a card over the whole screen and a narrow banner. Each
 * method lays out its widgets and hands them to a component on the root, PosterScreen or
 * PosterBanner. Both wrap picture, emblem, title and text in a PosterFace, so the same four parts
 * can be filled in either layout.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Ads.Posters;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View;

internal static class PosterTemplates
{
    /// <summary>Above all windows and notices.</summary>
    private const int ScreenDepth = 9500;

    /// <summary>Before all bodies too, such as the arrow below the upper edge of the screen.</summary>
    private const int ScreenZ = -5000;

    /// <summary>
    /// The heights must add up within 388. From the top, the head takes 12 to 44, the picture's
    /// window 50 to 290, the title 298 to 328 and the text 330 to 374.
    /// </summary>
    private const int CardWidth = 456, CardHeight = 388, Edge = 12;
    private const int HeadHeight = 32, PictureHeight = 240;
    private const int BannerWidth = 400, BannerPictureWidth = 72;

    [Template("View/Ads/PosterScreen")]
    public static SceneObject Screen()
    {
        var root = Theme.Root("PosterScreen");
        root.SceneObject.AddComponent<Panel>().Depth = ScreenDepth;
        root.Transform.MovedTo(0, 0, ScreenZ);
        var screen = root.SceneObject.AddComponent<PosterScreen>();
        var card = Theme.Frame(Theme.Backdrop(root, "Backdrop").Fill(), "Card").Pin(WidgetPivot.Center, CardWidth, CardHeight);

        var head = Theme.Area(card, "Head").Top(HeadHeight, Edge, Edge);
        screen.Heading = Theme.Text(head, "Heading", "", 14, ThemeColors.FaintText, WidgetPivot.Left).Left(CardWidth / 3, from: 4);
        // The head is 456 - 24 = 432 wide. The countdown ends 44 before its right edge, clear of
        // the close button's 32, and spans 160 to 388; the heading ends at 156.
        screen.Countdown = Theme.Text(head, "Countdown", "", color: ThemeColors.Accent, align: WidgetPivot.Right).Right(CardWidth / 2, from: HeadHeight + Edge);
        screen.CloseButton = Theme.Button<UIButtonAdv>(head, "CloseButton", icon: "Close");
        screen.CloseButton.GetComponent<Widget>()!.Right(HeadHeight);

        var window = Theme.Inset(card, "Window").Top(PictureHeight, Edge, Edge + HeadHeight + 6);
        var picture = Theme.Texture(window, "Picture").Fill(3, 3, 3, 3);
        screen.Progress = Theme.ProgressBar(picture, "Progress", ThemeColors.Accent);
        screen.Progress.GetComponent<Widget>()!.Bottom(10, 8, 8);
        var title = Theme.Text(card, "Title", "", Theme.TitleSize, ThemeColors.TitleText).Bottom(30, Edge, 60);
        title.Bold = true;
        screen.Face = new PosterFace(picture, Emblem(picture, 72, 12), title, Theme.Text(card, "Text").Bottom(44, 2 * Edge, Edge + 2));
        return root.SceneObject;
    }

    [Template("View/Ads/PosterBanner")]
    public static SceneObject Banner()
    {
        var root = Theme.Root("PosterBanner");
        var middle = Theme.Area(root, "Middle").Fill(0, 0, 2, 2).Depth(2);
        // Replaces the side edges set by Fill: 200 to either side of the centre, so the banner
        // stays 400 wide on any screen.
        middle.LeftAnchor.Set(0.5f, -BannerWidth / 2);
        middle.RightAnchor.Set(0.5f, BannerWidth / 2);
        var ground = Theme.Picture(middle, "Ground", "White", ThemeColors.Backdrop).Fill();
        var picture = Theme.Texture(ground, "Picture").Left(BannerPictureWidth);
        var title = Theme.Text(ground, "Title", "", 14, ThemeColors.Accent, WidgetPivot.Left).Fill(BannerPictureWidth + 8, 8);
        // Fill has set all four sides, so this must follow it. The title keeps the upper half, and
        // the text below gets the lower half in the same way.
        title.BottomAnchor.Set(0.5f, 0);
        var text = Theme.Text(ground, "Text", "", Theme.SmallTextSize, align: WidgetPivot.Left).Fill(BannerPictureWidth + 8, 8);
        text.TopAnchor.Set(0.5f, 0);
        root.SceneObject.AddComponent<PosterBanner>().Face = new PosterFace(picture, Emblem(picture, 16, 2), title, text);
        return root.SceneObject;
    }

    private static Sprite Emblem(Widget picture, int side, int inset) =>
        Theme.Icon(picture, "Emblem", "Star").Pin(WidgetPivot.TopLeft, side, side, inset, inset);
}
