using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>Everything on the screen around the view into the world.</summary>
public partial interface IHUDController : IReleasable
{
    /// <summary>The arrow was tapped: the chunk that it points at, if it knows one.</summary>
    event Action<Vector2i?>? DirectionArrowControllerClicked;

    event Action? EntityActionButtonClicked;

    event Action<bool>? MainViewsStateChanged;

    IDirectionArrowController DirectionArrowController { get; }

    bool DirectionArrowIsShown { get; }

    EntityInteractionType EntityInteractionButtonType { get; }

    void AddSystemMessage(string message, SystemMessagesType messagesType, FontType fontType);

    bool CheckConditionsToShowCross();

    void DisableSpectatorMode();

    void EnableSpectatorMode();

    void Initialize(IHUDInitializer hudInitializer);

    void ReleaseDirectionArrow();

    void ScrollHotbar(float value);

    void SelectHotbarSlot(int index);

    void SetEntityActionButtonType(EntityInteractionType type);

    void Show();

    /// <param name="worldPosition">In the server's coordinates; without one the arrow looks for itself.</param>
    void ShowDirectionArrow(DirectionArrowType directionArrowType, Vector3? worldPosition);

    void ShowStore(pShopType? shopType, int? itemId);

    void ShowTileEntityInteractionDelayed(long endTimeInTicks);

    void ShowUserInfoWindow(EnemyInfo? enemyInfo, UserInfoShowSource showSource, Action? onTerminalAction);

    void ToggleCursorLockState();

    void UpdateHUDColor(ChunkRentStatus currentChunkRentStatus, bool isOwnedMap, bool isMapEditForbidden);

    void UpdatePositionInfo(
        float yaw, Vector2i chunkPosition, Vector3i localPosition, ChunkRentStatus rentStatus, bool changedBlock);

    void UpdateRidingEntityLiveStats(int health, int maxHealth);
}
