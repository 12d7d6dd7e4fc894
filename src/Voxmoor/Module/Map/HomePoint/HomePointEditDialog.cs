/*
 * Shows one window for both creating and renaming, with its captions, buttons and cost derived
 * from the view model in SetModel. SetModel may be called again while the window is open, and each
 * call lays the buttons out anew from the anchors saved in the constructor. The replace button
 * reports through the same OnButtonClicked as the others, as Neutral.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.Module.Map.HomePoint;

/// <summary>Has a third button, which gives up an old point for the new one.</summary>
public sealed class HomePointEditDialog : InputDialog
{
    [Specify("ReplaceButton")] private readonly UIButtonAdv _replaceButton = null!;
    [Specify("PositiveButton")] private readonly UIButtonAdv _positiveButton = null!;
    [Specify("PositiveButton/CostLabel")] private readonly Label _costLabel = null!;
    [Specify("PositiveButton/Currency")] private readonly Sprite _currencySprite = null!;
    private readonly AnchorAdvanced _positiveButtonDefaultAnchors;

    public HomePointEditDialog([Resource("View/Shared/Windows/HomePointEditWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        // Saved before any layout change, since SetPositiveButtonAnchors moves these anchors and
        // needs the way back.
        _positiveButtonDefaultAnchors = _positiveButton.Background!.GetAnchorsAdvanced();
        _replaceButton.Clicked += () => OnButtonClicked(WindowButtonType.Neutral);
    }

    public void SetValidationFrameSpriteState(bool isOn) => Input.ValidationFrameSprite!.Enabled = isOn;

    public void SetModel(HomePointEditViewModel model)
    {
        var isNew = model.IsCreateMode;
        SetParameters(isNew ? LangResources.Windows.CreateHomePoint : LangResources.Windows.RenameHomePoint, LangResources.Messages.InputHomePointName,
            null, isNew ? LangResources.Common.Create : LangResources.Common.Rename, null, model.MaxNameLength, true, true);
        var canReplace = model.HomePointsCount >= 1;
        _replaceButton.Enabled = canReplace;
        // Inactive in one case: a new point, at least one old point and no known price. A first
        // point or a rename needs no price.
        _positiveButton.IsActive = model.Price != null || !canReplace || !isNew;
        // Overwrites what is typed, so a caller that wants to keep it must copy it into the model
        // first.
        Input.Value = model.InputText ?? "";
        SetPositiveButtonAnchors(canReplace, model.Price != null);
        if (!canReplace || model.Price is not { } price)
            return;
        _costLabel.Text = $"{price.Amount}";
        _currencySprite.SpriteName = price.GetSpriteName();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _replaceButton.Text = LangResources.Windows.Replace;
    }

    private void SetPositiveButtonAnchors(bool isReplaceButtonActive, bool isPriceAvailable)
    {
        // A first point shows no cost even if the price is known.
        var showsPrice = isReplaceButtonActive && isPriceAvailable;
        _costLabel.SceneObject.SetActive(showsPrice);
        _currencySprite.SceneObject.SetActive(showsPrice);
        var (ground, caption) = (_positiveButton.Background!, _positiveButton.Label!);
        // With a price the caption ends where the currency icon begins (0), otherwise at the right
        // end of the button (1). Its margin is kept.
        caption.RightAnchor.Set(showsPrice ? _currencySprite.Transform : ground.Transform, showsPrice ? 0 : 1, caption.RightAnchor.Absolute);
        // Undoes the centring of an earlier call.
        ground.SetAnchorAdvanced(_positiveButtonDefaultAnchors);
        if (!isReplaceButtonActive)
        {
            // Alone it stands in the middle.
            var half = ground.Width / 2;
            // A button 200 wide reaches from 100 left of the middle to 100 right of it, so its
            // width is kept.
            ground.LeftAnchor.Set(0.5f, -half);
            ground.RightAnchor.Set(0.5f, half);
        }

        ground.ResetAndUpdateAnchors();
        caption.ResetAndUpdateAnchors();
    }
}
