using GameEngine.Graphics;

namespace Voxmoor.Config;

/// <summary>A drawn map of a room, with the size of the land on it and the place of the coordinates' origin.</summary>
public sealed record MapViewConfig(HandledAssetReference<Texture2D>? Map, Vector2 MapSize, Vector2 ZeroCoordinate)
{
    public void Release() => Map?.Release();
}
