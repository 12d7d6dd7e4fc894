using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Ui;

/// <summary>
/// Top of the interface tree (y up, origin in the middle). Its design height fills the screen's height, unless that would leave
/// less than its least width: then the width decides, and the root is higher. It scales itself so that the screen is 2 world
/// units high. As an anchor target it is the whole screen.
/// </summary>
public class UiRoot : Behaviour
{
    private static readonly List<UiRoot> Roots = [];
    private int _designHeight = 480;

    /// <summary>The active root, or none.</summary>
    public static UiRoot? Active => Roots.Count > 0 ? Roots[0] : null;

    public static IReadOnlyList<UiRoot> All => Roots;

    public int DesignHeight
    {
        get => _designHeight;
        set
        {
            _designHeight = Math.Max(value, 1);
            Refresh();
        }
    }

    /// <summary>Interface units that fit across any screen.</summary>
    public int LeastWidth { get; set; }

    /// <summary>Screen pixels of one interface unit.</summary>
    public float PixelsPerUnit => Math.Min(Screen.Size.Y / _designHeight, Screen.Size.X / Math.Max(LeastWidth, 1));

    /// <summary>The screen in the root's own space.</summary>
    public Rect LocalRect
    {
        get
        {
            var size = Screen.Size / PixelsPerUnit;
            return new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y);
        }
    }

    internal int SizeVersion { get; private set; }

    private (Vector2, float) _seen;

    /// <summary>World point to screen pixels, from the lower left corner.</summary>
    public Vector2 WorldToScreen(Vector3 world)
    {
        var local = Transform.InverseTransformPoint(world);
        return new Vector2(local.X, local.Y) * PixelsPerUnit + Screen.Size / 2;
    }

    /// <summary>The world point below a pixel, in the root's plane.</summary>
    public Vector3 ScreenToWorld(Vector2 pixels) =>
        Transform.TransformPoint(new Vector3((pixels - Screen.Size / 2) / PixelsPerUnit, 0));

    protected internal override void OnCreated() => Refresh();

    protected internal override void OnEnabled() => Roots.Add(this);

    protected internal override void OnDisabled() => Roots.Remove(this);

    internal static void RefreshAll()
    {
        for (var i = 0; i < Roots.Count; i++)
            Roots[i].Refresh();
    }

    private void Refresh()
    {
        var scale = 2 * PixelsPerUnit / Screen.Size.Y;
        Transform.LocalScale = new Vector3(scale);
        if (_seen == (Screen.Size, PixelsPerUnit))
            return;
        _seen = (Screen.Size, PixelsPerUnit);
        SizeVersion++;
    }
}
