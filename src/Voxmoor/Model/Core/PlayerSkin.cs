using GameEngine.Graphics;
using Voxmoor.Config;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Core;

/// <summary>What a player looks like: a picture for lists and a texture for figures.</summary>
public sealed class PlayerSkin(ResourceLocation location, IMaterialResources materialResources)
{
    public string SpriteName => location.Filename;

    public long ProductId { get; } = long.Parse(location.Filename.Split('_')[1]);

    public Texture2D? Texture => materialResources.GetPlayerSkinTexture(location);
}
