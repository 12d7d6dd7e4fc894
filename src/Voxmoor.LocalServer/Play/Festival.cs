using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>What is celebrated: the four great festivals in their season, and a small one in every other week.</summary>
internal sealed record Festival(pFestType Type, DateTime End)
{
    private static readonly (pFestType Type, int Month, int Day, int Days)[] Great =
    [
        (pFestType.ValentinesDay, 2, 8, 8),
        (pFestType.PatricksDay, 3, 10, 8),
        (pFestType.Halloween, 10, 24, 9),
        (pFestType.Christmas, 12, 15, 17),
    ];

    public Line Name => new($"Festivals/{Type}");

    public Line Info => new($"Festivals/{Type}_info");

    public static Festival At(DateTime now)
    {
        // A small festival lasts from Monday to Sunday, or until a great one begins.
        var end = now.Date.AddDays(7 - (((int)now.DayOfWeek + 6) % 7));
        foreach (var (type, month, day, days) in Great)
        {
            var start = new DateTime(now.Year, month, day, 0, 0, 0, now.Kind);
            if (start <= now && now < start.AddDays(days))
                return new Festival(type, start.AddDays(days));
            if (start > now && start < end)
                end = start;
        }
        return new Festival(pFestType.CustomFest, end);
    }

    public pFestEvent Describe(DateTime now, Account reader) => new()
    {
        Fest = new pFest
        {
            Type = Type,
            Name = Name.For(reader),
            Info = Info.For(reader),
            TimeLeft = (long)(End - now).TotalMilliseconds,
        },
    };
}
