/*
 * Gathers identity, clan, friendship and equipment of another player in one mutable object. It is
 * built either from bare identity data or from a player message, whose missing fields fall back to
 * defaults. Sorting goes by name, which is fixed at construction.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Multiplayer;

/// <summary>What the game shows of another player. Its makers and its views share it.</summary>
public sealed class EnemyInfo : IComparable
{
    private const string UnknownName = "John Doe";
    private const int FirstExperiencedLevel = 2;

    /// <summary>
    /// The rest keeps its defaults: alive, no clan, an empty hand and a position with an empty
    /// chunk position.
    /// </summary>
    public EnemyInfo(long id, string name, long skinId)
    {
        Id = id;
        Name = name;
        SkinId = skinId;
    }

    public EnemyInfo(pPlayer player, IItemStackFactory itemStackFactory, FriendshipStatus friendshipStatus)
    {
        // A message without a user is read like an empty one, so the name becomes UnknownName.
        var user = player.User ?? new pUser();
        Id = user.Id;
        Name = user.HasNickname ? user.Nickname : UnknownName;
        SkinId = user.Skin;
        Stats = user.Stats;
        ClanInfo = new ClanInfo(user.Clan);
        ClanRole = user.HasClanRole ? user.ClanRole.ToClanRole() : ClanRole.None;
        FriendshipStatus = friendshipStatus;
        // Missing health counts as alive; only a health that was sent and is 0 or less means dead.
        Alive = !player.HasHealth || player.Health > 0;
        // Level 1 is a newbie, level 2 isn't, and neither is a player whose level is missing.
        IsNewbie = player.HasLevel && player.Level < FirstExperiencedLevel;
        TransportId = player.TransportId;
        if (player.Inventory is { } inventory)
        {
            Armor = inventory.ToArmorList(itemStackFactory);
            // The first stack is taken as the one in hand; without stacks, Item stays
            // ItemStack.Empty.
            if (inventory.ItemStacks.Count > 0)
                Item = itemStackFactory.CreateItemStack(inventory.ItemStacks[0].Item ?? new pItem());
        }

        // Keeps the message's own position object, not a copy; without one the default stays, so
        // MpPosition isn't null.
        if (player.Position != null)
            MpPosition = player.Position;
    }

    public bool Alive { get; } = true;

    /// <summary>Null when nothing is known about it.</summary>
    public List<ItemStack>? Armor { get; set; }

    public ClanInfo ClanInfo { get; set; } = ClanInfo.Empty;
    public FriendshipStatus FriendshipStatus { get; set; }
    public long Id { get; set; }
    public long InBattleLengthTick { get; set; }
    public long InBattleTillTick { get; set; }
    public bool IsClanMate { get; set; }
    public bool IsNewbie { get; set; }
    public bool IsOnline { get; set; }

    /// <summary>In the player's hand.</summary>
    public ItemStack Item { get; set; } = ItemStack.Empty;

    public pMapPosition MpPosition { get; } = new() { ChunkPosition = new pChunkPosition() };
    public string Name { get; }
    public long SkinId { get; set; }
    public pUserStats? Stats { get; set; }

    /// <summary>What the player sits on, whether it is in sight or not; 0 for nothing.</summary>
    public long TransportId { get; set; }

    public ClanRole ClanRole { get; set; }

    public bool IsFriend => FriendshipStatus == FriendshipStatus.Approved;

    public void SetClanInfo(pClan? clan) => ClanInfo = new ClanInfo(clan);

    /// <summary>By name, without regard to case.</summary>
    public int CompareTo(object? obj) => obj switch
    {
        null => 1,
        EnemyInfo other => string.Compare(Name, other.Name, StringComparison.OrdinalIgnoreCase),
        _ => throw new ArgumentException("Object is not PlayerInfo"),
    };
}
