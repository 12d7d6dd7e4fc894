/*
 * Passes itself to the shop listener instead of a service method.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>What the shops sell; dropped while nobody keeps a shop.</summary>
public sealed class ShopsDataEvent(pShopsDataEvent payload) : ProtoEvent<pShopsDataEvent>(payload)
{
    public IEnumerable<pShop> Shops => Event.Shops;

    public override ParentTask Task => Tasks.Account;

    /// <summary>
    /// With a null listener the call is skipped without an error.
    /// </summary>
    public override void ProcessEvent(IProcessEventService service) => service.ShopEventListener?.Process(this);

    /// <summary>
    /// Gives type@version pairs joined by commas; no shops leaves just the prefix.
    /// </summary>
    public override string ToString() =>
        "ShopsDataEvent: " + string.Join(',', Event.Shops.Select(shop => $"{shop.Type}@{shop.Version}"));
}
