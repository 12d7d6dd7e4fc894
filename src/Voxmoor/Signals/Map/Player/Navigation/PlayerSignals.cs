using Zorv.Signal;

namespace Voxmoor.Signals.Map.Player.Navigation;

/// <summary>A rewarded activity has ended: the player may go on.</summary>
public sealed record ActivatePlayerSignal : ICommandSignal, IOptionalSignal;
