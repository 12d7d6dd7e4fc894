using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Controller.Map;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Game;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <remarks>The files beside this one hold its duties. Modes change them by overriding the virtual ones.</remarks>
public abstract partial class GameProcessController : ViewController<IGameView>, IGameProcessController
{
    protected const int SpinnerCancelSeconds = 3;

    /// <summary>Within that time the server has heard of a turn, and what it said before has arrived.</summary>
    private const int NewsMilliseconds = 500;

    /// <summary>False from a lost connection until the session is restored.</summary>
    private bool _enabled = true;

    private bool _released;
    private bool _allInitialChunksLoaded;

    /// <summary>Where the player faces as far as the server knows, in the whole degrees in which it says so. None before he is on the map.</summary>
    private int? _knownYaw;

    /// <summary>Where he faced before his last move, and till when the server may still go by that.</summary>
    private (int? Yaw, long Till) _earlier;

    protected GameProcessController(GameProcessServices services, IHUDController hudController)
    {
        Services = services;
        HUDController = hudController;
        services.BlocksProcessService.SetFancyGraphics(Prefs.FancyGraphics.Value);
        services.AudioListenerService.SetGameAudioListener(Player.AudioListener);
        services.AudioListenerService.SwitchToMenuListener();
        Tasks.Game.ExecInMain(() => services.AnimateTexturesService.UpdateSkin(Prefs.TexturePack.Value));
        MapController.SetPlayerController(Player);
        MapController.SetRequestChunksAlgorithm(RequestChunksAlgorithm.Extended);
        Prefs.GamesStartedAfterDeath.Value++;
        Subscribe();
        Log.Info(() => $"Create {this}");
    }

    public event Action? GameQuit;

    public QuitGameParams QuitGameParameters { get; set; } = new();

    public IGameInitializer GameInitializer { get; private set; } = null!;

    public pRoom? Room => Map.Room;

    public long RoomId => Map.RoomId;

    /// <summary>From the end of loading until the connection is lost.</summary>
    public bool IsLoadingFinished { get; private set; }

    public override Enum LoggerGroup => LogGroup.Important;

    protected GameProcessServices Services { get; }
    protected static IFriends Friends => SharedLoggedInContext.Instance.Friends;
    protected IHUDController HUDController { get; }
    protected bool IsReleased => _released;
    protected IPlayerController Player => Services.PlayerController;
    protected IMapController MapController => Services.MapController;
    protected IMap Map => Services.Map;
    protected IProcessActionService Actions => Services.ProcessActionService;
    protected IEntityViewService EntityViewService => Services.EntityViewService;
    protected ICoordinatesOffsetService Offset => Services.ToolsService.CoordinatesOffsetService;

    /// <summary>Where the player is, as the server counts.</summary>
    protected Vector2i PlayerServerChunk => Offset.RemoveOffset(Player.ChunkPosition);

    protected virtual bool CanActivatePlayer => true;

    protected virtual bool IsGameOverWindowShown => false;

    public override void ShowView()
    {
        base.ShowView();
        HUDController.Show();
    }

    protected void ShowWarning(string message) =>
        HUDController.AddSystemMessage(message, SystemMessagesType.Warning, FontType.Ui);

    protected void ShowPopup(string message, bool enqueue = true) => Publish(new ShowPopupSignal(message, enqueue: enqueue));

    /// <summary>Closes the windows over the game.</summary>
    protected void CloseTillGameViewIsVisible()
    {
        if (IsViewInitialized())
            Services.ViewStack.CloseOtherToMakeVisible(View);
    }
}
