using System.Globalization;
using GameEngine.Graphics;
using Voxmoor.Config;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Core;

/// <summary>The clothes of a player.</summary>
public class PlayerSkin(ResourceLocation location, IMaterialResources materialResources)
{
    private const char IdSeparator = '_';

    /// <summary>The shop sells it under this number, too.</summary>
    public long ProductId { get; } = long.Parse(location.Filename.Split(IdSeparator)[1], CultureInfo.InvariantCulture);

    /// <summary>The sprite of its picture.</summary>
    public string SpriteName => location.Filename;

    public Texture2D? Texture => materialResources.GetPlayerSkinTexture(location);

    public static bool HasId(ResourceLocation location) => location.Filename.Contains(IdSeparator);
}
