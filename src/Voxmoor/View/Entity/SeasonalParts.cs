using GameEngine.Graphics;

namespace Voxmoor.View.Entity;

/// <summary>What a mob wears in some seasons.</summary>
/// <param name="season">The present one.</param>
public sealed class SeasonalParts(string? season, params (Renderer Part, string Season)[] parts)
{
    public const string Christmas = "Christmas";
    public const string SaintPatricksDay = "SaintPatricksDay";
    public const string ValentinesDay = "ValentinesDay";

    public IReadOnlyList<Renderer> All { get; } = [.. parts.Select(part => part.Part)];

    public bool IsValentinesDay => season == ValentinesDay;

    /// <param name="state">False takes everything off.</param>
    public void Show(bool state)
    {
        foreach (var (part, partSeason) in parts)
            part.Enabled = state && partSeason == season;
    }
}
