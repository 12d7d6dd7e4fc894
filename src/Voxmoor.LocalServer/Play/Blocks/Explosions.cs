using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Craters, and who stood too close.</summary>
internal sealed class Explosions(Room room)
{
    public void Light(BlockPos tnt)
    {
        if (room.Chunks[tnt].Id != Ids.TNTId)
            return;
        room.Edits.Remove(tnt);
        room.Life.Add(new PrimedTnt(room, Place.On(tnt)));
    }

    public void Explode(Place place, double power, Being? source)
    {
        room.SendToHolders(place.Chunk, new pExplosionEvent { Position = place.ToMessage(), Power = power });
        var reach = (int)Math.Ceiling(power);
        var broken = new List<BlockPos>();
        for (var dx = -reach; dx <= reach; dx++)
        {
            for (var dy = -reach; dy <= reach; dy++)
            {
                for (var dz = -reach; dz <= reach; dz++)
                {
                    var at = place.Block + (dx, dy, dz);
                    var distance = Math.Sqrt((dx * dx) + (dy * dy) + (dz * dz));
                    if (distance > power - (room.Random.NextDouble() * 0.9) || (uint)at.Y >= Column.Height || room.SpawnZone.Contains(at.Chunk))
                        continue;
                    var id = room.Chunks[at].Id;
                    if (id == 0 || Cells.IsFluid(id) || BlockKinds.Find(id) is not { IsBreakable: true } kind
                        || (kind.Resistance ?? 0) * (1 + (distance / power)) > 60 * power)
                    {
                        continue;
                    }

                    broken.Add(at);
                }
            }
        }
        // In bulk, so that clients rebuild each chunk only once.
        var chunks = broken.Select(at => at.Chunk).Distinct().ToList();
        foreach (var chunk in chunks)
            room.SendToHolders(chunk, new pBulkBlockUpdatesEvent { ChunkPosition = chunk.ToMessage() });
        foreach (var at in broken)
        {
            var (id, data) = room.Chunks[at];
            if (id == Ids.TNTId)
            {
                room.Edits.Remove(at);
                room.Life.Add(new PrimedTnt(room, Place.On(at), room.Random.Next(10, 30)));
                continue;
            }
            room.Containers.Spill(at);
            if (room.Random.Next(4) == 0)
            {
                foreach (var drop in BlockDrops.Of(id, data, room.Random))
                    room.Life.Drop(Stacks.Make(drop.ItemId, drop.Count, drop.Metadata), Place.On(at));
            }
            room.Edits.Remove(at);
        }
        foreach (var chunk in chunks)
            room.SendToHolders(chunk, new pBulkBlockUpdatesEvent { ChunkPosition = chunk.ToMessage(), IsStopped = true });

        foreach (var player in room.Players.Values.ToArray())
            player.Vitals.Hurt(Damage(place, player.Place, power), pDamageType.Explosion, source);
        foreach (var mob in room.Life.Mobs.ToArray())
        {
            if (Damage(place, mob.Place, power) is > 0 and var damage)
                mob.Hurt(damage, pDamageType.Explosion, null);
        }
    }

    private static int Damage(Place centre, Place body, double power)
    {
        var distance = centre.DistanceTo(body with { Y = body.Y + 0.9 });
        return distance > power * 2 ? 0 : (int)((1 - (distance / (power * 2))) * power * 6);
    }
}
