/*
 * Stops, centres and resets scroll views while their content may still be changing. NowAndDelayed
 * runs an action at the end of the layout and again some frames later, so whatever is passed to it
 * must bear running twice. ResetUpdate goes back to the start only when IsScrolled finds, from the
 * scroll bars, that the player hasn't moved away, or when it is told to ignore that.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.Utils.Tasks;

namespace Voxmoor.Tools.UiExtensions;

public static partial class UiExtensions
{
    private const float SpringStrength = 8;
    /// <summary>
    /// Compared with a squared length, which spares the root: the limit is a momentum of about
    /// 0.032.
    /// </summary>
    private const float RestMomentumSquared = 0.001f;

    /// <summary>
    /// Momentum and spring can each move the content on, so both must end.
    /// </summary>
    public static void StopScroll(this ScrollView scrollView)
    {
        scrollView.CurrentMomentum = Vector3.Zero;
        scrollView.DisableSpring();
    }

    /// <summary>Brings a widget into the middle, at once or by a spring.</summary>
    public static void Center(this ScrollView scrollView, Widget? widget, bool restrictWithinBounds, bool immediate)
    {
        // The rect's middle is used because the transform's position lies at the pivot.
        if (widget != null)
            scrollView.Center(widget.Transform.TransformPoint(new Vector3(widget.LocalRect.Center, 0)), restrictWithinBounds, immediate);
    }

    public static void Center(this ScrollView scrollView, Transform transform) => scrollView.Center(transform.Position, true, true);

    public static void CenterDelayed(this ScrollView scrollView, Widget? widget, bool restrictWithinBounds, bool immediate, int frames)
    {
        // A jump is made now and repeated after the wait; a spring is started once, after it.
        if (immediate)
            scrollView.NowAndDelayed(Center, frames);
        else
            scrollView.StartRoutine(Center, frames);

        void Center() => scrollView.Center(widget, restrictWithinBounds, immediate);
    }

    public static void CenterDelayed(this ScrollView scrollView, Transform transform)
    {
        if (!scrollView.SceneObject.ActiveInHierarchy)
            return;
        scrollView.NowAndDelayed(() =>
        {
            scrollView.Center(transform);
            scrollView.UpdateScrollBars();
        }, 2);
    }

    public static bool IsScrolling(this ScrollView scrollView) => scrollView.CurrentMomentum.LengthSquared() > RestMomentumSquared;

    /// <summary>Whether the player has scrolled away from where the content begins.</summary>
    public static bool IsScrolled(this ScrollView scrollView)
    {
        var pivot = scrollView.ContentPivot;
        // A bar's value runs from 0 at the top to 1 at the bottom while the pivot's Y runs
        // upwards, so a top pivot gives 1 - 1 = 0 as the start.
        if (scrollView.CanMoveVertically && scrollView.ShouldMoveVertically &&
            IsAwayFromStart(scrollView.VerticalScrollBar, 1 - pivot.ToOffset().Y, pivot))
        {
            return true;
        }

        return scrollView.CanMoveHorizontally && scrollView.ShouldMoveHorizontally &&
               IsAwayFromStart(scrollView.HorizontalScrollBar, pivot.ToOffset().X, pivot);
    }

    /// <summary>Shows the start of changed content, unless the player has scrolled away from it.</summary>
    public static void ResetUpdateDelayed(this ScrollView? scrollView, int frames = 1, bool ignoreIsScrolled = false)
    {
        if (scrollView != null && scrollView.SceneObject.ActiveInHierarchy)
            scrollView.NowAndDelayed(() => scrollView.ResetUpdate(ignoreIsScrolled), frames);
    }

    /// <summary>
    /// Waits without a routine of the view, which may be gone by the time the frames have passed.
    /// The caller can neither await this nor catch what it throws.
    /// </summary>
    public static async void ResetUpdateAsync(this ScrollView scrollView, int frames = 1, bool ignoreIsScrolled = false)
    {
        await TaskUtils.SkipFrames(frames);
        if (scrollView.IsAlive)
            scrollView.ResetUpdate(ignoreIsScrolled);
    }

    public static void ScrollDelayed(this ScrollView scrollView, float value, int frames = 1)
    {
        if (!scrollView.SceneObject.ActiveInHierarchy)
            return;
        scrollView.StopScroll();
        scrollView.StartRoutine(() => scrollView.Scroll(value), frames);
    }

    /// <param name="pos">0 the start, 1 the end.</param>
    public static void ScrollTo(this ScrollView scrollView, float pos)
    {
        // A view that can move along an axis must have a scroll bar for it. UpdatePosition then
        // carries the bars' values over to the content.
        pos = Math.Clamp(pos, 0, 1);
        if (scrollView.CanMoveVertically)
            scrollView.VerticalScrollBar!.Value = pos;
        if (scrollView.CanMoveHorizontally)
            scrollView.HorizontalScrollBar!.Value = pos;
        scrollView.UpdatePosition();
    }

    public static void ScrollToFirst(this ScrollView scrollView) => scrollView.ScrollTo(0);

    public static void ScrollToLast(this ScrollView scrollView) => scrollView.ScrollTo(1);

    private static void Center(this ScrollView scrollView, Vector3 world, bool restrictWithinBounds, bool immediate)
    {
        scrollView.StopScroll();
        var panel = scrollView.Panel;
        var at = panel.Transform.InverseTransformPoint(world);
        var center = panel.LocalRect.Center;
        // An axis that can't move keeps 0. A widget at 300 with the middle at 100 gives 200, and
        // the content goes back by 200 to bring it there.
        var offset = new Vector3(
            scrollView.CanMoveHorizontally ? at.X - center.X : 0, scrollView.CanMoveVertically ? at.Y - center.Y : 0, 0);
        if (immediate)
            scrollView.MoveRelative(-offset);
        else
            SpringPanel.Begin(scrollView.SceneObject, panel.Transform.LocalPosition - offset, SpringStrength);
        if (restrictWithinBounds)
            scrollView.RestrictWithinBounds(true);
    }

    /// <summary>Content may still come in the next frames, but the first picture must not show a list that is about to jump.</summary>
    public static void NowAndDelayed(this ScrollView scrollView, Action scroll, int frames)
    {
        UiLayout.AtTheEnd(() =>
        {
            // The view may have been destroyed or switched off before the layout ends.
            if (scrollView is { IsAlive: true, IsActiveAndEnabled: true })
                scroll();
        });
        scrollView.StartRoutine(scroll, frames);
    }

    private static void ResetUpdate(this ScrollView scrollView, bool ignoreIsScrolled)
    {
        // The bars of a list that has never been drawn know nothing of its place yet.
        scrollView.UpdateScrollBars();
        // IsScrolled reads the bars, so they have to be up to date before this.
        if (ignoreIsScrolled || !scrollView.IsScrolled())
            scrollView.ResetPosition();
        scrollView.UpdatePosition();
    }

    private static bool IsAwayFromStart(ScrollBar? bar, float start, WidgetPivot pivot)
    {
        // Only a start at either end is known. A centred pivot gives 0.5, which is logged and
        // counts as not scrolled; a missing bar counts the same, without the log.
        if (start is 0 or 1)
            return bar != null && Math.Abs(bar.Value - start) > 1e-4f;
        Log.Error($"Such {pivot} is not supported");
        return false;
    }
}
