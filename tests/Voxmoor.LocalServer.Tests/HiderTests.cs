/*
 * Sets a player above a hay bale at a given offset and passes seconds to a hider until it hides or
 * five have gone by. All of that runs in one call on the realm's loop, and the outcome is compared
 * afterwards.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rounds;

namespace Voxmoor.LocalServer.Tests;

public class HiderTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Theory]
    [InlineData(0.5, 0.5, false, true)]
    [InlineData(1.2, 0.5, true, false)]
    [InlineData(1.2, 0.5, false, true)]
    [InlineData(1.2, -0.2, false, true)]
    [InlineData(1.4, 0.5, false, false)]
    public async Task AHiderStandsInTheMiddleOfTheBlockThatBearsHimUnlessAnotherDoes(double x, double z, bool isTaken, bool isHidden)
    {
        var (client, player) = await fixture.Enter($"hider {x} {z} {isTaken}");
        await using var _ = client;
        var (hider, block) = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var hay = player.Place.Block with { Y = 120 };
            player.Room.Edits.Set(hay, Ids.HayBale);
            player.Place = player.Place with { X = hay.X + x, Y = hay.Y + 1, Z = hay.Z + z };
            var hider = new Hider(player);
            for (var second = 0; second < 5 && !hider.IsHidden; second++)
                hider.PassSecond(isTaken ? [hay.Up] : []);
            return (hider, hay);
        });
        Assert.Equal(isHidden, hider.IsHidden);
        // Offsets such as x = 1.2 or z = -0.2 start him in a neighbouring block, so hiding must
        // have moved him. If he fails to hide, he must still be outside the middle block.
        Assert.Equal(isHidden, player.Place.Block == block.Up);
    }
}
