/*
 * Runs the chat's box in the HUD: which channel it shows, when its lines are rebuilt and whether
 * the list follows new ones. Initialize has to come before Show, which otherwise does nothing, and
 * may come again for a new layout. Show, UpdateWidgets and a change of tab rebuild the rows
 * through ChatMessagesWidget, whose OnUpdated places them and then settles whether the box needs a
 * ground. Scrolling by the player switches _isAutoScrollEnabled, which UpdateMessages asks before
 * it resets the list's position.
 */
using GameEngine.Timing;
using GameEngine.Ui.Layout;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View;
using Voxmoor.View.Game.HUD;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.Module.Chat.View;

public interface IChatWidget : IBaseWidget
{
    /// <summary>
    /// Resets the scrolling and takes no lines away.
    /// </summary>
    void Clear();

    /// <param name="maxAllowedSize">In the widget's own units.</param>
    void Initialize(Vector2 maxAllowedSize, AnchorAdvanced anchor);

    void SetEnabledChatTabs(bool isEnabled);

    void UpdateWidgets();

    void ShowGlobalChat();

    void ShowAsMinimized();
}

/// <summary>The chat's box in the HUD. The player pulls it to any size; pulled very small it closes to a button.</summary>
public sealed partial class ChatWidget : Widget, IChatWidget
{
    /// <summary>
    /// In seconds. After that long, a list that the player has scrolled may be reset when the box
    /// falls back to its default size.
    /// </summary>
    private const float AutoscrollResetDelay = 60;
    private const int MaxVisibleMessagesCount = 30;

    private readonly IChat _chat;
    private readonly IChatWidgetController _controller;
    private readonly ChatWidgetTemplate _template;
    private readonly ChatMessagesWidget _messagesWidget;
    private readonly CancellationTokenSource _cts = new();
    private float _autoScrollDisabledTime;
    private bool _isAutoScrollEnabled = true;
    private bool _isInitialized;
    /// <summary>
    /// The resolution that the layout was last made for; OnEngineUpdate compares it with the
    /// present one.
    /// </summary>
    private Vector2i _screen;

    public ChatWidget(
        ChatWidgetTemplate template, ILocalizationService localizationService, IChat chat, IChatWidgetController controller,
        IGenericFactory<MessageListItemView> itemFactory) : base(EngineSceneObject.Of(template.SceneObject), localizationService)
    {
        (_template, _chat, _controller) = (template, chat, controller);
        _messagesWidget = new ChatMessagesWidget(
            template.ChatItemsTable, template.UiScrollView, itemFactory, () => Lines(ChatType.Global), () => template.Collider.Size.X);
        // Handlers run in the order they're added: the rows are placed first, then the ground is
        // shown or hidden by whether there are any.
        _messagesWidget.OnUpdated += template.ChatItemsTable.Reposition;
        _messagesWidget.OnUpdated += ShowGround;
        KeepLinesBelowTabs();
        template.GlobalChatTab.Selectable = template.ClanChatTab.Selectable = true;
        template.GlobalChatTab.Clicked += () => ChatTabOnClicked(ChatType.Global);
        template.ClanChatTab.Clicked += () => ChatTabOnClicked(ChatType.Clan);
        template.OpenWidgetButton.Clicked += ShowButtonClicked;
        template.Corner.Clicked += MinimizeCornerClicked;
        template.Corner.Pressed += ProcessCornerPressed;
        GameEngine.Ui.Events.EventListener.Of(template.Corner.SceneObject).Dragged += (_, delta) => Resize(delta);
        template.UiScrollView.BottomReached += EnableAutoScroll;
        template.UiScrollView.MovedTop += () =>
        {
            if (!template.UiScrollView.IsScrolled())
                EnableAutoScroll();
        };
        template.UiScrollView.MovedBottom += DisableAutoScroll;
        Log.Info(() => $"Constructor [{GetType().Name};hashCode: {GetHashCode()}]");
    }

    protected override bool HasLegacyAlignment => false;

    /// <summary>It waits for a place among the other parts of the HUD.</summary>
    public override void SetAnchor(UIWidget parent)
    {
    }

    public void Initialize(Vector2 maxAllowedSize, AnchorAdvanced anchor)
    {
        SetAnchor(anchor);
        // Measured right after anchoring, while the anchors still have the targets that give the
        // size. Once these are gone it would be the player's size.
        SetWidgetDefaultSize(UiWidget.LocalSize);
        // From here on it hangs on the button above, and has the size that the player gives it.
        UiWidget.RightAnchor.Target = UiWidget.BottomAnchor.Target = null;
        _maxAllowedSize = maxAllowedSize;
        UpdateMaxSize();
        _screen = UiExtensions.UiScreenResolution;
        // A later call for a new layout goes on with the size in memory.
        if (!_isInitialized)
            _savedToPrefsSize = Prefs.ChatWidgetSize.Value;
        _isInitialized = true;
        if (IsShown && _widgetState != WidgetState.Minimized)
            ApplySavedToPrefsWidgetSize();
    }

    public override async void Show()
    {
        if (!_isInitialized)
            return;
        base.Show();
        if (Prefs.ChatWidgetVisible.Value)
            ShowAsNormal();
        else
            ShowAsMinimized();
        // The corner can still count as pressed from before the box went away. Letting go here
        // clears that, or HasGround would stay true for an empty box.
        if (_isCornerPressed)
            ProcessCornerPressed(false);
        UpdateMessages();
        // Reports the covered corner once more after a frame. Dispose cancels the token, so the
        // wait doesn't outlive the widget.
        if (await TaskUtils.SkipCurrentFrame(_cts.Token))
            UpdateViewportPoint();
    }

    public override void Close()
    {
        base.Close();
        _controller.SetShaderSize(Vector3.Zero);
    }

    public override void OnEngineUpdate()
    {
        // Asks again in each frame until Initialize has stored the new resolution.
        if (_isInitialized && IsShown && UiExtensions.UiScreenResolution != _screen)
            UiLayout.AtTheEnd(_controller.UpdateLayout);
    }

    public void SetEnabledChatTabs(bool isEnabled)
    {
        // Without this, a call that changes nothing would throw the player back to the global
        // channel.
        if (HasTabs == isEnabled)
            return;
        // Comes first, because the next two steps read the tabs' height, which is 0 while they're
        // inactive. The last step leaves the clan's channel, as without tabs the player couldn't.
        _template.FilterTabs.SceneObject.SetActive(isEnabled);
        KeepLinesBelowTabs();
        UpdateMaxSize();
        ShowGlobalChat();
    }

    public void ShowGlobalChat() => ChatTabOnClicked(ChatType.Global);

    /// <summary>
    /// A hidden box needs no new rows, since Show builds them itself.
    /// </summary>
    public void UpdateWidgets()
    {
        if (IsShown)
            UpdateMessages();
    }

    public void Clear()
    {
        EnableAutoScroll();
        _template.UiPanel.Transform.LocalPosition = Vector3.Zero;
        _template.UiPanel.ClipOffset = Vector2.Zero;
        _template.UiScrollView.ResetPosition();
        _template.UiScrollView.UpdateScrollBars();
    }

    public override void Dispose()
    {
        Log.Info(() => $"Release [{GetType().Name};hashCode: {GetHashCode()}]");
        _isInitialized = false;
        UiWidget.DimensionsChanged = null;
        _cts.Cancel();
        _cts.Dispose();
        base.Dispose();
    }

    private IEnumerable<MessageListItem> Lines(ChatType type) => _chat.GetMessagesQuantityOfType(type, MaxVisibleMessagesCount);

    protected override void WidgetOnChange() => UpdateMessages();

    protected override void UpdateLocalization() =>
        (_template.GlobalChatTab.Text, _template.ClanChatTab.Text) = (LangResources.OwnedRooms.All, LangResources.Clans.ClanButton);

    /// <summary>
    /// Unlike UpdateMessages this resets the position in every case: a place in one channel means
    /// nothing in the other.
    /// </summary>
    private void ChatTabOnClicked(ChatType type)
    {
        Mark(_template.GlobalChatTab, type == ChatType.Global);
        Mark(_template.ClanChatTab, type == ChatType.Clan);
        _messagesWidget.SetModel(() => Lines(type));
        _template.UiScrollView.ResetPosition();
    }

    private static void Mark(UIStateButton tab, bool isActive)
    {
        tab.Active = isActive;
        tab.SetColorsSelectedState(isActive);
    }

    private void UpdateMessages()
    {
        _messagesWidget.Update();
        // A player reading older lines is left in place. Where no scroll bar is visible the
        // position is reset all the same, even if _isAutoScrollEnabled is false.
        if (_isAutoScrollEnabled || _template.UiScrollView.VerticalScrollBar is null or { Alpha: 0 })
            _template.UiScrollView.ResetPosition();
    }

    private void EnableAutoScroll() => _isAutoScrollEnabled = true;

    /// <summary>
    /// Each move starts the time anew, so the delay counts from the last one.
    /// </summary>
    private void DisableAutoScroll() => (_isAutoScrollEnabled, _autoScrollDisabledTime) = (false, FrameTime.Time);
}
