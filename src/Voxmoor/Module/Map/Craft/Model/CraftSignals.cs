using Zorv.Signal;

namespace Voxmoor.Module.Map.Craft.Model;

/// <param name="SoftUpdate">The list has the same rows, which may look different.</param>
public sealed record CraftViewUpdatedSignal(bool SoftUpdate) : IModelUpdatedSignal;

public sealed record CraftButtonsUpdatedSignal : IModelUpdatedSignal;
