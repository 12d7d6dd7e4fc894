/*
 * Brings lightning down at random near players and hurts what stands close to it. TryToStrike
 * picks a spot and adds a stroke to the room; the stroke's first Tick does the harm through
 * Strike, and later ones only age it until it removes itself.
 */
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>A stroke of lightning. Whoever stands where it strikes is hurt, but creepers like it.</summary>
internal sealed class Lightning(Room room, Place place) : Being(room, pMapEntityType.Lightning, place)
{
    private const double Reach = 3;
    private const int Damage = 5;
    private const int Far = 48;

    private readonly int _ttl = room.Random.Next(6, 12);
    private int _age;

    /// <summary>Now and then one comes down somewhere around a player.</summary>
    public static void TryToStrike(Room room)
    {
        var players = room.Players.Values.Where(player => player.IsReady).ToList();
        // One call in ten gets past this. The empty list must be ruled out first, as there would
        // be no player to pick.
        if (players.Count == 0 || room.Random.Next(10) != 0)
            return;
        var near = players[room.Random.Next(players.Count)].Place;
        // Next excludes its upper bound, so the offsets run from -48 to 48. The search for ground
        // starts at the top of the column, not at the player's height.
        var sky = near with { X = near.X + room.Random.Next(-Far, Far + 1), Y = Column.Height - 1, Z = near.Z + room.Random.Next(-Far, Far + 1) };
        if (room.Chunks.Peek(sky.Chunk) is { CanPrecipitate: true })
            room.Life.Add(new Lightning(room, sky with { Y = Math.Max(0, Ground.Below(room.Chunks, sky)) }));
    }

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Lightning = new pLightning { StrikesCount = Room.Random.Next(1, 5), Ttl = _ttl };
        return record;
    }

    public override void Tick(int tick)
    {
        // With a _ttl of 6, it strikes on the first tick, at age 0, and goes on the seventh, when
        // _age reaches 7.
        if (_age++ == 0)
            Strike();
        if (_age > _ttl)
            Room.Life.Remove(this);
    }

    private void Strike()
    {
        // Loops over a copy, so a blow or charge may change the room's mobs meanwhile.
        foreach (var mob in Room.Life.Mobs.Where(mob => mob.Place.DistanceTo(Place) < Reach).ToList())
        {
            if (mob.Kind.Explodes)
                mob.Charge();
            else
                mob.Hurt(Damage, pDamageType.LightningDamage, null);
        }
        foreach (var player in Room.Players.Values.Where(player => player.Place.DistanceTo(Place) < Reach).ToList())
            player.Vitals.Hurt(Damage, pDamageType.LightningDamage);
    }
}
