/*
 * Models the joining of two of the player's things for coins. The inputs are copies: the things
 * stay in the player's slots, and ParentSlotIndex names the slot that lent each one. Once both
 * inputs are filled, RequestResults asks the server for a hint, and Update turns the answer into a
 * price and a result. TryRepair then sends the real request and gives the copies back. Borrowing
 * and giving back clear the hint, so a price doesn't outlast the pair it was made for.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Options;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Zorv.Signal;

namespace Voxmoor.Module.Map.Repair.Model;

public sealed record RepairWindowUpdatedSignal : IModelUpdatedSignal;

public interface IRepair : IInventoryPalette
{
    /// <summary>By their types.</summary>
    IReadOnlyList<InventorySlot> RepairSlots { get; }
    bool CanItemsBeMixed { get; }

    /// <summary>In coins.</summary>
    long? Price { get; }

    /// <summary>The anvil; none when the player repairs without one.</summary>
    Vector3i? Position { get; set; }

    /// <returns>False when it can't be paid.</returns>
    bool TryRepair();

    void Update(pMixItemsHintEvent e);
}

/// <summary>Joins two things to a better one.</summary>
public sealed class Repair(IAccount account, IItemStackFactory itemStackFactory, IProcessActionService processActionService)
    : BorrowingPalette(processActionService), IRepair
{
    /// <summary>Answers to the enchanting table have other numbers.</summary>
    private static int _requestId = 1000;

    /// <summary>
    /// The properties below use the type's number as the index, so the types have to be numbered
    /// from 0 without gaps.
    /// </summary>
    private readonly InventorySlot[] _repairSlots =
        [.. Enum.GetValues<RepairButtonType>().Select(static type => new InventorySlot((int)type, InventoryType.Temp))];

    public IReadOnlyList<InventorySlot> RepairSlots => _repairSlots;
    public bool CanItemsBeMixed => !Result.ItemStack.IsEmpty;
    public long? Price { get; private set; }
    public Vector3i? Position { get; set; }

    protected override InventorySlot[] Copies => _repairSlots;

    private InventorySlot Source => _repairSlots[(int)RepairButtonType.Source];
    private InventorySlot Ingredient => _repairSlots[(int)RepairButtonType.Ingredient];
    private InventorySlot Result => _repairSlots[(int)RepairButtonType.Result];

    private bool HasBothInputs => !Source.ItemStack.IsEmpty && !Ingredient.ItemStack.IsEmpty;

    /// <summary>
    /// Null, another inventory type or an index outside the array gives false.
    /// </summary>
    public override bool IsRestrictedSlot(InventorySlot? slot) => slot is { InventoryType: InventoryType.Temp } && _repairSlots.InBounds(slot.Index);

    public void Update(pMixItemsHintEvent e)
    {
        // An input may have been taken back while the answer was on its way.
        if (e.RequestId == _requestId && HasBothInputs)
            UpdateHint(e.Result.FirstOrDefault());
    }

    public bool TryRepair()
    {
        // Without a hint there is no price and nothing is sent. At a price of 30, 29 coins are too
        // few and 30 are enough.
        if (Price is not { } price || account.Coins < price)
            return false;
        // The request reads the lenders from the copies, so it has to go out before they are given
        // back.
        RequestResults(1);
        DeselectSlots();
        GiveBackAll();
        return true;
    }

    public override void Clear()
    {
        Position = null;
        base.Clear();
    }

    /// <summary>
    /// The result slot only shows what the hint promises, so nothing can be put there.
    /// </summary>
    protected override bool CanItemStackMoveToRestrictedSlot(ItemStack stack, int slotIndex) => slotIndex != (int)RepairButtonType.Result;

    /// <summary>One thing can't be mixed with itself.</summary>
    protected override bool IsReadyToMove()
    {
        if (!base.IsReadyToMove())
            return false;
        // Sorts the two slots by role, as the move can go either way; the base check has to ensure
        // that both are set.
        var (repair, player) = IsRestrictedSlot(SourceSlot) ? (SourceSlot!, TargetSlot!) : (TargetSlot!, SourceSlot!);
        // If slot 5 has lent its thing to Source, it can't be paired with Ingredient too, but it
        // can with Source, whose parent is 5. Moves with no repair slot pass.
        return !IsRestrictedSlot(repair) || !IsLent(player.Index) || repair.ParentSlotIndex == player.Index;
    }

    protected override void SendMoveItemStackAction(MoveItemsStack move)
    {
        // Such a move changes what a lending slot holds, and the copy would then stand for
        // something that is no longer there.
        if ((move.From, move.To) == (InventoryType.Player, InventoryType.Player)
            && (IsLent(move.SourceSlot) || IsLent(move.TargetSlot) || Gathers(move, Source) || Gathers(move, Ingredient)))
        {
            GiveBackAll();
        }

        base.SendMoveItemStackAction(move);
        // A null hint id only asks for price and result; TryRepair passes a number to have the
        // work done.
        if (HasBothInputs)
            RequestResults(null);
    }

    /// <summary>Put into a free slot, the thing itself goes there.</summary>
    protected override void Borrow(InventorySlot slot, InventorySlot copy)
    {
        // Read before the base borrows, while the copy still names its former lender.
        var lender = copy.ParentSlotIndex;
        base.Borrow(slot, copy);
        UpdateHint(null);
        if (!slot.ItemStack.IsEmpty || !Slots.InBounds(lender))
            return;
        // Calls the base method, as the override above could give back the inputs and ask for
        // another hint. A thing lent by slot 5 and put into the empty slot 9 thus moves from 5 to
        // 9.
        base.SendMoveItemStackAction(
            new MoveItemsStack(InventoryType.Player, lender, InventoryType.Player, slot.Index, Slots[lender].ItemStack.Clone()));
    }

    protected override void GiveBackAll()
    {
        base.GiveBackAll();
        UpdateHint(null);
    }

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<Repair>(slot));

    /// <summary>Equal things are gathered from all slots, also from the one that an input stands for.</summary>
    private static bool Gathers(MoveItemsStack move, InventorySlot input) =>
        move.SourceSlot == move.TargetSlot && move.ItemStack?.SameItem(input.ItemStack) == true;

    /// <summary>
    /// Null clears the price and the result together. The signals go out last, so that the view
    /// reads the new values.
    /// </summary>
    private void UpdateHint(pMixItemsHint? hint)
    {
        Price = hint?.Price;
        Result.Reinitialize(hint?.Result == null ? ItemStack.Empty : itemStackFactory.CreateItemStack(hint.Result), true);
        OnSlotUpdated(Result);
        Publish(new RepairWindowUpdatedSignal());
    }

    /// <summary>
    /// Each request raises the number, first to 1001, so Update drops answers to earlier ones. The
    /// slots sent are those of the lenders, not of the copies, and both block fields are null
    /// without an anvil.
    /// </summary>
    private void RequestResults(int? hint) => ProcessActionService.MixItemsAction(new MixItemsActionData
    {
        RequestId = ++_requestId,
        SourceSlot = Source.ParentSlotIndex,
        IngredientSlot = Ingredient.ParentSlotIndex,
        HintId = hint,
        ChunkPosition = Position is { } position ? Chunk.ToChunkPosition(position) : null,
        BlockIndex = Position is { } block ? TDLBlockParser.PackPos(Chunk.ToLocalPosition(block)) : null,
    });
}
