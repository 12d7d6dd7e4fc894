using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>Hiders look like blocks; seekers look for them.</summary>
public class HideAndSeekGameInitializer(GameType gameType, long roomId)
    : MultiplayerGameInitializer(gameType, roomId, isOwnedRoom: false)
{
    public override bool AllowSystemMessagesOnMapModification => false;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool IsSprintAvailable => false;
    public override bool ShouldPushOutOfBlocks => false;
    public override bool StatusEffectParticlesEnabled => false;
    public override bool CanThrowOutItems => false;
    public override RespawnSettings DieWindowSettings => RespawnSettings.SpawnZone;
    public override GameMenuButtonType EnabledGameMenuButtons => GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase;
    public override bool IsChatBubblesAvailable => false;
    public override bool IsHomePointsAvailable => false;
    public override bool IsInventoryButtonActive => false;
    public override bool IsPositionInfoEnabled => false;
    public override bool IsStatusEffectAvailable => false;
    public override bool IsTeleportEnabled => false;
    public override bool IsTileEntityInteractionDelayEnabled => false;
    public override bool IsWayPointsAvailable => false;
    public override UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus => UserInfoTeleportButtonStatus.Disabled;
}
