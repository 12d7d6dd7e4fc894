using Voxmoor.Model.Options;
using Voxmoor.Model.View.GameConfiguration;

namespace Voxmoor.Service.Options;

public partial interface IOptionsService
{
    IOptions Options { get; }

    /// <summary>Takes over the knobs of a configuration that was just processed.</summary>
    void SetGameConfigurationOptionsSettings(GlobalSettings settings, BundleSettings bundle);
}
