using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Four blocks of iron in the shape of a T come to life when a pumpkin is put on top, and serve their builder.</summary>
internal static class Golems
{
    public static void Wake(Player builder, BlockPos head)
    {
        var room = builder.Room;
        if (room.Chunks[head].Id is not (Ids.PumpkinId or Ids.JackOLanternId))
            return;
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(1, 0), (0, 1)])
        {
            BlockPos[] body = [head.Down, head.Down.Down, head + (x, -1, z), head + (-x, -1, -z)];
            if (Array.Exists(body, at => room.Chunks[at].Id != Ids.IronBlockId || !room.Rents.MayBuild(builder, at.Chunk)))
                continue;
            foreach (var at in body.Append(head))
                room.Edits.Remove(at);
            var golem = new Mob(room, MobKind.All[pMapEntityType.IronGolem], Place.On(head.Down.Down));
            room.Life.Add(golem);
            golem.BelongTo(builder);
            return;
        }
    }
}
