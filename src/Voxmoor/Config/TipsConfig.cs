using GameEngine.Graphics;

namespace Voxmoor.Config;

/// <summary>The pictures of one topic, in the order of its texts.</summary>
public sealed class TipsConfig(string sheet, string topic, Func<int, string> pathOf)
{
    private List<HandledAssetReference<Texture2D>>? _tips;

    public IReadOnlyList<HandledAssetReference<Texture2D>> Tips => _tips ??=
    [
        .. Enumerable.Range(0, int.MaxValue).TakeWhile(i => LanguageWrapper.Exist($"{topic}_{i}", sheet))
            .Select(i => new HandledAssetReference<Texture2D>(pathOf(i)))
    ];
}
