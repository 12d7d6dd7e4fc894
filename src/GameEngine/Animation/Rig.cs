using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>
/// A body made of boxes on named bones, described once. The skinned mesh, the layout of its skin and the loose parts of
/// a ragdoll all come from here. Bodies look forward (+z) and stand on y = 0; 16 texels are one unit.
/// </summary>
public sealed class Rig(string name, int skinWidth = 64, int skinHeight = 64)
{
    public const float TexelsPerUnit = 16;

    private readonly List<RigBone> _bones = [];
    private readonly Dictionary<string, Mesh> _skins = [];
    private readonly Dictionary<RigBone, Mesh> _parts = [];

    public string Name { get; } = name;

    public int SkinWidth { get; } = skinWidth;

    public int SkinHeight { get; } = skinHeight;

    public IReadOnlyList<RigBone> Bones => _bones;

    /// <summary>Adds a bone at the top; usually there is one.</summary>
    public RigBone Root(string bone, float x = 0, float y = 0, float z = 0) => Add(bone, null, new Vector3(x, y, z), default);

    internal RigBone Add(string bone, RigBone? parent, Vector3 joint, Vector3 angles)
    {
        var added = new RigBone(this, bone, parent, joint, _bones.Count) { Angles = angles };
        _bones.Add(added);
        return added;
    }

    /// <summary>Makes the bones as objects below the model, in the order of <see cref="Bones"/>.</summary>
    public Transform[] BuildBones(SceneObject model)
    {
        var made = new Transform[_bones.Count];
        foreach (var bone in _bones)
        {
            var obj = new SceneObject(bone.Name, bone.Parent is { } parent ? made[parent.Number].SceneObject : model);
            made[bone.Number] = obj.Transform;
            obj.Transform.LocalPosition = (bone.Joint - (bone.Parent?.Joint ?? Vector3.Zero)) / TexelsPerUnit;
            obj.Transform.LocalEulerAngles = bone.Angles;
        }

        return made;
    }

    /// <summary>Shows a layer of boxes on the bones of a model.</summary>
    /// <param name="obj">The name of the new object that holds the renderer.</param>
    public SkinnedRenderer AddSkin(SceneObject model, Transform[] bones, string obj, Material? material, string layer = "")
    {
        var renderer = new SceneObject(obj, model).AddComponent<SkinnedRenderer>();
        renderer.Mesh = GetMesh(layer);
        renderer.Bones = bones;
        renderer.BindPoses =
        [
            .. _bones.Select(bone =>
                Matrix4x4.CreateTranslation(-bone.Joint / TexelsPerUnit) * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(RestRotation(bone))))
        ];
        renderer.SharedMaterials = [material];
        return renderer;
    }

    /// <summary>Makes the loose parts of a ragdoll: one object for each bone with boxes, in the resting pose.</summary>
    public SceneObject AddParts(SceneObject model, string obj, Material? material, Action<SceneObject, Bounds>? prepare = null)
    {
        var holder = new SceneObject(obj, model);
        foreach (var bone in _bones)
        {
            if (bone.Boxes.Count == 0)
                continue;
            var part = new SceneObject(bone.Name, holder);
            part.Transform.LocalPosition = Center(bone) / TexelsPerUnit;
            var renderer = part.AddComponent<MeshRenderer>();
            renderer.Mesh = GetPart(bone);
            renderer.SharedMaterials = [material];
            prepare?.Invoke(part, renderer.Mesh.Bounds);
        }

        return holder;
    }

    /// <summary>The mesh of a layer in the resting pose, shared by all bodies.</summary>
    public Mesh GetMesh(string layer = "")
    {
        if (_skins.TryGetValue(layer, out var known) && known.IsAlive)
            return known;
        var builder = new BoxMeshBuilder(SkinWidth, SkinHeight);
        foreach (var bone in _bones)
        {
            foreach (var box in bone.Boxes)
            {
                if (box.Layer == layer)
                    builder.Add(box, Vector3.Zero, (byte)bone.Number);
            }
        }

        return _skins[layer] = builder.Build($"{Name}{layer}", skinned: true);
    }

    private Mesh GetPart(RigBone bone)
    {
        if (_parts.TryGetValue(bone, out var known) && known.IsAlive)
            return known;
        var builder = new BoxMeshBuilder(SkinWidth, SkinHeight);
        foreach (var box in bone.Boxes)
            builder.Add(box, -Center(bone), 0);
        return _parts[bone] = builder.Build($"{Name} {bone.Name}", skinned: false);
    }

    private static Vector3 Center(RigBone bone)
    {
        var box = Bounds.FromMinMax(bone.Boxes[0].Min, bone.Boxes[0].Min + bone.Boxes[0].Size);
        foreach (var other in bone.Boxes)
            box.Encapsulate(Bounds.FromMinMax(other.Min, other.Min + other.Size));
        return box.Center;
    }

    private static Quaternion RestRotation(RigBone bone) =>
        (bone.Parent == null ? Quaternion.Identity : RestRotation(bone.Parent)) * Rotations.FromEuler(bone.Angles);
}
