using Voxmoor.Service.Configuration;

namespace Voxmoor.Tools;

/// <summary>Names this installation to the game server.</summary>
public partial interface IDeviceIdProvider
{
    IGameConfigurationService? GameConfigurationService { set; }

    string DeviceId { get; }
}
