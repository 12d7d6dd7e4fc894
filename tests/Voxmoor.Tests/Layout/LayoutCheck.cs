using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Tests.Program;
using Voxmoor.Tools.UiExtensions;
using Xunit;
using Zorv.View;

namespace Voxmoor.Tests.Layout;

/// <summary>
/// Finds what measuring can find in a window: parts beyond the screen or their frame, parts on each other, and tiny texts.
/// Parts are texts, controls and pictures, also those in the lists of drop-downs.
/// </summary>
internal sealed class LayoutCheck
{
    /// <summary>In interface units; on the smallest screen these are 11 pixels.</summary>
    private const float SmallestText = 8.7f;

    /// <summary>Sides are rounded to whole units, and lines of text are higher than their letters.</summary>
    private const float Tolerance = 2.5f;

    private static readonly (int Width, int Height)[] Sizes =
        [(800, 600), (1280, 720), (1280, 800), (1280, 1024), (2560, 1080), (3840, 2160), (900, 1000)];

    private readonly Dictionary<string, string> _faults = [];

    public static string[] Languages { get; } = ["en", "de", "ru", "ja"];

    /// <summary>For a state that a test has played its way to. Measures in the current language only.</summary>
    public static void AssertTopViewIsWhole(WholeGame game)
    {
        var (check, view) = (new LayoutCheck(), (Voxmoor.View.View)game.Get<IViewStack>().VisibleViews().Last());
        check.OnAllScreens(view.GetType().Name, view.RootSceneObject, () => game.Robot.Frames(4));
        check.AssertWhole();
    }

    /// <summary>Measures an open window on all screens, and leaves the screen as it was.</summary>
    /// <param name="settle">Runs the few frames in which a window follows the screen.</param>
    public void OnAllScreens(string title, SceneObject window, Action settle)
    {
        var before = (Screen.Width, Screen.Height);
        foreach (var (width, height) in Sizes)
        {
            Screen.SetSize(width, height);
            settle();
            Assert.True(window.ActiveInHierarchy, $"{title} has closed");
            Note(Faults(window));
            foreach (var list in ClosedLists(window))
            {
                list.SetActive(true);
                settle();
                Note(Faults(list));
                if (!Holds(UiRoot.Active!.LocalRect, RectOf(list.Find("Background")!.GetComponent<Widget>()!)))
                    Note([($"the list of {list.Parent!.Name} leaves the screen", "")]);
                list.SetActive(false);
            }

            void Note(IEnumerable<(string, string)> faults)
            {
                foreach (var (fault, detail) in faults)
                    _faults.TryAdd($"{title}: {fault}", $"{detail} at {width}x{height}");
            }
        }

        Screen.SetSize(before.Width, before.Height);
        settle();
    }

    /// <summary>Where the texts, controls and pictures of a window are.</summary>
    public static Dictionary<Widget, Rect> PlacesIn(SceneObject window) =>
        window.GetComponentsInChildren<Widget>().Where(IsMeasured).ToDictionary(static widget => widget, RectOf);

    /// <summary>What the first picture of a window shows stays in its place.</summary>
    public void CompareWithFirst(string title, Dictionary<Widget, Rect> first)
    {
        foreach (var (widget, before) in first.Where(static part => part.Key.IsAlive && IsMeasured(part.Key)))
        {
            if (RectOf(widget) is var now && !(Holds(now, before) && Holds(before, now)))
                _faults.TryAdd($"{title}: {Name(widget)} jumps", $"from {before.Min} to {now.Min}");
        }
    }

    public void AssertWhole() => Assert.True(_faults.Count == 0, string.Join('\n', _faults.Select(static fault => $"{fault.Key} {fault.Value}").Prepend("")));

    /// <summary>Of the drop-downs that are in sight and have something to choose from.</summary>
    private static List<SceneObject> ClosedLists(SceneObject window) =>
    [
        .. window.GetComponentsInChildren<Button>().Select(static button => button.SceneObject.Find("Items")).OfType<SceneObject>()
            .Where(static list => !list.ActiveSelf && list.GetComponentsInChildren<Label>(true).Any()),
    ];

    private static IEnumerable<(string Fault, string Detail)> Faults(SceneObject window)
    {
        var parts = new List<(Widget Widget, Rect Shown)>();
        foreach (var widget in window.GetComponentsInChildren<Widget>().Where(IsMeasured))
        {
            var (rect, scroll) = (widget is Label text ? Printed(text) : RectOf(widget), widget.SceneObject.GetComponentInParent<ScrollView>());
            var shown = scroll == null ? rect : rect.Intersect(RectOf(scroll.Panel));
            // The menu's cards scroll across the screen's edges.
            if (widget.SceneObject.GetComponentInParent<CenterOnChild>() is not null)
                shown = shown.Intersect(UiRoot.Active!.LocalRect);
            if (shown.Width <= Tolerance || shown.Height <= Tolerance || IsCovered(widget, shown))
                continue;
            parts.Add((widget, shown));
            if (scroll is not null && !FitsAcross(rect, scroll))
                yield return ($"{Name(widget)} is cut off by its list", "");
            if (!Holds(UiRoot.Active!.LocalRect, shown))
            {
                yield return ($"{Name(widget)} leaves the screen", "");
            }
            // What stands beside the slab, such as the name of the game above a dialog, is not on it.
            else if (FrameOf(widget) is { } frame && !Holds(RectOf(frame), shown)
                && RectOf(frame).Intersect(shown) is { Width: > Tolerance, Height: > Tolerance })
            {
                yield return ($"{Name(widget)} leaves its frame", "");
            }

            if (widget is not Label label)
                continue;
            var size = label.PrintedFontSize * RectOf(label).Width / label.LocalRect.Width;
            if (size < SmallestText)
                yield return ($"{Name(label)} is too small", $"({size:0.0}, \"{label.Text}\")");
        }

        foreach (var button in window.GetComponentsInChildren<UIButtonAdv>())
        {
            if (parts.Exists(part => part.Widget == button.Label) && button.GetComponent<Widget>() is { FinalAlpha: < 0.001f })
                yield return ($"{Name(button.Label!)} names a button that is invisible and takes no clicks", "");
        }

        foreach (var (i, (first, firstRect)) in parts.Index())
        {
            foreach (var (second, secondRect) in parts.Skip(i + 1))
            {
                if (firstRect.Intersect(secondRect) is { Width: > Tolerance, Height: > Tolerance } && !MayOverlap(first, second))
                    yield return ($"{Name(first)} and {Name(second)} overlap", "");
            }
        }
    }

    private static bool IsMeasured(Widget widget) => widget is { IsActiveAndEnabled: true, FinalAlpha: > 0.05f } &&
        (widget is Label label ? label.FontSize > 0 && !string.IsNullOrWhiteSpace(label.Text) : IsControl(widget.SceneObject) || IsPicture(widget));

    /// <summary>An icon or an image, and no ground or decoration that is drawn across a window.</summary>
    private static bool IsPicture(Widget widget) =>
        widget is Sprite { Type: PictureType.Simple, SpriteName: not ("" or "White") } or TextureWidget { MainTexture: not null } &&
        !IsControl(widget.SceneObject) && RectOf(widget) is { Width: < 400, Height: < 400 };

    /// <summary>Pictures lie on controls and on each other, and letters with an outline or a shadow are made to lie on them.</summary>
    private static bool MayOverlap(Widget first, Widget second)
    {
        var (picture, other) = IsPicture(first) ? (first, second) : (second, first);
        return BelongTogether(first, second) || IsPicture(picture) && (other is not Label { Effect: LabelEffect.None } || HasOwnGround(other, picture));
    }

    /// <summary>Like the count on a card, whose little box is drawn between the picture and the letters.</summary>
    private static bool HasOwnGround(Widget label, Widget picture) =>
        label.SceneObject.Parent?.GetComponent<Sprite>() is { } ground && ground.Depth > picture.Depth;

    private static bool IsControl(SceneObject obj) =>
        obj.GetComponent<BoxCollider>() is not null &&
        (obj.GetComponent<Button>() is not null || obj.GetComponent<InputField>() is not null) || obj.GetComponent<Toggle>() is not null;

    /// <summary>A page or a list that opened over a part hides it, and so does a button that fills the part's place.</summary>
    private static bool IsCovered(Widget widget, Rect shown)
    {
        var root = UiRoot.Active!;
        var hit = UiHits.ObjectAt(root.WorldToScreen(root.Transform.TransformPoint(new Vector3(shown.Center, 0))))?.GetComponent<Widget>();
        if (hit == null || Contains(hit, widget))
            return false;
        return FrameOf(hit) is { } frame && frame != FrameOf(widget) && !Contains(frame, widget) ||
               hit is Sprite && hit.Depth > widget.Depth && (IsGroundOf(hit, widget) || HasPlaceOf(hit, widget));
    }

    private static bool HasPlaceOf(Widget cover, Widget part) =>
        new[] { part, part.SceneObject.Parent!.GetComponent<Widget>() }.Any(place => place is not null && RectOf(place) == RectOf(cover));

    /// <summary>A control holds what is in it, and a row's ground lies under the whole row.</summary>
    private static bool BelongTogether(Widget first, Widget second) =>
        Contains(first, second) || Contains(second, first) || IsGroundOf(first, second) || IsGroundOf(second, first);

    private static bool IsGroundOf(Widget ground, Widget part) =>
        ground is not Label && ground.SceneObject.Parent?.GetComponent<Widget>() is { } row && Contains(row, part) && Holds(RectOf(ground), RectOf(row));

    private static bool Contains(Component outer, Component inner) =>
        inner.SceneObject == outer.SceneObject || inner.SceneObject.Parent is { } parent && Contains(outer, parent.Transform);

    /// <summary>The slab that a part lies on. In small dialogs the slab is the part's neighbour.</summary>
    private static Widget? FrameOf(Widget widget)
    {
        for (var above = widget.SceneObject; above is not null; above = above.Parent)
        {
            if (new[] { above, above.Find("Background") }.Select(static obj => obj?.GetComponent<Sprite>()).FirstOrDefault(IsSlab) is { } slab)
                return slab;
        }

        return null;

        static bool IsSlab(Sprite? sprite) => sprite is { SpriteName: "Frame" };
    }

    private static bool FitsAcross(Rect rect, ScrollView scroll)
    {
        var view = RectOf(scroll.Panel);
        return scroll.Movement switch
        {
            ScrollMovement.Vertical => Holds(view, new Rect(rect.X, view.Y, rect.Width, view.Height)),
            ScrollMovement.Horizontal => Holds(view, new Rect(view.X, rect.Y, view.Width, rect.Height)),
            _ => true,
        };
    }

    private static bool Holds(Rect outer, Rect inner) => inner.XMin > outer.XMin - Tolerance && inner.XMax < outer.XMax + Tolerance &&
                                                         inner.YMin > outer.YMin - Tolerance && inner.YMax < outer.YMax + Tolerance;

    private static Rect Printed(Label label)
    {
        var (box, size, at) = (label.LocalRect, Vector2.Min(label.PrintedSize, label.LocalRect.Size), label.PivotOffset);
        at.X = label.Alignment switch { TextAlignment.Left => 0, TextAlignment.Center => 0.5f, TextAlignment.Right => 1, _ => at.X };
        var corner = box.Min + (box.Size - size) * at;
        return OnScreen(label, new Rect(corner.X, corner.Y, size.X, size.Y));
    }

    private static Rect RectOf(UiRect rect) => OnScreen(rect, rect.LocalRect);

    /// <summary>In interface units, around the middle of the screen.</summary>
    private static Rect OnScreen(Component owner, Rect local)
    {
        var toRoot = owner.Transform.LocalToWorld * UiRoot.Active!.Transform.WorldToLocal;
        var (low, high) = (Vector3.Transform(new Vector3(local.Min, 0), toRoot), Vector3.Transform(new Vector3(local.Max, 0), toRoot));
        return Rect.FromMinMax(low.X, low.Y, high.X, high.Y);
    }

    /// <summary>Rows of one list are named alike, so that their fault is told once.</summary>
    private static string Name(Widget widget) =>
        string.Concat($"{widget.SceneObject.Parent!.Name}/{widget.SceneObject.Name}".Where(static c => !char.IsDigit(c)));
}
