/*
 * Shows who applies to a clan, the message of the chosen applicant and a list of statistics, and
 * passes clicks on as events. The two setters only store their models, and Refresh puts them on
 * the screen. Both models must therefore be set before the window becomes visible, because
 * OnVisible runs a full Refresh once the layout is done.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Windows.UserInfoWindow;

namespace Voxmoor.View.Clans;

public interface IClanApplicantsView : IView
{
    event Action<ClanApplicantsButtonType>? ButtonClicked;
    event Action<pClanApplicant>? ClanApplicantClicked;

    /// <summary>
    /// Pass false when only the choice or the statistics have changed: the applicants' rows then
    /// stay, while the selection, the message and the statistics are brought up to date.
    /// </summary>
    void Refresh(bool initializeApplicantsList);

    void SetModel(IClanApplicantItemsListViewModel model);

    void SetStatsModel(IUserStatsListViewModel model);
}

/// <summary>Who would like to join, what they write, and what they have done so far.</summary>
public sealed class ClanApplicantsView : ClanWindow, IClanApplicantsView
{
    [Specify("SafeArea/Content/List")] private readonly IClanApplicantItemsList _applicantsList = null!;
    [Specify("SafeArea/Content/ApproveButton")] private readonly UIButtonAdv _approveButton = null!;
    [Specify("SafeArea/Content/DeclineButton")] private readonly UIButtonAdv _declineButton = null!;
    [Specify("SafeArea/Content/MessageTopStripLabel")] private readonly Label _messageTopStripLabel = null!;
    [Specify("SafeArea/Content/Message/ScrollView")] private readonly ScrollView _messageScrollView = null!;
    [Specify("SafeArea/Content/Message/ScrollView/Container/MessageLabel")] private readonly Label _messageLabel = null!;
    [Specify("SafeArea/Content/StatsLabel")] private readonly Label _statsLabel = null!;
    private readonly IUserStatsItemsList _statsList;
    private IClanApplicantItemsListViewModel _model = null!;
    private IUserStatsListViewModel _statsModel = null!;

    public ClanApplicantsView([Resource("View/Clans/ClanApplicants", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        IUserStatsListItemFactory statsListItemFactory, ITestableSceneObjectEventService eventService) : base(obj, localizationService)
    {
        _statsList = new UserStatsItemsList(RootSceneObject.GetComponentInChildren<UserStatsTemplate>(true)!, statsListItemFactory, eventService);
        _approveButton.Clicked += () => ButtonClicked?.Invoke(ClanApplicantsButtonType.Approve);
        _declineButton.Clicked += () => ButtonClicked?.Invoke(ClanApplicantsButtonType.Decline);
        // The row carries the applicant as its value, so listeners get the data and needn't know
        // the row.
        _applicantsList.Clicked += item => ClanApplicantClicked?.Invoke(item.GetValue<pClanApplicant>()!);
    }

    public event Action<ClanApplicantsButtonType>? ButtonClicked;
    public event Action<pClanApplicant>? ClanApplicantClicked;

    public void SetModel(IClanApplicantItemsListViewModel model) => _model = model;

    public void SetStatsModel(IUserStatsListViewModel model) => _statsModel = model;

    public void Refresh(bool initializeApplicantsList)
    {
        // Emptied first, so that no earlier applicant's message remains when nobody is chosen.
        _messageLabel.Text = "";
        if (initializeApplicantsList)
            _applicantsList.SetModel(_model, true);
        // Filled in on each refresh, even when the applicants' rows are kept, because the
        // statistics may belong to a newly chosen applicant.
        _statsList.SetModel(_statsModel, true);
        var selected = _model.SelectedApplicant;
        // With nobody chosen there is no one to approve or decline.
        _approveButton.IsActive = _declineButton.IsActive = selected != null;
        if (selected != null)
        {
            // The rows must be there before one can be found by its id, so this has to follow the
            // SetModel of the list.
            _applicantsList.SelectItemById(selected.User.Id);
            _messageLabel.Text = selected.Message;
            // Comes after the new text, whose length decides how far there is to scroll.
            _messageScrollView.ResetUpdateDelayed(2, true);
        }

        Invalidate();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.ClanApplicantsWindowName;
        _approveButton.Text = LangResources.Clans.ApproveButton;
        _declineButton.Text = LangResources.Clans.DeclineButton;
        _statsLabel.Text = LangResources.Clans.StatsTab;
        _messageTopStripLabel.Text = LangResources.Clans.IncomingMessage;
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // A window that is opened again would otherwise show the old message, buttons and rows
        // until the layout is ready. Clear also starts the list's spinner, which runs until
        // Refresh sets the model.
        _messageLabel.Text = "";
        _approveButton.IsActive = _declineButton.IsActive = false;
        _applicantsList.Clear();
        WhenLaidOut(() => Refresh(true));
    }
}
