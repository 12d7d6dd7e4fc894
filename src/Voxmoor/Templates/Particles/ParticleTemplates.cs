/*
 * Builds the scene objects of the particle effects, one new object per call, each under its
 * Template path. Most effects are a row in Recipes that Make turns into a system; Crumbs builds
 * the single bursts of a broken or struck block, and Soul and Teleport set up their systems by
 * hand. Make, Soul and Teleport start from System, which leaves a system that neither plays by
 * itself, loops nor has a rate, so whatever an effect needs beyond that must be set afterwards.
 * Apart from the rings of Teleport, the systems here wait for someone to play them.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Text;

namespace Voxmoor.Templates.Particles;

/// <summary>What blocks give off, crumbs, souls, and the rings of those who come and go.</summary>
internal static class ParticleTemplates
{
    /// <summary>
    /// The square keeps a particle nearly solid for most of its life and lets it vanish quickly at
    /// the end: alpha is 0.75 at half its age and 0.19 at nine tenths.
    /// </summary>
    private static readonly Func<float, Color> Fade = age => new Color(1, 1, 1, 1 - age * age);

    /// <summary>
    /// Soot and Fire must stay above Recipes: static fields are initialised from top to bottom, and
    /// a colour declared below the table would be copied into it before it had its value.
    /// </summary>
    private static readonly Color Soot = new(0.32f, 0.31f, 0.3f, 0.8f);
    private static readonly Color Fire = Color.White;

    /// <summary>
    /// One line for each type: picture, whether it glows, how many fly at once, their size in blocks, life in seconds, speed
    /// upwards, how much gravity, how far from the middle they begin, and their colour when the block doesn't name one.
    /// </summary>
    private static readonly Dictionary<ParticleType, Recipe> Recipes = new()
    {
        [ParticleType.Torch] = new("Flame", true, 1, 0.13f, 0.9f, 0.12f, 0, 0.02f, Fire),
        [ParticleType.Furnace] = new("Ember", true, 3, 0.14f, 0.8f, 0.15f, 0, 0.25f, Fire),
        [ParticleType.Lava] = new("Lava", false, 1, 0.2f, 1.1f, 3.2f, -8, 0.35f, Fire),
        [ParticleType.BrewingStand] = new("Smoke", false, 1, 0.16f, 1.4f, 0.3f, 0, 0.1f, Soot),
        [ParticleType.Explosion] = new("Explosion", false, 14, 2.6f, 0.7f, 0.6f, 0, 1.6f, new Color(1, 1, 1, 0.95f)),
        [ParticleType.Fertilizer] = new("Grow", false, 10, 0.16f, 1, 0.25f, 0, 0.5f, Color.White),
        [ParticleType.PrivateChest] = new("Magic", true, 3, 0.14f, 1.6f, 0.3f, 0, 0.5f, new Color(0.75f, 0.35f, 1)),
        [ParticleType.Splash] = new("Magic", false, 40, 0.22f, 1, 0.8f, -1, 0.9f, Color.White),
        [ParticleType.FireBlock] = new("Smoke", false, 2, 0.28f, 1.6f, 0.7f, 0, 0.4f, Soot),
        [ParticleType.RedstoneWire] = new("Dust", false, 2, 0.09f, 0.9f, 0.1f, 0, 0.3f, new Color(1, 0.1f, 0.05f)),
        [ParticleType.LitRedstoneOre] = new("Dust", false, 4, 0.1f, 0.9f, 0.05f, 0, 0.62f, new Color(1, 0.1f, 0.05f)),
        [ParticleType.RedstoneTorch] = new("Dust", false, 1, 0.1f, 0.9f, 0.12f, 0, 0.06f, new Color(1, 0.1f, 0.05f)),
        [ParticleType.Cauldron] = new("Bubble", false, 2, 0.1f, 0.6f, 0.2f, 0, 0.25f, Color.White),
        [ParticleType.ExplosionCauldron] = new("Puff", false, 24, 0.7f, 1, 1.2f, 0, 0.6f, new Color(0.85f, 0.8f, 0.95f, 0.9f)),
        [ParticleType.Lever] = new("Dust", false, 3, 0.08f, 0.7f, 0.1f, 0, 0.12f, new Color(1, 0.1f, 0.05f)),
        [ParticleType.Note] = new("Note", false, 1, 0.35f, 1, 0.7f, 0, 0, Color.White),
        [ParticleType.Honey] = new("Drop", false, 1, 0.12f, 1.3f, 0, -3, 0.3f, Color.White),
    };

    /// <summary>
    /// Six of these are plain numbers given by position, so two that are swapped in a row of the
    /// table still compile. Keep the order of the rows and of this list the same.
    /// </summary>
    private readonly record struct Recipe(
        string Picture, bool Glows, int Count, float Size, float Life, float Speed, float Gravity, float Radius, Color Color);

    [Template("Particles/Torch")] public static SceneObject Torch() => Make(ParticleType.Torch);
    [Template("Particles/Lava")] public static SceneObject Lava() => Make(ParticleType.Lava);
    [Template("Particles/BrewingStand")] public static SceneObject BrewingStand() => Make(ParticleType.BrewingStand);
    [Template("Particles/Explosion")] public static SceneObject Explosion() => Make(ParticleType.Explosion);
    [Template("Particles/Fertilizer")] public static SceneObject Fertilizer() => Make(ParticleType.Fertilizer);
    [Template("Particles/PrivateChest")] public static SceneObject PrivateChest() => Make(ParticleType.PrivateChest);
    [Template("Particles/Splash")] public static SceneObject Splash() => Make(ParticleType.Splash);
    [Template("Particles/FireBlock")] public static SceneObject FireBlock() => Make(ParticleType.FireBlock);
    [Template("Particles/RedstoneWire")] public static SceneObject RedstoneWire() => Make(ParticleType.RedstoneWire);
    [Template("Particles/LitRedstoneOre")] public static SceneObject LitRedstoneOre() => Make(ParticleType.LitRedstoneOre);
    [Template("Particles/RedstoneTorch")] public static SceneObject RedstoneTorch() => Make(ParticleType.RedstoneTorch);
    [Template("Particles/Cauldron")] public static SceneObject Cauldron() => Make(ParticleType.Cauldron);
    [Template("Particles/ExplosionCauldron")] public static SceneObject ExplosionCauldron() => Make(ParticleType.ExplosionCauldron);
    [Template("Particles/Lever")] public static SceneObject Lever() => Make(ParticleType.Lever);
    [Template("Particles/Note")] public static SceneObject Note() => Make(ParticleType.Note);
    [Template("Particles/Honey")] public static SceneObject Honey() => Make(ParticleType.Honey);

    /// <summary>Embers rise from a line along the opening. The block turns that line about the shape's z, so z must point up.</summary>
    [Template("Particles/Furnace")]
    public static SceneObject Furnace()
    {
        // The system sits on a child, not on the returned object, so that the child can carry a
        // tilt of its own. Both are named Furnace, since Make names its object after the type.
        var (furnace, embers) = (new SceneObject("Furnace"), Make(ParticleType.Furnace));
        embers.Transform.SetParent(furnace.Transform);
        // Make tilts the shape by -90 degrees about x. That tilt moves to the object, and the
        // shape's own rotation becomes zero and free for the block to set. The right side is read
        // in full before anything is assigned, so the old rotation isn't lost. The scale flattens
        // the disc of radius 0.25 to a strip 0.025 deep to each side.
        var shape = embers.GetComponent<ParticleSystem>()!.Shape;
        (embers.Transform.LocalEulerAngles, shape.Rotation, shape.Scale) = (shape.Rotation, Vector3.Zero, new Vector3(1, 0.1f, 1));
        return furnace;
    }

    [Template("Particles/Glyph")]
    public static SceneObject Glyph()
    {
        var text = new SceneObject("Glyph").AddComponent<TextMesh>();
        text.Size = 0.18f;
        text.Color = new Color(0.93f, 0.88f, 1);
        text.SceneObject.AddComponent<Tools.LookAtCamera>();
        // The camera sees it from behind: mirrored, it can be read from there.
        text.Transform.LocalScale = new Vector3(-1, 1, 1);
        return text.SceneObject;
    }

    [Template("Particles/BlockCrash")]
    public static SceneObject BlockCrash() => Crumbs("BlockCrash", 36, 0.62f, 1.6f, 0.11f, 0.9f);

    [Template("Particles/BlockHit")]
    public static SceneObject BlockHit()
    {
        var crumbs = Crumbs("BlockHit", 7, 0.25f, 2.6f, 0.09f, 0.7f);
        // It stands in the middle of the block and looks at the player: crumbs that began there would never be seen.
        var shape = crumbs.GetComponent<ParticleSystem>()!.Shape;
        // Replaces the sphere from Crumbs but keeps its radius of 0.25. The shape isn't rotated as
        // in Make, so the cone opens along the object's own z instead of upwards.
        shape.Kind = EmissionKind.Cone;
        // Half a block is 0.5, so 0.85 puts the start 0.35 in front of the face.
        shape.Position = new Vector3(0, 0, 0.85f);
        shape.Angle = 40;
        return crumbs;
    }

    [Template("Particles/Soul")]
    public static SceneObject Soul()
    {
        var soul = new SceneObject("Soul");
        var rays = System("Rays", soul, "Ray", true);
        rays.Shape.Kind = EmissionKind.Mesh;
        rays.Duration = 2.5f;
        // 14 a second for 2.5 seconds make about 35 rays. With 1.4 seconds of life some 20 are
        // visible at once, and the last is gone about 3.9 seconds after the start.
        rays.RateOverTime = 14;
        rays.StartLifetime = 1.4f;
        rays.StartSpeed = 0.3f;
        rays.StartSize = new FloatRange(0.15f, 0.4f);
        rays.ColorOverLifetime = Fade;
        new SceneObject("Soul", soul).AddComponent<MeshRenderer>().SharedMaterial = new Material("Entity/Semi-transparent");
        return soul;
    }

    [Template("Particles/Teleport")]
    public static SceneObject Teleport()
    {
        var teleport = new SceneObject("Teleport");
        // Kept below the eyes, or an arriving player would see nothing but glaring stripes.
        Rings("BottomRings", 0.05f, 0.55f);
        Rings("UpperRings", 0.55f, 0.45f);
        return teleport;

        // Height and speed belong together: in 0.9 seconds the lower rings climb 0.55 * 0.9, about
        // 0.5, and end near 0.55, where the upper ones begin. Those end at about 0.95. Raising a
        // speed or the lifetime lifts that upper limit too.
        void Rings(string name, float height, float speed)
        {
            var rings = System(name, teleport, "Ring", true, ParticleShape.Flat);
            rings.Transform.LocalPosition = new Vector3(0, height, 0);
            // Overrides the false from System, so the rings start as soon as the object is
            // enabled.
            rings.PlayOnEnable = true;
            rings.Duration = 1;
            rings.RateOverTime = 7;
            rings.StartLifetime = 0.9f;
            rings.StartSpeed = speed;
            rings.Shape.Rotation = new Vector3(-90, 0, 0);
            rings.StartSize = 1.7f;
            rings.ColorOverLifetime = static age => new Color(1, 1, 1, 0.5f * (1 - age * age));
        }
    }

    /// <summary>
    /// Looks the type up in Recipes, and a type without a row there throws KeyNotFoundException.
    /// Furnace changes the result further and relies on the rotation set here.
    /// </summary>
    private static SceneObject Make(ParticleType type)
    {
        var recipe = Recipes[type];
        var system = System(type.ToString(), null, recipe.Picture, recipe.Glows);
        // Only a multiplier: RateOverTime keeps the 0 that System gave it, so the count alone sets
        // no rate.
        system.RateMultiplier = recipe.Count;
        system.StartColor = recipe.Color;
        // Spreads each value around the recipe's, so that particles don't look alike: a life of
        // 0.9 becomes 0.63 to 1.08 seconds.
        system.StartLifetime = new FloatRange(recipe.Life * 0.7f, recipe.Life * 1.2f);
        system.StartSize = new FloatRange(recipe.Size * 0.7f, recipe.Size * 1.2f);
        system.StartSpeed = new FloatRange(recipe.Speed * 0.6f, recipe.Speed * 1.2f);
        system.Gravity = recipe.Gravity;
        system.ColorOverLifetime = Fade;
        // Upwards, out of a disc.
        system.Shape.Kind = recipe.Radius > 0 ? EmissionKind.Cone : EmissionKind.Point;
        system.Shape.Radius = recipe.Radius;
        // Rows with more than 8 particles, such as Explosion with 14, burst out wide; the small
        // ones, such as Torch, rise in a narrow column.
        system.Shape.Angle = recipe.Count > 8 ? 70 : 12;
        system.Shape.Rotation = new Vector3(-90, 0, 0);
        return system.SceneObject;
    }

    /// <summary>
    /// Doesn't go through System and chooses no picture, so the look of the crumbs has to come from
    /// the caller. Here the given speed, size and life are the upper ends of their ranges, not
    /// values near the middle as in Make: a speed of 1.6 gives 0.48 to 1.6.
    /// </summary>
    private static SceneObject Crumbs(string name, int count, float spread, float speed, float size, float life)
    {
        var obj = new SceneObject(name);
        obj.AddComponent<ParticleRenderer>();
        var system = obj.AddComponent<ParticleSystem>();
        system.PlayOnEnable = false;
        system.Loop = false;
        system.Duration = 0.1f;
        // With no rate and no loop, the burst is all that is emitted, count crumbs at once.
        system.RateOverTime = 0;
        system.Burst = count;
        system.Gravity = -9;
        system.StartLifetime = new FloatRange(life * 0.5f, life);
        system.StartSpeed = new FloatRange(speed * 0.3f, speed);
        system.StartSize = new FloatRange(size * 0.6f, size);
        system.Shape.Kind = EmissionKind.Sphere;
        system.Shape.Radius = spread;
        return obj;
    }

    /// <summary>
    /// Without a parent the new object is a root of its own; otherwise it becomes a child of the
    /// parent.
    /// </summary>
    private static ParticleSystem System(
        string name, SceneObject? parent, string picture, bool glows, ParticleShape shape = ParticleShape.Billboard)
    {
        var obj = parent == null ? new SceneObject(name) : new SceneObject(name, parent);
        var system = Emitters.Add(obj, picture, glows, shape);
        system.PlayOnEnable = false;
        system.Loop = false;
        system.RateOverTime = 0;
        return system;
    }
}
