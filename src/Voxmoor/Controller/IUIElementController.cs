/*
 * Gives controllers of UI elements one contract for showing, closing and releasing, with
 * ToggleView choosing by a flag.
 */
using Testables.Interface;

namespace Voxmoor.Controller;

public interface IUIElementController : IReleasable
{
    bool IsShown { get; }

    void ShowView();

    void CloseView();

    void ToggleView(bool show)
    {
        if (show)
            ShowView();
        else
            CloseView();
    }
}
