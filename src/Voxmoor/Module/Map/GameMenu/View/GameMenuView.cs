/*
 * Connects the menu's widgets to GameMenuController and adapts the panel to the buttons on offer.
 * The controller calls Init with a set of flags; each flag enables or disables one button, after
 * which the panel gives up the height of the missing ones and the column is laid out again.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Map.GameMenu.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Map.GameMenu.View;

/// <summary>A pause over the world, which goes on behind it.</summary>
public sealed class GameMenuView : View<GameMenuTemplate>
{
    private readonly FittedHeight _height;

    public GameMenuView(GameMenuTemplate template, GameMenuController controller, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        _height = new FittedHeight(template.Panel);
        // The listener passes an argument that the handler does not take, hence the lambda.
        template.BlockingCollider.GetUIEventListener().Clicked += _ => controller.OnBackGameClicked();
        template.BackGameButton.Clicked += controller.OnBackGameClicked;
        template.ReportButton.Clicked += controller.OnReportClicked;
        template.LeaderboardButton.Clicked += controller.OnLeaderboardClicked;
        template.MapButton.Clicked += controller.OnMapClicked;
        template.OptionsButton.Clicked += controller.OnOptionsClicked;
        template.RespawnButton.Clicked += controller.OnRespawnClicked;
        template.KnowledgeBaseButton.Clicked += controller.OnKnowledgeBaseClicked;
        template.QuitButton.Clicked += controller.OnQuitClicked;
    }

    protected override bool IsFullScreen => false;

    /// <summary>
    /// The back and quit buttons have no flag here, so the menu can be left whatever is passed in.
    /// </summary>
    public void Init(GameMenuButtonType enabledButtons)
    {
        Template.ReportButton.Enabled = enabledButtons.HasFlag(GameMenuButtonType.ReportChunk);
        Template.LeaderboardButton.Enabled = enabledButtons.HasFlag(GameMenuButtonType.Leaderboard);
        Template.MapButton.Enabled = enabledButtons.HasFlag(GameMenuButtonType.Map);
        Template.OptionsButton.Enabled = enabledButtons.HasFlag(GameMenuButtonType.Options);
        Template.RespawnButton.Enabled = enabledButtons.HasFlag(GameMenuButtonType.Respawn);
        Template.KnowledgeBaseButton.Enabled = enabledButtons.HasFlag(GameMenuButtonType.KnowledgeBase);
        // Must follow the assignments above, as it counts the buttons by their Enabled state
        // rather than by the flags. A new button in the column is thus counted without a change
        // here.
        var hidden = Template.Column.SceneObject.GetComponentsInChildren<UIButtonAdv>(true).Count(static button => !button.Enabled);
        // With two buttons disabled and cells 60 high, the panel has 120 to spare.
        _height.Spare(hidden * Template.Column.CellHeight);
        Template.Column.Reposition();
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Checked each time the menu becomes visible, because the controller sets this value when
        // the knowledge base is opened from here.
        if (Prefs.KnowledgeBaseFromGameMenuWasShown.Value)
            Template.KnowledgeBaseBulbAnimation.Finish();
    }
}
