using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

/// <summary>
/// Puts the parts of a template in their places. A part is a widget, a panel, or a control that has a widget, such as a button.
/// Parts hang on the widget above them, so that a window fits every screen. All measures are interface units, whatever units
/// the template is drawn in, and distances count inwards.
/// </summary>
public static partial class Placement
{
    /// <summary>The widget of a control.</summary>
    public static Widget Widget(this Component part) => part as Widget ?? part.GetComponent<Widget>()!;

    /// <summary>The widget at a path below a part, such as the "Label" of a button.</summary>
    public static Widget Part(this Component part, string path) => part.SceneObject.Find(path)!.GetComponent<Widget>()!;

    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        part.Widget().SetDimensions(Theme.Scaled(part, width), Theme.Scaled(part, height));
        return part;
    }

    /// <summary>The height of a part whose width its anchors give.</summary>
    public static T High<T>(this T part, float height) where T : Component
    {
        part.Widget().Height = Theme.Scaled(part, height);
        return part;
    }

    /// <summary>Moves a part that hangs on nothing away from the origin of the object above: right, up and away from the eye.</summary>
    public static T MovedTo<T>(this T part, float x, float y, float z = 0) where T : Component
    {
        part.Transform.LocalPosition = new Vector3(Offset(part, x), Offset(part, y), Offset(part, z));
        return part;
    }

    /// <summary>Covers the widget above, less the distances.</summary>
    public static T Fill<T>(this T part, float left = 0, float right = 0, float bottom = 0, float top = 0) where T : Component =>
        part.FillOf(Above(part), left, right, bottom, top);

    /// <summary>Covers the widget above with one gap all around, but for the sides that are named.</summary>
    public static T Inside<T>(this T part, float gap, float? left = null, float? right = null, float? bottom = null, float? top = null)
        where T : Component => part.Fill(left ?? gap, right ?? gap, bottom ?? gap, top ?? gap);

    /// <summary>Covers any other widget, less the distances.</summary>
    public static T FillOf<T>(this T part, Component target, float left = 0, float right = 0, float bottom = 0, float top = 0) where T : Component =>
        part.LeftAt(target, 0, left).RightAt(target, 1, -right).BottomAt(target, 0, bottom).TopAt(target, 1, -top);

    /// <summary>A strip along the upper edge.</summary>
    /// <param name="inset">The distance of both its ends.</param>
    /// <param name="from">Its distance from that edge.</param>
    public static T Top<T>(this T part, float height, float inset = 0, float from = 0) where T : Component =>
        part.Fill(inset, inset, top: from).BottomAt(1, -from - height);

    public static T Bottom<T>(this T part, float height, float inset = 0, float from = 0) where T : Component =>
        part.Fill(inset, inset, bottom: from).TopAt(0, from + height);

    public static T Left<T>(this T part, float width, float inset = 0, float from = 0) where T : Component =>
        part.Fill(left: from, bottom: inset, top: inset).RightAt(0, from + width);

    public static T Right<T>(this T part, float width, float inset = 0, float from = 0) where T : Component =>
        part.Fill(right: from, bottom: inset, top: inset).LeftAt(1, -from - width);

    /// <summary>A button's place along the lower edge of a window or dialog, between two shares of its width.</summary>
    /// <param name="row">Rows of buttons count upwards.</param>
    public static T InFooter<T>(this T part, float from = 0, float to = 1, int row = 0) where T : Component =>
        part.Bottom(Heights.Button, Gaps.Margin, Gaps.Margin + row * (Heights.Button + Gaps.Small)).Between(from, to);

    /// <summary>
    /// A fixed size at one of nine points of the widget above: its own point of that name lies there, moved inwards (in the
    /// middle: right and up) by the distances.
    /// </summary>
    public static T Pin<T>(this T part, WidgetPivot point, float width, float height, float x = 0, float y = 0) where T : Component
    {
        var (rect, target, at) = (RectOf(part), Above(part), point.ToOffset());
        Span(rect.LeftAnchor, rect.RightAnchor, at.X, Offset(part, width), Offset(part, x));
        Span(rect.BottomAnchor, rect.TopAnchor, at.Y, Offset(part, height), Offset(part, y));
        return part;

        void Span(AnchorPoint low, AnchorPoint high, float share, int size, int distance)
        {
            var start = (int)MathF.Round(-size * share) + (share > 0.5f ? -distance : distance);
            low.Set(target, share, start);
            high.Set(target, share, start + size);
        }
    }

    /// <summary>The room that a table leaves on both sides of each cell.</summary>
    public static Table Padded(this Table table, float x, float y)
    {
        table.Padding = new Vector2(Theme.Scaled(table, x), Theme.Scaled(table, y));
        return table;
    }

    public static Grid Cells(this Grid grid, float width, float height)
    {
        (grid.CellWidth, grid.CellHeight) = (Theme.Scaled(grid, width), Theme.Scaled(grid, height));
        return grid;
    }

    private static UiRect RectOf(Component part) => part as UiRect ?? part.GetComponent<UiRect>()!;

    /// <summary>Anchors and positions count in the units of the object above. Above a template's root these are interface units.</summary>
    private static int Offset(Component part, float length) =>
        part.Transform.Parent is { } parent ? Theme.Scaled(parent, length) : (int)MathF.Round(length);

    private static Transform Above(Component part)
    {
        for (var above = part.SceneObject.Parent; above is not null; above = above.Parent)
        {
            if (above.GetComponent<UiRect>() is not null || above.GetComponent<UiRoot>() is not null)
                return above.Transform;
        }

        throw new InvalidOperationException($"{part.SceneObject.Path} has no widget above it to hang on.");
    }
}
