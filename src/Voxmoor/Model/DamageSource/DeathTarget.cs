namespace Voxmoor.Model.DamageSource;

/// <summary>Whose death a sentence is about.</summary>
public enum DeathTarget
{
    Enemy = 0,
    Player = 1,
}
