/*
 * Models an open brewing stand on top of the record the server sends. The constructor limits what
 * each slot takes, while fuel and progress are read from PEntity on each call. With no record, as
 * after closing, they fall back to 0 and false.
 */
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;

namespace Voxmoor.Model.Map.Block.Entities;

public class BrewingStand : BlockEntity<pBrewingStand>, IBrewingStand
{
    private const int IngredientSlot = 0;
    private const int Bottle1Slot = 1;
    private const int Bottle2Slot = 2;
    private const int Bottle3Slot = 3;
    private const int FuelSlot = 4;

    private readonly IToolsService _toolsService;

    public BrewingStand(IToolsService toolsService, IProcessActionService actionService, EntityInventory inventory)
        : base(actionService, inventory, record => record.BrewingStand)
    {
        _toolsService = toolsService;
        // One predicate serves all three bottle slots.
        Predicate<ItemStack> isPotion = stack => stack.Item.ItemGroup == ItemGroup.Potions;
        inventory.SetConstraints(new Dictionary<int, Predicate<ItemStack>>
        {
            [IngredientSlot] = stack => stack.Item.IsPotionIngredient(stack.Metadata),
            [Bottle1Slot] = isPotion,
            [Bottle2Slot] = isPotion,
            [Bottle3Slot] = isPotion,
            [FuelSlot] = stack => stack.Item.Id == BlockFactory.BlazePowderId,
        });
    }

    public virtual float FuelLevel => PEntity?.FuelLevel ?? 0;

    public override bool IsMyBlock(short blockId) => blockId == BlockFactory.BrewingStandId;

    public virtual bool HasBrewingTimer() => PEntity?.BrewingTimer != null;

    /// <summary>
    /// Computed from the current tick at each call, so it advances without new records from the
    /// server. Without a timer it is 0; ask HasBrewingTimer to tell that from a brew just begun.
    /// </summary>
    public virtual float GetBrewingProgress() =>
        PEntity?.BrewingTimer is { } timer ? timer.GetProgress(_toolsService.TimeController.Ticks) : 0;
}
