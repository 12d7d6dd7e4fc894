using Voxmoor.Model.Map;

namespace Voxmoor.View.Map;

/// <summary>Shows the mesh of one chunklet.</summary>
public partial interface IChunkletSceneObject
{
    event Action? EmptyMeshStateChanged;

    /// <summary>The object is no longer needed and may be reused.</summary>
    event Action<IChunkletSceneObject>? Dispose;

    bool IsEmpty { get; }

    bool IsMeshSet { get; }

    int VertexCount { get; }

    void Init(IChunklet chunklet, string name);

    void DisableAndClear();

    void Destroy();

    bool TrySetMesh(IMeshData meshData);
}
