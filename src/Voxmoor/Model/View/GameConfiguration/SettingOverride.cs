/*
 * Ties a value to one build number, with the number as an attribute and the value as the element's
 * text.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

public class SettingOverride<T>
{
    [XmlAttribute("BN")]
    public int BuildNumber { get; set; }

    [XmlText]
    public T? Value { get; set; }

    public override string ToString() => $"BN: {BuildNumber}; Value: {Value}";
}
