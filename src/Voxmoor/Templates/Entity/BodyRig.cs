/*
 * Turns a BodyPlan into the bones, skins and loose parts a body is shown with. Of keeps one
 * BodyRig per plan name, and its constructor makes one Rig for each picture that the boxes use.
 * These rigs hold the same bones in the same order, so the Transform array from BuildBones fits
 * whichever rig AddSkin or AddLayers picks afterwards. GetPart makes stiff meshes for single bones
 * and keeps them in _parts, from which AddRemains builds the loose remains.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Physics;
using GameEngine.Scene;
using Voxmoor.Data.Bodies;

namespace Voxmoor.Templates.Entity;

/// <summary>Makes meshes of a body's plan, shared by all bodies of that kind.</summary>
internal sealed class BodyRig
{
    private static readonly Dictionary<string, BodyRig> Known = [];

    private readonly BodyPlan _plan;
    private readonly Dictionary<string, Rig> _rigs = [];
    private readonly Dictionary<(int Bone, string Layer), Mesh> _parts = [];

    /// <summary>
    /// The empty picture is added even if no box uses it, because BuildBones reads the rig under
    /// that key.
    /// </summary>
    private BodyRig(BodyPlan plan)
    {
        _plan = plan;
        plan.SizeOf();
        foreach (var picture in plan.Boxes.Select(box => box.Picture).Append("").Distinct())
            _rigs[picture] = MakeRig(picture);
    }

    public static BodyRig Of(string name) => Known.TryGetValue(name, out var known) ? known : Known[name] = new BodyRig(BodyPlans.Get(name));

    public BodyPlan Plan => _plan;

    public Transform[] BuildBones(SceneObject model)
    {
        var bones = _rigs[""].BuildBones(model);
        if (_plan.HeadScale != 1 && Array.Find(bones, bone => bone.SceneObject.Name == _plan.HeadBone) is { } head)
            head.LocalScale = new Vector3(_plan.HeadScale);
        // The head turns back by 0.6 of the lean: a NeckLean of 30 turns the neck by 30 and the
        // head by -18. A plan that leans needs both bones, or the lookup gives null and this
        // throws.
        if (_plan.NeckLean != 0)
        {
            Array.Find(bones, bone => bone.SceneObject.Name == "neck")!.LocalEulerAngles = new Vector3(_plan.NeckLean, 0, 0);
            Array.Find(bones, bone => bone.SceneObject.Name == _plan.HeadBone)!.LocalEulerAngles = new Vector3(_plan.NeckLean * -0.6f, 0, 0);
        }

        return bones;
    }

    public SkinnedRenderer AddSkin(SceneObject parent, Transform[] bones, string name, Material? material, string layer = "")
    {
        // The first box of a layer decides the picture for the whole layer, so its boxes must
        // share one: MakeRig puts a box only into the rig of its own picture. A layer without
        // boxes falls back to the empty picture.
        var picture = _plan.Boxes.FirstOrDefault(box => box.Layer == layer)?.Picture ?? "";
        return _rigs[picture].AddSkin(parent, bones, name, material, layer);
    }

    /// <summary>The body and, as a second part of the mesh, the same a little larger.</summary>
    public Mesh BuildTwice(float grow)
    {
        var (width, height) = _plan.SizeOf();
        var builder = new BoxMeshBuilder(width, height);
        var boxes = _plan.Boxes.Where(box => box.Layer.Length == 0).ToArray();
        foreach (var box in boxes)
            builder.Add(ToRig(box, ""), Vector3.Zero, box.Bone);
        // Same boxes in the same order as above, so both passes yield equally many triangles. Here
        // grow replaces the sum of Grow and Clearance from ToRig and is not added to it.
        foreach (var box in boxes)
            builder.Add(ToRig(box, "") with { Grow = grow }, Vector3.Zero, box.Bone);
        var mesh = builder.Build($"{_plan.Name} twice", skinned: true);
        // Copied out before the index list is rewritten. Cutting it in the middle is right only
        // while both passes add the same boxes and the builder keeps their order.
        var triangles = mesh.GetTriangles().ToArray();
        mesh.SetSubMeshCount(2);
        mesh.SetTriangles(triangles.AsSpan(0, triangles.Length / 2));
        mesh.SetTriangles(triangles.AsSpan(triangles.Length / 2), 1);
        return mesh;
    }

    /// <summary>Makes everything that can be shown and hidden: on its bone, the charge of a creeper around its whole body. It starts hidden.</summary>
    public void AddLayers(Transform[] bones, Material material, Func<BodyBox, bool>? wanted = null)
    {
        // The filter only decides which layers are made. AddSkin gets the layer's name and not the
        // filtered boxes, so one wanted box brings in its whole layer.
        foreach (var layer in _plan.Boxes.Where(box => box.Layer.Length > 0 && (wanted == null || wanted(box))).GroupBy(box => box.Layer))
        {
            var parent = layer.Key == "ChargedShell" ? bones[0].Parent! : bones[layer.First().Bone];
            AddSkin(parent.SceneObject, bones, layer.Key, material, layer.Key).Enabled = false;
        }
    }

    /// <summary>A stiff part that hangs on its bone.</summary>
    public Mesh GetPart(int bone, string layer = "")
    {
        // A mesh that the engine has destroyed is still in the dictionary, so a hit counts only
        // while the mesh is alive; otherwise it is built again and replaces the entry.
        if (_parts.TryGetValue((bone, layer), out var known) && known.IsAlive)
            return known;
        // There must be at least one box for this bone and layer, as the next line reads the
        // first. AddRemains checks that before each call.
        var boxes = _plan.Boxes.Where(box => box.Bone == bone && box.Layer == layer).ToArray();
        var (width, height) = _plan.SizeOf(boxes[0].Picture);
        var builder = new BoxMeshBuilder(width, height);
        foreach (var box in boxes)
            builder.Add(ToRig(box, ""), -_plan.Bones[bone].Joint);
        return _parts[(bone, layer)] = builder.Build($"{_plan.Name} {_plan.Bones[bone].Name}{layer}", skinned: false);
    }

    /// <summary>The remains: a loose part for each bone with boxes, called like the bone with a D. Hidden at first.</summary>
    public SceneObject AddRemains(SceneObject model, Transform[] bones)
    {
        var remains = new SceneObject("PhysicsModel", model);
        // One for all parts of one body, which fade together.
        var material = new Material("Entity/Opaque");
        for (var i = 0; i < _plan.Bones.Count; i++)
        {
            if (!_plan.Boxes.Any(box => box.Bone == i && box.Layer.Length == 0))
                continue;
            var bone = _plan.Bones[i];
            var part = new SceneObject(bone.Name + "D", remains);
            // The parts lie side by side under the remains, not nested like the bones, so each
            // takes its joint's place as the plan gives it, turned from texels into units.
            part.Transform.LocalPosition = bone.Joint / Rig.TexelsPerUnit;
            part.Transform.LocalScale = bones[i].LocalScale;
            AddMesh(part, GetPart(i), material);
            var body = part.AddComponent<RigidBody>();
            var extents = GetPart(i).Bounds.Extents * _plan.Scale;
            // The smallest half extent, but at least 0.05: extents of 0.25, 0.02 and 0.1 at a
            // Scale of 1 give 0.05.
            body.Radius = MathF.Max(0.05f, MathF.Min(extents.X, MathF.Min(extents.Y, extents.Z)));
            if (_plan.Boxes.Any(box => box.Bone == i && box.Layer == "Wool"))
                AddMesh(new SceneObject($"Wool{char.ToUpperInvariant(bone.Name[0])}{bone.Name[1..]}D", part), GetPart(i, "Wool"), material);
        }

        remains.SetActive(false);
        return remains;
    }

    private static void AddMesh(SceneObject obj, Mesh mesh, Material material)
    {
        var renderer = obj.AddComponent<MeshRenderer>();
        renderer.Mesh = mesh;
        renderer.SharedMaterial = material;
    }

    private static RigBox ToRig(BodyBox box, string layer) =>
        new(box.Min, box.Size, box.TextureX, box.TextureY) { Grow = box.Grow + box.Clearance, Mirrored = box.Mirrored, Layer = layer };

    private Rig MakeRig(string picture)
    {
        var (width, height) = _plan.SizeOf(picture);
        var rig = new Rig(_plan.Name, width, height);
        var made = new List<RigBone>();
        for (var i = 0; i < _plan.Bones.Count; i++)
        {
            var (bone, joint) = (_plan.Bones[i], _plan.Bones[i].Joint);
            // A parent must come before its children in the plan, because made holds only the
            // bones up to this one. A negative Parent marks a root.
            made.Add(bone.Parent < 0 ? rig.Root(bone.Name, joint.X, joint.Y, joint.Z) : made[bone.Parent].Bone(bone.Name, joint.X, joint.Y, joint.Z));
            foreach (var box in _plan.Boxes)
            {
                if (box.Bone == i && box.Picture == picture)
                    made[i].Box(ToRig(box, box.Layer));
            }
        }

        return rig;
    }
}
