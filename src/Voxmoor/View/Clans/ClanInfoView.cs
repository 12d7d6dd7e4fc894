/*
 * Shows a clan's tag, name, description, language and logo, with buttons to go back, to reject and
 * to go ahead. SetModel fills in the texts and says whether the reject button is there; the logo
 * and the state of the positive button are set by separate calls. Clicks on the positive and
 * reject buttons become events, while the close button takes the same path as the escape key. When
 * the reject button comes or goes, its neighbours are anchored anew.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.View.Clans;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Clans;

public interface IClanInfoWindowView : IView
{
    event Action? PositiveButtonClicked;
    event Action? RejectButtonClicked;

    void SetModel(ClanInfoWindowViewModel model);

    void SetPositiveButtonActive(bool isActive);

    /// <summary>
    /// SetModel doesn't touch the logo, so call this for each clan that is shown, with null if
    /// there is no texture.
    /// </summary>
    void SetLogoTexture(Texture2D? texture);

    /// <summary>
    /// SetModel sets this too, so a call that should last has to come after it.
    /// </summary>
    void SetRejectButtonEnabled(bool isEnabled);
}

/// <summary>The card of one clan, with a way in.</summary>
public sealed class ClanInfoView : ClanWindow, IClanInfoWindowView
{
    /// <summary>
    /// The distance from an anchor to the button's edge. With no reject button, the two others end
    /// up 12 apart, 6 on each side of the middle.
    /// </summary>
    private const int Gap = 6;

    [Specify("SafeArea/Content/ClanNameLabel")] private readonly Label _clanNameLabel = null!;
    [Specify("SafeArea/Content/DescriptionBackground/DescriptionLabel")] private readonly Label _descriptionLabel = null!;
    [Specify("SafeArea/Content/LanguageIcon")] private readonly Sprite _languageIcon = null!;
    [Specify("SafeArea/Content/LanguageLabel")] private readonly Label _languageLabel = null!;
    [Specify("SafeArea/Content/LogoIcon")] private readonly TextureWidget _logoIcon = null!;
    [Specify("SafeArea/Content/PositiveButton")] private readonly UIButtonAdv _positiveButton = null!;
    [Specify("SafeArea/Content/RejectButton")] private readonly UIButtonAdv _rejectButton = null!;
    [Specify("SafeArea/Plank/CloseButton")] private readonly UIButtonAdv _closeButton = null!;

    public ClanInfoView([Resource("View/Clans/ClanInfo", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _positiveButton.Clicked += () => PositiveButtonClicked?.Invoke();
        _rejectButton.Clicked += () => RejectButtonClicked?.Invoke();
        _closeButton.Clicked += () => OnEscapePressed();
    }

    public event Action? PositiveButtonClicked;
    public event Action? RejectButtonClicked;

    /// <summary>
    /// Overridden to bind the base window's back button to its place in this layout.
    /// </summary>
    [Specify("SafeArea/Content/BackButton")]
    protected override UIButtonAdv BackButton { get; set; } = null!;

    public void SetModel(ClanInfoWindowViewModel model)
    {
        _clanNameLabel.Text = $"[{model.ClanTag}] {model.ClanName}";
        _descriptionLabel.Text = model.Description;
        _languageIcon.SpriteName = model.LanguageCode;
        _languageLabel.Text = model.Language;
        // The button's name comes with the model and not from UpdateLocalization, because its
        // meaning depends on what the player can do with this clan.
        _positiveButton.Text = model.PositiveButtonName;
        SetRejectButtonEnabled(model.EnableRejectButton);
    }

    public void SetPositiveButtonActive(bool isActive) => _positiveButton.IsActive = isActive;

    public void SetLogoTexture(Texture2D? texture) => _logoIcon.MainTexture = texture;

    /// <summary>The others make room for it, or meet in the middle.</summary>
    public void SetRejectButtonEnabled(bool isEnabled)
    {
        _rejectButton.Enabled = isEnabled;
        // The anchors belong to the buttons' background widgets, so those are moved and not the
        // buttons.
        var (back, positive) = (BackButton.Background!, _positiveButton.Background!);
        var reject = _rejectButton.Background!.Transform;
        if (isEnabled)
        {
            // 0 and 1 stand for the left and right edges of the reject button: back ends 6 before
            // it, and positive begins 6 after it.
            back.RightAnchor.Set(reject, 0, -Gap);
            positive.LeftAnchor.Set(reject, 1, Gap);
        }
        else
        {
            // Both are tied to the content here, so their place no longer depends on the disabled
            // button.
            back.RightAnchor.Set(Content.Transform, 0.5f, -Gap);
            positive.LeftAnchor.Set(Content.Transform, 0.5f, Gap);
        }

        // Both sides have new anchors by now, and this makes the buttons take up their new places.
        back.ResetAndUpdateAnchors();
        positive.ResetAndUpdateAnchors();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.ClanInfoWindowName;
        BackButton.Text = LangResources.Windows.Back;
        _rejectButton.Text = LangResources.Clans.RejectButton;
    }
}
