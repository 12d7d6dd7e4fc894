/*
 * Works out how large the chat's box is, whether it's open or closed to a button, and which part
 * of the screen it covers. A pull goes through Resize to SetWidgetSize, which limits the size and
 * derives _widgetState from it; only when the corner is let go does ProcessWidgetState save the
 * size or close the box. Opening applies the saved size through the same two methods. The default
 * and the maximum size must be set before that, because the limits come from them.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Chat.View;

/// <summary>How large the box is. All sizes are in its own units.</summary>
public sealed partial class ChatWidget
{
    /// <summary>What lies above a long list.</summary>
    private const int LinesInset = 6;

    private readonly Vector2 _minimizeThresholdRelative = new(0.5f, 0.5f);
    private readonly Color _minimizeColor = new(0.5882353f, 0.23529412f, 0.23529412f, 2);
    private bool _isCornerPressed;
    private bool _isPulled;
    private Vector2 _maxAllowedSize;
    private Vector2 _maxCurrentSize;
    private Vector2 _minAllowedSize;
    /// <summary>
    /// The size to go back to when the box opens. A size cut down by a small window doesn't replace
    /// it, only one that the player pulled.
    /// </summary>
    private Vector2 _savedToPrefsSize;
    private Vector2 _minimizeThresholdInPx;
    private Vector2 _widgetDefaultSize;
    private WidgetState _widgetState;

    private enum WidgetState
    {
        Normal = 0,

        /// <summary>So small that letting go closes it.</summary>
        ShouldBeMinimized = 1,

        /// <summary>Only the button that opens it is there.</summary>
        Minimized = 2,
    }

    private bool HasGround => _isCornerPressed || _messagesWidget.Items().Any();

    private bool HasTabs => _template.FilterTabs.SceneObject.ActiveSelf;

    private int TabsHeight => HasTabs ? _template.FilterTabs.Height : 0;

    public void ShowAsMinimized()
    {
        _widgetState = WidgetState.Minimized;
        ShowContent(false);
        UpdateViewportPoint();
    }

    /// <summary>
    /// The limits follow from the default: 400 by 200 gives a threshold of 200 by 100 and a minimum
    /// of 100 by 50. The minimum lies below the threshold so that the box can be pulled into the
    /// range where letting go closes it.
    /// </summary>
    private void SetWidgetDefaultSize(Vector2 size)
    {
        _widgetDefaultSize = size;
        _minimizeThresholdInPx = size * _minimizeThresholdRelative;
        _minAllowedSize = _minimizeThresholdInPx * 0.5f;
    }

    /// <summary>Without tabs they begin at the upper edge.</summary>
    private void KeepLinesBelowTabs() => _template.UiPanel.TopAnchor.Absolute = -TabsHeight - LinesInset;

    /// <summary>
    /// Tabs take their height from the limit: 600 by 400 with tabs of 40 leaves 600 by 360.
    /// </summary>
    private void UpdateMaxSize() => _maxCurrentSize = _maxAllowedSize with { Y = _maxAllowedSize.Y - TabsHeight };

    private void ShowAsNormal()
    {
        _widgetState = WidgetState.Normal;
        ShowContent(true);
        ApplySavedToPrefsWidgetSize();
        Rearrange();
    }

    private void ShowContent(bool isOpen)
    {
        _template.OpenWidgetButton.Enabled = !isOpen;
        _template.Background.SceneObject.SetActive(isOpen);
        _template.UiScrollView.SceneObject.SetActive(isOpen);
    }

    private void ShowButtonClicked()
    {
        // Toggled first: ShowAsNormal leads to SetWidgetSize, which reads Prefs.ChatWidgetVisible
        // and takes the box for minimized if that is false.
        _controller.ToggleWidgetState();
        ShowAsNormal();
        UpdateMessages();
    }

    private void MinimizeCornerClicked()
    {
        _controller.ToggleWidgetState();
        ShowAsMinimized();
    }

    private void ApplySavedToPrefsWidgetSize()
    {
        var size = _savedToPrefsSize;
        // A saved size at or below the threshold would close the box as soon as it opens, so the
        // default, twice the threshold, is taken.
        if (IsTooSmall(size))
        {
            size = _widgetDefaultSize;
            if (IsShown && (_isAutoScrollEnabled || GameEngine.Timing.FrameTime.Time - _autoScrollDisabledTime > AutoscrollResetDelay))
                _template.UiScrollView.ResetUpdateDelayed(2, true);
        }

        SetWidgetSize(size);
        UpdateViewportPoint();
        ProcessWidgetState();
    }

    /// <summary>
    /// One side is enough, and the threshold itself counts as too small.
    /// </summary>
    private bool IsTooSmall(Vector2 size) => size.X <= _minimizeThresholdInPx.X || size.Y <= _minimizeThresholdInPx.Y;

    private void SetWidgetSize(Vector2 size)
    {
        // The minimum is applied last and wins. Between 100 by 50 and 600 by 400, a pull to 80 by
        // 500 gives 100 by 400; with a threshold of 200 by 100 that width makes it
        // ShouldBeMinimized.
        UiWidget.SetVector2Scale(Vector2.Max(_minAllowedSize, Vector2.Min(size, _maxCurrentSize)));
        _widgetState = !Prefs.ChatWidgetVisible.Value ? WidgetState.Minimized
            : IsTooSmall(UiWidget.LocalSize) ? WidgetState.ShouldBeMinimized
            : WidgetState.Normal;
    }

    private void Resize(Vector2 pixels)
    {
        _isPulled = true;
        // Y is turned round because pulling down makes the box taller: a move of (10, -6) counts
        // as 10 in width and 6 in height, before pixels are converted.
        SetWidgetSize(UiWidget.LocalSize + new Vector2(pixels.X, -pixels.Y).ToUiPixels() / Ipad2048Scale.X);
        ColourBackground();
    }

    private void ProcessCornerPressed(bool isPressed)
    {
        _isCornerPressed = isPressed;
        ShowGround();
        if (isPressed)
            return;
        // Must come before _isPulled is cleared, since only a pulled size is saved.
        ProcessWidgetState();
        _isPulled = false;
        EnableAutoScroll();
        Rearrange();
    }

    private void Rearrange()
    {
        _template.ChatItemsTable.Reposition();
        _template.UiScrollView.ResetPosition();
    }

    private void ColourBackground()
    {
        if (_widgetState != WidgetState.Minimized)
            _template.Background.Color = _widgetState == WidgetState.Normal ? Color.White : _minimizeColor;
    }

    /// <summary>An empty box is no patch on the sky and covers no names, but while it's pulled one sees its size.</summary>
    private void ShowGround()
    {
        _template.Background.SpriteName = HasGround ? "Glass" : "";
        // While the chat's window is open, that one covers names.
        if (Obj.activeInHierarchy)
            UpdateViewportPoint();
    }

    private void ProcessWidgetState()
    {
        ColourBackground();
        switch (_widgetState)
        {
            case WidgetState.Minimized:
                break;
            case WidgetState.ShouldBeMinimized:
                // The small size isn't saved, so the box later opens at the size from before the
                // pull.
                MinimizeCornerClicked();
                break;
            case WidgetState.Normal:
                // A size that only fits today's window is no choice.
                if (!_isPulled)
                    break;
                _savedToPrefsSize = UiWidget.LocalSize;
                _controller.SaveWidgetSize(_savedToPrefsSize);
                break;
            default:
                Log.Error("chatwidget ProcessWidgetState", new ArgumentOutOfRangeException($"Unknown {_widgetState}"));
                break;
        }
    }

    /// <summary>Tells which corner of the screen the box covers, so that no names of players shine through it.</summary>
    private void UpdateViewportPoint()
    {
        // Zero stands for nothing covered. Otherwise the right and lower edges go out as fractions
        // of the screen: on 1920 by 1080, a box ending at x 480 and y 810 gives 0.25 and 0.75.
        var corner = Vector3.Zero;
        if (Obj.activeInHierarchy && _widgetState != WidgetState.Minimized && HasGround)
        {
            var rect = UiWidget.GetWidgetRect();
            corner = new Vector3(rect.XMax / Screen.Width, rect.YMin / Screen.Height, 0);
        }

        _controller.SetShaderSize(corner);
    }
}
