using Voxmoor.Controller.Map;

namespace Voxmoor.Model.Map;

/// <summary>Turns chunklets into mesh data. Several threads may build at the same time.</summary>
public interface IChunkletBuilder
{
    bool IsReadyToBuild { get; }

    /// <summary>
    /// Builds on the calling thread. Chunklets with nothing to show give empty data. An exception reaches the caller, and
    /// then there was no callback.
    /// </summary>
    /// <param name="callback">Gets the data and owns them.</param>
    /// <param name="onlyLight">The cells are the same as in the last build: renew colours and light alone.</param>
    void Build(IChunkletsController chunkletsController, IChunklet chunklet, Action<IMeshData>? callback, bool onlyLight);

    void Reset();
}
