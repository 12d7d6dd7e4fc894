/*
 * Shows the chat as a full window: the lines of one channel, two toggles to change it, and a field
 * to write in. Lines are pulled from IChat through a delegate that ChatMessagesWidget holds;
 * another channel means another delegate, and Update runs it again. Written text goes from the
 * field through OnSubmitClicked to the controller, followed by a short pause. OnVisible and
 * OnHidden are a pair: they switch the nameplate shader and carry unsent text over in a static
 * field tied to the account. OnEngineUpdate watches the screen keyboard and moves the footer.
 */
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Chat.View;

public interface IChatView : IView
{
    UIInputAdvanced Input { get; }

    void Initialize();

    /// <summary>Marks one channel as having news, and only that one.</summary>
    void EnableNotificationForType(ChatType type);

    void ShowChatType(ChatType type);

    void EnableClanChat(bool isInClan);

    void Update();
}

public sealed class ChatTemplate : CustomViewTemplate
{
    public Widget Widget { get; set; } = null!;
    public UIButtonAdv Back { get; set; } = null!;
    public Label HeaderLabel { get; set; } = null!;
    public Table ChatContentTable { get; set; } = null!;
    public ScrollView ContentScrollView { get; set; } = null!;
    public Widget Footer { get; set; } = null!;
    public UIButtonAdv SettingsButton { get; set; } = null!;
    public UIStateButton GlobalChatToggle { get; set; } = null!;
    public SceneObject GlobalChatNotification { get; set; } = null!;
    public UIStateButton ClanChatToggle { get; set; } = null!;

    /// <summary>In the place of the clan's channel for those without a clan.</summary>
    public SceneObject ClanChatDisabled { get; set; } = null!;

    public SceneObject ClanChatNotification { get; set; } = null!;
    public UIInputAdvanced Input { get; set; } = null!;
    public UIButtonAdv SubmitButton { get; set; } = null!;

    /// <summary>Where the footer lies above a keyboard on the screen.</summary>
    public Widget FooterTopPositionHolder { get; set; } = null!;

    public Widget FooterBottomPositionHolder { get; set; } = null!;
}

/// <summary>The chat over the whole screen, with the world behind it.</summary>
public sealed class ChatView : View<ChatTemplate>, IChatView
{
    /// <summary>Of the developers' buttons at the end of the footer.</summary>
    internal const int PaletteWidth = 380;

    private const int MaxMessagesCount = 64;
    /// <summary>
    /// In milliseconds, as Task.Delay takes it. For that long neither the button nor the field
    /// sends anything.
    /// </summary>
    private const int MessageSendTimeout = 200;

    /// <summary>What the player hasn't sent yet. A lost connection takes the window with it, but not this.</summary>
    private static string _halfWritten = "";

    /// <summary>
    /// The account that _halfWritten belongs to. It's static for the same reason: both have to
    /// outlive the window.
    /// </summary>
    private static long _writerId;

    private readonly ChatMessagesWidget _messagesWidget;
    private readonly IChatController _controller;
    private readonly IChat _chat;
    /// <summary>
    /// Asked by OnSubmitClicked itself, since the field can submit without the button.
    /// </summary>
    private bool _canSubmit = true;
    /// <summary>
    /// The keyboard state that the footer was last placed for, so that it's moved on a change and
    /// not in every frame.
    /// </summary>
    private bool _previousKeyboardState;

    public ChatView(
        ChatTemplate template, ILocalizationService localizationService, IChatController controller, IChat chat, IToolsService toolsService,
        IGenericFactory<MessageListItemView> itemFactory, IAccount account) : base(template, localizationService)
    {
        (_controller, _chat) = (controller, chat);
        // Someone else may have logged in since the last window, and mustn't find the former
        // account's text in the field.
        if (_writerId != account.Id)
            _halfWritten = "";
        _writerId = account.Id;
        // Starts on the global channel. The width is a delegate too, because it's asked at each
        // update and so follows the window.
        _messagesWidget = new ChatMessagesWidget(
            template.ChatContentTable, template.ContentScrollView, itemFactory, () => Lines(ChatType.Global), () => template.ContentScrollView.Panel.Width);
        _messagesWidget.OnUpdated += template.ChatContentTable.Reposition;
        // Only then the rows have the window's width.
        template.Widget.DimensionsChanged += Update;
        template.Back.Clicked += controller.OnBackClicked;
        template.SettingsButton.Clicked += controller.OnSettingsClicked;
        // The button only submits the field, so a click and the field's own submit run the same
        // handler.
        template.SubmitButton.Clicked += template.Input.Submit;
        template.Input.CharacterLimit = toolsService.SetupProtocolSettings.MaxChatMessageLength;
        template.Input.Validator = OnValidate;
        template.Input.SubmitHandlers.Add(OnSubmitClicked);
        if (DeviceInfo.IsDebugBuild)
        {
            // The left offset is shifted and the right one is set: -100 and 0 become -480 and
            // -380, which keeps the width as long as the right offset was 0.
            var submit = template.SubmitButton.Background!;
            submit.LeftAnchor.Absolute -= PaletteWidth;
            submit.RightAnchor.Absolute = -PaletteWidth;
        }

        template.GlobalChatToggle.Selectable = template.ClanChatToggle.Selectable = true;
        template.GlobalChatToggle.Clicked += () => controller.OnChatSelectorClicked(ChatType.Global);
        template.ClanChatToggle.Clicked += () => controller.OnChatSelectorClicked(ChatType.Clan);
    }

    public UIInputAdvanced Input => Template.Input;

    public override bool ShowsGameCamera() => true;

    public void Initialize()
    {
        Template.Widget.SceneObject.SetActive(true);
        Mark(ChatType.Global);
        Template.GlobalChatNotification.SetActive(false);
        Template.ClanChatNotification.SetActive(false);
        _messagesWidget.Update();
    }

    /// <summary>
    /// SetModel rebuilds the rows before ShowNewest scrolls among them. Opening a channel also
    /// takes away its news mark, and leaves the other channel's alone.
    /// </summary>
    public void ShowChatType(ChatType type)
    {
        Mark(type);
        _messagesWidget.SetModel(() => Lines(type));
        ShowNewest();
        (type == ChatType.Clan ? Template.ClanChatNotification : Template.GlobalChatNotification).SetActive(false);
    }

    public void EnableClanChat(bool isInClan)
    {
        Template.ClanChatToggle.Enabled = isInClan;
        Template.ClanChatDisabled.SetActive(!isInClan);
        // Without a clan its channel must not stay open, so the view falls back to the global one.
        // For members the open channel stays as it is.
        if (!isInClan)
            ShowChatType(ChatType.Global);
    }

    public void EnableNotificationForType(ChatType type)
    {
        Template.GlobalChatNotification.SetActive(type == ChatType.Global);
        Template.ClanChatNotification.SetActive(type == ChatType.Clan);
    }

    public void Update()
    {
        // Lines that come in while the window is hidden build no rows here.
        if (!IsShown)
            return;
        // Has to be asked before the rows are rebuilt, since it's about where the player was
        // reading. Someone who has scrolled to older lines isn't pulled away from them; otherwise
        // the view goes on to the newest.
        var readsOldLines = Template.ContentScrollView.IsScrolled();
        _messagesWidget.Update();
        if (!readsOldLines)
            ShowNewest();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.HeaderLabel.Text = LangResources.Game.Chat;
        (Template.GlobalChatToggle.Text, Template.ClanChatToggle.Text) = (LangResources.OwnedRooms.All, LangResources.Clans.ClanButton);
        Template.ClanChatDisabled.GetComponentInChildren<Label>(true)!.Text = LangResources.Clans.NotMemberOfClanLabel;
        Template.Input.SetDefaultText(LangResources.Messages.EnterMessage);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        _controller.EnableFullScreenNameplateCutoffShader(true);
        // Starts from a known state. If a keyboard is on the screen already, the next
        // OnEngineUpdate sees the difference and moves the footer.
        PlaceFooter(isKeyboardShown: false);
        Template.Input.Value = _halfWritten;
        // At once: what is typed right behind the key that opened the chat waits for the field, but not for long.
        Template.Input.IsSelected = true;
        EnableSubmit(true);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        // OnVisible puts this back, also in a new window, as long as the account is the same.
        _halfWritten = Template.Input.Value;
        _controller.EnableFullScreenNameplateCutoffShader(false);
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        if (ScreenKeyboard.IsShown != _previousKeyboardState)
            PlaceFooter(ScreenKeyboard.IsShown);
    }

    /// <summary>A keyboard on the screen would cover the footer, which then takes the place of the lines.</summary>
    private void PlaceFooter(bool isKeyboardShown)
    {
        _previousKeyboardState = isKeyboardShown;
        var holder = isKeyboardShown ? Template.FooterTopPositionHolder : Template.FooterBottomPositionHolder;
        Template.Footer.SetAnchor(holder.Transform, 0, 0, 0, 0);
        Template.ContentScrollView.Panel.Alpha = isKeyboardShown ? 0 : 1;
    }

    private IEnumerable<MessageListItem> Lines(ChatType type) => _chat.GetMessagesQuantityOfType(type, MaxMessagesCount);

    private void ShowNewest()
    {
        Invalidate();
        Template.ContentScrollView.ResetPosition();
    }

    private void Mark(ChatType type)
    {
        Mark(Template.GlobalChatToggle, type == ChatType.Global);
        Mark(Template.ClanChatToggle, type == ChatType.Clan);
    }

    private static void Mark(UIStateButton toggle, bool isActive)
    {
        toggle.Active = isActive;
        toggle.SetColorsSelectedState(isActive);
    }

    /// <summary>
    /// Doesn't drop a character that isn't valid but puts a space in its place, and tells the
    /// controller which one it was.
    /// </summary>
    private char OnValidate(string text, int index, char character)
    {
        if (UserTextValidator.IsValidChatMessageSymbol(character))
            return character;
        _controller.OnInvalidSymbolInMessage(character);
        return ' ';
    }

    /// <summary>
    /// A false from the controller leaves the text in the field, to be changed or tried again. The
    /// pause starts in either case, so refused attempts can't follow each other faster than sent
    /// ones.
    /// </summary>
    private void OnSubmitClicked()
    {
        if (!_canSubmit)
            return;
        if (_controller.OnSubmitClicked(Template.Input.Value))
            Template.Input.ClearInput();
        StartSendButtonTimeout();
    }

    private async void StartSendButtonTimeout()
    {
        EnableSubmit(false);
        await Task.Delay(MessageSendTimeout);
        // The window may have been destroyed during the wait, and its button with it.
        if (Template.IsAlive)
            EnableSubmit(true);
    }

    private void EnableSubmit(bool value)
    {
        _canSubmit = value;
        Template.SubmitButton.IsActive = value;
    }
}
