using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Zorv.View;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>A grid of slots that scrolls, as many on a line as there is room for.</summary>
public sealed class PaletteTemplate : BaseTemplate
{
    private const int Edge = 4;
    private const int FramesToSettle = 2;

    private Widget _container = null!;
    private int _framesToReset = -1;

    /// <summary>The room for the lines. Its size comes with the first layout, so that the first picture shows the right lines.</summary>
    public Widget Container
    {
        get => _container;
        set
        {
            _container = value;
            value.DimensionsChanged += RecalculateCellsPerLine;
        }
    }

    public ScrollView ScrollView { get; set; } = null!;
    public Grid Grid { get; set; } = null!;
    public int MaxCellsPerLine { get; set; } = 9;

    /// <summary>Whether the panel gets as narrow as its lines.</summary>
    public bool RecalculatePanelWidth { get; set; } = true;

    /// <summary>For a list that its view scrolls to the start: another window that covers it doesn't.</summary>
    public bool KeepsPlace { get; set; }

    private float CellWidth => Grid.CellWidth * Grid.Transform.LocalScale.X;

    public void RecalculateCellsPerLine()
    {
        Grid.MaxPerLine = Math.Max(1, Math.Min((int)(Container.Width / CellWidth), MaxCellsPerLine));
        ClampPanelToCells();
    }

    public void ClampPanelToCells()
    {
        if (!RecalculatePanelWidth)
            return;
        var half = (int)(Grid.MaxPerLine * CellWidth) / 2;
        var panel = ScrollView.Panel;
        panel.RightAnchor.Absolute = half + Edge;
        panel.LeftAnchor.Absolute = -half - Edge;
        panel.ResetAndUpdateAnchors();
        ResetLater();
        Grid.Reposition();
    }

    protected override void OnEnabled()
    {
        if (ScrollView is { VerticalScrollBar: { } bar })
            bar.Alpha = 0;
        ResetLater();
    }

    protected override void OnUpdate()
    {
        if (_framesToReset >= 0 && _framesToReset-- == 0)
            Reset();
    }

    private void ResetLater()
    {
        _framesToReset = FramesToSettle;
        UiLayout.AtTheEnd(() =>
        {
            if (ScrollView is { IsAlive: true, IsActiveAndEnabled: true })
                Reset();
        });
    }

    private void Reset()
    {
        if (KeepsPlace)
            ScrollView.UpdatePosition();
        else
            ScrollView.ResetPosition();
    }
}

/// <summary>A window with a grid of the player's things.</summary>
public class InventoryPaletteTemplate : BaseViewTemplate
{
    public PaletteTemplate Palette { get; set; } = null!;
    public UIButtonAdv BackButton => Template.BackButton;
}
