/*
 * Holds the widgets of the game menu and gives the title and buttons their translated captions.
 * GameMenuView connects the buttons, decides which are enabled and fits the panel to them. The
 * widgets must be assigned before either touches them.
 */
using GameEngine.Ui;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Map.GameMenu.View;

public sealed class GameMenuTemplate : CustomViewTemplate
{
    public Label Title { get; set; } = null!;
    /// <summary>
    /// A click on it counts as a click on BackGameButton, so the player can also leave the menu
    /// without aiming for a button.
    /// </summary>
    public Widget BlockingCollider { get; set; } = null!;
    public Widget Panel { get; set; } = null!;
    /// <summary>
    /// Its CellHeight is the measure by which GameMenuView shortens the panel for each disabled
    /// button found below it.
    /// </summary>
    public Grid Column { get; set; } = null!;

    /// <summary>Draws attention to the knowledge base until it was read once.</summary>
    public TweenColor KnowledgeBaseBulbAnimation { get; set; } = null!;

    public UIButtonAdv BackGameButton { get; set; } = null!;
    public UIButtonAdv ReportButton { get; set; } = null!;
    public UIButtonAdv LeaderboardButton { get; set; } = null!;
    public UIButtonAdv MapButton { get; set; } = null!;
    public UIButtonAdv OptionsButton { get; set; } = null!;
    public UIButtonAdv RespawnButton { get; set; } = null!;
    public UIButtonAdv KnowledgeBaseButton { get; set; } = null!;
    public UIButtonAdv QuitButton { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Title.Text = LangResources.Game.GameMenu;
        BackGameButton.Text = LangResources.Common.BackToGame;
        ReportButton.Text = LangResources.Messages.ReportChunk;
        LeaderboardButton.Text = LangResources.Windows.Leaderboard;
        MapButton.Text = LangResources.Common.Map;
        OptionsButton.Text = LangResources.Common.Options;
        RespawnButton.Text = LangResources.Common.Respawn;
        KnowledgeBaseButton.Text = LangResources.Windows.KnowledgeBase;
        QuitButton.Text = LangResources.Common.QuitToTitle;
    }
}
