/*
 * Closing and Opening are requests, which an update settles into Closed and Opened.
 */
namespace Voxmoor.View.Map;

public enum EnchantedBookSceneObjectState
{
    Closing = 0,
    Closed = 1,
    Opening = 2,
    Opened = 3,
}
