/*
 * Lists the players of a game from two sources: the shared table of those near, which is read
 * live, and the far ones that UpdateModel collects. Reset merges both into _playersList, and Items
 * turns that into coloured labels on the next read. InitializeModel and UpdateModel only store
 * their data, so a Reset must follow before it shows. Until the first Reset the list is empty.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.View.Game.Windows.ListWindows.PlayersListWindow;

public interface IPlayersListWindowViewModel : ISelectableListWindowViewModel
{
    EnemyInfo? SelectedPlayer { get; set; }

    void InitializeModel(long playerId, string playerName, long skin);

    /// <summary>Adds players whom the server knows and who aren't near; none forgets them.</summary>
    void UpdateModel(IReadOnlyList<EnemyInfo>? enemyList);
}

/// <summary>The player himself, then those near him, friends first, then all others.</summary>
public sealed class PlayersListWindowViewModel(IReadOnlyDictionary<long, IEnemyView> enemies) : IPlayersListWindowViewModel
{
    private readonly List<EnemyInfo> _farEnemies = [];
    private List<Couple<string, object>>? _list;
    private List<EnemyInfo>? _playersList;
    private long _playerId;
    private string _playerName = "";
    private long _skin;

    public EnemyInfo? SelectedPlayer { get; set; }

    public IList<Couple<string, object>> Items => _list ??= [.. (_playersList ?? []).Select(static (player, i) =>
        new Couple<string, object>($"{ColorOf(player)}{(DeviceInfo.IsDebugBuild ? $"{i} " : "")}{player.Name}", player))];

    public void InitializeModel(long playerId, string playerName, long skin) => (_playerId, _playerName, _skin) = (playerId, playerName, skin);

    public void UpdateModel(IReadOnlyList<EnemyInfo>? enemyList)
    {
        if (enemyList == null)
        {
            _farEnemies.Clear();
        }
        else
        {
            // Each batch is sorted by name on its own and appended, so a later batch stands after
            // an earlier one. Players already near are left out.
            _farEnemies.AddRange(enemyList.OrderBy(static enemy => enemy.Name, LangResources.NameOrder)
                .Where(enemy => enemies.Values.All(near => near.Enemy.Id != enemy.Id)));
        }
    }

    public void Reset()
    {
        _list = null;
        _playersList = [new EnemyInfo(_playerId, $"{_playerName} ({LangResources.Common.You})", _skin)];
        // False sorts before true, so the negation puts friends first.
        _playersList.AddRange(enemies.Values.OrderBy(static near => !near.Enemy.IsFriend)
            .ThenBy(static near => near.Enemy.Name, LangResources.NameOrder).Select(static near => near.Enemy.Info));
        foreach (var far in _farEnemies)
        {
            // Checked again here, since a far player may have come near since the update or be in
            // two batches; the entry added first wins.
            if (_playersList.All(player => player.Id != far.Id))
                _playersList.Add(far);
        }
    }

    /// <summary>
    /// The player's own row takes no clicks.
    /// </summary>
    public bool IsValid(object? value) => value is EnemyInfo player && player.Id != _playerId;

    /// <summary>
    /// Looks at the current sources and not at the built rows, so it may be ahead of Items until
    /// the next Reset.
    /// </summary>
    public bool Contains(long key) => enemies.ContainsKey(key) || _farEnemies.Exists(far => far.Id == key);

    /// <summary>
    /// An id that isn't found gives -1, which becomes 0, the player's own row.
    /// </summary>
    public int GetItemIndexById(long id) => Math.Max(0, Items.ToList().FindIndex(item => item.Second is EnemyInfo player && player.Id == id));

    private static string ColorOf(EnemyInfo player) =>
        player.FriendshipStatus == FriendshipStatus.Approved ? "[009900]" : Constants.IsVoxmoorForge ? "[FFFFFF]" : "[000000]";
}
