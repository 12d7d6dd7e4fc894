namespace Voxmoor.Enums.View;

/// <summary>The buttons of a dialog.</summary>
public enum WindowButtonType
{
    Positive = 0,
    Negative = 1,
    Neutral = 2,
}
