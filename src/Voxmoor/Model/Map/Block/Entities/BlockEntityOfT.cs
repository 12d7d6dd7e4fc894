using Voxmoor.Model.Inventories;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Map.Block.Entities;

/// <summary>Keeps the part of the server's record that only its kind of block has.</summary>
public abstract class BlockEntity<T>(
    IProcessActionService actionService, EntityInventory inventory, Func<pBlockEntity, T?> toMyEntity)
    : BlockEntity(actionService, inventory) where T : class
{
    protected T? PEntity { get; private set; }

    public override void Refresh(pBlockEntity record)
    {
        base.Refresh(record);
        PEntity = toMyEntity(record);
    }

    public override void Reset()
    {
        base.Reset();
        PEntity = null;
    }
}
