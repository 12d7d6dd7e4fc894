/*
 * Registers the controllers and some of the dialogs and services they work with. Most are one
 * shared instance; dialogs and sky bodies that need their own state are made anew per request.
 * What depends on the kind of game is bound per GameType, in two independent groups: the
 * environment and the game process. A new GameType therefore needs an entry in both groups, or a
 * request for the absent one finds no binding here.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Entity.SFXController;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Friendship;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Map;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Network;
using Voxmoor.Controller.ProgressBar;
using Voxmoor.Controller.SFX;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Controller.Shared.SpriteDisplayer;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Service.Network;
using Voxmoor.View.Shared.Windows.InputWindow;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;
using Voxmoor.View.Store.Common;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Who drives the windows, the HUD, the sky and the games.</summary>
    private void BindControllers()
    {
        // ResumePhases loads this controller, the main menu's and IViewControllerManager while the
        // logo is still there, so what their constructors do lengthens the start.
        Single<IAccountController, AccountController>();
        Single<IMainMenuController, MainMenuController>();
        Transient<IMoreMoneyComponent, MoreMoneyComponent>();
        Single<IProgressBarController, ProgressBarController>();
        Single<IMapSceneObjectController, MapSceneObjectController>();
        // The type argument is the contract bound on the next line, so this controller works with
        // a plain input dialog. Both are transient, so two open dialogs don't share their text or
        // callbacks.
        Transient<IInputDialogController, InputDialogController<IInputDialog>>();
        Transient<IInputDialog, InputDialog>();
        Transient<IInputWithDescriptionDialogController, InputWithDescriptionDialogController>();
        Transient<IInputWithDescriptionDialog, InputWithDescriptionDialog>();
        Template<InputWithDescriptionTemplate>("View/Shared/Windows/InputWindowWithDescription", "InputWithDescriptionWindow", "UIRoot");
        Single<ITermsOfServiceFancyDialogController, TermsOfServiceFancyDialogController>();
        Single<IMultipleInputDialogController, MultipleInputDialogController<IMultipleInputDialog>>();
        Single<ISpriteDisplayerController, SpriteDisplayerController>();
        Single<IFriendshipTwoCheckboxDialogController, FriendshipFriendshipTwoCheckboxDialogController>();
        Single<ITwoCheckboxInputDialogController, TwoCheckboxInputDialogController>();
        Single<IPingController, PingController>();
        Single<IConnectionService, ConnectionService>();
        Single<IConnectionManager, ConnectionManager>();
        Single<IMapController, MapController>();
        // Only this clock is synchronised with the server, so there must be one instance.
        Single<ITimeController, TimeController>();
        Single<IChunkletsController, ChunkletsController>();
        Single<ICloudsController, CloudsController>();
        // Creative alone has its own environment; the seven other types share the survival class.
        Under<IEnvironmentController, CreativeEnvironmentController>(GameType.Creative);
        Under<IEnvironmentController, SurvivalEnvironmentController>(
            GameType.Survival, GameType.HideAndSeek, GameType.Spleef, GameType.HungerGames, GameType.TntRun, GameType.SkyWars, GameType.BossBeeQueen);
        // Tied to SurvivalEnvironmentController by the type argument, so the creative environment
        // gets no sky object from this line.
        TemplateObject<SurvivalEnvironmentController>("Environment/Sky", "Sky", "ActiveSceneObject", cached: true);
        // Sun, stars and moon are new for each request, so two environments don't move the same
        // ones, while the sky camera below is shared.
        Transient<ISunController, SunController>();
        Transient<IStarsController, StarsController>();
        Transient<IMoonController, MoonController>();
        Single<ISkyCameraController, SkyCameraController>();
        Single<IApplicationManager, ApplicationManager>();
        Single<IViewControllerManager, ViewControllerManager>();
        Single<IGameInitializerFactory, GameInitializerFactory>();
        // Bound only by GameType, so a request must name one. The split differs from the
        // environment's: Spleef, HideAndSeek and TntRun pair the survival environment with the
        // mini-game process, whereas HungerGames, SkyWars and BossBeeQueen use the survival class
        // for both.
        Named<IGameProcessController, CreativeGameProcessController>(GameType.Creative);
        Named<IGameProcessController, SurvivalGameProcessController>(GameType.Survival);
        Named<IGameProcessController, MiniGameProcessController>(GameType.HideAndSeek);
        Named<IGameProcessController, MiniGameProcessController>(GameType.Spleef);
        Named<IGameProcessController, SurvivalGameProcessController>(GameType.HungerGames);
        Named<IGameProcessController, MiniGameProcessController>(GameType.TntRun);
        Named<IGameProcessController, SurvivalGameProcessController>(GameType.SkyWars);
        Named<IGameProcessController, SurvivalGameProcessController>(GameType.BossBeeQueen);
        // From here on the bindings don't depend on the GameType: one instance serves successive
        // games of the same container, so whatever it keeps from one game is still there in the
        // next unless it is reset.
        Single<IPlayerController, PlayerController>();
        Single<IBlockInteractionController, BlockInteractionController>();
        Single<IBlockSfxController, BlockSfxController>();
        Single<IEntitySFXController, EntitySFXController>();
        Single<IWeatherController, WeatherController>();
        Single<ITeleportSFXController, TeleportSFXController>();
    }
}
