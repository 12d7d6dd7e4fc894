/*
 * Narrows the multiplayer rules for small games by closing home points, waypoints, teleports and
 * the position display. The menu buttons are replaced, not extended, so reporting, map and respawn
 * drop out; a mode that wants more adds its flag to the base value.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>What the small games have in common: nobody goes elsewhere before the end.</summary>
public abstract class MiniGameInitializer(GameType gameType, long roomId) : MultiplayerGameInitializer(gameType, roomId, isOwnedRoom: false)
{
    public override GameMenuButtonType EnabledGameMenuButtons => GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase;
    public override bool IsHomePointsAvailable => false;
    public override bool IsPositionInfoEnabled => false;
    public override bool IsTeleportEnabled => false;
    public override bool IsTileEntityInteractionDelayEnabled => false;
    public override bool IsWayPointsAvailable => false;
    public override UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus => UserInfoTeleportButtonStatus.Disabled;
}
