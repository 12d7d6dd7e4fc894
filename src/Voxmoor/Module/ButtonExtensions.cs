using GameEngine.Ui.Controls;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module;

public static class ButtonExtensions
{
    /// <summary>Shows at once whether the button can be pressed, and lets it be pressed only then.</summary>
    public static void SetClickable(this UIButtonAdv button, bool isClickable)
    {
        button.SetState(isClickable ? ButtonState.Normal : ButtonState.Disabled, true);
        if (button.Label is { } label)
            label.Alpha = isClickable ? 1 : 0.5f;
        if (button.Collider is { } collider)
            collider.Enabled = isClickable;
    }
}
