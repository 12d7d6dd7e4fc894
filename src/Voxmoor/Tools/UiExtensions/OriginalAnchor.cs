using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Remembers how a widget was anchored when this was made.</summary>
public readonly struct OriginalAnchor(Widget widget, bool onlyDirectionAnchor = false)
{
    /// <summary>For the view that restores the anchors.</summary>
    public bool OnlyDirectionAnchor { get; } = onlyDirectionAnchor;

    public AnchorAdvanced OriginalAnchors { get; } = widget.GetAnchorsAdvanced();
    public Widget Widget { get; } = widget;
}
