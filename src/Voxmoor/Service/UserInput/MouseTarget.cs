/*
 * Works out from the player, the entities and the map what a mouse button means at a point of the
 * screen. MayAct gates each answer: a player who is not initialized or is a spectator hits nobody,
 * swings at nothing and gets Build as the use. No answer is kept, so each call reflects the
 * present state.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.Survival;

namespace Voxmoor.Service.UserInput;

public class MouseTarget(
    IEntityInteractionService entityInteractionService, IBlockInteractionController blockInteractionController,
    IPlayerController playerController, IMap map) : IMouseTarget
{
    public bool HasLoadedWeapon => MayAct && playerController.HoldingChargedCrossbow;

    private bool MayAct => playerController is { Initialized: true, SpectatorModeEnabled: false };

    public bool IsSomebodyAt(Vector2 point) => MayAct && entityInteractionService.IsEntityHit(point, out _, out _);

    public void SwingAtNothing(Vector2 point)
    {
        // Only a block is looked for here; ruling out somebody at the point is left to the caller,
        // through IsSomebodyAt.
        if (!MayAct || blockInteractionController.GetInteractionBlockInfoByFingerPosition(point, false) != null)
            return;
        playerController.PlaySwingHandSound();
        playerController.PlayAttackAnimation();
    }

    public MouseUse UseAt(Vector2 point)
    {
        if (!MayAct || map.GameMode == pGameMode.Creative)
            return MouseUse.Build;
        // A throwable aimed at a block that opens gives Build, so the block is used and the item
        // stays in hand.
        if (playerController.IsThrowableItemInHand)
            return IsUsableBlockAt(point) ? MouseUse.Build : MouseUse.Throw;
        return playerController.IsHoldingRangeWeapon || playerController.ItemCanBeEaten ? MouseUse.Hold : MouseUse.Build;
    }

    private bool IsUsableBlockAt(Vector2 point) =>
        blockInteractionController.GetInteractionBlockInfoByFingerPosition(point, false) is { } info
        && map.GetBlock(info.BlockPosition) is { IsInteractive: true } or { CanBeOpened: true };
}
