using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses a purchase.</summary>
public sealed class PurchaseFailedEvent(pPurchaseFailedEvent payload) : ProtoEvent<pPurchaseFailedEvent>(payload)
{
    public ActionError ErrorCode => Event.ErrorCode;
    public pShopType ShopType => (pShopType)Event.ShopId;
    public long ShopItemId => Event.ShopItemId;

    /// <summary>How many of it would still fit; only when space was the reason.</summary>
    public int? AvailableInventorySpace => Event.HasAvailableInventorySpace ? Event.AvailableInventorySpace : null;

    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessPurchaseFailedEvent(this);
}
