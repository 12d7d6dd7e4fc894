/*
 * Holds the two kinds of rows in the friend list, one for friends and requests and one for search
 * results. Both use the same template, so each has to switch off the buttons that belong to the
 * other. A friend's row derives its buttons from the friend's state, from its own selection and
 * from whether the view shows chat or settings. Clicks go to the controller, after which the row
 * works its buttons out again where the click may have changed them.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core;
using Voxmoor.Module.Friendship.Controller;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;
using Voxmoor.View.UserViews;

namespace Voxmoor.Module.Friendship.View;

public sealed class FriendListItemTemplate : UserListItemTemplate
{
    public Sprite UnreadMessagesIcon { get; set; } = null!;
    public UIButtonAdv FriendshipRequestButton { get; set; } = null!;
    public UIButtonAdv FriendshipReplyButton { get; set; } = null!;
    public UIButtonAdv ChatButton { get; set; } = null!;
    public UIButtonAdv SettingsButton { get; set; } = null!;
    public UIButtonAdv QuestionMarkButton { get; set; } = null!;
}

public interface IFriendViewListItem
{
    GameEngine.Scene.Transform Transform { get; }

    void Select();

    void Deselect();
}

/// <summary>A friend, or somebody who would like to be one, with the one thing that can be done next.</summary>
public sealed class FriendListItemView : UserListItemView<FriendListItemTemplate>, IUIListItemView<IFriend>, IFriendViewListItem
{
    private readonly IFriendshipController _controller;
    private readonly IFriendshipView _view;

    public FriendListItemView(FriendListItemTemplate template, IFriendshipController controller, IFriendshipView view) : base(template)
    {
        (_controller, _view) = (controller, view);
        // The handlers read Friend at the time of the click, so a row shown again for another
        // friend acts on the new one. They rely on a friend being shown.
        template.SelectButton.Clicked += () => _controller.OnSelectClicked(Friend!.Id);
        template.FriendshipReplyButton.Clicked += () => _controller.OnFriendshipReplyClicked(Friend!);
        template.ChatButton.Clicked += () => Switch(_controller.OnShowChatWidgetClicked);
        template.SettingsButton.Clicked += () => Switch(_controller.OnShowSettingsWidgetClicked);
        template.QuestionMarkButton.Clicked += AnswerQuestion;
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform);
    }

    /// <summary>None while hidden.</summary>
    public IFriend? Friend { get; private set; }

    public void Show(string name, IFriend model)
    {
        // Picks the base method that takes a User. Friend must be set before UpdateButtons, which
        // does nothing without one.
        Show(name, model.User);
        Friend = model;
        UpdateButtons();
    }

    public override void Hide()
    {
        base.Hide();
        Friend = null;
        // Has to happen here, since UpdateButtons returns at once when Friend is null and would
        // leave both buttons as they were.
        Template.SettingsButton.Enabled = Template.ChatButton.Enabled = false;
    }

    public override void Select()
    {
        base.Select();
        UpdateButtons();
    }

    public override void Deselect()
    {
        base.Deselect();
        UpdateButtons();
    }

    /// <summary>
    /// Must be called after a change of selection, of the friend, or of the open side of the view;
    /// nothing here watches for them.
    /// </summary>
    public void UpdateButtons()
    {
        if (Friend is not { } friend)
            return;
        var isApproved = friend.IsApproved();
        // A pending question takes the place of the chat and settings buttons until it is
        // answered.
        var asks = isApproved && (friend.InvitesToPlay || friend.RequestsPermissions);
        // For a selected, approved friend with nothing to answer, the button leads to the side
        // that isn't open: settings while the chat shows, chat while the settings show.
        var offersSwitch = Template.SelectButton.IsSelected && !asks && isApproved;
        // Belongs to search results, which use the same template.
        Template.FriendshipRequestButton.Enabled = false;
        Template.FriendshipReplyButton.Enabled = !isApproved;
        ((Button)Template.SelectButton).Enabled = isApproved;
        Template.QuestionMarkButton.Enabled = asks;
        Template.UnreadMessagesIcon.Enabled = friend.HasUnread;
        Template.SettingsButton.Enabled = offersSwitch && _view.IsChatWidgetVisible;
        Template.ChatButton.Enabled = offersSwitch && !_view.IsChatWidgetVisible;
    }

    private void Switch(Action show)
    {
        // The side must change first, because UpdateButtons reads IsChatWidgetVisible to choose
        // the button for the way back.
        show();
        UpdateButtons();
    }

    /// <summary>Permissions come before an invitation.</summary>
    private void AnswerQuestion()
    {
        // Kept in a local, since Friend turns null if the row gets hidden while the selection is
        // handled.
        var friend = Friend!;
        _controller.OnSelectClicked(friend.Id);
        UpdateButtons();
        // If both are pending, one click opens the permissions alone. The question mark stays for
        // the invitation as long as InvitesToPlay is set.
        if (friend.RequestsPermissions)
            _controller.OnReviewRequestedPermissionsClicked(friend);
        else if (friend.InvitesToPlay)
            _controller.OnReviewInvitationToPlayClicked(friend);
    }
}

/// <summary>A player who was found, and can be asked.</summary>
public sealed class FriendSearchResultListItemView : UserListItemView<FriendListItemTemplate>
{
    public FriendSearchResultListItemView(FriendListItemTemplate template, IFriendshipController controller) : base(template) =>
        template.FriendshipRequestButton.Clicked += () => controller.OnFriendshipRequestClicked(Model!);

    public override void Show(string name, User model)
    {
        base.Show(name, model);
        // Sets all five action buttons and the unread icon, as nothing later corrects them: this
        // row has no UpdateButtons.
        Template.FriendshipRequestButton.Enabled = true;
        Template.UnreadMessagesIcon.Enabled = false;
        foreach (var button in new[] { Template.FriendshipReplyButton, Template.ChatButton, Template.QuestionMarkButton, Template.SettingsButton })
            button.Enabled = false;
    }
}
