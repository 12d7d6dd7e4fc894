/*
 * Hands the whole payload to one service method, which has to tell the steps of a trade apart
 * itself.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Trading;

/// <summary>One step of a trade.</summary>
public sealed class TradeEvent(pTradeEvent payload) : ProtoEvent<pTradeEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessTradeContractChangedEvent(Event);
}
