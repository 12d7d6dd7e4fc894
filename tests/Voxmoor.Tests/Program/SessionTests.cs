/*
 * Checks that a guest keeps his account id, once over two starts of the game with the same data
 * folder and once over a server that stops and starts again during play.
 */
using Voxmoor.Model.Options;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class SessionTests
{
    [Fact]
    public void TheSecondStartBelongsToTheSameGuest()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
        var ids = new List<long>();
        for (var start = 0; start < 2; start++)
        {
            // Disposed at the end of each round, so only the folder links the two starts.
            using var game = new WholeGame(folder);
            game.ToMenu();
            ids.Add(game.Get<IAccount>().Id);
        }

        Directory.Delete(folder, true);
        Assert.NotEqual(0, ids[0]);
        Assert.Equal(ids[0], ids[1]);
    }

    [Fact]
    public void ALostConnectionComesBackByItself()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var connection = game.Get<IProcessActionService>();
        var id = game.Get<IAccount>().Id;

        game.StopServer();
        // Without this wait the old connection could still pass for the restored one.
        game.Until(() => !connection.IsOnline, "the loss to be noticed");
        game.StartServer();

        game.Until(() => connection.IsOnline && game.Get<IAccount>().IsLoggedIn, "the connection to come back");
        Assert.Equal(id, game.Get<IAccount>().Id);
        Assert.True(game.Robot.Sees("MainMenuView"));
    }
}
