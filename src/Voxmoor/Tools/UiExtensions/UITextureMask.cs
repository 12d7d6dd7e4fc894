using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>The window in which a scrolling label is seen.</summary>
public class UITextureMask : TextureWidget
{
    /// <summary>Takes the place that the label was given.</summary>
    public void SetAnchors(Label label)
    {
        Copy(label.LeftAnchor, LeftAnchor);
        Copy(label.RightAnchor, RightAnchor);
        Copy(label.BottomAnchor, BottomAnchor);
        Copy(label.TopAnchor, TopAnchor);
        ResetAndUpdateAnchors();

        static void Copy(AnchorPoint from, AnchorPoint to) => to.Set(from.Target, from.Relative, from.Absolute);
    }
}
