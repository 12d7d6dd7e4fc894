using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

/// <summary>A switch. Of the toggles with the same group number (beyond 0) only one is on.</summary>
public class Toggle : UiEventReceiver
{
    private static readonly List<Toggle> Active = [];
    private bool _value;

    public int Group { get; set; }

    /// <summary>Shown while the toggle is on.</summary>
    public Widget? ActiveWidget { get; set; }

    /// <summary>Raised by every change, also one made by code.</summary>
    public event Action<bool>? Changed;

    public bool Value
    {
        get => _value;
        set => Set(value, true);
    }

    /// <summary>Changes the value; without notice when it only shows what is known already.</summary>
    public void Set(bool value, bool notify)
    {
        if (_value != value && value && Group > 0)
        {
            foreach (var other in Active.ToArray())
            {
                if (other != this && other.Group == Group)
                    other.Set(false, notify);
            }
        }

        var changed = _value != value;
        _value = value;
        Show();
        if (changed && notify)
            Changed?.Invoke(value);
    }

    protected internal override void OnEnabled()
    {
        Active.Add(this);
        Show();
    }

    protected internal override void OnDisabled() => Active.Remove(this);

    protected internal override void OnClick()
    {
        if (!Enabled || UiEvents.IsSecondaryClick)
            return;
        if (_value && Group > 0)
            return;
        Value = !_value;
    }

    private void Show()
    {
        if (ActiveWidget.Exists())
            ActiveWidget.Alpha = _value ? 1 : 0;
    }
}
