/*
 * Reports that the enchanting table changed, without saying what changed.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Enchant.Model;

public sealed record EnchantmentTableUpdatedSignal : IModelUpdatedSignal, IOptionalSignal;
