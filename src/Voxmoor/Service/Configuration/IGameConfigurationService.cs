using Voxmoor.Model.View.GameConfiguration;

namespace Voxmoor.Service.Configuration;

public interface IGameConfigurationService
{
    /// <summary>Hosts the current mode.</summary>
    GameConfigurationServer Server { get; }
}
