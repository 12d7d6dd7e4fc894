/*
 * Keeps a two-state button's icons in step: setting Active shows one and hides the other.
 */
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>A button with two icons, one for each state.</summary>
public class UIStateButton : UIButtonAdv
{
    private bool _active;

    public Sprite Icon { get; set; } = null!;
    public Sprite IconActive { get; set; } = null!;

    public bool Active
    {
        get => _active;
        set
        {
            _active = value;
            Icon.Enabled = !value;
            IconActive.Enabled = value;
        }
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        // Active may have been set before the start, so IconActive is hidden only while _active is
        // false.
        if (!_active)
            IconActive.Enabled = false;
    }
}
