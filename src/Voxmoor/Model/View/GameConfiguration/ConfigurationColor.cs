using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>A colour as the document writes it; a missing part counts as 0.</summary>
public class ConfigurationColor
{
    [XmlElement("r")]
    public byte R { get; set; }

    [XmlElement("g")]
    public byte G { get; set; }

    [XmlElement("b")]
    public byte B { get; set; }

    [XmlElement("a")]
    public byte A { get; set; }

    public static implicit operator Color32(ConfigurationColor c) => new(c.R, c.G, c.B, c.A);

    public static implicit operator ConfigurationColor(Color32 c) => new() { R = c.R, G = c.G, B = c.B, A = c.A };
}
