using System.Runtime.InteropServices;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Module.Popup;

/// <summary>Marks a widget whose place a popup may take for its while: the logo, the title of a window or dialog.</summary>
public sealed class YieldsToPopups : Behaviour
{
    private static readonly List<Widget> Widgets = [];

    private Widget _widget = null!;

    public static ReadOnlySpan<Widget> Shown => CollectionsMarshal.AsSpan(Widgets);

    protected override void OnEnabled() => Widgets.Add(_widget = GetComponent<Widget>()!);

    protected override void OnDisabled() => Widgets.Remove(_widget);
}
