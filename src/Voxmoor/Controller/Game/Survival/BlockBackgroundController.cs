/*
 * Passes calls on to the view and remembers in IsShown whether Show or Hide came last. Setting the
 * break texture leaves that flag alone. Release hands over the view as the next object to release.
 */
using Testables.Interface;
using Voxmoor.View.Game.Survival;

namespace Voxmoor.Controller.Game.Survival;

public sealed class BlockBackgroundController(IBlockBackgroundView blockBackgroundView) : IBlockBackgroundController
{
    public bool IsShown { get; private set; }

    public void Show(Rect rect, bool transparent)
    {
        blockBackgroundView.Show(rect, transparent);
        IsShown = true;
    }

    public void Hide()
    {
        blockBackgroundView.Hide();
        IsShown = false;
    }

    public void SetBreakTexture(Rect rect) => blockBackgroundView.SetBreakTexture(rect);

    public IList<IReleasable> Release() => [blockBackgroundView];
}
