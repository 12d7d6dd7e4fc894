/*
 * Sets the switches of a mini game in which players have no inventory button, cannot throw out
 * items and end with a game over window.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>The ground falls behind every step.</summary>
public class TntRunGameInitializer(GameType gameType, long roomId) : MiniGameInitializer(gameType, roomId)
{
    public override bool AllowCannotHitEnemyMessages => false;
    public override bool AllowSystemMessagesOnMapModification => false;
    public override bool DisableLightRecalculate => true;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool ShouldShowGameOverWindow => true;
    /// <summary>
    /// SurvivalGameProcessController.Initialize reads this to create and enable the stats
    /// controller.
    /// </summary>
    public override bool SupportsUserStats => true;
    public override string BonusSprite => "Slime";
    public override bool CanThrowOutItems => false;
    /// <summary>
    /// The OR keeps the buttons of the base class and adds one.
    /// </summary>
    public override GameMenuButtonType EnabledGameMenuButtons => base.EnabledGameMenuButtons | GameMenuButtonType.Leaderboard;
    public override bool IsInventoryButtonActive => false;
    public override bool IsStatusEffectAvailable => false;
}
