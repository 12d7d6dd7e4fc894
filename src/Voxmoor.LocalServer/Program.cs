using System.Net.Sockets;
using System.Runtime.InteropServices;
using Voxmoor.LocalServer;

if (args.Contains("--help") || args.Contains("-h"))
{
    Console.WriteLine(ServerCommandLine.Usage);
    return 0;
}

try
{
    await using var server = await LocalGameServer.StartAsync(ServerCommandLine.Parse(args) with { Log = Console.WriteLine });
    Console.WriteLine($"Listening on {server.Host}:{server.Port}. Its pages: {server.PagesAddress}/");
    Console.WriteLine($"To play here, each player with a folder of his own: ./run --settings \"{server.ClientSettingsPath}\" --data FOLDER");
    var stop = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => signal.Cancel = stop.TrySetResult());
    using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => signal.Cancel = stop.TrySetResult());
    await stop.Task;
    return 0;
}
catch (FormatException e)
{
    Console.Error.WriteLine($"{e.Message}\n{ServerCommandLine.Usage}");
    return 2;
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException or SocketException)
{
    Console.Error.WriteLine($"The server can't start: {e.Message}");
    return 1;
}
