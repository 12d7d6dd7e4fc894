/*
 * Wraps the pipette button: its active state lives in the view, and clicks are passed on through
 * an event of the controller.
 */
using Testables.Interface;
using Voxmoor.View.Game.HUD.Pipette;

namespace Voxmoor.Controller.Game.HUD.Pipette;

public interface IPipetteButtonController : IUIElementController, IReleasable
{
    event Action? Clicked;

    bool IsActive { get; set; }

    void SetScale(float scale);
}

public sealed class PipetteButtonController : BaseWidgetController<IPipetteButtonView>, IPipetteButtonController
{
    public event Action? Clicked;

    public bool IsActive
    {
        get => View.IsActive;
        set => View.IsActive = value;
    }

    public void SetScale(float scale) => View.SetScale(scale);

    public override IList<IReleasable> Release()
    {
        // Drops the subscribers, so a late click from the view reaches nobody.
        Clicked = null;
        return base.Release();
    }

    protected override void Init(IPipetteButtonView view)
    {
        base.Init(view);
        // The lambda reads the event at each click, so handlers added after Init are called too.
        view.Clicked += () => Clicked?.Invoke();
    }
}
