using System.Xml.Serialization;

namespace Voxmoor.Service.Localization.Data;

/// <summary>One term to add or change.</summary>
public class LocalizationSet
{
    /// <summary>Sheet and key: "Sheet/Key".</summary>
    [XmlAttribute("term")]
    public string Term { get; set; } = "";

    /// <summary>The client build that it is meant for; the smallest number for any.</summary>
    [XmlAttribute("BN")]
    public int BuildNumber { get; set; } = int.MinValue;

    [XmlIgnore]
    public bool IsBuildNumberDefined => BuildNumber != int.MinValue;

    [XmlElement("translate")]
    public List<TranslationSet> Translations { get; set; } = [];
}
