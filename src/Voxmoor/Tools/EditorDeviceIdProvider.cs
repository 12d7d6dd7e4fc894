namespace Voxmoor.Tools;

/// <summary>Each working copy of a developer is a device of its own.</summary>
public sealed class EditorDeviceIdProvider : DeviceIdProvider
{
    // The runtime's hash of a text differs from run to run.
    protected override string Create() => $"{base.Create()}{Convert.ToUInt32(Tools.GenerateMD5(AppContext.BaseDirectory)[..8], 16)}";
}
