using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.Game.HUD.TopButtons;
using Voxmoor.View.Game;
using Voxmoor.View.Game.HUD.Controls;
using Zorv.Signal;

namespace Voxmoor.Signals.Chat.Navigation;

/// <summary>What the chat needs to find its place among the other parts of the HUD.</summary>
public sealed record InitializeChatWidgetSignal(
    ITopButtonsController TopButtonsController, IGameView GameView, Widget HotbarWidget, Transform UiRootTransform, IControlsWidget ControlsWidget)
    : ICommandSignal, INavigationSignal;
