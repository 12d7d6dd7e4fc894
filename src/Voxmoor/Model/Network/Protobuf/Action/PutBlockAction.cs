using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Puts a block into a cell, or removes the one that is there. Content goes along with its block.</summary>
public sealed class PutBlockAction : ProtoAction
{
    public PutBlockAction(
        Vector3i blockPosition, Vector2i chunkPosition, short blockType, byte metaData, pBlockEntity? blockEntity)
        : base(MessageType.PutBlockAction, ApplicationState.OnMap)
    {
        var put = new pPutBlockAction
        {
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            BlockIndex = TDLBlockParser.PackPos(blockPosition),
            BlockTdl = TDLBlockParser.PackTDL(blockType, metaData, 0),
        };
        if (blockEntity != null)
        {
            blockEntity.ChunkPosition = put.ChunkPosition;
            blockEntity.BlockIndex = put.BlockIndex;
            put.BlockEntity = blockEntity;
        }

        Msg.PutBlockAction = put;
    }
}
