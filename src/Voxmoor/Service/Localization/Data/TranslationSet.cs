using System.Xml.Serialization;

namespace Voxmoor.Service.Localization.Data;

/// <summary>A term's text in one language.</summary>
public class TranslationSet
{
    [XmlAttribute("language")]
    public string LanguageCode { get; set; } = "";

    [XmlText]
    public string Text { get; set; } = "";
}
