/*
 * Loads a season's picture for each given widget, fits its size to the screen and pins it at its
 * edge or corner. Widgets with complete stored anchors get offsets from OffsetsFor, and after
 * their dimensions change, Animate frees them and starts their tweens. The others only get a size
 * and lose their anchors. Where no texture is found, the widget is emptied and left at that.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View;

/// <summary>Decorates the edges of a screen during a season.</summary>
public static class Seasonal
{
    private const float LargestSide = 0.9f;
    private const float LargestArea = 0.15f;
    private const float AnimationWait = 0.03f;
    private const float Rise = 10;
    private const float LowestScale = 0.95f;

    /// <param name="seasonalResourcesName">The season; without one the pictures vanish.</param>
    /// <param name="images">The pictures by the edge or corner at which they are pinned.</param>
    public static void LoadResources(
        string seasonalResourcesName, string viewName, IReadOnlyDictionary<WidgetPivot, Couple<TextureWidget, AnchorAdvanced>> images)
    {
        Loggers.GameConfiguration.Info(() => $"{viewName}: set seasonable resources type to {seasonalResourcesName}");
        foreach (var (pivot, (widget, anchors)) in images.Select(static image => (image.Key, (image.Value.First, image.Value.Second))))
        {
            var texture = ResourceLibrary.Load<Texture2D>($"Images/Seasonal/{seasonalResourcesName}/{viewName}/{pivot}");
            widget.MainTexture = texture;
            if (texture == null)
                continue;
            var (width, height) = SizeFor(texture, UiExtensions.UiScreenResolution);
            if (!anchors.IsFullyAnchored)
            {
                widget.SetDimensions(width, height);
                widget.RemoveAnchors();
                continue;
            }

            widget.SetAnchorAdvanced(anchors);
            widget.SetAbsoluteValues(OffsetsFor(pivot, width, height));
            // Animate reads the widget's position, so it waits until the anchors have taken
            // effect. The handler clears the delegate first, so that later changes of size don't
            // start the movements again.
            widget.DimensionsChanged += () =>
            {
                widget.DimensionsChanged = null;
                widget.DelayedStart(() => Animate(widget), AnimationWait);
            };
        }
    }

    /// <summary>Starts the movements that the template gives to the picture, none in step with another.</summary>
    private static void Animate(Widget widget)
    {
        // From here on the tweens move the widget, so its anchors must no longer determine where
        // it is.
        widget.RemoveAnchors();
        if (Tween<TweenPosition>() is { } rise)
        {
            rise.From = widget.Transform.LocalPosition;
            rise.To = rise.From + new Vector3(0, Rise, 0);
            rise.Enabled = true;
        }

        if (Tween<TweenRotation>() is { } sway)
        {
            // Set at once, so that the widget doesn't wait out the tween's delay at another angle.
            widget.Transform.LocalEulerAngles = sway.From;
            sway.Enabled = true;
        }

        if (Tween<TweenScale>() is { } breath)
        {
            breath.To = new Vector3(1, LowestScale, 1);
            breath.Enabled = true;
        }

        T? Tween<T>() where T : UiTween
        {
            // Each movement is optional: a widget without the component goes without it.
            if (widget.GetComponent<T>() is not { } tween)
                return null;
            tween.Delay = float.Lerp(0.1f, 0.8f, Random.Shared.NextSingle());
            tween.Duration = float.Lerp(0.8f, 1, Random.Shared.NextSingle());
            return tween;
        }
    }

    /// <summary>
    /// Limits height, width and area in turn, keeping the ratio apart from rounding; Z is the
    /// screen's height. On a screen of 1000 by 500, a texture of 400 by 800 first becomes 225 by
    /// 450. That is about 20 percent of the screen, above the 15 allowed, so it ends as 193 by 387.
    /// </summary>
    private static (int Width, int Height) SizeFor(Texture2D texture, Vector2i screen)
    {
        var ratio = texture.Width / (float)texture.Height;
        var (width, height) = (texture.Width, texture.Height);
        if (height > screen.Z)
        {
            height = (int)(screen.Z * LargestSide);
            width = (int)(ratio * height);
        }

        if (width > screen.X)
        {
            width = (int)(screen.X * LargestSide);
            height = (int)(width / ratio);
        }

        var area = (float)screen.X * screen.Z;
        if (width * height / area > LargestArea)
        {
            height = (int)MathF.Sqrt(area * LargestArea / ratio);
            width = (int)(ratio * height);
        }

        return (width, height);
    }

    /// <summary>Left, right, bottom, top.</summary>
    private static int[] OffsetsFor(WidgetPivot pivot, int width, int height)
    {
        // Offsets count from the pinned point: the side at the screen's edge is 0, and a centred
        // direction is split in half. Left with 100 by 101 gives 0, 100, -50, 50, because integer
        // division drops the odd unit.
        switch (pivot)
        {
            case WidgetPivot.Top:
                return [-width / 2, width / 2, -height, 0];
            case WidgetPivot.Left:
                return [0, width, -height / 2, height / 2];
            case WidgetPivot.Right:
                return [-width, 0, -height / 2, height / 2];
            case WidgetPivot.BottomLeft:
                return [0, width, 0, height];
            case WidgetPivot.Bottom:
                return [-width / 2, width / 2, 0, height];
            case WidgetPivot.BottomRight:
                return [-width, 0, 0, height];
            default:
                Loggers.GUI.Error($"Unsupported pivot {pivot}");
                return [0, 0, 0, 0];
        }
    }
}
