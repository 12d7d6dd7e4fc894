/*
 * Joins a configured room and leaves it again by publishing signals, without a click on a map's
 * card. The land counts as loaded once the state is on the map and all chunks are built. Each game
 * type gets two visits in one game, so the second shows that the first has left the client able to
 * join again.
 */
using Voxmoor.Controller.Map;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>From the menu into a world and back, in the whole game.</summary>
public sealed class JoiningTests
{
    [Theory]
    [InlineData(GameType.Creative)]
    [InlineData(GameType.Survival)]
    public void AWorldIsLoadedAndLeft(GameType gameType)
    {
        using var game = new WholeGame();
        game.ToMenu();
        var mode = game.Get<IGameConfigurationService>().GetModeByGameType(gameType)!;
        // The mode is parsed from the name of the game type, so both enums must share that name,
        // or Parse throws.
        var room = new pRoom { Id = mode.RoomId, ServerId = mode.ServerId, GameMode = Enum.Parse<pGameMode>($"{gameType}") };
        var state = game.Get<IToolsService>().AppStateManager;
        for (var visit = 0; visit < 2; visit++)
        {
            game.Get<SignalBus>().Publish(new StartOwnedRoomGameSignal(room));
            game.Until(() => state.IsOnMap && game.Get<IMapController>().IsAllChunksBuilt, "the land", 60);
            Assert.True(game.Get<IMap>().Ready);
            game.Robot.Wait(1);
            game.Get<SignalBus>().Publish(new Voxmoor.Signals.Map.Navigation.LeaveMapSignal());
            game.Until(() => state.IsLoggedIn, "the way back");
            game.ToMenu();
        }
    }
}
