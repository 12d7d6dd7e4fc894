/*
 * Maps the root of the configuration document to properties and prints them for the log. The
 * values set here stand in for elements that the document lacks, so the lists and the nested
 * settings start out non-null. Repeated mode, server and logConfiguration elements fill their
 * lists directly. The processing half of the class then changes Modes and Servers in place, so the
 * content after ProcessPostDeserialize can differ from what was read.
 */
using System.Text;
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>The modes, servers and settings of one configuration document.</summary>
[XmlRoot("configuration")]
public partial class GameConfiguration : IGameConfiguration
{
    [XmlElement("marketURL")]
    public string? MarketURL { get; set; }

    [XmlElement("seasonalResources")]
    public string? SeasonalResourcesName { get; set; }

    [XmlIgnore]
    public Color32 AdBackgroundColor { get; set; } = new(60, 60, 60, 0);

    /// <summary>
    /// Carries the colour in and out of the XML through the implicit conversions. An element
    /// replaces the default whole: with only r at 10 the result is 10, 0, 0, 0 and not 10, 60, 60,
    /// 0. The getter makes a new object each time, so changing a part of it leaves
    /// AdBackgroundColor as it was.
    /// </summary>
    [XmlElement("adBackgroundColor")]
    public ConfigurationColor WrittenAdBackgroundColor { get => AdBackgroundColor; set => AdBackgroundColor = value; }

    /// <summary>
    /// The 6 is only the initial capacity, not a limit.
    /// </summary>
    [XmlElement("mode")]
    public List<GameConfigurationMode> Modes { get; set; } = new(6);

    [XmlElement("server")]
    public List<GameConfigurationServer> Servers { get; set; } = new(3);

    [XmlElement("logConfiguration")]
    public List<LogToReportConfiguration> LogToReportConfigurations { get; set; } = [];

    /// <summary>The first launch goes straight into the first mode.</summary>
    [XmlElement("skipMainMenu")]
    public bool SkipMainMenu { get; set; }

    [XmlElement("logMeshErrors")]
    public bool LogMeshErrors { get; set; }

    /// <summary>Breaking the video block asks before it shows a video.</summary>
    [XmlElement("tvBlockDialogEnabled")]
    public bool TvBlockDialogEnabled { get; set; }

    /// <summary>
    /// Without this element the coded defaults of the settings apply.
    /// </summary>
    [XmlElement("optionsSettings")]
    public GlobalSettings GlobalSettings { get; set; } = new();

    [XmlElement("bundleSettings")]
    public BundleSettings BundleSettings { get; set; } = new();

    [XmlElement("ads")]
    public AdsConfiguration AdsConfiguration { get; set; } = new();

    [XmlElement("profiler")]
    public ProfilerConfig ProfilerConfiguration { get; set; } = new();

    /// <summary>
    /// Not part of the document; UseDefaults sets it to CodedDefaults.
    /// </summary>
    [XmlIgnore]
    public GameConfigurationOrigin GameConfigurationOrigin { get; set; }

    public override string ToString()
    {
        var text = new StringBuilder();
        // The disabled count is of use before processing, which removes disabled modes.
        text.Append("VXMR Configuration. Modes count: ").Append(Modes.Count)
            .Append(" disabled: ").Append(Modes.Count(m => !m.Enabled))
            .Append("; Skip main menu: ").Append(SkipMainMenu)
            .Append("; Players list window enabled:").Append("; AdBackgroundColor: ").Append(AdBackgroundColor)
            .Append("\r\n").Append(GlobalSettings).Append("\r\n").Append(BundleSettings);
        // Goes through the top level only; the modes inside a container aren't printed.
        foreach (var mode in Modes)
        {
            var server = mode.Server;
            // Server creates an empty object when none was assigned, so it isn't null here. A
            // missing address shows that no server was tied to the mode, and tabs keep its column.
            text.Append("\r\nId: ").Append(mode.Id).Append(";\tType: ").Append(mode.Type)
                .Append(";\tServerId: ").Append(mode.ServerId).Append(";\tRoomId: ").Append(mode.RoomId)
                .Append(";\tServer: ").Append(server.Address == null ? "\t\t" : server.FullAddress.ToString())
                .Append(";\tRecommended Version: ").Append(server.RecommendedVersion)
                .Append(";\tCritical Version: ").Append(server.CriticalVersion)
                .Append(";\tBackground Color: ").Append(mode.Image?.BackgroundColor).Append("Captions:");
            foreach (var captions in mode.Captions)
            {
                text.Append("\tLanguageCode: ").Append(captions.LanguageCode).Append("\t\tTop: ").Append(captions.Top)
                    .Append("\t\tBottom: ").Append(captions.Bottom);
            }
        }
        text.Append("\r\nLogToReportConfigurations:");
        foreach (var log in LogToReportConfigurations)
        {
            text.Append("NameFilter: ").Append(log.NameFilter).Append(" GroupFilter: ").Append(log.GroupFilter)
                .Append(" LogLevel: ").Append(log.LogLevel);
        }

        return text.ToString();
    }
}
