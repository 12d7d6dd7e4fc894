/*
 * Sets the fixed options of the bee queen mini-game on top of MiniGameInitializer: chat,
 * friendship, the clan button, the entity button and system messages on map modification are off,
 * and DieWindowSettings joins four respawn flags into one value.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>All against the bee queen.</summary>
public class BossBeeQueenGameInitializer(GameType gameType, long roomId) : MiniGameInitializer(gameType, roomId)
{
    public override bool AllowSystemMessagesOnMapModification => false;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override RespawnSettings DieWindowSettings => RespawnSettings.InventoryPotion | RespawnSettings.RespawnAtDeathPointForAds
        | RespawnSettings.RespawnAtDeathPointForMoney | RespawnSettings.PlaySurvival;
    public override bool IsChatAvailable => false;
    public override bool IsClanButtonActive => false;
    public override bool IsFriendshipAvailable => false;
}
