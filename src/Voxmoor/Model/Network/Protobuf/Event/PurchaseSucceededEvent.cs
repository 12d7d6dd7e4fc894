using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player owns what was bought; dropped while nobody keeps a shop.</summary>
public sealed class PurchaseSucceededEvent(pPurchaseSucceededEvent payload)
    : ProtoEvent<pPurchaseSucceededEvent>(payload)
{
    public pShopType ShopType => (pShopType)Event.ShopId;
    public long ShopItemId => Event.ShopItemId;

    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) => service.ShopEventListener?.Process(this);
}
