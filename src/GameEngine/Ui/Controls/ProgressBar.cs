using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

/// <summary>Shows a value from 0 to 1 by a foreground that covers that part of its own area.</summary>
public class ProgressBar : UiEventReceiver
{
    private float _value = 1;
    private int _steps;
    private Widget? _foreground;

    /// <summary>What grows with the value.</summary>
    public Widget? ForegroundWidget
    {
        get => _foreground.OrNull();
        set
        {
            _foreground = value;
            Show();
        }
    }

    public Widget? BackgroundWidget { get; set; }

    /// <summary>Stands at the value's place on the foreground.</summary>
    public Transform? Thumb { get; set; }

    /// <summary>It begins at the top, else on the left.</summary>
    public bool IsVertical
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>With 2 or more, the value snaps to that many places from 0 to 1.</summary>
    public int NumberOfSteps
    {
        get => _steps;
        set
        {
            _steps = value;
            Set(_value, false);
        }
    }

    public float Value
    {
        get => _value;
        set => Set(value, true);
    }

    public float Alpha
    {
        get => (ForegroundWidget ?? BackgroundWidget)?.Alpha ?? 1;
        set
        {
            if (ForegroundWidget is { } foreground)
                foreground.Alpha = value;
            if (BackgroundWidget.Exists())
                BackgroundWidget.Alpha = value;
            foreach (var collider in SceneObject.GetComponentsInChildren<BoxCollider>())
                collider.Enabled = value > 0.001f;
        }
    }

    /// <summary>Raised by every change of the value, also one made by code.</summary>
    public event Action<ProgressBar>? Changed;

    /// <summary>Sets the value; without notice when it only shows what is known already.</summary>
    public void Set(float value, bool notify)
    {
        value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
        if (_steps > 1)
            value = MathF.Round(value * (_steps - 1)) / (_steps - 1);
        if (_value == value)
            return;
        _value = value;
        Show();
        if (notify)
            Changed?.Invoke(this);
    }

    protected internal override void OnStart() => Show();

    /// <summary>The covered part of the bar, from its beginning.</summary>
    protected virtual (float From, float To) CoveredPart => (0, _value);

    protected void Show()
    {
        if (ForegroundWidget is not { } foreground)
            return;
        var (from, to) = CoveredPart;
        if (IsVertical)
            (from, to) = (1 - to, 1 - from);
        if (foreground is PictureWidget { Type: PictureType.Filled } filled)
            filled.FillAmount = to - from;
        else if (foreground is PictureWidget picture)
            picture.DrawRegion = IsVertical ? Rect.FromMinMax(0, from, 1, to) : Rect.FromMinMax(from, 0, to, 1);
        if (Thumb is not { IsAlive: true } thumb)
            return;
        var rect = foreground.LocalRect;
        var local = IsVertical
            ? new Vector3(rect.Center.X, rect.YMin + rect.Height * (1 - _value), 0)
            : new Vector3(rect.XMin + rect.Width * _value, rect.Center.Y, 0);
        var z = thumb.LocalPosition.Z;
        thumb.Position = foreground.Transform.TransformPoint(local);
        thumb.LocalPosition = thumb.LocalPosition with { Z = z };
    }

    /// <summary>The value that a point of the screen stands for.</summary>
    protected float ValueAt(Vector2 screen)
    {
        if ((ForegroundWidget ?? BackgroundWidget.OrNull() ?? GetComponent<Widget>()) is not { } area || UiRoot.Active is not { } root)
            return _value;
        var local = area.Transform.InverseTransformPoint(root.ScreenToWorld(screen));
        var rect = area.LocalRect;
        if (rect.Width <= 0 || rect.Height <= 0)
            return _value;
        return IsVertical ? 1 - (local.Y - rect.YMin) / rect.Height : (local.X - rect.XMin) / rect.Width;
    }
}
