/*
 * Joins a move with a number of items and passes the move's ends through, so callers needn't
 * unwrap it; two are equal when both parts are.
 */
namespace Voxmoor.Model.Common;

/// <summary>A move of so many items.</summary>
public readonly record struct MoveItemsCount(MoveItems MoveItems, int Count)
{
    public InventoryType From => MoveItems.From;
    public int SourceSlot => MoveItems.SourceSlot;
    public InventoryType To => MoveItems.To;
    public int TargetSlot => MoveItems.TargetSlot;

    public override string ToString() =>
        $"From: {From}; To: {To}; SourceSlot: {SourceSlot}; TargetSlot: {TargetSlot}: Count: {Count}";
}
