using Voxmoor.Config;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Config;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Core;

/// <summary>
/// All skins of the style that the player has chosen. Files are named like skin_12, after their id; others are passed over.
/// </summary>
public sealed class PlayerSkins
{
    private static PlayerSkins? _instance;

    private readonly Dictionary<long, PlayerSkin> _byId = [];
    private readonly PlayerSkin _defaultPlayerSkin;

    public PlayerSkins(IMaterialResources resources)
    {
        _instance = this;
        Init(resources);
        _defaultPlayerSkin = _byId[0];
    }

    public static PlayerSkins Instance => _instance ?? throw new InvalidOperationException("There are no skins yet");

    /// <summary>Reads the skins anew, in the style that is chosen now.</summary>
    public static void Init(IMaterialResources resources)
    {
        var byId = Instance._byId;
        byId.Clear();
        var files = PlayerSkinFiles.Load(Prefs.SkinsStyle.Value);
        foreach (var path in files.ResourcesPath)
        {
            var location = new ResourceLocation(path);
            if (!location.Filename.Contains('_'))
                continue;
            var skin = new PlayerSkin(location, resources);
            byId[skin.ProductId] = skin;
        }

        if (byId.Count == 0)
            throw new ArgumentException($"PlayerSkins amount is 0. ResourcesPath.Length={files.ResourcesPath.Length}");
    }

    public static PlayerSkin Get(long id)
    {
        if (Instance._byId.TryGetValue(id, out var skin))
            return skin;
        Log.Warn($"Missing skin in PlayerSkins with id: {id}");
        return Instance._defaultPlayerSkin;
    }
}
