namespace Voxmoor.Service.Network;

/// <summary>One direction of a connection, served by a thread of its own.</summary>
public interface INetworkProcessor
{
    /// <summary>The stream can't be used any more. Raised on the processor's thread.</summary>
    event Action<Exception>? IOFailed;

    void Start(Stream stream);

    /// <summary>Drops the events or actions that still wait. A thread that waits in the stream ends when the stream is closed.</summary>
    void Stop();
}
