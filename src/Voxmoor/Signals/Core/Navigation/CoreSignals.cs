using Zorv.Signal;

namespace Voxmoor.Signals.Core.Navigation;

/// <summary>Windows that can be built anew give up their views to free memory.</summary>
public sealed record DestroyOptionalViewsSignal : INavigationSignal;
