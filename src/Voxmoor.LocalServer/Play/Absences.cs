using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;

namespace Voxmoor.LocalServer.Play;

/// <summary>
/// Sessions whose connection broke off without a logout. To everybody else their players are gone at once, but for a while a new
/// connection that knows the session's secret goes on where the old one ended.
/// </summary>
internal sealed class Absences(Realm realm)
{
    private sealed record Absence(Session Session, long Secret, Player? Player, long Until);

    private readonly Dictionary<long, Absence> _byAccount = [];

    public void Begin(Session session)
    {
        if (session.Account is { } account)
            _byAccount[account.Id] = new Absence(session, session.Secret, session.Player, Clock.Now + (realm.Options.AbsenceSeconds * 1000L));
        session.Player?.Room.Withdraw(session.Player);
        session.Player = null;
        session.LogOut(mayReturn: true);
    }

    /// <summary>Hands the broken session over to a new one.</summary>
    /// <param name="player">The player on his map, if he was on one.</param>
    /// <returns>
    /// False when there is no such session, the secret is wrong, its device was signed out, or his map no longer awaits the player:
    /// his client then logs in anew and joins the next round.
    /// </returns>
    public bool TryResume(Session session, Account account, long secret, out Player? player)
    {
        player = null;
        var accountId = account.Id;
        // The client may notice the loss before the server does.
        if (realm.Online.TryGetValue(accountId, out var old) && old != session && old.Secret == secret)
        {
            Begin(old);
            old.Connection.Close();
        }
        if (!_byAccount.TryGetValue(accountId, out var absence) || absence.Secret != secret || !account.KeyHashes.Contains(absence.Session.KeyHash!))
            return false;
        if (absence.Player is { } known && !(known.Room.Games.Awaits(known) && known.Room.Admits(account)))
        {
            End(accountId);
            return false;
        }
        (session.KeyHash, session.GameReward, session.IsAway) = (absence.Session.KeyHash, absence.Session.GameReward, absence.Session.IsAway);
        _byAccount.Remove(accountId);
        player = absence.Player;
        return true;
    }

    /// <summary>Whether a room must stay open for somebody.</summary>
    public bool AnyIn(Room room) => _byAccount.Values.Any(absence => absence.Player?.Room == room);

    /// <summary>The account's broken session can't be restored any more, and its player has left his game.</summary>
    public void End(long accountId)
    {
        if (!_byAccount.Remove(accountId, out var absence))
            return;
        absence.Player?.Room.GiveUp(absence.Player);
        if (realm.Accounts.Find(accountId) is { } account)
            absence.Session.PayReward(account);
    }

    public void EndOverdue() => EndAll(static absence => absence.Until <= Clock.Now);

    public void EndAll() => EndAll(static _ => true);

    public void EndIn(Room room) => EndAll(absence => absence.Player?.Room == room);

    private void EndAll(Func<Absence, bool> isOver)
    {
        foreach (var (id, _) in _byAccount.Where(entry => isOver(entry.Value)).ToList())
            End(id);
    }
}
