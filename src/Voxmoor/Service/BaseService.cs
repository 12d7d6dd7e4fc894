/*
 * Gives the services derived from it two short ways to publish signals through MySignals.
 */
using Zorv.Signal;

namespace Voxmoor.Service;

public abstract class BaseService : SignalParticipant
{
    protected void Publish(ISignal signal) => MySignals.Publish(signal);

    protected void Publish<TSignal>() where TSignal : ISignal, new() => MySignals.Publish<TSignal>();
}
