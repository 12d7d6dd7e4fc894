using GameEngine.Input;
using GameEngine.Timing;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>The key that opens the inventory closes every window that shows it.</summary>
public sealed class InventoryKey
{
    private long _shownFrame;
    private bool _isPressed;

    public void OnShown() => (_shownFrame, _isPressed) = (FrameTime.FrameCount, false);

    /// <summary>Ask once a frame. The release counts: a press would reach the game in the same frame and open the window again.</summary>
    public bool Closes()
    {
        if (Keyboard.WasPressed(Key.E))
        {
            _isPressed = FrameTime.FrameCount != _shownFrame && !TextEntry.IsActive;
            return false;
        }

        return _isPressed && !Keyboard.IsDown(Key.E);
    }
}
