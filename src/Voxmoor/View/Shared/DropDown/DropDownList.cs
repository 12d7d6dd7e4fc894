using GameEngine.Scene;

namespace Voxmoor.View.Shared.DropDown;

/// <summary>Lies on the list of a drop-down, and is active while that is open: its window finds it there when the player goes back.</summary>
public sealed class DropDownList : Component
{
    public event Action? Closing;

    public void Close() => Closing?.Invoke();
}
