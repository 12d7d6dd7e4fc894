using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;

// Usage: [--port N] [--seed N] [--time TICKS] [--data FOLDER]
var options = new LocalServerOptions { Port = 7443, Log = Console.WriteLine };
for (var i = 0; i + 1 < args.Length; i += 2)
{
    options = args[i] switch
    {
        "--port" => options with { Port = int.Parse(args[i + 1]) },
        "--seed" => options with { Seed = long.Parse(args[i + 1]) },
        "--time" => options with { TimeOfDay = int.Parse(args[i + 1]) },
        "--data" => options with { DataFolder = args[i + 1] },
        _ => throw new ArgumentException($"Unknown option {args[i]}"),
    };
}

await using var server = await LocalGameServer.StartAsync(options);
Console.WriteLine($"Listening on {server.Host}:{server.Port}. Trusted root for clients: {server.RootCertificatePath}");
var stop = new TaskCompletionSource();
Console.CancelKeyPress += (_, e) =>
{
    e.Cancel = true;
    stop.TrySetResult();
};
AppDomain.CurrentDomain.ProcessExit += (_, _) => stop.TrySetResult();
await stop.Task;
