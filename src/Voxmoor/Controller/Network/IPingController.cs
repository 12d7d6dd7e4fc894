using Testables.Interface;

namespace Voxmoor.Controller.Network;

/// <summary>Keeps the connection alive and measured.</summary>
public interface IPingController : IReleasable
{
    /// <summary>The server has been silent for too long. Raised on the main thread, once per start.</summary>
    event Action? ConnectionLost;

    /// <summary>A ping is due; the argument tells whether the user is active. Raised on any thread.</summary>
    event Action<bool>? PingAction;

    /// <summary>Of the last 50 round trips, in milliseconds; not a number before the first.</summary>
    float GetAveragePing();

    bool IsUserIdle();

    void StartAndSyncTime();

    void Stop();

    /// <summary>Any message from the server counts as a sign of life.</summary>
    void UpdateEventReceivedTime();

    void UserActivity();
}
