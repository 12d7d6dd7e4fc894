using GameEngine.Scene;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Map;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.RentChunk.Model;
using Voxmoor.Tools.Map;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>The land around a player of the whole game, through all that can happen to it.</summary>
public sealed class MapTests
{
    [Fact]
    public void AConnectionLostOnTheWayCostsNoLand()
    {
        using var game = new WholeGame();
        game.Choose(MenuCard.Survival);
        game.Until(() => game.Get<IMap>().Ready, "the first land", 60);
        Assert.True(game.Robot.Sees("ProgressBarView"));
        game.Get<IProcessActionService>().CloseSession(true);
        game.Until(() => IsWhole(game), "the map", 90);

        // And once more while the next land comes.
        var player = game.Get<IPlayerController>();
        player.SetPosition(player.Position + new System.Numerics.Vector3(100, 10, 0));
        game.Until(() => !IsWhole(game), "new land to be asked for");
        game.Get<IProcessActionService>().CloseSession(true);
        game.Until(() => IsWhole(game), "the land around the player", 90);
    }

    [Fact]
    public void ATeleportAcrossTheMapBringsAllOfTheLandThere()
    {
        using var game = new WholeGame();
        Join(game, MenuCard.Creative);
        foreach (var column in new[] { 20, -20, -18 })
        {
            // Nobody is sent into the sea: the next chunk may be land.
            var target = new Vector2i(column, -21);
            var isRefused = true;
            game.Get<ITeleportService>().TeleportFailed += _ => isRefused = true;
            while (isRefused)
            {
                isRefused = false;
                target += new Vector2i(0, 1);
                game.Get<MySignals>().Publish(new TeleportToChunkSignal(target));
                game.Until(() => isRefused || IsAt(target) && !game.Get<ITeleportService>().IsTeleporting && IsWhole(game), $"chunk {target}", 60);
            }
        }

        // Land that is rented shows it at once, and stays where it is.
        var here = game.Get<IMap>().GetChunk(game.Get<IPlayerController>().ChunkPosition);
        game.Get<IProcessActionService>().RentChunks([game.Get<ICoordinatesOffsetService>().RemoveOffset(here.Position)], 1);
        game.Until(() => here.RentStatus == ChunkRentStatus.RentedByCurrentPlayer, "land of one's own");
        Assert.Same(here, game.Get<IMap>().GetChunk(here.Position));

        // The others' land is gray then. What the player has switched off stays off, whatever is heard of the land.
        game.Until(() => Prefs.HadEverRentedChunk.Value && IsOthersLandGray(), "gray land");
        game.Get<IMapController>().HighlightPlayersRentedChunks(false, true);
        game.Get<MySignals>().Publish(new RentChunkUpdatedSignal(here));
        game.Robot.Wait(0.5);
        Assert.False(IsOthersLandGray());

        // From two chunks away, which every view distance covers, it stands out until the player wants it no more.
        var player = game.Get<IPlayerController>();
        player.SetPosition(player.Position + new System.Numerics.Vector3(2 * Chunk.SIZE_X, 10, 0));
        game.Robot.Wait(0.5);
        game.Get<IMapController>().HighlightPlayersRentedChunks(true, true);
        Assert.True(IsOthersLandGray());
        game.Get<IProcessActionService>().CloseSession(true);
        game.Until(() => !game.Get<IProcessActionService>().IsOnline, "the lost connection");
        game.Until(() => game.Get<IProcessActionService>().IsOnline && IsWhole(game), "the land after a lost connection", 60);
        Assert.True(IsOthersLandGray());

        bool IsOthersLandGray() => game.Get<IMap>().GetChunksPositions().Any(position => game.Get<IMap>().GetChunk(position).IsGrayscale);

        bool IsAt(Vector2i chunk) =>
            game.Get<ICoordinatesOffsetService>().RemoveOffset(game.Get<IPlayerController>().ChunkPosition) == chunk;
    }

    /// <summary>The first visit makes what is kept for the next ones.</summary>
    [Fact]
    public void AMapLeavesNothingBehind()
    {
        using var game = new WholeGame();
        var left = new List<string[]>();
        foreach (var card in new[] { MenuCard.Survival, MenuCard.Creative, MenuCard.Survival, MenuCard.Creative })
        {
            Join(game, card);
            game.Get<MySignals>().Publish(new LeaveMapSignal());
            game.Until(() => SharedMapContext.Instance == null && game.Robot.Sees("MainMenuView"), "the menu", 60);
            game.Robot.Wait(1);
            // Each kind of particle has one object, which is made whenever it is first needed, and kept.
            left.Add([.. SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Transform>(true))
                .Select(transform => transform.SceneObject.Path).Where(path => !path.StartsWith("ParticlePoolContainer")).Order()]);
        }

        Assert.Equal(left[1], left[2]);
        Assert.Equal(left[2], left[3]);
    }

    private static void Join(WholeGame game, MenuCard card)
    {
        game.Choose(card);
        game.Until(() => SharedMapContext.Instance is not null && IsWhole(game), "the map", 90);
    }

    private static bool IsWhole(WholeGame game) =>
        !game.Robot.Sees("ProgressBarView") && game.Get<IMapController>() is { IsAllChunksBuilt: true } land && land.CheckWhetherAllChunkletsBuilt();
}
