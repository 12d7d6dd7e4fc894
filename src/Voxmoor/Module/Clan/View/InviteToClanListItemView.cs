/*
 * Adds a mark to a user row so that the player can pick whom to invite. The mark's sprite is the
 * selection itself: Mark flips it, IsSelected reads it, and Show clears it, so a row shown again
 * starts unselected.
 */
using Voxmoor.Model.Core;
using Voxmoor.Service.Clans;
using Voxmoor.View.UserViews;

namespace Voxmoor.Module.Clan.View;

/// <summary>Somebody who can be invited, with a mark.</summary>
public sealed class InviteToClanListItemView : UserListItemView<UserListItemTemplate>
{
    private readonly InviteToClanController _controller;

    public InviteToClanListItemView(UserListItemTemplate template, InviteToClanController controller) : base(template)
    {
        _controller = controller;
        template.MarkUser.Clicked += Mark;
        template.SelectButton.Clicked += Mark;
    }

    public bool IsSelected() => Template.MarkUserSprite.Enabled;

    public override void Show(string name, User model)
    {
        base.Show(name, model);
        Template.MarkUserSprite.Enabled = false;
        Template.MarkUser.Enabled = true;
    }

    private void Mark()
    {
        Template.MarkUserSprite.Enabled = !Template.MarkUserSprite.Enabled;
        // This runs for marking and unmarking alike. The callback lets the controller take the
        // mark away again without knowing the template.
        _controller.OnMarkUserClicked(() => Template.MarkUserSprite.Enabled = false);
    }
}
