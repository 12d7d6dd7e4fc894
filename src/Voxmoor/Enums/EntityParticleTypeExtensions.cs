using GameEngine.Graphics;
using GameEngine.Particles;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Particles;

namespace Voxmoor.Enums;

public static partial class EntityParticleTypeExtensions
{
    private static readonly Quaternion Up = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2);
    private static readonly Quaternion Down = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);

    /// <summary>Whether the particle is made from a template of its own name.</summary>
    public static bool IsStandard(this EntityParticleType type) => type != EntityParticleType.None;

    /// <summary>How long one play lasts.</summary>
    public static int DurationMs(this EntityParticleType type) => EntityParticles.GetDurationMs(type);

    /// <summary>Places, turns and shapes particles for the creature that they now belong to.</summary>
    public static void Initialize(this EntityParticleType type, IEntityParticleProvider entity, ParticleSystem particleSystem)
    {
        var (width, height) = (entity.ParticlesWidth, entity.ParticlesHeight);
        var place = particleSystem.SceneObject.Transform;
        (place.LocalPosition, place.LocalRotation) = (Vector3.Zero, Up);
        switch (type)
        {
            case EntityParticleType.Fire:
                particleSystem.Shape.Scale = new Vector3(width, width, 0.1f);
                break;
            case EntityParticleType.StatusEffect:
                particleSystem.Shape.Scale = new Vector3(width, width, height);
                particleSystem.StartColor = entity.StatusEffectColor;
                break;
            case EntityParticleType.Breeding:
                place.LocalPosition = new Vector3(0, height / 2, 0);
                break;
            case EntityParticleType.Flight:
                place.LocalRotation = Down;
                break;
            case EntityParticleType.Bubble:
                (place.LocalPosition, place.LocalRotation) = (new Vector3(0, height, 0), Quaternion.Identity);
                break;
            case EntityParticleType.PurpleMagic or EntityParticleType.Grow:
                place.LocalPosition = new Vector3(0, height, 0);
                break;
            case EntityParticleType.Death:
                particleSystem.StartSize = height * 0.3f;
                particleSystem.GetComponent<ParticleRenderer>()?.Properties.SetTexture(ShaderProperty.MainTex, entity.Skin);
                break;
        }
    }
}
