using Voxmoor.Controller.Game;
using Voxmoor.DI.Modules;
using Voxmoor.Model.Inventories;
using Voxmoor.Module.Chat;
using Voxmoor.Module.GameOver;
using Voxmoor.Module.Map.Death;
using Voxmoor.Module.Map.Empty;
using Voxmoor.Module.Map.GameMenu;
using Voxmoor.Module.Map.HomePoint;
using Voxmoor.Module.Map.PlayersList;
using Voxmoor.Module.Map.Sign;
using Voxmoor.Module.Map.StatusEffects;
using Voxmoor.Module.Map.Trade;
using Voxmoor.Module.Map.WayPoints;
using Voxmoor.Module.RentChunk;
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
        Container.Bind<IHUDInitializer>().ToInstance(gameInitializer);
        Install<EmptyViewInstaller>();
        Install<GameMenuInstaller>();
        Install<DeathInstaller>();
        Install<GameOverInstaller>();
        Bind<NauseaStatusEffectView>().Single().AtOnce();
        Bind<HeartbeatStatusEffectView>().Single().AtOnce();
        Install<Modules.MiniGameHUDInstaller>();
        Install<ChatInstaller>();
        Install<RentChunkInstaller>();
        Install<InventoryInstaller>();
        Container.BindSelfAndInterfaces<EntityInventory>();
        Bind<SignViewController, SignView>(true);
        Bind<WayPointsController, WayPointsView>(true);
        Bind<HomePointEditController, HomePointEditDialog>(true);
        Bind<HomePointsController, HomePointsView>(true);
        Bind<PlayerListItemFactory>().Single();
        Bind<PlayersListViewController, PlayersListView>(true);
        BindGameSpecific();
    }

    private void BindGameSpecific()
    {
        if (gameType == GameType.Creative)
        {
            Install<CreativeMapInstaller>();
        }
        else
        {
            Install<SurvivalMapInstaller>();
            Install<TradeInstaller>();
        }
    }
}
