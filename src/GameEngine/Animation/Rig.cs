using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>
/// A body made of boxes on named bones, described once. The skinned mesh and the layout of its skin come from here. Bodies look
/// forward (+z) and stand on y = 0; 16 texels are one unit.
/// </summary>
public sealed class Rig(string name, int skinWidth = 64, int skinHeight = 64)
{
    public const float TexelsPerUnit = 16;

    private readonly List<RigBone> _bones = [];
    private readonly Dictionary<string, Mesh> _skins = [];

    public string Name { get; } = name;

    public int SkinWidth { get; } = skinWidth;

    public int SkinHeight { get; } = skinHeight;

    public IReadOnlyList<RigBone> Bones => _bones;

    /// <summary>Adds a bone at the top; usually there is one.</summary>
    public RigBone Root(string bone, float x = 0, float y = 0, float z = 0) => Add(bone, null, new Vector3(x, y, z));

    internal RigBone Add(string bone, RigBone? parent, Vector3 joint)
    {
        var added = new RigBone(this, bone, parent, joint, _bones.Count);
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
        renderer.BindPoses = [.. _bones.Select(bone => Matrix4x4.CreateTranslation(-bone.Joint / TexelsPerUnit))];
        renderer.SharedMaterials = [material];
        return renderer;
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
                    builder.Add(box, Vector3.Zero, bone.Number);
            }
        }

        return _skins[layer] = builder.Build($"{Name}{layer}", skinned: true);
    }
}
