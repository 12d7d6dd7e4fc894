using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.Network.Navigation;

/// <summary>The server refused a request. The type is the request's, or that of the failure event when there is a specific one.</summary>
public sealed record ActionFailedSignal(pMessage.Types.Type ActionType, ActionError Error) : INavigationSignal;

/// <summary>Sent anew with every measurement, changed or not.</summary>
public sealed record BadConnectionStateChangedSignal(bool State) : INavigationSignal, IOptionalSignal;
