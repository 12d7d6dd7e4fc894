using GameEngine.Graphics;
using Voxmoor.Scripts.Enums.View;

namespace Voxmoor.Controller.Shared.Spinner;

/// <summary>The sign that something takes a while. One that is shown later takes the place of the one before.</summary>
public interface ISpinnerController
{
    /// <summary>The player doesn't want to wait any longer.</summary>
    event Action<WaitingType>? Interrupted;

    /// <summary>Another wait has taken the place of a countdown.</summary>
    event Action? CountdownInterrupted;

    bool IsShown { get; }

    /// <summary>Ends the wait, unless it was shown with a higher priority.</summary>
    void Close(SpinnerPriority spinnerPriority);

    /// <summary>Ends this wait alone; another one that stands in its place stays.</summary>
    /// <param name="request">Whose answer it waits for; without it, any wait of this type ends.</param>
    void Close(WaitingType waitingType, MessageType? request = null);

    void SetClearFlags(CameraClear flags);

    /// <param name="request">Whose answer it waits for: a refusal ends the wait.</param>
    void Show(WaitingType waitingType, int delayCancelSeconds, SpinnerPriority spinnerPriority, MessageType? request = null);

    void ShowCountdown(int countdownSeconds);
}
