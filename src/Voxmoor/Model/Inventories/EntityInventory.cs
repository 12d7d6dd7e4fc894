using Voxmoor.Service.Network;

namespace Voxmoor.Model.Inventories;

/// <summary>The slots of the block whose window is open.</summary>
public class EntityInventory(IProcessActionService actionService) : Inventory(InventoryType.Chunk, actionService);
