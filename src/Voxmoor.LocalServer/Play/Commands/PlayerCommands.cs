/*
 * Changes a player's health, food, effects and coins, and bans or unbans accounts. The commands
 * act on the player who typed them, except Ban, which looks up another account by name. Bless and
 * Status share Grant, which gives each effect the same level and duration. A false result means
 * that the words didn't fit or no suitable account was found.
 */
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pStatusEffectType;

namespace Voxmoor.LocalServer.Play.Commands;

/// <summary>Commands about health, effects, money and bans.</summary>
internal static class PlayerCommands
{
    private const int EffectTicks = 20 * 60 * 3;

    private static readonly pStatusEffectType[] Blessings =
        [Regeneration, DamageResistance, FireResistance, MovementSpeed, Strength, WaterBreathing, NightVision];

    public static bool Protect(Player player, bool isOn)
    {
        player.Vitals.IsInvulnerable = isOn;
        return true;
    }

    public static bool Heal(Player player, string[] words)
    {
        // No words give an empty array, not null, so a bare "heal" falls back to Vitals.Most; a
        // larger number is cut down to it.
        if (ChatCommands.Numbers(words) is not { Length: <= 1 } points)
            return false;
        player.Vitals.Heal(Math.Min(Vitals.Most, points.FirstOrDefault(Vitals.Most)));
        return true;
    }

    public static bool Feed(Player player)
    {
        player.Vitals.Eat(Vitals.Most);
        return true;
    }

    public static bool Bless(Player player)
    {
        player.Vitals.Heal(Vitals.Most);
        player.Vitals.Eat(Vitals.Most);
        Grant(player, Blessings);
        return true;
    }

    public static bool Status(Player player, string[] words)
    {
        // These patterns heed case: "all" is accepted, "ALL" is not.
        switch (words)
        {
            case ["all"]:
                Grant(player, Enum.GetValues<pStatusEffectType>().Except([UnknownStatusEffect, InstantHealth, InstantDamage]));
                return true;
            case ["clear"]:
                player.Vitals.Effects.Clear();
                return true;
            default:
                return false;
        }
    }

    public static bool SetCoins(Player player, string[] words)
    {
        if (ChatCommands.Numbers(words) is not [var coins])
            return false;
        player.Account.Coins = coins;
        player.Room.Realm.People.SendAccount(player.Session);
        return true;
    }

    /// <summary>A banned account is thrown out and can't log in. All that it owns stays.</summary>
    public static bool Ban(Player player, string[] words, bool isBanned)
    {
        var realm = player.Room.Realm;
        // The line was split at spaces, so a name of several words is joined again. Players can't
        // ban their own account.
        if (realm.Accounts.FindByName(string.Join(' ', words)) is not { } account || account == player.Account)
            return false;
        // The mark is set before the player is thrown out, so that a new login already meets the
        // ban.
        account.IsBanned = isBanned;
        if (isBanned)
        {
            realm.Absences.End(account.Id);
            // An account that isn't online has no entry here, and only the mark is left to work.
            realm.Online.GetValueOrDefault(account.Id)?.ThrowOut(pRemoteLogoutReason.UserBanned);
        }
        return true;
    }

    private static void Grant(Player player, IEnumerable<pStatusEffectType> effects)
    {
        // In a room without vitals the loop has nothing to go through, and the callers still
        // return true.
        foreach (var effect in player.Room.HasVitals ? effects : [])
            player.Vitals.Effects.Add(effect, level: 0, EffectTicks);
    }
}
