/*
 * Holds one player's data for the card, gathered by the CreateFrom overloads from an enemy on the
 * map, a protocol user or a User. Identity, looks and statistics are fixed at creation, while clan
 * and friendship data can change, since the window's controller writes updates into the same
 * object. GetShortUserInfo turns it back into a User for requests.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game.Windows.UserInfoWindow;

/// <summary>What the card of a player shows.</summary>
public sealed class UserInfoWindowModel
{
    public long Id { get; private init; }
    public string Name { get; private init; } = "";
    public ClanInfo ClanInfo { get; private set; } = ClanInfo.Empty;
    public ClanRole ClanRole { get; set; }
    public long SkinId { get; private init; }
    public FriendshipStatus FriendshipStatus { get; set; }

    /// <summary>None when it isn't known.</summary>
    public IReadOnlyList<ItemStack>? Armor { get; private init; }

    public ItemStack SelectedItem { get; private init; } = ItemStack.Empty;
    public pUserStats? Stats { get; private init; }

    /// <summary>Where the player is; none when it isn't known.</summary>
    public pRoom? Room { get; private init; }

    /// <summary>
    /// The only source with armor and a held item. Room stays null here, so a User made from this
    /// model carries no room.
    /// </summary>
    public static UserInfoWindowModel CreateFrom(EnemyInfo info) => new()
    {
        Id = info.Id,
        Name = info.Name,
        SkinId = info.SkinId,
        FriendshipStatus = info.FriendshipStatus,
        Armor = info.Armor,
        SelectedItem = info.Item,
        Stats = info.Stats,
        ClanInfo = info.ClanInfo,
        ClanRole = info.ClanRole,
    };

    /// <summary>
    /// Armor stays null and the item empty. A user sent without a clan role gets None instead of a
    /// converted default.
    /// </summary>
    public static UserInfoWindowModel CreateFrom(pUser user, FriendshipStatus status) => new()
    {
        Id = user.Id,
        Name = user.Nickname,
        SkinId = user.Skin,
        FriendshipStatus = status,
        Stats = user.Stats,
        ClanInfo = new ClanInfo(user.Clan),
        ClanRole = user.HasClanRole ? user.ClanRole.ToClanRole() : ClanRole.None,
        Room = user.Room,
    };

    public static UserInfoWindowModel CreateFrom(User user, FriendshipStatus status) => new()
    {
        Id = user.Id,
        Name = user.Nickname,
        SkinId = user.Skin,
        FriendshipStatus = status,
        Stats = user.Stats,
        ClanInfo = user.ClanInfo,
        ClanRole = user.ClanRole,
        Room = user.Room,
    };

    /// <summary>For requests about the player.</summary>
    public User GetShortUserInfo()
    {
        // Clan, role and friendship are left out, so receivers of this User mustn't rely on them.
        // The room is set only when it is known.
        var user = new pUser { Id = Id, Nickname = Name, Skin = SkinId, Stats = Stats };
        if (Room != null)
            user.Room = Room;
        return new User(user);
    }

    /// <summary>
    /// Changes the data only; the caller has to refresh the view.
    /// </summary>
    public void SetClanInfo(ClanInfo clanInfo) => ClanInfo = clanInfo;
}
