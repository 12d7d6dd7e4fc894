using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Player.Model;

public sealed record StatusEffectsUpdatedSignal : IModelUpdatedSignal;

public sealed record PipetteSuccessfullyAppliedSignal : IModelUpdatedSignal, IOptionalSignal;

/// <summary>Ends every update of the local player; carries the private chest when the update did.</summary>
public sealed record MyPlayerUpdatedSignal(pInventory? PrivateChest = null) : IModelUpdatedSignal, IOptionalSignal;
