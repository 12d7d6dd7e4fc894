namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>Whether clients measure their frames, and from when on a frame is worth a report. 0 leaves a limit as it is.</summary>
public class ProfilerConfig
{
    public bool Enabled { get; set; }
    public long AnrFrameDurationMillis { get; set; }
    public long SlowFrameDurationMillis { get; set; }
    public long SlowMainThreadQueueMillis { get; set; }
}
