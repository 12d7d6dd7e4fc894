using GameEngine.Graphics;

namespace Voxmoor.Ads.Posters;

/// <summary>One advertisement for a part of the game itself.</summary>
/// <param name="Emblem">A sprite of the theme to show on the picture, if any.</param>
public sealed record Poster(Texture2D Picture, string Title, string Text, string? Emblem = null);
