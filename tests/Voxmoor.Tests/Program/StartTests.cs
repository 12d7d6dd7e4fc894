using Voxmoor.Model.Options;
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
}
