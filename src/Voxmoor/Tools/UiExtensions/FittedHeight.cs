using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Lets a slab in the middle of the screen end where its content ends. The content hangs on its upper edge.</summary>
public sealed class FittedHeight(Widget slab)
{
    private readonly int _bottom = slab.BottomAnchor.Absolute;
    private readonly int _top = slab.TopAnchor.Absolute;

    /// <param name="height">What of the full slab isn't needed now.</param>
    public void Spare(float height)
    {
        slab.BottomAnchor.Absolute = _bottom + (int)(height / 2);
        slab.TopAnchor.Absolute = _top - (int)(height / 2);
        slab.ResetAndUpdateAnchors();
    }
}
