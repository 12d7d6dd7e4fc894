/*
 * Announces that the account changed; listeners must fetch the data themselves.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Account.Model;

public sealed record AccountUpdatedSignal : IModelUpdatedSignal;
