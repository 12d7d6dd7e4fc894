/*
 * Tells TestableComponentExtensions.SetAfter in which direction the next component is laid out.
 */
namespace Voxmoor.Tools.Extensions;

public enum SetAfterDirection
{
    Bottom = 0,
    Top = 1,
    Left = 2,
    Right = 3,
}
