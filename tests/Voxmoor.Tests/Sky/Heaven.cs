/*
 * Fakes the time service by answering calls by accessor name, with anything unlisted giving null.
 * Answers are worked out from Tick when asked, so setting Tick serves code that polls, while GoTo
 * also calls the subscribed handlers.
 */
using Voxmoor.Controller;
using Voxmoor.Service.Tools;
using Voxmoor.Tools;

namespace Voxmoor.Tests.Sky;

/// <summary>A clock that stands where a test puts it.</summary>
internal sealed class Heaven
{
    private Action? _tick;

    public Heaven()
    {
        Time = Fake.Of<ITimeController>((method, arguments) =>
        {
            switch (method.Name)
            {
                case "add_Tick":
                    _tick += (Action)arguments[0]!;
                    return null;
                case "remove_Tick":
                    _tick -= (Action)arguments[0]!;
                    return null;
                default:
                    // From 15600 up to 20399 day, sunset and sunrise are all false, which leaves
                    // night.
                    return method.Name switch
                    {
                        "get_DayTicks" => Tick,
                        "get_Now" => new TimeDate((uint)Tick),
                        "get_IsDay" => Tick < 12000,
                        "get_IsSunSet" => Tick is >= 12000 and < 15600,
                        "get_IsSunRise" => Tick >= 20400,
                        _ => null,
                    };
            }
        });
        Tools = Fake.Of<IToolsService>((method, _) => method.Name == "get_TimeController" ? Time : null);
    }

    public int Tick { get; set; }

    public ITimeController Time { get; }

    public IToolsService Tools { get; }

    public void GoTo(int tick)
    {
        // Set first, so that handlers already read the new time.
        Tick = tick;
        _tick?.Invoke();
    }
}
