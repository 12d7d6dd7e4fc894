/*
 * Presents four different notices in a single dialog. The controller shows the dialog and calls
 * one of the Set methods, which hands a title, a message and the wanted buttons to Show. Show
 * writes the texts and enables just those buttons. Clicks go back to the controller, which closes
 * the dialog where that is called for.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.LatestUpdate.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.LatestUpdate.View;

public sealed class LatestUpdateTemplate : BaseDialogTemplate
{
    public Label WindowLabel { get; set; } = null!;
    public Label MessageLabel { get; set; } = null!;
    public Grid ButtonsGrid { get; set; } = null!;
    public UIButtonAdv VisitForumButton { get; set; } = null!;
    public UIButtonAdv UpdateButton { get; set; } = null!;
    public UIButtonAdv NeedHelpButton { get; set; } = null!;
    public UIButtonAdv LaterButton { get; set; } = null!;
    public UIButtonAdv GotItButton { get; set; } = null!;
}

/// <summary>
/// Each Set method replaces title, message and choice of buttons together, so nothing of these is
/// left from the notice before.
/// </summary>
public interface ILatestUpdateView : IView
{
    void SetCriticalUpdate();
    void SetRecommendedUpdate();
    void SetServerMaintenance();
    void SetWhatIsNew();
}

/// <summary>News about the program itself: what changed, what has to change, or why there is no game now.</summary>
public sealed class LatestUpdateDialog : Dialog<LatestUpdateTemplate>, ILatestUpdateView
{
    /// <summary>
    /// Has to contain each button of the grid: Show goes through this array, and a button missing
    /// from it would keep its state from the previous notice.
    /// </summary>
    private readonly UIButtonAdv[] _buttons;

    public LatestUpdateDialog(LatestUpdateTemplate template, ILatestUpdateController controller, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        _buttons = [template.VisitForumButton, template.UpdateButton, template.NeedHelpButton, template.LaterButton, template.GotItButton];
        template.GotItButton.Clicked += controller.OnGotItButtonClicked;
        template.LaterButton.Clicked += controller.OnLaterButtonClicked;
        template.NeedHelpButton.Clicked += () =>
        {
            // The dialog stays open after this click, so the button is switched off before the
            // call is passed on and cannot be clicked twice in a row.
            template.NeedHelpButton.IsActive = false;
            controller.OnNeedHelpButtonClicked();
        };
        template.VisitForumButton.Clicked += controller.OnVisitForumButtonClicked;
        template.UpdateButton.Clicked += controller.OnUpdateButtonClicked;
    }

    protected override bool HasLegacyAlignment => true;

    /// <summary>
    /// Offers the same three buttons as the recommended update, Later included; only the texts
    /// differ, and the urgency the controller keeps.
    /// </summary>
    public void SetCriticalUpdate() => Show(LangResources.Windows.CriticalUpdateTitle, LangResources.Messages.CriticalUpdate,
        Template.LaterButton, Template.NeedHelpButton, Template.UpdateButton);

    public void SetRecommendedUpdate() => Show(LangResources.Windows.RecommendedUpdateTitle, LangResources.Messages.RecommendedUpdate,
        Template.LaterButton, Template.NeedHelpButton, Template.UpdateButton);

    /// <summary>Without a forum to visit, the notice would have no button at all.</summary>
    public void SetServerMaintenance() => Show(LangResources.Windows.ServerMaintenanceTitle, LangResources.Messages.ServerMaintenance,
        CommunityLinks.Forum.Length > 0 ? Template.VisitForumButton : Template.GotItButton);

    /// <summary>
    /// The news asks for no decision, so a single button to confirm is enough.
    /// </summary>
    public void SetWhatIsNew() => Show(LangResources.Windows.WhatIsNewTitle, LangResources.Messages.WhatIsNew, Template.GotItButton);

    /// <summary>
    /// Covers only the button captions, which are the same in each notice. Title and message depend
    /// on the notice and are written by Show.
    /// </summary>
    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.VisitForumButton.Text = LangResources.Windows.VisitForum;
        Template.UpdateButton.Text = LangResources.Windows.Update;
        Template.NeedHelpButton.Text = LangResources.Common.NeedHelp;
        Template.LaterButton.Text = LangResources.Common.Later;
        Template.GotItButton.Text = LangResources.Common.GotIt;
    }

    /// <summary>
    /// The buttons passed in are the whole choice, in no particular order, since they are only
    /// looked up and not arranged by it.
    /// </summary>
    private void Show(string title, string message, params UIButtonAdv[] buttons)
    {
        (Template.WindowLabel.Text, Template.MessageLabel.Text) = (title, message);
        // Also switches off what the last notice had on: after an update notice, the news leaves
        // only GotItButton enabled and the other four disabled.
        foreach (var button in _buttons)
            button.Enabled = buttons.Contains(button);
        // Comes after the loop, so that the grid is laid out for the buttons that are now enabled.
        Template.ButtonsGrid.Reposition();
    }
}
