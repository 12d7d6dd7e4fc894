/*
 * Registers the parts of the in-game display and the dialogs that can open over it. Parts mostly
 * come in pairs, a controller and its widget or view, each bound to its own interface, so that
 * either half can be replaced without touching the other. Single parts are shared by whoever asks
 * for them, Transient ones are made anew for each request. Templates add the models for views that
 * are built from a resource. BindHud covers the map display, and BindDialogs the windows about
 * players, the controls help and the configurable dialogs.
 */
using Voxmoor.Controller.Game.DebugPanel;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Controller.Game.HUD.EntityActionButton;
using Voxmoor.Controller.Game.HUD.FPS;
using Voxmoor.Controller.Game.HUD.LeaveSpectate;
using Voxmoor.Controller.Game.HUD.MicsStats;
using Voxmoor.Controller.Game.HUD.MiniGameStatsWidget;
using Voxmoor.Controller.Game.HUD.Notifications;
using Voxmoor.Controller.Game.HUD.Pipette;
using Voxmoor.Controller.Game.HUD.PositionInfo;
using Voxmoor.Controller.Game.HUD.Stats.ArmorStats;
using Voxmoor.Controller.Game.HUD.Stats.HungerStats;
using Voxmoor.Controller.Game.HUD.Stats.LivesStats;
using Voxmoor.Controller.Game.HUD.Stats.OxygenStats;
using Voxmoor.Controller.Game.HUD.StatusEffects;
using Voxmoor.Controller.Game.HUD.SystemMessagesWindow;
using Voxmoor.Controller.Game.HUD.TopButtons;
using Voxmoor.Controller.Game.HUD.TTL;
using Voxmoor.Controller.Game.Quest;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Controller.Game.Toolbox;
using Voxmoor.Controller.Game.Windows.PlayerProfileWindow;
using Voxmoor.Controller.Game.Windows.RegionsMapWindow;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Module.ControlsHelp.Controller;
using Voxmoor.Module.ControlsHelp.View;
using Voxmoor.Module.Dialogs;
using Voxmoor.Module.Map.HUD.Hotbar.Controller;
using Voxmoor.Module.Map.HUD.Hotbar.Model;
using Voxmoor.Module.Map.HUD.Hotbar.View;
using Voxmoor.View.Game;
using Voxmoor.View.Game.DebugPanelView;
using Voxmoor.View.Game.HUD.Controls;
using Voxmoor.View.Game.HUD.EntityActionButton;
using Voxmoor.View.Game.HUD.FPS;
using Voxmoor.View.Game.HUD.LeaveSpectate;
using Voxmoor.View.Game.HUD.MiniGameStatsWidget;
using Voxmoor.View.Game.HUD.Notifications;
using Voxmoor.View.Game.HUD.OnScreenMessagesWidget.SystemMessagesWidget;
using Voxmoor.View.Game.HUD.Pipette;
using Voxmoor.View.Game.HUD.Position;
using Voxmoor.View.Game.HUD.Stats.ArmorStats;
using Voxmoor.View.Game.HUD.Stats.HungerStats;
using Voxmoor.View.Game.HUD.Stats.LivesStats;
using Voxmoor.View.Game.HUD.Stats.OxygenStats;
using Voxmoor.View.Game.HUD.StatusEffects;
using Voxmoor.View.Game.HUD.TopButtons;
using Voxmoor.View.Game.HUD.TTL;
using Voxmoor.View.Game.MiscStats;
using Voxmoor.View.Game.Quest;
using Voxmoor.View.Game.Survival;
using Voxmoor.View.Game.Toolbox;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Game.Windows.PlayerProfileWindow;
using Voxmoor.View.Game.Windows.RegionsMapWindowView;
using Voxmoor.View.Game.Windows.UserInfoWindow;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>
    /// The game types that get MiniGameHUDController as their ISurvivalHUDController. BindHud hands
    /// the whole array to Under, so a new small game needs an entry here and no further binding for
    /// its HUD controller.
    /// </summary>
    private static readonly GameType[] SmallGames =
        [GameType.HideAndSeek, GameType.Spleef, GameType.HungerGames, GameType.TntRun, GameType.SkyWars, GameType.BossBeeQueen];

    /// <summary>Everything over the view into the world. A released map takes it along; the next one gets new parts.</summary>
    private void BindHud()
    {
        Single<IGameView, GameView>();
        // The strings are the resource path, the name of the object and its place in the scene
        // tree: View/Game/Game becomes Game below UIRoot. The compiler does not check them, so a
        // renamed resource or holder shows up only when the program runs.
        Template<GameViewTemplate>("View/Game/Game", "Game", "UIRoot", single: true);
        Transient<HUDServices>();
        Transient<SurvivalHUDServices>();
        Single<ICreativeHUDController, CreativeHUDController>();
        // This binding carries no game type. It stands beside the one for SmallGames below, which
        // has the same contract but a different class.
        Single<ISurvivalHUDController, SurvivalHUDController>();
        // A second class for the contract just bound, tied to the six types in SmallGames. For
        // GameType.Spleef, for example, this names MiniGameHUDController, while a type outside the
        // array has just SurvivalHUDController from the line above.
        Under<ISurvivalHUDController, MiniGameHUDController>(SmallGames);

        Single<IJoystick, Joystick>();
        Single<IControlsWidget, TouchControlsWidget>();
        Single<ITopButtonsController, TopButtonsController>();
        Single<ITopButtonsWidget, TopButtonsWidget>();
        Single<ITTLController, TTLController>();
        Single<ITTLWidget, TTLWidget>();
        // The controller is generic over its widget, and the contract is not. Closing it over
        // IPositionInfoWidget here hides the type argument from those who ask; the creative
        // variant has a contract and a widget of its own.
        Single<IPositionInfoController, PositionInfoController<IPositionInfoWidget>>();
        Single<IPositionInfoWidget, PositionInfoWidget>();
        Single<ICreativePositionInfoController, CreativePositionInfoController>();
        Single<ICreativePositionInfoWidget, CreativePositionInfoWidget>();
        Single<IPipetteButtonController, PipetteButtonController>();
        Single<IPipetteButtonView, PipetteButtonView>();
        Single<IEntityActionButtonController, EntityActionButtonController>();
        Single<IEntityActionButtonWidget, EntityActionButtonWidget>();
        Single<ILeaveSpectateButtonController, LeaveSpectateButtonController>();
        Single<ILeaveSpectateButtonWidget, LeaveSpectateButtonWidget>();

        Single<ILivesStatsController, LivesStatsController>();
        Single<ILivesStatsWidget, LivesStatsWidget>();
        // Absorption has its own controller and widget apart from the lives, as do the lives of a
        // horse further down. Changing the binding of one row of figures leaves the others as they
        // are.
        Single<IAbsorptionStatsController, AbsorptionStatsController>();
        Single<IAbsorptionStatsWidget, AbsorptionStatsWidget>();
        Single<IArmorStatsController, ArmorStatsController>();
        Single<IArmorStatsWidget, ArmorStatsWidget>();
        Single<IHungerStatsController, HungerStatsController>();
        Single<IHungerStatsWidget, HungerStatsWidget>();
        Single<IHorseLivesStatsController, HorseLivesStatsController>();
        Single<IHorseLivesStatsWidget, HorseLivesStatsWidget>();
        Single<IOxygenStatsController, OxygenStatsController>();
        Single<IOxygenStatsWidget, OxygenStatsWidget>();

        Single<ISystemMessagesWidgetController, SystemMessagesWidgetController>();
        Single<ISystemMessagesWidget, SystemMessagesWidget>();
        Single<INotificationsController, NotificationsController>();
        Single<INotificationsWidget, NotificationsWidget>();
        // Bound without an interface, so classes that need this controller must name the class
        // itself; its widget still goes by a contract.
        Single<StatusEffectsWidgetController>();
        Single<IStatusEffectsWidget, StatusEffectsWidget>();
        Single<IMiscStatsController, MiscStatsController>();
        Single<IMiscStatsWidget, MiscStatsWidget>();
        Single<IQuestProgressBarController, QuestProgressBarController>();
        Single<IQuestProgressBarWidget, QuestProgressBarWidget>();
        Single<IMiniGameStatsWidgetController, MiniGameStatsWidgetController>();
        Single<IMiniGameStatsWidget, MiniGameStatsWidget>();
        // This template hangs deeper than the game view, in UIRoot/GameView/Game, so that branch
        // has to keep these names or the widget loses its place.
        Template<MiniGameStatsTemplate>("View/Game/HUD/MiniGame/MiniGameStatsWidget", "MiniGameStatsWidget", "UIRoot/GameView/Game", single: true);
        Single<IFPSController, FPSController>();
        Single<IFPSView, FPSView>();
        // Both halves of the debug panel are Transient, unlike the FPS pair above. Two requests
        // give two panels, so a class that has to talk to a panel must hold on to the one it got.
        Transient<IDebugPanelController, DebugPanelController>();
        Transient<IDebugPanelView, DebugPanelView>();
        Single<IItemInfoWidgetController, ItemInfoWidgetController>();
        Single<IItemInfoWidget, ItemInfoWidget>();

        Single<IHotbar, Hotbar>();
        Single<IHotbarController, HotbarController>();
        Single<IHotbarWidget, HotbarWidget>();
        // The hotbar sits one level below the mini game figures, in the HUD branch of the same
        // tree. Model, controller and widget above are Single, so the classes that ask for IHotbar
        // share one state.
        Template<HotbarTemplate>("View/Game/HUD/Hotbar", "Hotbar", "UIRoot/GameView/Game/HUD", single: true);

        // An arrow is made for each request together with its own widget, so several can exist at
        // the same time without sharing a target or a picture.
        Transient<IDirectionArrowController, DirectionArrowController>();
        Transient<IDirectionArrowWidget, DirectionArrowWidget>();
        Single<IDamageController, DamageController>();
        Single<IDamageWidget, DamageWidget>();
        Single<IBlockBackgroundController, BlockBackgroundController>();
        Single<IBlockBackgroundView, BlockBackgroundView>();
        Single<IPumpkinBlurController, PumpkinBlurController>();
        Single<IPumpkinBlurView, PumpkinBlurView>();
        Single<IRegionsMapViewController, RegionsMapViewController>();
        Single<IRegionsMapView, RegionsMapView>();
        // The map view above is Single, but its regions are Transient: a list of five regions
        // needs five separate items.
        Transient<IMapRegionItem, MapRegionItem>();
        Single<IBlockInteractionView, BlockInteractionView>();
        Transient<ICubeCursor, CubeCursor>();
        Transient<ICustomSprite, CustomSprite>();
    }

    /// <summary>Questions and notices from anywhere.</summary>
    private void BindDialogs()
    {
        // Both bindings go into one phase because they use the container directly instead of the
        // short helpers.
        Phase(container =>
        {
            // Dialogs come from a factory and not from a plain binding: the installer sets up the
            // contents of a dialog when the factory is asked for one.
            container.BindFactory<ConfigurableDialogContext.Factory, ConfigurableDialogInstaller>();
            // NonLazy has the controller made without waiting for a class to ask for it. Single
            // keeps that same object for later requests.
            NonLazy(container.Bind<DialogsController>().Single());
        });
        Single<ControlsHelpView>();
        AtOnce<ControlsHelpController>();
        // Registered under its class here and under IArmorPlayerIcon in BindNames. Both requests
        // are served, and each gives a new icon.
        Transient<ArmorPlayerIcon>();
        Single<UserInfoView>();
        Template<UserInfoWindowTemplate>("View/Game/Windows/UserInfoWindow", "UserInfoWindow", "UIRoot", single: true);
        // Uses AtOnce where the view above uses Single, like the profile controller below. Its
        // view and its template are bound just before it.
        AtOnce<IUserInfoController, UserInfoController>();
        Single<IPlayerStatsDialog, PlayerStatsDialog>();
        Template<PlayerStatsWindowTemplate>("View/Game/Windows/PlayerStatsWindow", "PlayerStatsWindow", "UIRoot", single: true);
        Single<IPlayerStatsWindowController, PlayerStatsWindowController>();
        Single<PlayerProfileView>();
        Template<PlayerProfileWindowTemplate>("View/Game/Windows/PlayerProfileWindow", "PlayerProfileWindow", "UIRoot", single: true);
        AtOnce<IPlayerProfileController, PlayerProfileController>();
    }
}
