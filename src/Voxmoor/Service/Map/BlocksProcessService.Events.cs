/*
 * Applies block and block entity changes from the server to the map. Each goes through
 * ScheduleBlockUpdateAction, which runs it at once, queues it or drops it, depending on the state
 * of its column. Queues are emptied by ProcessDelayedUpdateBlockOnChunk, either on a call from
 * outside or when UpdateLockedForRebuildChunkState unlocks a column. The writes pass sendEvent as
 * false, so that the server's own changes aren't sent back to it. The queues have no lock, so
 * calls must not overlap on different threads.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Particles;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

// Changes by the server. Those for columns that aren't there yet, or that are being rebuilt, wait in their order.
public partial class BlocksProcessService
{
    // By the server's chunk positions, which outlive a move of the client's origin.
    private readonly Dictionary<Vector2i, Queue<Action>> _delayedUpdates = [];

    /// <summary>
    /// The position is worked out inside the update, since the client's origin may move while it
    /// waits.
    /// </summary>
    public void ProcessModifiedBlockEvent(BlockInfo blockInfo) => ScheduleBlockUpdateAction(blockInfo.ChunkPosition, chunk =>
    {
        var position = Chunk.ToWorldPosition(chunk, blockInfo.LocalPosition);
        var old = _map.GetBlockData(position);
        var block = _map.GetBlock(old.Id);
        // PutBlockData refuses air, so a cell that becomes empty has to go through Remove.
        if (blockInfo.BlockType == BlockFactory.AirId)
        {
            if (!old.IsEmpty)
                Remove(block, position);
            return;
        }

        // A different block is removed first, so that what belonged to it goes too. With the same
        // id only the metadata can differ, and the cell is simply overwritten.
        if (old.Id != blockInfo.BlockType && !block.IsReplaceable(old.Metadata))
            Remove(block, position);
        PutBlockData(blockInfo.BlockType, blockInfo.BlockData, position, false, false, null);
    });

    public void ProcessBlockEntityUpdatedEvent(pBlockEntity blockEntity)
    {
        // The cast to uint catches negative numbers as well: -1 becomes 4294967295, far above the
        // limit.
        if ((uint)blockEntity.BlockIndex >= (uint)Chunk.BLOCKS_COUNT)
        {
            Log.Error($"There is no block {blockEntity.BlockIndex} in a chunk");
            return;
        }

        ScheduleBlockUpdateAction((Vector2i)blockEntity.ChunkPosition, chunk =>
        {
            // The message takes on the chunk position valid now, because UpdateSignBlock gets no
            // position beside it.
            blockEntity.ChunkPosition = (pChunkPosition)chunk;
            Update(blockEntity, Chunk.ToWorldPosition(chunk, TDLBlockParser.ExtractPosition(blockEntity.BlockIndex)));
        });
    }

    public void UpdateLockedForRebuildChunkState(Vector2i chunkPosition, bool shouldBeLocked)
    {
        // A lock that is already as wanted is left alone, so a repeated unlock doesn't run the
        // queue.
        if (_map.GetChunkInstance(chunkPosition) is not { IsStub: false } chunk || chunk.LockedForRebuild == shouldBeLocked)
            return;
        chunk.LockedForRebuild = shouldBeLocked;
        // While the column is still being decoded, its changes go on waiting.
        if (!shouldBeLocked && _map.IsChunkPresent(chunkPosition))
            ProcessDelayedUpdateBlockOnChunk(chunkPosition);
    }

    public void ProcessDelayedUpdateBlockOnChunk(Vector2i chunkPosition)
    {
        // The queue leaves the dictionary before it runs, so nothing can be added to it meanwhile
        // and no update runs twice.
        if (!_delayedUpdates.Remove(ToServer(chunkPosition), out var updates))
            return;
        while (updates.TryDequeue(out var update))
        {
            // Each update is guarded by itself: one that throws is logged, and those behind it
            // still run.
            try
            {
                update();
            }
            catch (Exception e)
            {
                Log.Error($"Failed to change a block of {chunkPosition}", e);
            }
        }
    }

    public void ClearDelayedUpdateBlockFromChunk(Vector2i chunkPosition) => _delayedUpdates.Remove(ToServer(chunkPosition));

    public void ClearDelayedUpdateBlockProcessDict() => _delayedUpdates.Clear();

    /// <summary>The server also takes away what no player can dig.</summary>
    private void Remove(Block block, Vector3i position)
    {
        // Breakable blocks go through their own BreakBlock, so that a block's own way of breaking
        // applies; others are taken straight out of the map.
        if (block.IsBlockBreakable)
            block.BreakBlock(position, false);
        else
            _map.RemoveBlockData(position, false, notifyNeighbour: false);
    }

    private Vector2i ToServer(Vector2i chunkPosition) => _toolsService.CoordinatesOffsetService.RemoveOffset(chunkPosition);

    /// <param name="update">Gets the chunk's position as it is when the update runs.</param>
    private void ScheduleBlockUpdateAction(Vector2i chunkPosition, Action<Vector2i> update)
    {
        if (_map.IsChunkPresent(chunkPosition) && !_map.GetChunk(chunkPosition).LockedForRebuild)
        {
            update(chunkPosition);
            return;
        }

        // A column that isn't subscribed comes with all its changes when it is asked for again.
        if (_map.GetChunkInstance(chunkPosition) is not { IsStub: false })
            return;
        // The queue is kept under the server's position and turned back when it runs. If the
        // client's position of a column moves from (2, 3) to (1, 3) meanwhile, the update still
        // reaches the same column.
        var serverPosition = ToServer(chunkPosition);
        if (!_delayedUpdates.TryGetValue(serverPosition, out var updates))
            _delayedUpdates[serverPosition] = updates = new Queue<Action>();
        updates.Enqueue(() => update(_toolsService.CoordinatesOffsetService.ApplyOffset(serverPosition)));
    }

    private void Update(pBlockEntity blockEntity, Vector3i position)
    {
        // Types without a case here, and messages lacking the part that their case needs, are
        // ignored.
        switch (blockEntity.Type)
        {
            case pBlockEntityType.Sign:
                _chunkletsController.UpdateSignBlock(blockEntity);
                break;
            // A stack with no item or with type 0 is let through without asking CanContainBlock;
            // any other must be something that a pot can hold.
            case pBlockEntityType.FlowerPot when blockEntity.Inventory?.ItemStacks.FirstOrDefault() is { } stack
                    && (stack.Item is null or { Type: 0 } || FlowerPotBlock.CanContainBlock(stack.Item.Type, stack.Item.Metadata)):
                _chunkletsController.SetFlowerPotContent(stack, position);
                SetDirty(position, DirtyStatus.Dirty);
                break;
            case pBlockEntityType.Cauldron when blockEntity.Cauldron is { } cauldron:
                UpdateCauldron(cauldron, position);
                break;
        }
    }

    private void UpdateCauldron(pCauldron cauldron, Vector3i position)
    {
        var infos = _chunkletsController.CauldronsInfos;
        // Must be read before SetCauldronInfo puts the new state in. The dye sound needs a colour
        // before and a different one after, so the first message about a cauldron is silent.
        var hadColor = infos.TryGetValue(position, out var old);
        _chunkletsController.SetCauldronInfo(cauldron, position);
        if (hadColor && infos.TryGetValue(position, out var now) && now.Color != old.Color)
            _blockSfxController.PlayUsageEffect(position, UsageEffect.Sound(PlayerAudioType.CauldronDye));
        SetDirty(position, DirtyStatus.LightDirty);
        if (cauldron.Exploding)
        {
            _blockSfxController.PlayUsageEffect(position, new UsageEffect
            {
                Type = UsageBlockEffectType.Audio | UsageBlockEffectType.Particle,
                AudioType = PlayerAudioType.SplashPotion,
                ParticleProperty = new ParticleProperty
                {
                    Type = ParticleType.ExplosionCauldron,
                    Position = (Vector3)position,
                },
            });
        }
    }

    private void SetDirty(Vector3i position, DirtyStatus status)
    {
        // Stub and disposed chunklets are passed over.
        if (_map.GetChunkletData(Chunklet.ToChunkletPosition(position)) is { IsStub: false, IsDisposed: false } chunklet)
            _chunkletsController.SetChunkletDirty(chunklet, status);
    }
}
