using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game;

public interface IGameInitializerFactory
{
    /// <returns>None for a mode that this client doesn't know.</returns>
    IGameInitializer? GetGameInitializer(GameType gameType, pRoom room);
}
