using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks what two items give when they are mixed, or mixes them by one of the offered hints.</summary>
public sealed class MixItemsAction : ProtoAction
{
    public MixItemsAction(MixItemsActionData data) : base(MessageType.MixItemsAction, ApplicationState.OnMap)
    {
        var mix = new pMixItemsAction
        {
            RequestId = data.RequestId,
            SourceSlot = data.SourceSlot,
            IngredientSlot = data.IngredientSlot,
        };
        if (data is { ChunkPosition: { } chunkPosition, BlockIndex: { } blockIndex })
        {
            mix.ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition);
            mix.BlockIndex = blockIndex;
        }

        if (data.HintId is { } hintId)
            mix.HintId = hintId;
        Msg.MixItemsAction = mix;
    }
}
