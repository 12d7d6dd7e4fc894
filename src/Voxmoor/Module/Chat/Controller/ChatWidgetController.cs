/*
 * Places the chat widget on the HUD and shows or closes it on signals. InitializeChatWidgetSignal
 * brings the neighbouring HUD parts, which are kept in _surroundings so that UpdateLayout can
 * place the widget again. UpdateChatStateSignal shows or closes a widget that exists, depending on
 * _canBeShown and the player's preference. The widget's size and visibility are kept in the
 * preferences.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Chat.View;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.HUD.Controls;

namespace Voxmoor.Module.Chat.Controller;

public interface IChatWidgetController
{
    void SaveWidgetSize(Vector2 size);

    /// <param name="viewportPoint">The lower right corner of what the chat covers.</param>
    void SetShaderSize(Vector3 viewportPoint);

    void ToggleWidgetState();

    /// <summary>The screen has another size.</summary>
    void UpdateLayout();
}

/// <summary>Finds a place for the chat among the other parts of the HUD, and knows when it may be seen.</summary>
public sealed class ChatWidgetController(IAccount account) : BaseWidgetController<IChatWidget>, IChatWidgetController
{
    private const float Scale = 0.3125f;
    private const float WidthPart = 0.47f;
    private const float UltraWideWidthPart = 0.33f;
    private const int Gap = 10;

    private bool _canBeShown;
    /// <summary>
    /// Null until the first InitializeChatWidgetSignal; UpdateLayout does nothing before that.
    /// </summary>
    private InitializeChatWidgetSignal? _surroundings;

    public void SaveWidgetSize(Vector2 size) => Prefs.ChatWidgetSize.Value = size;

    public void SetShaderSize(Vector3 viewportPoint) => Publish(new SetChatSizeShaderPosition(viewportPoint));

    public void ToggleWidgetState() => Prefs.ChatWidgetVisible.Value = !Prefs.ChatWidgetVisible.Value;

    public void UpdateLayout()
    {
        if (_surroundings is { } surroundings)
            Place(surroundings);
    }

    protected override void Init(IChatWidget view)
    {
        view.SetEnabledChatTabs(account.ClanId.HasValue);
        base.Init(view);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<UpdateChatStateSignal>(signal => UpdateState(signal.ChatAvailable));
        // These don't build the widget: nothing is seen of it before it has its place.
        Subscribe<HideChatWidgetSignal>(_ => WithView(view => view.ShowAsMinimized()));
        Subscribe<AccountUpdatedSignal>(_ => WithView(view => view.SetEnabledChatTabs(account.ClanId.HasValue)));
        Subscribe<ChatUpdatedSignal>(_ => WithView(view => view.UpdateWidgets()));
        Subscribe<InitializeChatWidgetSignal>(signal =>
        {
            _surroundings = signal;
            // Uses View without the test that WithView makes. Placing comes first, so the view has
            // its size and anchor before its tabs and the global chat are set.
            Place(signal);
            View.SetEnabledChatTabs(account.ClanId.HasValue);
            View.ShowGlobalChat();
        });
    }

    private void WithView(Action<IChatWidget> action)
    {
        if (IsViewInitialized())
            action(View);
    }

    private void UpdateState(bool? isAvailable)
    {
        // Null means no news, and the last known answer stays. It is remembered even while there
        // is no widget yet.
        _canBeShown = isAvailable ?? _canBeShown;
        if (!IsViewInitialized())
            return;
        if (Prefs.EnableChat.Value && _canBeShown)
        {
            ShowView();
            return;
        }

        View.Clear();
        CloseView();
    }

    /// <summary>From the chat's button down to what lies at the bottom of the screen.</summary>
    private void Place(InitializeChatWidgetSignal around)
    {
        var button = around.TopButtonsController.ChatButtonsBackground;
        var screen = UiExtensions.UiScreenResolution;
        // A width of 1920 gives 902, or 633 with the ultra-wide part.
        var width = MathF.Floor(screen.X * (DeviceInfo.IsUltraWideScreen ? UltraWideWidthPart : WidthPart));
        // What is left below the button: a view 1080 high and a button of 100 at scale 0.5 give
        // 1030.
        var top = MathF.Floor(around.GameView.Height - around.TopButtonsController.GetLocalScaleX() * button.Height);
        // Stays null without touch mode, or when the controls widget has no touch controls; the
        // hotbar then sets the lower limit.
        var joystick = TouchMode.IsOn ? (around.ControlsWidget as ITouchControlsWidget)?.Joystick : null;
        float height;
        AnchorAdvanced anchor;
        if (joystick == null)
        {
            // With top at 1030, a hotbar 160 high and 32 above the bottom takes 0.3125 * 192 = 60,
            // so 970 is left.
            height = MathF.Floor(top - Scale * (around.HotbarWidget.Height + around.HotbarWidget.BottomAnchor.Absolute));
            anchor = Anchor(around.UiRootTransform, -(int)(screen.Z * 0.5f));
        }
        else
        {
            // The joystick's size is taken off unscaled: 1030 - 300 = 730.
            height = MathF.Floor(top - joystick.Size.Y);
            anchor = Anchor(joystick.Transform, 0);
        }

        var widest = MathF.Floor(screen.X - Scale * around.ControlsWidget.Widget.Width - Gap);
        // Dividing by the scale turns screen lengths into the view's own: 970 becomes 3104.
        View.Initialize(new Vector2(widest / Scale, height / Scale), anchor);

        // The third transform and the third offset belong to the lower edge. The other edges hang
        // on the button, the second of them moved by the width.
        AnchorAdvanced Anchor(GameEngine.Scene.Transform bottom, int offset) =>
            new(button.Transform, button.Transform, bottom, button.Transform, [0, (int)MathF.Ceiling(width), offset, 0],
                UiExtensions.AnchorRelative.LeftTopBottom);
    }
}
