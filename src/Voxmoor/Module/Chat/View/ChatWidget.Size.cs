using GameEngine.Graphics;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Chat.View;

/// <summary>How large the box is. All sizes are in its own units.</summary>
public sealed partial class ChatWidget
{
    /// <summary>Around the lines, below and above them.</summary>
    private const int FrameEdge = 24;

    /// <summary>Of that, what lies above a long list.</summary>
    private const int LinesInset = 6;

    private readonly Vector2 _minimizeThresholdRelative = new(0.5f, 0.5f);
    private readonly Color _minimizeColor = new(0.5882353f, 0.23529412f, 0.23529412f, 2);
    private bool _isCornerPressed;
    private bool _isFrameShown = true;
    private Vector3 _covered;
    private Vector2 _maxAllowedSize;
    private Vector2 _maxCurrentSize;
    private Vector2 _minAllowedSize;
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

    private bool HasTabs => _template.FilterTabs.SceneObject.ActiveSelf;

    private int TabsHeight => HasTabs ? _template.FilterTabs.Height : 0;

    public void ShowAsMinimized()
    {
        _widgetState = WidgetState.Minimized;
        ShowContent(false);
        UpdateViewportPoint();
    }

    private void SetWidgetDefaultSize(Vector2 size)
    {
        _widgetDefaultSize = size;
        _minimizeThresholdInPx = size * _minimizeThresholdRelative;
        _minAllowedSize = _minimizeThresholdInPx * 0.5f;
    }

    /// <summary>Without tabs they begin at the upper edge.</summary>
    private void KeepLinesBelowTabs() => _template.UiPanel.TopAnchor.Absolute = -TabsHeight - LinesInset;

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
        if (IsTooSmall(_savedToPrefsSize))
        {
            _savedToPrefsSize = _widgetDefaultSize;
            if (IsShown && (_isAutoScrollEnabled || GameEngine.Timing.FrameTime.Time - _autoScrollDisabledTime > AutoscrollResetDelay))
                _template.UiScrollView.ResetUpdateDelayed(2, true);
        }

        _savedToPrefsSize = Vector2.Min(_savedToPrefsSize, _maxCurrentSize);
        SetWidgetSize(_savedToPrefsSize);
        UpdateViewportPoint();
        ProcessWidgetState();
    }

    private bool IsTooSmall(Vector2 size) => size.X <= _minimizeThresholdInPx.X || size.Y <= _minimizeThresholdInPx.Y;

    private void SetWidgetSize(Vector2 size)
    {
        UiWidget.SetVector2Scale(Vector2.Max(_minAllowedSize, Vector2.Min(size, _maxCurrentSize)));
        _widgetState = !Prefs.ChatWidgetVisible.Value ? WidgetState.Minimized
            : IsTooSmall(UiWidget.LocalSize) ? WidgetState.ShouldBeMinimized
            : WidgetState.Normal;
    }

    private void Resize(Vector2 pixels)
    {
        SetWidgetSize(UiWidget.LocalSize + new Vector2(pixels.X, -pixels.Y).ToUiPixels() / Ipad2048Scale.X);
        ColourBackground();
        _messagesWidget.Update();
    }

    private void ProcessCornerPressed(bool isPressed)
    {
        _isCornerPressed = isPressed;
        if (isPressed)
            return;
        UpdateViewportPoint();
        ProcessWidgetState();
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
        if (_widgetState == WidgetState.Minimized)
            return;
        var color = _widgetState == WidgetState.Normal ? Color.White : _minimizeColor;
        _template.Background.Color = _isFrameShown ? color : color with { A = 0 };
    }

    /// <summary>While the mouse aims, nothing but the words stands in front of the world.</summary>
    private void ShowFrame(bool isShown)
    {
        if (_isFrameShown == isShown)
            return;
        _isFrameShown = isShown;
        // An unseen box must not keep fingers from the world.
        _template.Collider.Enabled = isShown;
        _template.UiScrollView.VerticalScrollBar?.SceneObject.SetActive(isShown);
        _template.Corner.SceneObject.SetActive(isShown);
        ColourBackground();
        // Nor must it cut names and signs in a quarter of the screen. The lines have their own dark ground.
        UpdateViewportPoint();
    }

    /// <summary>
    /// The lines stand at the bottom; above them the box would only hide the world. While the player pulls its corner, he sees it whole.
    /// </summary>
    private void FitFrame()
    {
        var unused = UiWidget.Height - TabsHeight - (int)_template.UiScrollView.Bounds.Size.Y - FrameEdge;
        var top = _isCornerPressed ? 0 : -Math.Max(0, unused);
        if (_template.Background.TopAnchor.Absolute == top)
            return;
        _template.Background.TopAnchor.Absolute = top;
        // The lines move with the middle of the box.
        if (unused > 0)
            _template.UiScrollView.ResetUpdateDelayed(1, true);
    }

    private void ProcessWidgetState()
    {
        ColourBackground();
        switch (_widgetState)
        {
            case WidgetState.Minimized:
                break;
            case WidgetState.ShouldBeMinimized:
                MinimizeCornerClicked();
                break;
            case WidgetState.Normal:
                _savedToPrefsSize = UiWidget.LocalSize;
                _controller.SaveWidgetSize(_savedToPrefsSize);
                break;
            default:
                Log.Error("chatwidget ProcessWidgetState", new ArgumentOutOfRangeException($"Unknown {_widgetState}"));
                break;
        }
    }

    /// <summary>Tells which part of the screen the box covers, so that no names of players shine through it.</summary>
    private void UpdateViewportPoint() => _controller.SetShaderSize(_covered = FindCovered());

    /// <summary>Its right, lower and upper edge, in parts of the screen.</summary>
    private Vector3 FindCovered()
    {
        if (!Obj.activeInHierarchy || !_isFrameShown || _widgetState == WidgetState.Minimized)
            return Vector3.Zero;
        var rect = _template.Background.GetWidgetRect(Ipad2048Scale.X);
        return new Vector3(rect.XMax / Screen.Width, rect.YMin / Screen.Height, rect.YMax / Screen.Height);
    }
}
