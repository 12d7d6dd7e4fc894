using Testables.Interface;

namespace Voxmoor.Service.Map;

/// <summary>The books over the enchanting tables of one map. Any thread may add tables; the rest is for the main thread.</summary>
public interface IEnchantedTableBookSceneObjectService : IReleasable
{
    /// <summary>The tables by their chunklets.</summary>
    IReadOnlyDictionary<Vector3i, EnchantmentBookData[]> EnchantmentTableBooks { get; }

    void Add(Vector3i chunkletPosition, Vector3i position);

    void Remove(Vector3i position);

    void ClearChunklet(Vector3i chunkletPosition);

    /// <summary>The chunklet was built: its tables get their books.</summary>
    void Update(Vector3i chunkletPosition);
}
