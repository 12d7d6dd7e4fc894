using System.Numerics;

namespace GameEngine.Animation;

/// <summary>A joint of a body with the boxes that hang on it.</summary>
public sealed class RigBone
{
    private readonly Rig _rig;
    private readonly List<RigBox> _boxes = [];

    internal RigBone(Rig rig, string name, RigBone? parent, Vector3 joint, int number)
    {
        _rig = rig;
        Name = name;
        Parent = parent;
        Joint = joint;
        Number = number;
    }

    public string Name { get; }

    public RigBone? Parent { get; }

    /// <summary>The point about which it turns, in texels in the space of the whole body.</summary>
    public Vector3 Joint { get; }

    public IReadOnlyList<RigBox> Boxes => _boxes;

    internal int Number { get; }

    /// <summary>Adds a bone below this one and returns it.</summary>
    public RigBone Bone(string name, float x, float y, float z) => _rig.Add(name, this, new Vector3(x, y, z));

    /// <summary>Adds an empty place that things can be fixed to, and returns this bone.</summary>
    public RigBone Socket(string name, float x, float y, float z)
    {
        _rig.Add(name, this, new Vector3(x, y, z));
        return this;
    }

    /// <summary>Adds a box and returns this bone.</summary>
    public RigBone Box(RigBox box)
    {
        _boxes.Add(box);
        return this;
    }

    /// <param name="u">Place of the unfolded box in the skin, from its upper left corner.</param>
    public RigBone Box(float x, float y, float z, float width, float height, float depth, int u, int v, bool mirrored = false) =>
        Box(new RigBox(new Vector3(x, y, z), new Vector3(width, height, depth), u, v) { Mirrored = mirrored });
}
