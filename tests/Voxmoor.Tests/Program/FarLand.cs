using GameEngine.Input;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Service.Map;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>
/// A floor in the sky, where client and server count differently along both axes and neither has a zero: a position that is
/// converted twice, or not at all, misses by hundreds of blocks.
/// </summary>
internal static class FarLand
{
    /// <summary>Where the player stands, as the server counts.</summary>
    public static readonly BlockPos Feet = new(21 * 16 + 8, 110, -19 * 16 + 8);

    private const int Radius = 7;

    private static readonly BlockPos Arrival = Feet + (-32, 0, 48);

    public static void Visit(WholeGame game)
    {
        game.OnServer(player =>
        {
            foreach (var middle in new[] { Arrival, Feet })
            {
                player.Room.Chunks.ColumnAt(middle.Chunk);
                for (var x = -Radius; x <= Radius; x++)
                {
                    for (var z = -Radius; z <= Radius; z++)
                        player.Room.Edits.Set(middle + (x, -1, z), Ids.DirtId);
                }
            }
        });
        // The first teleport moves the client's origin; the second one is too short for that.
        foreach (var goal in new[] { Arrival, Feet })
        {
            game.OnServer(player => player.Room.Travel.Teleport(player, Place.On(goal)));
            WaitUntilAt(game, goal);
        }

        Assert.Equal(new Vector2i(2, -3), game.Get<IPlayerController>().ChunkPosition);
    }

    /// <summary>A cell of the server's as the client counts.</summary>
    public static Vector3i OnClient(WholeGame game, BlockPos at) =>
        new Vector3i(at.X, at.Y, at.Z) - game.Get<ICoordinatesOffsetService>().RemoveOffsetForWorldPosition(Vector3i.Zero);

    /// <summary>Until both sides agree that the player stands in a cell, and he can play.</summary>
    public static void WaitUntilAt(WholeGame game, BlockPos at) => game.Until(
        () => game.Get<IPlayerController>() is { Enabled: true } me && me.Position3I == OnClient(game, at) && Mouse.Locked
            && game.Get<Model.Entity.Player>().IsGrounded && game.OnServer(player => player.Place.Block == at),
        $"the arrival at {at}");
}
