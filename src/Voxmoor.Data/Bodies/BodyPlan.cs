using System.Numerics;

namespace Voxmoor.Data.Bodies;

/// <summary>
/// A body of boxes on named bones, described once: the game builds its meshes from it, and painters its skins. It looks forward
/// (+z) and stands on y = 0. Boxes are added to the bone that was named last.
/// </summary>
public sealed class BodyPlan(string name, float scale = 1)
{
    private const float Tolerance = 0.01f;

    private readonly List<BodyBone> _bones = [];
    private readonly List<BodyBox> _boxes = [];
    private readonly Dictionary<string, (int Width, int Height)> _pictures = [];
    private int _bone;
    private string _layer = "";
    private string _picture = "";

    public string Name { get; } = name;

    /// <summary>Of the whole body.</summary>
    public float Scale { get; } = scale;

    /// <summary>Babies have large heads.</summary>
    public float HeadScale { get; init; } = 1;

    /// <summary>How far the neck leans forward, in degrees; the head stays nearly level.</summary>
    public float NeckLean { get; init; }

    // The bones that all gaits move.
    public string BodyBone { get; private set; } = "";
    public string HeadBone { get; private set; } = "";
    public string TailBone { get; private set; } = "";

    public IReadOnlyList<BodyBone> Bones => _bones;

    public IReadOnlyList<BodyBox> Boxes => _boxes;

    /// <summary>Width and height of a picture in texels.</summary>
    public (int Width, int Height) SizeOf(string picture = "")
    {
        // Pictures are painted in parallel.
        lock (_boxes)
        {
            Pack();
            return _pictures.GetValueOrDefault(picture, (16, 16));
        }
    }

    /// <summary>Goes to a bone. It is made, with all those above it, when there is none yet.</summary>
    /// <param name="path">Names from the top, between strokes.</param>
    public BodyPlan Bone(string path, float x = 0, float y = 0, float z = 0, Vector3 angles = default)
    {
        (_layer, _picture) = ("", "");
        _bone = _bones.FindIndex(bone => bone.Path == path);
        if (_bone >= 0)
            return this;
        var cut = path.LastIndexOf('/');
        var parent = -1;
        if (cut > 0)
        {
            Bone(path[..cut], x, y, z);
            parent = _bone;
        }

        _bones.Add(new BodyBone(path[(cut + 1)..], path, parent, new Vector3(x, y, z), angles));
        _bone = _bones.Count - 1;
        return this;
    }

    public BodyPlan Body(string path, float x = 0, float y = 0, float z = 0)
    {
        Bone(path, x, y, z);
        BodyBone = _bones[_bone].Name;
        return this;
    }

    public BodyPlan Head(string path, float x = 0, float y = 0, float z = 0)
    {
        Bone(path, x, y, z);
        HeadBone = _bones[_bone].Name;
        return this;
    }

    public BodyPlan Tail(string path, float x = 0, float y = 0, float z = 0)
    {
        Bone(path, x, y, z);
        TailBone = _bones[_bone].Name;
        return this;
    }

    /// <summary>The next boxes of this bone form an object of their own.</summary>
    /// <param name="picture">When it has its own.</param>
    public BodyPlan Layer(string layer, string picture = "")
    {
        (_layer, _picture) = (layer, picture);
        return this;
    }

    public BodyPlan Box(string part, float x, float y, float z, float width, float height, float depth, float grow = 0)
    {
        _boxes.Add(new BodyBox(part, _bone, new Vector3(x, y, z), new Vector3(width, height, depth)) { Layer = _layer, Picture = _picture, Grow = grow });
        _pictures.Clear();
        return this;
    }

    /// <summary>A box in the middle of the body.</summary>
    public BodyPlan Mid(string part, float y, float z, float width, float height, float depth, float grow = 0) =>
        Box(part, -width / 2, y, z, width, height, depth, grow);

    /// <summary>Two boxes on both sides of the body.</summary>
    /// <param name="x">The inner edge of the right one.</param>
    public BodyPlan Pair(string part, float x, float y, float z, float width, float height, float depth, float grow = 0) =>
        Box(part, x, y, z, width, height, depth, grow).Box(part, -x - width, y, z, width, height, depth, grow);

    /// <summary>Four legs below a bone, called legFR, legFL, legBR and legBL.</summary>
    /// <param name="x">From the middle of the body to the middle of a leg.</param>
    public BodyPlan Legs(string parent, float x, float front, float back, float width, float height, float depth = 0)
    {
        if (depth == 0)
            depth = width;
        foreach (var (leg, side, z) in new[] { ("legFR", x, front), ("legFL", -x, front), ("legBR", x, back), ("legBL", -x, back) })
            Bone($"{parent}/{leg}", side, height, z).Box(z == front ? "legF" : "legB", side - width / 2, 0, z - depth / 2, width, height, depth);
        return this;
    }

    /// <summary>Finds room for all boxes: row by row, the tallest first.</summary>
    private void Pack()
    {
        if (_pictures.Count > 0)
            return;
        foreach (var picture in _boxes.GroupBy(box => box.Picture))
        {
            var width = 32;
            int height;
            while ((height = Pack([.. picture], width)) > width)
                width *= 2;
            _pictures[picture.Key] = (width, Round(height));
        }

        KeepApart([.. _boxes.Where(box => box.Layer.Length == 0)]);
    }

    /// <summary>Keeps sides apart that lie in one plane.</summary>
    private static void KeepApart(BodyBox[] boxes)
    {
        // Eyes and other things close to the skin must stay outside.
        const float step = 0.015f, most = 0.045f;
        for (var i = 0; i < boxes.Length; i++)
        {
            var taken = boxes[..i].Where(boxes[i].Flickers).Select(box => box.Clearance).ToHashSet();
            var clearance = 0f;
            while (taken.Contains(clearance) && clearance < most)
                clearance += step;
            boxes[i].Clearance = clearance;
        }
    }

    private static int Round(int height)
    {
        var round = 8;
        while (round < height)
            round *= 2;
        return round;
    }

    private static int Pack(List<BodyBox> boxes, int width)
    {
        var placed = new List<BodyBox>();
        int x = 0, y = 0, row = 0;
        foreach (var box in boxes.OrderByDescending(box => box.Height + box.Depth))
        {
            box.Mirrored = false;
            if (placed.Find(other => other.Part == box.Part && (other.Size - box.Size).Length() < Tolerance) is { } twin)
            {
                (box.TextureX, box.TextureY) = (twin.TextureX, twin.TextureY);
                box.Mirrored = twin.Center.X * box.Center.X < -Tolerance;
                continue;
            }

            int w = 2 * (box.Width + box.Depth), h = box.Height + box.Depth;
            if (w > width)
                return int.MaxValue;
            if (x + w > width)
                (x, y, row) = (0, y + row, 0);
            (box.TextureX, box.TextureY) = (x, y);
            x += w;
            row = Math.Max(row, h);
            placed.Add(box);
        }

        return y + row;
    }
}
