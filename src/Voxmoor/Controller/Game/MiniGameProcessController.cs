/*
 * Runs a small game on top of the survival controller by replacing its reactions to input and
 * server events. A build press becomes a hit, a use of an interactive block or a mere tap on a
 * block; digging passes to the base for snow alone. The constructor subscribes to two input events
 * and turns on ubiquitous lightning, and Release has to undo all three.
 */
using Testables.Interface;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Controller.Game;

/// <summary>Small games: nothing is built, only snow is dug, and slime blocks pay for double jumps.</summary>
public class MiniGameProcessController : SurvivalGameProcessController
{
    /// <summary>A block behind a creature's skin still counts as reached.</summary>
    private const float ReachBehindEntity = 0.5f;

    /// <summary>
    /// The price of one double jump. The same stack is used to look for the payment and to remove
    /// it.
    /// </summary>
    private readonly ItemStack _doubleJumpItemStack;

    public MiniGameProcessController(
        GameProcessServices services, HUD.ISurvivalHUDController hudController, SurvivalServices survival,
        IItemStackFactory itemStackFactory)
        : base(services, hudController, survival)
    {
        _doubleJumpItemStack = itemStackFactory.CreateItemStack(BlockFactory.SlimeBlockId, 1, 1);
        services.ProcessEventService.ChooseInventoryItem += ProcessEventServiceOnChooseInventoryItem;
        services.PlayerInputService.JumpDoublePressed += PlayerInputServiceOnJumpDoublePressed;
        EntityViewService.SetUbiquitousLightning(true);
    }

    protected override bool DecreaseRateUsPeriodOnDeath => false;

    public override IList<IReleasable> Release()
    {
        // Mirrors the constructor before the base lets go of its own things. A handler left
        // subscribed would keep this controller reachable from the services after the game.
        Services.ProcessEventService.ChooseInventoryItem -= ProcessEventServiceOnChooseInventoryItem;
        Services.PlayerInputService.JumpDoublePressed -= PlayerInputServiceOnJumpDoublePressed;
        EntityViewService.SetUbiquitousLightning(false);
        return base.Release();
    }

    protected override void PlayerInputServiceOnBuild(Vector2 fingerPosition)
    {
        if (Player.SpectatorModeEnabled)
            return;
        var hasHit = CheckForLivingEntityHit(fingerPosition, out var distance);
        var blocks = Services.BlockInteractionController;
        // The hit's distance limits the reach, so a creature shields what is farther behind it: at
        // distance 2.0, blocks count up to 2.5.
        if (!blocks.CanInteractAtFingerPosition(fingerPosition, distance + ReachBehindEntity, out var info))
        {
            Player.PlayAttackAnimation();
            Player.PlaySwingHandSound();
            return;
        }

        var cell = Map.GetBlockData(info.BlockPosition);
        var block = Map.GetBlock(cell.Id);
        // Comes before the tap feedback, and also runs when a creature was hit. An interactive
        // block that did nothing falls through and is treated like an ordinary one.
        if (block.IsInteractive && blocks.PerformActionOnBlockPosition(info.BlockPosition))
        {
            Player.PlayBuildAnimation();
            return;
        }

        var isBreakable = !cell.IsEmpty && !cell.IsStub && block.IsBlockBreakable;
        if (isBreakable)
            blocks.TempHighlightBlock(info.BlockPosition);
        // The highlight above still appears after a hit, but the build animation and the block's
        // sound don't.
        if (hasHit)
            return;
        Player.PlayBuildAnimation();
        if (isBreakable)
            Publish(new PlayDigSoundSignal(block.Material.MaterialType));
        else
            Player.PlaySwingHandSound();
    }

    protected override void DigStart(Vector3i blockPosition, Vector3 hitPoint)
    {
        // Other blocks end here without a call to the base, so its digging never begins for them.
        if (Map.GetBlockData(blockPosition).Id is BlockFactory.SnowId or BlockFactory.SnowBlockId)
            base.DigStart(blockPosition, hitPoint);
    }

    protected override void BlockInteractionControllerOnOpenEntity(short blockId, Vector3i position)
    {
    }

    protected override void ProcessEventServiceOnActionFailed(ActionError actionError, MessageType actionType)
    {
        // These two errors are dropped silently; others get the base's handling.
        if (actionError is not (ActionError.UserNotLoggedIn or ActionError.MapNotJoined))
            base.ProcessEventServiceOnActionFailed(actionError, actionType);
    }

    private void PlayerInputServiceOnJumpDoublePressed()
    {
        Player.TryDoubleJump(_doubleJumpItemStack, out var slot);
        // A negative slot means there is nothing to take away. Otherwise the payment is moved out
        // of the slot that the player controller reported.
        if (slot >= 0)
        {
            Actions.MoveInventoryItemsAction(new MoveItemsStack(
                InventoryType.Player, slot, InventoryType.Remove, slot, _doubleJumpItemStack));
        }
    }

    private void ProcessEventServiceOnChooseInventoryItem()
    {
        Player.TrySetEmptySlot();
        // Read after the attempt, so the hotbar shows the slot the player really has, even if
        // emptying the hand didn't work.
        HUDController.SelectHotbarSlot(Player.CurrentSlot);
    }
}
