/*
 * Keeps the skins of the chosen style by product id, behind static methods that work on the one
 * instance made last. The constructor must run before Init or Get, as both go through Instance.
 * Init empties and refills the same dictionary when the style changes, and Get reads from it.
 */
using Voxmoor.Config;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Config;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Core;

/// <summary>All skins of the style that the player has chosen.</summary>
public class PlayerSkins
{
    private static PlayerSkins Instance { get; set; } = null!;

    private readonly Dictionary<long, PlayerSkin> _byId = [];
    private readonly PlayerSkin _defaultPlayerSkin;

    public PlayerSkins(IMaterialResources resources)
    {
        // Has to come before Init, which finds the dictionary through Instance.
        Instance = this;
        Init(resources);
        // The first style loaded must have a skin with id 0, or this throws. It remains the
        // fallback after later calls of Init.
        _defaultPlayerSkin = _byId[0];
    }

    /// <summary>Reads the skins again: the style has changed.</summary>
    public static void Init(IMaterialResources resources)
    {
        var byId = Instance._byId;
        byId.Clear();
        var files = PlayerSkinFiles.Load(Prefs.SkinsStyle.Value);
        // HasId drops names without an underscore, as PlayerSkin parses the part after it:
        // "skin_12" gives id 12.
        foreach (var location in files.ResourcesPath.Select(path => new ResourceLocation(path)).Where(PlayerSkin.HasId))
        {
            var skin = new PlayerSkin(location, resources);
            byId[skin.ProductId] = skin;
        }

        if (byId.Count == 0)
            throw new ArgumentException($"PlayerSkins amount is 0. ResourcesPath.Length={files.ResourcesPath.Length}");
        PlayerSkinFiles.Unload(files);
    }

    /// <summary>An unknown id gives the first skin.</summary>
    public static PlayerSkin Get(long id)
    {
        if (Instance._byId.TryGetValue(id, out var skin))
            return skin;
        Log.Warn($"Missing skin in PlayerSkins with id: {id}");
        return Instance._defaultPlayerSkin;
    }
}
