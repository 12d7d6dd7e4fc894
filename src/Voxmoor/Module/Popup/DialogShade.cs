using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Module.Popup;

/// <summary>Marks the shade around a dialog. What lies under it is out of use, so popups don't make way for it.</summary>
public sealed class DialogShade : Behaviour
{
    private static readonly List<DialogShade> Shades = [];

    public static bool Covers(Widget part)
    {
        foreach (var shade in Shades)
            if (DepthOf(shade.GetComponent<Widget>()!).CompareTo(DepthOf(part)) > 0)
                return true;
        return false;
    }

    protected override void OnEnabled() => Shades.Add(this);

    protected override void OnDisabled() => Shades.Remove(this);

    private static (int Panel, int Widget) DepthOf(Widget widget) => (widget.Panel?.Depth ?? 0, widget.Depth);
}
