/*
 * Runs the game server as a process: the command line either asks for an action whose result
 * becomes the exit code, or a server starts, prints where to reach it and waits for SIGINT,
 * SIGTERM or SIGHUP, then saves and exits with 0.
 */
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Voxmoor.LocalServer;

var given = ServerCommandLine.Parse(args);
if (given.Action is not null)
    return ServerCommandLine.Answer(given, Console.Error.WriteLine);

try
{
    await using var server = await LocalGameServer.StartAsync(ServerCommandLine.ReadAll(given) with { Log = Console.WriteLine });
    Console.WriteLine($"Listening on {server.Host}:{server.Port}. Its pages: {server.PagesAddress}/");
    Console.WriteLine($"To play here, each player with a folder of his own: ./run --settings \"{server.ClientSettingsPath}\" --data FOLDER");
    var stop = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
    using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
    using var lostTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Stop);
    await stop.Task;
    // Saves while the signals are still handled: a closed terminal sends SIGHUP twice.
    await server.DisposeAsync();
    return 0;

    void Stop(PosixSignalContext signal)
    {
        // Cancelling keeps the runtime from ending the process before the save; TrySetResult,
        // unlike SetResult, doesn't throw when a second signal comes.
        signal.Cancel = true;
        stop.TrySetResult();
    }
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException or SocketException or CryptographicException)
{
    Console.Error.WriteLine($"The server can't start: {e.Message}");
    return 1;
}
