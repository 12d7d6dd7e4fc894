using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Helpers over the interface toolkit. An interface unit is the same part of the screen's height on every device.</summary>
public static partial class UiExtensions
{
    // A margin is this part of the screen's width.
    private const float MarginPart = 1 / 160f;

    private static UIRootInheritor? _uIRoot;

    /// <summary>The one root of the interface, made from its template when the scene has none.</summary>
    public static UIRootInheritor UIRoot
    {
        get
        {
            if (_uIRoot is { IsAlive: true } known)
                return known;
            if (UiRoot.All.Count == 0)
                TemplateLibrary.Instantiate("UIRoot", "UIRoot");
            return _uIRoot = (UIRootInheritor)UiRoot.All.Single();
        }
    }

    /// <summary>Interface units of one screen pixel.</summary>
    public static float UiScreenRatio => 1 / (UiRoot.Active?.PixelsPerUnit ?? Screen.Size.Y / 480);

    public static Vector2i UiScreenResolution => new(ToUiPixels(Screen.Width), ToUiPixels(Screen.Height));
    public static int SmallMargin => (int)MathF.Ceiling(UiScreenResolution.X * MarginPart);
    public static int BigMargin => 2 * SmallMargin;

    public static int ToUiPixels(this int pixel) => (int)MathF.Round(pixel * UiScreenRatio);
    public static float ToUiPixels(this float pixel) => pixel * UiScreenRatio;
    public static Vector2 ToUiPixels(this Vector2 pixels) => pixels * UiScreenRatio;
    public static Vector3 ToUiPixels(this Vector3 pixels) => pixels * UiScreenRatio;
    public static int ToScreenPixels(this int uiPixel) => (int)MathF.Round(uiPixel / UiScreenRatio);
    public static float ToScreenPixels(this float uiPixel) => uiPixel / UiScreenRatio;
    public static Vector2 ToScreenPixels(this Vector2 uiPixels) => uiPixels / UiScreenRatio;

    public static Vector2 ToUiDimensions(this Vector2 pixels) =>
        new(MathF.Floor(pixels.X * UiScreenRatio + 0.5f), MathF.Floor(pixels.Y * UiScreenRatio + 0.5f));

    // Sizes and places

    public static Vector3 GetLocalPosition(this UiRect rect) => rect.Transform.LocalPosition;
    public static Vector3 GetLocalScale(this UiRect rect) => rect.Transform.LocalScale;
    public static void SetLocalPosition(this UiRect rect, Vector3 position) => rect.Transform.LocalPosition = position;
    public static void SetPosition(this UiRect rect, Vector3 position) => rect.Transform.Position = position;
    public static void SetSize(this BoxCollider boxCollider, Vector2 size) => boxCollider.SetSize(size.X, size.Y);

    /// <summary>The box hangs down and to the right of its object.</summary>
    public static void SetSize(this BoxCollider boxCollider, float width, float height)
    {
        boxCollider.Size = new Vector3(width, height, 0);
        boxCollider.Center = new Vector3(width / 2, -height / 2, 0);
    }

    /// <summary>The size as it appears, in interface units or screen pixels.</summary>
    public static Vector2 GetVector2Scale(this Widget widget, bool inScreenPixels = false)
    {
        var scale = widget.Transform.LocalScale;
        var size = new Vector2(scale.X * widget.Width, scale.Y * widget.Height);
        return inScreenPixels ? size.ToScreenPixels() : size;
    }

    public static void SetVector2Scale(this Widget widget, Vector2 scale) => widget.SetDimensions((int)scale.X, (int)scale.Y);
    public static void SetVector2Scale(this Widget widget, float x, float y) => widget.SetDimensions((int)x, (int)y);

    /// <summary>The size together with the distances to the anchors' targets.</summary>
    public static Vector2 GetVector2WithAnchorsScale(this Widget widget)
    {
        var size = widget.GetVector2Scale();
        return new Vector2(
            size.X + Margin(widget.LeftAnchor, 1, size.X) + Margin(widget.RightAnchor, 0, size.X),
            size.Y + Margin(widget.TopAnchor, 0, size.Y) + Margin(widget.BottomAnchor, 1, size.Y));

        // Hung on the far edge, the offset holds the widget's own size as well.
        static float Margin(AnchorPoint point, float farEdge, float size) =>
            Math.Abs(point.Absolute) - (point.Relative == farEdge ? size : 0);
    }

    /// <summary>The place on the screen in pixels, from the lower left corner.</summary>
    public static GameEngine.Maths.Rect GetWidgetRect(this Widget widget, float scale = 1)
    {
        var at = UIRoot.WorldToScreen(widget.Transform.Position);
        var size = widget.GetVector2Scale(true) * scale;
        var pivot = widget.PivotOffset;
        return new GameEngine.Maths.Rect(at.X - size.X * pivot.X, at.Y - size.Y * pivot.Y, size.X, size.Y);
    }

    // Pictures and others

    /// <summary>Shows the named picture, or else the other one.</summary>
    /// <returns>Whether the atlas has the named one.</returns>
    public static bool TrySetSprite(this Sprite sprite, string spriteName, string? defaultSpriteName = null)
    {
        if (sprite.Atlas?.Find(spriteName) != null)
        {
            sprite.SpriteName = spriteName;
            return true;
        }

        if (!string.IsNullOrEmpty(defaultSpriteName))
            sprite.SpriteName = defaultSpriteName;
        return false;
    }

    public static void SetSpriteOrDefault(this Sprite sprite, string spriteName, string defaultSpriteName)
    {
        sprite.SpriteName = spriteName;
        if (!sprite.IsValid)
            sprite.SpriteName = defaultSpriteName;
    }

    public static EventListener GetUIEventListener(this Widget widget) => EventListener.Of(widget.SceneObject);

    /// <summary>Makes the widget and all active ones below it look for their panel anew.</summary>
    public static void RemoveFromPanelRecursively(this Widget widget)
    {
        widget.RemoveFromPanel();
        foreach (var part in widget.SceneObject.GetComponentsInChildren<Widget>())
            part.RemoveFromPanel();
    }
}
