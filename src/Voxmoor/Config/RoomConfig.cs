/*
 * Holds a room's optional map; releasing it without a map does nothing.
 */
namespace Voxmoor.Config;

public sealed record RoomConfig(MapViewConfig? MapView = null)
{
    public void Release() => MapView?.Release();
}
