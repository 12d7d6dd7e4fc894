/*
 * Turns TNT blocks into primed charges and carries out blasts. Explode first tells clients and
 * hurts bodies, then collects the cells that give way, and only afterwards changes the map. Since
 * collecting and breaking are separate passes, each cell is judged against the terrain as it stood
 * before the blast. TNT among the broken cells is primed again, which makes chain reactions.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Craters, and who stood too close.</summary>
internal sealed class Explosions(Room room)
{
    public void Light(BlockPos tnt, Player? lighter)
    {
        // The cell may hold something else by now; then no charge appears.
        if (room.Chunks[tnt].Id != Ids.TNTId)
            return;
        room.Edits.Remove(tnt);
        room.Life.Add(new PrimedTnt(room, Place.On(tnt), lighter));
    }

    public void Explode(Place place, double power, Being? source, Player? lighter = null)
    {
        room.SendToHolders(place.Chunk, new pExplosionEvent { Position = place.ToMessage(), Power = power });
        // As long as the blocks stand, they protect who is behind them.
        HurtBodies(place, power, source, lighter);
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
                    // Each cell draws its own limit, which gives the crater a ragged edge: with
                    // power 4, cells up to 3.1 away are surely in range, those between 3.1 and 4
                    // only sometimes. The cast turns a negative Y into a huge number, so one
                    // comparison covers both ends of the column.
                    if (distance > power - (room.Random.NextDouble() * 0.9) || (uint)at.Y >= Column.Height || !room.MayReach(place.Chunk, at.Chunk))
                        continue;
                    var id = room.Chunks[at].Id;
                    if (id != 0 && !Cells.IsFluid(id) && !Withstands(at) && !IsCovered(at))
                        broken.Add(at);
                }
            }
        }
        // In bulk, so that clients rebuild each chunk only once.
        var chunks = broken.Select(at => at.Chunk).Distinct().ToList();
        foreach (var chunk in chunks)
            room.SendToHolders(chunk, new pBulkBlockUpdatesEvent { ChunkPosition = chunk.ToMessage() });
        // Must come before the bulk break, while the ids still tell which cells are TNT. The
        // lighter is passed on, so a whole chain counts as his.
        foreach (var tnt in broken.Where(at => room.Chunks[at].Id == Ids.TNTId))
        {
            room.Edits.Remove(tnt);
            room.Life.Add(new PrimedTnt(room, Place.On(tnt), lighter, room.Random.Next(10, 30)));
        }
        room.Edits.Break(broken);
        foreach (var chunk in chunks)
            room.SendToHolders(chunk, new pBulkBlockUpdatesEvent { ChunkPosition = chunk.ToMessage(), IsStopped = true });

        // Unknown and unbreakable kinds withstand; a missing resistance counts as 0. Distance
        // makes blocks stronger: with power 4 the limit is 240, so resistance 200 breaks at the
        // centre but holds 4 cells away, where it counts as 400.
        bool Withstands(BlockPos at) => BlockKinds.Find(room.Chunks[at].Id) is not { IsBreakable: true } kind
            || (kind.Resistance ?? 0) * (1 + (Place.On(at).DistanceTo(Place.On(place.Block)) / power)) > 60 * power;

        // By a block that withstands, on the straight way there. An anvil that has fallen onto the charge is none.
        bool IsCovered(BlockPos at)
        {
            var middle = Place.On(at) with { Y = at.Y + 0.5 };
            // Samples lie at most half a block apart: a way of 3 gives six, from 0/6 to 5/6. No
            // distance means no steps, hence no division by zero.
            var steps = (int)Math.Ceiling(place.DistanceTo(middle) * 2);
            for (var step = 0; step < steps; step++)
            {
                var cell = place.Towards(middle, (double)step / steps).Block;
                if (cell != at && cell != place.Block && !Cells.IsOpen(room.Chunks[cell].Id) && Withstands(cell))
                    return true;
            }
            return false;
        }
    }

    private void HurtBodies(Place centre, double power, Being? source, Player? lighter)
    {
        // Loops over copies, as a hurt may remove someone from the collection.
        foreach (var player in room.Players.Values.ToArray())
            player.Vitals.Hurt(Damage(centre, player.Place, 1.5, power), pDamageType.Explosion, source, lighter);
        foreach (var mob in room.Life.Mobs.ToArray())
        {
            if (Damage(centre, mob.Place, mob.Height * 0.85, power) is > 0 and var damage)
                mob.Hurt(damage, pDamageType.Explosion, lighter);
        }
    }

    private int Damage(Place centre, Place feet, double eyes, double power)
    {
        var distance = centre.DistanceTo(feet with { Y = feet.Y + 0.9 });
        // Sand that has fallen onto the charge doesn't muffle it.
        BlockPos? open = Ground.HasRoom(room.Chunks, centre, default) ? null : centre.Block;
        // Falls evenly to nothing at twice the power: with power 4, a body 2 away takes (1 - 2/8)
        // * 24 = 18. A free line to either the eyes or the feet is enough.
        return distance <= power * 2 && (Reaches(eyes) || Reaches(0.1)) ? (int)((1 - (distance / (power * 2))) * power * 6) : 0;

        bool Reaches(double height) => Ground.Reach(room.Chunks, centre, feet with { Y = feet.Y + height }, open) == 1;
    }
}
