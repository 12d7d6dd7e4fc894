using Testables.Interface;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Service;

/// <summary>
/// Makes intents of gestures: a resting finger digs, a tap builds, a drag turns the view. Positions are pixels.
/// </summary>
public interface IFingerInputService : IPointerInput, IReleasable
{
    event Action<Vector2>? Build;

    /// <summary>In every frame of digging.</summary>
    event Action<Vector2, DigEventArgs>? Dig;

    event Action<int, Vector2>? DigStart;
    event Action<int>? DigStop;
    event Action<int, Vector2>? DragBegin;
    event Action<int, Vector2>? DragEnd;
    event Action<Vector2>? DragMove;

    /// <summary>Pitch, yaw and 0 in degrees.</summary>
    event Action<Vector3>? Look;

    /// <summary>False takes the mark away.</summary>
    event Action<bool, Vector2>? Select;

    /// <summary>Whether gestures count.</summary>
    bool Enabled { get; set; }

    /// <summary>The block is broken. A button that is still held begins to dig anew.</summary>
    void FinishDig(float elapsedTime);

    /// <param name="angle">Pitch and yaw.</param>
    void InitializeRotationAngle(Vector2 angle);

    void SetIsNewBlockSelected(bool isNewBlock);

    /// <summary>The item in hand is used by holding on.</summary>
    void SetUsingMode(bool isUsing);

    /// <summary>Takes effect a moment later, so that the tap that closed a window does nothing in the world.</summary>
    void StartController();

    void StopController();

    /// <summary>Listens to gestures. Asking twice changes nothing.</summary>
    void Subscribe();

    void Unsubscribe();
}
