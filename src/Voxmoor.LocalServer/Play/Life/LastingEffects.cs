using Voxmoor.Protocol;
using static Voxmoor.Protocol.pStatusEffectType;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>The status effects on one body, player or mob, and how long each still lasts.</summary>
internal abstract class LastingEffects
{
    private readonly Dictionary<pStatusEffectType, (int Level, int TicksLeft)> _active = [];

    /// <summary>1 without swiftness and slowness.</summary>
    public double Pace => 1 + (0.2 * Level(MovementSpeed)) - (0.15 * Level(Slowness));

    /// <summary>The points that strength adds to a blow, or weakness takes from it.</summary>
    public int Might => (3 * Level(Strength)) - (2 * Level(Weakness));

    public bool Has(pStatusEffectType type) => _active.ContainsKey(type);

    /// <summary>0 without the effect, 1 for its first degree.</summary>
    public int Level(pStatusEffectType type) => _active.TryGetValue(type, out var effect) ? effect.Level + 1 : 0;

    public pStatusEffects ToMessage() => new()
    {
        StatusEffects = { _active.Select(effect => new pStatusEffect { Type = effect.Key, Level = effect.Value.Level, TicksLeft = effect.Value.TicksLeft }) },
    };

    /// <summary>A lesser dose takes nothing away: the stronger effect stays, and of two equally strong ones the longer.</summary>
    public void Add(pStatusEffectType type, int level, int ticks)
    {
        var dose = (level, ticks);
        if (!_active.TryGetValue(type, out var active) || dose.CompareTo(active) > 0)
            _active[type] = dose;
        Tell();
    }

    /// <summary>What a body brings along, before anybody sees it.</summary>
    public void Restore(pStatusEffects? saved)
    {
        foreach (var effect in saved?.StatusEffects ?? [])
            _active[effect.Type] = (effect.Level, effect.TicksLeft);
    }

    public void Remove(pStatusEffectType type)
    {
        if (_active.Remove(type))
            Tell();
    }

    /// <summary>Milk washes everything away, and so does death, but neither takes the protection of things that a player has paid for.</summary>
    public void Clear(pStatusEffectType? except = null)
    {
        foreach (var type in _active.Keys.Where(type => type != except).ToList())
            _active.Remove(type);
        Tell();
    }

    public virtual void Tick(int tick)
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
            Regenerate();
        if (Has(Poison) && tick % (25 >> (Level(Poison) - 1)) == 0)
            SufferPoison();
        if (hasEnded)
            Tell();
    }

    /// <summary>Gives back one point of health.</summary>
    protected abstract void Regenerate();

    /// <summary>Takes one point of health, but never the last.</summary>
    protected abstract void SufferPoison();

    /// <summary>Sends the list of effects to the clients that show the body.</summary>
    protected abstract void Tell();
}
