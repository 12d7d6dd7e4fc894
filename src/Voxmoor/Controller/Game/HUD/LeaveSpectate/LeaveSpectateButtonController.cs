using Testables.Interface;
using Voxmoor.Service.Network;
using Voxmoor.View.Game.HUD.LeaveSpectate;

namespace Voxmoor.Controller.Game.HUD.LeaveSpectate;

public interface ILeaveSpectateButtonController : IUIElementController, IReleasable
{
    void OnLeaveButtonClicked();
}

public sealed class LeaveSpectateButtonController(IProcessEventService eventService)
    : BaseWidgetController<ILeaveSpectateButtonWidget>, ILeaveSpectateButtonController
{
    /// <summary>The game is over as if the server had said so, but without a result.</summary>
    public void OnLeaveButtonClicked()
    {
        CloseView();
        eventService.ProcessGameOverEvent(null);
    }
}
