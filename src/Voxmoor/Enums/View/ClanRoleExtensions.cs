/*
 * Maps clan ranks between game and server name by name, so the two enums may be numbered
 * differently. Soldier, Officer and Leader survive a round trip; any other value is logged and
 * replaced.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums.View;

/// <summary>The server knows two ranks more, which the game doesn't use.</summary>
public static class ClanRoleExtensions
{
    public static pClanRole ToProtoClanRole(this ClanRole role)
    {
        switch (role)
        {
            case ClanRole.Soldier:
                return pClanRole.Soldier;
            case ClanRole.Officer:
                return pClanRole.Officer;
            case ClanRole.Leader:
                return pClanRole.Leader;
            // None lands here as well: it is logged and becomes Soldier, so it doesn't come back
            // as None after a round trip.
            default:
                Log.Error("ToProtoClanRole", new ArgumentOutOfRangeException(nameof(role), role, "Unable to convert ClanRole to pClanRole"));
                return pClanRole.Soldier;
        }
    }

    public static ClanRole ToClanRole(this pClanRole role)
    {
        switch (role)
        {
            case pClanRole.Soldier:
                return ClanRole.Soldier;
            case pClanRole.Officer:
                return ClanRole.Officer;
            case pClanRole.Leader:
                return ClanRole.Leader;
            // The server's further ranks end here and become None, which can't be told from having
            // no rank.
            default:
                Log.Error("ToClanRole", new ArgumentOutOfRangeException(nameof(role), role, "Unable to convert pClanRole to ClanRole"));
                return ClanRole.None;
        }
    }
}
