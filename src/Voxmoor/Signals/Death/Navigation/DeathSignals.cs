/*
 * Opens the death view with its texts and respawn settings, and closes it again without any data.
 */
using Voxmoor.Enums.View;
using Zorv.Signal;

namespace Voxmoor.Signals.Death.Navigation;

public sealed record ShowDeathViewSignal(
    string Message, string DeathCoordinate, RespawnSettings RespawnSettings) : INavigationSignal;

public sealed record CloseDeathViewSignal : INavigationSignal;
