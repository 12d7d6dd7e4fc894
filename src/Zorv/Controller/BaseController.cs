/*
 * Lets subclasses publish navigation and sound signals in one call; the form without an argument
 * needs a signal with a parameterless constructor.
 */
using Zorv.Signal;

namespace Zorv.Controller;

public abstract class BaseController : SignalParticipant
{
    protected void Publish(INavigationSignal signal) => MySignals.Publish(signal);

    protected void Publish(IPlaySoundSignal signal) => MySignals.Publish(signal);

    protected void Publish<TSignal>() where TSignal : INavigationSignal, new() => MySignals.Publish<TSignal>();
}
