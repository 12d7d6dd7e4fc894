/*
 * Loads clan logos through the clans service and keeps those that arrived. GetIconAsync answers
 * from the dictionary if it can; DisposeAllIcons destroys the kept textures and empties it.
 */
using Voxmoor.Tools.Utils.Textures.Data;

namespace Voxmoor.Service.Clans.Icon;

public class ClanLogosContainer(IClansService clansService) : IClanLogosContainer
{
    private readonly Dictionary<long, TextureInfo> _iconData = [];
    private readonly HashSet<long> _loadingTextures = [];

    public bool IsLoading(long iconId) => _loadingTextures.Contains(iconId);

    public async Task<TextureInfo> GetIconAsync(long iconId)
    {
        if (_iconData.TryGetValue(iconId, out var known))
            return known;
        _loadingTextures.Add(iconId);
        try
        {
            var icon = new TextureInfo(iconId, await clansService.LoadClanLogo(iconId));
            // A failed load isn't kept, since a stored empty entry would stop later tries.
            if (icon.HasTexture)
                _iconData[iconId] = icon;
            else
                Log.Warn($"Unable to load clan texture by id: '{iconId}'");
            return icon;
        }
        finally
        {
            // Clears the mark after an exception too, or IsLoading would stay true.
            _loadingTextures.Remove(iconId);
        }
    }

    public void DisposeAllIcons()
    {
        if (clansService.IsOnMap)
            return;
        // Textures handed out earlier are destroyed here as well, so holders must ask again.
        foreach (var icon in _iconData.Values)
            icon.Texture?.Destroy();
        _iconData.Clear();
    }
}
