/*
 * Asks for the controls help view, carrying no data of its own.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.ControlsHelp;

public sealed record ShowControlsHelpViewSignal : INavigationSignal;
