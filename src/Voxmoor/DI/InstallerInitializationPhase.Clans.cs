/*
 * Registers the clan windows in the container: first the controllers, then their views, then the
 * lists, rows and row factories. Nothing is built here; a binding only decides what a later
 * request receives. Single gives all requesters one shared instance, Transient a new one per
 * request, so changing one into the other changes who shares state.
 */
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Clans.ClanChat;
using Voxmoor.Controller.Clans.IconEditor;
using Voxmoor.Controller.Clans.NotificationSettings;
using Voxmoor.View.Clans;
using Voxmoor.View.Clans.ClanChat;
using Voxmoor.View.Clans.IconEditor;
using Voxmoor.View.Clans.NotificationSettings;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>The windows around clans, which stay from the first use to the end.</summary>
    private void BindClans()
    {
        // ResumePhases loads this contract while the logo is still there, so the binding must be
        // registered before that phase runs.
        Single<IClanManager, ClanManager>();
        Single<ClansRatingController>();
        // Forwards the interface to the class bound just above, so that asking for either gives
        // the same controller. A second Single for the interface would risk two controllers with
        // separate state.
        Phase(static container => container.Bind<IClansRatingController>().ToContract<ClansRatingController>());
        Single<IClanInfoController, ClanInfoController>();
        Single<IRequestToJoinClanController, RequestToJoinClanController>();
        Single<CreateClanController>();
        Single<IEditClanController, EditClanController>();
        Single<IUpgradeClanController, UpgradeClanController>();
        Single<MyClanController>();
        Single<ClanSettingsController>();
        Single<ClanApplicantsController>();
        Single<ClanNotificationSettingsController>();
        Single<ClanIconEditorController>();
        Single<ClanChatController>();

        Single<IClansRatingView, ClansRatingView>();
        Single<IClanInfoWindowView, ClanInfoView>();
        Single<IRequestToJoinClanView, RequestToJoinClanView>();
        // One for founding, one for changing.
        Transient<ICreateClanView, CreateClanView>();
        Single<IUpgradeClanDialog, UpgradeClanDialog>();
        Single<IMyClanView, MyClanView>();
        Single<IClanSettingsView, ClanSettingsView>();
        Single<IClanApplicantsView, ClanApplicantsView>();
        Single<IClanNotificationSettingsView, ClanNotificationSettingsView>();
        Single<IClanIconEditorView, ClanIconEditorView>();
        Single<IClanChatView, ClanChatView>();

        // Lists and rows hold the content of one place on the screen, so each request gets its
        // own.
        Transient<IClansRatingItemsList, ClansRatingItemsList>();
        Transient<IClanMembersItemsList, ClanMembersItemsList>();
        Transient<IClanApplicantItemsList, ClanApplicantItemsList>();
        Transient<IClanChatItemsList, ClanChatItemsList>();
        Transient<IClansRatingListItem, ClansRatingListItem>();
        Transient<IMyClanMemberListItem, MyClanMemberListItem>();
        Transient<IClanApplicantListItem, ClanApplicantListItem>();
        Transient<IUserStatsListItem, UserStatsListItem>();
        // Shared by their users, unlike the rows above, so nothing that belongs to one list may be
        // kept in them.
        Single<IClansRatingWindowListItemFactory, ClansRatingWindowListItemFactory>();
        Single<IMyClanListItemFactory, MyClanListItemFactory>();
        Single<IClanApplicantListItemFactory, ClanApplicantListItemFactory>();
        // Several lists have such rows at once.
        Transient<IUserStatsListItemFactory, UserStatsListItemFactory>();
    }
}
