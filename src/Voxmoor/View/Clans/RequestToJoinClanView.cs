/*
 * Lets the player write a short message to a clan and send it. The view reports the press through
 * SendButtonClicked, and the subscriber reads the message from InputText. Each time the window
 * becomes visible it drops the old message and logo, so whoever opens it has to supply these
 * afterwards.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Clans;

public interface IRequestToJoinClanView : IView
{
    event Action? SendButtonClicked;

    string InputText { get; set; }
    string NameLabel { set; }

    void SetInputCharacterLimit(int limit);

    void SetLogo(Texture2D? texture);
}

/// <summary>A few words to a clan that chooses its members.</summary>
public sealed class RequestToJoinClanView : ClanWindow, IRequestToJoinClanView
{
    [Specify("SafeArea/Content/ClanNameLabel")] private readonly Label _clanNameLabel = null!;
    [Specify("SafeArea/Content/LogoIcon")] private readonly TextureWidget _logoIcon = null!;
    [Specify("SafeArea/Content/TextInput")] private readonly UIInputAdvanced _textInput = null!;
    [Specify("SafeArea/Content/SendButton")] private readonly UIButtonAdv _sendButton = null!;
    [Specify("SafeArea/Plank/CloseButton")] private readonly UIButtonAdv _closeButton = null!;

    public RequestToJoinClanView([Resource("View/Clans/RequestToJoinClan", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        // Holds the request to the same characters as a chat message: an accepted one is returned
        // unchanged, a refused one is answered with the null character.
        _textInput.Validator = static (_, _, c) => UserTextValidator.IsValidChatMessageSymbol(c) ? c : '\0';
        _sendButton.Clicked += () => SendButtonClicked?.Invoke();
        // Closing takes the same path as the escape key, so both leave the window in the same way.
        _closeButton.Clicked += () => OnEscapePressed();
    }

    public event Action? SendButtonClicked;

    /// <summary>
    /// Overridden to bind the button to its place in this window's scene.
    /// </summary>
    [Specify("SafeArea/Content/BackButton")]
    protected override UIButtonAdv BackButton { get; set; } = null!;

    public string InputText { get => _textInput.Value; set => _textInput.Value = value; }
    public string NameLabel { set => _clanNameLabel.Text = value; }

    public void SetInputCharacterLimit(int limit) => _textInput.CharacterLimit = limit;

    public void SetLogo(Texture2D? texture) => _logoIcon.MainTexture = texture;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.RequestJoinToClanWindowName;
        BackButton.Text = LangResources.Windows.Back;
        _sendButton.Text = LangResources.Clans.SendButton;
        _textInput.SetDefaultText(LangResources.Clans.WriteRequestMessage);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        _textInput.ClearInput();
        // Removes the logo of the clan shown before, which would otherwise stay beside the new
        // name until another texture is set.
        SetLogo(null);
    }
}
