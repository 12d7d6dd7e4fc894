namespace GameEngine.Ui.Widgets;

/// <summary>
/// Drawing order within a panel: by depth; at the same depth pictures lie below texts, and equal textures stand together,
/// so that they are drawn in one go.
/// </summary>
internal sealed class WidgetOrder : IComparer<Widget>
{
    public static readonly WidgetOrder Instance = new();

    public int Compare(Widget? a, Widget? b)
    {
        if (ReferenceEquals(a, b))
            return 0;
        var order = a!.Depth.CompareTo(b!.Depth);
        if (order != 0)
            return order;
        order = (a is Label).CompareTo(b is Label);
        if (order != 0)
            return order;
        order = a.BatchKey.CompareTo(b.BatchKey);
        return order != 0 ? order : a.Serial.CompareTo(b.Serial);
    }
}
