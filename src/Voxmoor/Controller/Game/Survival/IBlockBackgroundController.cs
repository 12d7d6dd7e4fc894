using Testables.Interface;

namespace Voxmoor.Controller.Game.Survival;

/// <summary>What covers the screen while the camera is inside a block.</summary>
public interface IBlockBackgroundController : IReleasable
{
    bool IsShown { get; }

    /// <param name="rect">The block's face in the atlas.</param>
    void Show(Rect rect, bool transparent);

    void Hide();

    /// <param name="rect">All zero for no cracks.</param>
    void SetBreakTexture(Rect rect);
}
