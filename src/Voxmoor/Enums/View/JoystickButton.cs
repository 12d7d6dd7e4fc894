namespace Voxmoor.Enums.View;

/// <summary>The directions of the move pad.</summary>
public enum JoystickButton
{
    Forward = 0,
    Backward = 1,
    Left = 2,
    Right = 3,
}
