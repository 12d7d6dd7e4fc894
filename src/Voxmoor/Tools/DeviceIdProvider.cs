using System.Security.Cryptography;
using System.Text;
using Voxmoor.Service.Configuration;
using Zorv.Persistence;

namespace Voxmoor.Tools;

/// <summary>The id is drawn once and kept with the secrets: a desktop has none that may leave the machine.</summary>
public class DeviceIdProvider : IDeviceIdProvider
{
    private readonly Pref<string> _stored = Pref.Create("DeviceId", "");
    private string? _deviceId;

    /// <remarks>The id is a guest's password: a report gets only enough of its digest to tell devices apart.</remarks>
    public DeviceIdProvider() =>
        ProblemReportData.AddHeader(() => $"DEVICE PIN = {Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(DeviceId)), 0, 6)}");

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
