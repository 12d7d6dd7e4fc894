/*
 * Lists clan members sorted by name, by role or by who is online. The base class keeps the table,
 * the built rows and the selection, while this class supplies ids, labels and the order.
 * Initialize hands over the table and then sets the sorting type, so the next read of Items sorts
 * anew.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;

namespace Voxmoor.Model.View.Clans;

public class MyClanWindowItemsListViewModel : SelectableListViewModel<User>, IMyClanWindowItemsListViewModel
{
    private ClanMembersSortingType _sortingType;

    public bool Reversed { get; set; }

    public User? SelectedUser
    {
        get => Selected;
        set => Selected = value;
    }

    public ClanMembersSortingType SortingType
    {
        get => _sortingType;
        set
        {
            _sortingType = value;
            Reset();
        }
    }

    public void Initialize(IDictionary<long, User> clanMembers, ClanMembersSortingType sortingType)
    {
        SetSource(clanMembers);
        // Assigned even if the type is the same, because the setter's Reset drops the rows built
        // from the former table, which SetSource leaves in place.
        SortingType = sortingType;
    }

    protected override long IdOf(User row) => row.Id;

    protected override string LabelOf(User row) => row.Nickname;

    /// <summary>
    /// With Reversed false, names ascend but roles descend by their enum value.
    /// </summary>
    protected override IEnumerable<User> Sort(IEnumerable<User> rows) => SortingType switch
    {
        ClanMembersSortingType.Nickname => Order(rows, row => row.Nickname, !Reversed, LangResources.NameOrder),
        ClanMembersSortingType.Online => SortByOnline([.. rows]),
        _ => Order(rows, row => row.ClanRole, Reversed),
    };

    private IEnumerable<User> SortByOnline(User[] rows)
    {
        var online = Order(rows.Where(row => row.IsOnline), row => row.ClanRole, Reversed);
        var others = Order(rows.Where(row => !row.IsOnline), row => row.LastLoginInMilliseconds, Reversed);
        // Reversed swaps the two groups as well as the order inside them: normally online members
        // by descending role come first, then the others from the largest last login down.
        return Reversed ? others.Concat(online) : online.Concat(others);
    }

    private static IEnumerable<User> Order<TKey>(IEnumerable<User> rows, Func<User, TKey> key, bool ascending, IComparer<TKey>? comparer = null) =>
        ascending ? rows.OrderBy(key, comparer) : rows.OrderByDescending(key, comparer);
}
