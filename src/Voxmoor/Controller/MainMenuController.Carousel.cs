/*
 * Builds, places and scales the cards from which a game mode is picked. BuildCarousel fills the
 * first level from the configuration; a tap goes through ItemOnClicked to Choose, which opens a
 * group or raises GameConfigurationModeSelected. Level and SelectedItem depend on _nestingLevel,
 * so a level's cards must be released before that number changes. Movement of the list sets
 * _panelMoved, and ScaleItems, called on each engine frame, turns it into card sizes and a new
 * selection.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

namespace Voxmoor.Controller;

/// <summary>
/// The carousel. A group of modes opens as a further level; only the level on the screen has cards, the ones above keep
/// their modes.
/// </summary>
public sealed partial class MainMenuController
{
    private const float MinItemScale = 0.84f;
    private const float MaxItemScale = 0.94f;

    // From here on an item counts as lying in the middle.
    private const float CenteredScale = 0.9353f;
    private const int CenteringMs = 300;

    /// <summary>
    /// From nesting level to the Index of the selected mode. That is the mode's own number, not its
    /// position in the list, which can differ because boss modes are filtered out.
    /// </summary>
    private readonly Dictionary<int, int> _selectedIndexes = [];
    private List<List<Entry>>? _gameModes;
    private IFest? _fest;
    private int _itemWidth = 100;
    private int _nestingLevel;
    /// <summary>
    /// Tells ScaleItems that there is work to do. Code that moves or resizes cards must set it, or
    /// sizes and selection stay as they were.
    /// </summary>
    private bool _panelMoved = true;

    /// <summary>
    /// The mode stays for as long as its level is open; the card exists only while that level is on
    /// the screen.
    /// </summary>
    private sealed class Entry(GameConfigurationMode mode)
    {
        public GameConfigurationMode Mode { get; } = mode;
        public IGameModeListItem? Item { get; set; }
    }

    public IGameModeListItem? SelectedItem
    {
        get
        {
            if (Level is not { Count: > 0 } level || !_selectedIndexes.TryGetValue(_nestingLevel, out var index))
                return null;
            // An index that no shown mode has falls back to the first card.
            return (level.Find(entry => entry.Mode.Index == index) ?? level[0]).Item;
        }
    }

    private List<Entry>? Level => _gameModes?[_nestingLevel];

    public void HideGameModesPlayersCountSpinner()
    {
        foreach (var item in AllItems())
            item.HidePlayersCountComponentSpinner();
    }

    public void ShowGameModesPlayersCountSpinner()
    {
        foreach (var item in AllItems())
            item.ShowPlayersCountComponentSpinner();
    }

    public void UpdateGameModesOnlineCount()
    {
        // The cards may be older than the configuration, whose modes are the ones that are counted.
        foreach (var entry in AllEntries())
            entry.Item?.UpdatePlayersCount((_gameConfigurationService.GetModeById(entry.Mode.Id) ?? entry.Mode).PlayersCount);
    }

    public void SelectOwnedRoomsItem()
    {
        // Only cards on the screen are considered, because Choose records the index under the
        // current level. Unlike a tap, this doesn't wait for ProcessClicks.
        if (AllEntries().FirstOrDefault(entry => entry.Item != null && entry.Mode.Type == GlobalGameType.OwnedRooms) is { } entry)
            Choose(entry.Mode);
    }

    private IEnumerable<Entry> AllEntries() => _gameModes?.SelectMany(static level => level) ?? [];

    private IEnumerable<IGameModeListItem> AllItems() => AllEntries().Select(static entry => entry.Item).OfType<IGameModeListItem>();

    private void BuildCarousel()
    {
        if (_gameModes != null)
            return;
        _gameModes = [[]];
        _nestingLevel = 0;
        var modes = _gameConfigurationService.Configuration.Modes;
        // Starts at the mode last played, or at the group that contains it.
        BuildLevel(modes, FindGameModeIndex(modes, _gameConfigurationService.LastPlayedMode?.Id));
    }

    private void BuildLevel(IReadOnlyList<GameConfigurationMode> modes, int currentIndex)
    {
        // Fights against bosses are entered from within the game.
        var shown = modes.Where(static mode => !mode.IsBoss).ToList();
        // Entries are appended, so the level must be empty: it is either newly added or was
        // cleared by DecrementNestedLevel.
        var level = Level!;
        foreach (var mode in shown)
            level.Add(new Entry(mode));
        MakeItems(level);
        View.Initialize(shown, currentIndex);
    }

    private void MakeItems(List<Entry> level)
    {
        foreach (var entry in level)
        {
            var item = entry.Item = _gameModeItemFactory.Create();
            item.Initialize(View.Items, entry.Mode, View.List, _fest);
            item.Clicked += ItemOnClicked;
            item.LeaderboardClicked += ItemOnLeaderboardClicked;
            item.SetLocalScale(MinItemScale);
        }

        PlaceItems(level);
        UpdateGameModesOnlineCount();
    }

    /// <summary>
    /// Undoes MakeItems but keeps the entries, from which the cards are made again on the way back.
    /// </summary>
    private void ReleaseItems(List<Entry> level)
    {
        foreach (var entry in level)
        {
            if (entry.Item is not { } item)
                continue;
            item.Clicked -= ItemOnClicked;
            item.LeaderboardClicked -= ItemOnLeaderboardClicked;
            _gameModeItemFactory.Release(item);
            entry.Item = null;
        }
    }

    /// <summary>The place of a mode, or of the group that holds it; 0 for none.</summary>
    private static int FindGameModeIndex(IReadOnlyList<GameConfigurationMode> modes, int? id)
    {
        // Searches groups to any depth but returns the outer mode's Index: if the id lies in a
        // group with Index 2, the result is 2.
        foreach (var mode in modes)
        {
            if (Holds(mode, id))
                return mode.Index;
        }

        return 0;
    }

    private static bool Holds(GameConfigurationMode mode, int? id) => mode.Id == id || mode.NestedModes.Exists(inner => Holds(inner, id));

    private void SetItemsSize(int height)
    {
        // The list is null if the view reports its height before the carousel is built. Cards are
        // placed again because their width may follow the new height.
        foreach (var level in _gameModes ?? [])
        {
            foreach (var entry in level)
                entry.Item?.SetHeight(height);
            PlaceItems(level);
        }

        _panelMoved = true;
    }

    private void PlaceItems(List<Entry> level)
    {
        // Cards lie edge to edge: with widths of 100 they start at 0, 100 and 200. The last width
        // is kept as the measure for ScaleItems; levels without cards leave it alone.
        var x = 0f;
        foreach (var entry in level)
        {
            if (entry.Item is not { } item)
                continue;
            item.SetLocalPosition(x, -item.Height / 2f, 0);
            x += _itemWidth = item.Width;
        }
    }

    /// <summary>The nearer an item is to the middle, the larger it appears; the one in the middle is the selected one.</summary>
    private void ScaleItems()
    {
        if (!_panelMoved || Level is not { } level)
            return;
        var panel = View.List.Panel;
        var center = panel.LocalRect.Center.X;
        foreach (var entry in level)
        {
            if (entry.Item is not { } item)
                continue;
            var distance = Math.Abs(panel.Transform.InverseTransformPoint(item.Widget.Transform.Position).X - center);
            // The limit is a tenth of a card's width. With a width of 100, a card 20 away gets
            // 0.84, one 5 away gets 0.94 - 0.05 = 0.89, and one 0.3 away reaches 0.937, which
            // passes CenteredScale and snaps to 0.94. At the limit the formula also gives 0.84, so
            // the size doesn't jump.
            if (distance > _itemWidth * (MaxItemScale - MinItemScale))
            {
                item.SetLocalScale(MinItemScale);
                continue;
            }

            var scale = MaxItemScale - distance / _itemWidth;
            item.SetLocalScale(scale > CenteredScale ? MaxItemScale : scale);
            // Each card within the limit is recorded, so scrolling alone changes the selection,
            // without a tap.
            _selectedIndexes[_nestingLevel] = entry.Mode.Index;
        }

        _panelMoved = false;
    }

    /// <summary>False until the carousel has come to rest.</summary>
    public bool ProcessClicks { get; private set; }

    private void ItemOnLeaderboardClicked(long roomId) => LeaderboardClicked?.Invoke(roomId);

    private void ItemOnClicked(IGameModeListItem item)
    {
        if (ProcessClicks)
            Choose(item.Mode);
    }

    private void Choose(GameConfigurationMode mode)
    {
        // Recorded first, because CenterOnSelected and the way back from a nested level both read
        // it.
        _selectedIndexes[_nestingLevel] = mode.Index;
        CenterOnSelected();
        if (mode.IsContainer)
            IncrementNestedLevel(mode.NestedModes);
        else
            GameConfigurationModeSelected?.Invoke(mode);
    }

    private void IncrementNestedLevel(IReadOnlyList<GameConfigurationMode> nestedModes)
    {
        ReleaseItems(Level!);
        _nestingLevel++;
        if (_gameModes!.Count == _nestingLevel)
            _gameModes.Add([]);
        // Keeps the index last used at this depth; if the group has no such mode, SelectedItem
        // takes its first card.
        _selectedIndexes.TryAdd(_nestingLevel, 0);
        BuildLevel(nestedModes, _selectedIndexes[_nestingLevel]);
        ShowLevel();
    }

    private void DecrementNestedLevel()
    {
        if (_nestingLevel == 0)
            return;
        ReleaseItems(Level!);
        // The entries go too, since the next group opened at this depth appends its own.
        Level!.Clear();
        _nestingLevel--;
        MakeItems(Level);
        View.Initialize([.. Level.Select(static entry => entry.Mode)], _selectedIndexes.GetValueOrDefault(_nestingLevel));
        ShowLevel();
    }

    private void ShowLevel()
    {
        // New cards don't know the panel's height yet, and centering needs their final places, so
        // sizing comes first.
        SetItemsSize((int)View.List.Panel.Height);
        View.List.ResetPosition();
        CenterOnSelected();
        View.SetNestedMode(_nestingLevel > 0);
    }

    private void CenterOnSelected()
    {
        if (SelectedItem is { } item)
            View.CenterOnChild(item);
    }

    /// <summary>Taps count only when the carousel has come to rest.</summary>
    private async void CenterSelectedItem()
    {
        ProcessClicks = false;
        foreach (var item in AllItems())
        {
            item.SetLocalScale(MinItemScale);
            item.UpdateDebugInfo();
        }

        // An earlier selection is kept; only without one does the last played mode decide.
        if (SelectedItem == null && Level is { Count: > 0 } level)
        {
            _selectedIndexes[_nestingLevel] =
                FindGameModeIndex([.. level.Select(static entry => entry.Mode)], _gameConfigurationService.LastPlayedMode?.Id);
        }

        // Held in a local, since ScaleItems may record another card during the wait. With no card
        // to center, taps stay off.
        if (SelectedItem is not { } selected)
            return;
        selected.SetLocalScale(MaxItemScale);
        await Task.Delay(1);
        // Until the list has moved, the card in its middle counts as the selected one.
        View.CenterOnChild(selected);
        await Task.Delay(CenteringMs);
        ProcessClicks = true;
    }
}
