using Voxmoor.Model.Inventories;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Zorv.Model;

namespace Voxmoor.Model.Map.Block.Entities;

/// <summary>
/// The inside of a block while its window is open. The server owns it; between windows the model is empty.
/// </summary>
public abstract class BlockEntity(IProcessActionService actionService, EntityInventory inventory)
    : BaseModel, IBlockEntity, IInventoryOwner
{
    private Vector3i? _openedPosition;

    public override Enum LoggerGroup => LogGroup.Block;

    public virtual IInventory Inventory => inventory;

    /// <summary>In the world; none while no window is open.</summary>
    public Vector3i? OpenedPosition
    {
        get => _openedPosition;
        set
        {
            if (_openedPosition == value)
                return;
            _openedPosition = value;
            inventory.Clear();
            Reset();
        }
    }

    /// <summary>Tells the server which block is meant, together with its column.</summary>
    public virtual long Id => TDLBlockParser.PackPos(Chunk.ToLocalPosition(_openedPosition!.Value));

    public virtual Vector2i ChunkPosition => Chunk.ToChunkPosition(_openedPosition!.Value);

    public abstract bool IsMyBlock(short blockId);

    public void Open(Vector3i pos)
    {
        OpenedPosition = pos;
        actionService.OpenEntityAction(Chunk.ToLocalPosition(pos), ChunkPosition);
    }

    public void Close()
    {
        if (_openedPosition == null)
            return;
        actionService.CloseEntityAction((int)Id, ChunkPosition);
        OpenedPosition = null;
    }

    /// <summary>Takes a record of the server when it is about the open block.</summary>
    public void Update(pBlockEntity record)
    {
        if (_openedPosition is not { } position || !record.IsPositionsEqual(position))
            return;
        Refresh(record);
        inventory.Initialize(record.Inventory ?? new pInventory(), this);
    }

    public void GroupSimilarItems(int slot) => inventory.GroupSimilar(slot);

    public virtual void Refresh(pBlockEntity record)
    {
    }

    public virtual void Reset()
    {
    }
}
