/*
 * Fills the game's shared dialogs with sample texts and flags, so that each can be looked at
 * without the flow that normally opens it. A page method hands Windows.Show the stage and a
 * callback, and the callback sets up the view it is given; a few pages also name the template to
 * load. The pages can be shown in any order, but the terms page writes static settings of the game
 * that stay changed after it.
 */
using Voxmoor.Enums;
using Voxmoor.Model.Core.Sales;
using Voxmoor.View.Friendship;
using Voxmoor.View.Shared.SpinnerView;
using Voxmoor.View.Shared.Windows.DialogWindow;
using Voxmoor.View.Shared.Windows.InputWindow;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;
using Voxmoor.View.Shared.Windows.NameTagInputWindow;
using Voxmoor.View.Store.BuyStoreItemWindow;

namespace Showcase.Pages;

internal static class DialogPages
{
    /// <summary>
    /// Has a text as the first argument and true as the seventh; Untitled covers the opposite case
    /// of both.
    /// </summary>
    [ShowcasePage("dialog-input")]
    public static void Input(Stage stage) => Windows.Show<InputDialog>(stage, view =>
        view.SetParameters(
            LangResources.Windows.RenameHomePoint,
            LangResources.MainMenu.EnterNicknameMessage,
            LangResources.MainMenu.EnterNicknameLabel,
            null,
            null,
            20,
            true,
            true));

    /// <summary>
    /// The same dialog with null as the first argument and the long terms text as the message, so
    /// the layout is seen with a part missing and another part grown.
    /// </summary>
    [ShowcasePage("dialog-input-untitled")]
    public static void Untitled(Stage stage) => Windows.Show<InputDialog>(stage, view =>
        view.SetParameters(null, LangResources.Windows.TermsOfServiceDescription, LangResources.MainMenu.EnterNicknameLabel, null, null, 20, false, true));

    /// <summary>
    /// The template path is given here because this dialog type does not rely on the default of
    /// Windows.Show; ShortDescription must name the same path.
    /// </summary>
    [ShowcasePage("dialog-description")]
    public static void Description(Stage stage) => Windows.Show<InputWithDescriptionDialog>(stage, view =>
        view.SetParameters(LangResources.Windows.ChangeNicknameButton, "", LangResources.Windows.TermsOfServiceDescription, "OK", null, 16,
            Money.Gems(25), false),
        "View/Shared/Windows/InputWindowWithDescription");

    /// <summary>
    /// Leaves the description, the button text and the price null, so together with Description it
    /// covers the dialog with and without its optional parts.
    /// </summary>
    [ShowcasePage("dialog-description-short")]
    public static void ShortDescription(Stage stage) => Windows.Show<InputWithDescriptionDialog>(stage, view =>
        view.SetParameters(LangResources.Windows.ChangeNicknameButton, "", null, null, null, 16, null, false),
        "View/Shared/Windows/InputWindowWithDescription");

    [ShowcasePage("dialog-name-tag")]
    public static void NameTag(Stage stage) => Windows.Show<NameTagInputDialog>(stage, view =>
    {
        view.SetParameters(LangResources.Windows.RenameHomePoint, LangResources.MainMenu.EnterNicknameMessage, "...", null, null, 20, true, true);
        // The picture is generated, so the page depends on no item texture of the game.
        view.SetItemTexture(Interface.Checker(), GameEngine.Maths.Rect.Unit);
    });

    /// <summary>
    /// At 129 characters this fills the request text with several lines. A much shorter text would
    /// no longer show how the checkboxes sit below a long message.
    /// </summary>
    private const string LongestMessage =
        "Hello, it's Anna from school! Do you want to build a house by the river with me? Bring wood and a good mood, I have the tools :-)";

    /// <summary>
    /// Each flag stands before the label it belongs to. They differ, true for editing and false for
    /// teleporting, so a mix-up of the two boxes would be visible.
    /// </summary>
    [ShowcasePage("dialog-checkboxes")]
    public static void Checkboxes(Stage stage) => Windows.Show<TwoCheckboxDialog>(stage, view =>
        view.SetParameters(string.Format(LangResources.Friendship.FriendshipRequestWithMessageReceivedPermissions, "Willowbrook", LongestMessage),
            LangResources.Friendship.FriendshipRequest,
            LangResources.Windows.Accept,
            LangResources.Windows.Decline,
            true,
            LangResources.Friendship.AllowEditPermission,
            false,
            LangResources.Friendship.AllowTeleportPermission));

    /// <summary>
    /// Here the text is the second argument and the first is null, unlike in Checkboxes. The format
    /// gets just the name, as the message is still to be typed.
    /// </summary>
    [ShowcasePage("dialog-checkboxes-input")]
    public static void CheckboxesInput(Stage stage) => Windows.Show<TwoCheckboxInputDialog>(stage, view =>
        view.SetParameters(null, string.Format(LangResources.Friendship.FriendshipRequestSendPermissions, "Willowbrook"),
            LangResources.Windows.Send, LangResources.Windows.Cancel, true, LangResources.Friendship.AllowEditPermission, true,
            LangResources.Friendship.AllowTeleportPermission,
            100, LangResources.Friendship.EnterMessage));

    [ShowcasePage("dialog-terms")]
    public static void Terms(Stage stage)
    {
        // Set before Show, so the dialog finds both addresses when it is built.
        Voxmoor.Config.DeploymentSettings.PrivacyPolicyPage = Voxmoor.Config.DeploymentSettings.TermsOfServicePage = "https://localhost/";
        Windows.Show<TermsOfServiceFancyDialog>(stage, view =>
            view.SetParameters("", LangResources.Windows.TermsOfServiceDescription, LangResources.Windows.Accept, LangResources.MainMenu.Quit));
    }

    [ShowcasePage("dialog-video")]
    public static void Video(Stage stage) => Windows.Show<RewardedVideoDialog>(stage, view => view.SetParameters("100"),
        "View/Store/RewardedVideoStoreItemWindow");

    [ShowcasePage("dialog-form")]
    public static void Form(Stage stage) => Windows.Show<MultipleInputDialog>(stage, view =>
    {
        view.SetParameters(
            LangResources.MainMenu.EmailRegistration,
            LangResources.MainMenu.EnterEmailLabel,
            LangResources.MainMenu.EnterEmailMessage,
            null,
            null,
            0,
            false,
            true);
        // SetParameters takes texts for one field only; the other fields are reached through
        // SecondInput and ThirdInput below.
        view.SetConfiguration(MultipleInputDialog.Configuration.Default);
        view.SecondInput.MessageLabel!.Text = LangResources.MainMenu.ConfirmEmailLabel;
        view.ThirdInput.MessageLabel!.Text = LangResources.MainMenu.EnterNicknameLabel;
        view.ThirdInput.ValidationFrameSprite!.Enabled = true;
    });

    [ShowcasePage("dialog-login")]
    public static void Login(Stage stage) => Windows.Show<MultipleInputDialog>(stage, view =>
    {
        view.SetParameters(LangResources.Messages.Login, LangResources.MainMenu.EnterEmailLabel, LangResources.MainMenu.EnterEmailMessage, null,
            null, 0, false, true);
        // The flags are combined with a bitwise or. The third input is not among them, so its
        // label is left alone here.
        view.SetConfiguration(MultipleInputDialog.Configuration.SecondInput | MultipleInputDialog.Configuration.NeutralButton);
        view.SecondInput.MessageLabel!.Text = LangResources.MainMenu.EnterPasswordLabel;
        view.NeutralButton.Text = LangResources.MainMenu.RegistrationButton;
        // A filled first field next to an empty second one shows both states in one picture.
        view.FirstInput.Value = "player@example.org";
    });

    [ShowcasePage("spinner")]
    public static void Spinner(Stage stage) => Windows.Show<SpinnerView>(stage, view =>
        view.SetParameters(LangResources.Common.Teleportation, 0, LangResources.Common.QuitToTitle, 0, false));
}
