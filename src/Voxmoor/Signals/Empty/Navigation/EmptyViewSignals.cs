using Zorv.Signal;

namespace Voxmoor.Signals.Empty.Navigation;

/// <summary>Shows a view without content that keeps the game's picture visible.</summary>
public sealed record ShowEmptyViewSignal : INavigationSignal;

public sealed record CloseEmptyViewSignal : INavigationSignal;
