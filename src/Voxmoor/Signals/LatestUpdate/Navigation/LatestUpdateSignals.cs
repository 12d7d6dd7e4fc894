/*
 * Asks for the views about news, critical or recommended updates and server maintenance, and
 * reports that the player chose to update later.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.LatestUpdate.Navigation;

public sealed record ShowWhatIsNewSignal : INavigationSignal;

public sealed record ShowCriticalUpdateSignal : INavigationSignal;

public sealed record ShowRecommendedUpdateSignal : INavigationSignal;

public sealed record ShowServerMaintenanceSignal : INavigationSignal;

public sealed record UpdateLaterClickedSignal : INavigationSignal;
