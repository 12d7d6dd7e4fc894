using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;

namespace GameEngine.Text;

/// <summary>Text in the world, its lines centred. It reads from left to right for a viewer who looks along its forward axis.</summary>
public sealed class TextMesh : Renderer
{
    private const int PixelSize = 40;
    private const float OutlinePixels = 2.5f;

    private static readonly Vector2[] OutlineOffsets = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];
    private static Material? _defaultMaterial;
    private readonly TextLayout _layout = new();
    private readonly Mesh _mesh = new() { Name = "Text" };
    private string _text = "";
    private Color _color = Color.White;
    private Vector2 _anchor = new(0.5f);
    private float _size = 0.25f;
    private float _maxWidth = float.PositiveInfinity;
    private float _offsetZ;
    private bool _bold;
    private Color _outline = Color.Clear;
    private bool _changed = true;
    private int _atlasVersion;

    public TextMesh()
    {
        if (_defaultMaterial is not { IsAlive: true })
            _defaultMaterial = new Material("Text/World");
        SharedMaterials = [_defaultMaterial];
        CastsShadows = false;
    }

    /// <summary>May hold colour marks: [RRGGBB] up to [-].</summary>
    public string Text
    {
        get => _text;
        set => Set(ref _text, value);
    }

    public Color Color
    {
        get => _color;
        set => Set(ref _color, value);
    }

    public bool Bold
    {
        get => _bold;
        set => Set(ref _bold, value);
    }

    /// <summary>A rim around the letters, which sets them off from any background. None while it is clear.</summary>
    public Color Outline
    {
        get => _outline;
        set => Set(ref _outline, value);
    }

    /// <summary>The point of the text that lies on the object, from 0 to 1 in both directions.</summary>
    public Vector2 Anchor
    {
        get => _anchor;
        set => Set(ref _anchor, value);
    }

    /// <summary>Height of the letters' line in units.</summary>
    public float Size
    {
        get => _size;
        set => Set(ref _size, value);
    }

    /// <summary>Longer lines are broken, in units.</summary>
    public float MaxWidth
    {
        get => _maxWidth;
        set => Set(ref _maxWidth, value);
    }

    /// <summary>Moves the text along its forward axis, off the thing that it stands on.</summary>
    public float OffsetZ
    {
        get => _offsetZ;
        set => Set(ref _offsetZ, value);
    }

    /// <summary>Width and height in units of the object; known at once.</summary>
    public Vector2 TextSize
    {
        get
        {
            Refresh();
            return _layout.Size * (_size / PixelSize);
        }
    }

    internal override Mesh? DrawnMesh
    {
        get
        {
            Refresh();
            return _mesh.IsEmpty ? null : _mesh;
        }
    }

    protected override void CleanUp() => _mesh.Destroy();

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _changed = true;
    }

    private void Refresh()
    {
        if (!_changed && _atlasVersion == GlyphAtlas.Version)
            return;
        _changed = false;
        _layout.Text.Parse(_text, withMarks: true);
        _layout.Run(new TextFormat(Font.Ui, PixelSize, _bold, MaxWidth: _maxWidth * PixelSize / _size));
        // Asking for letters may start the atlas afresh, which moves those that were found before.
        for (var tries = 0; tries < 2; tries++)
        {
            _atlasVersion = GlyphAtlas.Version;
            Build();
            if (_atlasVersion == GlyphAtlas.Version)
                break;
        }

        Properties.SetTexture(ShaderProperty.MainTex, GlyphAtlas.Texture);
    }

    private void Build()
    {
        List<Vector3> vertices = [];
        List<Vector2> uvs = [];
        List<Color32> colors = [];
        if (_outline.A > 0)
        {
            foreach (var offset in OutlineOffsets)
                AddLetters(offset * OutlinePixels, _outline with { A = _outline.A * _color.A }, vertices, uvs, colors);
        }

        AddLetters(Vector2.Zero, null, vertices, uvs, colors);
        _mesh.SetVertices([.. vertices]);
        _mesh.SetUVs(0, [.. uvs]);
        _mesh.SetColors([.. colors]);
        _mesh.SetQuads(vertices.Count / 4);
    }

    /// <param name="ink">One colour for all letters, in place of their own.</param>
    private void AddLetters(Vector2 offset, Color? ink, List<Vector3> vertices, List<Vector2> uvs, List<Color32> colors)
    {
        var scale = _size / PixelSize;
        var corner = new Vector2(-_anchor.X * _layout.Size.X, (1 - _anchor.Y) * _layout.Size.Y) + offset;
        var lines = _layout.Lines;
        for (var i = 0; i < lines.Count; i++)
        {
            var pen = corner + new Vector2((_layout.Size.X - lines[i].Width) * 0.5f, -i * _layout.LineStep - TextLayout.Ascent(PixelSize));
            foreach (ref readonly var glyph in _layout.GlyphsOf(lines[i]))
            {
                if (GlyphAtlas.Find(glyph, PixelSize) is { } place)
                {
                    var (left, top) = (pen.X + place.Left, pen.Y + glyph.OffsetY + place.Top);
                    var (right, bottom) = (left + place.Width, top - place.Height);
                    vertices.AddRange([At(right, bottom), At(right, top), At(left, top), At(left, bottom)]);
                    var uv = place.Uv;
                    uvs.AddRange([new(uv.XMax, uv.YMin), new(uv.XMax, uv.YMax), new(uv.XMin, uv.YMax), new(uv.XMin, uv.YMin)]);
                    var style = _layout.Text.StyleOf(glyph.Character);
                    var color = (Color32)(ink ?? (style.IgnoresTint ? (Color)style.Color : (Color)style.Color * _color));
                    colors.AddRange([color, color, color, color]);
                }

                pen.X += glyph.Advance;
            }
        }

        Vector3 At(float x, float y) => new(x * scale, y * scale, _offsetZ);
    }
}
