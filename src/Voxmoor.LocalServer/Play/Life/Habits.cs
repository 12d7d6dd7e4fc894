using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Model.Map.Block.BlocksDataValue;
using static Voxmoor.Protocol.pMapEntityType;
using static Voxmoor.Protocol.pMobAnimation;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>What mobs like to do when nothing happens.</summary>
internal static class Habits
{
    private const int HighestRoost = 6;

    /// <summary>A hive counts its honey in the bits above the two of its direction.</summary>
    private const int HoneyStep = 4;

    /// <summary>Begins one of the mob's habits and answers the pose that shows it.</summary>
    public static pMobAnimation Choose(Mob mob) => mob.Type switch
    {
        _ when mob is { Kind.Rears: true, IsBaby: false } => mob.Room.Random.Next(5) switch { 0 => Jump, < 3 => Eating2, _ => Idle2 },
        _ when mob.Kind.Grazes && mob.Room.Random.Next(2) == 0 => Eating,
        Bee => VisitPlants(mob),
        Bat => Roost(mob),
        Fox => mob.Room.IsDay ? Sleeping : Sitting,
        Panda when mob.Room.Weather != pWeatherState.Clear => Whimper,
        Panda => mob.Room.Random.Next(5) switch { 0 => Sitting, 1 => Sleeping, 2 => Rolling, 3 => Eating2, _ => Sneeze },
        _ => Idle1,
    };

    /// <summary>Bats sleep hanging from the ceiling, if there is one.</summary>
    private static pMobAnimation Roost(Mob bat)
    {
        for (var at = bat.Place.Block.Up; at.Y <= bat.Place.Y + HighestRoost; at = at.Up)
        {
            if (!Cells.IsCube(bat.Room.Chunks[at].Id))
                continue;
            bat.Place = bat.Place with { Y = at.Y - bat.Height };
            return Sleeping;
        }
        return Idle1;
    }

    /// <summary>Bees fetch nectar from flowers; crops grow from it, and hives fill with honey.</summary>
    private static pMobAnimation VisitPlants(Mob bee)
    {
        for (var dx = -3; dx <= 3; dx++)
        {
            for (var dy = -2; dy <= 2; dy++)
            {
                for (var dz = -3; dz <= 3; dz++)
                {
                    if (Visit(bee, bee.Place.Block + (dx, dy, dz)) is not { } pose)
                        continue;
                    bee.CarryNectar(!bee.HasNectar);
                    return pose;
                }
            }
        }

        return Idle1;
    }

    private static pMobAnimation? Visit(Mob bee, BlockPos at)
    {
        // Looking for flowers must not make land, either.
        if (bee.Room.Chunks.Peek(at.Chunk) == null)
            return null;
        var (id, data) = bee.Room.Chunks[at];
        switch (id)
        {
            case Ids.DandelionId or Ids.FlowersId when !bee.HasNectar:
                return Pollinate;
            case Ids.CropsBlockId or Ids.CarrotBlockId or Ids.PotatoBlockId or Ids.BeetrootStemId when bee.HasNectar:
                return bee.Room.Nature.Fertilize(at, id, data) ? Fertilize : null;
            case Ids.BeehiveId or Ids.BeeNestId when bee.HasNectar && data < BeehiveActivated:
                bee.Room.Edits.Set(at, id, data + HoneyStep);
                return BeehiveEnterExit;
            default:
                return null;
        }
    }
}
