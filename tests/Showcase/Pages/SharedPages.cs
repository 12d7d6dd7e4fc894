/*
 * Shows shared dialogs, popups and the way point list, each filled with sample data. Simple
 * dialogs go through Windows.Show, which takes an action to fill the view. Pages that need
 * bindings of their own call Windows.Prepare for a container, add the bindings, and only then
 * create the view, since its dependencies come from that container. The popup pages differ just in
 * their signal and share ShowPopup.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Module;
using Voxmoor.Enums;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Module.Popup.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tools.Map;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.Windows.DialogWindow;
using Voxmoor.View.Shared.Windows.HomePointWindow;
using Voxmoor.View.Shared.Windows.RateUsWindowView;
using Voxmoor.View.Shared.Windows.ReportProblemView;
using Voxmoor.View.Shared.Windows.ReportWindow;
using Voxmoor.View.Shared.Windows.WayPointWindow;

namespace Showcase.Pages;

internal static class SharedPages
{
    /// <summary>
    /// The text is set after Initialize and before SetModel, so the dialog receives a model that is
    /// already complete.
    /// </summary>
    [ShowcasePage("dialog-way-point")]
    public static void WayPoint(Stage stage) => Windows.Show<WayPointEditDialog>(stage, view =>
    {
        var model = new WayPointEditViewModel { Color = new GameEngine.Maths.Color(0.9f, 0.6f, 0.2f) };
        model.Initialize(LangResources.Windows.EditWayPoint, new Vector3i(-130, 70, 15), 20);
        model.InputText = "Willow mill";
        view.SetModel(model);
    });

    [ShowcasePage("dialog-report")]
    public static void Report(Stage stage)
    {
        // The container is prepared by hand because the drop-down item must be bound before the
        // dialog is created.
        var container = Windows.Prepare(stage);
        container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        var view = container.Instantiate<ReportAbuseDialog>();
        view.SetParameters(true, LangResources.Messages.Attention);
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        // Opens the list so that its entries can be seen. This works on the live view, so it comes
        // after Show, and First throws if no button is named "DropDown".
        view.RootSceneObject.GetComponentsInChildren<Voxmoor.Tools.UiExtensions.UIButtonAdv>().First(b => b.Name == "DropDown").SimulateClick();
    }

    [ShowcasePage("dialog-problem")]
    public static void Problem(Stage stage) => Windows.Show<ReportProblemDialog>(stage, view =>
        view.SetParameters(
            LangResources.Messages.Attention,
            LangResources.Messages.ConfirmProblemReport,
            LangResources.MainMenu.EnterEmailLabel,
            "",
            null,
            null));

    [ShowcasePage("dialog-thanks")]
    public static void Thanks(Stage stage) => Windows.Show<ThanksAfterReviewDialog>(stage, view => view.SetParameters("", LangResources.MainMenu.RateThanks));

    /// <summary>
    /// Nothing has to be filled in, so the action is empty, but the path of the layout is passed
    /// explicitly.
    /// </summary>
    [ShowcasePage("dialog-rate")]
    public static void Rate(Stage stage) => Windows.Show<RateUsDialog>(stage, _ => { }, "View/Shared/Windows/RateUsWindow");

    [ShowcasePage("popup")]
    public static void Popup(Stage stage) => ShowPopup(stage, new ShowPopupSignal(
        LangResources.Messages.ChunkExpirationNotification, LangResources.Common.Yes, LangResources.Common.No, iconPath: "Store/CoinIcon"));

    /// <summary>
    /// Only a message is given, without button texts or an icon, to show the popup at its barest.
    /// </summary>
    [ShowcasePage("popup-plain")]
    public static void PlainPopup(Stage stage) => ShowPopup(stage, new ShowPopupSignal(LangResources.Messages.CopyDeviceIdMessage));

    [ShowcasePage("popup-like")]
    public static void LikePopup(Stage stage) => ShowPopup(stage, new ShowPopupSignal("Like?", "Like", "Dislike", displayTime: 0));

    /// <summary>
    /// Ties the generic points window to way points and names the layout it is built from. It
    /// exists for the Points page, which creates it through the container so that both constructor
    /// arguments are injected.
    /// </summary>
    private sealed class SamplePoints([Resource("View/Shared/Windows/WayPointsWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService language)
        : PointsWindowView<WayPointItemsList, WayPointListItem, WayPoint>(obj, language)
    {
        /// <summary>
        /// Goes with the price of 50 coins that Points sets on the view.
        /// </summary>
        protected override bool PriceAvailable => true;

        /// <summary>
        /// The base runs first, so the title set here is the one that remains.
        /// </summary>
        protected override void UpdateLocalization()
        {
            base.UpdateLocalization();
            Label.Text = LangResources.Messages.WayPoints;
        }
    }

    [ShowcasePage("points")]
    public static void Points(Stage stage)
    {
        stage.Frames = 20;
        var container = Windows.Prepare(stage);
        // Both bindings must precede the creation of the window. The factory is one shared object,
        // while list items are not bound as Single, since the list needs many of them.
        container.Bind<Voxmoor.View.Factory.WayPointListItemFactory.WayPointListItemFactory>().Single();
        container.Bind<WayPointListItem>();
        var view = container.Instantiate<SamplePoints>();
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        {
            // Forty points, more than a few screens' worth of variety: every third is a mill,
            // every second is enabled. Colour parts wrap at 256, so i = 5 gives 350, 640 and 230,
            // which become 94, 128 and 230. The ids are not set here, and ToDictionary throws on a
            // duplicate, so each new WayPoint must bring its own.
            var points = Enumerable.Range(0, 40).Select(i => new WayPoint
            {
                Name = i % 3 == 0 ? $"Willow mill {i}" : $"Mine {i}",
                Enabled = i % 2 == 0,
                Color = GameEngine.Maths.Color.FromBytes((byte)(i * 70), (byte)(i * 110 + 90), (byte)(i * 40 + 30)),
                Position = new pBlockPosition { ChunkPosition = new pChunkPosition { X = i, Z = -i }, BlockIndex = 1000 + i * 7 },
            }).ToDictionary(p => p.Id);
            var model = new PointsWindowItemsListViewModel<WayPoint>();
            // The points go in before one of them is selected, and the model is complete before
            // the view gets it.
            model.Initialize(points);
            model.SelectedPoint = points.Values.ElementAt(2);
            view.SetModel(model);
            view.SetPrice(Money.Coins(50));
            // Refreshes the list in a later step, when the model and the price are already in
            // place.
            stage.Later(() => view.Refresh(true));
        }
    }

    /// <summary>
    /// Binds the popup's template, view and controller in one container, so the controller finds
    /// the view there. The signal is not published: its model is passed straight to the controller.
    /// </summary>
    private static void ShowPopup(Stage stage, ShowPopupSignal signal)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 60;
        Windows.BindTemplate(container, "View/Shared/Popup");
        container.BindSelfAndInterfaces<PopupView>().Single();
        container.BindSelfAndInterfaces<PopupController>().Single();
        container.Resolve<PopupController>().ShowPopup(signal.Model);
    }
}
