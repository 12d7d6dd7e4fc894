using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>Islands in the sky fight each other.</summary>
public class SkyWarsGameInitializer(GameType gameType, long roomId)
    : MultiplayerGameInitializer(gameType, roomId, isOwnedRoom: false)
{
    public override bool AllowSystemMessagesOnMapModification => false;
    public override int DeathCameraDelay => 3000;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool IsFogEnabled => false;
    public override bool ShouldShowGameOverWindow => true;
    public override bool SupportSpectatorMode => true;
    public override bool SupportsUserStats => true;
    public override bool PlayLightningSoundOnPlayerDeath => true;
    public override bool AllowsAdsDuringTeleport => false;
    public override GameMenuButtonType EnabledGameMenuButtons => GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase
        | GameMenuButtonType.Leaderboard;
    public override bool IsHomePointsAvailable => false;
    public override bool IsPositionInfoEnabled => false;
    public override bool IsTeleportEnabled => false;
    public override bool IsTileEntityInteractionDelayEnabled => false;
    public override bool IsWayPointsAvailable => false;
    public override UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus => UserInfoTeleportButtonStatus.Disabled;
}
