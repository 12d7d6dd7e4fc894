namespace Voxmoor.Model.Inventories;

/// <summary>The block that an inventory belongs to.</summary>
public interface IInventoryOwner
{
    long Id { get; }

    Vector2i ChunkPosition { get; }
}
