using Google.Protobuf;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>How far a client has come; each step includes those before.</summary>
internal enum Stage
{
    Connected,
    SetUp,
    LoggedIn,
    OnMap,
}

/// <summary>One connected client and who he is.</summary>
internal sealed class Session(Realm realm, Connection connection)
{
    public Realm Realm => realm;
    public Connection Connection => connection;

    public bool IsSetUp { get; set; }
    public Account? Account { get; set; }
    public Player? Player { get; set; }
    public long Secret { get; set; }
    public long Since { get; } = Clock.Now;
    public bool HasLoggedIn { get; set; }
    public bool IsAway { get; set; }

    /// <summary>The session before was lost, and couldn't be restored: the client joins the same map again by itself.</summary>
    public bool ComesBack { get; set; }

    public int AccountsMade { get; set; }

    /// <summary>The hash of the key with which the client logged in.</summary>
    public string? KeyHash { get; set; }

    /// <summary>A request waits for a password's hash.</summary>
    public bool IsHashing { get; set; }

    /// <summary>A ping was answered.</summary>
    public bool KnowsTime { get; set; }

    /// <summary>Coins for the last small game, until they are claimed. A result without a reward leaves 0: clients claim that too.</summary>
    public int? GameReward { get; set; }

    /// <summary>Began the last round of hide and seek as a seeker: others come first in the next one.</summary>
    public bool HasJustSought { get; set; }

    public TradeSide? Trade { get; set; }

    public Stage Stage => Player != null ? Stage.OnMap : Account != null ? Stage.LoggedIn : IsSetUp ? Stage.SetUp : Stage.Connected;

    public void Send(IMessage message) => connection.Send(message);

    /// <summary>Sets the client's clock. Only the answer to a ping also corrects it by the time that the message takes.</summary>
    public void TellTime(long pingedAt = 0) =>
        Send(new pPingEvent { ClientTime = pingedAt, ServerTime = Clock.Now, TicksOffset = (Player?.Room.Clock ?? Realm.LatestClock)?.TicksOffset ?? 0 });

    public void LeaveMap()
    {
        if (Player is not { } player)
            return;
        player.Room.Leave(player);
        Player = null;
        Realm.People.PresenceChanged(player.Account);
    }

    /// <summary>Takes the player off his map and tells his client which shared room to join instead.</summary>
    public void SendOn(long sharedRoom) => LeadOut(realm.Rooms.Describe(RoomKind.Shared.First(kind => kind.Id == sharedRoom)));

    /// <summary>Takes the player off his map.</summary>
    /// <param name="next">The room that his client joins instead. Without one he reads that he can't play here any more.</param>
    public void LeadOut(pRoom? next = null)
    {
        LeaveMap();
        Send(new pMapLeftEvent { IsRoomAccessible = next != null, NextRoom = next });
    }

    /// <summary>Ends the session and its connection against the client's will.</summary>
    public void ThrowOut(pRemoteLogoutReason reason)
    {
        LogOut();
        Send(new pRemoteLogoutEvent { Reason = reason });
        connection.CloseSoon();
    }

    /// <param name="mayReturn">The connection broke off, and the reward waits for a while.</param>
    public void LogOut(bool mayReturn = false)
    {
        LeaveMap();
        if (Account is not { } account)
            return;
        Account = null;
        Secret = 0;
        if (!mayReturn)
            PayReward(account);
        if (Realm.Online.GetValueOrDefault(account.Id) == this)
            Realm.Online.Remove(account.Id);
        Realm.People.PresenceChanged(account);
    }

    /// <summary>Also for a player who closes the game while the result is shown.</summary>
    public void PayReward(Account account)
    {
        account.Coins += GameReward ?? 0;
        GameReward = null;
    }
}
