/*
 * Fills a room with animals and monsters around its players and removes mobs that are too far from
 * them. Tick first removes, then sees to a trader in survival rooms, then tries at most one animal
 * group and one monster for each ready player. Bring picks a random spot and gives up when a
 * condition fails, so a call may add nothing; monsters go on through BringMonster, and both kinds
 * enter the room through TryAdd. Nothing is kept between calls: the limits are counted anew from
 * the room's mobs.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pMapEntityType;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Brings animals to the meadows by day and monsters into the dark, near players but out of their sight.</summary>
internal sealed class Spawner(Room room)
{
    private const int MostAnimals = 14, MostMonsters = 12;

    /// <summary>Animals stay. No more come to a map with so many, so that it has room for monsters and for what players breed.</summary>
    private const int Crowded = 1000;

    /// <summary>
    /// Newcomers appear 20 to 60 blocks away sideways. TooFar must stay well above Far, or Tick
    /// would soon remove them again.
    /// </summary>
    private const double Near = 20, Far = 60, TooFar = 110;

    /// <summary>Players may come to a map of their own at night and with empty hands, and no zone protects them there.</summary>
    private const double NearUnguardedArrival = 45;

    private const int MostLevels = 5, BlocksPerLevel = 120, GiftTicks = 20 * 60 * 10;

    private Random Chance => room.Random;

    private static readonly pStatusEffectType[] Gifts =
        [pStatusEffectType.MovementSpeed, pStatusEffectType.Regeneration, pStatusEffectType.FireResistance, pStatusEffectType.Invisibility];

    public void Tick()
    {
        // A copy, so that removing mobs doesn't disturb the loop. The limits below use it too, so
        // what comes for one player isn't counted for the next until another call.
        var mobs = room.Life.Mobs.ToList();
        foreach (var mob in mobs)
        {
            // Without players the distance counts as 0, so nothing is too far and the mobs stay.
            var nearest = room.Players.Values.Select(player => player.Place.DistanceTo(mob.Place)).DefaultIfEmpty(0).Min();
            var isStray = mob is { Kind.IsOfTheDark: true, Post: null } && room.IsDay && nearest > 28 && Chance.Next(20) == 0;
            if (!mob.IsKept && (nearest > TooFar || isStray))
                room.Life.Remove(mob);
        }
        if (room.Mode is not (pGameMode.Creative or pGameMode.Survival) || room.Record.MobsMode == pMobsMode.MobsDisabled)
            return;
        if (room.Mode == pGameMode.Survival && !room.Life.All.Values.Any(being => being is Trader) && Life.Trader.Near(room, room.SpawnPlace) is { } trader)
            room.Life.Add(trader);
        foreach (var player in room.Players.Values)
        {
            if (!player.IsReady)
                continue;
            var near = mobs.Where(mob => mob.Place.DistanceTo(player.Place) < 80).ToList();
            // The limit is tested before a group comes: with 13 animals near, three more can still
            // make 16.
            if (mobs.Count < Crowded && near.Count(mob => !mob.Kind.IsOfTheDark) < MostAnimals)
                Bring(player, isMonster: false);
            if (room.HasVitals && room.Record.MobsMode == pMobsMode.MobsEnabled && near.Count(mob => mob.Kind.IsOfTheDark) < MostMonsters
                && Chance.Next(3) == 0)
            {
                Bring(player, isMonster: true);
            }
        }
    }

    private void Bring(Player player, bool isMonster)
    {
        var angle = Chance.NextDouble() * Math.Tau;
        var distance = Near + (Chance.NextDouble() * (Far - Near));
        double x = player.Place.X + (Math.Sin(angle) * distance), z = player.Place.Z + (Math.Cos(angle) * distance);
        var chunk = ChunkPos.OfBlock((int)Math.Floor(x), (int)Math.Floor(z));
        // Only on land that the player's client has. Elsewhere the mob wouldn't be seen.
        if (room.Chunks.Peek(chunk) is not { } column || !player.Feed.Holds(chunk))
            return;
        // By day monsters are tried only underground, by night in half of the attempts.
        var deep = isMonster && (room.IsDay || Chance.Next(2) == 0);
        // A cave search starts 8 above the player but no higher than 55: from Y 40 at 48, from Y
        // 70 at 55. Other searches start at the top of the column.
        var start = new Place(x, deep ? Math.Min(player.Place.Y + 8, 55) : Column.Height - 1, z);
        var floor = Ground.Below(room.Chunks, start);
        var place = start with { Y = floor };
        // IsLit may look through 1800 cells, so it comes after the cheaper tests. A deep place
        // that sees the sky is no cave and is refused.
        if (floor < 2 || !IsRoomy(place) || (isMonster && (IsLit(place) || (!deep && room.IsDay))) || (deep && room.SeesSky(place)))
            return;
        var ground = room.Chunks[place.Block.Down].Id;
        if (!isMonster && ground is not (Ids.DirtWithGrassId or Ids.SandId or Ids.SnowId or Ids.SnowBlockId))
            return;
        var biome = (Biome)column.BiomeId;
        var kinds = deep ? Habitats.Caves : isMonster ? Habitats.Monsters(biome) : Habitats.Animals(biome);
        var kind = MobKind.All[kinds[Chance.Next(kinds.Count)]];
        if (isMonster)
        {
            BringMonster(kind, place);
            return;
        }
        // One to three animals in a row, 0.9 apart. Only the place at i = 0 has passed the tests
        // above, so TryAdd checks each.
        for (var i = Chance.Next(3); i >= 0; i--)
            TryAdd(new Mob(room, kind, place with { X = place.X + (i * 0.9) }, isBaby: Chance.Next(8) == 0));
    }

    /// <summary>Each comes where its own body has room, or not at all.</summary>
    private bool TryAdd(Mob mob)
    {
        if (Ground.FloorAt(room.Chunks, mob.Place, mob.Body, Ground.Jump, Ground.Jump) is not { } floor)
            return false;
        // The floor for this body can differ from the one that Bring found, so IsRoomy is asked
        // again at the new height.
        mob.Place = mob.Place with { Y = floor };
        if (!IsRoomy(mob.Place))
            return false;
        room.Life.Add(mob);
        return true;
    }

    /// <summary>A few monsters have a level, the higher the farther from the arrival place, and some of those an effect as well.</summary>
    private void BringMonster(MobKind kind, Place place)
    {
        // Heights are levelled, so depth doesn't count as distance.
        var fromArrival = place.DistanceTo(room.SpawnPlace with { Y = place.Y });
        if (fromArrival < (room.SpawnZone.Exists ? Near : NearUnguardedArrival) || room.SpawnZone.Contains(place))
            return;
        var hasLevel = kind.Temper == Temper.Wild && Chance.Next(7) == 0;
        // At 250 blocks the division gives 2, so the level is 3 or 4; from 480 on it is always 5.
        var level = hasLevel ? Math.Min(MostLevels, Chance.Next(1, 3) + (int)(fromArrival / BlocksPerLevel)) : 0;
        var monster = new Mob(room, kind, place, isBaby: kind.Type == Zombie && Chance.Next(10) == 0, level);
        if (TryAdd(monster) && hasLevel && Chance.Next(2) == 0)
            monster.Effects.Add(Gifts[Chance.Next(Gifts.Length)], 0, GiftTicks);
    }

    private bool IsRoomy(Place place) =>
        room.Chunks[place.Block] is var (id, data) && Cells.IsOpen(id, data) && !Cells.IsFluid(id) && Cells.IsOpen(room.Chunks[place.Block.Up].Id);

    /// <summary>Torches keep monsters away.</summary>
    private bool IsLit(Place place)
    {
        var middle = place.Block;
        for (var dx = -7; dx <= 7; dx++)
        {
            for (var dy = -3; dy <= 4; dy++)
            {
                for (var dz = -7; dz <= 7; dz++)
                {
                    var id = room.Chunks[middle + (dx, dy, dz)].Id;
                    // The size test must come before the lookup, to keep the index inside the
                    // table.
                    if (id != 0 && id < LightTable.Size && LightTable.Glow[id] > 8)
                        return true;
                }
            }
        }

        return false;
    }
}
