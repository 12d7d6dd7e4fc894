/*
 * Names mouse buttons; their values, from 0, are cast to int for `Mouse.Buttons`.
 */
namespace GameEngine.Input;

public enum MouseButton
{
    Left,
    Right,
    Middle,
}
