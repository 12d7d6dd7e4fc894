/*
 * Takes in shop data and tells failed purchases from successful ones by overload.
 */
using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Service.Network;

/// <summary>Whoever keeps the shops.</summary>
public interface IShopEventListener
{
    void Process(ShopsDataEvent e);
    void Process(PurchaseFailedEvent e);
    void Process(PurchaseSucceededEvent e);
}
