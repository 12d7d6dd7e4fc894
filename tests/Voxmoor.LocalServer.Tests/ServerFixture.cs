namespace Voxmoor.LocalServer.Tests;

/// <summary>One quiet server for the tests of a class.</summary>
public sealed class ServerFixture : IAsyncLifetime
{
    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor-server").FullName;

    public LocalGameServer Server { get; private set; } = null!;

    public async ValueTask InitializeAsync() => Server = await StartAsync(_folder);

    public static Task<LocalGameServer> StartAsync(string folder) =>
        LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = folder, Seed = 4, HasMobs = false });

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }
}
