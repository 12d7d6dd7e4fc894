/*
 * Shows one checkbox for each kind of clan notification and a button to save them. The checkboxes
 * hold the state themselves: the properties read and write the toggles directly, with no copy in
 * between. A caller sets the properties to show the present choices, waits for SaveClicked, and
 * reads the same properties back. Nothing is stored here, so choices that the subscriber does not
 * read on that event go no further.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Clans.NotificationSettings;

public interface IClanNotificationSettingsView : IView
{
    /// <summary>
    /// Carries no values; the handler takes them from the properties below.
    /// </summary>
    event Action? SaveClicked;

    /// <summary>
    /// Hiding this row with SetJoinClanRequestReceivedActive does not change its value, so it can
    /// still be read and written while hidden.
    /// </summary>
    bool JoinClanRequestReceived { get; set; }
    bool UserJoinedClan { get; set; }
    bool UserLeftClan { get; set; }
    bool UserChangedRoleCheckbox { get; set; }
    bool LeaderChanged { get; set; }
    bool ClanChatMessageReceived { get; set; }

    /// <summary>Only those who decide hear of applicants.</summary>
    void SetJoinClanRequestReceivedActive(bool isActive);
}

/// <summary>What the player wants to be told about the clan.</summary>
public sealed class ClanNotificationSettingsView : ClanWindow, IClanNotificationSettingsView
{
    [Specify("SafeArea/Content/SaveButton")] private readonly UIButtonAdv _saveButton = null!;
    [Specify("SafeArea/Content/SendNotificationsWhenLabel")] private readonly Label _sendNotificationsWhenLabel = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes")] private readonly Table _checkboxesTable = null!;
    /// <summary>
    /// The same scene path is bound twice: here as the object that is shown or hidden with its
    /// whole row, and below as the toggle that holds the value.
    /// </summary>
    [Specify("SafeArea/Content/Ground/Checkboxes/1.JoinClanRequestReceived")] private readonly SceneObject _joinClanRequestReceivedRoot = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes/1.JoinClanRequestReceived")] private readonly Toggle _joinClanRequestReceived = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes/2.UserJoinedClan")] private readonly Toggle _userJoinedClan = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes/3.UserLeftClan")] private readonly Toggle _userLeftClan = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes/4.UserChangedRole")] private readonly Toggle _userChangedRole = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes/5.LeaderChanged")] private readonly Toggle _leaderChanged = null!;
    [Specify("SafeArea/Content/Ground/Checkboxes/6.ClanChatMessageReceived")] private readonly Toggle _clanChatMessageReceived = null!;

    public ClanNotificationSettingsView([Resource("View/Clans/ClanNotificationSettings", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService) => _saveButton.Clicked += () => SaveClicked?.Invoke();

    public event Action? SaveClicked;

    /// <summary>
    /// Each of these six properties passes straight through to its toggle, so a value read here is
    /// what the player sees at that moment, saved or not.
    /// </summary>
    public bool JoinClanRequestReceived { get => _joinClanRequestReceived.Value; set => _joinClanRequestReceived.Value = value; }
    public bool UserJoinedClan { get => _userJoinedClan.Value; set => _userJoinedClan.Value = value; }
    public bool UserLeftClan { get => _userLeftClan.Value; set => _userLeftClan.Value = value; }
    public bool UserChangedRoleCheckbox { get => _userChangedRole.Value; set => _userChangedRole.Value = value; }
    public bool LeaderChanged { get => _leaderChanged.Value; set => _leaderChanged.Value = value; }
    public bool ClanChatMessageReceived { get => _clanChatMessageReceived.Value; set => _clanChatMessageReceived.Value = value; }

    public void SetJoinClanRequestReceivedActive(bool isActive)
    {
        _joinClanRequestReceivedRoot.SetActive(isActive);
        // Asks the table to lay out its rows again, since a row has just appeared or gone;
        // otherwise the others would keep their old places.
        _checkboxesTable.RepositionNow = true;
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.ClanNotificationSettingsWindowName;
        _sendNotificationsWhenLabel.Text = LangResources.Clans.SendNotificationWhenLabel;
        _saveButton.Text = LangResources.Clans.SaveButton;
        // The captions belong to labels inside the toggles rather than to fields of this class,
        // hence the helper. A new checkbox needs its own line here to be translated.
        Write(_joinClanRequestReceived, LangResources.Clans.JoinClanRequestReceivedCheckbox);
        Write(_userJoinedClan, LangResources.Clans.UserJoinedClanCheckbox);
        Write(_userLeftClan, LangResources.Clans.UserLeftClanCheckbox);
        Write(_userChangedRole, LangResources.Clans.ClanMemberChangedRoleCheckbox);
        Write(_leaderChanged, LangResources.Clans.LeaderChangedCheckbox);
        Write(_clanChatMessageReceived, LangResources.Clans.ClanChatMessageReceivedCheckbox);
    }

    /// <summary>
    /// Finds the label among the children of the toggle. Each checkbox must have one: the
    /// null-forgiving mark does not guard against a missing label, and writing its text would then
    /// throw.
    /// </summary>
    private static void Write(Toggle toggle, string text) => toggle.SceneObject.GetComponentInChildren<Label>(true)!.Text = text;
}
