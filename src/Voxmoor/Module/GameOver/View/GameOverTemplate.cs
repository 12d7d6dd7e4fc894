/*
 * Holds the controls of the game-over window and sets those captions that don't depend on the
 * match. Results, colors and the visibility of buttons come from GameOverView.Initialize instead.
 * Several controls are alternatives to each other, so they have to be switched together.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.GameOver.View;

public sealed class GameOverTemplate : CustomViewTemplate
{
    public Label WinnerLabel { get; set; } = null!;
    public Label LoseLabel { get; set; } = null!;
    public Label RewardLabel { get; set; } = null!;
    public Label DurationLabel { get; set; } = null!;
    public Label KillsLabel { get; set; } = null!;
    public Label YourPlace { get; set; } = null!;
    public Label PlaceLabel { get; set; } = null!;
    /// <summary>
    /// Gets the same color as the label of SpectateButton, so both must be changed together.
    /// </summary>
    public UILabelAdvanced SpectateButtonLabel { get; set; } = null!;
    public UIButtonAdv ExitButton { get; set; } = null!;
    public UIButtonAdv NewGameButton { get; set; } = null!;
    public UIButtonAdv RewardButton { get; set; } = null!;
    public UIButtonAdv DoubleRewardButton { get; set; } = null!;
    public UIButtonAdv LeaderboardButton { get; set; } = null!;
    public UIButtonAdv SpectateButton { get; set; } = null!;
    public Sprite CurrencyIcon { get; set; } = null!;

    /// <summary>In the place of the button when there is nothing to watch.</summary>
    public Sprite SpectateButtonOff { get; set; } = null!;
    public Label SpectateButtonOffLabel { get; set; } = null!;
    /// <summary>
    /// Hidden when the event brings no reward.
    /// </summary>
    public SceneObject RewardSceneObject { get; set; } = null!;
    /// <summary>
    /// Active after a win, while LoseObjects are active after a defeat; the view sets both lists
    /// each time.
    /// </summary>
    public List<SceneObject> WinObjects { get; set; } = [];
    public List<SceneObject> LoseObjects { get; set; } = [];

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        YourPlace.Text = LangResources.Messages.YourPlace;
        RewardButton.Text = LangResources.Windows.RewardButton;
        DoubleRewardButton.Text = LangResources.Windows.DoubleRewardButton;
        SpectateButton.Text = SpectateButtonOffLabel.Text = LangResources.Windows.SpectateButton;
        ExitButton.Text = LangResources.Game.Menu;
        NewGameButton.Text = LangResources.Windows.NewGameButton;
        LeaderboardButton.Text = LangResources.Windows.Leaderboard;
    }
}
