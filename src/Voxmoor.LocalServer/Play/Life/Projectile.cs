using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>
/// Something thrown or shot. Its path is one formula that clients compute too, so only start and end are sent.
/// </summary>
internal sealed class Projectile : Being
{
    private const int FlightTicks = 200, RestTicks = 20 * 60;
    private const int Sections = 4;

    /// <summary>The share of a section by which it stops before what it hits, and not in it.</summary>
    private const double Before = 0.02;

    private const double TipStrength = 0.25;
    private const int BurnTicks = 100;

    private readonly Place _from;
    private readonly double _vx, _vy, _vz;
    private readonly long _shooterId;
    private readonly Player? _shooter;
    private readonly Being? _mob;
    private readonly double _damage;
    private readonly int _metadata;
    private readonly bool _isFast;
    private readonly HashSet<object> _pierced = [];
    private int _age;

    /// <summary>How far its thrower's body would have come with it.</summary>
    private Place? _landing;

    public Projectile(Room room, pMapEntityType type, Place from, (double X, double Y, double Z) velocity, Player? shooter, Being? mob,
        double damage, int metadata = 0, bool isFast = false)
        : base(room, type, from)
    {
        _from = from;
        (_vx, _vy, _vz) = velocity;
        _shooter = shooter;
        _mob = mob;
        _shooterId = shooter?.Id ?? mob?.Id ?? 0;
        _damage = damage;
        _metadata = metadata;
        _isFast = isFast;
    }

    /// <summary>Its enchantments work on what is shot with it.</summary>
    public pItem Weapon { get; init; } = new();

    /// <summary>A witch dilutes her potions: with one of her bottles in him a player can still fight or flee.</summary>
    private double SplashStrength => _mob == null ? 0.75 : 0.25;

    /// <summary>How many bodies an arrow flies through.</summary>
    private int PiercingLevel => Weapon.Level(pEnchantment.Piercing);

    /// <summary>An arrow that an enchantment adds to a shot; the shooter didn't pay for it.</summary>
    public bool IsExtra { get; init; }

    public bool IsStuck { get; private set; }

    /// <summary>The item that picking it up gives.</summary>
    public pItemStack Stack => Stacks.Make(Ids.ArrowId, 1, _metadata);

    /// <summary>Only arrows that cost the shooter one, so that they can't be multiplied.</summary>
    public bool IsPickable => IsStuck && Type == pMapEntityType.Arrow && _shooter != null && !IsExtra && Weapon.Level(pEnchantment.Infinity) == 0;

    /// <summary>A mob shoots at a player, a little high so that the fall brings it down on him.</summary>
    public static void Throw(Mob mob, (pMapEntityType Type, int Potion) missile, Player target)
    {
        var from = mob.Place with { Y = mob.Place.Y + (mob.Height * 0.85) };
        double dx = target.Place.X - from.X, dy = target.Place.Y + 1.2 - from.Y, dz = target.Place.Z - from.Z;
        const double speed = 1.6;
        var ticks = Math.Max(1, Math.Sqrt((dx * dx) + (dz * dz)) / speed);
        var velocity = (dx / ticks, (dy / ticks) - (0.5 * Settings.Gravity * ticks), dz / ticks);
        mob.Room.Life.Add(new Projectile(mob.Room, missile.Type, from, velocity, null, mob, mob.Damage, missile.Potion));
    }

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Metadata = _metadata;
        record.ProjectileEntity = new pProjectileEntity
        {
            InitialPosition = _from.ToMessage(),
            InitialVelocity = new pVector { X = (float)_vx, Y = (float)_vy, Z = (float)_vz },
            TicksSinceShot = _age,
            IsStuck = IsStuck,
            ShooterId = _shooterId,
            IsFast = _isFast,
            IsPickable = IsPickable,
            PiercingLevel = PiercingLevel,
            Acceleration = new pVector { Y = Settings.Gravity },
        };
        return record;
    }

    /// <summary>An arrow that sticks in a wall is kept as the item that it is, always in the same record: a new one would have to be saved.</summary>
    public override pMapEntity ToRecord()
    {
        var record = new DroppedItem(Room, Place, Stack).ToRecord();
        record.EntityId = Id;
        return record;
    }

    private Place At(double t) => new(_from.X + (_vx * t), _from.Y + (_vy * t) + (0.5 * Settings.Gravity * t * t), _from.Z + (_vz * t), _from.Yaw, _from.Pitch);

    public override void Tick(int tick)
    {
        _age++;
        if (IsStuck)
        {
            if (_age > RestTicks)
                Room.Life.Remove(this);
            return;
        }
        if (_age > FlightTicks || At(_age).Y < -8 || Room.Chunks.Peek(At(_age).Chunk) == null)
        {
            Room.Life.Remove(this);
            return;
        }
        var last = At(_age - 1);
        for (var section = 1; section <= Sections * 2; section++)
        {
            var here = At(_age - 1 + (section / (Sections * 2.0)));
            var reach = Ground.Reach(Room.Chunks, last, here);
            if (reach < 1)
                here = At(_age - 1 + ((section - 1 + reach - Before) / (Sections * 2.0)));
            last = here;
            if (Type == pMapEntityType.EnderPearl)
                _landing = Ground.Around(Room.Chunks, here, BodySizes.Player) ?? _landing;
            if (Target(here) is { } hit)
            {
                Place = here;
                Hit(hit);
                if (IsGone)
                    return;
            }
            if (reach < 1)
            {
                Land(here);
                return;
            }
        }
        Place = At(_age);
    }

    private object? Target(Place here)
    {
        foreach (var mob in Room.Life.Mobs)
        {
            if (mob != _mob && !mob.IsDead && mob.DriverId != _shooter?.Id && !_pierced.Contains(mob)
                && Touches(here, mob.Place, mob.Height, BodySizes.Of((int)mob.Type, mob.IsBaby).Width, mob.Body.Width))
            {
                return mob;
            }
        }
        foreach (var player in Room.Players.Values)
        {
            if (player != _shooter && player.IsReady && !player.Vitals.IsDead && !_pierced.Contains(player)
                && Touches(here, player.Place, 1.8, 0.6, 0.6))
            {
                return player;
            }
        }
        return null;
    }

    /// <summary>A little beside the body is close enough, but not through a pane between them.</summary>
    /// <param name="room">The width that it has room for: where a wide body has drawn in its sides, its whole width reaches through panes.</param>
    private bool Touches(Place point, Place feet, double height, double width, double room)
    {
        var (reach, half) = ((width / 2) + 0.15, room / 2);
        var nearest = point with
        {
            X = Math.Clamp(point.X, feet.X - half, feet.X + half),
            Y = Math.Clamp(point.Y, feet.Y, feet.Y + height),
            Z = Math.Clamp(point.Z, feet.Z - half, feet.Z + half),
        };
        return Math.Abs(point.X - feet.X) < reach && Math.Abs(point.Z - feet.Z) < reach && Math.Abs(point.Y - nearest.Y) < 0.1
            && Ground.IsInView(Room.Chunks, point, nearest);
    }

    private void Hit(object target)
    {
        _pierced.Add(target);
        if (_pierced.Count > PiercingLevel)
            Room.Life.Remove(this);
        // Its thrower comes to stand before whom it hit.
        if (Type == pMapEntityType.EnderPearl)
        {
            var feet = target is Mob body ? body.Place : ((Player)target).Place;
            _landing = Ground.Around(Room.Chunks, Place with { Y = feet.Y }, BodySizes.Player) ?? _landing;
        }
        if (Burst())
            return;
        var burnTicks = Weapon.Level(pEnchantment.Flame) * BurnTicks;
        if (target is Mob mob)
        {
            if (Type == pMapEntityType.Arrow && _shooter != null)
                Room.Progress.HitWithArrow(_shooter, mob, _from.DistanceTo(mob.Place));
            mob.Ignite(burnTicks);
            mob.Hurt(Math.Max(_damage, 0.01), pDamageType.Shot, _shooter, _mob);
            mob.Effects.Drink(_metadata, TipStrength, _shooter);
            mob.Push(_from, 0.4 + (0.7 * Weapon.Level(pEnchantment.Punch)));
        }
        else if (target is Player player && player.Vitals.Hurt((int)Math.Round(_damage), pDamageType.Shot, _mob, _shooter))
        {
            player.Vitals.Effects.Drink(_metadata, TipStrength, _shooter);
            player.Vitals.Ignite(burnTicks);
        }
    }

    private void Land(Place place)
    {
        Place = place;
        if (Type != pMapEntityType.Arrow)
        {
            Room.Life.Remove(this);
            Burst();
            return;
        }
        IsStuck = true;
        Tell(record => record.ProjectileEntity = Describe().ProjectileEntity);
    }

    /// <summary>Where an animal hatches: not in what its egg has hit, and so not on the other side of it.</summary>
    private Place RoomFor(BodySize body) => (Ground.Around(Room.Chunks, Place, body) ?? Place) with { Pitch = 0 };

    /// <summary>Potions splash, eggs hatch, fire burns. False for what only hits.</summary>
    private bool Burst()
    {
        switch (Type)
        {
            case pMapEntityType.SplashPotion:
                Room.SendToHolders(Place.Chunk, new pSplashEvent { Position = Place.ToMessage(), PotionMetadata = _metadata });
                foreach (var player in Room.Players.Values)
                {
                    if (player.Place.DistanceTo(Place) < 4 && (Room.MayHarm(_shooter, player) || Potion.Of(_metadata) is { IsHarmful: false }))
                        player.Vitals.Effects.Drink(_metadata, SplashStrength, _shooter);
                }
                foreach (var mob in Room.Life.Mobs.Where(mob => mob != _mob && mob.Place.DistanceTo(Place) < 4).ToArray())
                    mob.Effects.Drink(_metadata, SplashStrength, _shooter);
                return true;
            case pMapEntityType.Egg when _metadata != 0 && MobKind.All.TryGetValue((pMapEntityType)_metadata, out var kind):
                // What comes from a bought egg doesn't vanish, unless it is a monster.
                var hatched = new Mob(Room, kind, RoomFor(BodySizes.Of(_metadata)))
                {
                    IsKept = Room.HasVitals && kind.Temper != Temper.Wild,
                    Bringer = _shooter,
                };
                Room.Life.Add(hatched);
                if (kind.Guards && _shooter != null)
                    hatched.BelongTo(_shooter);
                return true;
            case pMapEntityType.Egg when Room.Random.Next(8) == 0:
                Room.Life.Add(new Mob(Room, MobKind.All[pMapEntityType.Chicken], RoomFor(BodySizes.Chick), isBaby: true));
                return true;
            case pMapEntityType.Fireball:
                if (Room.Chunks[Place.Block].Id == 0 && Room.MayReach(_from.Chunk, Place.Chunk) && Room.MayBurn(_shooter, Place.Block))
                    Room.Edits.Set(Place.Block, Ids.FireId);
                return false;
            case pMapEntityType.EnderPearl:
                if (_shooter is { IsGone: false, Vitals.IsDead: false } && _landing is { } feet)
                    Room.Travel.Put(_shooter, _shooter.Upright with { X = feet.X, Y = feet.Y, Z = feet.Z });
                return true;
            default:
                return false;
        }
    }
}
