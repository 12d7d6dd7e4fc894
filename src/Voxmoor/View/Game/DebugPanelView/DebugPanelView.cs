/*
 * Shows a line of text on a coloured strip in the HUD, meant for debug builds. A click toggles the
 * strip and stores the choice in a preference, which the constructor reads at the next start.
 * Hiding means clear colours, while the objects stay active.
 */
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Zorv.Persistence;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.DebugPanelView;

public interface IDebugPanelView : IBaseWidget
{
    /// <summary>Hangs the panel above something, as wide as it.</summary>
    void SetAnchor(Transform transform, int offset);

    void Update(string text);
}

/// <summary>How busy the program is. A click hides and shows it.</summary>
public sealed class DebugPanelView : BaseWidget, IDebugPanelView
{
    private const int Height = 30;

    /// <summary>
    /// Until the user has clicked, debug builds show the panel and others do not.
    /// </summary>
    public static readonly Pref<bool> PanelVisible = Pref.Create("DebugPanelVisible", DeviceInfo.IsDebugBuild);

    [Specify("Background")] private readonly Sprite _background = null!;
    [Specify("Background/Collider")] private readonly UIWidget _collider = null!;
    [Specify("Background/Label")] private readonly Label _label = null!;
    /// <summary>
    /// The designed colours are kept here because hiding overwrites them on the widgets.
    /// </summary>
    private readonly Color _backgroundColor;
    private readonly Color _labelColor;
    private bool _isEnabled = true;

    public DebugPanelView([Resource("View/Game/HUD/DebugPanel", ScenePath = HudPaths.Hud)] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        EventListener.Of(_collider.SceneObject).Clicked += _ => OnClicked();
        (_backgroundColor, _labelColor) = (_background.Color, _label.Color);
        // A true stored by an earlier debug build would otherwise show the panel here.
        if (!DeviceInfo.IsDebugBuild)
            PanelVisible.Value = false;
        SetEnabled(PanelVisible.Value);
    }

    /// <summary>
    /// The last two offsets are the lower and upper edge: an offset of 10 gives 10 and 40, a strip
    /// 30 high.
    /// </summary>
    public void SetAnchor(Transform transform, int offset) =>
        _background.SetUnifiedAnchor(transform, [0, 0, offset, offset + Height], UiExtensions.AnchorRelative.LeftRightTop);

    public void Update(string text) => _label.Text = text;

    private void OnClicked()
    {
        if (!DeviceInfo.IsDebugBuild)
            return;
        // Stored first, since SetEnabled flips the field that both lines negate.
        PanelVisible.Value = !_isEnabled;
        SetEnabled(!_isEnabled);
    }

    private void SetEnabled(bool isEnabled)
    {
        _isEnabled = isEnabled;
        // The collider hangs below the background; deactivating that would leave nothing to click
        // to bring the panel back.
        _background.Color = isEnabled ? _backgroundColor : Color.Clear;
        _label.Color = isEnabled ? _labelColor : Color.Clear;
    }
}
