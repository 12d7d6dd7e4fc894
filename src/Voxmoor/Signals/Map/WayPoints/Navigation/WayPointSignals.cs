using Zorv.Signal;

namespace Voxmoor.Signals.Map.WayPoints.Navigation;

/// <summary>The player's way points were replaced by the server's.</summary>
public sealed record WaypointsUpdatedSignal : ICommandSignal;

public sealed record ShowWayPointsView : INavigationSignal;
