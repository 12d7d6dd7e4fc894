using Voxmoor.Service.Configuration;
using Zorv.Persistence;

namespace Voxmoor.Tools;

/// <summary>The id is drawn once and kept with the preferences: a desktop has none that may leave the machine.</summary>
public class DeviceIdProvider : IDeviceIdProvider
{
    private readonly Pref<string> _stored = Pref.Create("DeviceId", "");

    public DeviceIdProvider() => ProblemReportData.AddHeader(() => $"DEVICE PIN = {DeviceId}");

    public IGameConfigurationService? GameConfigurationService { private get; set; }

    public string DeviceId
    {
        get
        {
            lock (_stored)
            {
                if (_stored.Value.Length == 0)
                    _stored.Value = Guid.NewGuid().ToString("N");
                return _stored.Value;
            }
        }
    }
}
