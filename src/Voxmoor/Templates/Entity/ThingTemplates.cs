/*
 * Builds the scene objects for things that are not ordinary mobs: trader, fangs, boat,
 * projectiles, dropped items, TNT and falling blocks. Each template makes a root with a "Model"
 * below it and sets the root's layer last, once the children are in place. Rigged things take
 * bones and skin from BodyRig and their moves from MobMoves; the plain ones use a quad, the arrow
 * mesh or a bare renderer. Burst and Hovering hold what several templates share, and the two
 * generated meshes are kept in static fields for reuse.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.Entity;

// What flies, falls, lies on the ground and swims.
internal static partial class MobTemplates
{
    /// <summary>
    /// Per loop of 4 seconds it turns once and bobs twice, between 0.24 and 0.34 high. Both are
    /// whole cycles, so the end meets the start.
    /// </summary>
    private static readonly AnimatorController Hover = new AnimatorController().Layer("Base", new AnimatorState
    {
        Name = "Hover",
        When = _ => true,
        Clip = new AnimationClip("Hover", 4, ClipWrap.Loop)
            .Move("", phase => new Vector3(0, 0.29f + MathF.Sin(phase * MathF.Tau * 2) * 0.05f, 0)).Turn("", phase => new Vector3(0, phase * 360, 0)),
    });

    /// <summary>
    /// Max cuts off the lower half of the sine: it rises to 0.12 and lands within the first 0.35
    /// seconds, then rests on the ground for as long.
    /// </summary>
    private static readonly AnimatorController Hop = new AnimatorController().Layer("Base", new AnimatorState
    {
        Name = "Hop",
        When = _ => true,
        Clip = new AnimationClip("Hop", 0.7f, ClipWrap.Loop).Move("", phase => new Vector3(0, MathF.Max(0, MathF.Sin(phase * MathF.Tau)) * 0.12f, 0)),
    });

    /// <summary>
    /// Made on first use by Quad and handed to both Throwable and Fireball, so a change to this
    /// mesh concerns both.
    /// </summary>
    private static Mesh? _quad;
    private static Mesh? _arrow;

    /// <summary>
    /// The skin's object also carries the visibility checker, as in the other rigged templates the
    /// checker sits beside the renderer.
    /// </summary>
    [Template("Entity/Trader")]
    public static SceneObject Trader()
    {
        var rig = BodyRig.Of("Trader");
        var root = new SceneObject("Trader");
        var model = new SceneObject("Model", root);
        model.Transform.LocalScale = new Vector3(rig.Plan.Scale);
        var bones = rig.BuildBones(model);
        rig.AddSkin(model, bones, "Trader", Opaque).SceneObject.AddComponent<VisibilityChecker>();
        rig.AddLayers(bones, Cutout);
        model.AddComponent<AnimationEventHandler>();
        var animator = model.AddComponent<Animator>();
        animator.Controller = MobMoves.For("Trader", MobMoves.TraderMoves);
        animator.HasLookAtPass = true;
        // These are names of bones, so they have to agree with the "Trader" rig.
        animator.LookAtBones = ("Spine", "Head");
        root.Layer = Layers.Entity;
        return root;
    }

    [Template("Entity/EvokerFangs")]
    public static SceneObject Fangs()
    {
        var rig = BodyRig.Of("EvokerFangs");
        var root = new SceneObject("EvokerFangs");
        var model = new SceneObject("Model", root);
        rig.AddSkin(model, rig.BuildBones(model), "Fang", Opaque).SceneObject.AddComponent<VisibilityChecker>();
        model.AddComponent<Animator>().Controller = MobMoves.For("EvokerFangs", MobMoves.Snap);
        root.Layer = Layers.Entity;
        return root;
    }

    /// <summary>
    /// Ends with the renderer on the hull's bone instead of on a separate skin object. This needs
    /// the hull to be the first bone of the rig.
    /// </summary>
    [Template("Entity/Boat")]
    public static SceneObject Boat()
    {
        var rig = BodyRig.Of("Boat");
        var root = new SceneObject("Boat");
        var model = new SceneObject("Model", root);
        var bones = rig.BuildBones(model);
        // The hull's bone carries the mesh, which oars follow.
        var hull = bones[0].SceneObject;
        var skin = rig.AddSkin(model, bones, "skin", Opaque);
        // Takes over mesh, bones and bind poses from the skin that AddSkin made, so this must
        // happen before that skin's object is destroyed. Bones and bind poses belong together by
        // index and are taken as a pair.
        var renderer = hull.AddComponent<SkinnedRenderer>();
        (renderer.Mesh, renderer.Bones, renderer.BindPoses, renderer.SharedMaterials) = (skin.Mesh, skin.Bones, skin.BindPoses, [Opaque]);
        skin.SceneObject.Destroy();
        // Goes on the hull because the only remaining renderer is there.
        hull.AddComponent<VisibilityChecker>();
        model.AddComponent<Animator>().Controller = MobMoves.For("Boat", MobMoves.Row);
        root.Layer = Layers.Entity;
        return root;
    }

    /// <summary>
    /// Only the model is scaled and turned to the camera. The "Puff" burst hangs on the root beside
    /// it, so it does neither.
    /// </summary>
    [Template("Entity/Throwable")]
    public static SceneObject Throwable()
    {
        var root = new SceneObject("Throwable");
        var model = new SceneObject("Model", root);
        model.Transform.LocalScale = new Vector3(0.35f);
        var renderer = model.AddComponent<MeshRenderer>();
        renderer.Mesh = Quad();
        renderer.SharedMaterial = Opaque;
        model.AddComponent<LookAtCamera>();
        Burst(root, "Puff");
        root.Layer = Layers.Entity;
        return root;
    }

    [Template("Entity/Fireball")]
    public static SceneObject Fireball()
    {
        var root = new SceneObject("Fireball");
        var model = new SceneObject("Model", root);
        var renderer = model.AddComponent<MeshRenderer>();
        renderer.Mesh = Quad();
        // Has a material of its own, as it needs a flame picture and additive blending where the
        // other things here share Opaque.
        renderer.SharedMaterial = new Material("Particles/Additive") { MainTexture = ResourceLibrary.Load<Texture2D>("Images/Particles/Flame") };
        model.Transform.LocalScale = new Vector3(0.7f);
        model.AddComponent<LookAtCamera>();
        // Hangs below the model and burns from the start, unlike the burst on the root, which
        // throws its specks once per play.
        var flames = Specks(new SceneObject("Flames", model), "Flame", additive: true, rate: 30, size: 0.4f, life: 0.5f, speed: 0.3f);
        flames.PlayOnEnable = true;
        Burst(root, "Flame").StartColor = new Color(1, 0.7f, 0.3f);
        root.Layer = Layers.Entity;
        return root;
    }

    /// <summary>
    /// The three particle systems sit under a holder of their own, apart from the mesh, and can be
    /// switched one by one.
    /// </summary>
    [Template("Entity/Arrow")]
    public static SceneObject Arrow()
    {
        var root = new SceneObject("Arrow");
        var model = new SceneObject("Model", root);
        var renderer = model.AddComponent<MeshRenderer>();
        renderer.Mesh = ArrowMesh();
        renderer.SharedMaterial = Opaque;
        var particles = new SceneObject("Particles", root);
        var fire = new SceneObject("BurningQuad", particles);
        Specks(fire, "Flame", additive: true, rate: 24, size: 0.2f, life: 0.5f, speed: 0.3f).PlayOnEnable = true;
        // The flames are set to play on enable, so switching this object on is enough to light the
        // arrow.
        fire.SetActive(false);
        Specks(new SceneObject("EffectParticle", particles), "Magic", additive: false, rate: 12, size: 0.1f, life: 0.8f, speed: 0.1f);
        Specks(new SceneObject("TrailParticle", particles), "Glint", additive: true, rate: 40, size: 0.1f, life: 0.5f, speed: 0.05f);
        root.Layer = Layers.Entity;
        return root;
    }

    [Template("Entity/DroppableItem")]
    public static SceneObject DroppableItem() => Hovering("DroppableItem", Hover);

    /// <summary>
    /// Reuses the hovering build with the hop. The path must match the names given in Hovering:
    /// Find's result is used unchecked, so a renamed object would fail here. The shift makes a unit
    /// block span -0.5 to 0.5 in x and z, while its bottom stays at 0.
    /// </summary>
    [Template("Entity/TNT")]
    public static SceneObject Tnt()
    {
        var root = Hovering("TNT", Hop);
        // Blocks have their corner at the origin.
        root.Find("AnimationOffset/Model")!.Transform.LocalPosition = new Vector3(-0.5f, 0, -0.5f);
        return root;
    }

    /// <summary>
    /// Has no animator, so the model hangs straight below the root, shifted to centre the block on
    /// it. The renderer is left without mesh and material.
    /// </summary>
    [Template("Entity/FallingBlock")]
    public static SceneObject FallingBlock()
    {
        var root = new SceneObject("FallingBlock");
        var model = new SceneObject("Model", root);
        model.Transform.LocalPosition = new Vector3(-0.5f, 0, -0.5f);
        model.AddComponent<MeshRenderer>();
        model.AddComponent<VisibilityChecker>();
        root.Layer = Layers.Entity;
        return root;
    }

    /// <summary>
    /// The animator sits on a level between root and model. The root is thus free to be placed in
    /// the world, and Tnt can shift the model without the clip overwriting it.
    /// </summary>
    private static SceneObject Hovering(string name, AnimatorController moves)
    {
        var root = new SceneObject(name);
        var offset = new SceneObject("AnimationOffset", root);
        var model = new SceneObject("Model", offset);
        model.AddComponent<MeshRenderer>();
        model.AddComponent<VisibilityChecker>();
        offset.AddComponent<Animator>().Controller = moves;
        root.Layer = Layers.Entity;
        return root;
    }

    /// <summary>
    /// With a rate of 0 and no loop, one play throws 10 specks at once, each living half a second.
    /// The system is returned so that a caller can change it, as Fireball does with the colour.
    /// </summary>
    private static ParticleSystem Burst(SceneObject root, string picture)
    {
        var system = Specks(new SceneObject("Particle", root), picture, additive: false, rate: 0, size: 0.12f, life: 0.5f, speed: 2);
        (system.Loop, system.Duration, system.Burst, system.Gravity) = (false, 0.5f, 10, -7);
        return system;
    }

    /// <summary>Faces along its forward axis, which points at the camera.</summary>
    private static Mesh Quad()
    {
        // Covers both a first call and a mesh that has been destroyed since; either way a new one
        // is built.
        if (_quad is { IsAlive: true })
            return _quad;
        _quad = new Mesh { Name = "Throwable" };
        _quad.SetVertices([new(0.5f, -0.5f, 0), new(0.5f, 0.5f, 0), new(-0.5f, 0.5f, 0), new(-0.5f, -0.5f, 0)]);
        // Pairs with the vertices by index, and u runs against x: the corners at x 0.5 have u 0.
        // Reordering one list means reordering the other and the triangles.
        _quad.SetUVs(0, [new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
        _quad.SetTriangles([0, 1, 2, 0, 2, 3]);
        return _quad;
    }

    /// <summary>A shaft with a point and feathers, coloured by its corners.</summary>
    private static Mesh ArrowMesh()
    {
        if (_arrow is { IsAlive: true })
            return _arrow;
        // Each box is given by its lowest corner and its size, centred on the z axis. The shaft
        // runs from -9 to 1, the point from 0.6 to 2.6, so they overlap, and two flat crossed
        // feathers sit at the tail end.
        var builder = new BoxMeshBuilder(16, 16);
        (RigBox Box, Color32 Color)[] boxes =
        [
            (new(new Vector3(-0.4f, -0.4f, -9), new Vector3(0.8f, 0.8f, 10), 0, 0), new(150, 106, 62)),
            (new(new Vector3(-0.9f, -0.3f, 0.6f), new Vector3(1.8f, 0.6f, 2), 0, 0), new(190, 196, 202)),
            (new(new Vector3(-1.5f, -0.1f, -9.4f), new Vector3(3, 0.2f, 3), 0, 0), new(240, 238, 232)),
            (new(new Vector3(-0.1f, -1.5f, -9.4f), new Vector3(0.2f, 3, 3), 0, 0), new(226, 88, 74)),
        ];
        foreach (var (box, _) in boxes)
            builder.Add(box, Vector3.Zero);
        _arrow = builder.Build("Arrow", skinned: false);
        // Gives each box an equal share of the vertices, in the order in which they were added: 96
        // vertices would mean 24 for each of the four. This holds only while all boxes yield the
        // same number of vertices and the builder keeps their order.
        _arrow.SetColors([.. boxes.SelectMany(box => Enumerable.Repeat(box.Color, _arrow.VertexCount / boxes.Length))]);
        return _arrow;
    }
}
