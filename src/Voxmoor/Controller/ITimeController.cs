using Testables.Interface;
using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Controller;

/// <summary>
/// The one game clock: server time, ticks of 50 ms and the time of day. Its events come on the main thread, and only
/// while a map is played.
/// </summary>
public interface ITimeController : IReleasable
{
    event Action<bool>? Paused;

    /// <summary>One fixed step of the local player's movement.</summary>
    event Action? PlayerPhysicsTick;

    /// <summary>Once in each frame in which <see cref="Ticks"/> changed, however many ticks have passed.</summary>
    event Action? Tick;

    /// <summary>The tick of the day, of 24,000.</summary>
    int DayTicks { get; }

    bool IsDay { get; }
    bool IsNight { get; }
    bool IsSunRise { get; }
    bool IsSunSet { get; }

    TimeDate Now { get; }

    long ServerTimeMilliseconds { get; }

    /// <summary>Without the world's offset.</summary>
    long ServerTicks { get; }

    long Ticks { get; }

    /// <summary>Takes the server's time anew from the fastest of the next ten pings.</summary>
    void EnableTimeSync();

    void SetPaused(bool isPaused);

    /// <summary>Calls an action on every tick that a period divides, unless a slow frame skips it.</summary>
    void SubscribeToTicksCustom(Action action, int period);

    void SyncTimeAndOffset(PingEvent pingEvent);

    void UnsubscribeFromTicksCustom(Action action, int period);
}
