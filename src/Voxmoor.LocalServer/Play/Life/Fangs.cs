using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Jaws that an evoker calls out of the ground. They snap once.</summary>
internal sealed class Fangs(Mob evoker, Place place) : Being(evoker.Room, pMapEntityType.EvokerFang, place)
{
    private const int BiteAge = 8, EndAge = 18;
    private const double Reach = 0.9;

    private int _age;

    /// <summary>They come up one after another, from the evoker to his enemy and a little beyond.</summary>
    public static void Call(Mob evoker, Place enemy)
    {
        double dx = enemy.X - evoker.Place.X, dz = enemy.Z - evoker.Place.Z;
        var length = Math.Max(0.1, Math.Sqrt((dx * dx) + (dz * dz)));
        for (var i = 1; i < length + 3; i++)
        {
            var place = evoker.Place with { X = evoker.Place.X + (dx / length * i), Z = evoker.Place.Z + (dz / length * i) };
            if (Ground.FloorAt(evoker.Room.Chunks, place, BodySizes.EvokerFangs, 2.05, 3.5) is { } floor)
                evoker.Room.After(i, () => evoker.Room.Life.Add(new Fangs(evoker, place with { Y = floor })));
        }
    }

    public override void Tick(int tick)
    {
        if (++_age == BiteAge)
        {
            foreach (var player in Room.Players.Values.Where(player => player.Place.DistanceTo(Place) < Reach).ToList())
                player.Vitals.Hurt(evoker.Kind.Damage, pDamageType.Hit, evoker);
        }
        if (_age > EndAge)
            Room.Life.Remove(this);
    }
}
