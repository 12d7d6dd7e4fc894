using System.Runtime.InteropServices;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Module.Popup;

/// <summary>Marks a widget that popups must leave in sight: the way back, the player's money, a button of the HUD.</summary>
public sealed class KeptClear : Behaviour
{
    private static readonly List<KeptClear> Marks = [];

    /// <summary>Also those that are out of sight. A span, since popups go through it in every frame.</summary>
    public static ReadOnlySpan<KeptClear> All => CollectionsMarshal.AsSpan(Marks);

    /// <summary>The marked widget, while it's in sight and in use.</summary>
    public Widget? Shown =>
        GetComponent<Widget>() is { Enabled: true, FinalAlpha: > 0 } widget && !DialogShade.Covers(widget) ? widget : null;

    protected override void OnEnabled() => Marks.Add(this);

    protected override void OnDisabled() => Marks.Remove(this);
}
