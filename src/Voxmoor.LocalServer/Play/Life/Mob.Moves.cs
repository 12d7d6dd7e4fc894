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

    /// <summary>How high a blow throws it.</summary>
    private const double Throw = 0.6;

    /// <summary>How deep it jumps by itself, and falls unhurt.</summary>
    private const double SafeDrop = 3.5;

    /// <summary>So near the floor it falls no more.</summary>
    private const double Landed = 0.02;

    /// <summary>How high above the floor of the topmost water it gets ashore: there may be snow on the bank, or a leaf on the water.</summary>
    private const double Ashore = 1.6;

    /// <summary>So short that no ditch and no fence is overlooked.</summary>
    private const double Stride = 0.3;

    /// <summary>What fits past an open door in the middle of its cell. Wide mobs draw in their sides where there is no other way.</summary>
    private const double Gate = 0.77;

    private double _width;
    private double _fallen;

    public double Height => BodySizes.Of((int)Type, IsBaby).Height;

    private double Width => BodySizes.Of((int)Type, IsBaby).Width;

    /// <summary>Tall mobs stoop as low as a player is: a carpet in a doorway keeps nobody out.</summary>
    public double Headroom => Math.Min(Height, BodySizes.PlayerHeight);

    public bool IsWide => _width > Gate;

    /// <summary>Makes a wide mob fit through a gate, until its next step at the latest.</summary>
    public void DrawIn(bool state = true) => _width = state ? Math.Min(_width, Gate) : Width;

    /// <summary>What it needs room for.</summary>
    public BodySize Body => new((float)Headroom, (float)_width);

    /// <summary>One step towards a point, up stairs and down ledges; false when the way is barred, and then it stays where it is.</summary>
    /// <param name="least">The share of the step that it must get on, also along what bars it.</param>
    public bool Walk(double x, double z, double speed, double least = 0.5)
    {
        double dx = x - Place.X, dz = z - Place.Z;
        var distance = Math.Sqrt((dx * dx) + (dz * dz));
        if (distance < There)
            return true;
        Place = Place.Facing(Math.Atan2(dx, dz) * 180 / Math.PI);
        var step = Math.Min(distance, speed * Effects.Pace * StepSeconds);
        var from = Place;
        if (!Go(dx * step / distance, dz * step / distance) || from.DistanceTo(Place with { Y = from.Y }) > least * step)
            return true;
        Place = from;
        return false;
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
        if (next.Y < Place.Y || Ground.HasRoom(Room.Chunks, next, Body))
            Place = next;
    }

    /// <summary>Goes as far as there is room and it dares; false when it is over an edge.</summary>
    private bool Go(double dx, double dz, bool isPushed = false)
    {
        var strides = (int)Math.Ceiling(Math.Sqrt((dx * dx) + (dz * dz)) / Stride);
        for (var i = 0; i < strides; i++)
        {
            if (Step(Place, dx / strides, dz / strides, isPushed) is not { } next)
                return true;
            Place = next with { Y = Math.Max(next.Y, Place.Y) };
            // Over an edge it falls first.
            if (!isPushed && !Kind.Flies && !IsInWater(Place) && Place.Y - next.Y > SoarStep)
                return false;
        }
        return true;
    }

    /// <summary>Where the mob comes to stand after a step to that point; nothing if it can't or won't go there.</summary>
    public Place? StepTo(Place here, double x, double z) =>
        Step(here, x - here.X, z - here.Z) is { } to && Math.Abs(to.X - x) < There && Math.Abs(to.Z - z) < There ? to : null;

    /// <summary>Where the mob comes to stand after a step, perhaps along what bars it; nothing if it won't go there.</summary>
    public Place? Step(Place here, double dx, double dz, bool isPushed = false)
    {
        var to = Ground.Move(Room.Chunks, here, dx, dz, Body, isPushed ? Throw : IsInWater(here) ? Ashore : Ground.Jump, Kind.Flies);
        if (Kind.Flies && !isPushed)
            return Dares(here, to) ? to : null;
        // Nobody's middle comes over a fence, nor round its end: many a pen has no posts in its corners. Who is there already gets off.
        if ((IsOverFence(to) || IsOverFence(to with { X = here.X }) || IsOverFence(to with { Z = here.Z })) && !IsOverFence(here))
            return null;
        // Its edge may still have hold where its middle is over an abyss.
        var middle = to with { Y = Ground.Below(Room.Chunks, to, floats: true) };
        to = middle.Y >= to.Y ? middle : to with { Y = Math.Max(middle.Y, Ground.Below(Room.Chunks, to, _width)) };
        // From a ledge near by, its side would come down on the fence.
        if (to.Y < here.Y - Landed && to.Y > middle.Y + Ground.Jump)
            return null;
        return isPushed || Dares(here, middle) || (Hangs(here) && Dares(here, to)) ? to : null;

        bool IsOverFence(Place at) => Ground.IsOverFence(Room.Chunks, at, here);
    }

    /// <summary>A push has left its middle where it wouldn't go by itself. It comes back as long as its edge has hold.</summary>
    private bool Hangs(Place here) => !Dares(here, here with { Y = Ground.Below(Room.Chunks, here, floats: true) });

    /// <summary>Whether it goes there by itself: down into no depth, into no water that it couldn't leave again, and into no fire.</summary>
    private bool Dares(Place here, Place next) =>
        here.Y + _fallen - next.Y <= (IsInWater(next) ? Ashore : SafeDrop)
        && (IsHot(here) || !IsHot(next))
        && (Kind.Temper != Temper.Wild || Room.SpawnZone.Contains(here) || !Room.SpawnZone.Contains(next));

    private bool IsInWater(Place at) => Cells.IsWater(Room.Chunks[at.Block].Id);

    public bool IsHot(Place at) => Cells.Burns(Room.Chunks[at.Block].Id);

    /// <summary>Gravity, and water that carries.</summary>
    private void Sink()
    {
        FindRoom();
        if (IsSteered || IsInWater(Place))
        {
            _fallen = 0;
            if (!IsSteered && IsInWater(Place with { Y = Place.Y + 1 }))
                Soar(Place.Y + 0.35);
        }
        else if (!Kind.Flies && Ground.Below(Room.Chunks, Place, _width) is var floor && Place.Y - floor > Landed)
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

    /// <summary>Who hatched, grew up or was walled in where he doesn't fit comes out beside it, or under a ceiling.</summary>
    private void FindRoom()
    {
        _width = Width;
        if (IsSteered || Ground.HasRoom(Room.Chunks, Place, Body))
            return;
        DrawIn();
        if (Ground.HasRoom(Room.Chunks, Place, Body))
            return;
        // What is laid under its feet, such as a carpet, lifts it.
        Place = Ground.FloorAt(Room.Chunks, Place, Body, SoarStep, 0) is { } floor
            ? Place with { Y = floor }
            : Ground.Around(Room.Chunks, Place, Body)
                ?? Ground.Out(Room.Chunks, Place, Body, at => !Ground.IsOverFence(Room.Chunks, at, Place))
                ?? Place;
    }
}
