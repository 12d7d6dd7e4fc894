using System.Text.RegularExpressions;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Commands;

/// <summary>Chat lines that begin with a slash: carried out for a privileged account, refused for all others, and never said aloud.</summary>
internal static partial class ChatCommands
{
    /// <summary>A list of items is longer than any chat line.</summary>
    public const int LongestCommand = 512;

    /// <param name="Name">One or more words.</param>
    /// <param name="Run">Gets the words after the name; false when it can't use them.</param>
    private sealed record Command(string Name, string Arguments, Func<Player, string[], bool> Run);

    private const string SurvivalOnly = "(Survival)";

    /// <summary>A name stands before the shorter ones that it begins with.</summary>
    private static readonly Command[] All =
    [
        new("god", "", (player, _) => PlayerCommands.Protect(player, isOn: true)),
        new("nogod", "", (player, _) => PlayerCommands.Protect(player, isOn: false)),
        new("heal", "[POINTS]", PlayerCommands.Heal),
        new("eat", "", (player, _) => PlayerCommands.Feed(player)),
        new("bless", "", (player, _) => PlayerCommands.Bless(player)),
        new("status", "all|clear", PlayerCommands.Status),
        new("update coins", "AMOUNT", PlayerCommands.SetCoins),
        new("ban", "NICKNAME", (player, words) => PlayerCommands.Ban(player, words, isBanned: true)),
        new("unban", "NICKNAME", (player, words) => PlayerCommands.Ban(player, words, isBanned: false)),
        new("giveme", "[COUNT] ITEM [DATA]", ItemCommands.GiveOne),
        new("give me", "[COUNT] ITEM [DATA]", ItemCommands.GiveOne),
        new("give", "[ITEM,[ITEM,DATA],...]", ItemCommands.GiveList),
        new("clear inventory", "", (player, _) => ItemCommands.Clear(player)),
        new("spawn", "MOB [HAND HELMET CHEST LEGS BOOTS]", WorldCommands.Spawn),
        new("teleport", "X Z", WorldCommands.Teleport),
        new("set time", "day|night", WorldCommands.SetTime),
        new("weather", "clear|rain|thunder", WorldCommands.SetWeather),
        new("thunderbolt", "", (player, _) => WorldCommands.Strike(player)),
        new("seeker", "(Hide and Seek)", (player, _) => WorldCommands.Volunteer(player)),
        new("achievement activate", $"ID {SurvivalOnly}", GoalCommands.Activate),
        new("achievement set progress", $"ID [COUNT] {SurvivalOnly}", GoalCommands.SetProgress),
        new("achievement set state", $"ID STATE {SurvivalOnly}", GoalCommands.SetState),
        new("achievement complete", $"[ID] {SurvivalOnly}", GoalCommands.Complete),
        new("quests finish", SurvivalOnly, (player, _) => GoalCommands.FinishQuests(player)),
        new("help", "", (player, _) => Help(player)),
    ];

    /// <summary>The text after the slash, if the message is a command. Clients put a colour tag before it.</summary>
    public static string? Find(string message) => Slash().Match(message) is { Success: true } match ? message[match.Length..] : null;

    public static void Run(Player player, string text)
    {
        if (!player.Room.Realm.Privilege.IsHeldBy(player.Account))
        {
            player.Whisper(new Line("Server/CommandsForAdministrator"));
            return;
        }
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (var command in All)
        {
            var name = command.Name.Split(' ');
            if (!words.Take(name.Length).SequenceEqual(name, StringComparer.OrdinalIgnoreCase))
                continue;
            var isDone = command.Run(player, words[name.Length..]);
            player.Whisper(isDone ? new Line("Server/CommandDone", command.Name) : new Line("Server/CommandFailed", command.Name, command.Arguments));
            return;
        }
        player.Whisper(new Line("Server/CommandUnknown"));
    }

    /// <summary>The words as numbers; nothing unless all of them are whole numbers from 0.</summary>
    public static int[]? Numbers(IEnumerable<string> words)
    {
        int[] numbers = [.. words.Select(word => int.TryParse(word, out var number) ? number : -1)];
        return numbers.All(number => number >= 0) ? numbers : null;
    }

    private static bool Help(Player player)
    {
        var names = string.Join(", ", All.Select(command => $"/{command.Name}"));
        player.Whisper(new Line("Server/CommandList", names));
        player.Send(new pOpenBrowserEvent { Url = player.Room.Realm.Links.Help });
        return true;
    }

    [GeneratedRegex(@"^(\[[0-9A-Fa-f]{6}\])?\s*/")]
    private static partial Regex Slash();
}
