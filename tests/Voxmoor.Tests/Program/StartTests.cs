/*
 * Whole games are started to see how a start ends: logged in at the menu, or, with too little free
 * space, with an explanation that must be confirmed before the game asks to quit.
 */
using GameEngine.Loop;
using Voxmoor.Model.Options;
using Voxmoor.View.Game.Shared;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class StartTests
{
    [Fact]
    public void TheGameStartsAsAGuest()
    {
        using var game = new WholeGame();
        game.ToMenu();

        Assert.True(game.Get<IAccount>().IsLoggedIn);
    }

    [Fact]
    public void AFullDiskIsAllThatTheGameTellsBeforeItEnds()
    {
        var freeSpace = EntryPoint.FreeSpace;
        // The probe is static, so the finally block restores it for later games.
        EntryPoint.FreeSpace = static () => 99;
        try
        {
            using var game = new WholeGame();
            game.Until(() => game.Reads(NotEnoughSpaceDialog.GetNotEnoughFreeSpaceAlertText()), "the explanation");
            Assert.False(Application.QuitRequested);
            game.ClickText("Ok");
            Assert.True(Application.QuitRequested);
        }
        finally
        {
            EntryPoint.FreeSpace = freeSpace;
        }
    }
}
