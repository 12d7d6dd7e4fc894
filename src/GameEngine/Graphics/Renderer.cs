using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>
/// Shows a mesh at the place of its object. Part i of the mesh is drawn with material i; parts without a material and
/// materials without a part are left out.
/// </summary>
public abstract class Renderer : Behaviour
{
    private PropertyBlock?[] _slots = [];
    private PropertyBlock? _properties;
    private Bounds _bounds;
    private Mesh? _boundsMesh;
    private int _boundsVersion = -1;
    private int _placementStamp = -1;

    /// <summary>The object came into a camera's view.</summary>
    public event Action? BecameVisible;

    /// <summary>The object left the view of all cameras, or was switched off.</summary>
    public event Action? BecameInvisible;

    /// <summary>The materials, shared with other renderers. Change how this one looks through <see cref="Properties"/>.</summary>
    public Material?[] SharedMaterials { get; set; } = [];

    public Material? SharedMaterial
    {
        get => SharedMaterials.Length > 0 ? SharedMaterials[0] : null;
        set
        {
            if (SharedMaterials.Length == 1)
                SharedMaterials[0] = value;
            else
                SharedMaterials = [value];
        }
    }

    /// <summary>Values of this object alone, for all its materials.</summary>
    public PropertyBlock Properties => _properties ??= new PropertyBlock();

    /// <summary>Whether a camera saw the object in the last drawn frame.</summary>
    public bool IsVisible { get; private set; }

    /// <summary>Moves the object behind (positive) or before others of its queue.</summary>
    public int SortingOrder { get; set; }

    /// <summary>Whether the object darkens the ground below it while shadows are on.</summary>
    public bool CastsShadows { get; set; } = true;

    /// <summary>The box around the object in the world.</summary>
    public virtual Bounds Bounds
    {
        get
        {
            if (DrawnMesh is not { } mesh)
                return new Bounds(Transform.Position, Vector3.Zero);
            if (_boundsMesh == mesh && _boundsVersion == mesh.BoundsVersion && _placementStamp == Transform.Stamp)
                return _bounds;
            var placement = Placement;
            _bounds = LocalBounds(mesh).Transform(placement);
            IsMirrored = placement.GetDeterminant() < 0;
            (_boundsMesh, _boundsVersion, _placementStamp) = (mesh, mesh.BoundsVersion, Transform.Stamp);
            return _bounds;
        }
    }

    internal abstract Mesh? DrawnMesh { get; }

    internal virtual Matrix4x4 Placement => Transform.LocalToWorld;

    /// <summary>Three rows for each bone; empty for rigid things.</summary>
    internal virtual ReadOnlySpan<Vector4> BoneRows => default;

    /// <summary>A negative scale turns the triangles round. Known after <see cref="Bounds"/>.</summary>
    internal bool IsMirrored { get; private set; }

    internal int ListIndex { get; set; } = -1;

    internal long SeenInFrame { get; set; } = -1;

    /// <summary>Values of one of the materials alone; they stand before <see cref="Properties"/>.</summary>
    public PropertyBlock SlotProperties(int material)
    {
        if (_slots.Length <= material)
            Array.Resize(ref _slots, material + 1);
        return _slots[material] ??= new PropertyBlock();
    }

    /// <summary>Gives this renderer a copy of its first material and returns it. Destroy it with the object.</summary>
    public Material MakeOwnMaterial()
    {
        var own = SharedMaterials[0]!.Copy();
        SharedMaterials = [.. SharedMaterials];
        return SharedMaterials[0] = own;
    }

    /// <summary><see cref="Properties"/>, if anybody asked for them. The land's many pieces have none, and are drawn faster without.</summary>
    internal PropertyBlock? FindProperties() => _properties;

    internal PropertyBlock? FindSlot(int material) => material < _slots.Length ? _slots[material] : null;

    /// <summary>Called when a camera is about to draw the object.</summary>
    internal virtual void PrepareFor(Camera camera)
    {
    }

    private protected virtual Bounds LocalBounds(Mesh mesh) => mesh.Bounds;

    internal void SetVisible(bool visible)
    {
        if (IsVisible == visible)
            return;
        IsVisible = visible;
        if ((visible ? BecameVisible : BecameInvisible) is { } handlers)
            Guard.Run(handlers, ToString());
    }

    protected internal override void OnEnabled() => RendererList.Add(this);

    protected internal override void OnDisabled()
    {
        RendererList.Remove(this);
        SetVisible(false);
    }
}
