/*
 * Puts work off by frames or seconds in routines that run on the component concerned. StartRoutine
 * wraps an action with DelayedStartRoutine and starts it only on an active object; otherwise it
 * warns and the action is dropped, not kept for later. The helpers that reset anchors test for an
 * active object first and so skip silently.
 */
using System.Collections;
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Work that has to wait until the toolkit has laid things out. It ends with the object that it's about.</summary>
public static partial class UiExtensions
{
    private const float SelectDelay = 0.1f;

    /// <summary>
    /// The type of the second argument chooses the unit: 1 waits a frame, 1f a second. With 0
    /// frames the action runs without a wait.
    /// </summary>
    public static IEnumerator DelayedStartRoutine(Action action, int frames)
    {
        for (var i = 0; i < frames; i++)
            yield return Wait.EndOfFrame;
        action();
    }

    public static IEnumerator DelayedStartRoutine(Action action, float delay)
    {
        yield return Wait.Seconds(delay);
        action();
    }

    public static void StartRoutine(this Component component, Action action, int frames)
    {
        if (component.SceneObject.ActiveInHierarchy)
            component.StartRoutine(DelayedStartRoutine(action, frames));
        else
            Loggers.GUI.Warn($"activeInHierarchy == false for: {component.Transform.GetPath()}");
    }

    public static void AdjustDepthDelayed(this Component component, int adjustment) =>
        component.StartRoutine(() => UiTools.AdjustDepth(component.SceneObject, adjustment), 2);

    public static void InvalidateDelayed(this Panel panel) => panel.StartRoutine(() => panel.Invalidate(true), 1);

    public static void ResetAndUpdateAnchorsDelayed(this UiRect rect)
    {
        if (rect.SceneObject.ActiveInHierarchy)
            rect.StartRoutine(rect.ResetAndUpdateAnchors, 1);
    }

    /// <summary>Children before their parents.</summary>
    public static void ResetAndUpdateAnchorsRecursivelyDelayed(this UiRect rect)
    {
        if (!rect.SceneObject.ActiveInHierarchy)
            return;
        rect.StartRoutine(() =>
        {
            // The widgets are looked up only now, so those added during the wait are included.
            foreach (var widget in rect.SceneObject.GetComponentsInChildren<Widget>().AsEnumerable().Reverse())
                widget.ResetAndUpdateAnchors();
        }, 1);
    }

    public static void Select(this InputField input, bool focus = true) => input.StartRoutine(DelayedStartRoutine(() =>
    {
        input.Enabled = true;
        input.IsSelected = focus;
    }, SelectDelay));

    /// <summary>Hides the rect until it is laid out, then lets it appear.</summary>
    public static void FadeIn(this UiRect rect, float fromOpacity, float duration, float invisibleAlpha = 0.01f, int frames = 1)
    {
        // The id lets a later FadeIn on the same rect end a tween that is still running.
        var id = rect.GetHashCode();
        Tweens.Kill(id);
        rect.Alpha = invisibleAlpha;
        // Ends the rect's other waiting work too, such as a delayed anchor update, so start that
        // after FadeIn.
        rect.StopAllRoutines();
        rect.StartRoutine(() =>
        {
            rect.Alpha = fromOpacity;
            Tweens.To(() => rect.Alpha, alpha => rect.Alpha = alpha, 1f, duration).SetId(id);
        }, frames);
    }
}
