using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Packs;

/// <summary>
/// A texture pack: the same drawings in another light. <paramref name="Grade"/> recolours what the game doesn't tint.
/// </summary>
public sealed record Pack(string Name, Func<Lch, Lch>? Grade = null, bool IsTinted = true)
{
    public static readonly Pack Classic = new("Classic");

    public static readonly Pack[] All =
    [
        Classic,
        new("Medieval", c => (c with { L = c.L * 0.95f - 0.01f, C = c.C * 0.8f }).Towards(65, 8)),
        new("Modern", c => c with { L = 0.5f + (c.L - 0.48f) * 0.92f, C = c.C * 0.9f }),
        new("Technology", c => (c with { L = 0.5f + (c.L - 0.52f) * 1.08f, C = c.C * 0.72f + 0.012f }).Towards(235, 24), false),
        new("Renovation", c => c with { L = c.L * 0.94f + 0.06f, C = c.C * 1.1f }),
        new("Halloween", c => (c with { L = c.L * 0.9f - 0.02f, C = c.C * 0.95f + 0.01f }).Towards(c.L > 0.55f ? 55 : 305, 18)),
        new("Christmas", c => (c with { L = c.L * 0.92f + 0.07f, C = c.C * 1.05f }).Towards(c.C < 0.04f ? 240 : c.H, 40)),
    ];

    public Tile Recolour(string name, Tile tile)
    {
        if (!IsTinted) tile = Tints.Apply(name, tile);
        else if (Tints.Of(name) is not null) return tile;
        return Recolour(tile);
    }

    public Tile Recolour(Tile tile)
    {
        if (Grade is null) return tile;
        var known = new Dictionary<Rgba, Rgba>();
        return tile.Map(c =>
        {
            if (!known.TryGetValue(c, out Rgba graded)) known[c] = graded = Grade(Lch.From(c)).ToRgba(c.A);
            return graded;
        });
    }
}
