using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game.DebugPanel;
using Voxmoor.Controller.Game.HUD.EntityActionButton;
using Voxmoor.Controller.Game.HUD.FPS;
using Voxmoor.Controller.Game.HUD.MicsStats;
using Voxmoor.Controller.Game.HUD.Stats.HungerStats;
using Voxmoor.Controller.Game.HUD.SystemMessagesWindow;
using Voxmoor.Controller.Game.HUD.TopButtons;
using Voxmoor.Controller.Game.Toolbox;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Controller.Shared.SpriteDisplayer;
using Voxmoor.Model.Options;
using Voxmoor.Module.Map.HUD.Hotbar.Controller;
using Voxmoor.Service.Options;
using Voxmoor.Service.Tools;
using Voxmoor.Service.UserInput;
using Voxmoor.View.Game;
using Voxmoor.View.Game.HUD.Controls;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>The parts that the HUDs of all modes have.</summary>
public sealed record HUDServices(
    IPlayerInputService PlayerInputService, ITopButtonsController TopButtonsController, IItemInfoWidgetController ItemInfoController,
    ISystemMessagesWidgetController SystemMessagesWidgetController, IControlsWidget ControlsWidget, IAccount Account,
    IMiscStatsController MiscStatsController, IGenericFactory<IDebugPanelController> DebugPanelControllerFactory,
    IPlayerController PlayerController, IUIRootInheritor UIRootInheritor, IToolsService ToolsService, IOptionsService OptionsService,
    ISpriteDisplayerController SpriteDisplayer, LazyInject<IFPSController> FPSController,
    IEntityActionButtonController EntityActionButtonController, LazyInject<IHorseLivesStatsController> HorseLivesStatsController,
    IGenericFactory<IDirectionArrowController> DirectionArrowControllerFactory, ISpinnerController SpinnerController,
    IHotbarController HotbarController, IGameView GameView);
