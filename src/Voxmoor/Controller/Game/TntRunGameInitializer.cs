using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>The ground falls behind every step.</summary>
public class TntRunGameInitializer(GameType gameType, long roomId)
    : MultiplayerGameInitializer(gameType, roomId, isOwnedRoom: false)
{
    public override bool AllowCannotHitEnemyMessages => false;
    public override bool AllowSystemMessagesOnMapModification => false;
    public override bool DisableLightRecalculate => true;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool ShouldShowGameOverWindow => true;
    public override bool SupportsUserStats => true;
    public override string BonusSprite => "Slime";
    public override bool CanThrowOutItems => false;
    public override GameMenuButtonType EnabledGameMenuButtons => GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase
        | GameMenuButtonType.Leaderboard;
    public override bool IsHomePointsAvailable => false;
    public override bool IsInventoryButtonActive => false;
    public override bool IsPositionInfoEnabled => false;
    public override bool IsStatusEffectAvailable => false;
    public override bool IsTeleportEnabled => false;
    public override bool IsTileEntityInteractionDelayEnabled => false;
    public override bool IsWayPointsAvailable => false;
    public override UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus => UserInfoTeleportButtonStatus.Disabled;
}
