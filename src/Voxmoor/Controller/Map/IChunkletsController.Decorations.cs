using System.Collections.Concurrent;
using Voxmoor.View.Map;

namespace Voxmoor.Controller.Map;

public partial interface IChunkletsController
{
    /// <summary>The writings on the signs, by world position.</summary>
    ConcurrentDictionary<Vector3i, ITextMeshSceneObject> SignBlockText { get; }
}
