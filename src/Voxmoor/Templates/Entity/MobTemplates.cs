/*
 * Builds the scene objects of all creatures, one method for each template path. Mob does the
 * common work: it takes the rig of the named body, builds bones, skin and layers, and adds an
 * Animator whose controller comes from MobMoves.For. The methods for special creatures then find
 * bones by path below "Model" and add what they need, such as a held item, armour, a beam or
 * particles. Most of these extras start hidden or switched off. Person does the same for humanlike
 * bodies and fills a template component with references to their parts.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Templates.Particles;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Mobs;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using static Voxmoor.Templates.Entity.MobMoves;

namespace Voxmoor.Templates.Entity;

/// <summary>The creatures: each is its body's plan with a way to move.</summary>
internal static partial class MobTemplates
{
    /// <summary>
    /// The name picks the body's rig, names the root object and is the key of the stored
    /// controller, so it has to be the name of a body plan.
    /// </summary>
    [Template("Entity/Cow")] public static SceneObject Cow() => Mob("Cow", Grazer);
    [Template("Entity/Calf")] public static SceneObject Calf() => Mob("Calf", Grazer);
    [Template("Entity/Pig")] public static SceneObject Pig() => Mob("Pig", Trotter);
    [Template("Entity/Piglet")] public static SceneObject Piglet() => Mob("Piglet", Trotter);
    [Template("Entity/Sheep")] public static SceneObject Sheep() => Mob("Sheep", Grazer);
    [Template("Entity/Lamb")] public static SceneObject Lamb() => Mob("Lamb", Grazer);
    [Template("Entity/Goat")] public static SceneObject Goat() => Mob("Goat", Trotter);
    [Template("Entity/Goatling")] public static SceneObject Goatling() => Mob("Goatling", Trotter);
    [Template("Entity/Chicken")] public static SceneObject Chicken() => Mob("Chicken", Bird);
    [Template("Entity/Chick")] public static SceneObject Chick() => Mob("Chick", Bird);
    [Template("Entity/Ostrich")] public static SceneObject Ostrich() => Mob("Ostrich", TallBird);
    [Template("Entity/OstrichBaby")] public static SceneObject OstrichBaby() => Mob("OstrichBaby", TallBird);
    [Template("Entity/Rabbit")] public static SceneObject Rabbit() => Mob("Rabbit", Hopper);
    [Template("Entity/RabbitBaby")] public static SceneObject RabbitBaby() => Mob("RabbitBaby", Hopper);
    [Template("Entity/Donkey")] public static SceneObject Donkey() => Mob("Donkey", Equine);
    /// <summary>
    /// Takes the gait of grazing animals, not the Equine of its parent; MuleBaby and Foal do the
    /// same.
    /// </summary>
    [Template("Entity/DonkeyBaby")] public static SceneObject DonkeyBaby() => Mob("DonkeyBaby", Grazer);
    [Template("Entity/Mule")] public static SceneObject Mule() => Mob("Mule", Equine);
    [Template("Entity/MuleBaby")] public static SceneObject MuleBaby() => Mob("MuleBaby", Grazer);
    [Template("Entity/Camel")] public static SceneObject Camel() => Mob("Camel", CamelMoves);
    [Template("Entity/CamelBaby")] public static SceneObject CamelBaby() => Mob("CamelBaby", CamelMoves);
    [Template("Entity/Wolf")] public static SceneObject Wolf() => Mob("Wolf", Hunter);
    [Template("Entity/Wolfling")] public static SceneObject Wolfling() => Mob("Wolfling", Hunter);
    [Template("Entity/Ocelot")] public static SceneObject Ocelot() => Mob("Ocelot", Hunter);
    [Template("Entity/OcelotKitten")] public static SceneObject OcelotKitten() => Mob("OcelotKitten", Hunter);
    [Template("Entity/Fox")]
    public static SceneObject Fox() =>
        WithItem(Mob("Fox", FoxMoves), "Model/foxRoot/bodyCtrl/body/head/foodPivot/ItemContainer/Item");
    /// <summary>
    /// The young have a root bone with another name, so the path cannot be shared with the adult.
    /// </summary>
    [Template("Entity/FoxBaby")]
    public static SceneObject FoxBaby() =>
        WithItem(Mob("FoxBaby", FoxMoves), "Model/babyFoxRoot/bodyCtrl/body/head/foodPivot/ItemContainer/Item");
    /// <summary>
    /// Here the container itself gets the renderer, while the fox has an Item below its container.
    /// </summary>
    [Template("Entity/Panda")]
    public static SceneObject Panda() =>
        WithItem(Mob("Panda", PandaMoves), "Model/PandaRoot/bodyCtrl/body/pawFRT/pawFRC/pawFRB/footFRE/footFRS/foodPoint/ItemContainer");
    /// <summary>
    /// Its paw has fewer joints than the adult's: footFRE and footFRS are missing from the path.
    /// </summary>
    [Template("Entity/PandaBaby")]
    public static SceneObject PandaBaby() =>
        WithItem(Mob("PandaBaby", PandaMoves), "Model/BabyPandaRoot/bodyCtrl/body/pawFRT/pawFRC/pawFRB/foodPoint/ItemContainer");
    [Template("Entity/Bat")] public static SceneObject Bat() => Mob("Bat", BatMoves);
    [Template("Entity/Bee")] public static SceneObject Bee() => Mob("Bee", BeeMoves);
    [Template("Entity/BeeBaby")] public static SceneObject BeeBaby() => Mob("BeeBaby", BeeMoves);
    [Template("Entity/Spider")] public static SceneObject Spider() => Mob("Spider", ManyLegged);
    [Template("Entity/Scorpion")] public static SceneObject Scorpion() => Mob("Scorpion", ManyLegged);
    [Template("Entity/Silverfish")] public static SceneObject Silverfish() => Mob("Silverfish", Crawler);
    [Template("Entity/Creeper")] public static SceneObject Creeper() => Mob("Creeper", Trotter);
    [Template("Entity/Slime")] public static SceneObject Slime() => Mob("Slime", SlimeMoves);
    [Template("Entity/Phantom")] public static SceneObject Phantom() => Mob("Phantom", PhantomMoves);
    [Template("Entity/UnknownMob")] public static SceneObject UnknownMob() => Mob("UnknownMob", Trotter);
    [Template("Entity/IronGolem")] public static SceneObject IronGolem() => Mob("IronGolem", GolemMoves);
    [Template("Entity/Evoker")] public static SceneObject Evoker() => Mob("Evoker", Caster);
    [Template("Entity/Witch")]
    public static SceneObject Witch() =>
        WithItem(Mob("Witch", WitchMoves), "Model/root/spin/body/arm_tr/arm_cr/arm_br/hand_r/Bottle");
    [Template("Entity/Vindicator")]
    public static SceneObject Vindicator() =>
        WithItem(Mob("Vindicator", Fighter), "Model/root/bodyB/bodyT/armTR/armCR/armBR/handR/Tool");
    [Template("Entity/Vex")] public static SceneObject Vex() => WithItem(Mob("Vex", VexMoves), "Model/Root/body/armTR/armMR/handR/Tool");
    [Template("Entity/Enderman")]
    public static SceneObject Enderman() =>
        WithItem(Mob("Enderman", EndermanMoves), "Model/root/hipsControl/hips/bodyBottom/bodyTop/neck/armTopR/armMidR/armBottomR/ItemContainer/Item");

    [Template("Entity/BeeQueen")]
    public static SceneObject BeeQueen()
    {
        var root = Mob("BeeQueen", BeeQueenMoves);
        // The eyes are a layer made by Mob, so this can only come after it; a wrong path would
        // fail here with a null reference.
        root.Find("Model/root/hipsCTRL/bodyTop/head/eyesAngry")!.GetComponent<Renderer>()!.Enabled = true;
        // Hangs on the root and not on Model, so the scale of the body does not change the beam.
        var beam = new SceneObject("HealingFX", root).AddComponent<LineRenderer>();
        beam.SharedMaterial = new Material("Particles/Additive") { MainTexture = Texture2D.White };
        (beam.Width, beam.StartColor, beam.EndColor) = (0.14f, new Color(1, 0.55f, 0.9f, 0.7f), new Color(1, 0.85f, 0.4f, 0.9f));
        // Only prepared here; whatever heals has to switch it on.
        beam.Enabled = false;
        return root;
    }

    [Template("Entity/MagicFlower")]
    public static SceneObject MagicFlower()
    {
        var root = Mob("MagicFlower", FlowerMoves);
        var heal = root.Find("Model/root/Stem1/Stem2/Stem3/Stem4/MagicFlowerHeal")!;
        // The specks hang on a bone at the top of the stem, so they sway along with it.
        var glow = Specks(heal, "Magic", additive: true, rate: 14, size: 0.16f, life: 1.2f, speed: 0.5f);
        glow.StartColor = new Color(1, 0.6f, 0.95f);
        // Specks turns this off; here it is turned on again so that activating the inactive object
        // below is enough to start the glow.
        glow.PlayOnEnable = true;
        heal.SetActive(false);
        return root;
    }

    [Template("Entity/Horse")]
    public static SceneObject Horse()
    {
        // Armour boxes are kept out of the ordinary layers because the loop below makes them into
        // separate pieces.
        var root = Mob("Horse", Equine, box => box.Picture != "Armour");
        AddSpots(root, "Horse");
        var rig = BodyRig.Of("Horse");
        // Each armour box becomes a mesh on the bone it belongs to, so it follows the animation
        // without a skin of its own. Its renderer stays off until armour is worn.
        foreach (var box in rig.Plan.Boxes.Where(box => box.Picture == "Armour"))
        {
            var obj = new SceneObject(box.Layer, root.Find($"Model/{rig.Plan.Bones[box.Bone].Path}")!);
            var piece = obj.AddComponent<ArmorModelTemplate>();
            piece.Renderer = obj.AddComponent<MeshRenderer>();
            piece.Renderer.Mesh = rig.GetPart(box.Bone, box.Layer);
            piece.Renderer.Enabled = false;
        }

        return root;
    }

    [Template("Entity/Foal")]
    public static SceneObject Foal()
    {
        var root = Mob("Foal", Grazer);
        AddSpots(root, "Foal");
        return root;
    }

    /// <summary>
    /// Person makes no extra layers for this type, neither a hat nor any other.
    /// </summary>
    [Template("Entity/Skeleton")]
    public static SceneObject Skeleton() => Person<SkeletonMobTemplate>("Skeleton", Archer);

    /// <summary>
    /// Gets the hat but none of the other layers, since its type is not the adult one.
    /// </summary>
    [Template("Entity/ZombieBaby")]
    public static SceneObject ZombieBaby() => Hatted(Person<ZombieMobTemplate>("ZombieBaby", Shambler));

    [Template("Entity/Zombie")]
    public static SceneObject Zombie()
    {
        // Hatted looks for a ZombieMobTemplate, so the adult type has to be one as well.
        var root = Hatted(Person<ZombieAdultMobTemplate>("Zombie", Shambler));
        var template = root.GetComponent<ZombieAdultMobTemplate>()!;
        // These three layers exist only because Person builds everything for the adult type; Layer
        // would throw if one were missing.
        template.PatrickClover = Layer(root, "PatrickClover");
        template.ChristmasCandy = Layer(root, "ChristmasCandy");
        template.ValentineArrow = Layer(root, "ValentineArrow");
        return root;
    }

    /// <param name="moves">How bodies of that kind move.</param>
    /// <param name="wanted">Which of the layers to make; all without it.</param>
    private static SceneObject Mob(string name, Func<Voxmoor.Data.Bodies.BodyPlan, AnimatorController> moves,
        Func<Voxmoor.Data.Bodies.BodyBox, bool>? wanted = null)
    {
        var rig = BodyRig.Of(name);
        // The root itself stays unscaled; only Model below it takes the scale of the plan, so
        // things placed directly on the root keep their size.
        var root = new SceneObject(name) { Layer = Layers.Entity };
        var model = new SceneObject("Model", root);
        model.Transform.LocalScale = new Vector3(rig.Plan.Scale);
        // Bones come first, because the skin, layers and remains are all attached to them.
        var bones = rig.BuildBones(model);
        // AddSpots later finds the skin under the name "mob". The visibility check sits on the
        // object of the skin rather than on the root.
        rig.AddSkin(model, bones, "mob", Opaque).SceneObject.AddComponent<VisibilityChecker>();
        rig.AddLayers(bones, Cutout, wanted);
        rig.AddRemains(model, bones);
        // Sits on the same object as the Animator added next.
        model.AddComponent<AnimationEventHandler>();
        // Creatures of one name share the stored controller, and moves runs only for the first of
        // them.
        model.AddComponent<Animator>().Controller = For(name, moves);
        root.Layer = Layers.Entity;
        return root;
    }

    private static SceneObject WithItem(SceneObject root, string path)
    {
        // The path must lead to a bone or object that Mob has built; otherwise this is null and
        // the next line throws.
        var item = root.Find(path)!;
        item.AddComponent<MeshRenderer>();
        // Hidden with no mesh set, until there is something to hold.
        item.SetActive(false);
        return root;
    }

    /// <summary>
    /// Expects a body with the bones hips, chest, head, armR, armL, handR, legR and legL in the
    /// paths used below. T decides both the component and the layers.
    /// </summary>
    private static SceneObject Person<T>(string name, Func<Voxmoor.Data.Bodies.BodyPlan, AnimatorController> moves) where T : SkeletonMobTemplate, new()
    {
        // True for ZombieMobTemplate and what derives from it, while the next test accepts only
        // the exact adult type.
        var isZombie = typeof(ZombieMobTemplate).IsAssignableFrom(typeof(T));
        var isAdult = typeof(T) == typeof(ZombieAdultMobTemplate);
        // The hat depends on being a zombie, every other layer on being the adult: a skeleton gets
        // none, the baby only the hat, the adult all.
        var root = Mob(name, moves, box => box.Layer == "Hat" ? isZombie : isAdult);
        var template = root.AddComponent<T>();
        var (head, chest) = (Limb("hips/chest/head"), Limb("hips/chest"));
        var (right, left) = (Limb("hips/legR"), Limb("hips/legL"));
        template.Helmet = Piece(head, "Helmet");
        template.HeadItem = Piece(head, "HeadItem");
        template.HeadItem.SceneObject.Transform.LocalScale = new Vector3(0.61f);
        // Half of 0.61 is 0.305, so a mesh that spans 0 to 1 is centred on the head in x and z.
        template.HeadItem.SceneObject.Transform.LocalPosition = new Vector3(-0.305f, -0.045f, -0.305f);
        template.HeadItem.SceneObject.SetActive(false);
        template.ChestPlate = Piece(chest, "ChestPlate");
        template.RightArm = Piece(Limb("hips/chest/armR"), "RightArm");
        template.LeftArm = Piece(Limb("hips/chest/armL"), "LeftArm");
        (template.RightLeggings, template.LeftLeggings) = (Piece(right, "RightLeggings"), Piece(left, "LeftLeggings"));
        (template.RightTopBoot, template.LeftTopBoot) = (Piece(right, "RightTopBoot"), Piece(left, "LeftTopBoot"));
        (template.RightBottomBoot, template.LeftBottomBoot) = (Piece(right, "RightBottomBoot"), Piece(left, "LeftBottomBoot"));
        // At the fingertips and larger than life: armour would swallow a bow.
        var grip = new SceneObject("Grip", Limb("hips/chest/armR/handR"));
        (grip.Transform.LocalPosition, grip.Transform.LocalScale) = (new Vector3(0, -0.1f, 0), new Vector3(1.3f));
        // The tool hangs on the grip, so its own transform stays free while the grip supplies
        // offset and size.
        template.ToolSceneObject = new SceneObject("Tool", grip);
        template.ToolRenderer = template.ToolSceneObject.AddComponent<MeshRenderer>();
        template.ToolSceneObject.SetActive(false);
        return root;

        // Paths start below Model. A missing limb would come back as null despite the mark, so
        // names must match the plan.
        SceneObject Limb(string path) => root.Find($"Model/{path}")!;
    }

    private static SceneObject Hatted(SceneObject root)
    {
        // Needs a root made by Person with a zombie type, since only then are the component and
        // the layer there.
        root.GetComponent<ZombieMobTemplate>()!.Hat = Layer(root, "Hat");
        return root;
    }

    /// <summary>
    /// The argument true includes inactive objects, so a layer that is hidden is found too. First
    /// throws when no renderer has that name.
    /// </summary>
    private static Renderer Layer(SceneObject root, string name) =>
        root.GetComponentsInChildren<SkinnedRenderer>(true).First(part => part.SceneObject.Name == name);

    /// <summary>Its renderer has the name by which meshes are found.</summary>
    private static ArmorModelTemplate Piece(SceneObject limb, string name)
    {
        var obj = new SceneObject(name, limb);
        var piece = obj.AddComponent<ArmorModelTemplate>();
        piece.Renderer = obj.AddComponent<MeshRenderer>();
        // The particles get a renderer on a child object, so they can be shown or hidden apart
        // from the piece itself.
        piece.ParticleRenderer = new SceneObject(name + "Particles", obj).AddComponent<MeshRenderer>();
        return piece;
    }

    /// <summary>The body once more, a hair larger, as a second part of the mesh with a material of its own.</summary>
    private static void AddSpots(SceneObject root, string name)
    {
        // Needs the object "mob" that Mob creates, so it must run after it.
        var body = root.Find("Model/mob")!.GetComponent<SkinnedRenderer>()!;
        // The doubled mesh is built once per name and shared. A stored mesh that is no longer
        // alive is built anew and takes the old one's place.
        body.Mesh = Spotted.TryGetValue(name, out var known) && known.IsAlive ? known : Spotted[name] = BodyRig.Of(name).BuildTwice(0.05f);
        // The order matches the two parts of the mesh: body first, the larger copy second. Opaque
        // is shared by all, while the second material is new for each creature, so its picture can
        // differ.
        body.SharedMaterials = [Opaque, new Material("Entity/Transparent")];
    }

    private static ParticleSystem Specks(SceneObject obj, string picture, bool additive, float rate, float size, float life, float speed)
    {
        var system = Emitters.Add(obj, picture, additive);
        // The caller decides when it plays. The values given are spread into ranges: size 0.16
        // becomes 0.112 to 0.192, and life 1.2 becomes 0.84 to 1.2.
        system.PlayOnEnable = false;
        (system.RateOverTime, system.StartSize, system.StartLifetime, system.StartSpeed) = (rate, new FloatRange(size * 0.7f, size * 1.2f),
            new FloatRange(life * 0.7f, life), new FloatRange(speed * 0.6f, speed));
        system.Shape.Kind = EmissionKind.Sphere;
        system.Shape.Radius = 0.25f;
        // Only the alpha changes, slowly at first and faster towards the end: 0.75 is left at half
        // the age and nothing at 1.
        system.ColorOverLifetime = age => new Color(1, 1, 1, 1 - age * age);
        return system;
    }

    /// <summary>
    /// Keeps the doubled meshes by body name; entries can outlive their mesh, which is why AddSpots
    /// asks IsAlive.
    /// </summary>
    private static readonly Dictionary<string, Mesh> Spotted = [];

    /// <summary>
    /// One instance for all creatures, so changing it would change every body at once.
    /// </summary>
    private static Material Opaque { get; } = new("Entity/Opaque");

    /// <summary>For what is worn: straps leave the body visible between them.</summary>
    private static Material Cutout { get; } = new("Entity/Transparent");
}
