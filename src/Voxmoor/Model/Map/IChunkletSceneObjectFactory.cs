using Testables.Interface;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

/// <summary>Hands out the objects that show chunklets, and takes them back by itself.</summary>
public interface IChunkletSceneObjectFactory : IReleasable
{
    IChunkletSceneObject CreateChunkletSceneObject(IChunklet chunklet);

    /// <param name="radius">The edge of the cube of chunklets that may lie idle.</param>
    void Resize(int radius);
}
