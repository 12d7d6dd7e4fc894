/*
 * Reports changed shops without their contents, which receivers must read elsewhere.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Sales.Model;

public sealed record ShopsUpdatedSignal : IModelUpdatedSignal;
