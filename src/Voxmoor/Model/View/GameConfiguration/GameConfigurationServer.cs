/*
 * Describes one game server as the document gives it, with its address, the client versions it
 * wants and its maintenance data.
 */
using System.Xml.Serialization;
using Voxmoor.Service.Localization.Data;

namespace Voxmoor.Model.View.GameConfiguration;

public class GameConfigurationServer
{
    [XmlAttribute("id")]
    public int Id { get; set; }

    [XmlAttribute("address")]
    public string? Address { get; set; }

    [XmlAttribute("port")]
    public int Port { get; set; }

    /// <summary>The lowest client build that the server accepts.</summary>
    [XmlAttribute("criticalVersion")]
    public int CriticalVersion { get; set; } = Constants.ClientBuildNumber;

    /// <summary>
    /// Defaults to the client's own build, so a server that names no version asks for no update.
    /// </summary>
    [XmlAttribute("recommendedVersion")]
    public int RecommendedVersion { get; set; } = Constants.ClientBuildNumber;

    [XmlElement("maintenance")]
    public ServerMaintenance ServerMaintenance { get; set; } = new();

    [XmlElement("dynamicLocalization")]
    public DynamicLocalization DynamicLocalization { get; set; } = new();

    /// <summary>
    /// Worked out by JudgeServers after reading, from the two versions.
    /// </summary>
    [XmlIgnore]
    public ClientUpdateUrgency UpdateUrgency { get; set; }

    /// <summary>
    /// Port 0, as when the attribute is missing, becomes the default port, and a missing address
    /// becomes an empty text.
    /// </summary>
    [XmlIgnore]
    public Couple<string, int> FullAddress => new(Address ?? "", Port == 0 ? Constants.AkkaServerPort : Port);

    public override string ToString() => $"{Id}|{FullAddress}";
}
