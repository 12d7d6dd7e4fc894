using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Module.Popup;

/// <summary>Marks a widget that popups must leave in sight: the way back, the player's money, a button of the HUD.</summary>
public sealed class KeptClear : Behaviour
{
    private static readonly List<KeptClear> Marks = [];

    public static IEnumerable<Widget> Shown =>
        Marks.Select(static mark => mark.GetComponent<Widget>()).OfType<Widget>()
            .Where(static widget => widget is { Enabled: true, FinalAlpha: > 0 } && !DialogShade.Covers(widget));

    protected override void OnEnabled() => Marks.Add(this);

    protected override void OnDisabled() => Marks.Remove(this);
}
