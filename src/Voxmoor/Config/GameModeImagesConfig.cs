using GameEngine.Graphics;

namespace Voxmoor.Config;

/// <summary>The pictures of the modes, each loaded only while it is shown.</summary>
public sealed class GameModeImagesConfig(Func<GlobalGameType, string> pathOf)
{
    private readonly Dictionary<GlobalGameType, HandledAssetReference<Texture2D>> _images = [];

    public HandledAssetReference<Texture2D> Get(GlobalGameType type) =>
        _images.TryGetValue(type, out var image) ? image : _images[type] = new HandledAssetReference<Texture2D>(pathOf(type));
}
