/*
 * Shows a simple jointed person, built wholly in code, to try out skinning, animation layers,
 * outlines and debug lines. Show joins the parts: Body gives the bones and boxes, Paint colours a
 * skin to match them, Controller gives the clips and states, and Ground adds a floor. Normals
 * calls Show first and then hangs debug drawing on the bodies it finds in the scene, so it depends
 * on Show having made at least one.
 */
using System.Numerics;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Physics;
using GameEngine.Scene;
using Voxmoor.Tools;
using Voxmoor.Tools.Extensions;

namespace Showcase.Pages;

internal static class RigPage
{
    /// <summary>The debug lines of moving bodies: their normals, and a box.</summary>
    [ShowcasePage("normals")]
    public static void Normals(Stage stage)
    {
        Show(stage);
        DebugLines.Enabled = true;
        // The list is completed before any component is added, so the search isn't still running
        // while the scene changes.
        var bodies = SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<SkinnedRenderer>()).ToList();
        foreach (var body in bodies)
            body.SceneObject.AddComponent<SkinnedMeshNormalsDebug>().NormalLength = 0.2f;
        var still = new Mesh { Name = "Still" };
        // Freezes the first body's present pose into a plain mesh, which then no longer follows
        // the bones. It serves to compare normals of a still mesh with those of the moving bodies.
        bodies[0].BakeMesh(still);
        stage.Show(still, new Vector3(0, 2, -2), bodies[0].SharedMaterial!).SceneObject.AddComponent<MeshNormalsDebug>();
        // The bounds belong to the mesh and know nothing of where it is shown, so the box is moved
        // by the same (0, 2, -2) as the mesh above. Change both together.
        Rendering.PreRender += _ => still.Bounds.GetOffsetBoundingBox(0, 2, -2).DrawGizmo(Color.White);
    }

    /// <summary>One body at rest, walking, waving while it walks, and outlined.</summary>
    [ShowcasePage("rig")]
    public static void Show(Stage stage)
    {
        stage.LookFrom(new Vector3(0.6f, 2.2f, 5.5f), new Vector3(0, 0.8f, 0));
        stage.Frames = 50;
        var rig = Body();
        var skin = Paint(rig);
        var controller = Controller();
        // The index chooses the variant: 0 rests, 1 walks, 2 walks and waves, and 3 rests with the
        // outline material. The x positions 1.95, 0.65, -0.65 and -1.95 are centred on 0.
        for (var i = 0; i < 4; i++)
        {
            var model = new SceneObject("Model");
            model.Transform.Position = new Vector3(1.95f - i * 1.3f, 0, 0);
            model.Transform.LocalEulerAngles = new Vector3(0, 20, 0);
            var bones = rig.BuildBones(model);
            var material = new Material(i == 3 ? "Entity/Outline" : "Entity/Opaque") { MainTexture = skin };
            var renderer = rig.AddSkin(model, bones, "body", material);
            renderer.Properties.SetFloat("_Outline", 0.02f);
            var animator = model.AddComponent<Animator>();
            animator.Controller = controller;
            // Any value but 0 selects the Walk state and is also its speed; 0 falls through to
            // Stand.
            animator.SetFloat(Animator.HashOf("MovementSpeed"), i is 1 or 2 ? 1 : 0);
            if (i == 2)
                animator.Play(Animator.HashOf("Wave"));
        }

        Ground(stage);
    }

    /// <summary>
    /// Positions are measured from the feet for the whole body, not from the parent bone: hips and
    /// chest both sit at 12. A box takes its lowest corner, its size and its place in the skin.
    /// Legs fill heights 0 to 12, the chest 12 to 24 and the head 24 to 32. The left limbs use the
    /// same skin area as the right ones, mirrored.
    /// </summary>
    internal static Rig Body()
    {
        var rig = new Rig("Person");
        var hips = rig.Root("root").Bone("hips", 0, 12, 0);
        var chest = hips.Bone("chest", 0, 12, 0).Box(-4, 12, -2, 8, 12, 4, 16, 16);
        chest.Bone("head", 0, 24, 0).Box(-4, 24, -4, 8, 8, 8, 0, 0);
        chest.Bone("armR", 5, 22, 0).Box(4, 12, -2, 4, 12, 4, 40, 16).Socket("handR", 6, 13, 0);
        chest.Bone("armL", -5, 22, 0).Box(-8, 12, -2, 4, 12, 4, 40, 16, mirrored: true).Socket("handL", -6, 13, 0);
        hips.Bone("legR", 2, 12, 0).Box(0, 0, -2, 4, 12, 4, 0, 16);
        hips.Bone("legL", -2, 12, 0).Box(-4, 0, -2, 4, 12, 4, 0, 16, mirrored: true);
        return rig;
    }

    private static AnimatorController Controller()
    {
        // One full sine wave for each round: 0 at phase 0, the full angle at 0.25, and its
        // negative at 0.75. It ends where it began, so the loop has no jump. Opposite signs make
        // each arm swing against the leg on its side.
        static Vector3 Swing(float phase, float degrees) => new(MathF.Sin(phase * MathF.Tau) * degrees, 0, 0);
        var walk = new AnimationClip("Walk", 0.9f, ClipWrap.Loop)
            .Turn("legR", phase => Swing(phase, 35)).Turn("legL", phase => Swing(phase, -35))
            .Turn("armR", phase => Swing(phase, -30)).Turn("armL", phase => Swing(phase, 30));
        var stand = new AnimationClip("Stand", 3, ClipWrap.Loop).Turn("armR", phase => new Vector3(0, 0, 2 + MathF.Sin(phase * MathF.Tau) * 2));
        // The first and last keys are equal and the last lies at the clip's full length of 2, so
        // the wave repeats smoothly.
        var wave = new AnimationClip("Wave", 2, ClipWrap.Loop)
            .Turn("armR", (0, Vector3.Zero), (0.4f, new Vector3(0, 0, 150)), (0.8f, new Vector3(0, 0, 120)), (1.2f, new Vector3(0, 0, 150)), (2, Vector3.Zero));
        // While walking, the conditions of both Base states hold, so Walk has to come before
        // Stand, which accepts everything. Wave has no condition and is started by Play; its own
        // layer lets the legs go on walking.
        return new AnimatorController().Parameter("MovementSpeed")
            .Layer("Base",
                new AnimatorState { Name = "Walk", Clip = walk, When = p => p.GetFloat("MovementSpeed") != 0, SpeedBy = "MovementSpeed" },
                new AnimatorState { Name = "Stand", Clip = stand, When = _ => true })
            .Layer("Hands", new AnimatorState { Name = "Wave", Clip = wave });
    }

    private static void Ground(Stage stage)
    {
        var mesh = new Mesh { Name = "Ground" };
        // Both triangles share the diagonal from corner 0 to corner 2 and turn the same way, so
        // the whole square faces up.
        mesh.SetVertices([new(-8, 0, -8), new(-8, 0, 8), new(8, 0, 8), new(8, 0, -8)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        var ground = stage.Show(mesh, Vector3.Zero, new Material("Unlit/Texture") { Color = new Color(0.45f, 0.6f, 0.38f) });
        ground.SceneObject.AddComponent<MeshCollider>().Mesh = mesh;
    }

    /// <summary>A colour for each side, and a face, so that a wrong side shows.</summary>
    private static Texture2D Paint(Rig rig)
    {
        var skin = new Texture2D(rig.SkinWidth, rig.SkinHeight) { Name = "Skin" };
        Dictionary<BoxSide, Color32> colors = new()
        {
            [BoxSide.Front] = new(90, 140, 200),
            [BoxSide.Back] = new(60, 90, 140),
            [BoxSide.Right] = new(200, 90, 80),
            [BoxSide.Left] = new(90, 180, 100),
            [BoxSide.Top] = new(240, 220, 120),
            [BoxSide.Bottom] = new(90, 70, 60),
        };
        // Boxes that share a skin area are painted over each other, and the later one wins. This
        // must be finished before the face is drawn, or it would cover the eyes.
        foreach (var box in rig.Bones.SelectMany(bone => bone.Boxes))
        {
            foreach (var (side, color) in colors)
            {
                // The rectangle counts rows from the top while the texture counts from the bottom,
                // so row 0 is written to Height - 1. The first row of each side is nearly white,
                // which shows if a side is upside down.
                var place = box.TextureOf(side);
                for (var y = (int)place.YMin; y < place.YMax; y++)
                {
                    for (var x = (int)place.XMin; x < place.XMax; x++)
                        skin.SetPixel(x, skin.Height - 1 - y, y == (int)place.YMin ? new Color32(250, 250, 250) : color);
                }
            }
        }

        // Eyes, and a mole on the body's right cheek: on the left as one looks at it.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(10, 11), (13, 11), (9, 14)])
            skin.SetPixel(x, skin.Height - 1 - y, Color32.White);
        return skin;
    }
}
