/*
 * Registers the windows reached from the menus: options, online help, reports, rating, name tags,
 * way points, daily bonus, owned rooms and the choice of a server. Windows and their controllers
 * are Single, so opening one again meets the same object. Rows of lists, their factories and the
 * list model are Transient, because several lists can be filled side by side.
 */
using Voxmoor.Controller.OnlineHelp;
using Voxmoor.Controller.OwnedRooms;
using Voxmoor.Controller.Shared.Windows.DailyBonusWindow;
using Voxmoor.Controller.Shared.Windows.NameTagInputWindow;
using Voxmoor.Controller.Shared.Windows.RateUsWindow;
using Voxmoor.Controller.Shared.Windows.ReportProblemWindow;
using Voxmoor.Controller.Shared.Windows.ReportWindow;
using Voxmoor.Controller.Shared.Windows.WayPointsWindow;
using Voxmoor.Controller.Store.BuyStoreItemWindow;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.View.Factory;
using Voxmoor.View.MainMenu.OnlineHelpView;
using Voxmoor.View.OwnedRooms;
using Voxmoor.View.OwnedRooms.List;
using Voxmoor.View.SelectServer;
using Voxmoor.View.Shared.Options;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>The windows that the main menu and the game menu lead to.</summary>
    private void BindMenus()
    {
        Single<IOptionsView, OptionsView>();
        Single<IOnlineHelpView, OnlineHelpView>();
        Single<IOnlineHelpController, OnlineHelpController>();
        Single<IReportProblemDialogController, ReportProblemDialogController>();
        // A number of controllers here have no interface and are asked for by class, so renaming
        // one touches its users too.
        Single<ReportAbuseController>();
        Single<IThanksAfterReviewDialogController, ThanksAfterReviewDialogController>();
        Single<RateUsController>();
        Single<NameTagInputDialogController>();
        Single<WayPointEditController>();
        Single<RewardedVideoDialogController>();
        // The dialog that belongs to this controller, and the rows in it, are bound in BindNames.
        Single<IDailyBonusDialogController, DailyBonusDialogController>();
        Transient<ITemplateListItem, TemplateListItem>();
        Transient<IOwnedRoomsListItem, OwnedRoomsListItem>();
        Transient<IOwnedRoomsExtendedListItem, OwnedRoomsExtendedListItem>();
        // Every list has its own rows.
        Transient<ILabelListItemFactory<IOwnedRoomsListItem>, OwnedRoomsListItemsFactory>();
        // The two factories share one generic interface and differ in its type argument. A list
        // that asks for extended rows therefore gets OwnMapsListItemsFactory, and one that asks
        // for plain rows gets OwnedRoomsListItemsFactory.
        Transient<ILabelListItemFactory<IOwnedRoomsExtendedListItem>, OwnMapsListItemsFactory>();
        Transient<IOwnedRoomsItemsListViewModel, OwnedRoomListWindowViewModel>();
        Single<IOwnedRoomsView, OwnedRoomsView>();
        Single<IOwnedRoomsController, OwnedRoomsController>();
        Single<SelectServerView>();
    }
}
