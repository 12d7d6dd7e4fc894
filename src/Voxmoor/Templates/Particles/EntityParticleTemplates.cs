/*
 * Makes the particle objects that creatures give off, with one template method for each path. All
 * of them except Food go through Make, which looks up the recipe of a type, has Emitters.Add put a
 * renderer and a system on a new object, and then copies the recipe into the system. A new effect
 * of this kind takes an enum value, a recipe and a template method. Food sets up its system by
 * itself and waits to be started.
 */
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.Particles;

/// <summary>What creatures give off. Each is turned and sized for its creature when it is used; forward is then upwards.</summary>
internal static class EntityParticleTemplates
{
    /// <summary>
    /// The age is a share of the life, from 0 to 1. Squaring it keeps particles visible for long
    /// and lets them vanish quickly at the end: at half their life they still have 0.75 of their
    /// alpha.
    /// </summary>
    private static readonly Func<float, Color> Fade = age => new Color(1, 1, 1, 1 - age * age);
    private static readonly Color Purple = new(0.78f, 0.38f, 1);

    /// <summary>
    /// One line for each type: picture, whether it glows, how many a second or at once, their size, life in seconds, speed,
    /// gravity, where they begin, the colour, and how long it lasts (0: as long as its creature wants it).
    /// </summary>
    private static readonly Dictionary<EntityParticleType, Recipe> Recipes = new()
    {
        [EntityParticleType.Fire] = new("Flame", false, 26, 0.4f, 0.7f, 1.5f, 0, EmissionKind.Box, 1, Color.White, 0),
        [EntityParticleType.StatusEffect] = new("Magic", false, 9, 0.15f, 1.1f, 0.35f, 0, EmissionKind.Box, 1, Color.White, 0),
        [EntityParticleType.Explosion] = new("Explosion", false, -12, 2.2f, 0.7f, 0.6f, 0, EmissionKind.Sphere, 1.1f, Color.White, 1),
        [EntityParticleType.PurpleMagic] = new("Magic", true, 24, 0.17f, 1, 0.5f, 0, EmissionKind.Sphere, 0.6f, Purple, 1.5f),
        [EntityParticleType.Breeding] = new("Heart", false, 5, 0.26f, 1.2f, 0.7f, 0, EmissionKind.Sphere, 0.6f, Color.White, 0),
        [EntityParticleType.EvokerCastSpell] = new("Magic", true, 30, 0.18f, 1.1f, 0.9f, 0, EmissionKind.Cone, 0.45f, new Color(0.9f, 0.8f, 0.45f), 2),
        [EntityParticleType.FangsMagic] = new("Glint", true, 26, 0.16f, 0.8f, 1.1f, 0, EmissionKind.Cone, 0.4f, new Color(0.72f, 0.78f, 0.95f), 1.2f),
        [EntityParticleType.Flight] = new("Puff", false, 14, 0.24f, 0.8f, 1.2f, 0, EmissionKind.Cone, 0.2f, new Color(1, 1, 1, 0.75f), 0),
        [EntityParticleType.Bubble] = new("Bubble", false, 7, 0.12f, 1.1f, 0.1f, 1.4f, EmissionKind.Sphere, 0.25f, Color.White, 1.5f),
        [EntityParticleType.EndermanMagic] = new("Magic", true, 12, 0.16f, 1.4f, 0.3f, -0.4f, EmissionKind.Sphere, 0.9f, Purple, 0),
        [EntityParticleType.Grow] = new("Grow", false, 12, 0.18f, 1, 0.4f, 0, EmissionKind.Sphere, 0.6f, Color.White, 1.5f),
        [EntityParticleType.PhantomSmoke] = new("Smoke", false, 12, 0.3f, 1.2f, 0.2f, 0, EmissionKind.Sphere, 0.4f, new Color(0.5f, 0.55f, 0.75f, 0.7f), 0),
        [EntityParticleType.Death] = new("Puff", false, -14, 0.4f, 0.9f, 0.9f, 0, EmissionKind.Sphere, 0.6f, Color.White, 1),
        [EntityParticleType.BeePollen] = new("Pollen", false, 4, 0.09f, 1.3f, 0.05f, -0.8f, EmissionKind.Sphere, 0.2f, Color.White, 0),
    };

    /// <param name="Rate">A second; below zero: so many at once.</param>
    private readonly record struct Recipe(
        string Picture, bool Glows, int Rate, float Size, float Life, float Speed, float Gravity, EmissionKind Kind, float Radius, Color Color,
        float Duration);

    /// <summary>
    /// The string in the attribute is the path, while the enum value picks the recipe and names the
    /// object. Neither follows from the method's name, so a new method has to get both right.
    /// </summary>
    [Template("Particles/Entity/FireParticle")] public static SceneObject Fire() => Make(EntityParticleType.Fire);
    [Template("Particles/Entity/StatusEffectParticle")] public static SceneObject StatusEffect() => Make(EntityParticleType.StatusEffect);
    /// <summary>
    /// The rate of -12 means twelve at once. They live 0.49 to 0.84 seconds, within the one second
    /// that the system lasts. The picture's name also matters: for "Explosion", Emitters.Add turns
    /// on an animated sheet of two by two.
    /// </summary>
    [Template("Particles/Entity/ExplosionParticle")] public static SceneObject Explosion() => Make(EntityParticleType.Explosion);
    [Template("Particles/Entity/PurpleMagicParticle")] public static SceneObject PurpleMagic() => Make(EntityParticleType.PurpleMagic);
    [Template("Particles/Entity/BreedingParticle")] public static SceneObject Breeding() => Make(EntityParticleType.Breeding);
    [Template("Particles/Entity/EvokerCastSpellParticle")] public static SceneObject Evoker() => Make(EntityParticleType.EvokerCastSpell);
    [Template("Particles/Entity/FangsMagicParticle")] public static SceneObject FangsMagic() => Make(EntityParticleType.FangsMagic);
    [Template("Particles/Entity/FlightParticle")] public static SceneObject Flight() => Make(EntityParticleType.Flight);
    /// <summary>
    /// Its gravity of 1.4 has the opposite sign to that of the pollen, -0.8, and of the crumbs, -7,
    /// so bubbles are pulled the other way.
    /// </summary>
    [Template("Particles/Entity/BubbleParticle")] public static SceneObject Bubble() => Make(EntityParticleType.Bubble);
    [Template("Particles/Entity/EndermanMagicParticle")] public static SceneObject Enderman() => Make(EntityParticleType.EndermanMagic);
    [Template("Particles/Entity/GrowParticle")] public static SceneObject Grow() => Make(EntityParticleType.Grow);
    [Template("Particles/Entity/PhantomSmokeParticle")] public static SceneObject PhantomSmoke() => Make(EntityParticleType.PhantomSmoke);
    /// <summary>
    /// Fourteen puffs at once, which live up to 1.08 seconds.
    /// </summary>
    [Template("Particles/Entity/DeathParticle")] public static SceneObject Death() => Make(EntityParticleType.Death);
    [Template("Particles/Entity/BeePollenParticle")] public static SceneObject BeePollen() => Make(EntityParticleType.BeePollen);

    /// <summary>The crumbs of a meal.</summary>
    [Template("Particles/Entity/Food")]
    public static SceneObject Food()
    {
        var obj = new SceneObject("Food");
        // Emitters.Add is not used here, so the renderer gets neither a material nor a picture in
        // this method.
        obj.AddComponent<ParticleRenderer>();
        var system = obj.AddComponent<ParticleSystem>();
        // The crumbs wait until something plays the system. It then runs once for half a second,
        // which at 26 a second makes about 13 crumbs.
        system.PlayOnEnable = false;
        system.Loop = false;
        system.Duration = 0.5f;
        system.RateOverTime = 26;
        system.Gravity = -7;
        // The last crumbs appear at half a second and live for half a second at most, so the meal
        // is over about one second after the start.
        system.StartLifetime = new FloatRange(0.25f, 0.5f);
        system.StartSpeed = new FloatRange(0.6f, 1.5f);
        system.StartSize = new FloatRange(0.03f, 0.06f);
        system.Shape.Kind = EmissionKind.Cone;
        system.Shape.Radius = 0.05f;
        // Wider than the 15 degrees that Make uses, so crumbs scatter more than the effects with a
        // cone there.
        system.Shape.Angle = 35;
        return obj;
    }

    private static SceneObject Make(EntityParticleType type)
    {
        // A type without a recipe throws here, so the table must cover each value that a template
        // method passes.
        var recipe = Recipes[type];
        var obj = new SceneObject(type.ToString());
        var system = Emitters.Add(obj, recipe.Picture, recipe.Glows);
        // A duration of zero stands for "no end": the system loops, and the 1 set below is only
        // the length of one round. Other effects run once for their own duration.
        system.Loop = recipe.Duration == 0;
        system.Duration = recipe.Duration == 0 ? 1 : recipe.Duration;
        // The sign of the rate decides between two ways to emit: 26 gives a steady 26 a second and
        // no burst, while -12 gives no steady flow and a burst of 12. One recipe can't have both.
        system.RateOverTime = Math.Max(0, recipe.Rate);
        system.Burst = Math.Max(0, -recipe.Rate);
        system.StartColor = recipe.Color;
        // The recipe's value is not the middle of the range: a life of 1 gives 0.7 to 1.2 seconds.
        // Size is spread alike, while speed starts lower, at 0.6 of its value.
        system.StartLifetime = new FloatRange(recipe.Life * 0.7f, recipe.Life * 1.2f);
        system.StartSize = new FloatRange(recipe.Size * 0.7f, recipe.Size * 1.2f);
        system.StartSpeed = new FloatRange(recipe.Speed * 0.6f, recipe.Speed * 1.2f);
        system.Gravity = recipe.Gravity;
        system.ColorOverLifetime = Fade;
        // Flames also shrink, down to a fifth of their size at the end of their life; the other
        // types get no change of size here.
        if (type == EntityParticleType.Fire)
            system.SizeOverLifetime = age => 1 - age * 0.8f;
        system.Shape.Kind = recipe.Kind;
        system.Shape.Radius = recipe.Radius;
        system.Shape.Angle = 15;
        return obj;
    }
}
