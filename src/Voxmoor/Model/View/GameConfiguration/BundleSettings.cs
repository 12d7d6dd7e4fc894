/*
 * Reads the content providers from a wrapped XML list and offers them through All, where
 * GameConfiguration picks them up to apply overrides.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>Sibling applications that share an identifier with this one.</summary>
public class BundleSettings
{
    [XmlArray("contentProviders")]
    [XmlArrayItem("contentProvider")]
    public List<Setting<string>> ContentProviders { get; set; } = [];

    [XmlIgnore]
    public IEnumerable<ISetting> All => ContentProviders;

    public override string ToString() => $"ContentProviders={string.Join("|", ContentProviders)};\r\n";
}
