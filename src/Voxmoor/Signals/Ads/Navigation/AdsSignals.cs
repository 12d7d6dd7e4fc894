/*
 * Asks, without any data, that the next fullscreen ad be skipped.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Ads.Navigation;

public sealed record SkipNextFullscreenAdSignal : INavigationSignal;
