using Testables.Interface;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

public interface IChunkletSceneObjectFactory : IReleasable
{
    /// <summary>Takes an object from the pool; it goes back when it is destroyed.</summary>
    IChunkletSceneObject CreateChunkletSceneObject(IChunklet chunklet);

    /// <param name="radius">The edge of the cube of chunklets for which idle objects are kept.</param>
    void Resize(int radius);
}
