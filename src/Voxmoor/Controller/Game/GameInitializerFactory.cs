/*
 * Picks the initializer that matches a game type and gives it the room's id. A type without an
 * initializer is logged as an error and yields null, so a caller has to handle null before
 * starting the game.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game;

public class GameInitializerFactory : IGameInitializerFactory
{
    public IGameInitializer? GetGameInitializer(GameType gameType, pRoom room)
    {
        switch (gameType)
        {
            case GameType.Survival or GameType.Creative:
                // Both types share one class and are told apart by the type passed in. This is the
                // only case that also passes on whether the room has an owner.
                return new MultiplayerGameInitializer(gameType, room.Id, room.HasOwnerId);
            case GameType.HideAndSeek:
                return new HideAndSeekGameInitializer(gameType, room.Id);
            case GameType.Spleef:
                return new SpleefGameInitializer(gameType, room.Id);
            case GameType.HungerGames:
                return new HungerGamesGameInitializer(gameType, room.Id);
            case GameType.TntRun:
                return new TntRunGameInitializer(gameType, room.Id);
            case GameType.SkyWars:
                return new SkyWarsGameInitializer(gameType, room.Id);
            case GameType.BossBeeQueen:
                return new BossBeeQueenGameInitializer(gameType, room.Id);
            case GameType.OwnedRooms:
                // The caller knows which game is played in the room.
                Log.Error("GetGameInitializer OwnedRooms",
                    new ArgumentException($"GetGameInitializer should not be called with GameType: {gameType}"));
                return null;
            default:
                // The exception is built for the log and not thrown, so control goes on to the
                // null result.
                Log.Error("GetGameInitializer default", new ArgumentException($"Unknown game type {gameType}"));
                return null;
        }
    }
}
