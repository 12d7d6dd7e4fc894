using GameEngine.Graphics;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>What the player gets who collects an entity.</summary>
public interface IPickableItem
{
    event Action<IDroppableItem>? DroppableItemUnlocked;

    ItemStack ItemStack { get; set; }

    /// <summary>It can't be collected yet, or the server is being asked.</summary>
    bool Locked { get; }

    Mesh BuildMesh(Renderer renderer);

    /// <summary>Call it every tick while it is locked.</summary>
    void DecreaseLockTime();

    void Lock();

    void Reset();
}
