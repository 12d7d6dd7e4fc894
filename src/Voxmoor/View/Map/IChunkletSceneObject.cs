using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>Shows the mesh of one chunklet. Main thread only.</summary>
public interface IChunkletSceneObject : IPoolable, ITestableComponent, IReleasable
{
    /// <summary>The mesh became empty, or no longer is.</summary>
    event Action? EmptyMeshStateChanged;

    /// <summary>The object is no longer needed and may be reused.</summary>
    event Action<IChunkletSceneObject>? Dispose;

    /// <summary>Bit i for each <see cref="ChunkletMaterialType"/> i that the mesh uses, in the order of its parts.</summary>
    int ChunkletMaterialTypes { get; }

    bool IsEmpty { get; }

    /// <summary>A mesh came since the object was taken from its pool.</summary>
    bool IsMeshSet { get; }

    Mesh Mesh { get; }

    int VertexCount { get; }

    void Init(IChunklet chunklet, string name);

    void DisableAndClear();

    /// <summary>Asks its owner to take it back.</summary>
    new void Destroy();

    /// <param name="materials">One for each part of the mesh.</param>
    void SetMaterials(Material[] materials);

    /// <returns>False when new light didn't fit the old mesh: the chunklet has to be built in full.</returns>
    bool TrySetMesh(IMeshData meshData);
}
