/*
 * Fills a row's template from a User with skin, nickname and status mark, and switches the row's
 * selected state.
 */
using Voxmoor.Model.Core;

namespace Voxmoor.View.UserViews;

/// <summary>Shows who another player is and whether they are there.</summary>
public class UserListItemView<T>(T template) : UIListItemView<T, User>(template) where T : UserListItemTemplate
{
    private static readonly Color Online = new(0, 1, 0);
    private static readonly Color Away = new(1, 235 / 255f, 4 / 255f);
    private static readonly Color Offline = new(0.5f, 0.5f, 0.5f);

    public override void Show(string name, User model)
    {
        base.Show(name, model);
        Template.Skin.SpriteName = PlayerSkins.Get(model.SkinId).SpriteName;
        Template.Nickname.Text = model.Nickname;
        // Online wins over away. The third colour is visible only for a user who is none of
        // online, away and IsOffline, as the next line hides the mark of offline users.
        Template.OnlineStatus.Color = model.IsOnline ? Online : model.IsAway ? Away : Offline;
        Template.OnlineStatus.SceneObject.SetActive(model is { HasOnlineStatus: true, IsOffline: false });
    }

    public override void Hide()
    {
        base.Hide();
        // The list gives hidden rows to other models, so a selection left on would appear on the
        // next user.
        Deselect();
    }

    public virtual void Select() => Template.SelectButton.SetSelectedState(true);

    public virtual void Deselect() => Template.SelectButton.SetSelectedState(false);
}
