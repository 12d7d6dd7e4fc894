/*
 * Binds the general block entity controller to the brewing stand and its view, without adding
 * behaviour of its own.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Service.Network;

namespace Voxmoor.Module.Map.BlockEntities.Brewing;

public sealed class BrewingStandController(BrewingStand brewingStand, IProcessEventService eventService, PlayerInventory playerInventory)
    : BlockEntityController<BrewingStandView>(brewingStand, eventService, playerInventory);
