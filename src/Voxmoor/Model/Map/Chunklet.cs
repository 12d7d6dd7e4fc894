/*
 * Tracks the state of one cube of cells and of its mesh. The cell writers keep the two block
 * counts, from which emptiness and solidity follow, while a scene object handed in through
 * SetChunkletSceneObject holds the mesh. Its EmptyMeshStateChanged event is passed on as
 * VisibleStateChanged, but only when the result differs from the last one. After Dispose the scene
 * object is gone, and SetMaterials and Disable just log an error.
 */
using System.Collections.Concurrent;
using GameEngine.Graphics;
using Voxmoor.Model.Particles;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

public partial class Chunklet : IChunklet
{
    private const int AmountVertexForComplexMesh = 10_000;

    private bool _currentVisibleState;

    public Chunklet(Vector3i position)
    {
        Position = position;
        Bounds = new Bounds((Vector3)(position * SizeX) + (Vector3)ChunkletCenter, (Vector3)ChunkletCenter);
    }

    public event Action<Vector3i, bool>? VisibleStateChanged;

    public Vector3i Position { get; }
    public Bounds Bounds { get; }
    public IChunkletSceneObject? ChunkletGO { get; private set; }
    public ConcurrentDictionary<Vector3i, ParticleProperty> ParticleBlocks { get; } = new();
    /// <summary>
    /// Starts at 4096, so a new chunklet counts as empty, and therefore as built, until a writer
    /// lowers the number.
    /// </summary>
    public int EmptyBlocksCount { get; set; } = BlocksCount;
    public int SolidBlocksCount { get; set; }
    public bool HasBlockOnHeightMap { get; set; }
    public bool HasStubNeighbor { get; set; } = true;
    public bool IsBuilding { get; set; }
    public int BuildNumber { get; set; }
    public int FailedBuilds { get; set; }
    public bool IsDisposed { get; private set; }
    public bool IsInFrustum { get; private set; }
    public DirtyStatus QueuedDirtyStatus { get; set; }

    public virtual bool IsSolid => SolidBlocksCount == BlocksCount;

    public virtual bool IsStub => false;

    public bool IsAllBlocksEmpty => EmptyBlocksCount == BlocksCount;

    public bool IsBuilt => IsAllBlocksEmpty || ChunkletGO is { IsMeshSet: true };

    public Mesh? Mesh => ChunkletGO?.Mesh;

    public bool HasComplexMesh => Mesh is { VertexCount: > AmountVertexForComplexMesh };

    /// <summary>
    /// Also true when there is no scene object.
    /// </summary>
    private bool IsMeshEmpty => ChunkletGO is not { IsEmpty: false };

    public void SetChunkletSceneObject(IChunkletSceneObject chunkletSceneObject)
    {
        chunkletSceneObject.EmptyMeshStateChanged += OnEmptyMeshStateChanged;
        ChunkletGO = chunkletSceneObject;
    }

    public void SetMaterials(Material[] materials)
    {
        if (IsDisposed)
            Loggers.Map.Error($"SetMaterials ChunkletGO {Position} was disposed");
        else if (!IsMeshEmpty)
            ChunkletGO!.SetMaterials(materials);
    }

    /// <summary>
    /// Needs SetChunkletSceneObject first and throws without a scene object.
    /// </summary>
    public bool TrySetMesh(IMeshData meshData) => ChunkletGO!.TrySetMesh(meshData);

    public void UpdateVisibility(in Frustum frustum) => IsInFrustum = frustum.Intersects(Bounds);

    public void Disable()
    {
        if (IsDisposed)
            Loggers.Map.Error($"Disable ChunkletGO {Position} was disposed");
        else
            ChunkletGO?.DisableAndClear();
    }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        HasStubNeighbor = true;
        IsBuilding = false;
        QueuedDirtyStatus = DirtyStatus.None;
        ParticleBlocks.Clear();
        if (ChunkletGO is not { } sceneObject)
            return;
        // Unhooked before Destroy, so that the end of the mesh does not raise VisibleStateChanged.
        sceneObject.EmptyMeshStateChanged -= OnEmptyMeshStateChanged;
        ChunkletGO = null;
        sceneObject.Destroy();
    }

    private void OnEmptyMeshStateChanged()
    {
        // A chunklet without blocks counts as visible although it has no mesh; false means that
        // there are blocks whose mesh is missing or empty. The stored state starts as false, so a
        // first event with that result is not passed on.
        var visible = !IsMeshEmpty || IsAllBlocksEmpty;
        if (visible == _currentVisibleState)
            return;
        _currentVisibleState = visible;
        VisibleStateChanged?.Invoke(Position, visible);
    }
}
