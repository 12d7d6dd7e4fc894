using System.Xml.Serialization;

namespace Voxmoor.Service.Localization.Data;

/// <summary>Translations that come with the game configuration.</summary>
public class DynamicLocalization
{
    private LocalizationSet[] _localizations = [];

    [XmlElement("localization")]
    public LocalizationSet[] Localizations { get => _localizations; set => _localizations = value ?? []; }
}
