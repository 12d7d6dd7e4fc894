using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>An animal or a monster. It thinks and steps once per move interval; clients fill in between.</summary>
internal sealed partial class Mob : Being
{
    public const int StepTicks = Settings.EntityMovesMs / 50;
    private const double StepSeconds = Settings.EntityMovesMs / 1000.0;
    private const double HealthPerLevel = 0.25;

    /// <summary>How long after a player's blow the mob's death counts as his, also by fire or by a fall.</summary>
    public const int HuntTicks = 200;

    private const int StinglessTicks = 20 * 60;

    /// <summary>The bit of a zombie's colour that gives it a hat.</summary>
    private const int Hat = 32;

    private Random Chance => Room.Random;

    private readonly Mind _mind;
    private int _alightTill;
    private int _looting;
    private (Player? By, int Till) _hunt;

    public Mob(Room room, MobKind kind, Place place, bool isBaby = false, int level = 0) : base(room, kind.Type, place)
    {
        Kind = kind;
        Level = level;
        Health = MaxHealth;
        Gear = new Gear(kind, level, room.Random);
        Effects = new MobEffects(this);
        Color = kind.Type switch
        {
            pMapEntityType.Sheep => Chance.Next(10) switch { 0 => 15, 1 => 7, 2 => 8, 3 => 12, _ => 0 },
            // The higher half marks its coat.
            pMapEntityType.Horse => Chance.Next(7) | (Chance.Next(5) << 4),
            pMapEntityType.Zombie when Chance.Next(4) == 0 => Chance.Next(16) | Hat,
            _ => Chance.Next(16),
        };
        IsBaby = isBaby;
        _width = Width;
        Size = kind.Type == pMapEntityType.Slime ? 1 << Chance.Next(3) : 0;
        _mind = new Mind(this);
    }

    /// <summary>One that was here before the server stopped.</summary>
    public static Mob? Of(Room room, pMapEntity record)
    {
        if (!MobKind.All.TryGetValue(record.Type, out var kind))
            return null;
        var isSlime = record.Type == pMapEntityType.Slime;
        // Pets used to take over how far down their owners looked.
        var mob = new Mob(room, kind, Place.Of(record.Position) with { Pitch = 0 }, isBaby: !isSlime && record.Maturity == 1, record.Level)
        {
            Health = record.Health,
            IsDead = record.Health <= 0,
            Color = record.Color,
            Size = isSlime ? record.Maturity : 0,
            IsSheared = record.IsSheared,
            _growthLeft = record.HasMatureAt ? (int)record.MatureAt : GrowTicks,
            OwnerId = record.OwnerId,
            Follows = record.ShouldFollow,
            HasNectar = record.Metadata == 1,
            // Names used to be kept with all the blanks around them, however many.
            Name = record.HasName ? record.Name.Trim() : null,
            IsKept = true,
            Gear = new Gear(kind.CanBeRidden ? null : record.Inventory),
        };
        mob.Pose = mob.AtEase;
        mob.Post = mob is { OwnerId: not 0, Follows: false } ? Place.Of(record.HomePosition ?? record.Position) : null;
        if (record.IsCharged)
            mob.Charge();
        mob.Effects.Restore(record.StatusEffects);
        for (var slot = 0; kind.CanBeRidden && slot < Math.Min(mob.Load.Size, record.Inventory?.ItemStacks.Count ?? 0); slot++)
            mob.Load[slot] = record.Inventory!.ItemStacks[slot];
        return mob;
    }

    public MobKind Kind { get; }

    /// <summary>0 for ordinary mobs; the others are stronger and show it over their heads.</summary>
    public int Level { get; }

    public Gear Gear { get; init; }
    public MobEffects Effects { get; }
    public double MaxHealth => Math.Round(Kind.Health * (1 + (Level * HealthPerLevel)));
    public int Damage => Kind.Damage == 0 ? 0 : Math.Max(1, Kind.Damage + (Level / 2) + Effects.Might);
    public double Health { get; private set; }
    public int Color { get; private set; }
    public int Size { get; private init; }
    public bool IsBaby { get; private set; }
    public bool IsSheared { get; private set; }
    public long OwnerId { get; private set; }
    public bool Follows { get; private set; }
    public string? Name { get; private set; }
    public bool IsBurning { get; private set; }
    public bool IsDead { get; private set; }

    /// <summary>A creeper that lightning has struck, or a bee without its sting.</summary>
    public bool IsCharged { get; private set; }

    /// <summary>A bee has been to a flower.</summary>
    public bool HasNectar { get; private set; }

    /// <summary>The flower that heals the queen of the bees.</summary>
    public Mob? Healer { get; private set; }

    public Inventory Load { get; } = new(17);

    /// <summary>What its body does until it does something else.</summary>
    public pMobAnimation Pose { get; private set; } = pMobAnimation.NoAnimation;

    /// <summary>Sits where its owner has left it. Guards walk their rounds instead.</summary>
    public bool Stays => OwnerId != 0 && !Follows && !Kind.Guards;

    private pMobAnimation AtEase => Stays ? pMobAnimation.Sitting : pMobAnimation.NoAnimation;

    public bool IsAnimal => Kind.Food.Count > 0;

    /// <summary>Animals, and whoever belongs to a player or carries his things, don't vanish. Where no land is loaded they wait.</summary>
    public bool IsKept
    {
        get => field || IsAnimal || OwnerId != 0 || Name != null || DriverId != 0 || !Load.IsEmpty;
        set;
    }

    public bool IsSaddled => Load[0].Holds(Ids.SaddleId);

    /// <summary>A horse wears its armour beside the saddle.</summary>
    private int ArmourPoints => Gear.ArmourPoints + (ItemKinds.Find(Load[1].Item.Type)?.Protection ?? 0);

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Health = Health;
        record.MaxHealth = MaxHealth;
        record.StatusEffects = Effects.ToMessage();
        record.Color = Color;
        record.IsBurning = IsBurning;
        if (Level > 0)
            record.Level = Level;
        if (Size > 0)
            record.Maturity = Size;
        if (IsBaby)
            record.Maturity = 1;
        if (Type == pMapEntityType.Sheep)
            record.IsSheared = IsSheared;
        if (IsCharged)
            record.IsCharged = true;
        if (HasNectar)
            record.Metadata = 1;
        if (Kind.Food.Count > 0)
            record.IsHungry = IsHungry;
        if (OwnerId != 0)
            record.OwnerId = OwnerId;
        if (Kind.Treat != 0 || OwnerId != 0)
            record.ShouldFollow = Follows;
        if (Name != null)
            record.Name = Name;
        if (Kind.CanBeRidden || Kind.WearsArmour || !Gear.IsEmpty)
            record.Inventory = Outfit();
        if (IsSteered)
            record.DriverId = DriverId;
        if (Pose != pMobAnimation.NoAnimation)
            record.MobAnimation = Pose;
        Remind(record);
        return record;
    }

    /// <summary>An animal's growth is written as the ticks that are left.</summary>
    public override pMapEntity ToRecord()
    {
        var record = Describe();
        record.HomePosition = Post?.ToMessage();
        if (IsBaby || IsSheared)
            record.MatureAt = _growthLeft;
        return record;
    }

    protected override void Remind(pMapEntity record)
    {
        if (Healer != null)
            record.OwnerId = Healer.Id;
    }

    /// <summary>Lightning makes a creeper stronger. A bee stings once, and doesn't live long afterwards.</summary>
    public void Charge()
    {
        IsCharged = true;
        Tell(record => record.IsCharged = true);
        if (Type != pMapEntityType.Bee)
            return;
        Room.After(StinglessTicks, () =>
        {
            if (!IsGone)
                Hurt(Kind.Health, pDamageType.Hit, null);
        });
    }

    public void CarryNectar(bool state)
    {
        HasNectar = state;
        Tell(record => record.Metadata = state ? 1 : 0);
    }

    /// <summary>A magic flower gives its strength to the queen, or stops when there is none to heal.</summary>
    public void HealBy(Mob? flower, double amount)
    {
        if (Healer != flower)
        {
            if (Healer is { IsDead: false, IsGone: false })
                Healer.Show(pMobAnimation.NoAnimation);
            Healer = flower;
            flower?.Show(pMobAnimation.CastSpell1);
            Tell(_ => { });
        }
        if (flower != null)
            Heal(amount);
    }

    public void Heal(double amount)
    {
        if (IsDead || Health >= MaxHealth)
            return;
        Health = Math.Min(MaxHealth, Health + amount);
        Tell(record => record.Health = Health);
    }

    public pInventory Outfit() => Kind.CanBeRidden ? Load.ToMessage() : Gear.ToMessage();

    public void Hold(pItemStack stack)
    {
        Gear.Hold(stack);
        Tell(record => record.Inventory = Outfit());
    }

    public override void Tick(int tick)
    {
        Effects.Tick(tick);
        if (IsDead || (tick + (int)Id) % StepTicks != 0)
            return;
        var isOnLand = Room.Chunks.Peek(Place.Chunk) != null;
        if (Place.Y < -16 || (!isOnLand && !IsKept))
            Room.Life.Remove(this);
        if (IsGone || !isOnLand)
            return;
        Thrive();
        Sink();
        Suffer();
        Room.Switches.Tread(Place.Block);
        // Flowers don't move by themselves.
        if (IsDead || IsSteered || Kind.Speed == 0)
            return;
        if (DriverId == 0)
            _mind.Think();
        // Clients would show a creeper again that has just burst.
        if (!IsGone)
            TellMove();
    }

    /// <summary>Its rider takes it up and down.</summary>
    private bool IsSteered => DriverId != 0 && IsSaddled;

    public void Show(pMobAnimation pose)
    {
        if (Pose == pose)
            return;
        // Clients end one pose before they begin another.
        if (Pose != pMobAnimation.NoAnimation)
            Tell(record => record.MobAnimation = pMobAnimation.NoAnimation);
        Pose = pose;
        if (pose != pMobAnimation.NoAnimation)
            Tell(record => record.MobAnimation = pose);
    }

    public void CalmDown() => Show(AtEase);

    public void Look(Place at) => Place = Place.Facing(Math.Atan2(at.X - Place.X, at.Z - Place.Z) * 180 / Math.PI);

    private void Suffer()
    {
        var (id, _) = Room.Chunks[Place.Block];
        var burns = IsHot(Place) || (Room.Ticks < _alightTill && !Cells.IsWater(id))
            || (Kind.IsUndead && !Gear.CoversHead && Room.IsDay && Room.SeesSky(Place) && !Cells.IsWater(id));
        if (burns != IsBurning)
        {
            IsBurning = burns;
            Tell(record => record.IsBurning = burns);
        }
        if (burns && Room.Ticks / StepTicks % 5 == 0 && !Effects.Has(pStatusEffectType.FireResistance))
            Hurt(Cells.IsLava(id) ? 4 : 1, pDamageType.Fire, null);
    }

    /// <summary>The mob doesn't strike back at its owner, his friends and his clan.</summary>
    public bool Trusts(Player player)
    {
        if (OwnerId == 0)
            return false;
        return player.Id == OwnerId || player.Account.IsFriendOf(OwnerId)
            || (player.Account.ClanId != 0 && player.Account.ClanId == Room.Realm.Accounts.Find(OwnerId)?.ClanId);
    }

    public void Hurt(double amount, pDamageType type, Player? attacker, Being? other = null)
    {
        if (IsDead)
            return;
        if (type is pDamageType.Hit or pDamageType.Shot or pDamageType.Explosion)
            amount *= Armour.Passing(ArmourPoints);
        Health = Math.Max(0, Health - amount);
        IsDead = Health <= 0;
        if (attacker != null)
            _hunt = (attacker, Room.Ticks + HuntTicks);
        _looting = attacker?.Hand.Item.Level(pEnchantment.Looting) ?? 0;
        var message = new pEntityDamagedEvent { EntityId = Id, DamageType = type, DamageAmount = amount, IsFatal = IsDead };
        if (attacker != null)
            message.AttackerId = attacker.Id;
        else if (other != null)
            message.AttackerId = other.Id;
        Room.SendToHolders(Place.Chunk, message);
        Tell(record => record.Health = Health);
        if (!IsDead)
        {
            if (attacker != null)
                _mind.Provoke(attacker);
            _mind.Flinch(type);
            return;
        }
        Room.Riding.Dismount(this);
        Room.After(20, () =>
        {
            DropLoot();
            Room.Life.Remove(this);
        });
        if (_hunt.By is { IsGone: false } hunter && Room.Ticks <= _hunt.Till)
            Room.Progress.Killed(hunter, this);
    }

    public void Ignite(int ticks) => _alightTill = Math.Max(_alightTill, Room.Ticks + ticks);

    public void DropLoot()
    {
        for (var slot = 0; slot < Load.Size; slot++)
            Room.Life.Drop(Load[slot], Place);
        foreach (var stack in Gear.Remains(_looting, Chance))
            Room.Life.Drop(stack, Place with { Y = Place.Y + 0.3 });
        if (IsBaby)
            return;
        foreach (var (item, min, max) in Kind.Drops)
        {
            var count = Chance.Next(min, max + 1 + _looting + (Level / 2));
            if (count > 0 && !(item == Data.Ids.WoolId && IsSheared))
                Room.Life.Drop(Stacks.Make(item, count, item == Data.Ids.WoolId ? Color : 0), Place with { Y = Place.Y + 0.3 });
        }
    }
}
