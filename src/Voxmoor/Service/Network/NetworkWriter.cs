/*
 * Writes actions to the server one at a time, in the order they were queued. Send may be called
 * from many threads, while the single thread begun by Start takes from the queue and sleeps when
 * it is empty. Stop is final and throws away what still waits.
 */
using System.Collections.Concurrent;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Action;

namespace Voxmoor.Service.Network;

public sealed class NetworkWriter : INetworkWriter
{
    private readonly ProtoMessageSerializer _serializer = new();
    private readonly ConcurrentQueue<ProtoAction> _queue = new();
    private readonly AutoResetEvent _waitSync = new(false);
    private volatile bool _shouldRun = true;

    public event Action<Exception>? IOFailed;
    public event Action<ProtoAction>? ActionSent;

    public void Start(Stream stream) =>
        new Thread(() => Write(stream)) { IsBackground = true, Name = "Network writer" }.Start();

    public void Stop()
    {
        _shouldRun = false;
        _queue.Clear();
        _waitSync.Set();
    }

    public void Send(ProtoAction action)
    {
        if (_shouldRun)
        {
            _queue.Enqueue(action);
            _waitSync.Set();
        }
        else if (action is not PingAction)
        {
            Log.Warn($"Failed to push message because NetworkWriter is stopped {action}");
        }
    }

    private void Write(Stream stream)
    {
        try
        {
            while (_shouldRun)
            {
                if (!_queue.TryDequeue(out var action))
                {
                    // The event remembers a Set that comes between the failed dequeue and this
                    // wait, so no action is left lying.
                    _waitSync.WaitOne();
                    continue;
                }

                _serializer.Serialize(stream, action.Serialize());
                ActionSent?.Invoke(action);
            }
        }
        catch (Exception e)
        {
            // Raised before Stop, so Send still accepts actions while the handler runs; Stop then
            // clears them.
            IOFailed?.Invoke(e);
            Stop();
        }
    }
}
