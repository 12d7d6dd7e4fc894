/*
 * Controls the HUD button that offers an action on an entity. The interaction type is its whole
 * state: setting it chooses the label and opens or closes the view, while clicks on the widget are
 * passed on through Clicked. An anchor places it beneath another widget's control.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.View.Game.HUD.EntityActionButton;

namespace Voxmoor.Controller.Game.HUD.EntityActionButton;

public interface IEntityActionButtonController : IUIElementController, IReleasable
{
    event Action? Clicked;

    EntityInteractionType EntityInteractionType { get; }

    void SetAnchor(Widget parent);

    void SetEntityInteractionType(EntityInteractionType type);
}

public sealed class EntityActionButtonController : BaseWidgetController<IEntityActionButtonWidget>, IEntityActionButtonController
{
    private const string StandaloneHotKeyName = " - F3";

    public event Action? Clicked;

    public EntityInteractionType EntityInteractionType { get; private set; }

    public void SetAnchor(Widget parent) => View.SetAnchor(parent);

    public void SetEntityInteractionType(EntityInteractionType type)
    {
        // Repeated calls with the same type stop here, without new text or another ShowView.
        if (EntityInteractionType == type)
            return;
        EntityInteractionType = type;
        if (type == EntityInteractionType.None)
        {
            CloseView();
            return;
        }

        // The enum member's name is the text key, so renaming a member changes the lookup.
        var text = LangResources.Get(type.ToString(), "Game");
        View.SetLabelText(DeviceInfo.IsStandalone ? text + StandaloneHotKeyName : text);
        ShowView();
    }

    public override void ShowView()
    {
        // The HUD shows all its main views together; this keeps a button without an action hidden.
        if (EntityInteractionType != EntityInteractionType.None)
            base.ShowView();
    }

    public override IList<IReleasable> Release()
    {
        Clicked = null;
        return base.Release();
    }

    protected override void Init(IEntityActionButtonWidget view)
    {
        base.Init(view);
        // Reads Clicked at each click, so nothing happens once Release has cleared it.
        view.Clicked += () => Clicked?.Invoke();
    }
}
