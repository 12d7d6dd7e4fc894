using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>Somebody on a map.</summary>
internal sealed class Player
{
    public const int MainSlots = 36;
    public const int MostHomePoints = 30;
    public const int Slots = MainSlots + Limits.EquipmentSlots;
    public const int ShieldSlot = MainSlots, HelmetSlot = MainSlots + 1, ChestSlot = MainSlots + 2;
    private const int SecondsPerLevel = 600, FirstExperiencedLevel = 2;

    private int _toldLevel;
    private long _countedTill = Clock.Now;

    public Player(Session session, Room room)
    {
        (Session, Account) = (session, session.Account!);
        Room = room;
        Feed = new ChunkFeed(this);
        Vitals = new Vitals(this);
        Belongings = new Belongings(this);
        var saved = room.Games.Load(Account);
        Inventory = Inventory.Of(saved?.Inventory ?? room.FirstInventory(), Slots);
        PrivateChest = Inventory.Of(saved?.PrivateChest, Limits.FreePrivateChestSlots + Account.ChestSlots);
        HandSlot = Math.Clamp(saved?.HandSlot ?? 0, 0, Limits.HotbarSlots - 1);
        HomePoints = saved?.HomePoints ?? new pHomePoints();
        WayPoints = saved?.WayPoints ?? new pWayPoints();
        Place = saved?.Position is { } position ? Place.Of(position) : room.Games.StartPlace(room.Players.Count);
        if (saved == null || !room.Riding.Return(this, saved.TransportId))
            Place = room.StandingRoom.Near(Place, Id);
        // A map that is creative now may have been another when he left it, perhaps dead.
        if (room.HasVitals && saved is { HasHealth: true })
            Vitals.Restore(saved);
        // What had no room comes after the slots.
        foreach (var stack in saved?.Inventory?.ItemStacks.Skip(Slots) ?? [])
            Belongings.Await(stack);
        Belongings.Follow();
    }

    public Session Session { get; private set; }
    public Room Room { get; }
    public ChunkFeed Feed { get; }
    public Vitals Vitals { get; }
    public Belongings Belongings { get; }
    public Account Account { get; }
    public long Id => Account.Id;

    public Place Place { get; set; }

    /// <summary>He glides or swims. Clients then tell how his body lies, and not where he looks.</summary>
    public bool IsLying => Movement is pMovementType.Elytring or pMovementType.Swimming or pMovementType.SprintSwimming;

    /// <summary>The place with a look for who stands there.</summary>
    public Place Upright => IsLying ? Place with { Pitch = 0 } : Place;

    public long MovedAt { get; set; } = Clock.Now;
    public pMovementType Movement { get; set; }
    public long JoinedAt { get; private set; } = Clock.Now;
    public bool IsReady { get; set; }
    public bool IsActive { get; set; }
    public bool IsGone { get; set; }

    public Inventory Inventory { get; }
    public Inventory PrivateChest { get; private set; }
    public int HandSlot { get; set; }
    public HandGesture Gesture { get; set; } = HandGesture.NoGesture;
    public pHomePoints HomePoints { get; set; }
    public pWayPoints WayPoints { get; set; }
    public pBodyContacts Contacts { get; } = new();
    public long TransportId => Room.Riding.MountOf(this)?.Id ?? 0;
    public int HitAt { get; set; } = -100;
    public (Place At, int Tick)? LiesSince { get; set; }

    /// <summary>The tick until which monsters overlook a player who has just respawned or teleported.</summary>
    public int SparedTill { get; set; }

    /// <summary>The container whose window is open.</summary>
    public World.BlockPos? OpenBlock { get; set; }

    public pItemStack Hand => Inventory[HandSlot];

    public bool CanBeSeen => IsReady && !IsGone;

    /// <summary>Dead for the rest of a round: he may fly about and watch, unseen.</summary>
    public bool IsOut => Vitals.IsDead && !Room.Games.PermitsRespawn;

    /// <summary>Whether monsters go for him when they see him.</summary>
    public bool IsPrey => IsReady && IsActive && !Vitals.IsDead && Room.Ticks >= SparedTill && !Room.SpawnZone.Contains(Place);

    /// <summary>In their first ten minutes, players stay out of fights with other players on the maps that have a spawn zone.</summary>
    public bool IsNewbie => Level < FirstExperiencedLevel;

    /// <summary>Since the account's own count of the time played.</summary>
    public int UncountedSeconds => (int)((Clock.Now - _countedTill) / 1000);

    private int Level => (Room.SpawnZone.Exists ? 1 : FirstExperiencedLevel)
        + ((Account.ReadStats().SecondsPlayed + UncountedSeconds) / SecondsPerLevel);

    public void Send(IMessage message) => Session.Send(message);

    /// <summary>
    /// Tells a change to the clients that know this player: to all in a round, else to those that have the land around him. Others
    /// would make a nameless figure of it, and get the whole record when he comes near.
    /// </summary>
    public void TellOthers(Action<pPlayer> change)
    {
        if (!CanBeSeen)
            return;
        var record = new pPlayer { User = new pUser { Id = Id } };
        change(record);
        Room.SendWhere(new pPlayerUpdatedEvent { Player = record },
            other => other != this && other.IsReady && (Room.Games.IsMiniGame || other.Feed.Holds(Place.Chunk)));
    }

    public void TellProgress()
    {
        if (IsReady && _toldLevel != Level)
            TellOthers(record => record.Level = _toldLevel = Level);
        TellOthers(record => record.User.Stats = Session.Realm.People.StatsOf(Account));
    }

    /// <summary>Goes on over a new connection, whose client must be shown everything anew.</summary>
    public void Resume(Session session)
    {
        (Session, IsGone, IsReady, OpenBlock) = (session, false, false, null);
        JoinedAt = _countedTill = Clock.Now;
        Feed.Restart();
    }

    /// <summary>The player goes from the map: whoever trades with him, or has invited him, hears a refusal.</summary>
    public void EndTrades()
    {
        Session.Trade = null;
        foreach (var partner in Room.Players.Values.Where(other => other.Session.Trade?.PartnerId == Id))
        {
            partner.Session.Trade = null;
            partner.Send(new pTradeEvent
            {
                SourcePlayer = new pPlayer { User = Room.Realm.People.Name(Account) },
                Contract = new pTradeContract { PartnerId = Id, PartnerDecision = false },
            });
        }
    }

    /// <summary>Adds coins to the account, with a word about it.</summary>
    public void Reward(int coins)
    {
        Account.Coins += coins;
        if (coins == 0 || IsGone)
            return;
        Room.Realm.People.SendAccount(Session);
        Send(new pTaskRewardedEvent { Amount = coins, TaskType = pPayableTaskType.Minigame });
    }

    /// <summary>Gives the player as much as fits and answers what is left over.</summary>
    /// <param name="slot">Where he had it. If that is free, it returns there.</param>
    public int Give(pItemStack stack, int? slot = null)
    {
        if (slot is not { } own || !Inventory[own].IsEmpty())
            return Inventory.Add(stack, 0, MainSlots);
        Inventory[own] = stack;
        return 0;
    }

    /// <summary>Replaces one item of the stack in the hand, such as an empty bucket with a full one.</summary>
    public void Swap(int item, int metadata = 0)
    {
        if (Room.IsCreative)
            return;
        Inventory.Reduce(HandSlot);
        var result = Stacks.Make(item, 1, metadata);
        if (Hand.IsEmpty())
            Inventory[HandSlot] = result;
        else if (Give(result) > 0)
            Room.Life.Drop(result, Place);
        SendInventory();
    }

    /// <summary>Takes one of the held item if it makes this block; false when it doesn't.</summary>
    public bool SpendBlock(int blockId, int data)
    {
        if (Hand.IsEmpty() || !BlockItems.Places(Hand.Item.Type, Hand.Item.Metadata, blockId, data))
            return false;
        Inventory.Reduce(HandSlot);
        SendInventory();
        return true;
    }

    /// <summary>The player has bought more slots.</summary>
    public void EnlargeChest()
    {
        PrivateChest = Inventory.Of(PrivateChest.ToMessage(), Limits.FreePrivateChestSlots + Account.ChestSlots);
        Vitals.Tell(record => record.PrivateChest = PrivateChest.ToMessage());
    }

    /// <summary>Takes the first arrow, if there is one, and answers what its tip was dipped in.</summary>
    public int TakeArrow()
    {
        for (var slot = 0; slot < MainSlots; slot++)
        {
            if (!Inventory[slot].Holds(Ids.ArrowId))
                continue;
            var potion = Inventory[slot].Item.Metadata;
            Inventory.Reduce(slot);
            return potion;
        }
        return 0;
    }

    /// <summary>One use more; true when the thing broke.</summary>
    public bool Wear(int slot, int uses = 1)
    {
        var stack = Inventory[slot];
        var durability = ItemKinds.Find(stack.Item.Type)?.Durability ?? 0;
        if (stack.IsEmpty() || durability == 0 || !Room.HasVitals)
            return false;
        // Wings don't break, so that they can be repaired.
        if (stack.Item.Type == Ids.ElytraId && stack.Item.Metadata + uses >= durability)
            return false;
        var unbreaking = stack.Item.Level(pEnchantment.Unbreaking);
        if (unbreaking > 0 && Room.Random.Next(unbreaking + 1) > 0)
            return false;
        // Only one of a stack is in use.
        var (worn, others) = (stack.Of(1), stack.Of(stack.Size - 1));
        worn.Item.Metadata += uses;
        if (worn.Item.Metadata >= durability)
        {
            Inventory[slot] = others;
            return true;
        }
        Inventory[slot] = worn;
        Room.Life.Drop(others.Of(Give(others)), Place);
        return false;
    }

    public void WearHand(int uses = 1) => SendInventory(Wear(HandSlot, uses));

    /// <summary>Tells the client which slots changed since the last time.</summary>
    public void SendInventory(bool hasBroken = false)
    {
        if (Inventory.Changed.Count == 0 && !hasBroken)
            return;
        var update = new pInventoryUpdatedEvent { BreakingHappened = hasBroken };
        foreach (var slot in Inventory.Changed)
        {
            update.Slot.Add(slot);
            update.ItemStack.Add(Inventory[slot].Clone());
        }
        var isVisible = Inventory.Changed.Any(slot => slot == HandSlot || slot >= MainSlots);
        var isArmour = Inventory.Changed.Any(slot => slot >= HelmetSlot);
        Inventory.Changed.Clear();
        Send(update);
        foreach (var stack in update.ItemStack.Where(stack => !stack.IsEmpty()))
            Room.Progress.Received(this, stack.Item);
        if (isArmour && Room.HasVitals)
            Vitals.Tell(record => record.ArmorPoints = Vitals.ArmourPoints());
        if (isVisible)
            TellOthers(record => record.Inventory = Outfit());
    }

    /// <summary>What others see: the held item, then shield and armour.</summary>
    public pInventory Outfit()
    {
        var outfit = new pInventory { ItemStacks = { Hand.Clone() } };
        for (var slot = ShieldSlot; slot < Slots; slot++)
            outfit.ItemStacks.Add(Inventory[slot].Clone());
        return outfit;
    }

    /// <summary>The record by which others first see this player.</summary>
    public pPlayer ToOthers() => new()
    {
        User = Session.Realm.People.Describe(Account),
        Position = Place.ToMessage(),
        Inventory = Outfit(),
        Health = Vitals.Health,
        Level = Level,
        StatusEffects = Vitals.Effects.ToMessage(),
        IsBurning = Vitals.IsBurning,
        Gesture = Gesture,
        TransportId = TransportId,
        InBattleTillTick = Vitals.InBattleTill,
    };

    /// <summary>The player's own record, as it is sent at the join and kept between visits.</summary>
    public pPlayer ToSelf()
    {
        var record = new pPlayer
        {
            Position = Upright.ToMessage(),
            Inventory = Inventory.ToMessage(),
            HandSlot = HandSlot,
            HomePoints = HomePoints.Clone(),
            WayPoints = WayPoints.Clone(),
            PrivateChest = PrivateChest.ToMessage(),
            MaxJumpHeight = 1,
            TransportId = TransportId,
        };
        if (Room.HasVitals)
            Vitals.Write(record);
        return record;
    }

    public void Save()
    {
        var seconds = UncountedSeconds;
        Account.CountStats(stats => stats.SecondsPlayed += seconds);
        _countedTill += seconds * 1000L;
        Room.Games.Save(this);
    }
}
