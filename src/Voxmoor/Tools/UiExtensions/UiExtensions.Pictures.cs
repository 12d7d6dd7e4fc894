using GameEngine.Graphics;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

public static partial class UiExtensions
{
    /// <summary>Shows a picture so that it covers the widget undistorted, whatever shape the widget gets; the rest is cut off.</summary>
    public static void ShowCovering(this TextureWidget widget, Texture picture)
    {
        widget.MainTexture = picture;
        widget.DimensionsChanged = Cut;
        Cut();

        void Cut()
        {
            if (widget.MainTexture is not { } shown || widget.Height == 0)
                return;
            var ratio = widget.LocalSize.X / widget.LocalSize.Y * shown.Height / shown.Width;
            var (width, height) = ratio < 1 ? (ratio, 1f) : (1f, 1 / ratio);
            widget.UvRect = new Rect((1 - width) / 2, (1 - height) / 2, width, height);
        }
    }
}
