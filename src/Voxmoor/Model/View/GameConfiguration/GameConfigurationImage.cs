/*
 * Gives a card its background colour, written in the XML as separate parts, with Color32.Clear
 * when the element is missing.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>The look of a mode's card.</summary>
public class GameConfigurationImage
{
    [XmlIgnore]
    public Color32 BackgroundColor { get; set; } = Color32.Clear;

    [XmlElement("backgroundColor")]
    public ConfigurationColor WrittenBackgroundColor { get => BackgroundColor; set => BackgroundColor = value; }
}
