/*
 * Leads the button clicks of a two-button dialog into OnButtonClicked, which closes it; subclasses
 * override that method and call the base to add their own reaction.
 */
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.Controller.Shared.Windows.DialogWindow;

/// <summary>Owns a dialog that any answer closes.</summary>
public abstract class LegacyDialogController<T> : ViewController<T> where T : class, ITwoButtonsMessageDialog
{
    public override IList<IReleasable> Release()
    {
        // View is read only once initialized, so logging doesn't depend on a view.
        Loggers.GUI.Info(() => $"Release [{GetType().Name}]: {(IsViewInitialized() ? View : null)}");
        return base.Release();
    }

    protected override void Init(T view)
    {
        base.Init(view);
        view.ButtonClicked += button => OnButtonClicked(button);
    }

    protected virtual void OnButtonClicked(WindowButtonType button) => CloseView();
}
