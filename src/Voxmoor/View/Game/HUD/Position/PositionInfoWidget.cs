/*
 * Shows the player's direction and chunk, a privilege label and, while the debug panel is visible,
 * the exact position. Callers push new values through the Update methods; nothing is polled here.
 * In the base widget a click on the bar hides or shows the coordinates. The creative one raises an
 * event instead, if a map is supported, and moves the bar aside for the map's sign. SetAnchor lays
 * the bar out in the middle, so the creative widget has to repeat its shift after each call.
 */
using System.Globalization;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Position;

public interface IPositionInfoWidget : IWidget
{
    Transform PositionLabelTransform { get; }
    Transform PrivilegeLabelTransform { get; }

    void EnablePrivilegeLabel(bool enable);

    void Update(CardinalDirections direction, Vector2i chunkPosition);

    void UpdateHudColors(Color color);

    void UpdateLocalAndWorldPosition(Vector3i localPosition, Vector3i worldPosition, int chunkletLookRadius);
}

/// <summary>Which way the player looks, and in which chunk he stands.</summary>
public class PositionInfoWidget : Widget, IPositionInfoWidget
{
    private const int BarHeight = 111;
    /// <summary>
    /// Half of the bar's width, measured from the middle: the bar is 508 wide.
    /// </summary>
    private const int HalfWidth = 254;

    [Specify("Position/Direction/Label")] private readonly Label _directionLabel = null!;
    [Specify("Position")] private readonly UIButtonAdv _positionButton = null!;
    [Specify("Position/Label")] private readonly Label _coordinatesLabel = null!;
    [Specify("Frame")] private readonly Sprite _frame = null!;
    [Specify("PositionLabel")] private readonly Label _positionLabel = null!;
    [Specify("Privilege")] private readonly Label _privilegeLabel = null!;

    public PositionInfoWidget([Resource("View/Game/HUD/PositionInfo", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        SetAnchorNull = false;
        // The method is virtual, so in the creative widget the same click leads to the map.
        _positionButton.Clicked += () => PositionButtonOnClicked();
        _positionLabel.SceneObject.SetActive(IsDebugInfoEnabled);
        if (!Constants.IsAlternativeDesign)
            return;
        _positionButton.DefaultColor = Constants.GrayBackground;
        // Inactive children are included, so parts shown later have the right colour too. The
        // button's background is left out because it has just got its own colour through
        // DefaultColor.
        foreach (var sprite in _transform!.SceneObject.GetComponentsInChildren<Sprite>(true).Where(sprite => sprite != _positionButton.Background))
            sprite.Color = Constants.LightGrayIcon;
        foreach (var label in _transform.SceneObject.GetComponentsInChildren<Label>(true).Where(label => label != _privilegeLabel))
            label.Color = Constants.LightGrayIcon;
    }

    public Transform PositionLabelTransform => _positionLabel.Transform;
    public Transform PrivilegeLabelTransform => _privilegeLabel.Transform;

    protected UIButtonAdv PositionButton => _positionButton;

    protected override bool HasLegacyAlignment => false;

    private static bool IsDebugInfoEnabled => DebugPanelView.DebugPanelView.PanelVisible.Value;

    public override void SetAnchor(UIWidget parent)
    {
        UiWidget.SetUnifiedAnchor(parent.Transform, [0, 0, -BarHeight, 0], UiExtensions.AnchorRelative.LeftRightTop);
        // The widget spans the parent's whole width, while the clickable bar takes only its
        // middle, from -254 to 254.
        _positionButton.Background!.SetAbsoluteValues(-HalfWidth, HalfWidth, -BarHeight, 0);
    }

    /// <summary>
    /// A caller's 1 stands for the Ipad2048Scale, not for a local scale of 1.
    /// </summary>
    public override void SetScale(float scale) => base.SetScale(Ipad2048Scale.X * scale);

    public override void Show()
    {
        base.Show();
        // The debug label's object is switched only here and in the constructor, so a change of
        // the debug panel shows at the next Show.
        _positionLabel.SceneObject.SetActive(IsDebugInfoEnabled);
    }

    public virtual void EnablePrivilegeLabel(bool enable) => _privilegeLabel.Enabled = enable;

    public virtual void Update(CardinalDirections direction, Vector2i chunkPosition)
    {
        _directionLabel.Text = Name(direction);
        var (x, z) = (chunkPosition.X.ToString(CultureInfo.InvariantCulture), chunkPosition.Z.ToString(CultureInfo.InvariantCulture));
        // Both numbers get the same length, padded on their outer sides, so that the colon has as
        // many characters on its left as on its right. Chunk (-12, 5) gives "-12:5  " and (5, -12)
        // gives "  5:-12".
        var length = Math.Max(x.Length, z.Length);
        _coordinatesLabel.Text = $"{x.PadLeft(length)}:{z.PadRight(length)}";
    }

    /// <summary>
    /// The privilege and debug labels keep their own colours.
    /// </summary>
    public virtual void UpdateHudColors(Color color) => _coordinatesLabel.Color = _directionLabel.Color = _frame.Color = color;

    public virtual void UpdateLocalAndWorldPosition(Vector3i localPosition, Vector3i worldPosition, int chunkletLookRadius)
    {
        // While the debug panel is hidden no text is built.
        if (IsDebugInfoEnabled)
        {
            _positionLabel.Text = $"{worldPosition.X}, {worldPosition.Y}, {worldPosition.Z} " +
                $"({localPosition.X}, {localPosition.Y}, {localPosition.Z}) R{chunkletLookRadius}";
        }
    }

    protected virtual void PositionButtonOnClicked() => _coordinatesLabel.Enabled = !_coordinatesLabel.Enabled;

    private static string Name(CardinalDirections direction)
    {
        switch (direction)
        {
            case CardinalDirections.North: return LangResources.Game.North;
            case CardinalDirections.South: return LangResources.Game.South;
            case CardinalDirections.East: return LangResources.Game.East;
            case CardinalDirections.West: return LangResources.Game.West;
            default:
                // An unknown direction is logged and leaves the label empty instead of throwing in
                // the middle of an update.
                Loggers.GUI.Error($"Missing localization for enum member: {direction}");
                return "";
        }
    }
}

public interface ICreativePositionInfoWidget : IPositionInfoWidget
{
    event Action? PositionBarClicked;

    void SetMapSupportedState(bool isSupported);
}

/// <summary>Opens the map on a click, where there is one.</summary>
public sealed class CreativePositionInfoWidget([Resource("View/Game/HUD/PositionInfo", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService) : PositionInfoWidget(obj, localizationService), ICreativePositionInfoWidget
{
    private bool _isMapSupported;

    public event Action? PositionBarClicked;

    public void SetMapSupportedState(bool isSupported)
    {
        _isMapSupported = isSupported;
        // The bar may already be anchored when support is reported, so the shift is applied at
        // once and not only in SetAnchor.
        MakeRoomForMapSign();
    }

    public override void SetAnchor(UIWidget parent)
    {
        base.SetAnchor(parent);
        // The base call has just put the bar back in the middle, so the shift must come after it.
        MakeRoomForMapSign();
    }

    public override IList<IReleasable> Release()
    {
        // Lets go of the subscribers, so that the released widget neither calls them nor keeps
        // them alive.
        PositionBarClicked = null;
        return base.Release();
    }

    protected override void PositionButtonOnClicked()
    {
        // Without a map a click does nothing; the base's toggling of the coordinates isn't used
        // here.
        if (_isMapSupported)
            PositionBarClicked?.Invoke();
    }

    private void MakeRoomForMapSign()
    {
        // The same width of 508 and height of 111 as in the base, moved 47 to the left: -254 - 47
        // = -301 and 254 - 47 = 207.
        if (_isMapSupported)
            PositionButton.Background!.SetAbsoluteValues(-301, 207, -111, 0);
    }
}
