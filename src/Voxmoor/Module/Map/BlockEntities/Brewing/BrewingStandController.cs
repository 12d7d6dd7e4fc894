using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Service.Network;

namespace Voxmoor.Module.Map.BlockEntities.Brewing;

public sealed class BrewingStandController(BrewingStand brewingStand, IProcessEventService eventService, PlayerInventory playerInventory)
    : BlockEntityController<BrewingStandView>(brewingStand, eventService, playerInventory)
{
    protected override string ExplainRefusal(ItemStack stack) =>
        stack.Item is ItemGlassBottle ? CraftRecipeFactory.DescriptionOf(stack.Item.Id) : base.ExplainRefusal(stack);
}
