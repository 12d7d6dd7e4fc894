/*
 * Presents one game mode as a card in the carousel, with picture, captions, player count,
 * leaderboard button, seasonal event and maintenance notice. The constructor attaches the click
 * handlers, and Initialize then supplies the mode that they and the other methods read, so it must
 * come before any of them is used. The picture loads in the background while the rest of the card
 * is set at once. Release gives back the picture, ends the event component and destroys the
 * object.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Config;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

public sealed class GameModeListItem : TestableComponent, IGameModeListItem
{
    [Specify] private readonly Sprite _background = null!;
    [Specify] private readonly UIButtonAdv _button = null!;
    [Specify] private readonly DragScroll _drag = null!;
    [Specify("Frame")] private readonly Sprite _frame = null!;
    [Specify("Image")] private readonly TextureWidget _image = null!;
    [Specify("Title")] private readonly Label _title = null!;
    [Specify("Label")] private readonly Label _label = null!;
    [Specify("LeaderboardButton")] private readonly UIButtonAdv _leaderboardButton = null!;
    [Specify("Maintenance")] private readonly Sprite _maintenanceInfoBackground = null!;
    [Specify("Maintenance/Label")] private readonly Label _maintenanceInfoLabel = null!;
    [Specify("PlayersCount")] private readonly IPlayersCountComponent _playersCountComponent = null!;
    [Specify("Fest")] private readonly IFestComponent _festComponent = null!;

    /// <summary>
    /// Kept so that Release can give the asset back.
    /// </summary>
    private HandledAssetReference<Texture2D>? _picture;

    public GameModeListItem([Resource("View/MainMenu/GameModeListItem")] TestableSceneObject obj, ILocalizationService localizationService) : base(obj)
    {
        _transform!.ChangeFont(localizationService.LabelFont);
        _button.Clicked += () =>
        {
            // Choosing the card also folds up an open event popup, before the subscribers are
            // told.
            _festComponent.ClosePopup();
            Clicked?.Invoke(this);
        };
        // Reads Mode when clicked, not when attached, so it may be wired up before Initialize has
        // set it.
        _leaderboardButton.Clicked += () => LeaderboardClicked?.Invoke(Mode.RoomId);
    }

    public event Action<IGameModeListItem>? Clicked;
    public event Action<long>? LeaderboardClicked;

    /// <summary>
    /// Null until Initialize has run, despite its type; the captions, the picture and the debug
    /// text are all taken from it.
    /// </summary>
    public GameConfigurationMode Mode { get; private set; } = null!;
    public Widget Widget => _background;
    public int Width => _background.Width;
    public int Height => _background.Height;

    public void Initialize(SceneObject parent, GameConfigurationMode value, UIScrollViewAdv scrollView, IFest? fest)
    {
        Mode = value;
        // The carousel reads the card's number from its name.
        Obj.name = $"{value.Index}";
        _transform!.SetParentTransform(parent.Transform);
        _drag.ScrollView = scrollView;
        // Needs Mode, which is set above.
        LoadPicture();
        var color = value.Image is { } image ? (Color)image.BackgroundColor : Color.White;
        _frame.Color = color;
        // The whole card is the button: it may only brighten a little, or its texts are lost.
        _button.HoverColor = Color.Lerp(color, Color.White, 0.12f);
        // Goes 15% of the way to black: a channel of 200 becomes 170.
        _button.PressedColor = Color.Lerp(color, Color.Black, 0.15f);
        _button.DefaultColor = color;
        _leaderboardButton.Enabled = value.SupportsLeaderboard;
        // Only cards of the Survival type may show the event. The others still pass it on, and the
        // component hides itself.
        _festComponent.Initialize(fest, value.Type == GlobalGameType.Survival);
        // Containers and owned rooms show no number of players, so their count isn't set either.
        _playersCountComponent.Enabled = !value.IsContainer && value.GameType != GameType.OwnedRooms;
        if (_playersCountComponent.Enabled)
            _playersCountComponent.SetValue(value.PlayersCount);
        UpdateLocalization();
        var isInMaintenance = value.Server.ServerMaintenance.Enabled;
        // Set either way, so that the notice also goes away when the mode isn't in maintenance.
        _maintenanceInfoBackground.SceneObject.SetActive(isInMaintenance);
        if (isInMaintenance)
            _maintenanceInfoLabel.Text = LangResources.Windows.ServerMaintenanceTitle;
    }

    public void SetHeight(int height) => _background.Height = height;

    /// <summary>
    /// Initialize ends up here too, so the captions are set in one place both for a new card and
    /// for a change of language.
    /// </summary>
    public void UpdateLocalization()
    {
        // The card is scaled all the time.
        _title.KeepCrisp = _label.KeepCrisp = false;
        // Either caption may be missing; it then becomes an empty text.
        var captions = Mode.CurrentCaptions;
        _title.Text = captions.Top ?? "";
        _label.Text = captions.Bottom ?? "";
    }

    public void UpdateDebugInfo()
    {
        // The debug text borrows the maintenance notice, so it gives way when that notice is
        // really needed. Outside debug builds nothing happens.
        if (!DeviceInfo.IsDebugBuild || Mode.Server.ServerMaintenance.Enabled)
            return;
        _maintenanceInfoBackground.SceneObject.SetActive(true);
        _maintenanceInfoLabel.Text = Mode.ToString();
    }

    public void UpdatePlayersCount(int count) => _playersCountComponent.SetValue(count);

    public void ShowPlayersCountComponentSpinner() => _playersCountComponent.ShowSpinnerAndHideLabel();

    public void HidePlayersCountComponentSpinner() => _playersCountComponent.HideSpinnerAndShowLabel();

    /// <summary>
    /// Drops the subscribers before the object is destroyed. The empty list means that the caller
    /// has nothing further to release.
    /// </summary>
    public IList<IReleasable> Release()
    {
        _picture?.Release();
        _picture = null;
        _festComponent.Dispose();
        Clicked = null;
        LeaderboardClicked = null;
        Destroy();
        return [];
    }

    private void LoadPicture()
    {
        _picture = GlobalConfig.Instance.GameModeImages.Get(Mode.Type);
        // Returns before the picture is there; ShowCovering receives it once it has loaded.
        _picture.LoadAssetAsync(_image.ShowCovering);
    }
}
