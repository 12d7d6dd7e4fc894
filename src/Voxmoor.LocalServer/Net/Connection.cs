using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Net.Security;
using System.Net.Sockets;
using Google.Protobuf;
using Voxmoor.LocalServer.Common;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Net;

/// <summary>
/// One client's stream of frames. Whatever a client sends, only its own connection suffers: a frame that is too long, can't
/// be parsed or lacks its payload ends it, and so do floods and clients that don't read.
/// </summary>
internal sealed class Connection(TcpClient client, SslStream stream, ILog log)
{
    private const int LongestFrame = 1_048_576;
    private const int MostPending = 48 * 1024 * 1024;
    private const int MessagesPerSecond = 400;
    private const int Burst = 4000;
    private static readonly TimeSpan Silence = TimeSpan.FromSeconds(90);
    private static readonly TimeSpan Stuck = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan Linger = TimeSpan.FromMilliseconds(250);

    /// <summary>Leaves out what the schema doesn't know: parts of requests are kept as they came, and nobody limits what nobody reads.</summary>
    private static readonly MessageParser<pMessage> Parser = pMessage.Parser.WithDiscardUnknownFields(true);

    private readonly ConcurrentQueue<byte[]> _outgoing = new();
    private readonly SemaphoreSlim _hasOutgoing = new(0);
    private readonly CancellationTokenSource _closing = new();
    private long _pending;
    private int _isClosed;
    private volatile bool _isEnding;

    /// <summary>Bytes that wait to be sent.</summary>
    public long Pending => Interlocked.Read(ref _pending);

    public bool IsClosed => _isEnding || Volatile.Read(ref _isClosed) != 0;

    public void Send(IMessage payload) => Send(Envelope.Frame(payload));

    public void Send(byte[] frame)
    {
        if (IsClosed)
            return;
        _outgoing.Enqueue(frame);
        if (Interlocked.Add(ref _pending, frame.Length) > MostPending)
        {
            log.Write("A client doesn't read what it asks for; closing its connection.");
            Close();
            return;
        }
        _hasOutgoing.Release();
    }

    /// <summary>Reads until the connection ends; <paramref name="take"/> gets every sound message in order.</summary>
    public async Task RunAsync(Action<pMessage> take)
    {
        var writing = Task.Run(WriteAsync);
        try
        {
            await ReadAsync(take);
        }
        catch (Exception e) when (e is InvalidProtocolBufferException or InvalidDataException)
        {
            log.Write($"A client sent what is no message ({e.Message}); closing its connection.");
        }
        catch (Exception e) when (e is IOException or OperationCanceledException or ObjectDisposedException or SocketException)
        {
            // The client is gone, or was closed from here.
        }
        Close();
        await writing;
    }

    /// <summary>Sends what is still queued, then ends the connection. Nothing more is taken from the client or sent to it.</summary>
    public void CloseSoon()
    {
        _isEnding = true;
        _ = Task.Run(async () =>
        {
            for (var i = 0; i < 200 && Pending > 0 && !_closing.IsCancellationRequested; i++)
                await Task.Delay(25);
            // Closing with unread input resets the connection, which can cost the client the last message.
            await Task.Delay(Linger);
            Close();
        });
    }

    public void Close()
    {
        if (Interlocked.Exchange(ref _isClosed, 1) != 0)
            return;
        _closing.Cancel();
        client.Dispose();
    }

    private async Task ReadAsync(Action<pMessage> take)
    {
        var header = new byte[4];
        var body = new byte[4096];
        double allowance = Burst;
        var last = Environment.TickCount64;
        while (true)
        {
            await ReadExactlyAsync(header);
            var length = BinaryPrimitives.ReadInt32BigEndian(header);
            if (length is <= 0 or > LongestFrame)
                throw new InvalidDataException($"a frame of {length} bytes");
            if (body.Length < length)
                body = new byte[Math.Max(length, body.Length * 2)];
            await ReadExactlyAsync(body.AsMemory(0, length));
            var message = Parser.ParseFrom(body, 0, length);
            if (!Envelope.IsComplete(message))
                throw new InvalidDataException($"no payload for type {(int)message.Type}");

            var now = Environment.TickCount64;
            allowance = Math.Min(Burst, allowance + ((now - last) * MessagesPerSecond / 1000.0)) - 1;
            last = now;
            if (allowance < 0)
            {
                log.Write("A client sends more than anybody can play; closing its connection.");
                return;
            }
            take(message);
        }
    }

    private async Task ReadExactlyAsync(Memory<byte> buffer)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(_closing.Token);
        patience.CancelAfter(Silence);
        await stream.ReadExactlyAsync(buffer, patience.Token);
    }

    private async Task WriteAsync()
    {
        var batch = new byte[64 * 1024];
        try
        {
            while (true)
            {
                await _hasOutgoing.WaitAsync(_closing.Token);
                while (_outgoing.TryDequeue(out var frame))
                {
                    // Small frames travel together.
                    var filled = 0;
                    while (frame != null && filled + frame.Length <= batch.Length)
                    {
                        frame.CopyTo(batch, filled);
                        filled += frame.Length;
                        if (!_outgoing.TryDequeue(out frame))
                            frame = null;
                    }
                    if (filled > 0)
                        await WriteAsync(batch.AsMemory(0, filled));
                    if (frame != null)
                        await WriteAsync(frame);
                }
            }
        }
        catch (Exception e) when (e is IOException or OperationCanceledException or ObjectDisposedException or SocketException)
        {
            Close();
        }
    }

    private async Task WriteAsync(ReadOnlyMemory<byte> bytes)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(_closing.Token);
        patience.CancelAfter(Stuck);
        await stream.WriteAsync(bytes, patience.Token);
        Interlocked.Add(ref _pending, -bytes.Length);
    }
}
