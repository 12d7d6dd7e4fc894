/*
 * Keeps one mesh and one renderer for whichever chunklet it shows at the time. Init places it, and
 * TrySetMesh fills the mesh and derives from it whether the renderer is on and casts shadows.
 * DisableAndClear empties the mesh but keeps it for reuse; only Release destroys it.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

/// <remarks>Its one mesh is filled anew for every chunklet that it shows.</remarks>
public class ChunkletSceneObject : RuntimeInstantiatedItem, IChunkletSceneObject
{
    private readonly MeshRenderer _renderer;
    private readonly ITransform? _defaultParent;
    /// <summary>
    /// Starts true to agree with the renderer, which the constructor switches off.
    /// </summary>
    private bool _isEmpty = true;
    /// <summary>
    /// Shape of the last data put into the mesh, against which data with only light is checked.
    /// </summary>
    private int _shape;

    public ChunkletSceneObject(TestableSceneObject obj) : base(obj)
    {
        _renderer = ((EngineSceneObject)obj).obj.AddComponent<MeshRenderer>();
        _renderer.Mesh = Mesh;
        _renderer.Enabled = false;
        _defaultParent = obj.Transform.Parent;
    }

    public event Action? EmptyMeshStateChanged;

    public event Action<IChunkletSceneObject>? Dispose;

    public int ChunkletMaterialTypes { get; private set; }

    public bool IsEmpty
    {
        get => _isEmpty;
        private set
        {
            // Listeners hear of changes only, not of each new mesh.
            if (_isEmpty == value)
                return;
            _isEmpty = value;
            // Four in ten show nothing, and every camera would look at them.
            _renderer.Enabled = !value;
            EmptyMeshStateChanged?.Invoke();
        }
    }

    public bool IsMeshSet { get; private set; }

    public Mesh Mesh { get; } = new() { Name = nameof(ChunkletSceneObject) };

    public int VertexCount => Mesh.VertexCount;

    public void Init(IChunklet chunklet, string name) =>
        Obj.Transform.Position = (System.Numerics.Vector3)(chunklet.Position * Chunklet.SizeX);

    public bool TrySetMesh(IMeshData meshData)
    {
        Enabled = true;
        ArgumentNullException.ThrowIfNull(meshData);
        var shape = meshData.Shape;
        // Colours without vertices are new light for the mesh already here, and fit only if the
        // shape is the same. Otherwise the old mesh stays as it is, and false asks for a full
        // build.
        if (meshData is { Vertices.Count: 0, Colors.Count: > 0 } && shape != _shape)
        {
            // As many vertices aren't the same ones: grass would lend its green to the water.
            meshData.Dispose();
            return IsMeshSet = false;
        }

        // Zero types leave the earlier value of ChunkletMaterialTypes in place.
        IsMeshSet = meshData.ToMesh(Mesh, _renderer, out var types);
        if (types != 0)
            ChunkletMaterialTypes = types;
        _shape = shape;
        // Comes after IsMeshSet and the types, because the setter may raise an event whose
        // listeners read them.
        IsEmpty = Mesh.IsEmpty;
        // More than half of the land is caves without any sunlight to take away.
        _renderer.CastsShadows = IsUnderSky();
        return IsMeshSet;
    }

    public void SetMaterials(Material[] materials) => _renderer.SharedMaterials = materials;

    public void DisableAndClear()
    {
        Mesh.Clear();
        IsEmpty = true;
        IsMeshSet = false;
        Enabled = false;
    }

    /// <summary>
    /// Destroys nothing itself: it only tells the listeners of Dispose, and without any it does
    /// nothing.
    /// </summary>
    public override void Destroy() => Dispose?.Invoke(this);

    public override IList<IReleasable> Release()
    {
        Mesh.Destroy();
        return base.Release();
    }

    public override void OnGetFromPool()
    {
        base.OnGetFromPool();
        IsEmpty = true;
        IsMeshSet = false;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Listeners go before the clearing, which would otherwise tell the previous owner that the
        // mesh became empty.
        Dispose = null;
        EmptyMeshStateChanged = null;
        DisableAndClear();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;

    private bool IsUnderSky()
    {
        // The second UV set carries light; one vertex with Y above 0 is enough, and the search
        // stops there.
        foreach (var light in Mesh.GetUVs(1))
        {
            if (light.Y > 0)
                return true;
        }

        return false;
    }
}
