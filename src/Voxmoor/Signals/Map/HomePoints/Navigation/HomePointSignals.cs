using Voxmoor.Model.View.HomePoints;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.HomePoints.Navigation;

/// <summary>The player's home points were replaced by the server's.</summary>
public sealed record HomePointsUpdatedSignal : ICommandSignal;

/// <summary>Opens the home points to choose one to respawn at.</summary>
public sealed record ShowRespawnOnHomePointSignal : INavigationSignal;

/// <summary>Opens the form for a new home point at a block position in the server's coordinates.</summary>
public sealed record PutHomePointSignal(Vector3i Position) : INavigationSignal;

public sealed record TeleportToHomePointSignal(IPoint SelectedPoint) : ICommandSignal;

/// <summary>Respawns at a home point, or without one in the spawn zone.</summary>
public sealed record RespawnAtPositionSignal(IPoint? RespawnPoint) : ICommandSignal;

public sealed record ShowHomePointsListSignal : INavigationSignal;

/// <summary>Opens the home points to choose one that the new point replaces.</summary>
public sealed record ReplaceHomePointSignal : INavigationSignal;

public sealed record RenameHomePointSignal(long PrevId, string HomePointName) : INavigationSignal;
