/*
 * Carries one network's entry from the XML: switch and type are attributes, the rest are elements.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>One advertising network.</summary>
public class AdSettings
{
    [XmlAttribute("enabled")]
    public bool Enabled { get; set; }

    [XmlAttribute("type")]
    public AdsType Type { get; set; }

    [XmlElement("name")]
    public string? Name { get; set; }

    [XmlElement("id")]
    public string? Id { get; set; }

    /// <summary>Its share when one network is picked.</summary>
    [XmlElement("weight")]
    public int Weight { get; set; }

    /// <summary>
    /// Each location element adds an entry; without them the list is empty, not null.
    /// </summary>
    [XmlElement("location")]
    public List<AdLocation> Locations { get; set; } = [];
}
