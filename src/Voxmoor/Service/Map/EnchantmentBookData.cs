using Voxmoor.View.Map;

namespace Voxmoor.Service.Map;

/// <summary>One enchanting table.</summary>
public sealed class EnchantmentBookData(Vector3i position)
{
    public Vector3i Position { get; } = position;

    /// <summary>None until the chunklet is built.</summary>
    public IEnchantedTableBookSceneObject? SceneObject { get; set; }
}
