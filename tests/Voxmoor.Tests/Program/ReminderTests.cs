/*
 * Covers reminders of a rent that runs out, told during play or at the next start, and start
 * messages that lead to a certain place. The rent tests send the player a rented chunk with little
 * time left and wait for the text. They keep the game's data in a temporary folder, which lets a
 * second game find what the first one planned; Dispose deletes it after the games have been
 * closed.
 */
using GameEngine.Platform;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>What reaches the player from outside the present game: reminders, and the message that started it.</summary>
public sealed class ReminderTests : IDisposable
{
    private const string Reminder = "The rent of your land";

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void TheEndOfARentIsToldInPlay()
    {
        using var game = new WholeGame(_folder);
        RentEndsIn(game, TimeSpan.FromSeconds(2));
        game.Until(() => game.Reads(Reminder), "the reminder");
    }

    [Fact]
    public void TheEndOfARentIsToldAtTheNextStart()
    {
        var file = Path.Combine(_folder, LocalNotifications.FileName);
        // The block closes the first game before the next one opens the same folder.
        using (var game = new WholeGame(_folder))
        {
            // Longer than in the test above, so that the plan can be written and the game closed
            // before the rent ends.
            RentEndsIn(game, TimeSpan.FromSeconds(5));
            game.Until(() => File.Exists(file) && File.ReadAllText(file).Contains(Reminder), "the planned reminder");
        }

        using var next = new WholeGame(_folder);
        next.Until(() => next.Reads(Reminder), "the reminder");
        // A reminder that was told must also leave the file, or it would come again at another
        // start.
        Assert.DoesNotContain(Reminder, File.ReadAllText(file));
    }

    [Fact]
    public void AMessageAboutAFestivalLeadsIntoSurvival()
    {
        using var game = new WholeGame(arguments: ["--message", "FestStarted"]);
        game.Until(() => SharedMapContext.Instance is not null, "the map");
        Assert.Equal(pGameMode.Survival, game.OnServer(player => player.Room.Record.GameMode));
    }

    [Fact]
    public void AMessageFromAPlayerOpensTheFriends()
    {
        using var game = new WholeGame(arguments: ["--message", "GenericNotification:42"]);
        game.Until(() => game.Robot.Sees("FriendshipView"), "the friends");
    }

    /// <summary>The shortest rent that can be bought lasts a day.</summary>
    private static void RentEndsIn(WholeGame game, TimeSpan left)
    {
        // A desktop asks for them first: this is the row in the options.
        Prefs.IsNotificationEnabled.Value = true;
        // The event needs a player on a map, so the map is entered before the server sends it.
        game.Enter(MenuCard.Creative);
        // Sent straight to the client without a purchase, so the time can be as short as wanted:
        // two seconds are sent as 2000.
        game.OnServer(player => player.Send(new pRentedChunksEvent
        {
            RentedChunks = { new pRentedChunk { Position = new pChunkPosition { X = 3, Z = 4 }, RentTimeLeft = (long)left.TotalMilliseconds } },
        }));
    }
}
