/*
 * Binds the general block entity controller to the furnace and its view, without adding behaviour
 * of its own.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Service.Network;

namespace Voxmoor.Module.Map.BlockEntities.FurnaceEntity;

public sealed class FurnaceController(Furnace furnace, IProcessEventService eventService, PlayerInventory playerInventory)
    : BlockEntityController<FurnaceView>(furnace, eventService, playerInventory);
