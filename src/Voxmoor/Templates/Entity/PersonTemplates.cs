/*
 * Builds the scene objects for players: a rigged person, a block that stands in for one, and an
 * empty root for other players. Person and Block fill a template component with references to the
 * parts they create, and both run PersonMoves.Controller on their "Model" object. Person takes its
 * bones from PersonRig and hangs armour, shield, tool and wings on them through Piece, Child and
 * AddWings. Renderers for worn and held things get no mesh here, and parts that are not always
 * worn start switched off.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Templates.Models;
using Voxmoor.Templates.Particles;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;

namespace Voxmoor.Templates.Entity;

/// <summary>The figure of a player, with places for everything that it wears and holds.</summary>
internal static class PersonTemplates
{
    /// <summary>The body is drawn two blocks high and stands 1.8 high.</summary>
    private const float Scale = 0.9f;

    /// <summary>
    /// Bones must be built before the skin and before any part is hung on them, as both steps use
    /// the same list.
    /// </summary>
    [Template("Entity/PlayerModel")]
    public static SceneObject Person()
    {
        var root = new SceneObject("PlayerModel") { Layer = Layers.Entity };
        var template = root.AddComponent<PlayerBodyTemplate>();
        // ModelTransform points at this extra level and the Animator sits one level below, so a
        // lean set from outside and the played clips don't write to the same transform.
        var lean = Child(root, "Lean");
        template.ModelTransform = lean.Transform;
        var model = Child(lean, "Model");
        model.Transform.LocalScale = new Vector3(Scale);
        var bones = PersonRig.Body.BuildBones(model);
        template.BodyRenderer = PersonRig.Body.AddSkin(model, bones, "Body", new Material("Entity/Opaque"));
        template.VisibilityChecker = template.BodyRenderer.SceneObject.AddComponent<VisibilityChecker>();
        template.AnimationEventHandler = model.AddComponent<AnimationEventHandler>();
        template.Animator = model.AddComponent<Animator>();
        template.Animator.Controller = PersonMoves.Controller;

        var head = Bone(PersonRig.Head);
        var chest = Bone(PersonRig.Chest);
        template.Head = head.Transform;
        template.Helmet = Piece(head, "Helmet");
        template.HeadItem = Piece(head, "HeadItem");
        // Blocks have their corner at the origin, and sit over the head like a mask.
        template.HeadItem.SceneObject.Transform.LocalScale = new Vector3(0.61f);
        // Half of 0.61 is 0.305, which centres the block on the head bone in x and z; it starts
        // 0.045 below the bone and ends 0.565 above it.
        template.HeadItem.SceneObject.Transform.LocalPosition = new Vector3(-0.305f, -0.045f, -0.305f);
        template.HeadItem.SceneObject.SetActive(false);
        template.ChestPlate = Piece(chest, "ChestPlate");
        template.RightArm = Piece(Bone(PersonRig.RightArm), "RightArm");
        template.LeftArm = Piece(Bone(PersonRig.LeftArm), "LeftArm");
        template.RightLeggings = Piece(Bone(PersonRig.RightLeg), "RightLeggings");
        template.LeftLeggings = Piece(Bone(PersonRig.LeftLeg), "LeftLeggings");
        // Both boot pieces hang on the same bone as the leggings, so they swing with the leg as
        // one.
        template.RightTopBoot = Piece(Bone(PersonRig.RightLeg), "RightTopBoot");
        template.RightBottomBoot = Piece(Bone(PersonRig.RightLeg), "RightBottomBoot");
        template.LeftTopBoot = Piece(Bone(PersonRig.LeftLeg), "LeftTopBoot");
        template.LeftBottomBoot = Piece(Bone(PersonRig.LeftLeg), "LeftBottomBoot");

        // Hangs on the arm bone, so the LeftShield clip carries it, and stays hidden until it is
        // switched on.
        template.LeftShield = Piece(Bone(PersonRig.LeftArm), "LeftShield");
        template.LeftShield.SceneObject.Transform.LocalPosition = new Vector3(-0.24f, -0.42f, 0);
        template.LeftShield.SceneObject.Transform.LocalEulerAngles = new Vector3(0, -90, 0);
        template.LeftShield.SceneObject.SetActive(false);

        // The tool follows the hand bone, and its particle renderer is a child of it, so the two
        // move together.
        var tool = Child(Bone(PersonRig.RightHand), "Tool");
        template.ToolSceneObject = tool;
        template.ToolRenderer = tool.AddComponent<MeshRenderer>();
        template.ToolParticleRenderer = Child(tool, "ToolParticles").AddComponent<MeshRenderer>();

        AddWings(template, chest);
        return root;

        // Finds a bone by its exact name. First throws when there is none, so a name missing from
        // the rig stops the building of the figure.
        SceneObject Bone(string name) => bones.First(bone => bone.SceneObject.Name == name).SceneObject;
    }

    /// <summary>Another player; the body comes with it.</summary>
    [Template("Entity/Enemy")]
    public static SceneObject Enemy() => new("Enemy") { Layer = Layers.Entity };

    /// <summary>
    /// Shares the person's controller although it has no limbs. The block has its corner at the
    /// origin, so its middle is at 0.5 in x and z, where the head is placed.
    /// </summary>
    [Template("Entity/BlockPlayerBody")]
    public static SceneObject Block()
    {
        var root = new SceneObject("BlockPlayerBody") { Layer = Layers.Entity };
        var template = root.AddComponent<BlockPlayerBodyTemplate>();
        var model = Child(root, "Model");
        template.PlayerModel = model;
        template.ModelTransform = model.Transform;
        template.AnimationEventHandler = model.AddComponent<AnimationEventHandler>();
        template.Animator = model.AddComponent<Animator>();
        template.Animator.Controller = PersonMoves.Controller;
        var block = Child(model, "Block");
        template.BlockMeshRenderer = block.AddComponent<MeshRenderer>();
        template.VisibilityChecker = block.AddComponent<VisibilityChecker>();
        // Bears the same name as the bone that the clips' head tracks are written for.
        template.Head = Child(model, PersonRig.Head).Transform;
        template.Head.LocalPosition = new Vector3(0.5f, 0.8f, 0.5f);
        // These show nothing.
        template.BodyRenderer = Child(model, "Body").AddComponent<SkinnedRenderer>();
        template.WeaponRenderer = Child(model, "Weapon").AddComponent<MeshRenderer>();
        template.DummyArmorModel = Piece(model, "Armour");
        // Placed under the model, so the stars follow the block.
        template.HitParticles = HitStars(model);
        return root;
    }

    /// <summary>
    /// Gives the wings bones of their own below the chest, so they follow the body and can still be
    /// spread apart.
    /// </summary>
    private static void AddWings(PlayerBodyTemplate template, SceneObject chest)
    {
        var holder = Child(chest, "Elytra");
        // Takes back the chest joint's offset, turned from texels into units, since the holder
        // would otherwise start at the joint.
        holder.Transform.LocalPosition = -PersonRig.ChestJoint / Rig.TexelsPerUnit;
        var wings = PersonRig.Elytra.BuildBones(holder);
        template.RightElytra = wings.First(bone => bone.SceneObject.Name == PersonRig.RightWing);
        template.LeftElytra = wings.First(bone => bone.SceneObject.Name == PersonRig.LeftWing);
        // The skin gets no material here, and its object is switched off on the next line.
        template.ElytraRenderer = PersonRig.Elytra.AddSkin(holder, wings, "Wings", null);
        template.ElytraRenderer.SceneObject.SetActive(false);
    }

    /// <summary>Its renderer has the name by which meshes are found.</summary>
    private static ArmorModelTemplate Piece(SceneObject limb, string name)
    {
        // Makes two renderers, one on the piece itself and one on a child for its particles, so
        // each can have its own mesh and material.
        var obj = Child(limb, name);
        var piece = obj.AddComponent<ArmorModelTemplate>();
        piece.Renderer = obj.AddComponent<MeshRenderer>();
        piece.ParticleRenderer = Child(obj, name + "Particles").AddComponent<MeshRenderer>();
        return piece;
    }

    /// <summary>
    /// Silent until played: with no rate and no loop, each play throws 12 stars at once. They start
    /// around the middle of a unit block, and the radius of 0.6 reaches just past its faces, which
    /// lie 0.5 away.
    /// </summary>
    private static ParticleSystem HitStars(SceneObject model)
    {
        var stars = Emitters.Add(Child(model, "HitParticles"), "Glint", glows: true);
        stars.Transform.LocalPosition = new Vector3(0.5f, 0.5f, 0.5f);
        stars.PlayOnEnable = false;
        stars.Loop = false;
        stars.Duration = 0.5f;
        stars.RateOverTime = 0;
        stars.Burst = 12;
        stars.StartLifetime = 0.6f;
        stars.StartSpeed = 2.5f;
        stars.StartSize = 0.2f;
        stars.Gravity = -6;
        (stars.Shape.Kind, stars.Shape.Radius) = (EmissionKind.Sphere, 0.6f);
        stars.StartColor = new Color(1, 0.85f, 0.35f);
        return stars;
    }

    /// <summary>
    /// Copies the parent's layer at the moment of creation. Roots therefore set their layer in the
    /// initialiser, before their first child is made.
    /// </summary>
    private static SceneObject Child(SceneObject parent, string name) => new(name, parent) { Layer = parent.Layer };
}
