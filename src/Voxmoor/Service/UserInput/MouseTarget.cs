using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Service.Survival;

namespace Voxmoor.Service.UserInput;

public class MouseTarget(
    IEntityInteractionService entityInteractionService, IBlockInteractionController blockInteractionController,
    IPlayerController playerController) : IMouseTarget
{
    private bool MayAct => playerController is { Initialized: true, SpectatorModeEnabled: false };

    public bool IsSomebodyAt(Vector2 point) => MayAct && entityInteractionService.IsEntityHit(point, out _, out _);

    public void SwingAtNothing(Vector2 point)
    {
        if (!MayAct || blockInteractionController.GetInteractionBlockInfoByFingerPosition(point, false) != null)
            return;
        playerController.PlaySwingHandSound();
        playerController.PlayAttackAnimation();
    }
}
