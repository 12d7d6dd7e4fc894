using Testables.Interface;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Controller.Game;

/// <summary>What the local player's hands do to the blocks of the map.</summary>
public interface IBlockInteractionController : IReleasable
{
    /// <summary>The player has broken a block of this id.</summary>
    event Action<short>? BlockDestroyed;

    /// <summary>Built in a chunk that isn't the player's own.</summary>
    event Action<IChunk>? BuiltOnChunk;

    /// <summary>A dig or a meal is done, at this engine time.</summary>
    event Action<float>? DigFinished;

    event Action<IChunk, short>? DigStarted;

    /// <summary>A block that has a window was used.</summary>
    event Action<short, Vector3i>? OpenEntity;

    /// <summary>The mark was set; true when it is on another block now.</summary>
    event Action<bool>? Selected;

    void ApplyFireworkRocket();

    InteractionResult Build(Vector3i buildPosition, Vector3 hitPoint, CardinalDirections side, out long? renterId);

    /// <param name="info">Gets the side that is built on.</param>
    Vector3i CalculateBuildPosition(ref RaycastBlockInfo info);

    bool CanInteractAtFingerPosition(Vector2 finger, float distanceToEntity, out RaycastBlockInfo info);

    void DigStart(Vector3i blockPosition, Vector3 hitPoint);

    /// <summary>May be called on any thread.</summary>
    void DigStop();

    void EatingStart(float eatTime);

    /// <summary>Once in a tick.</summary>
    void GenerateBlockSounds(long ticks);

    /// <summary>Whether the player may dig there, and why not.</summary>
    InteractionResult GetChunkRentStatus(RaycastBlockInfo? info, out long? renterId);

    RaycastBlockInfo? GetInteractionBlockInfoByFingerPosition(Vector2 finger, bool includeFluidBlocks);

    void HideBlockBackgroundTexture();

    void HighlightBlock(bool state, Vector2 finger, float distanceToEntity);

    void LaunchProjectile(float strength);

    /// <returns>Whether the block did something.</returns>
    bool PerformActionOnBlockPosition(Vector3i blockPosition);

    void PutBlockText(string text, Vector3i position);

    void ShowBlockBackgroundTexture();

    /// <summary>Marks a block for a moment.</summary>
    void TempHighlightBlock(Vector3i blockPosition);

    /// <summary>Breaks the block when it was dug for long enough.</summary>
    InteractionResult TryRemoveBlock(Vector2 finger, DigEventArgs args);

    void TryToEatFood(DigEventArgs args);

    bool TryToEquipSelectedItem();

    bool TryToThrowItem();
}
