using Zorv.Signal;

namespace Voxmoor.Signals.Map.PlayerList;

/// <summary>Opens the players list; reset scrolls it back to its start.</summary>
public sealed record ShowPlayersListViewSignal(bool Reset = false) : INavigationSignal;
