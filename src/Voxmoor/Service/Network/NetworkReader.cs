/*
 * Reads events from the server's stream on a background thread and hands them on for processing.
 * Start stores the stream and launches the thread, which parses one event after another, announces
 * it through EventReceived and queues ProcessNow on the main thread or on the event's own task.
 * The stream field is also the sign of life: Stop only clears it, which ends the loop and makes
 * queued events be ignored.
 */
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Service.Network;

public sealed class NetworkReader(IProtoEventParser protoEventParser, IProcessEventService processEventService, IApplicationStateManager appState)
    : INetworkReader
{
    private static readonly Log Log = LogGroup.Network.GetLogger();

    private volatile Stream? _stream;

    public event Action<Exception>? IOFailed;
    public event Action<ProtoEvent>? EventReceived;
    public event Action<ProtoEvent>? EventProcessingStarted;

    public void Start(Stream stream)
    {
        _stream = stream;
        new Thread(Read) { IsBackground = true, Name = "Network reader" }.Start();
    }

    /// <summary>
    /// Does not wake a thread that is blocked in Parse; closing the socket does that, and the error
    /// then still reaches IOFailed.
    /// </summary>
    public void Stop() => _stream = null;

    private void Read()
    {
        try
        {
            while (_stream is { } stream)
            {
                // Parse may return null, in which case the loop simply goes on to the next event.
                if (protoEventParser.Parse(stream) is { } protoEvent)
                    Process(protoEvent);
            }
        }
        catch (Exception e)
        {
            // No Stop here: the events that wait still count, and the last one may be the server's reason for closing.
            IOFailed?.Invoke(e);
        }
    }

    private void Process(ProtoEvent protoEvent)
    {
        try
        {
            EventReceived?.Invoke(protoEvent);
        }
        catch (Exception e)
        {
            // A subscriber's exception stops here, so it neither ends the reading thread nor keeps
            // the event from being processed.
            Log.Warn($"Error in ProcessEventReceived: {protoEvent}; exception: {e.Message}");
        }

        if (protoEvent.RunInMainThread)
        {
            protoEvent.Task.ExecInMain(
                () => ProcessNow(protoEvent),
                enemyActivity: protoEvent is PlayerMoveEvent,
                taskName: () => $"Process {protoEvent.GetType().Name}");
        }
        else
        {
            protoEvent.Task.ExecLater(() => ProcessNow(protoEvent));
        }
    }

    private void ProcessNow(ProtoEvent protoEvent)
    {
        EventProcessingStarted?.Invoke(protoEvent);
        // Checked when the event's turn comes, not on arrival, because the connection or the
        // application state may have changed while it waited.
        if (_stream == null)
            Log.Warn($"Ignoring event: {protoEvent}. [Connection is closed] {GetHashCode()}");
        else if (!appState.IsCurrentApplicationStateEqualTo(protoEvent.ExpectedIn))
            Log.Warn($"Ignoring event: {protoEvent.Type}. Nothing waits for it in the state {appState.CurrentState}");
        else
            protoEvent.ProcessEvent(processEventService);
    }
}
