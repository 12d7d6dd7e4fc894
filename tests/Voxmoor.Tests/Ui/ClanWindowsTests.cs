/*
 * Drives the clan windows for editing, rating and notification settings with real controllers and
 * views over a substituted account and clan service. The constructor gives the player a clan, the
 * leader's role and a set of notification bits, and binds what the windows need. A test then opens
 * a window through its controller, finds controls by name with `Find`, and checks the calls that
 * reach `_clans` or the state of the view.
 */
using GameEngine.Injection;
using GameEngine.Resources;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Clans.IconEditor;
using Voxmoor.Controller.Clans.NotificationSettings;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Network;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.Tools.Utils.Textures.Data;
using Voxmoor.View.Clans;
using Voxmoor.View.Clans.NotificationSettings;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.SpinnerView;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class ClanWindowsTests : InterfaceTest
{
    private readonly IAccount _account;
    private readonly IClansService _clans;

    public ClanWindowsTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        _account = Container.BindSubstitute<IAccount>();
        _account.ClanRole.Returns(ClanRole.Leader);
        // A set bit means that the notification is switched off: the bit of `ClanMateLeft` is set
        // here, and the next line reports just that one as disabled. The two must agree.
        _account.NotificationBits.Returns(1L << 14 | 1L << (int)pNotification.ClanMateLeft);
        _account.IsNotificationEnabled(default).ReturnsForAnyArgs(call => call.Arg<pNotification>() != pNotification.ClanMateLeft);
        _clans = Container.BindSubstitute<IClansService>();
        // The clan as it was before editing. The edit test compares against these values to decide
        // what has changed.
        _clans.MyClanInfo.Returns(new ClanInfo(new pClan { Id = 7, Name = "Night Owls", Tag = "OWLS", Description = "old", Language = "en" }));
        Container.BindSubstitute<ISpinnerController>();
        Container.BindSubstitute<IClanIconCreationService>();
        // Each logo request is already complete and has no texture, so no test waits for a
        // picture.
        Container.BindSubstitute<IClanLogosContainer>().ReturnsForAll(Task.FromResult(new TextureInfo(0, null)));
        Container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        Container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        Container.Bind<ISpinner>().To<Spinner>();
        // The views are single so that the one a test resolves is the one its controller drives.
        Container.Bind<ICreateClanView>().To<CreateClanView>().Single();
        Container.Bind<IClansRatingView>().To<ClansRatingView>().Single();
        Container.Bind<IClansRatingItemsList>().To<ClansRatingItemsList>();
        Container.Bind<IClansRatingListItem>().To<ClansRatingListItem>();
        Container.Bind<IClansRatingWindowListItemFactory>().To<ClansRatingWindowListItemFactory>();
        Container.Bind<IClansRatingWindowItemsListViewModel>().To<ClansRatingWindowItemsListViewModel>().Single();
        Container.Bind<IClanNotificationSettingsView>().To<ClanNotificationSettingsView>().Single();
        Container.BindSubstitute<IRedDotNotificationService>();
        Container.BindSubstitute<IProcessActionService>();
        Container.BindSubstitute<IClanInfoController>();
        Container.Bind<ClansRatingController>().Single();
        Container.Bind<CreateClanController>().Single();
        Container.Bind<EditClanController>().Single();
        Container.Bind<IEditClanController>().ToContract<EditClanController>();
        Container.Bind<ClanIconEditorController>().Single();
        Container.Bind<ClanNotificationSettingsController>().Single();
    }

    [Theory]
    [InlineData(ClanRole.Leader, true)]
    [InlineData(ClanRole.Officer, false)]
    public void OnlyWhatChangedIsSentAndOnlyByTheLeader(ClanRole role, bool isSent)
    {
        _account.ClanRole.Returns(role);
        Container.Resolve<EditClanController>().ShowMyClanInfo();
        Frame();
        // The space at the end must be trimmed before the text is compared and sent.
        Find<UIInputAdvanced>("DescriptionInput").Value = "new ";
        Find<UIButtonAdv>("PositiveButton").SimulateClick();
        // Counts calls with any content, so an extra update with other fields is caught too; the
        // exact match below would overlook it.
        _clans.ReceivedWithAnyArgs(isSent ? 1 : 0).UpdateClanSettings(null!);
        // Compared by value: only the id and the changed description are filled in, while name,
        // tag and language stay out because they are as before. An officer's click must send
        // nothing.
        _clans.Received(isSent ? 1 : 0).UpdateClanSettings(new pClan { Id = 7, Description = "new" });
    }

    [Fact]
    public void AChangedFieldIsNoLongerWrong()
    {
        Container.Resolve<EditClanController>().ShowMyClanInfo();
        // The value 7 has to mark all three fields of the loop at once.
        Container.Resolve<ICreateClanView>().HighlightErroredField((MultipleInputWindowControllerErrors)7);
        foreach (var input in new[] { "ClanNameInput", "TagInput", "DescriptionInput" }.Select(Find<UIInputAdvanced>))
        {
            // Proves that the frame was on, so that its absence two lines later is due to the new
            // text. Each field is still marked when its turn comes, which shows that a change
            // clears only its own frame.
            Assert.True(input.ValidationFrameSprite!.Enabled);
            input.Value = "new";
            Assert.False(input.ValidationFrameSprite.Enabled);
        }
    }

    /// <summary>Nothing was searched for, so the next of them is chosen.</summary>
    [Fact]
    public void AnEmptySearchKeepsTheInvitations()
    {
        var invitation = new pClan { Id = 5, Name = "Foxes", Tag = "FOXY" };
        _clans.ClanInvitations.Returns(new Dictionary<long, pClan> { [5] = invitation });
        Container.Resolve<ClansRatingController>().ShowAsReceivedInvites();
        Frame();
        // Submits the field while it is still empty. This must not switch to another list, and the
        // only invitation becomes the selected clan.
        Find<UIInputAdvanced>("SearchInput").SubmitInput();
        Assert.True(Find<UIButtonAdv>("ReceivedInvitationsButton").IsSelected);
        Assert.Same(invitation, Container.Resolve<IClansRatingWindowItemsListViewModel>().SelectedClan);
    }

    [Fact]
    public void NotificationsOfOthersStayAsTheyAre()
    {
        Container.Resolve<ClanNotificationSettingsController>().ShowView();
        var view = Container.Resolve<IClanNotificationSettingsView>();
        // Switched off by the bits set in the constructor.
        Assert.False(view.UserLeftClan);
        (view.UserLeftClan, view.LeaderChanged) = (true, false);
        Find<UIButtonAdv>("SaveButton").SimulateClick();
        // One bit goes and one comes: `ClanMateLeft` is cleared because it was switched on,
        // `ClanLeaderChanged` is set because it was switched off. Bit 14 must come back untouched,
        // so the bits have to be changed in place and not built anew from the view.
        _clans.Received(1).UpdateNotificationSettings(1L << 14 | 1L << (int)pNotification.ClanLeaderChanged);
    }

    /// <summary>
    /// Also searches inactive objects. The name must be unique among components of that type under
    /// the root, since `Single` throws on none or several.
    /// </summary>
    private T Find<T>(string name) where T : GameEngine.Scene.Component =>
        Root.SceneObject.GetComponentsInChildren<T>(true).Single(component => component.Name == name);
}
