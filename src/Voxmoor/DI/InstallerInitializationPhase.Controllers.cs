using Voxmoor.Controller;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Friendship;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Map;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Network;
using Voxmoor.Controller.ProgressBar;
using Voxmoor.Controller.SFX;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Service.Network;
using Voxmoor.View.Shared.Windows.InputWindow;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Who drives the windows, the HUD, the sky and the games.</summary>
    private void BindControllers()
    {
        Single<IAccountController, AccountController>();
        Single<IMainMenuController, MainMenuController>();
        Single<IProgressBarController, ProgressBarController>();
        Transient<IInputDialogController, InputDialogController<IInputDialog>>();
        Transient<IInputDialog, InputDialog>();
        Transient<IInputWithDescriptionDialogController, InputWithDescriptionDialogController>();
        Transient<IInputWithDescriptionDialog, InputWithDescriptionDialog>();
        Template<InputWithDescriptionTemplate>("View/Shared/Windows/InputWindowWithDescription", "InputWithDescriptionWindow", "UIRoot");
        Single<ITermsOfServiceFancyDialogController, TermsOfServiceFancyDialogController>();
        Single<IMultipleInputDialogController, MultipleInputDialogController<IMultipleInputDialog>>();
        Single<IFriendshipTwoCheckboxDialogController, FriendshipFriendshipTwoCheckboxDialogController>();
        Single<ITwoCheckboxInputDialogController, TwoCheckboxInputDialogController>();
        Single<IPingController, PingController>();
        Single<IConnectionService, ConnectionService>();
        Single<IConnectionManager, ConnectionManager>();
        Single<IMapController, MapController>();
        Transient<ITimeController, TimeController>();
        Single<IChunkletsController, ChunkletsController>();
        Single<ISkyCameraController, SkyCameraController>();
        Single<IApplicationManager, ApplicationManager>();
        Single<IViewControllerManager, ViewControllerManager>();
        Single<IGameInitializerFactory, GameInitializerFactory>();
    }
}
