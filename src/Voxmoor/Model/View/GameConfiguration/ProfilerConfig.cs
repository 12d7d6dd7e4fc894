/*
 * Carries the profiler's switch and its limits in milliseconds as XML attributes; one that is
 * missing leaves false or 0, as no other defaults are set.
 */
using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

public class ProfilerConfig
{
    [XmlAttribute("enabled")]
    public bool Enabled { get; set; }

    /// <summary>From here on a frame counts as not responding.</summary>
    [XmlAttribute("anrFrameDurationMillis")]
    public long AnrFrameDurationMillis { get; set; }

    [XmlAttribute("slowFrameDurationMillis")]
    public long SlowFrameDurationMillis { get; set; }

    [XmlAttribute("slowMainThreadQueueMillis")]
    public long SlowMainThreadQueueMillis { get; set; }
}
