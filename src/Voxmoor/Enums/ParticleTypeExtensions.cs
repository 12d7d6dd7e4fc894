namespace Voxmoor.Enums;

public static class ParticleTypeExtensions
{
    /// <summary>Whether the particle is made from a template of its own name.</summary>
    public static bool IsStandard(this ParticleType type) => type is not (ParticleType.None or ParticleType.Glyph);
}
