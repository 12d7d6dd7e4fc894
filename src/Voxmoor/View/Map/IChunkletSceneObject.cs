using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>Shows the mesh of one chunklet after another. Main thread only.</summary>
public interface IChunkletSceneObject : IPoolable, ITestableComponent, IReleasable
{
    /// <summary>The mesh got its first vertices or lost its last ones.</summary>
    event Action? EmptyMeshStateChanged;

    /// <summary>The object is no longer needed and may be reused.</summary>
    event Action<IChunkletSceneObject>? Dispose;

    /// <summary>Bit i for each <see cref="ChunkletMaterialType"/> i in use.</summary>
    int ChunkletMaterialTypes { get; }

    bool IsEmpty { get; }

    /// <summary>A mesh was set since the object came from its pool.</summary>
    bool IsMeshSet { get; }

    Mesh Mesh { get; }

    void Init(IChunklet chunklet, string name);

    void DisableAndClear();

    /// <summary>Gives itself back; its scene object stays.</summary>
    new void Destroy();

    /// <param name="materials">One for each part of the mesh.</param>
    void SetMaterials(Material[] materials);

    /// <returns>False when new light doesn't fit the mesh that is there.</returns>
    bool TrySetMesh(IMeshData meshData);
}
