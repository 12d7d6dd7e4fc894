using Voxmoor.Service.Configuration;
using Zorv.Persistence;

namespace Voxmoor.Tools;

/// <summary>The id is drawn once and kept with the secrets: a desktop has none that may leave the machine.</summary>
public class DeviceIdProvider : IDeviceIdProvider
{
    private readonly Pref<string> _stored = Pref.Create("DeviceId", "");
    private string? _deviceId;

    public DeviceIdProvider() => ProblemReportData.AddHeader(() => $"DEVICE PIN = {DeviceId}");

    public IGameConfigurationService? GameConfigurationService { protected get; set; }

    public string DeviceId
    {
        get
        {
            lock (_stored)
                return _deviceId ??= Create().Replace("\0", "");
        }
    }

    protected virtual string Create()
    {
        if (_stored.Value.Length == 0)
            _stored.Value = Guid.NewGuid().ToString("N");
        return _stored.Value;
    }
}
