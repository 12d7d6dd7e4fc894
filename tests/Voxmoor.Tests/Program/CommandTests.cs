/*
 * Sends the chat commands that the client's palette offers to the server and checks that each is
 * carried out. The first test types one command by hand, then passes the others to the chat
 * controller and judges the server by its answers, which a signal collects in a list. The second
 * compares the achievements of the palette with those of the server.
 */
using System.Text.RegularExpressions;
using GameEngine.Input;
using GameEngine.Ui.Controls;
using Module.Chat.ChatCommandHelper;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Model.Options;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Signals.Chat.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class CommandTests
{
    /// <summary>Those that the client carries out or passes on by itself, and the one that needs another map.</summary>
    private static readonly string[] Elsewhere = ["/logger", "/add", "/teleport", "/show", "/hide", "/seeker"];

    [Fact]
    public void TheServerCarriesOutEveryCommandOfThePaletteForAPrivilegedAccount()
    {
        using var game = new WholeGame(arguments: ["--privileged", "first"]);
        game.Enter(MenuCard.Survival);
        var answers = new List<string>();
        game.Get<MySignals>().Subscribe<AddChatMessageSignal>(signal => answers.Add(signal.Message));
        // The first account is privileged through the argument above; without it the commands
        // below would have no right to run.
        Assert.True(game.Get<IAccount>().IsPrivilegeStatus);

        game.Robot.Press(Key.T);
        game.Until(() => InputField.Selection != null, "the chat");
        InputQueue.Enter("/coins");
        game.Robot.Frames(3);
        game.Robot.Press(Key.Enter);
        game.Until(() => game.OnServer(player => player.Account.Coins) == 10_000, "the coins");

        // Whoever looks down calls no tilted creature.
        game.OnServer(player => player.Place = player.Place with { Pitch = 40 });
        var chat = SharedMapContext.Instance!.Resolve<IChatController>();
        var hadChargedCreeper = false;
        // Palette gives one command for each value of a placeholder and cuts off what follows "["
        // or "#": "/a {b} [c]" with the values x and y becomes "/a x" and "/a y". Elsewhere
        // excludes by prefix.
        foreach (var command in Palette().Where(command => !Elsewhere.Any(command.StartsWith)))
        {
            // Protected again, and with room for more; the last answer tells that all before it have come.
            answers.Clear();
            foreach (var line in new[] { "/ci", command, "/god" })
                chat.OnSubmitClicked(line);
            // An unknown command, sent last: once its answer is there, those to the three lines
            // before it are too.
            chat.OnSubmitClicked("/nonsense");
            game.Until(() =>
            {
                // It blows up soon after it is called.
                hadChargedCreeper |= game.OnServer(player =>
                    player.Room.Life.Mobs.Any(mob => mob is { Type: pMapEntityType.Creeper, IsCharged: true, Place.Pitch: 0 }));
                return answers.Exists(answer => answer.StartsWith("Unknown"));
            }, $"the answer to {command}");
            // Keeps the answers that name a command and drops the last, which belongs to
            // "/nonsense". At least three have to remain, one for each line sent.
            var own = answers.Where(answer => answer.Contains('/')).SkipLast(1).ToList();
            Assert.True(own.Count >= 3 && own.All(answer => answer.StartsWith("Done")), $"{command}: {string.Join("; ", answers)}");
        }

        chat.OnSubmitClicked("/apples");
        game.Until(() => game.OnServer(player => player.Inventory.Count(Ids.GoldAppleId, 1, 0, Player.MainSlots)) == 64, "the apples");
        Assert.True(hadChargedCreeper);

        // Left out of the loop because it leads to another place, and so sent at the very end.
        chat.OnSubmitClicked(Palette().Single(command => command.StartsWith("/teleport")));
        game.Until(() => game.OnServer(player => player.Place.Block) is { X: 69, Z: -79 }, "the teleport");
    }

    /// <summary>
    /// Compares in one direction: the server may have achievements that the palette doesn't offer,
    /// but not the other way round.
    /// </summary>
    [Fact]
    public void TheServerHasEveryAchievementOfThePalette() =>
        Assert.Empty(ChatCommandLists.ById["achievement"].Except(Goals.Achievements.Select(goal => goal.Id)));

    /// <summary>Each entry with each of its values; of the achievements, one stands for all.</summary>
    private static IEnumerable<string> Palette() => ChatCommandLists.Ready
        .SelectMany(entry => Regex.Match(entry, "{(.*?)}") is { Success: true } hole
            ? ChatCommandLists.ById[hole.Groups[1].Value].Where(value => hole.Value != "{achievement}" || value == "kill_zombie")
                .Select(value => entry.Replace(hole.Value, value))
            : [entry])
        .Select(entry => entry.Split('[', '#')[0].Trim()).Where(command => command.Length > 0);
}
