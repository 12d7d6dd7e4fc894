/*
 * Keeps the state of the seasonal event: its texts, its type and the moment it ends on the
 * server's clock. Update takes in what the server sends, and the time properties are computed from
 * the end time whenever they are read. Changes go out as FestUpdatedSignal, whose first argument
 * is true for news, false once seen and null for a plain update.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Zorv.Model;

namespace Voxmoor.Module.Fest;

public class Fest(IToolsService toolsService) : BaseModel, IFest
{
    /// <summary>
    /// The end time is recomputed from the time left at each update, so it wavers for one and the
    /// same event. An end 400 ms later than the stored one is no news; one 1001 ms later is.
    /// </summary>
    private const int UnreadToleranceMs = 1000;

    private static readonly Dictionary<pFestType, string> Sprites = new()
    {
        [pFestType.CustomFest] = "Store/Sun",
        [pFestType.PatricksDay] = "Store/Clover",
        [pFestType.ValentinesDay] = "Store/Heart",
        [pFestType.Halloween] = "Store/Pumpkin",
        [pFestType.Christmas] = "Store/Snowflake",
    };

    private readonly ITimeController _timeController = toolsService.TimeController;
    private long _endTimeMs;

    public string? Message { get; private set; }
    public string? Name { get; private set; }
    public pFestType Type { get; private set; }

    // Before the first synchronisation there is no event either.
    public bool IsFestAvailable => _endTimeMs > 0 && _timeController.ServerTimeMilliseconds < _endTimeMs;

    public TimeSpan TimeLeft => IsFestAvailable ? TimeSpan.FromMilliseconds(_endTimeMs - _timeController.ServerTimeMilliseconds) : TimeSpan.Zero;

    public string TimerText
    {
        get
        {
            var left = TimeLeft;
            return left.Days < 1
                ? $"{left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}"
                : string.Format(LangResources.Game.TTLDaysHours, left.Days, left.Hours);
        }
    }

    /// <summary>The player hasn't been told of this event yet.</summary>
    public bool HasUnread => _endTimeMs - Prefs.TimeShownFestNotification.Value > UnreadToleranceMs;

    public string GetSpriteName() => Sprites.GetValueOrDefault(Type, Sprites[pFestType.CustomFest]);

    public void Update(pFest? fest)
    {
        // Without a server time the end time below couldn't be computed.
        if (ServerTime.Initial == 0)
            return;
        // A null leaves the last event in place, which then ends by its own time.
        if (fest != null)
        {
            (Name, Message, Type) = (fest.Name, fest.Info, fest.Type);
            _endTimeMs = _timeController.ServerTimeMilliseconds + fest.TimeLeft;
        }

        Publish(new FestUpdatedSignal(null, this));
    }

    public void ProcessFestBlockDestroyed()
    {
        if (!HasUnread)
            return;
        Publish(new FestUpdatedSignal(true, this));
        // Storing the end time turns HasUnread off, so further blocks stay silent for this event.
        Prefs.TimeShownFestNotification.Value = _endTimeMs;
    }

    public void ResetUnread() => Publish(new FestUpdatedSignal(false, this));
}
