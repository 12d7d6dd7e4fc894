using GameEngine.Scene;
using Voxmoor.Module.Map.Inventory.View;

namespace Voxmoor.Module.Map.BlockEntities;

/// <summary>The player's slots beside those of a block.</summary>
public abstract class BlockEntityWindowTemplate : InventoryPaletteTemplate
{
    /// <summary>Holds all that belongs to the block.</summary>
    public SceneObject SlotsParent { get; set; } = null!;
}
