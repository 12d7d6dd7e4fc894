/*
 * Pairs a value with replacements for single builds; ApplyOverride writes a matching one over
 * Value, so the general value is then gone.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

public class Setting<T> : ISetting
{
    /// <summary>
    /// XmlSerializer needs a constructor without parameters.
    /// </summary>
    public Setting()
    {
    }

    public Setting(T value) => Value = value;

    [XmlAttribute("value")]
    public T? Value { get; set; }

    [XmlElement("settingOverride")]
    public List<SettingOverride<T>> Overrides { get; set; } = [];

    /// <summary>Takes the first value that is meant for exactly this build.</summary>
    public void ApplyOverride()
    {
        // The entry is tested, not its value, so a match holding null or 0 still replaces Value.
        if (Overrides.Find(o => o.BuildNumber == Constants.ClientBuildNumber) is { } found)
            Value = found.Value;
    }

    public override string ToString() =>
        $"Value: {Value}; Applied BN: {(Overrides.Count == 0 ? "All" : string.Join("; ", Overrides))}";
}
