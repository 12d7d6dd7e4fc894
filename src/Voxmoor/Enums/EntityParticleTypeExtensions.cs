namespace Voxmoor.Enums;

public static partial class EntityParticleTypeExtensions
{
    /// <summary>Whether the particle is made from a template of its own name.</summary>
    public static bool IsStandard(this EntityParticleType type) => type != EntityParticleType.None;
}
