/*
 * Carries one maintenance switch as an XML attribute, off when absent.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

public class ServerMaintenance
{
    [XmlAttribute("enabled")]
    public bool Enabled { get; set; }
}
