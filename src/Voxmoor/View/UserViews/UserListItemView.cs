using Voxmoor.Model.Core;

namespace Voxmoor.View.UserViews;

/// <summary>Shows who another player is and whether they are there.</summary>
public class UserListItemView<T>(T template) : UIListItemView<T, User>(template) where T : UserListItemTemplate
{
    private static readonly Color Online = new(0, 1, 0);
    private static readonly Color Away = new(1, 235 / 255f, 4 / 255f);
    private static readonly Color Offline = new(0.5f, 0.5f, 0.5f);

    private readonly Color _hoverColor = template.SelectButton.HoverColor;

    public override void Show(string name, User model)
    {
        base.Show(name, model);
        Template.Skin.SpriteName = PlayerSkins.Get(model.SkinId).SpriteName;
        Template.Nickname.Text = model.Nickname;
        Template.OnlineStatus.Color = model.IsOnline ? Online : model.IsAway ? Away : Offline;
        Template.OnlineStatus.SceneObject.SetActive(model is { HasOnlineStatus: true, IsOffline: false });
    }

    public override void Hide()
    {
        base.Hide();
        Deselect();
    }

    public virtual void Select() => SetSelected(true);

    public virtual void Deselect() => SetSelected(false);

    /// <summary>The pointer still lies on the row that it has just selected: the new colour has to show all the same.</summary>
    private void SetSelected(bool isSelected)
    {
        Template.SelectButton.HoverColor = isSelected ? Template.SelectButton.SelectedColor : _hoverColor;
        // Last: the button fades to its present colour at once.
        Template.SelectButton.SetSelectedState(isSelected);
    }
}
