using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

// How a mob's body gets about. It needs room for its whole width.
internal sealed partial class Mob
{
    /// <summary>How near a point counts as reached. In a gate, wide mobs have hardly more play.</summary>
    public const double There = 0.001;

    private const double SoarStep = 0.5;

    /// <summary>How deep it jumps by itself, and falls unhurt.</summary>
    private const double SafeDrop = 3.5;

    private const double ClimbAshore = 1.6;

    /// <summary>The width of who doesn't fit where he is: he gets out again, but through no corner.</summary>
    private const double Squeezed = 0.3;

    /// <summary>Wide mobs draw in their sides where there is no other way.</summary>
    private const double Gate = 1;

    private double _width;
    private double _fallen;

    public double Height => BodySizes.Of((int)Type, IsBaby).Height;

    private double Width => BodySizes.Of((int)Type, IsBaby).Width;

    /// <summary>Tall mobs stoop under doors.</summary>
    public double Headroom => Math.Min(Height, 2);

    public bool IsWide => _width > Gate;

    /// <summary>Makes a wide mob fit through a gate, until its next step at the latest.</summary>
    public void DrawIn(bool state = true) => _width = state ? Math.Min(_width, Gate) : Width;

    /// <summary>One step towards a point, up stairs and down ledges; false when the way is barred.</summary>
    public bool Walk(double x, double z, double speed)
    {
        double dx = x - Place.X, dz = z - Place.Z;
        var distance = Math.Sqrt((dx * dx) + (dz * dz));
        if (distance < There)
            return true;
        Place = Place.Facing(Math.Atan2(dx, dz) * 180 / Math.PI);
        var share = Math.Min(1, speed * Effects.Pace * StepSeconds / distance);
        return Go(dx * share, dz * share);
    }

    public void Push(Place from, double distance)
    {
        // It would go without its rider.
        if (IsSteered)
            return;
        double dx = Place.X - from.X, dz = Place.Z - from.Z;
        var share = distance / Math.Max(0.1, Math.Sqrt((dx * dx) + (dz * dz)));
        Go(dx * share, dz * share, isPushed: true);
    }

    /// <summary>One step up or down towards a height, for mobs that fly.</summary>
    public void Soar(double height)
    {
        var next = Place with { Y = Math.Max(Ground.Below(Room.Chunks, Place, _width), Place.Y + Math.Clamp(height - Place.Y, -SoarStep, SoarStep)) };
        if (next.Y < Place.Y || Ground.HasRoom(Room.Chunks, next, Headroom, _width))
            Place = next;
    }

    /// <summary>Goes as far as there is room, by strides too short to slip through a corner; false when there is none at all.</summary>
    private bool Go(double dx, double dz, bool isPushed = false)
    {
        var strides = (int)Math.Ceiling(Math.Sqrt((dx * dx) + (dz * dz)) / _width);
        for (var i = 0; i < strides; i++)
        {
            if (StepTo(Place, Place.X + (dx / strides), Place.Z + (dz / strides), isPushed) is not { } next)
                return i > 0;
            Place = next with { Y = Math.Max(next.Y, Place.Y) };
        }
        return true;
    }

    /// <summary>Where the mob comes to stand after a step to that point; nothing if it can't or won't go there.</summary>
    public Place? StepTo(Place here, double x, double z, bool isPushed = false)
    {
        var climb = isPushed ? 0.6 : IsInWater(here) ? ClimbAshore : 1.05;
        var reach = here with { X = x, Y = here.Y + climb, Z = z };
        // What wanders about must not make land.
        if (Room.Chunks.Peek(reach.Chunk) == null)
            return null;
        // Its edge may still have hold where its middle is over an abyss.
        var middle = reach with { Y = Kind.Flies ? here.Y : Ground.Below(Room.Chunks, reach, floats: true) };
        var to = reach with { Y = Math.Max(middle.Y, Ground.Below(Room.Chunks, reach, _width)) };
        if (!isPushed && !Dares(here, middle) && !(Hangs(here) && Dares(here, to)))
            return null;
        return Ground.HasRoom(Room.Chunks, to, Headroom, _width) ? to : null;
    }

    /// <summary>A push has left its middle where it wouldn't go by itself. It comes back as long as its edge has hold.</summary>
    private bool Hangs(Place here) => !Dares(here, here with { Y = Ground.Below(Room.Chunks, here, floats: true) });

    /// <summary>Whether it goes there by itself: down into no depth, into no water that it couldn't leave again, and into no fire.</summary>
    private bool Dares(Place here, Place next) =>
        here.Y + _fallen - next.Y <= (IsInWater(next) ? ClimbAshore : SafeDrop)
        && (IsHot(here) || !IsHot(next))
        && (Kind.Temper != Temper.Wild || Room.SpawnZone.Contains(here) || !Room.SpawnZone.Contains(next));

    private bool IsInWater(Place at) => Cells.IsWater(Room.Chunks[at.Block].Id);

    private bool IsHot(Place at) => Cells.Burns(Room.Chunks[at.Block].Id);

    /// <summary>Gravity, and water that carries.</summary>
    private void Sink()
    {
        FindRoom();
        if (IsSteered || IsInWater(Place))
        {
            _fallen = 0;
            if (!IsSteered && IsInWater(Place with { Y = Place.Y + 1 }))
                Place = Place with { Y = Place.Y + 0.35 };
        }
        else if (!Kind.Flies && Ground.Below(Room.Chunks, Place, _width) is var floor && Place.Y - floor > 0.02)
        {
            var next = Math.Max(floor, Place.Y - Math.Sqrt(0.8 + _fallen));
            _fallen += Place.Y - next;
            Place = Place with { Y = next };
        }
        else
        {
            if (_fallen > SafeDrop && !Kind.FallsSoftly)
                Hurt(_fallen - 3, pDamageType.Fall, null);
            _fallen = 0;
        }
    }

    /// <summary>Who hatched, grew up or was walled in where he doesn't fit moves out of the wall, or else can squeeze past it.</summary>
    private void FindRoom()
    {
        _width = Width;
        if (IsSteered)
            return;
        var middle = Place with { X = Math.Floor(Place.X) + 0.5, Z = Math.Floor(Place.Z) + 0.5 };
        foreach (var width in (ReadOnlySpan<double>)[Width, Math.Min(Width, Gate)])
        {
            foreach (var place in (ReadOnlySpan<Place>)[Place, middle])
            {
                if (!Ground.HasRoom(Room.Chunks, place, Headroom, width))
                    continue;
                (Place, _width) = (place, width);
                return;
            }
        }
        _width = Squeezed;
    }
}
