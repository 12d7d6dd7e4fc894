using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>Who falls through the snow is out.</summary>
public class SpleefGameInitializer(GameType gameType, long roomId)
    : MultiplayerGameInitializer(gameType, roomId, isOwnedRoom: false)
{
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool ShouldShowGameOverWindow => true;
    public override bool SupportsUserStats => true;
    public override string BonusSprite => "Snow";
    public override bool CanThrowOutItems => false;
    public override RespawnSettings DieWindowSettings => RespawnSettings.SpawnZone;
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
