namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>A game server as the configuration names it.</summary>
public class GameConfigurationServer
{
    private const int DefaultPort = 443;

    public int Id { get; set; }
    public string? Address { get; set; }

    /// <summary>0 stands for the usual port.</summary>
    public int Port { get; set; }

    public Couple<string, int> FullAddress => new(Address ?? "", Port == 0 ? DefaultPort : Port);

    public override string ToString() => $"{Id}|{FullAddress}";
}
