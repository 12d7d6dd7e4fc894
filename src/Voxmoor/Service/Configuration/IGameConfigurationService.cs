using Voxmoor.Model.View.GameConfiguration;

namespace Voxmoor.Service.Configuration;

public partial interface IGameConfigurationService
{
    /// <summary>The configuration in force.</summary>
    IGameConfiguration Configuration { get; }

    /// <summary>Hosts the current mode.</summary>
    GameConfigurationServer Server { get; }
}
