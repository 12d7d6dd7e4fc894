using Zorv.Signal;

namespace Voxmoor.Signals.Map.Sign;

/// <summary>Opens the editor of the sign at a block position of the client's world.</summary>
public sealed record ShowSignViewSignal(Vector3i Position) : INavigationSignal;
