using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Navigation;

public sealed record ShowGameOverSignal(
    pGameOverEvent? GameOverEvent, string? DeathMessage = null, string? BonusSprite = null) : INavigationSignal;

public sealed record StartSpectateSignal : INavigationSignal;

/// <summary>Ends the session with the server and any game.</summary>
public sealed record QuitToMainMenuSignal : INavigationSignal;

/// <summary>Leaves the map, then starts the given game or returns to the main menu.</summary>
public sealed record LeaveMapSignal(GameType? StartGameType = null) : INavigationSignal;

/// <summary>Respawns where the player died, for watching an advertisement.</summary>
public sealed record FreeRespawnAtDeathPointSignal : INavigationSignal;

/// <summary>Respawns where the player died, for in-game money.</summary>
public sealed record PremiumRespawnAtDeathPointSignal : INavigationSignal;

public sealed record RespawnPlayerSignal : INavigationSignal;

/// <summary>The next tap on a block picks the chunk to report.</summary>
public sealed record InitiateReportChunkSignal : INavigationSignal;

public sealed record ChangeCameraModeSignal(CameraMode CameraMode) : ICommandSignal;

/// <summary>Teleports to a chunk in the server's coordinates, or without one to the nearest that can be rented.</summary>
public sealed record TeleportToChunkSignal(Vector2i? ChunkPosition = null) : ICommandSignal;

public sealed record HideTopButtonsDropDownSignal : INavigationSignal;

public sealed record ShowMinimapSignal : INavigationSignal;

/// <summary>Shows a line about an item; a message takes the place of the item's name.</summary>
public sealed record ShowItemInfoWidgetSignal(ItemStack? Stack, string? Message = null) : INavigationSignal;

public sealed record ShowNameTagWindowSignal(IMapEntity MapEntity) : INavigationSignal;

/// <summary>The action runs when one of the window's final buttons is pressed.</summary>
public sealed record ShowPlayerInfoSignal(
    EnemyInfo? EnemyInfo, UserInfoShowSource ShowSource, Action? OnTerminalAction) : INavigationSignal;

public sealed record BlockEntityOpenedSignal(
    pBlockEntityType BlockEntityType) : IModelUpdatedSignal, INavigationSignal;

public sealed record RidingMobWasTamedByPlayerSignal : INavigationSignal, IOptionalSignal;
