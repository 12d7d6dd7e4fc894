/*
 * Adds health, level and identity to living entities; health is read-only here and changes through
 * SetHealth.
 */
namespace Voxmoor.Model.Entity;

public interface IMobEntity : ILivingMapEntity
{
    event Action? HealthChanged;

    int Health { get; }
    bool IsBoss { get; }
    bool IsPlayingIdle { get; set; }

    /// <summary>0 for mobs without one.</summary>
    int Level { get; set; }

    int MaxHealth { get; set; }
    string Name { get; }
    MobType Type { get; }

    void SetHealth(int health);
}
