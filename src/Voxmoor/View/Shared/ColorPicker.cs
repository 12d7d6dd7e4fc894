/*
 * Keeps one colour in step with three sliders and a swatch. Slider moves, swatch clicks and
 * outside calls all go through SetColor, which stores the colour and has Refresh write it to the
 * controls and then raise ColorChanged.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Shared;

/// <summary>Three sliders and a swatch, which gives a random colour when clicked.</summary>
public sealed class ColorPicker : TestableComponent
{
    [Specify("BlueSlider")] private readonly Slider _blueSlider = null!;
    [Specify("ColorPreviewSpite")] private readonly Sprite _colorPreviewSpite = null!;
    [Specify("GreenSlider")] private readonly Slider _greenSlider = null!;
    [Specify("RedSlider")] private readonly Slider _redSlider = null!;

    private Color _color = Color.White;

    public ColorPicker(TestableSceneObject obj) : base(obj)
    {
        Refresh();
        // Attached after the first Refresh, so that it can't trigger these handlers. Each replaces
        // one channel and keeps the others.
        _redSlider.Changed += bar => SetColor(_color with { R = bar.Value });
        _greenSlider.Changed += bar => SetColor(_color with { G = bar.Value });
        _blueSlider.Changed += bar => SetColor(_color with { B = bar.Value });
        _colorPreviewSpite.GetUIEventListener().Clicked += _ =>
            SetColor(new Color(Random.Shared.NextSingle(), Random.Shared.NextSingle(), Random.Shared.NextSingle()));
    }

    public event Action<Color>? ColorChanged;

    public Color Color => _color;

    public void SetColor(Color color)
    {
        _color = color;
        Refresh();
    }

    private void Refresh()
    {
        _colorPreviewSpite.Color = _color;
        _redSlider.Set(_color.R, false);
        _greenSlider.Set(_color.G, false);
        _blueSlider.Set(_color.B, false);
        // Raised last, so listeners find the controls already written, and on each SetColor, even
        // with an unchanged colour.
        ColorChanged?.Invoke(_color);
    }
}
