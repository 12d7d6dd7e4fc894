using Voxmoor.Tools.Utils.Textures.Data;

namespace Voxmoor.Service.Clans.Icon;

/// <summary>Keeps the logos of clans that were shown.</summary>
public interface IClanLogosContainer
{
    /// <summary>Does nothing on a map: players wear them.</summary>
    void DisposeAllIcons();

    /// <returns>Without a picture when there is none to be had; the next call tries again.</returns>
    Task<TextureInfo> GetIconAsync(long iconId);

    bool IsLoading(long iconId);
}
