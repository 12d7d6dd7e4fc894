using GameEngine.Ui.Events;

namespace GameEngine.Ui.Controls;

/// <summary>
/// Shows which part of a scroll view's content is visible, and moves it. The value runs from 0 (left, top) to 1.
/// </summary>
public class ScrollBar : Slider
{
    private const float SmallestHandle = 0.06f;
    private float _size = 1;
    private float _offset;

    /// <summary>The visible part of the content, 0 to 1: the length of the handle.</summary>
    public float BarSize
    {
        get => _size;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_size == value)
                return;
            _size = value;
            Show();
        }
    }

    protected override (float From, float To) CoveredPart
    {
        get
        {
            var size = Math.Max(_size, SmallestHandle);
            var from = Value * (1 - size);
            return (from, from + size);
        }
    }

    protected override void Press(bool pressed, bool onThumb)
    {
        if (pressed)
        {
            // The handle keeps its place under the pointer; beside it, it comes there with its middle.
            var at = ValueAt(UiEvents.Current.Position);
            var (from, to) = CoveredPart;
            _offset = at >= from && at <= to ? at - from : (to - from) / 2;
        }

        base.Press(pressed, true);
        if (pressed)
            Drag();
    }

    protected override void Drag()
    {
        if (!IsPressed)
            return;
        var room = 1 - Math.Max(_size, SmallestHandle);
        if (room > 0)
            MoveTo((ValueAt(UiEvents.Current.Position) - _offset) / room);
    }
}
