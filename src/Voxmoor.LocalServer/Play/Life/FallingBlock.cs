using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Sand, gravel or an anvil that has lost its hold, on its way to the next floor.</summary>
internal sealed class FallingBlock(Room room, Place place, int id, int data, Player? cause = null) : Being(room, pMapEntityType.FallingBlock, place)
{
    private const int AnvilDamagePerBlock = 2;
    private const double Width = 0.98;

    private readonly double _startY = place.Y;
    private double _speed;

    public static bool IsLoose(int blockId) => blockId is Ids.SandId or Ids.GravelId or Ids.AnvilId;

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Metadata = id | (data << 16);
        return record;
    }

    public override void Tick(int tick)
    {
        _speed = Math.Min(_speed + 0.08, 1.5);
        var floor = Ground.Below(Room.Chunks, Place, Width);
        Place = Place with { Y = Math.Max(floor, Place.Y - _speed) };
        if (Place.Y > floor)
        {
            if (tick % 4 == 0)
                TellMove();
            return;
        }
        Room.Life.Remove(this);
        if (id == Ids.AnvilId)
            Crush();
        var at = (Place with { Y = Place.Y + 0.01 }).Block;
        if (at.Y >= 0 && Cells.IsReplaceable(Room.Chunks[at].Id))
        {
            Room.Edits.Break([at]);
            Room.Edits.Put(at, id, data, 0);
        }
        else if (at.Y >= 0 && Room.DropsItems)
        {
            Room.Life.Drop(Stacks.Make(id, 1, BlockDrops.VariantOf(id, data)), Place);
        }
    }

    /// <summary>Hurts the players and mobs that stand where the anvil lands. The first block of the fall is harmless.</summary>
    private void Crush()
    {
        var damage = (int)(_startY - Place.Y - 1) * AnvilDamagePerBlock;
        if (damage <= 0)
            return;
        // Of an anvil that an explosion has freed nobody knows whose it was.
        foreach (var player in Room.Players.Values.Where(player => IsUnder(player.Place) && Room.MayBeFought(player)).ToArray())
            player.Vitals.Hurt(damage, pDamageType.Anvil, attacker: cause);
        foreach (var mob in Room.Life.Mobs.Where(mob => IsUnder(mob.Place)).ToArray())
            mob.Hurt(damage, pDamageType.Anvil, null);
    }

    private bool IsUnder(Place feet) => Math.Abs(feet.X - Place.X) < 0.8 && Math.Abs(feet.Z - Place.Z) < 0.8 && Math.Abs(feet.Y - Place.Y) < 1;
}
