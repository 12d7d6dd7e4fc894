using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;

namespace Voxmoor.Config;

// There is a picture for each text of a topic, so that the texts alone tell how many there are.
public sealed partial class GlobalConfig
{
    private const string ModePictures = "Images/GameModes";
    private const string TipPictures = "Images/Tips";
    private const string TutorialPictures = "Images/Tutorial";

    /// <summary>What is special about a kind of room; most have nothing.</summary>
    public OneOfAsset<RoomType, RoomConfig> Room { get; } = new(WithMap(RoomType.Creative));

    /// <summary>The tint of the waiting spinner.</summary>
    public OneOfAsset<AppType, Color32> DefaultColor { get; } = new(
        (AppType.VoxmoorForge, Color32.White), (AppType.Stonebloom, new Color32(200, 255, 170)),
        (AppType.Tinkerdell, new Color32(170, 225, 255)), (AppType.Farreach, new Color32(255, 205, 170)));

    public AppTypeAssetReference<Atlas> Spinner { get; } =
        new(Enum.GetValues<AppType>().Select(edition => (edition, new HandledAssetReference<Atlas>("Atlases/Spinner/Spinner"))));

    /// <summary>The blocks' picture in each texture pack.</summary>
    public OneOfAssetReference<TexturePack, HandledAssetReference<Texture2D>, Texture2D> TexturePack { get; } =
        new(Enum.GetValues<TexturePack>().Select(pack => (pack, new HandledAssetReference<Texture2D>($"Atlases/Items/{pack}"))));

    public OneOfAsset<TipType, TipsConfig> Tips { get; } =
        new(Enum.GetValues<TipType>().Select(type => (type, new TipsConfig("Tips", $"{type}", i => $"{TipPictures}/{type}_{i}"))));

    public OneOfAsset<TutorialType, TipsConfig> Tutorial { get; } =
        new(Enum.GetValues<TutorialType>().Select(type => (type, new TipsConfig("Tutorial", $"{type}", i => $"{TutorialPictures}/{type}_{i}"))));

    /// <summary>The pictures of the modes, for their cards.</summary>
    public GameModeImagesConfig GameModeImages { get; } = new(type => $"{ModePictures}/{type}");

    /// <summary>The pictures of a topic's tips, one for each of its texts.</summary>
    public IReadOnlyList<HandledAssetReference<Texture2D>> GetTips(TipType type) => Tips.Get(type)?.Tips ?? [];

    /// <summary>The land from above, a pixel for each block. Only its server knows it, unless the content has a picture.</summary>
    private static (RoomType, RoomConfig) WithMap(RoomType type)
    {
        var path = $"Images/Maps/{type}";
        ResourceLibrary.Offer(path, () => DeploymentSettings.MapPictures is { Length: > 0 } maps ? Downloader.WaitForImage($"{maps}/{type}.png") : null);
        return (type, new RoomConfig(new MapViewConfig(new HandledAssetReference<Texture2D>(path), new Vector2(64, 64), Vector2.Zero)));
    }
}
