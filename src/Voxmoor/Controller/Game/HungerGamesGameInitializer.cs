/*
 * Extends the rules of the small games with a final death: a camera delay of 3000 ms, which is
 * three seconds, goes with the game over window and spectator mode. The leaderboard flag is added
 * to the base's buttons, so options and the knowledge base stay.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>The last one alive wins.</summary>
public class HungerGamesGameInitializer(GameType gameType, long roomId) : MiniGameInitializer(gameType, roomId)
{
    public override bool AllowSystemMessagesOnMapModification => false;
    public override int DeathCameraDelay => 3000;
    public override bool IsFogEnabled => false;
    public override bool ShouldShowGameOverWindow => true;
    public override bool SupportSpectatorMode => true;
    public override bool SupportsUserStats => true;
    public override bool PlayLightningSoundOnPlayerDeath => true;
    public override RespawnSettings DieWindowSettings => RespawnSettings.SpawnZone;
    public override GameMenuButtonType EnabledGameMenuButtons => base.EnabledGameMenuButtons | GameMenuButtonType.Leaderboard;
}
