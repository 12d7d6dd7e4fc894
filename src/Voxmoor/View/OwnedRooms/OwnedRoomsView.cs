/*
 * Switches between the pages of the rooms window and passes clicks to its presenter. A tab click
 * runs OnStateSet: SetState clears and closes everything, then StateSet asks for the page's rooms.
 * The presenter opens a page with one of the Show methods and delivers rooms through
 * SetListsContent, which finds the target by filter. Creative and Survival share three lists side
 * by side; the other tabs have one partial widget each, and the form is a page of its own without
 * a tab. CurrentState ties these together.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.OwnedRooms.List;
using Voxmoor.View.OwnedRooms.Partial;
using Voxmoor.View.Ui;

namespace Voxmoor.View.OwnedRooms;

using State = OwnedRoomWindowState;

/// <summary>Players' rooms, on six tabs, and the form for one of them. It holds no rooms of its own.</summary>
public sealed class OwnedRoomsView : View, IOwnedRoomsView
{
    private const string Tabs = "SafeArea/Tabs/";
    private const string Pages = "SafeArea/Content/";

    [Specify("SafeArea")] private readonly Widget _safeArea = null!;
    [Specify("Backdrop")] private readonly Sprite _background = null!;
    [Specify("SafeArea/Content")] private readonly Sprite _innerBackground = null!;
    [Specify("SafeArea/Plank")] private readonly Sprite _topStrip = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _title = null!;
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _backButton = null!;
    [Specify("SafeArea/Plank/RefreshButton")] private readonly UIButtonAdv _refreshButton = null!;
    [Specify(Tabs + "OwnMaps")] private readonly UIButtonAdv _ownMapsButton = null!;
    [Specify(Tabs + "Creative")] private readonly UIButtonAdv _creativeButton = null!;
    [Specify(Tabs + "Survival")] private readonly UIButtonAdv _survivalButton = null!;
    [Specify(Tabs + "FriendsRooms")] private readonly UIButtonAdv _friendsRoomsButton = null!;
    [Specify(Tabs + "Find")] private readonly UIButtonAdv _findButton = null!;
    [Specify(Tabs + "RecentRooms")] private readonly UIButtonAdv _recentRoomsButton = null!;
    [Specify(Pages + "Lists")] private readonly SceneObject _listsParent = null!;
    [Specify(Pages + "Lists/First", CreateIfMissing = true)] private readonly OwnedRoomsItemsList<IOwnedRoomsListItem> _firstRoomsList = null!;
    [Specify(Pages + "Lists/Second", CreateIfMissing = true)] private readonly OwnedRoomsItemsList<IOwnedRoomsListItem> _secondRoomsList = null!;
    [Specify(Pages + "Lists/Third", CreateIfMissing = true)] private readonly OwnedRoomsItemsList<IOwnedRoomsListItem> _thirdRoomsList = null!;
    [Specify(Pages + "OwnMaps", CreateIfMissing = true)] private readonly OwnMapsPartialWidget _ownMapsPartialWidget = null!;
    [Specify(Pages + "Find", CreateIfMissing = true)] private readonly FindRoomsPartialWidget _findRoomsPartialWidget = null!;
    [Specify(Pages + "Friends", CreateIfMissing = true)] private readonly FriendsRoomsPartialWidget _friendsRoomsPartialWidget = null!;
    [Specify(Pages + "Recent", CreateIfMissing = true)] private readonly RecentRoomsPartialWidget _recentRoomsPartialWidget = null!;
    [Specify(Pages + "Create", CreateIfMissing = true)] private readonly CreateOwnedRoomPartialWidget _createOwnedRoomPartialWidget = null!;

    /// <summary>
    /// The three lists of the Creative and Survival pages. A filter belongs either here or in
    /// _partials; SetListsContent looks here first.
    /// </summary>
    private readonly Dictionary<OwnedRoomsFilter, OwnedRoomsItemsList<IOwnedRoomsListItem>> _lists;
    /// <summary>
    /// Has no entry for Create, which is why SetState lights the OwnMaps tab in its place.
    /// </summary>
    private readonly Dictionary<State, UIButtonAdv> _tabs;
    /// <summary>
    /// The pages with a single list, by the filter their rooms arrive under.
    /// </summary>
    private readonly Dictionary<OwnedRoomsFilter, IOwnedRoomsPartialWidget> _partials;

    public OwnedRoomsView(
        [Resource("View/OwnedRooms/OwnedRoomsView", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _lists = new()
        {
            [OwnedRoomsFilter.ByLikes] = _firstRoomsList,
            [OwnedRoomsFilter.ByOnline] = _secondRoomsList,
            [OwnedRoomsFilter.Newest] = _thirdRoomsList,
        };
        _tabs = new()
        {
            [State.OwnMaps] = _ownMapsButton,
            [State.Creative] = _creativeButton,
            [State.Survival] = _survivalButton,
            [State.FriendsRooms] = _friendsRoomsButton,
            [State.Find] = _findButton,
            [State.RecentRooms] = _recentRoomsButton,
        };
        _partials = new()
        {
            [OwnedRoomsFilter.OwnMaps] = _ownMapsPartialWidget,
            [OwnedRoomsFilter.Found] = _findRoomsPartialWidget,
            [OwnedRoomsFilter.Friends] = _friendsRoomsPartialWidget,
            [OwnedRoomsFilter.Recent] = _recentRoomsPartialWidget,
        };
        foreach (var (filter, list) in _lists)
        {
            // The filter is added here because a list reports only room and action, and the
            // presenter must know where the click came from.
            list.Clicked += (room, action) => ItemClicked?.Invoke(room, action, filter);
            // Prefers the filter of the model on display; before the first model has come, the one
            // the list is registered under stands in.
            list.Label.GetUIEventListener().Clicked += _ => ListLabelClicked?.Invoke(list.Model?.Filter ?? filter);
        }

        foreach (var (state, tab) in _tabs)
            tab.Clicked += () => OnStateSet(state);
        foreach (var (filter, widget) in _partials)
            widget.List.Clicked += (room, action) => ItemClicked?.Invoke(room, action, filter);
        // Shares the Escape path, so the button too leads from the form to the own maps instead of
        // closing the window.
        _backButton.Clicked += OnEscapePressed;
        _refreshButton.Clicked += Refresh;
        // A click beside the form's controls lands on one of the two backgrounds and closes any
        // open drop-down.
        _background.GetUIEventListener().Clicked += _ => _createOwnedRoomPartialWidget.CloseDropDowns();
        _innerBackground.GetUIEventListener().Clicked += _ => _createOwnedRoomPartialWidget.CloseDropDowns();
        ChangeInterfaceDesign();
        // Stays off until SetListsContent has delivered the own maps.
        _ownMapsPartialWidget.SetActionButtonEnabledState(false);
    }

    public event Action<pRoom, OwnedRoomsAction, OwnedRoomsFilter>? ItemClicked;
    public event Action<OwnedRoomsFilter>? ListLabelClicked;
    public event Action<State>? StateSet;

    public ICreateOwnedRoomPartialWidget CreateOwnedRoomPartialWidget => _createOwnedRoomPartialWidget;
    public IFindRoomsPartialWidget FindRoomsPartialWidget => _findRoomsPartialWidget;
    public IOwnMapsPartialWidget OwnMapsPartialWidget => _ownMapsPartialWidget;
    public State CurrentState { get; private set; }

    public void HighlightNameInput() => _createOwnedRoomPartialWidget.HighlightNameInput();

    /// <summary>
    /// Brings the window to a blank version of the page: lists waiting, partials and form closed.
    /// Callers must show a partial or the form afterwards, never before, as this would close it
    /// again. It raises no event; OnStateSet does that.
    /// </summary>
    public void SetState(State state)
    {
        CurrentState = state;
        _listsParent.SetActive(state is State.Creative or State.Survival);
        // The three lists are emptied on every switch, even to a page that doesn't show them, so
        // Creative rooms can't linger when Survival opens.
        foreach (var list in _lists.Values)
            list.PutAll();
        // The form belongs to the own maps: in state Create the OwnMaps tab is lit, in other
        // states the tab of the state itself.
        foreach (var (tab, button) in _tabs)
            button.SetColorsSelectedState(tab == (state == State.Create ? State.OwnMaps : state));
        // An undefined state is only logged. The refresh button then stays as it was, and the
        // closing below still happens.
        if (Enum.IsDefined(state))
            _refreshButton.Enabled = state is State.Creative or State.Survival or State.OwnMaps or State.FriendsRooms;
        else
            Log.Error("ownedrooms SetState", new ArgumentOutOfRangeException(nameof(state), state, null));
        foreach (var widget in _partials.Values)
            widget.Close();
        _createOwnedRoomPartialWidget.Close();
    }

    public void ShowCreateRoomWindow(pRoom room, OwnedRoomsEditType editType)
    {
        // Comes first because SetState closes the form. StateSet isn't raised, as the form needs
        // no rooms.
        SetState(State.Create);
        _createOwnedRoomPartialWidget.Show(room, editType);
    }

    public void ShowFindRoomsPartial() => Show(_findRoomsPartialWidget);

    public void ShowFriendsRoomsPartial() => Show(_friendsRoomsPartialWidget);

    public void ShowRecentRoomsPartial() => Show(_recentRoomsPartialWidget);

    public void ShowOwnMapsPartial()
    {
        Show(_ownMapsPartialWidget);
        // The rooms are still on their way when the page opens; SetListsContent turns the button
        // on again.
        _ownMapsPartialWidget.SetActionButtonEnabledState(false);
    }

    public void SetListsContent(IOwnedRoomsItemsListViewModel model, OwnedRoomsFilter filter)
    {
        // Resets the scroll position of a public list. Filters outside both maps throw a
        // KeyNotFoundException at the lookup in _partials.
        if (_lists.TryGetValue(filter, out var list))
            list.SetModel(model, true);
        else
            _partials[filter].SetContents(model);
        if (filter == OwnedRoomsFilter.OwnMaps)
            _ownMapsPartialWidget.SetActionButtonEnabledState(true);
    }

    /// <summary>
    /// Redraws only the lists of the current page, from the models they hold.
    /// </summary>
    public void RefreshLists()
    {
        switch (CurrentState)
        {
            case State.Creative or State.Survival:
                foreach (var list in _lists.Values)
                    list.Refresh();
                break;
            case State.OwnMaps:
                _ownMapsPartialWidget.List.Refresh();
                // Own maps are also requested anew: this empties the page and raises StateSet, so
                // the presenter has to show and fill it again.
                OnStateSet(State.OwnMaps);
                break;
            case State.FriendsRooms:
                _friendsRoomsPartialWidget.List.Refresh();
                break;
            case State.Find:
                _findRoomsPartialWidget.List.Refresh();
                break;
            case State.RecentRooms:
                _recentRoomsPartialWidget.List.Refresh();
                break;
            case State.Create:
                // The form has no list.
                break;
            default:
                // Stricter than SetState: an undefined state that was merely logged there throws
                // here.
                throw new ArgumentOutOfRangeException(nameof(CurrentState), CurrentState, null);
        }
    }

    /// <summary>
    /// Reaches the three public lists only, and there only rows created afterwards, so it should
    /// come before their content.
    /// </summary>
    public void SetSeasonalResourcesName(string name)
    {
        foreach (var list in _lists.Values)
            list.SetUnknownTemplateSpriteName(name);
    }

    public void UpdateOwnMapsTabLabel(int ownedRoomsCount, int maxOwnedRoomsCount)
    {
        // The limit turns red only when it is reached while the form is open: 5 of 5 is red in
        // Create and white on any other page, 4 of 5 is white everywhere. The state is read at the
        // time of the call, so call this again after a switch between form and list.
        var color = ownedRoomsCount == maxOwnedRoomsCount && CurrentState == State.Create ? new Color(1, 0, 0) : Color.White;
        _ownMapsButton.Text = $"{LangResources.OwnedRooms.MyMaps} {ownedRoomsCount}/[b]{color.ToHex()}{maxOwnedRoomsCount}[-][/b]";
    }

    protected override void UpdateLocalization()
    {
        // The own maps tab is absent below because its text contains counts, which only
        // UpdateOwnMapsTabLabel receives.
        base.UpdateLocalization();
        _title.Text = LangResources.OwnedRooms.Name;
        _creativeButton.Text = LangResources.Common.CreativeMode;
        _survivalButton.Text = LangResources.Common.SingleplayerSurvivalMode;
        _refreshButton.Text = LangResources.Common.Refresh;
    }

    protected override Widget GetLegacyContentWidget() => _background;

    protected override Widget GetLegacySafeArea() => _safeArea;

    protected override void OnEscapePressed()
    {
        // The form steps back to the own maps, raising StateSet so that their list is loaded;
        // elsewhere the base class decides.
        if (CurrentState == State.Create)
            OnStateSet(State.OwnMaps);
        else
            base.OnEscapePressed();
    }

    private void OnStateSet(State state)
    {
        // The order matters: a handler of StateSet may show a partial at once, and SetState would
        // close it if it ran second.
        SetState(state);
        StateSet?.Invoke(state);
    }

    private void Refresh()
    {
        // Entering the current page again is the whole refresh: it empties the lists and has the
        // presenter request the rooms.
        OnStateSet(CurrentState);
        AnalyticsWrapper.LogEventWithParameters("Owned Room Refresh", "State", CurrentState);
    }

    /// <summary>Widgets that are shown anew lie in the window's band of depths.</summary>
    private void Show(IBaseWidget widget)
    {
        widget.Show();
        Invalidate();
    }

    private void ChangeInterfaceDesign()
    {
        if (!Constants.IsAlternativeDesign)
            return;
        // The order of the tests decides: the top strip gets its own gradient, sprites with the
        // three listed names keep their look, other sprites without a button get the background
        // gradient. Selectable buttons are coloured as rows, the rest as plain buttons. A new
        // sprite that must keep its colours needs one of those names.
        foreach (var sprite in RootSceneObject.GetComponentsInChildren<Sprite>(true))
        {
            if (sprite == _topStrip)
                SetGradient(sprite, Constants.TopStripGradientTop, Constants.TopStripGradientBottom);
            else if (sprite.SceneObject.Name is "Icon" or "Shade" or "ValidationFrame")
                continue;
            else if (sprite.GetComponent<UIButtonAdv>() is not { } button)
                SetGradient(sprite, Constants.BackgroundGradientTop, Constants.BackgroundGradientBottom);
            else if (button.Selectable)
                AlternativeDesign.UpdateRowColors(button, []);
            else
                AlternativeDesign.UpdateButtonColors(button);
        }

        static void SetGradient(Sprite sprite, Color32 top, Color32 bottom) =>
            (sprite.ApplyGradient, sprite.GradientTop, sprite.GradientBottom, sprite.Color) = (true, top, bottom, Color.White);
    }
}
