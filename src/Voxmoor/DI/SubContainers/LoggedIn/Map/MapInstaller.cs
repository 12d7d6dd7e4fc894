using Voxmoor.Controller.Game;
using Voxmoor.Module.Chat;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Service;

namespace Voxmoor.DI.SubContainers.LoggedIn.Map;

/// <summary>What lives as long as the player is on one map.</summary>
public sealed class MapInstaller(IGameInitializer gameInitializer, GameType gameType)
    : VxmrSubContainerInstaller<MapInstaller, SharedMapContext, SharedMapContext.Factory>
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Bind<IGameInitializer>().ToInstance(gameInitializer);
        Container.BindSelfAndInterfaces<Chat>().Single();
        Container.BindSelfAndInterfaces<ChatSettings>().Single();
        Container.BindSelfAndInterfaces<RentChunk>().Single();
        Container.Bind<ICraftRecipeFactory>().To<CraftRecipeFactory>().Single();
        Container.Bind<ICraft>().To<Craft>().Single();
        BindGameSpecific();
    }

    private void BindGameSpecific()
    {
        _ = gameType;
    }
}
