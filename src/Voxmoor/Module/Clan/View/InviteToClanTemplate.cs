/*
 * Holds the widgets of the clan invitation dialog and gives the fixed ones their texts in the
 * current language. The rows, the clan size and the switching between friends and search are left
 * to the code that uses the template.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Clan.View;

public sealed class InviteToClanTemplate : BaseDialogTemplate
{
    public Label WindowLabel { get; set; } = null!;
    public UIButtonAdv SendButton { get; set; } = null!;
    public Label ClanSizeLabel { get; set; } = null!;
    public ScrollView ScrollView { get; set; } = null!;
    public Table FriendList { get; set; } = null!;
    public UIButtonAdv SearchToggleButton { get; set; } = null!;
    public UIButtonAdv FriendsToggleButton { get; set; } = null!;
    public UIInputAdvanced SearchInput { get; set; } = null!;
    public SceneObject FriendsFooter { get; set; } = null!;
    public SceneObject SearchFooter { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;

    /// <summary>
    /// ClanSizeLabel is not set here, so whoever fills it has to renew its text when the language
    /// changes.
    /// </summary>
    protected override void UpdateLocalization()
    {
        SearchInput.SetDefaultText(LangResources.Friendship.EnterNickname);
        WindowLabel.Text = LangResources.Clans.InviteFriendsToClanWindow;
        SearchToggleButton.Text = LangResources.Friendship.Search;
        FriendsToggleButton.Text = LangResources.Friendship.Friends;
        SendButton.Text = LangResources.Clans.SendButton;
        base.UpdateLocalization();
    }
}
