using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>What is celebrated: the four great festivals in their season, and a small one in every other week.</summary>
internal sealed record Festival(pFestType Type, string Name, string Info, DateTime End)
{
    private static readonly (pFestType Type, string Name, string Info, int Month, int Day, int Days)[] Great =
    [
        (pFestType.ValentinesDay, "Festival of Hearts", "Heart blocks are hidden in the meadows", 2, 8, 8),
        (pFestType.PatricksDay, "Clover Days", "Clover blocks bring luck and coupons", 3, 10, 8),
        (pFestType.Halloween, "Pumpkin Nights", "Who is afraid of pumpkins? Break them!", 10, 24, 9),
        (pFestType.Christmas, "Snow Festival", "Gifts lie about in the land", 12, 15, 17),
    ];

    public static Festival At(DateTime now)
    {
        // A small festival lasts from Monday to Sunday, or until a great one begins.
        var end = now.Date.AddDays(7 - (((int)now.DayOfWeek + 6) % 7));
        foreach (var (type, name, info, month, day, days) in Great)
        {
            var start = new DateTime(now.Year, month, day, 0, 0, 0, now.Kind);
            if (start <= now && now < start.AddDays(days))
                return new Festival(type, name, info, start.AddDays(days));
            if (start > now && start < end)
                end = start;
        }
        return new Festival(pFestType.CustomFest, "Sun Festival", "Sun blocks shine in the meadows this week", end);
    }

    public pFestEvent Describe(DateTime now, Account reader) => new()
    {
        Fest = new pFest
        {
            Type = Type,
            Name = Line.Plain(Name).For(reader),
            Info = Line.Plain(Info).For(reader),
            TimeLeft = (long)(End - now).TotalMilliseconds,
        },
    };
}
