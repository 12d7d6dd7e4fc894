using Voxmoor.Model.Persistence;

namespace Voxmoor.Tools;

public static class TouchMode
{
    /// <summary>The player plays with fingers on the screen, and keys do nothing on a map.</summary>
    public static bool IsOn => !DeviceInfo.IsStandalone || Prefs.WSATouchControl.Value;
}
