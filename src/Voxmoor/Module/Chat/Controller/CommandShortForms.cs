/*
 * Turns one typed line into the lines that are to be sent to the server. Expand first looks for a
 * spawn command with a count and repeats it, then for an exact match in the ShortForms table, and
 * otherwise gives the line back as it is. Lines from the table aren't expanded again. Nothing is
 * sent here; ChatController takes the result line by line.
 */
using System.Globalization;

namespace Voxmoor.Module.Chat.Controller;

/// <summary>What administrators type, and the commands that the server gets for it.</summary>
internal static class CommandShortForms
{
    /// <summary>A slip of the finger must not flood the server.</summary>
    private const int MaxRepetitions = 100;

    private const string Spawn = "/spawn";

    /// <summary>
    /// Has to stand before ShortForms, whose initializer reads it: static fields are set in the
    /// order in which they are written.
    /// </summary>
    private static readonly string[] Mobs =
    [
        "zombie", "zombie 272 0 0 316 0", "spider", "cow", "pig", "sheep", "chicken", "creeper", "rabbit", "slime", "skeleton", "witch", "ocelot", "wolf",
        "silverfish", "irongolem", "enderman", "evoker", "vex", "vindicator", "scorpion", "invisiblespider", "camel", "goat", "ostrich",
    ];

    /// <summary>
    /// Keys are matched whole and with their case, and the spellings of one entry share the same
    /// list.
    /// </summary>
    private static readonly Dictionary<string, string[]> ShortForms = Table(
        (["/g"], ["/god", "/bless", "/status clear"]),
        (["/coins"], ["/update coins 10000"]),
        (["/apples"], ["/giveme 64 322 1"]),
        (["/ci"], ["/clear inventory"]),
        (["/fill inventory", "/fi"],
            ["/give [1,2,3,4,5,6,12,13,14,15,16,17,18,19,20,21,22,23,24,25,30,31,32,35,37,38,39,40,41,42,44,45,46,47,48,49]"]),
        (["/tools pack", "/tp"],
            ["/give [276,283,267,272,268,261,262,359,259,279,286,258,275,271,278,285,257,274,270,277,284,256,273,269,293,294,292,291,290]"]),
        (["/fighter pack", "/fp"], ["/give [313,310,312,311,276,261,262]"]),
        (["/builder pack", "/bp"], ["/give [3,50,279,277,278]"]),
        (["/tile pack", "/tip"], ["/give [58,323,379,54,23,158,61]"]),
        (["/electric", "/e"], ["/give [331,143,77,72,70,69,324,96,167,46,330,76,107,23,131,287]"]),
        (["/brewing pack", "/brp"], ["/give [379,377,373,373,373,382,414,[349,3],348,378,377,376,375,372,370,396,331,353,289]"]),
        (["/brewing items", "/bi"], ["/give [382,414,[349,3],348,378,377,376,375,372,370,396,331,353,289]"]),
        (["/brewing fuel", "/bf"], ["/give me 377"]),
        (["/brewing bottles", "/bb"], ["/give [373,373,373]"]),
        (["/brewing potions", "/brpo"],
        [
            Potions(373, 8198, 8262, 8206, 8270, 8203, 8267, 8235, 8195, 8259, 8194, 8258, 8226, 8202, 8266, 8234),
            Potions(373, 8269, 8196, 8260, 8228, 8197, 8229, 8204, 8236, 8193, 8257, 8225, 8201, 8265, 8233, 8200),
            Potions(373, 8205, 8264),
        ]),
        (["/splash potions", "/sppo"],
        [
            Potions(438, 8206, 8270, 8203, 8267, 8235, 8195, 8259, 8194, 8258, 8226, 8202, 8266, 8234, 8205),
            Potions(438, 8260, 8228, 8197, 8229, 8204, 8236, 8193, 8257, 8225, 8201, 8265, 8233, 8200, 8264),
            Potions(438, 8198, 8262, 8269, 8196),
        ]),
        (["/spawn all mobs", "/sam"], [.. Mobs.Select(mob => $"{Spawn} {mob}")]));

    /// <summary>
    /// "/spawn all mobs" has no digit and so reaches the table, while "/spawn 3 cow" goes to
    /// Repeat. There "/spawn 500 cow" is cut to 100 lines, "/spawn -2 cow" gives none, and neither
    /// does a count that isn't a number or is too large for an int.
    /// </summary>
    public static IEnumerable<string> Expand(string command) =>
        command.Contains(Spawn, StringComparison.Ordinal) && command.Any(char.IsAsciiDigit) && !NamesGear(command.Split(' ')) ? Repeat(command.Split(' '))
        : ShortForms.GetValueOrDefault(command) ?? [command];

    /// <summary>In "/spawn zombie 272 0 0 316 0" the numbers are what the mob holds and wears, and no count.</summary>
    private static bool NamesGear(string[] words) =>
        words is [_, var mob, _, ..] && mob.All(char.IsAsciiLetter) && words[2..].All(word => word.All(char.IsAsciiDigit));

    /// <summary>"/spawn 3 cow" calls three cows.</summary>
    private static IEnumerable<string> Repeat(string[] words) =>
        words.Length > 2 && int.TryParse(words[1], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var count)
            ? Enumerable.Repeat($"{Spawn} {words[2]}", Math.Clamp(count, 0, MaxRepetitions))
            : [];

    /// <summary>
    /// Potions(373, 8205, 8264) gives "/give [[373,8205],[373,8264]]", one pair for each kind.
    /// </summary>
    private static string Potions(int item, params int[] kinds) => $"/give [{string.Join(',', kinds.Select(kind => $"[{item},{kind}]"))}]";

    /// <summary>
    /// A short form listed twice makes ToDictionary throw while the class is being initialized, and
    /// then no command can be expanded.
    /// </summary>
    private static Dictionary<string, string[]> Table(params (string[] Typed, string[] Sent)[] forms) =>
        forms.SelectMany(form => form.Typed.Select(typed => (typed, form.Sent))).ToDictionary(form => form.typed, form => form.Sent);
}
