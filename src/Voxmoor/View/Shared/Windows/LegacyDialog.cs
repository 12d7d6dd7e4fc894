/*
 * Forms the base of dialogs that lie over other windows: a title, a closing button and a collider
 * behind them. Init stretches the collider over the root between the two banners, SetParameters
 * writes the texts, and each time the dialog becomes visible the button's state is reset. A click
 * on the button goes through NegativeButtonOnClicked to the same path as the escape key. Title,
 * button and collider may be missing from a scene, hence the null checks.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.View.Shared.Windows;

using View = Voxmoor.View.View;

/// <summary>A window over the others, with a title and a button that closes it.</summary>
public abstract class LegacyDialog : View
{
    // Leaves no gap at the edges.
    private const int Overlap = 2;

    protected LegacyDialog(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        // The lambda calls the virtual method, so a derived dialog changes the click by overriding
        // it and need not subscribe again.
        if (NegativeButton != null)
            NegativeButton.Clicked += () => NegativeButtonOnClicked();
    }

    /// <summary>Lies behind the dialog and catches the clicks that miss it.</summary>
    [Specify("BlockingCollider")]
    public virtual Widget BlockingCollider { get; set; } = null!;

    [Specify("NegativeButton")]
    public virtual UIButtonAdv NegativeButton { get; set; } = null!;

    [Specify("WindowLabel")]
    public virtual Label WindowLabel { get; set; } = null!;

    protected override bool IsFullScreen => false;

    public override bool ShowsGameCamera() => false;

    /// <summary>
    /// Left and right reach 2 units past the root's edges. The bottom lies on the upper edge (1) of
    /// the lower banner and the top on the lower edge (0) of the upper banner, so the collider
    /// leaves both banners uncovered.
    /// </summary>
    public override void Init(IUIRootInheritor uiRoot)
    {
        base.Init(uiRoot);
        if (BlockingCollider == null)
            return;
        BlockingCollider.LeftAnchor.Set(uiRoot.Transform, 0, -Overlap);
        BlockingCollider.RightAnchor.Set(uiRoot.Transform, 1, Overlap);
        BlockingCollider.BottomAnchor.Set(uiRoot.Template.BannerBottomWidget.Transform, 1, 0);
        BlockingCollider.TopAnchor.Set(uiRoot.Template.BannerTopWidget.Transform, 0, 0);
        BlockingCollider.ResetAndUpdateAnchors();
    }

    /// <summary>
    /// A null title becomes empty, a null button text the localized OK.
    /// </summary>
    public void SetParameters(string? windowName, string? buttonText)
    {
        if (WindowLabel != null)
            WindowLabel.Text = windowName ?? "";
        if (NegativeButton?.Label is { } label)
            label.Text = buttonText ?? LangResources.Windows.Ok;
    }

    protected override Widget GetLegacyContentWidget() => BlockingCollider;

    /// <summary>
    /// The click that closed the dialog may have left the button in another state, which would show
    /// when it opens again.
    /// </summary>
    protected override void OnVisible() => ResetButtonsState();

    protected virtual void ResetButtonsState() => NegativeButton?.SetState(ButtonState.Normal, true);

    protected virtual void NegativeButtonOnClicked() => OnEscapePressed();
}
