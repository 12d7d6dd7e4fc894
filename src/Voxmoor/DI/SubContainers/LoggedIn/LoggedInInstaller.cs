using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Module.Leaderboard;
using Voxmoor.Module.Sales.Model;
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
        Container.Bind<ICurrentRoom>().To<CurrentRoom>().Single();
        Container.BindSelfAndInterfaces<FriendsChatHistory>().Single();
        Container.BindSelfAndInterfaces<Friends>().Single();
        Container.BindSelfAndInterfaces<Leaderboard>().Single();
        Container.BindSelfAndInterfaces<Achievements>().Single();
        BindShops();
        Bind<MemoryController>().Single().AtOnce();
    }

    private void BindShops()
    {
        Container.BindSelfAndInterfaces<ServicesShop>().Single();
        Container.BindSelfAndInterfaces<GlobalShop>().Single();
        Container.BindSelfAndInterfaces<TraderShop>().Single();
        Container.BindSelfAndInterfaces<DailyBonusShop>().Single();
        Container.BindSelfAndInterfaces<MiniGameRewardsShop>().Single();
        Container.BindSelfAndInterfaces<ProShop>().Single();
        Container.BindSelfAndInterfaces<EggWarsShop>().Single();
        Container.BindSelfAndInterfaces<Shops>().Single();
    }
}
