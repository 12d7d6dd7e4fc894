/*
 * Carries out commands that spawn mobs and lightning, move the player, and change time, weather or
 * the role in a round. Each method checks its words first and returns false before anything is
 * changed. Spawn and Strike find their place through Ahead, which puts a point before the player
 * onto the ground; Teleport searches a column from the top instead.
 */
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Rounds;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Commands;

/// <summary>Commands about mobs, places, time, weather and the running game.</summary>
internal static class WorldCommands
{
    private const string ChargedCreeper = "chargedcreeper", InvisibleSpider = "invisiblespider";
    private const int Morning = 1000, Midnight = 18000;
    private const double SpawnDistance = 4, StrikeDistance = 8;

    public static bool Spawn(Player player, string[] words)
    {
        // Up to five item numbers may follow the name. 0 passes without a lookup, so a place
        // before the wanted one can be left at 0.
        if (words is not [var name, .. var rest] || ChatCommands.Numbers(rest) is not { Length: <= 5 } gear
            || !gear.All(item => item == 0 || ItemCommands.Exists(item)))
        {
            return false;
        }

        // The two special names stand for a plain kind that is altered after it is added. They
        // match in lower case only, while the kind's own name matches in any case.
        var plainName = name switch { ChargedCreeper => "creeper", InvisibleSpider => "spider", _ => name };
        if (MobKind.All.Values.FirstOrDefault(known => known.Type.ToString().Equals(plainName, StringComparison.OrdinalIgnoreCase)) is not { } kind)
            return false;
        var (room, place) = (player.Room, Ahead(player, SpawnDistance));
        var mob = gear.Length == 0
            ? new Mob(room, kind, place)
            : new Mob(room, kind, place) { Gear = new Gear(new pInventory { ItemStacks = { gear.Select(item => Stacks.Make(item)) } }) };
        room.Life.Add(mob);
        if (name == ChargedCreeper)
            mob.Charge();
        if (name == InvisibleSpider)
            mob.Effects.Add(pStatusEffectType.Invisibility, level: 0, Clock.TicksPerDay);
        return true;
    }

    /// <summary>To the top of the land or water at these block coordinates.</summary>
    public static bool Teleport(Player player, string[] words)
    {
        // Coordinates may be negative, which ChatCommands.Numbers would refuse, so they are parsed
        // here.
        if (words is not [var east, var north] || !int.TryParse(east, out var x) || !int.TryParse(north, out var z))
            return false;
        var (room, at) = (player.Room, new BlockPos(x, Column.Height - 3, z));
        // The chunk is checked before its column is asked for, so coordinates outside the map go
        // no further.
        if (!room.Chunks.Contains(at.Chunk) || player.Vitals.IsDead)
            return false;
        room.Chunks.ColumnAt(at.Chunk);
        // Goes down until the cell below isn't empty, so at ends in the free cell on top: with the
        // highest block at 63 it stops at 64. Water isn't empty either and stops it too. Reaching
        // 0 means that the column holds nothing to stand on.
        while (at.Y > 0 && room.Chunks[at.Down].Id == 0)
            at = at.Down;
        if (at.Y == 0)
            return false;
        room.Travel.Teleport(player, room.StandingRoom.Near(Place.On(at), player.Id));
        return true;
    }

    /// <summary>Clients learn the new time with the answer to their next ping.</summary>
    public static bool SetTime(Player player, string[] words)
    {
        if (words is not ["day" or "night"])
            return false;
        player.Room.Clock.SkipTo(words is ["day"] ? Morning : Midnight);
        return true;
    }

    public static bool SetWeather(Player player, string[] words)
    {
        if (words is not ["clear" or "rain" or "thunder"])
            return false;
        // Only three words get past the check above, so the last arm can mean nothing but thunder.
        player.Room.SetWeather(words[0] switch { "clear" => pWeatherState.Clear, "rain" => pWeatherState.Precipitation, _ => pWeatherState.Thunder });
        return true;
    }

    public static bool Strike(Player player)
    {
        player.Room.Life.Add(new Lightning(player.Room, Ahead(player, StrikeDistance)));
        return true;
    }

    /// <summary>
    /// In any game other than HideAndSeek the pattern fails, and so does the command.
    /// </summary>
    public static bool Volunteer(Player player) => player.Room.Games is HideAndSeek round && round.Volunteer(player);

    /// <summary>On the ground in the direction in which the player looks.</summary>
    private static Place Ahead(Player player, double distance)
    {
        var ahead = player.Place.Ahead(distance);
        // The search starts 3 above the point ahead, so that ground which rises a little before
        // the player is still met from above.
        return ahead with { Y = Ground.Below(player.Room.Chunks, ahead with { Y = ahead.Y + 3 }) };
    }
}
