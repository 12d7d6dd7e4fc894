/*
 * Gives a device its block gestures by forwarding each subscription to the finger service, so the
 * device only has to supply that service. A handler added through the device is held by the
 * service itself, not by the device. The accessors are default interface members, so they are
 * reached through a reference of an interface type, as the player's input service does when it
 * listens.
 */
namespace Voxmoor.Service.UserInput;

/// <summary>What fingers, and buttons that stand for them, want to do with blocks. The finger service tells it; every device passes it on.</summary>
public interface IFingerIntents
{
    /// <summary>
    /// Read anew at each add and remove: it must stay the same instance while handlers are
    /// attached, or a removal would miss them.
    /// </summary>
    IFingerInputService FingerInputService { get; }

    event Action<Vector2>? Build
    {
        add => FingerInputService.Build += value;
        remove => FingerInputService.Build -= value;
    }

    event Action<Vector2, DigEventArgs>? Dig
    {
        add => FingerInputService.Dig += value;
        remove => FingerInputService.Dig -= value;
    }

    event Action<int, Vector2>? DigStart
    {
        add => FingerInputService.DigStart += value;
        remove => FingerInputService.DigStart -= value;
    }

    event Action<int>? DigStop
    {
        add => FingerInputService.DigStop += value;
        remove => FingerInputService.DigStop -= value;
    }

    event Action<int, Vector2>? DragBegin
    {
        add => FingerInputService.DragBegin += value;
        remove => FingerInputService.DragBegin -= value;
    }

    event Action<int, Vector2>? DragEnd
    {
        add => FingerInputService.DragEnd += value;
        remove => FingerInputService.DragEnd -= value;
    }

    event Action<Vector2>? DragMove
    {
        add => FingerInputService.DragMove += value;
        remove => FingerInputService.DragMove -= value;
    }

    event Action<bool, Vector2>? Select
    {
        add => FingerInputService.Select += value;
        remove => FingerInputService.Select -= value;
    }
}
