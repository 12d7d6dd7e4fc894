/*
 * Plays a burst of food crumbs at a target transform, with the particles textured from the eaten
 * item's own picture. Initialize attaches, colours and starts the effect; Release destroys the
 * scene object, so the instance cannot be used again.
 */
using GameEngine.Particles;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Particles;

public class EntityFoodParticles : TestableComponent, IEntityFoodParticles
{
    private const float Inset = 0.01f;
    private const float Smaller = 0.03f;

    [Specify] private readonly ParticleSystem _particleSystem = null!;
    [Specify] private readonly ParticleRenderer _renderer = null!;

    public EntityFoodParticles([Resource("Particles/Entity/Food")] TestableSceneObject obj, IMaterialResources materials) : base(obj) =>
        _renderer.SharedMaterial = materials.EatingParticlesMaterial;

    public void Initialize(ITransform targetTransform, ItemStack foodItemStack, Color particlesLight, Vector3 localOffset)
    {
        Obj.Transform.Parent = targetTransform;
        // Set after the parent, because these values are relative to it.
        Obj.Transform.LocalPosition = localOffset;
        Obj.Transform.LocalRotation = Rotations.FromEuler(-36, -131, 116);
        Obj.Transform.LocalScale = Vector3.One;
        _particleSystem.StartColor = particlesLight;
        // The inside of the picture: its rim is clear.
        var face = foodItemStack.Item.GetFace(foodItemStack.Metadata, foodItemStack.RGB);
        // The vector holds scale, then offset. A face at X 0.5 with width 0.0625 gives offset 0.51
        // and scale 0.0325, so 0.51 to 0.5425 is drawn. Max stops a face narrower than 0.03 from
        // giving a negative scale.
        _renderer.Properties.SetVector("_MainTex_ST",
            new Vector4(MathF.Max(0, face.Width - Smaller), MathF.Max(0, face.Height - Smaller), face.X + Inset, face.Y + Inset));
        _particleSystem.Play();
    }

    public IList<IReleasable> Release()
    {
        Obj.Destroy();
        return [];
    }
}
