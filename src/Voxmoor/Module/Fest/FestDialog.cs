/*
 * Explains the seasonal event in a small dialog with a single button. The texts come from the
 * template's localisation, while the icon depends on the event and is taken from IFest.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Fest;

public sealed class FestDialogTemplate : BaseDialogTemplate
{
    public Label Title { get; set; } = null!;
    public Label Description { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public UIButtonAdv Button { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Title.Text = LangResources.Shop.FestTitle;
        Description.Text = LangResources.Shop.FestDescription;
        Button.Text = LangResources.Windows.Ok;
    }
}

/// <summary>Tells how coupons are won.</summary>
public sealed class FestDialog : Dialog<FestDialogTemplate>
{
    private readonly IFest _fest;

    public FestDialog(FestDialogTemplate template, IFest fest, ILocalizationService localizationService) : base(template, localizationService)
    {
        _fest = fest;
        // The button closes by the same path as escape, so both behave alike.
        template.Button.Clicked += OnEscapePressed;
    }

    public override bool SupportsBanner => false;

    protected override void OnVisible()
    {
        base.OnVisible();
        // Set at each showing, since the type of the event may have changed after this dialog was
        // constructed.
        Template.Icon.SpriteName = _fest.GetSpriteName();
    }
}
