using Voxmoor.DI.Modules;
using Zorv.Inject;

namespace Voxmoor.DI.SubContainers.LoggedIn.Map;

/// <summary>What only creative maps have.</summary>
public sealed class CreativeMapInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<CreativeMapInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
    }
}
