/*
 * Gives this mode a final death with a three-second camera delay (3000 ms), a game over window and
 * spectators. Unlike its base it allows no ads during a teleport and hides the entity button. The
 * leaderboard joins the base's menu buttons instead of replacing them.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>Islands in the sky fight each other.</summary>
public class SkyWarsGameInitializer(GameType gameType, long roomId) : MiniGameInitializer(gameType, roomId)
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
    public override GameMenuButtonType EnabledGameMenuButtons => base.EnabledGameMenuButtons | GameMenuButtonType.Leaderboard;
}
