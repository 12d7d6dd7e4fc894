/*
 * Decodes the packed cell into a BlockInfo before the service sees it, so handlers don't need the
 * wire format.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>One cell has a new block.</summary>
public sealed class PutBlockEvent(pPutBlockEvent payload) : ProtoEvent<pPutBlockEvent>(payload)
{
    public override bool IsSpam => true;

    /// <summary>
    /// BlockIndex gives the position and ChunkPosition the chunk, while type and data both come
    /// from BlockTdl.
    /// </summary>
    public override void ProcessEvent(IProcessEventService service) => service.ProcessPutBlockEvent(
        new BlockInfo(
            TDLBlockParser.ExtractPosition(Event.BlockIndex),
            ProtoFactory.ToVector2i(Event.ChunkPosition),
            TDLBlockParser.ExtractType(Event.BlockTdl),
            TDLBlockParser.ExtractData(Event.BlockTdl)),
        Event.UserId);
}
