/*
 * Reports a destroyed fest block as a command, and asks for the fest popup as navigation.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Fest.Navigation;

public sealed record FestBlockDestroyedSignal : ICommandSignal;

public sealed record ShowFestPopupSignal : INavigationSignal;
