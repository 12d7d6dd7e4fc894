/*
 * Builds two scene objects for choosing a game mode: the dot for a page and the card. Card sets a
 * picture above a caption, then lays a leaderboard button, a player count, a maintenance sign and
 * the widgets from Fest over the picture. The card's own texts start empty, and the sign and the
 * Fest area start hidden, which leaves filling and showing them to other code.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.MainMenu;

internal static class GameModeTemplates
{
    private const int CardWidth = 200;
    /// <summary>
    /// Kept free for the title and the text below it: of the card's 290 units the picture gets the
    /// upper 210, less its margin.
    /// </summary>
    private const int CaptionHeight = 80;

    [Template("View/MainMenu/PageDot")]
    public static SceneObject PageDot()
    {
        var dot = Theme.Root("PageDot").Sized(10, 10);
        // Easier to hit than to see.
        dot.SceneObject.AddComponent<BoxCollider>().Size = new Vector3(26, 18, 0);
        Theme.Picture(dot, "Dot", "Dot", type: PictureType.Simple).Fill();
        return dot.SceneObject;
    }

    [Template("View/MainMenu/GameModeListItem")]
    public static SceneObject Card()
    {
        var holder = new SceneObject("GameModeListItem") { Layer = Layers.Ui };
        holder.AddComponent<TemplateUnits>();
        var card = holder.AddComponent<Sprite>();
        card.Atlas = ThemeArt.Atlas;
        card.SpriteName = "Row";
        card.Type = PictureType.Sliced;
        card.TexelSize = 2;
        card.Sized(CardWidth, 290);
        Theme.MakeTappable(card);
        holder.AddComponent<DragScroll>();
        holder.AddComponent<UIButtonAdv>();

        // What lies on the picture has to be drawn after it.
        var above = card.Depth + 3;
        Theme.Texture(card, "Image").Inside(Gaps.Small, bottom: CaptionHeight);
        // One step below what lies on the picture. Its lower edge reaches 2 units further down
        // than the picture's, so that it overlaps that edge.
        Theme.Picture(card, "Frame", "Outline").Depth(above - 1).Inside(Gaps.Tight, bottom: CaptionHeight - 2);
        var title = Theme.Text(card, "Title", "", Theme.TitleSize, ThemeColors.TitleText).Bottom(28, Gaps.Margin, CaptionHeight - 34);
        title.Bold = true;
        title.MaxLineCount = 1;
        Theme.Text(card, "Label", "", 13).Bottom(38, 12, Gaps.Margin);

        Theme.Button(card, "LeaderboardButton", icon: "Trophy", color: ThemeColors.Selection).RaisedTo(above)
            .Pin(WidgetPivot.TopRight, 36, 34, 12, 12);
        var players = Theme.Picture(card, "PlayersCount", "Inset").Pin(WidgetPivot.TopLeft, 64, 24, 12, 12);
        Theme.Icon(players, "Icon", "People").Pin(WidgetPivot.Left, 17, 17, 5);
        Theme.Text(players, "Label", "", 13).Inside(3, left: 24, right: 4);
        Theme.Spinner(players).Pin(WidgetPivot.Right, 18, 18, 11);
        players.RaisedTo(above);
        var maintenance = Theme.Picture(card, "Maintenance", "Wood").Pin(WidgetPivot.Center, CardWidth - 20, 44, 0, 30);
        Theme.Text(maintenance, "Label", "", 14, ThemeColors.TitleText).Inside(Gaps.Small, bottom: 4, top: 4);
        // Higher than the leaderboard button and the player count, so the sign is drawn over them
        // where they meet.
        maintenance.RaisedTo(above + 3).Hidden();
        Fest(card);
        return holder;
    }

    private static void Fest(Widget card)
    {
        var fest = Theme.Area(card, "Fest").Fill();
        // Stands below the player count, which ends at 12 + 24 = 36. This button runs from 40 to
        // 70 and the popup from 74 to 184, still above the caption, which begins at 210.
        var info = Theme.Button(fest, "InfoButton", "0", icon: "Star", size: 13).Pin(WidgetPivot.TopLeft, 64, 30, 12, 40);
        var popup = Theme.Picture(fest, "Popup", "Row").Pin(WidgetPivot.Top, CardWidth - 24, 110, 0, 74);
        var title = Theme.Text(popup, "Title", "", 16).Top(22, Gaps.Medium, Gaps.Small);
        title.MaxLineCount = 1;
        Theme.Text(popup, "Message", "", 13).Inside(Gaps.Medium, bottom: 28, top: 30);
        Theme.Text(popup, "Timer", "", 13).Bottom(18, Gaps.Medium, Gaps.Medium).MaxLineCount = 1;
        // Only the x scale starts at 0, so the popup unfolds sideways in 0.2 seconds. The tween is
        // disabled below and does not run until something enables it.
        var opening = popup.SceneObject.AddComponent<TweenScale>();
        (opening.From, opening.To, opening.Duration) = (new Vector3(0, 1, 1), Vector3.One, 0.2f);
        opening.Enabled = false;
        fest.RaisedTo(card.Depth + 3).Hidden();
    }
}
