/*
 * Ends the game at death like a round with one life, but keeps the default camera delay of zero.
 * Inventory, item dropping and status effects are off, the bonus picture changes from kills to
 * snow, and the leaderboard joins the base's menu buttons.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>Who falls through the snow is out.</summary>
public class SpleefGameInitializer(GameType gameType, long roomId) : MiniGameInitializer(gameType, roomId)
{
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool ShouldShowGameOverWindow => true;
    public override bool SupportsUserStats => true;
    public override string BonusSprite => "Snow";
    public override bool CanThrowOutItems => false;
    public override RespawnSettings DieWindowSettings => RespawnSettings.SpawnZone;
    public override GameMenuButtonType EnabledGameMenuButtons => base.EnabledGameMenuButtons | GameMenuButtonType.Leaderboard;
    public override bool IsInventoryButtonActive => false;
    public override bool IsStatusEffectAvailable => false;
}
