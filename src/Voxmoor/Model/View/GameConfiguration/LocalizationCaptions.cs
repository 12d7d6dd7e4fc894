using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>The texts of a mode's card in one language.</summary>
public class LocalizationCaptions
{
    [XmlAttribute("languageCode")]
    public string? LanguageCode { get; set; }

    [XmlElement("top")]
    public string? Top { get; set; }

    [XmlElement("bottom")]
    public string? Bottom { get; set; }

    public override string ToString() => $"{LanguageCode}: {Top}";
}
