namespace Voxmoor.Model.DamageSource;

public interface IDamageSource
{
    /// <summary>About another player, whose name takes the place of {0}.</summary>
    string DeathMessage { get; }

    /// <summary>About the local player; the killer's name takes the place of {0}.</summary>
    string PlayerDeadMessage { get; }
}
