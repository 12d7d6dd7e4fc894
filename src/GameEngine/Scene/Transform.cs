using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Scene;

/// <summary>
/// Place, rotation and scale of a scene object, and its place in the tree. The world is left-handed: x right (east),
/// y up, z forward (north); positive yaw turns forward towards right.
/// </summary>
public sealed class Transform : Component
{
    private readonly List<Transform> _children = [];
    private Transform? _parent;
    private IMoveListener? _moveListener;
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _localToWorld = Matrix4x4.Identity;
    private bool _dirty = true;

    public IReadOnlyList<Transform> Children => _children;

    public int ChildCount => _children.Count;

    public Transform GetChild(int index) => _children[index];

    /// <summary>Changes whenever the world placement may have changed. Read the placement first, then keep the stamp.</summary>
    public int Stamp { get; private set; }

    /// <summary>Changes only when this object's own placement or parent changed, not when something above it moved.</summary>
    public int LocalStamp { get; private set; }

    public Transform? Parent
    {
        get => _parent;
        set => SetParent(value);
    }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value)
                return;
            _localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value)
                return;
            _localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>Euler degrees in 0..360, applied about z first, then x, then y.</summary>
    public Vector3 LocalEulerAngles
    {
        get => Rotations.ToEuler(_localRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    public Vector3 EulerAngles
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;
            _localScale = value;
            MarkMoved();
        }
    }

    /// <summary>The scale in the world, exact as long as no parent is turned and scaled unevenly.</summary>
    public Vector3 LossyScale => _parent == null ? _localScale : _parent.LossyScale * _localScale;

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = _parent == null ? value : _parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get => _parent == null ? _localRotation : Quaternion.Normalize(_parent.Rotation * _localRotation);
        set => LocalRotation = _parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(_parent.Rotation) * value);
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Rotations.Look(value, Vector3.UnitY);
    }

    /// <summary>Setting it turns the object the shortest way until its up axis points there.</summary>
    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitY, value);
    }

    /// <summary>Row-vector matrix: `Vector3.Transform(local, LocalToWorld)` gives the world point.</summary>
    public Matrix4x4 LocalToWorld
    {
        get
        {
            if (!_dirty)
                return _localToWorld;
            var local = Matrix4x4.CreateScale(_localScale) * Matrix4x4.CreateFromQuaternion(_localRotation);
            local.Translation = _localPosition;
            _localToWorld = _parent == null ? local : local * _parent.LocalToWorld;
            _dirty = false;
            return _localToWorld;
        }
    }

    public Matrix4x4 WorldToLocal => Matrix4x4.Invert(LocalToWorld, out var inverse) ? inverse : Matrix4x4.Identity;

    public Vector3 TransformPoint(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    public Vector3 InverseTransformPoint(Vector3 world) => Vector3.Transform(world, WorldToLocal);

    /// <summary>Turns a direction into the world, without scale.</summary>
    public Vector3 TransformDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 InverseTransformDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Inverse(Rotation));

    /// <summary>Turns and scales a vector into the world, without translation.</summary>
    public Vector3 TransformVector(Vector3 local) => Vector3.TransformNormal(local, LocalToWorld);

    public void LookAt(Vector3 point) => Forward = point - Position;

    /// <summary>Moves along the object's own axes.</summary>
    public void Translate(Vector3 by) => Position += TransformDirection(by);

    public void Rotate(Vector3 axis, float degrees) =>
        LocalRotation = Quaternion.Normalize(_localRotation * Rotations.AngleAxis(degrees, axis));

    /// <summary>Makes this the last child of the new parent; the local placement stays.</summary>
    public void SetParent(Transform? parent)
    {
        if (ReferenceEquals(parent, _parent))
            return;
        for (var above = parent; above is not null; above = above._parent)
        {
            if (above == this)
                throw new InvalidOperationException($"{SceneObject.Path} can't be placed under itself.");
        }

        if (_moveListener is not null)
        {
            _moveListener.OnMoved(SceneObject); // The place that it leaves has to know too.
            parent?.ReportMovesTo(_moveListener);
        }

        if (_parent == null)
            SceneRoots.Remove(SceneObject);
        else
            _parent._children.Remove(this);
        _parent = parent;
        if (parent == null)
            SceneRoots.Add(SceneObject);
        else
            parent._children.Add(this);
        MarkMoved();
        SceneObject.RefreshHierarchy();
    }

    public int SiblingIndex
    {
        get => _parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (_parent == null)
                return;
            _parent._children.Remove(this);
            _parent._children.Insert(Math.Clamp(value, 0, _parent._children.Count), this);
        }
    }

    /// <summary>A descendant by child names joined by "/"; the first child of a name wins. Names may hold any other text.</summary>
    public Transform? Find(string path)
    {
        if (path.Length == 0)
            return this;
        foreach (var child in _children)
        {
            if (!child.SceneObject.IsAlive)
                continue;
            var name = child.SceneObject.Name;
            if (!path.StartsWith(name, StringComparison.Ordinal))
                continue;
            if (path.Length == name.Length)
                return child;
            if (path[name.Length] == '/' && child.Find(path[(name.Length + 1)..]) is { } found)
                return found;
        }

        return null;
    }

    internal void RemoveChild(Transform child) => _children.Remove(child);

    internal void Detach()
    {
        _parent?._children.Remove(this);
        _parent = null;
    }

    /// <summary>Counts as a change for all who compare local stamps, though the placement stays.</summary>
    internal void Touch()
    {
        LocalStamp++;
        _moveListener?.OnMoved(SceneObject);
    }

    /// <summary>From now on the listener hears when this transform or one above it moves.</summary>
    internal void ReportMovesTo(IMoveListener listener)
    {
        for (var at = this; at is { _moveListener: null }; at = at._parent)
            at._moveListener = listener;
    }

    private void MarkMoved()
    {
        MarkChanged();
        Touch();
    }

    private void MarkChanged()
    {
        Stamp++;
        // A clean child implies a clean parent, so below a dirty one everything is dirty already.
        if (_dirty)
            return;
        _dirty = true;
        foreach (var child in _children)
            child.MarkChanged();
    }
}
