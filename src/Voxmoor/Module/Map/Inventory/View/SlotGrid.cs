using GameEngine.Scene;
using GameEngine.Ui.Layout;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>Lines of slots that hang below the middle of the grid. A line that isn't full begins at the left like all others.</summary>
public sealed class SlotGrid : Grid
{
    /// <summary>When set, the first line is the hotbar: it stands last, this far from the others.</summary>
    public float? HotbarGap { get; set; }

    protected override void Arrange(IReadOnlyList<Transform> children)
    {
        var perLine = Math.Max(1, MaxPerLine);
        var lastLine = (children.Count - 1) / perLine;
        for (var i = 0; i < children.Count; i++)
        {
            var (line, column) = Math.DivRem(i, perLine);
            var down = HotbarGap is not { } gap ? line * CellHeight : line == 0 ? lastLine * CellHeight + gap : (line - 1) * CellHeight;
            children[i].LocalPosition = new Vector3((column - (perLine - 1) / 2f) * CellWidth, -down, children[i].LocalPosition.Z);
        }
    }
}
