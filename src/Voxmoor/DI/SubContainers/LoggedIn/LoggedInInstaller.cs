using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Voxmoor.Service;

namespace Voxmoor.DI.SubContainers.LoggedIn;

/// <summary>What lives from one login to the next.</summary>
public sealed class LoggedInInstaller(pUserAccount account)
    : VxmrSubContainerInstaller<LoggedInInstaller, SharedLoggedInContext, SharedLoggedInContext.Factory>
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Bind<pUserAccount>().ToInstance(account);
        Container.Bind<ICurrentRoom>().To<OfflineCurrentRoom>().Single();
        Bind<MemoryController>().Single().AtOnce();
    }
}
