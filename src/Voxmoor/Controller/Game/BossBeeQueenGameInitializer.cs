using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>All against the bee queen.</summary>
public class BossBeeQueenGameInitializer(GameType gameType, long roomId)
    : MultiplayerGameInitializer(gameType, roomId, isOwnedRoom: false)
{
    public override bool AllowSystemMessagesOnMapModification => false;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override RespawnSettings DieWindowSettings => RespawnSettings.InventoryPotion | RespawnSettings.RespawnAtDeathPointForAds
        | RespawnSettings.RespawnAtDeathPointForMoney | RespawnSettings.PlaySurvival;
    public override GameMenuButtonType EnabledGameMenuButtons => GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase;
    public override bool IsChatAvailable => false;
    public override bool IsClanButtonActive => false;
    public override bool IsFriendshipAvailable => false;
    public override bool IsHomePointsAvailable => false;
    public override bool IsPositionInfoEnabled => false;
    public override bool IsTeleportEnabled => false;
    public override bool IsTileEntityInteractionDelayEnabled => false;
    public override bool IsWayPointsAvailable => false;
    public override UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus => UserInfoTeleportButtonStatus.Disabled;
}
