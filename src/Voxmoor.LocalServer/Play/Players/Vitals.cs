using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>Health, hunger and breath of one player, and everything that hurts him.</summary>
internal sealed class Vitals
{
    public const int Most = Limits.MaxHealth, MostOxygen = 10;

    /// <summary>Damage that no armour and no potion makes harmless.</summary>
    public const int Deadly = 1000;

    private const int BattleTicks = 100, InvulnerableTicks = 10, FireTicks = 100, AfterglowTicks = 20;

    /// <summary>A crowd of monsters strikes no faster than one of them, so that there is time to flee.</summary>
    private const int CrowdTicks = 20;

    /// <summary>
    /// A blow that leaves this little health starts the heartbeat effect. It lasts long enough to look up what its sign means.
    /// </summary>
    private const int ScaryHealth = 4, HeartbeatTicks = 20 * 15;

    /// <summary>What a client adds up from the steps of a fall is a little more than its height.</summary>
    private const double FallSlack = 0.02;

    private readonly Player _player;
    private double _exhaustion;
    private int _glidedMs;
    private int _burning;
    private int _shieldedUntil, _shieldedFromMobsUntil;
    private double _harmLeft;
    private (Player? By, int Till) _hunt;

    public Vitals(Player player)
    {
        _player = player;
        Effects = new Effects(player);
    }

    public Effects Effects { get; }
    public int Health { get; private set; } = Most;
    public int Food { get; private set; } = Most;
    public int Oxygen { get; private set; } = MostOxygen;
    public int Absorption { get; set; }
    /// <summary>Whether the player may get up where he died: not on the harder map, and not in lava, where he would die again.</summary>
    public bool MayRiseInPlace => !_player.Room.IsPro && !(IsDead && _player.Contacts.InLava);

    public long InBattleTill { get; private set; }

    /// <summary>Only deadly damage gets through, so that nobody falls for ever.</summary>
    public bool IsInvulnerable { get; set; }

    public bool IsDead => _player.Room.HasVitals && Health <= 0;

    public bool IsBurning => _burning > 0;

    public bool IsInBattle => InBattleTill > _player.Room.Clock.Ticks;

    /// <summary>On other maps, who is away is safe. In a round he is a body that stands still, or he would outlive those who play.</summary>
    private bool IsMortal => _player.Room.HasVitals && !IsDead && (_player.CanBeSeen || _player.Room.Games.IsMiniGame);

    public void Restore(pPlayer saved)
    {
        // A player who left while he was dead is still dead.
        Health = Math.Clamp(saved.Health, 0, Most);
        // A dead player's client doesn't tell once more that he lies in lava.
        if (IsDead)
            _player.Contacts.InLava = !saved.CanRespawn;
        Absorption = saved.Absorption;
        Effects.Restore(saved.StatusEffects);
        _burning = saved.IsBurning ? AfterglowTicks : 0;
        Food = saved.HasFoodPoints ? Math.Clamp(saved.FoodPoints, 0, Most) : Most;
    }

    public void Write(pPlayer record)
    {
        record.Health = Health;
        record.FoodPoints = Food;
        record.OxygenPoints = Oxygen;
        record.ArmorPoints = ArmourPoints();
        record.Absorption = Absorption;
        record.MovementSpeed = Effects.Speed;
        record.MaxJumpHeight = Effects.JumpHeight;
        record.HitSpeed = 1;
        record.InBattleTillTick = InBattleTill;
        record.IsBurning = _burning > 0;
        record.CanRespawn = MayRiseInPlace;
        record.StatusEffects = Effects.ToMessage();
    }

    public int ArmourPoints()
    {
        var points = 0;
        for (var slot = Player.HelmetSlot; slot < Player.Slots; slot++)
            points += ItemKinds.Find(_player.Inventory[slot].Item.Type)?.Protection ?? 0;
        return Math.Min(points, 20);
    }

    public void Tell(Action<pPlayer> change)
    {
        var record = new pPlayer();
        change(record);
        _player.Send(new pMyPlayerUpdatedEvent { Player = record });
    }

    /// <summary>A move has told how far the player fell, what touches him and how he got there.</summary>
    public void Moved(Place from, pPlayerMoveAction move)
    {
        if (move.BodyContacts is { } contacts)
            _player.Contacts.MergeFrom(contacts);
        if (!IsMortal)
            return;
        if (move.FallHeight > Settings.SafeFall && move.FallHeight < 300 && !_player.Contacts.InWater && !IsThrownBack(move.Type))
            Hurt((int)Math.Ceiling(move.FallHeight - Settings.SafeFall - FallSlack), pDamageType.Fall);
        var distance = from.DistanceTo(_player.Place);
        _exhaustion += move.Type switch
        {
            pMovementType.Sprinting => distance * 0.1,
            pMovementType.Jumping => 0.05,
            pMovementType.SprintJumping => 0.2,
            pMovementType.Swimming or pMovementType.SprintSwimming => distance * 0.02,
            _ => distance * 0.005,
        };
        if (move.Type == pMovementType.Elytring)
            WearWings(move.Duration);
        if (_player.Place.Y < -20)
            Hurt(Deadly, pDamageType.Fall);
    }

    /// <summary>Whether his head is in a wall. A rider bends it under a low roof.</summary>
    public bool IsWalled => _player.Contacts.Walled
        && (_player.TransportId == 0 || !Ground.HasRoom(_player.Room.Chunks, _player.Place with { Y = _player.Place.Y + 1 }, default));

    /// <summary>Slime is soft for all but those who sneak.</summary>
    private bool IsThrownBack(pMovementType movement)
    {
        var (chunks, place) = (_player.Room.Chunks, _player.Place);
        var floor = Ground.Below(chunks, place, BodySizes.Player.Width);
        // Who is in the air again can be above a fence that stands beside the slime.
        if (place.Y - floor > 0.1)
            floor = Ground.Below(chunks, place);
        return movement != pMovementType.Sneaking && chunks[(place with { Y = floor - 0.1 }).Block].Id == Ids.SlimeBlockId;
    }

    /// <summary>Each second of gliding is one use of the wings.</summary>
    private void WearWings(int milliseconds)
    {
        _glidedMs += Math.Clamp(milliseconds, 0, 1000);
        if (_glidedMs < 1000 || _player.Inventory[Player.ChestSlot].Item.Type != Ids.ElytraId)
            return;
        _glidedMs %= 1000;
        _player.Wear(Player.ChestSlot);
        _player.SendInventory();
    }

    public void Tire(double by) => _exhaustion += by;

    public void Tick(int tick)
    {
        if (!IsMortal)
            return;
        Effects.Tick(tick);
        if (tick % 10 != 0)
            return;
        if (InBattleTill != 0 && !IsInBattle)
            FightTill(0);
        var contacts = _player.Contacts;
        if (contacts.InLava)
            Burn(4, pDamageType.Lava, 150);
        else if (contacts.InFire)
            Burn(1, pDamageType.Fire, FireTicks);
        else if (_burning > 0 && !contacts.InWater)
            Burn(tick % 20 == 0 ? 1 : 0, pDamageType.Fire, _burning - 10);
        else if (_burning > 0)
            Burn(0, pDamageType.Fire, 0);
        if (contacts.TouchesCactus)
            Hurt(1, pDamageType.Cactus);
        if (IsWalled)
            Hurt(1, pDamageType.Walled);
        if (tick % 20 != 0 || IsDead)
            return;
        Breathe(contacts.HeadInWater);
        Digest(tick);
    }

    private void Burn(int damage, pDamageType type, int ticks)
    {
        var wasBurning = _burning > 0;
        _burning = Math.Max(0, ticks);
        if (wasBurning != _burning > 0)
        {
            Tell(record => record.IsBurning = _burning > 0);
            _player.TellOthers(record => record.IsBurning = _burning > 0);
        }
        if (damage > 0 && !Effects.Has(pStatusEffectType.FireResistance))
            Hurt(damage, type);
    }

    /// <summary>Sets the player on fire.</summary>
    public void Ignite(int ticks)
    {
        if (IsMortal && ticks > _burning)
            Burn(0, pDamageType.Fire, ticks);
    }

    private void Breathe(bool isUnderWater)
    {
        var before = Oxygen;
        if (!isUnderWater || Effects.Has(pStatusEffectType.WaterBreathing))
            Oxygen = MostOxygen;
        else if (Oxygen > 0)
            Oxygen -= _player.Room.Random.Next(Enchantments.Worn(_player, pEnchantment.Respiration) + 1) == 0 ? 1 : 0;
        else
            Hurt(2, pDamageType.Drown);
        if (Oxygen != before)
            Tell(record => record.OxygenPoints = Oxygen);
    }

    private void Digest(int tick)
    {
        // Where hunger can't hurt, there may be nothing to eat either.
        if (!_player.Room.Games.PermitsDamage(1))
            _exhaustion = 0;
        if (_exhaustion >= 4)
        {
            _exhaustion -= 4;
            if (Food > 0)
                SetFood(Food - 1);
        }
        if (tick % 80 != 0)
            return;
        if (Food >= 18 && Health < Most)
        {
            Heal(1);
            _exhaustion += 3;
        }
        else if (Food == 0 && Health > 1)
        {
            Hurt(1, pDamageType.Starve);
        }
    }

    private void SetFood(int food)
    {
        Food = Math.Clamp(food, 0, Most);
        Tell(record => record.FoodPoints = Food);
    }

    /// <summary>False when the player isn't hungry.</summary>
    public bool Eat(int points)
    {
        if (!_player.Room.HasVitals || Food >= Most || points <= 0)
            return false;
        SetFood(Food + points);
        return true;
    }

    public void Heal(int points)
    {
        if (!IsMortal || Health >= Most)
            return;
        Health = Math.Min(Most, Health + points);
        if (Health > ScaryHealth)
            Effects.Remove(pStatusEffectType.Heartbeat);
        Tell(record => record.Health = Health);
        _player.TellOthers(record => record.Health = Health);
    }

    public void EnterBattle()
    {
        if (IsMortal)
            FightTill(_player.Room.Clock.Ticks + BattleTicks);
    }

    /// <param name="tick">0 ends the battle: clients wait for that before they trade, feed animals or leave.</param>
    private void FightTill(long tick)
    {
        InBattleTill = tick;
        Tell(record => record.InBattleTillTick = InBattleTill);
        _player.TellOthers(record => record.InBattleTillTick = InBattleTill);
    }

    /// <summary>The door through which all harm comes.</summary>
    /// <param name="attacker">Who struck, shot, threw or lit what hurts. It can be the player himself, who is nobody's enemy for that.</param>
    /// <returns>Whether the harm got through: no rule forbade it, and no shield stopped it.</returns>
    public bool Hurt(int amount, pDamageType type, Being? mob = null, Player? attacker = null)
    {
        var room = _player.Room;
        if (!IsMortal || amount <= 0 || (IsInvulnerable && amount < Deadly) || !room.Games.PermitsDamage(amount))
            return false;
        if (attacker == _player)
            attacker = null;
        if (attacker != null && !room.MayFight(attacker, _player))
            return false;
        var isFight = type is pDamageType.Hit or pDamageType.Shot or pDamageType.Explosion;
        if (isFight)
        {
            var isMobBlow = mob != null && type == pDamageType.Hit;
            if (room.Ticks < (isMobBlow ? Math.Max(_shieldedFromMobsUntil, _shieldedUntil) : _shieldedUntil) || room.SpawnZone.Contains(_player.Place))
                return false;
            _shieldedUntil = room.Ticks + InvulnerableTicks;
            if (isMobBlow)
                _shieldedFromMobsUntil = room.Ticks + CrowdTicks;
        }
        if (mob != null || attacker != null)
            EnterBattle();
        attacker?.Vitals.EnterBattle();
        if (isFight && _player.Gesture == HandGesture.StartShielding && ShieldSlot() is { } shield)
        {
            var blow = Describe(type, mob, attacker);
            blow.IsShielded = true;
            room.SendToHolders(_player.Place.Chunk, blow);
            _player.SendInventory(_player.Wear(shield));
            return false;
        }
        if (attacker != null)
            _hunt = (attacker, room.Ticks + Mob.HuntTicks);

        var points = amount >= Deadly ? Health + Absorption : Whole(Soften(amount, type, mob));
        var absorbed = Math.Min(Absorption, points);
        Absorption -= absorbed;
        Health = Math.Max(0, Health - points + absorbed);
        // A creature's kill is its own. Else it counts for whoever has hurt the player shortly before.
        var killer = Health > 0 || mob is Mob || type == pDamageType.Suicide || room.Ticks > _hunt.Till ? attacker : _hunt.By;
        var message = Describe(type, mob, killer);
        message.IsFatal = Health == 0;
        if (message.IsFatal)
            _player.Belongings.UseCarriedPotion();
        message.DamageAmount = points;
        room.SendToAll(message);
        Tell(record =>
        {
            record.Health = Health;
            record.Absorption = Absorption;
            record.CanRespawn = MayRiseInPlace;
        });
        _player.TellOthers(record => record.Health = Health);
        if (type == pDamageType.Hit)
            Enchantments.Prick(_player, mob, attacker);
        if (Health == 0)
            Die(message, killer);
        else if (Health <= ScaryHealth)
            Effects.Add(pStatusEffectType.Heartbeat, 0, HeartbeatTicks);
        return true;
    }

    /// <summary>What armour, potions and enchantments let pass.</summary>
    private double Soften(int amount, pDamageType type, Being? mob)
    {
        var left = amount * (mob == null ? 1 : _player.Room.Difficulty);
        if (type is pDamageType.Hit or pDamageType.Shot or pDamageType.Explosion)
        {
            left *= Armour.Passing(ArmourPoints());
            WearArmour();
        }
        return left * (1 - (0.2 * Effects.Level(pStatusEffectType.DamageResistance))) * Enchantments.Passing(_player, type);
    }

    /// <summary>Health has whole points only. The rest counts with the next harm, or no protection would help against small ones.</summary>
    private int Whole(double harm)
    {
        _harmLeft += harm;
        var points = (int)_harmLeft;
        _harmLeft -= points;
        return points;
    }

    private pEntityDamagedEvent Describe(pDamageType type, Being? mob, Player? attacker)
    {
        var people = _player.Session.Realm.People;
        var message = new pEntityDamagedEvent
        {
            EntityId = _player.Id,
            DamageType = type,
            Entity = new pEntity { Player = new pPlayer { User = people.Name(_player.Account) } },
        };
        if (attacker != null)
        {
            message.AttackerId = attacker.Id;
            message.Attacker = new pEntity { Player = new pPlayer { User = people.Name(attacker.Account) } };
        }
        else if (mob != null)
        {
            message.AttackerId = mob.Id;
            message.Attacker = new pEntity
            {
                MapEntity = new pMapEntity
                {
                    EntityId = mob.Id,
                    Type = mob.Type,
                    Position = mob.Place.ToMessage(),
                    Name = (mob as Mob)?.Name ?? mob.Type.ToString()
                }
            };
        }
        return message;
    }

    private int? ShieldSlot() =>
        _player.Hand.Holds(Ids.ShieldId) ? _player.HandSlot : _player.Inventory[Player.ShieldSlot].Holds(Ids.ShieldId) ? Player.ShieldSlot : null;

    private void WearArmour()
    {
        for (var slot = Player.HelmetSlot; slot < Player.Slots; slot++)
        {
            if (!_player.Inventory[slot].IsEmpty())
                _player.Wear(slot);
        }
        _player.SendInventory();
    }

    private void Die(pEntityDamagedEvent cause, Player? killer)
    {
        FightTill(0);
        Burn(0, pDamageType.Fire, 0);
        _player.Room.Riding.Dismount(_player);
        if (_player.Room.Games.KeepsScore)
        {
            _player.Account.CountStats(stats =>
            {
                if (killer != null)
                    stats.PvpDeaths++;
                // Giving up is no creature's kill.
                else if (cause.DamageType != pDamageType.Suicide)
                    stats.PveDeaths++;
            });
            _player.Account.ScoreIn(_player.Room.Id).Deaths++;
        }

        if (killer != null)
        {
            killer.Account.CountStats(stats => stats.PvpFrags++);
            killer.Account.ScoreIn(_player.Room.Id).Kills++;
        }
        _player.Belongings.Lose();
        // This effect stays: clients read from it that the dead player's things are safe.
        Effects.Clear(except: _player.Belongings.IsProtected ? pStatusEffectType.InventoryProtection : null);
        _player.Room.Games.Died(_player, cause, killer);
    }

    /// <summary>Back to life with everything full.</summary>
    public void Revive()
    {
        Health = Food = Most;
        Oxygen = MostOxygen;
        Absorption = 0;
        _exhaustion = _harmLeft = 0;
        _hunt = default;
        Effects.Remove(pStatusEffectType.InventoryProtection);
        _player.Belongings.GiveUp();
        _player.Contacts.MergeFrom(new pBodyContacts
        {
            InFire = false,
            InLava = false,
            InWater = false,
            HeadInWater = false,
            Walled = false,
            TouchesCactus = false
        });
    }
}
