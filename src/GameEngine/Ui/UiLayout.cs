using GameEngine.Platform;

namespace GameEngine.Ui;

/// <summary>
/// Settles the interface at the end of each frame: texts measure themselves, anchors follow their targets, grids and tables
/// that asked for it are laid out, listeners hear of new sizes.
/// </summary>
public static class UiLayout
{
    private const int MaxRounds = 6;
    private static readonly List<UiRect?> Rects = [];
    private static readonly List<WidgetContainer> Waiting = [];
    private static int _pass;
    private static bool _hasGaps;

    /// <summary>Lays everything out now, as the frame loop does before drawing.</summary>
    public static void Run()
    {
        UiRoot.RefreshAll();
        CloseGaps();
        for (var round = 0; round < MaxRounds; round++)
        {
            var changed = SettleAll();
            changed |= RunWaiting();
            changed |= ReportAll();
            if (!changed) break;
        }

        for (var i = 0; i < Panel.All.Count; i++) Panel.All[i].RefreshDrawing();
    }

    internal static void Settle(UiRect rect) => rect.Settle(++_pass);

    /// <summary>A number that marks rects which are settled already.</summary>
    internal static int NextPass() => ++_pass;

    internal static void Add(UiRect rect)
    {
        if (rect.LayoutIndex >= 0) return;
        rect.LayoutIndex = Rects.Count;
        Rects.Add(rect);
    }

    internal static void Remove(UiRect rect)
    {
        if (rect.LayoutIndex < 0) return;
        Rects[rect.LayoutIndex] = null;
        rect.LayoutIndex = -1;
        _hasGaps = true;
    }

    /// <summary>The container lays itself out in the next layout.</summary>
    internal static void Ask(WidgetContainer container)
    {
        if (!Waiting.Contains(container)) Waiting.Add(container);
    }

    internal static void Reset()
    {
        Rects.Clear();
        Waiting.Clear();
        _hasGaps = false;
    }

    private static bool SettleAll()
    {
        var changed = false;
        var pass = ++_pass;
        for (var i = 0; i < Rects.Count; i++)
            if (Rects[i] is { } rect)
                changed |= rect.Settle(pass);
        return changed;
    }

    private static bool ReportAll()
    {
        var changed = false;
        for (var i = 0; i < Rects.Count; i++)
            if (Rects[i] is { } rect)
                changed |= rect.Report();
        return changed;
    }

    private static bool RunWaiting()
    {
        if (Waiting.Count == 0) return false;
        var now = Waiting.ToArray();
        Waiting.Clear();
        foreach (var container in now)
        {
            if (!container.IsActiveAndEnabled) continue;
            try
            {
                container.Reposition();
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, container.ToString());
            }
        }

        return true;
    }

    private static void CloseGaps()
    {
        if (!_hasGaps) return;
        _hasGaps = false;
        var kept = 0;
        for (var i = 0; i < Rects.Count; i++)
        {
            if (Rects[i] is not { } rect) continue;
            rect.LayoutIndex = kept;
            Rects[kept++] = rect;
        }

        Rects.RemoveRange(kept, Rects.Count - kept);
    }
}
