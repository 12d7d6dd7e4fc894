using GameEngine.Diagnostics;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Layout;

/// <summary>
/// Settles the interface at the end of each frame: texts measure themselves, anchors follow their targets, grids and tables
/// that asked for it are laid out, listeners hear of new sizes.
/// </summary>
public static class UiLayout
{
    private const int MaxRounds = 6;
    private static readonly HashSet<Widget> Loose = [];
    private static readonly List<UiRect> Listeners = [];
    private static readonly List<WidgetContainer> Waiting = [];
    private static readonly List<Action> Last = [];
    private static int _pass;

    internal static IMoveListener Moves { get; } = new MoveListener();

    /// <summary>Lays everything out now, as the frame loop does before drawing.</summary>
    public static void Run()
    {
        UiRoot.RefreshAll();
        PlaceLoose();
        for (var round = 0; round < MaxRounds; round++)
        {
            var changed = SettleAll();
            changed |= RunWaiting();
            changed |= ReportAll();
            if (!changed)
                break;
        }

        if (Last.Count > 0)
        {
            var now = Last.ToArray();
            Last.Clear();
            foreach (var work in now)
                Guard.Run(work);
            SettleAll();
        }

        for (var i = 0; i < Panel.All.Count; i++)
            Panel.All[i].RefreshDrawing();
    }

    /// <summary>Does something once all sizes and places are known, but before they are drawn: scroll to a part of a new list.</summary>
    public static void AtTheEnd(Action work) => Last.Add(work);

    internal static void Settle(UiRect rect) => rect.Settle(++_pass);

    /// <summary>A number that marks rects which are settled already.</summary>
    internal static int NextPass() => ++_pass;

    /// <summary>An object of the interface, or one that holds some, was moved or re-parented: a change for the panel around it.</summary>
    internal static void NoteMove(SceneObject obj)
    {
        if (obj.Parent is { } parent)
            NoteInside(parent);
    }

    internal static void NoteInside(SceneObject obj)
    {
        for (var at = obj; at is not null; at = at.Parent)
        {
            if (at.InterfacePanel is not { } panel)
                continue;
            panel.InnerChanges++;
            return;
        }
    }

    /// <summary>An active widget without a panel: it gets one as soon as there is any.</summary>
    internal static void AddLoose(Widget widget) => Loose.Add(widget);

    /// <summary>The rect has somebody who wants to hear of its changes.</summary>
    internal static void Listen(UiRect rect)
    {
        if (!Listeners.Contains(rect))
            Listeners.Add(rect);
    }

    /// <summary>The container lays itself out in the next layout.</summary>
    internal static void Ask(WidgetContainer container)
    {
        if (!Waiting.Contains(container))
            Waiting.Add(container);
    }

    internal static void Reset()
    {
        Loose.Clear();
        Listeners.Clear();
        Waiting.Clear();
        Last.Clear();
    }

    private static bool SettleAll()
    {
        var changed = false;
        var pass = ++_pass;
        for (var i = 0; i < Panel.All.Count; i++)
        {
            changed |= Panel.All[i].Settle(pass);
            changed |= Panel.All[i].SettleInside(pass);
        }

        foreach (var widget in Loose)
            changed |= widget.Settle(pass);
        return changed;
    }

    private static void PlaceLoose()
    {
        if (Loose.Count == 0)
            return;
        var now = Loose.ToArray();
        Loose.Clear();
        foreach (var widget in now)
        {
            // Who finds none is loose again.
            if (widget.IsActiveAndEnabled && widget.Panel == null)
                widget.FindPanel();
        }
    }

    private static bool ReportAll()
    {
        var changed = false;
        for (var i = 0; i < Listeners.Count; i++)
            changed |= Listeners[i].Report();
        Listeners.RemoveAll(static rect => !rect.IsAlive || rect.DimensionsChanged == null);
        return changed;
    }

    private static bool RunWaiting()
    {
        if (Waiting.Count == 0)
            return false;
        var now = Waiting.ToArray();
        Waiting.Clear();
        foreach (var container in now)
        {
            container.MissedLayout = container.IsAlive && !container.IsActiveAndEnabled;
            if (!container.IsActiveAndEnabled)
                continue;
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

    private sealed class MoveListener : IMoveListener
    {
        public void OnMoved(SceneObject obj) => NoteMove(obj);
    }
}
