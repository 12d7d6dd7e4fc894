/*
 * Asks for the game menu, carrying no data of its own.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Map.GameMenu;

public sealed record ShowGameMenuSignal : INavigationSignal;
