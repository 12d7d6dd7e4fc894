/*
 * Base of the mobs: it keeps health, level and driver, leaves type and name to each kind, and
 * builds the label above the head from name and level.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public abstract class MobEntity(IMap map) : LivingMapEntity(map), IMobEntity
{
    /// <summary>For kinds that are hard to hit otherwise.</summary>
    public static readonly Vector3 StandardHitBoxExpansion = new(0.5f, 0, 0.5f);

    public event Action? HealthChanged;

    public int Health { get; private set; }
    public int MaxHealth { get; set; }
    public int Level { get; set; }
    public bool IsPlayingIdle { get; set; }

    /// <summary>The local player steers it.</summary>
    public bool ControlledByPlayer { get; set; }

    /// <summary>0 when nobody steers.</summary>
    public long DriverId { get; set; }

    public virtual bool IsBoss => false;
    public abstract string Name { get; }
    public abstract MobType Type { get; }

    public void SetHealth(int health)
    {
        // The same value again raises no event. MaxHealth has a plain setter, so a change to it
        // alone is only heard of through OnHealthChanged.
        if (health == Health)
            return;
        Health = health;
        OnHealthChanged();
    }

    public void OnHealthChanged() => HealthChanged?.Invoke();

    /// <summary>What stands above its head.</summary>
    public override string ToString() => WithLevel(Name);

    /// <summary>
    /// Level 0 shows the bare name; level 3 adds the localized word and the 3.
    /// </summary>
    protected string WithLevel(string name) => Level == 0 ? name : $"{name} {LangResources.Game.Level} {Level}";
}
