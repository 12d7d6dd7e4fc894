/*
 * Shows a wooden board with a text field and gives its controller the field and the text as
 * displayed. The close button, a press on the background and submitting the text all end in
 * OnEscapePressed. The look of the text is set at construction and again whenever the localization
 * is updated.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;

namespace Voxmoor.Module.Map.Sign;

using View = Voxmoor.View.View;

/// <summary>A wooden board to write on.</summary>
public sealed class SignView : View
{
    private const int FontSize = 34;
    private const string WoodSignTexture = "wood";

    [Specify("Background")] private readonly Widget _background = null!;
    [Specify("Background/Board/CloseButton")] private readonly UIButtonAdv _closeButton = null!;
    [Specify("Background/Board/Input")] private readonly UIInputAdvanced _input = null!;
    [Specify("Background/Board/Input/Label")] private readonly Label _label = null!;
    [Specify("Background/Board")] private readonly TextureWidget _texture = null!;

    public SignView([Resource("View/Game/Windows/SignWindow", ScenePath = "UIRoot")] TestableSceneObject obj, IMaterialResources materialResources,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        UpdateFont();
        var wood = materialResources.GetBlockTextureRect(WoodSignTexture);
        _texture.Material = materialResources.GetUiMaterial(UiMaterialType.Transparent, MaterialFeature.None);
        // Uses only half of the wood's rectangle, starting at the middle of its height: with Y at
        // 0.5 and a height of 0.25 the part begins at 0.625 and is 0.125 high.
        _texture.UvRect = new Rect(wood.X, wood.Y + wood.Height / 2, wood.Width, wood.Height / 2);
        _closeButton.Clicked += OnEscapePressed;
        _background.GetUIEventListener().Clicked += _ => OnEscapePressed();
        _input.SubmitHandlers.Add(OnEscapePressed);
    }

    public UIInputAdvanced Input => _input;

    /// <summary>As the board shows it.</summary>
    public string ProcessedText => _label.ProcessedText;

    protected override Widget GetLegacyContentWidget() => _background;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        // The font comes from the localization service, so it is fetched again along with the
        // texts.
        UpdateFont();
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Selects the field, so that the player can type without pressing it first.
        _input.Select();
    }

    protected override void OnHidden()
    {
        // Puts back the standard kind, so one that was set while the sign was shown doesn't last
        // until the next opening.
        _input.Kind = InputKind.Standard;
        base.OnHidden();
    }

    /// <summary>
    /// The label is styled first and handed to the field afterwards; a colour set later wouldn't
    /// reach the field. The localization service has to be there already.
    /// </summary>
    private void UpdateFont()
    {
        _label.Font = LocalizationService!.GetFontByType(FontType.Ui);
        (_label.FontSize, _label.Bold, _label.Color, _label.Effect) = (FontSize, true, Color.Black, LabelEffect.None);
        // The field takes the colour of its text from the label that it gets.
        _input.Label = _label;
        _input.CaretColor = Color.Black;
    }
}
