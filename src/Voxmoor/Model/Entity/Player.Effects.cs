/*
 * Takes over the server's record of the player and keeps the status effects, which are replaced as
 * a whole whenever a record carries them. Queries look in the StatusEffects dictionary. While
 * there are effects, a handler on the time controller's Tick advances them; it takes itself off on
 * the first tick that finds none. Signals go out once the model has changed.
 */
using Voxmoor.Model.StatusEffects;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Player.Model;

namespace Voxmoor.Model.Entity;

// What the server tells about the player, and what works on it.
public partial class Player
{
    public Dictionary<pStatusEffectType, StatusEffect> StatusEffects { get; } = [];
    /// <summary>
    /// Sorts a new list on each read, and so do the positive and negative views.
    /// </summary>
    public List<StatusEffect> StatusEffectsList => [.. StatusEffects.Values.Order()];
    public IEnumerable<StatusEffect> PositiveEffects => StatusEffectsList.Where(effect => effect.Positive);
    public IEnumerable<StatusEffect> NegativeEffects => StatusEffectsList.Where(effect => !effect.Positive);
    public bool HasAnyStatusEffect => StatusEffects.Count > 0;
    public bool IsFoodPoisoned => HasStatusEffect(pStatusEffectType.Hunger);
    public bool IsPoisoned => HasStatusEffect(pStatusEffectType.Poison);
    public bool IsInventoryProtected => HasStatusEffect(pStatusEffectType.InventoryProtection);

    public bool HasStatusEffect(pStatusEffectType type) => StatusEffects.ContainsKey(type);

    public StatusEffect? Get(pStatusEffectType type) => StatusEffects.GetValueOrDefault(type);

    /// <summary>Takes effects, armour points and the right to respawn; others take the rest of the record.</summary>
    public void Update(pPlayer playerInfo)
    {
        // Parts that the record lacks keep their old values; the signal goes out in any case, with
        // the private chest.
        if (playerInfo.StatusEffects is { } effects)
            UpdateStatusEffects(effects);
        if (playerInfo.HasCanRespawn)
            CanRespawn = playerInfo.CanRespawn;
        if (playerInfo.HasArmorPoints)
            ArmorPoints = playerInfo.ArmorPoints;
        _signals.Publish(new MyPlayerUpdatedSignal(playerInfo.PrivateChest));
    }

    public void UpdateStatusEffectTime()
    {
        foreach (var effect in StatusEffects.Values)
            effect.Tick();
    }

    public void TimeControllerOnTick()
    {
        if (!HasAnyStatusEffect)
            _toolsService.TimeController.Tick -= TimeControllerOnTick;
        UpdateStatusEffectTime();
    }

    private void UpdateStatusEffects(pStatusEffects effects)
    {
        // While effects exist the handler is already on, so it is only added on the way from none
        // to some. Taking it off first is harmless if it is absent, and otherwise keeps effects
        // from ticking twice.
        if (!HasAnyStatusEffect && effects.StatusEffects.Count > 0)
        {
            // The last effects may have gone since the last tick.
            _toolsService.TimeController.Tick -= TimeControllerOnTick;
            _toolsService.TimeController.Tick += TimeControllerOnTick;
        }

        // An empty list ends all effects.
        StatusEffects.Clear();
        foreach (var info in effects.StatusEffects)
        {
            var effect = new StatusEffect(info.Level, info.TicksLeft, info.Type, _toolsService.TimeController.ServerTicks);
            // A type that is listed twice keeps its last entry.
            StatusEffects[info.Type] = effect;
            Loggers.Effects.Info(() => $"UpdateStatusEffect: {effect}");
        }

        Invisibility = HasStatusEffect(pStatusEffectType.Invisibility);
        _signals.Publish(new StatusEffectsUpdatedSignal());
    }
}
