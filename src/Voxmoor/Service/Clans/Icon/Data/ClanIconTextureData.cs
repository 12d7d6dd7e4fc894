using GameEngine.Graphics;
using Voxmoor.Enums.View;

namespace Voxmoor.Service.Clans.Icon.Data;

/// <summary>One choice for a layer of a clan's logo.</summary>
/// <param name="IsImageTexture">A picture; otherwise a colour.</param>
public sealed record ClanIconTextureData(Texture2D Texture, ClanIconLayer Layer, bool IsImageTexture);
