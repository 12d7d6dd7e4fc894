namespace Voxmoor.Enums;

/// <summary>The particle effects that entities carry.</summary>
[Flags]
public enum EntityParticleType
{
    None = 0,
    Fire = 2,
    StatusEffect = 4,
    Explosion = 8,
    PurpleMagic = 16,
    Breeding = 32,
    EvokerCastSpell = 64,
    FangsMagic = 128,
    Flight = 256,
    Bubble = 512,
    EndermanMagic = 1024,
    Grow = 2048,
    PhantomSmoke = 4096,
    Death = 8192,
    BeePollen = 16384,
}
