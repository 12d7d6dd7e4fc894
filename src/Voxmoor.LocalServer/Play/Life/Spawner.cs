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
    private const double Near = 20, Far = 60, TooFar = 110;

    private static readonly Random Chance = Random.Shared;

    private static readonly pMapEntityType[] Monsters = [Zombie, Zombie, Zombie, Skeleton, Skeleton, Spider, Spider, Creeper, Creeper, Slime, Witch, Enderman];
    private static readonly pMapEntityType[] Deep = [Zombie, Skeleton, Skeleton, Spider, Creeper, Silverfish, Bat, Bat];

    public void Tick()
    {
        var mobs = room.Life.Mobs.ToList();
        foreach (var mob in mobs)
        {
            var nearest = room.Players.Values.Select(player => player.Place.DistanceTo(mob.Place)).DefaultIfEmpty(0).Min();
            var isStray = mob.Kind.Temper == Temper.Wild && room.IsDay && nearest > 28 && Chance.Next(20) == 0;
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
            if (near.Count(mob => mob.Kind.Temper != Temper.Wild) < MostAnimals)
                Bring(player, isMonster: false);
            if (room.HasVitals && room.Record.MobsMode == pMobsMode.MobsEnabled && near.Count(mob => mob.Kind.Temper == Temper.Wild) < MostMonsters
                && Chance.Next(3) == 0)
                Bring(player, isMonster: true);
        }
    }

    private void Bring(Player player, bool isMonster)
    {
        var angle = Chance.NextDouble() * Math.Tau;
        var distance = Near + (Chance.NextDouble() * (Far - Near));
        double x = player.Place.X + (Math.Sin(angle) * distance), z = player.Place.Z + (Math.Cos(angle) * distance);
        var chunk = ChunkPos.OfBlock((int)Math.Floor(x), (int)Math.Floor(z));
        // Only where somebody holds the land already: nobody would see the rest.
        if (room.Chunks.Peek(chunk) is not { } column || !player.Feed.Holds(chunk))
            return;
        var deep = isMonster && (room.IsDay || Chance.Next(2) == 0);
        var start = new Place(x, deep ? Math.Min(player.Place.Y + 8, 55) : Column.Height - 1, z);
        var floor = Ground.Below(room.Chunks, start);
        var place = start with { Y = floor };
        if (floor < 2 || !IsRoomy(place) || (isMonster && (IsLit(place) || (!deep && room.IsDay))) || (deep && room.SeesSky(place)))
            return;
        var ground = room.Chunks[place.Block.Down].Id;
        if (!isMonster && ground is not (2 or 12 or 78 or 80))
            return;
        var kind = MobKind.All[isMonster ? (deep ? Deep : Monsters)[Chance.Next(deep ? Deep.Length : Monsters.Length)] : Animal((Biome)column.BiomeId)];
        var count = isMonster ? 1 : Chance.Next(1, 4);
        for (var i = 0; i < count; i++)
            room.Life.Add(new Mob(room, kind, place with { X = place.X + (i * 0.9) }, isBaby: !isMonster && kind.Food.Length > 0 && Chance.Next(8) == 0));
    }

    private bool IsRoomy(Place place) =>
        Cells.IsOpen(room.Chunks[place.Block].Id) && !Cells.IsFluid(room.Chunks[place.Block].Id) && Cells.IsOpen(room.Chunks[place.Block.Up].Id);

    /// <summary>Torches keep monsters away.</summary>
    private bool IsLit(Place place)
    {
        var middle = place.Block;
        for (var dx = -7; dx <= 7; dx++)
            for (var dy = -3; dy <= 4; dy++)
                for (var dz = -7; dz <= 7; dz++)
                {
                    var id = room.Chunks[middle + (dx, dy, dz)].Id;
                    if (id != 0 && id < LightTable.Size && LightTable.Glow[id] > 8)
                        return true;
                }
        return false;
    }

    private static pMapEntityType Animal(Biome biome)
    {
        var common = Chance.Next(5) switch { 0 => Pig, 1 => Sheep, 2 => Cow, 3 => Chicken, _ => Sheep };
        var rare = Chance.Next(3) == 0;
        return biome switch
        {
            Biome.Plains => rare ? Chance.Next(3) switch { 0 => Horse, 1 => Donkey, _ => Bee } : common,
            Biome.Forest or Biome.ForestHills => rare ? Chance.Next(3) switch { 0 => Wolf, 1 => Fox, _ => Rabbit } : common,
            Biome.Taiga or Biome.ColdTaiga => Chance.Next(4) switch { 0 => Wolf, 1 => Fox, 2 => Rabbit, _ => Goat },
            Biome.IcePlains => Chance.Next(2) == 0 ? Rabbit : Goat,
            Biome.Desert => Chance.Next(2) == 0 ? Camel : Rabbit,
            Biome.Savanna => Chance.Next(3) switch { 0 => Ostrich, 1 => Horse, _ => Cow },
            Biome.Jungle => Chance.Next(3) switch { 0 => Ocelot, 1 => Panda, _ => Chicken },
            _ => common,
        };
    }
}
