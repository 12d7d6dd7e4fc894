/*
 * Keeps the state of the enchanting table: the offers, the chosen one and the preview. UpdateHint
 * sends a numbered request for the picked item, Update takes the matching answer, SelectResult
 * chooses an offer, and Enchant checks its cost and sends a request that names it.
 * OpenedBlockPosition must be set before any request, or nothing is sent. Changes to offers or
 * choice are announced with EnchantmentTableUpdatedSignal, on which the view redraws itself.
 */
using Voxmoor.Data;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Options;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Enchantment;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Enchant.Model;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.EnchantmentTable.Model;

public enum EnchantmentResult
{
    Success = 0,
    NotEnoughMoney = 1,
    NotEnoughIngredients = 2,
}

public interface IEnchantmentTable : IInventoryPalette
{
    Vector3i? OpenedBlockPosition { get; set; }

    /// <summary>What the chosen offer brings.</summary>
    string Description { get; }
    IEnumerable<MixItemsResultData> EnchantmentResults { get; }
    bool IsSelectedItemToEnchant { get; }
    ItemStack Preview { get; }

    /// <summary>The smallest number for none.</summary>
    int SelectedResultButton { get; }

    void SelectResult(int index);

    void Update(pMixItemsHintEvent e);

    void UpdateHint();

    /// <summary>
    /// Call only while IsSelectedItemToEnchant is true and an offer is chosen. The message is empty
    /// except for NotEnoughIngredients.
    /// </summary>
    EnchantmentResult Enchant(out string errorMessage);
}

/// <summary>The server's offers for the picked thing.</summary>
public sealed class EnchantmentTable(IAccount account, IPlayerInventory inventory, IProcessActionService processActionService,
    IEnchantmentService enchantmentService)
    : InventoryPalette(processActionService), IEnchantmentTable
{
    /// <summary>
    /// Stands for "no offer chosen" and is turned into a null HintId in requests.
    /// </summary>
    public const int NoResult = int.MinValue;

    /// <summary>
    /// Number of the latest request. Being static, it goes on counting when another table model is
    /// created, so an answer meant for the former one does not match a new request.
    /// </summary>
    private static int _requestId;

    /// <summary>
    /// Keyed by ResultId and kept in order of arrival; a second offer with the same id replaces the
    /// first.
    /// </summary>
    private readonly OrderedDictionary<int, MixItemsResultData> _results = [];

    public Vector3i? OpenedBlockPosition { get; set; }
    public string Description => SelectedResult?.EnchantmentsList ?? "";
    public IEnumerable<MixItemsResultData> EnchantmentResults => _results.Values;
    public bool IsSelectedItemToEnchant => SourceSlot is { } source && CanItemStackBeEnchanted(source.ItemStack);
    public ItemStack Preview { get; private set; } = ItemStack.Empty;
    public int SelectedResultButton { get; private set; } = NoResult;

    /// <summary>
    /// Looked up anew at each use, so it becomes null as soon as the chosen id is no longer among
    /// the offers.
    /// </summary>
    private MixItemsResultData? SelectedResult => _results.GetValueOrDefault(SelectedResultButton);

    public void SelectResult(int index)
    {
        // Choosing the same offer twice takes the choice back: 2 and then 2 again gives NoResult.
        // Passing NoResult ends in NoResult either way, which ToggleSelectionState relies on.
        SelectedResultButton = index == SelectedResultButton ? NoResult : index;
        UpdatePreview();
        Publish(new EnchantmentTableUpdatedSignal());
    }

    /// <summary>
    /// Accepts only the answer to the latest request. If requests 7 and 8 are out, answer 7 is
    /// dropped even when it comes last, because it may belong to an item picked earlier.
    /// </summary>
    public void Update(pMixItemsHintEvent e)
    {
        // The thing may have been put back while the answer was on its way.
        if (e.RequestId != _requestId || !IsSelectedItemToEnchant)
            return;
        _results.Clear();
        foreach (var result in enchantmentService.UpdateEnchantmentData(e))
            _results[result.ResultId] = result;
        Publish(new EnchantmentTableUpdatedSignal());
    }

    /// <summary>
    /// While a request is on its way the former offers stay; they are cleared at once only when the
    /// picked item cannot be enchanted.
    /// </summary>
    public void UpdateHint()
    {
        if (IsSelectedItemToEnchant)
            RequestResults();
        else
            ClearResults();
    }

    /// <summary>
    /// Checks coins before lapis lazuli, so a player short of both hears about money first. Having
    /// exactly the price is enough: 10 coins pay for an offer of 10.
    /// </summary>
    public EnchantmentResult Enchant(out string errorMessage)
    {
        errorMessage = "";
        var lazuli = inventory.GetMainInventoryItemCount(Ids.Dye, (short)DyeMetadata.LapisLazuli, true, null);
        if (SelectedResult is { } offer)
        {
            if (account.Coins < offer.Coins)
                return EnchantmentResult.NotEnoughMoney;
            if (lazuli < offer.LazuliCost)
            {
                errorMessage = string.Format(LangResources.Enchantments.NotEnoughIngredientToEnchant, lazuli, offer.LazuliCost);
                return EnchantmentResult.NotEnoughIngredients;
            }
        }

        // Must come before DeselectSlots, which resets SelectedResultButton to NoResult. The other
        // way round, HintId would be null and the request would no longer name the offer.
        RequestResults();
        DeselectSlots();
        return EnchantmentResult.Success;
    }

    protected override void DeselectSlots()
    {
        base.DeselectSlots();
        (Preview, SelectedResultButton) = (ItemStack.Empty, NoResult);
        // Comes last because it publishes the update signal, and listeners should find preview and
        // choice already reset.
        ClearResults();
    }

    protected override void ToggleSelectionState(InventorySlot slot)
    {
        base.ToggleSelectionState(slot);
        // A choice belongs to the item it was offered for. If it were kept, the next UpdateHint
        // would send its id as HintId. The call also sets the preview to the newly picked item.
        SelectResult(NoResult);
    }

    /// <summary>
    /// Empty slots are left unshaded; only items that cannot be enchanted are.
    /// </summary>
    protected override bool IsShaded(InventorySlot slot) => !slot.ItemStack.IsEmpty && !CanItemStackBeEnchanted(slot.ItemStack);

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<EnchantmentTable>(slot));

    /// <summary>
    /// Needs an item without enchantments that is a weapon, an armour or a book. A plain sword
    /// passes, an already enchanted one does not.
    /// </summary>
    private static bool CanItemStackBeEnchanted(ItemStack stack) => !stack.HasEnchantments && (stack.Item is ItemWeapon or ItemArmor or { Id: Ids.BookId });

    /// <summary>
    /// Takes the first that exists: the result of the chosen offer, the picked item itself, or the
    /// empty stack.
    /// </summary>
    private void UpdatePreview() => Preview = (SelectedResult?.Result ?? SourceSlot?.ItemStack ?? ItemStack.Empty).Clone();

    private void ClearResults()
    {
        _results.Clear();
        Publish(new EnchantmentTableUpdatedSignal());
    }

    /// <summary>
    /// Serves both kinds of request: a null HintId asks for offers, an id names the offer to be
    /// carried out. SourceSlot must not be null here; both callers depend on
    /// IsSelectedItemToEnchant, Enchant through its controller.
    /// </summary>
    private void RequestResults()
    {
        if (OpenedBlockPosition is not { } position)
        {
            Log.Error("EnchantmentTable cannot be interacted without block position");
            return;
        }

        // The block is addressed in two parts, by its chunk and by its packed position inside that
        // chunk.
        ProcessActionService.MixItemsAction(new MixItemsActionData
        {
            RequestId = ++_requestId,
            SourceSlot = SourceSlot!.Index,
            IngredientSlot = -1,
            ChunkPosition = Chunk.ToChunkPosition(position),
            BlockIndex = TDLBlockParser.PackPos(Chunk.ToLocalPosition(position)),
            HintId = SelectedResultButton == NoResult ? null : SelectedResultButton,
        });
    }
}
