/*
 * Backs a substitute IToolsService whose clock properties are computed from Tick at each read,
 * while GoTo moves Tick and notifies subscribers.
 */
using Voxmoor.Service.Tools;
using Voxmoor.Tools;

namespace Voxmoor.TestSupport;

/// <summary>A clock that stands where a test puts it.</summary>
public sealed class Heaven
{
    public Heaven()
    {
        var time = Tools.TimeController;
        time.DayTicks.Returns(_ => Tick);
        time.Now.Returns(_ => new TimeDate((uint)Tick));
        time.IsDay.Returns(_ => Tick < 12000);
        time.IsSunSet.Returns(_ => Tick is >= 12000 and < 15600);
        // From 15600 to 20399 none of the three flags is true, as at 18000.
        time.IsSunRise.Returns(_ => Tick >= 20400);
    }

    public int Tick { get; set; }

    public IToolsService Tools { get; } = Substitute.For<IToolsService>();

    public void GoTo(int tick)
    {
        // Set before the event, so handlers read the new time.
        Tick = tick;
        Tools.TimeController.Tick += Raise.Event<Action>();
    }
}
