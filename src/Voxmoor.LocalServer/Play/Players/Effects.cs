using Voxmoor.Protocol;
using static Voxmoor.Protocol.pStatusEffectType;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>What potions and food do to a player for a while.</summary>
internal sealed class Effects(Player player)
{
    private const int StrongBit = 32, LongBit = 64;

    private static readonly Dictionary<int, (pStatusEffectType Type, int Seconds)> Potions = new()
    {
        [8193] = (Regeneration, 45),
        [8194] = (MovementSpeed, 180),
        [8195] = (FireResistance, 180),
        [8196] = (Poison, 45),
        [8197] = (InstantHealth, 0),
        [8198] = (NightVision, 180),
        [8200] = (Weakness, 90),
        [8201] = (Strength, 180),
        [8202] = (Slowness, 90),
        [8203] = (JumpBoost, 180),
        [8204] = (InstantDamage, 0),
        [8205] = (WaterBreathing, 180),
        [8206] = (Invisibility, 180),
    };

    private readonly Dictionary<pStatusEffectType, (int Level, int TicksLeft)> _active = [];

    /// <summary>Whether the potion does anything.</summary>
    public static bool Has(int potion) => Potions.ContainsKey(potion & ~(StrongBit | LongBit));

    /// <summary>What the potion takes from a mob.</summary>
    public static int HarmOf(int potion) =>
        !Potions.TryGetValue(potion & ~(StrongBit | LongBit), out var effect) || effect.Type is not (InstantDamage or Poison) ? 0
        : (potion & StrongBit) != 0 ? 12 : 6;

    public bool Has(pStatusEffectType type) => _active.ContainsKey(type);

    /// <summary>0 without the effect, 1 for its first degree.</summary>
    public int Level(pStatusEffectType type) => _active.TryGetValue(type, out var effect) ? effect.Level + 1 : 0;

    public double Speed => 6.28 * (1 + (0.2 * Level(MovementSpeed)) - (0.15 * Level(Slowness)));

    public double JumpHeight => 1 + (0.5 * Level(JumpBoost));

    public pStatusEffects ToMessage() => new()
    {
        StatusEffects = { _active.Select(effect => new pStatusEffect { Type = effect.Key, Level = effect.Value.Level, TicksLeft = effect.Value.TicksLeft }) },
    };

    public void Drink(int potion, double strength = 1)
    {
        if (!player.Room.HasVitals || player.Vitals.IsDead || !Potions.TryGetValue(potion & ~(StrongBit | LongBit), out var effect))
            return;
        var level = (potion & StrongBit) != 0 ? 1 : 0;
        switch (effect.Type)
        {
            case InstantHealth:
                player.Vitals.Heal((int)(4 * (level + 1) * strength));
                return;
            case InstantDamage:
                player.Vitals.Hurt((int)(6 * (level + 1) * strength), pDamageType.Potion);
                return;
        }
        var seconds = effect.Seconds * strength * ((potion & LongBit) != 0 ? 2.6 : level == 1 ? 0.5 : 1);
        Add(effect.Type, level, (int)(seconds * 20));
    }

    public void Add(pStatusEffectType type, int level, int ticks)
    {
        _active[type] = (level, ticks);
        Tell();
    }

    public void Remove(pStatusEffectType type)
    {
        if (_active.Remove(type))
            Tell();
    }

    /// <summary>Milk washes everything away, and so does death.</summary>
    public void Clear()
    {
        _active.Clear();
        Tell();
    }

    public void Tick(int tick)
    {
        if (_active.Count == 0)
            return;
        var hasEnded = false;
        foreach (var (type, (level, left)) in _active.ToArray())
        {
            if (left > 1)
                _active[type] = (level, left - 1);
            else
                hasEnded = _active.Remove(type);
        }
        if (Has(Regeneration) && tick % (50 >> (Level(Regeneration) - 1)) == 0)
            player.Vitals.Heal(1);
        if (Has(Poison) && tick % (25 >> (Level(Poison) - 1)) == 0 && player.Vitals.Health > 1)
            player.Vitals.Hurt(1, pDamageType.Poisoned);
        if (Has(Hunger) && tick % 20 == 0)
            player.Vitals.Tire(0.2);
        if (hasEnded)
            Tell();
    }

    private void Tell()
    {
        player.Vitals.Tell(record =>
        {
            record.StatusEffects = ToMessage();
            record.MovementSpeed = Speed;
            record.MaxJumpHeight = JumpHeight;
            record.Absorption = player.Vitals.Absorption;
        });
        player.Room.SendToOthers(player, new pPlayerUpdatedEvent { Player = new pPlayer { User = new pUser { Id = player.Id }, StatusEffects = ToMessage() } });
    }
}
