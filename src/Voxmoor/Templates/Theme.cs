using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;

namespace Voxmoor.Templates;

/// <summary>
/// The one look of all windows. A template's method reads like a description of its window: what there is, where it lies.
/// Every part is one depth above the widget that it is put into.
/// </summary>
public static partial class Theme
{
    /// <summary>Interface units of one pixel of the pictures.</summary>
    private const float Texel = 1.25f;

    /// <summary>The least room that every screen has.</summary>
    public const float ScreenWidth = 640;
    public const float ScreenHeight = 480;

    public const float IconSize = 14 * Texel;
    public const float TextSize = 16;
    public const float SmallTextSize = 12;
    public const float TitleSize = 22;

    /// <summary>The root of a template, and the units in which all of it is drawn: see <see cref="TemplateUnits"/>.</summary>
    public static Widget Root(string name, float units = TemplateUnits.Plain)
    {
        var root = new SceneObject(name) { Layer = Layers.Ui };
        root.AddComponent<TemplateUnits>().Value = units;
        return root.AddComponent<Widget>();
    }

    /// <summary>The root of a template that its view stretches over the screen.</summary>
    public static Widget ScreenRoot(string name, float units = TemplateUnits.Plain) => Root(name, units).Sized(ScreenWidth, ScreenHeight);

    /// <summary>An object without a look, to hold or to switch others.</summary>
    public static SceneObject Group(Component parent, string name) => new(name, parent.SceneObject);

    /// <summary>A rectangle without a look: a target of anchors, or with a collider an area to tap.</summary>
    public static Widget Area(Component parent, string name, bool tappable = false)
    {
        var area = Add<Widget>(parent, name);
        if (tappable)
            MakeTappable(area);
        return area;
    }

    /// <summary>The root of a template that has a look of its own, such as a row.</summary>
    public static Sprite RootPicture(string name, string picture, Color? color = null, float units = TemplateUnits.Plain)
    {
        var root = new SceneObject(name) { Layer = Layers.Ui };
        root.AddComponent<TemplateUnits>().Value = units;
        return Dress(root.AddComponent<Sprite>(), picture, color, PictureType.Sliced);
    }

    /// <summary>Any picture of the theme's atlas, see <see cref="ThemeArt"/>.</summary>
    public static Sprite Picture(Component parent, string name, string picture, Color? color = null, PictureType type = PictureType.Sliced) =>
        Dress(Add<Sprite>(parent, name), picture, color, type);

    /// <summary>Covers the screen behind a window.</summary>
    public static Sprite Backdrop(Component parent, string name, Color? color = null)
    {
        var backdrop = Picture(parent, name, "White", color ?? ThemeColors.Backdrop);
        MakeTappable(backdrop);
        return backdrop;
    }

    /// <summary>Darkens what lies behind a dialog.</summary>
    public static Sprite Shade(Component parent, string name) => Backdrop(parent, name, ThemeColors.Shade);

    /// <summary>The slab of a window or dialog.</summary>
    public static Sprite Frame(Component parent, string name = "Background") => Picture(parent, name, "Frame");

    /// <summary>A hollow for lists and long texts.</summary>
    public static Sprite Inset(Component parent, string name = "BackgroundInner") => Picture(parent, name, "Inset");

    /// <summary>Text in one colour. Its size is given in interface units, whatever the template is drawn in.</summary>
    public static UILabelAdvanced Text(Component parent, string name, string text = "", float size = TextSize, Color? color = null,
        WidgetPivot align = WidgetPivot.Center)
    {
        var label = Text<UILabelAdvanced>(parent, name, text, size, color, align);
        // Another language brings another font, never another colour.
        label.SupportsFontChange = true;
        label.ChangeFontColor = false;
        return label;
    }

    public static TLabel Text<TLabel>(Component parent, string name, string text = "", float size = TextSize, Color? color = null,
        WidgetPivot align = WidgetPivot.Center) where TLabel : Label, new()
    {
        var label = Add<TLabel>(parent, name);
        label.Pivot = align;
        label.FontSize = Scaled(parent, size);
        label.Color = color ?? ThemeColors.Text;
        label.Text = text;
        label.Sized(120, size + 4);
        return label;
    }

    /// <summary>A small picture, see <see cref="ThemeIcons"/>.</summary>
    public static Sprite Icon(Component parent, string name, string icon, Color? color = null) =>
        Picture(parent, name, $"Icon/{icon}", color, PictureType.Simple).Sized(IconSize, IconSize);

    /// <summary>Any texture, set by code.</summary>
    public static TextureWidget Texture(Component parent, string name) => Add<TextureWidget>(parent, name);

    /// <summary>What moves while something takes its time. Its view starts it.</summary>
    public static Sprite Spinner(Component parent, string name = "Spinner")
    {
        var sprite = Add<Sprite>(parent, name);
        sprite.Atlas = AtlasResources.SpinnerAtlas;
        sprite.SpriteName = sprite.Atlas.Sprites[0].Name;
        sprite.Sized(40, 40);
        return sprite;
    }

    /// <summary>A list row's ground: dyed by code, as a whole sensitive to taps, and draggable inside a scroll view.</summary>
    public static Sprite Row(Component parent, string name = "Background", Color? color = null)
    {
        var row = Picture(parent, name, "Row", color ?? ThemeColors.Row);
        MakeTappable(row);
        row.SceneObject.AddComponent<DragScroll>();
        return row;
    }

    /// <summary>A red dot for news, in the upper right corner of what it is put on.</summary>
    public static Sprite Badge(Component parent, string name = "NotificationBadge") =>
        Picture(parent, name, "Dot", ThemeColors.Negative.Lighter(1.3f), PictureType.Simple).Pin(WidgetPivot.TopRight, 12, 12, -4, -4);

    /// <summary>Whole template units for a length in interface units, for the few properties that <see cref="Placement"/> doesn't set.</summary>
    public static int Scaled(Component at, float interfaceUnits) => (int)MathF.Round(interfaceUnits * UnitsOf(at));

    /// <summary>Makes a widget take hits on its whole area.</summary>
    public static BoxCollider MakeTappable(Widget widget)
    {
        var collider = widget.SceneObject.GetOrAddComponent<BoxCollider>();
        widget.AutoResizeBoxCollider = true;
        widget.ResizeCollider();
        return collider;
    }

    private static Sprite Dress(Sprite sprite, string picture, Color? color, PictureType type)
    {
        sprite.Atlas = ThemeArt.Atlas;
        sprite.SpriteName = picture;
        sprite.Type = type;
        sprite.TexelSize = Texel * UnitsOf(sprite);
        if (color is { } dye)
            sprite.Color = dye;
        return sprite;
    }

    private static float UnitsOf(Component at) => at.SceneObject.GetComponentInParent<TemplateUnits>()?.Value ?? TemplateUnits.Plain;

    private static T Add<T>(Component parent, string name) where T : Widget, new()
    {
        var obj = new SceneObject(name, parent.SceneObject);
        obj.Transform.LocalPosition = Vector3.Zero;
        var widget = obj.AddComponent<T>();
        widget.Depth = (parent.SceneObject.GetComponentInParent<Widget>()?.Depth ?? -1) + 1;
        return widget;
    }
}
