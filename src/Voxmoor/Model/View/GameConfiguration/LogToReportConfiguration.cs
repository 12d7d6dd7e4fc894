/*
 * Holds a filter by logger name and group together with a log level, stored as XML attributes.
 */
using System.Globalization;
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>The least important lines that matching loggers still write.</summary>
public class LogToReportConfiguration
{
    [XmlAttribute("nameFilter")]
    public string? NameFilter { get; set; }

    [XmlAttribute("groupFilter")]
    public string? GroupFilter { get; set; }

    [XmlIgnore]
    public int? LogLevel { get; set; }

    /// <summary>
    /// An attribute can't hold a nullable number, so the level travels as text: "" becomes null and
    /// "3" becomes 3, while text that is no number throws.
    /// </summary>
    [XmlAttribute("logLevel")]
    public string WrittenLogLevel
    {
        get => LogLevel?.ToString(CultureInfo.InvariantCulture) ?? "";
        set => LogLevel = value.Length == 0 ? null : int.Parse(value, CultureInfo.InvariantCulture);
    }
}
