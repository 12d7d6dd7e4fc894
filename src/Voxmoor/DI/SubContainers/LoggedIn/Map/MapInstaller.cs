using Voxmoor.Controller.Game;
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
        BindGameSpecific();
    }

    private void BindGameSpecific()
    {
        _ = gameType;
    }
}
