using Zorv.Signal;

namespace Voxmoor.Signals.Map.BlockEntity.Navigation;

/// <summary>Opens a chest, a hopper or another container.</summary>
public sealed record ShowPaletteBlockEntityViewSignal(short BlockId, Vector3i WorldPosition) : INavigationSignal;

/// <summary>Opens a furnace or a brewing stand.</summary>
public sealed record ShowBlockEntityViewSignal(short BlockId, Vector3i WorldPosition) : INavigationSignal;

public sealed record ShowPrivateChestView(Vector3i WorldPosition) : INavigationSignal;
