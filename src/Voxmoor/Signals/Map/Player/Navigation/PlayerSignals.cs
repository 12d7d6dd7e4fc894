using Zorv.Signal;

namespace Voxmoor.Signals.Map.Player.Navigation;

using Block = Voxmoor.Model.Map.Block.Block;

/// <summary>A rewarded activity has ended: the player may go on.</summary>
public sealed record ActivatePlayerSignal : ICommandSignal, IOptionalSignal;

/// <summary>Puts the block that the pipette touched into the player's current slot.</summary>
public sealed record ApplyPipetteToBlockSignal(Block Block, short Metadata, int CurrentSlot) : ICommandSignal;
