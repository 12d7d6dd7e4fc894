/*
 * Maps one ad place, written as element text, with its own switch.
 */
using System.Xml.Serialization;
using Voxmoor.Ads;

namespace Voxmoor.Model.View.GameConfiguration;

public class AdLocation
{
    [XmlAttribute("enabled")]
    public bool Enabled { get; set; }

    [XmlText]
    public FullscreenAdLocation Value { get; set; }
}
