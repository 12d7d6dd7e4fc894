/*
 * Shows a list of players with their skins, a label with their number, a spinner and two buttons.
 * The view doesn't load anything: it raises events, and its controller answers with Initialize,
 * Refresh or SetFarPlayers. PlayerListItemFactory makes the items, and PlayersListItemsList finds
 * them by the player's id. The text set by the two label methods appears only when Initialize or
 * Refresh next writes the label, so it has to be chosen before them.
 */
using GameEngine.Injection;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.View.Game.Windows.ListWindows.PlayersListWindow;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;
using Voxmoor.View.Shared.ListItems;
using SceneObject = GameEngine.Scene.SceneObject;

namespace Voxmoor.Module.Map.PlayersList;

using View = Voxmoor.View.View;

/// <summary>
/// Lets the base make the item and then adds the sprite of the player's skin. A value that isn't an
/// EnemyInfo leaves the item as the base made it.
/// </summary>
public sealed class PlayerListItemFactory(Container container) : LabelListItemFactory<IIconListItem>(container)
{
    public override IIconListItem CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView,
        int itemsWidth, bool putToTop = false)
    {
        var item = base.CreateListItem(parent, name, text, value, fontType, scrollView, itemsWidth, putToTop);
        if (value is EnemyInfo player)
            item.SetIconSpriteName(PlayerSkins.Get(player.SkinId).SpriteName);
        return item;
    }
}

public sealed class PlayersListItemsList(TestableSceneObject obj, ILabelListItemFactory<IIconListItem> listItemFactory,
    ITestableSceneObjectEventService eventService)
    : SelectableItemsList<IIconListItem, IPlayersListWindowViewModel>(obj, listItemFactory, eventService)
{
    /// <summary>
    /// The id is read without a check, so items of this list have to carry an EnemyInfo.
    /// </summary>
    protected override long GetIdFromListItem(IIconListItem item) => item.GetValue<EnemyInfo>()!.Id;

    /// <summary>
    /// Goes through the items from the start and gives null when no item has the id.
    /// </summary>
    protected override IIconListItem? GetItemById(long id) => ListItemFactory.FirstOrDefault(item => GetIdFromListItem(item) == id);

    protected override void ResetUIScrollView() => ScrollView.UpdateScrollBars();
}

public interface IPlayersListView : IView
{
    event Action? ActionButtonClicked;
    event Action? GoToFriendsClicked;
    event Action<EnemyInfo>? ItemClicked;
    /// <summary>
    /// The controller takes this as the cue to ask the server for the players further away.
    /// </summary>
    event Action? ListEndReached;

    /// <summary>
    /// Has to come before Refresh, which does nothing without a model.
    /// </summary>
    void Initialize(IPlayersListWindowViewModel model, bool resetPosition);

    void Refresh();

    void ResetLabelTextToPlayersAll();

    void ResetLabelTextToPlayersNear();

    void ResetPosition();

    void ResetSelectedPlayer();

    /// <summary>
    /// Switches the label to all players, shows the model from the top of the list and ends the
    /// spinner.
    /// </summary>
    void SetFarPlayers(IPlayersListWindowViewModel model);

    void SetSpinnerState(bool on);
}

/// <summary>Who plays here: first those near, and all others at the end of the list.</summary>
public sealed class PlayersListView : View, IPlayersListView
{
    [Specify("SafeArea/Content/List")] private readonly SceneObject _listSceneObject = null!;
    [Specify("SafeArea/Content/Spinner")] private readonly SceneObject _spinner = null!;
    [Specify("SafeArea")] private readonly Widget _background = null!;
    [Specify("Backdrop")] private readonly Widget _blockingCollider = null!;
    [Specify("SafeArea/Content/ActionButton")] private readonly UIButtonAdv _actionButton = null!;
    [Specify("SafeArea/Content/AdditionalActionButton")] private readonly UIButtonAdv _additionalActionButton = null!;
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _cancelButton = null!;
    [Specify("SafeArea/Content/InfoLabel")] private readonly Label _infoLabel = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _titleLabel = null!;
    private readonly PlayersListItemsList _list;
    /// <summary>
    /// Null until Initialize; until then clicks on items and Refresh have no effect.
    /// </summary>
    private IPlayersListWindowViewModel? _model;
    /// <summary>
    /// Stands before the number in the info label, so with 12 items the label reads as this text
    /// followed by "(12)".
    /// </summary>
    private string _labelText = LangResources.Common.PlayersNear;

    public PlayersListView([Resource("View/Game/Windows/PlayersList", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        PlayerListItemFactory itemFactory, ITestableSceneObjectEventService eventService) : base(obj, localizationService)
    {
        // The fields marked Specify are used from here on, so they have to be filled by the time
        // the base constructor returns.
        _list = new PlayersListItemsList(EngineSceneObject.Of(_listSceneObject), itemFactory, eventService);
        _list.Clicked += item =>
        {
            // A click counts only when there is a model to hold the selection and the item carries
            // a player.
            if (_model == null || item.GetValue<EnemyInfo>() is not { } player)
                return;
            // Set before the event is raised, so its handlers already find the selection in the
            // model.
            _model.SelectedPlayer = player;
            ItemClicked?.Invoke(player);
        };
        _list.ListEndReached += () => ListEndReached?.Invoke();
        _cancelButton.Clicked += OnEscapePressed;
        _blockingCollider.GetUIEventListener().Clicked += _ => OnEscapePressed();
        _actionButton.Clicked += () => ActionButtonClicked?.Invoke();
        _additionalActionButton.Clicked += () => GoToFriendsClicked?.Invoke();
        // Gives the spinner and the button's label a known state, whatever the resource was saved
        // with.
        SetSpinnerState(false);
    }

    public event Action? ActionButtonClicked;
    public event Action? GoToFriendsClicked;
    public event Action<EnemyInfo>? ItemClicked;
    public event Action? ListEndReached;

    public void SetSpinnerState(bool on)
    {
        _spinner.SetActive(on);
        // Only the words give way to the spinner. The button can still be pressed, and it is the
        // controller that ignores presses while an answer is awaited.
        _actionButton.Label!.SceneObject.SetActive(!on);
    }

    public void Initialize(IPlayersListWindowViewModel model, bool resetPosition)
    {
        _model = model;
        _list.SetModel(model, resetPosition);
        UpdateLabelsAfterRefresh();
    }

    public void Refresh()
    {
        if (_model == null)
            return;
        // The selection lives in the model, so it is handed to the list by id; with nobody
        // selected this step is left out.
        if (_model.SelectedPlayer is { } selected)
            _list.SelectItemById(selected.Id);
        _list.Refresh();
        UpdateLabelsAfterRefresh();
    }

    public void SetFarPlayers(IPlayersListWindowViewModel model)
    {
        // Comes before Initialize, which writes the text to the label; in the other order the old
        // words would stay on the screen.
        ResetLabelTextToPlayersAll();
        Initialize(model, true);
        SetSpinnerState(false);
    }

    public void ResetLabelTextToPlayersAll() => _labelText = LangResources.Common.PlayersAll;

    public void ResetLabelTextToPlayersNear() => _labelText = LangResources.Common.PlayersNear;

    /// <summary>
    /// Clears the selection in the model alone; the list isn't told here.
    /// </summary>
    public void ResetSelectedPlayer()
    {
        if (_model != null)
            _model.SelectedPlayer = null;
    }

    public void ResetPosition() => _list.ResetPosition();

    public override void Dispose()
    {
        // The view made the list itself and so disposes of it, before the base takes down the
        // rest.
        _list.Dispose();
        base.Dispose();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _titleLabel.Text = LangResources.Messages.PlayersListTitle;
        _actionButton.Text = LangResources.Common.Refresh;
        _additionalActionButton.Text = LangResources.Friendship.Friends;
    }

    protected override Widget GetLegacyContentWidget() => _blockingCollider;

    protected override Widget GetLegacySafeArea() => _background;

    /// <summary>
    /// The number comes from the model at the time of the call, and is 0 while there is no model.
    /// </summary>
    private void UpdateLabelsAfterRefresh() => _infoLabel.Text = $"{_labelText} ({_model?.Items.Count ?? 0})";
}
