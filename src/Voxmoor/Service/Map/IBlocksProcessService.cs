using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

/// <summary>Changes cells, with everything that hangs on it: light, meshes, neighbours and the server.</summary>
public partial interface IBlocksProcessService
{
    void PutBlockData(
        short blockId, byte metaData, Vector3i pos, bool sendEvent, bool notifyNeighbour, pBlockEntity? blockEntity);

    void RemoveBlockData(Vector3i pos, bool sendEvent, bool notifyNeighbour);
}
