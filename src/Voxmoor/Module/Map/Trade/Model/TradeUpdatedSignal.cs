/*
 * Tells that a trade's contract or chat has changed; it carries no data, so listeners read the
 * model again.
 */
using Zorv.Signal;

namespace Voxmoor.Module.Map.Trade.Model;

public sealed record TradeUpdatedSignal : IModelUpdatedSignal;
