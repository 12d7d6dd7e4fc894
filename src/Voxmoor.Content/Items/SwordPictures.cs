/*
 * Paints every sword from one recipe: a Look names the blade, guard, grip and optional extras, and
 * Sword turns it into a Tile. Shapes are written upright, with x 0 as the middle line and y
 * growing towards the tip, and Held lays them along the tile's diagonal. Grain and Each work on
 * tile positions instead, so their functions go back through Across and Along to find the place on
 * the sword. Add enters one picture for each entry of All.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>
/// Swords lie from the lower left to the upper right. Measured upright from the pommel: grip 2 to 10, guard at 11,
/// blade up to 37. A skin changes blade, guard and colours, so that it reads at a glance in the hotbar.
/// </summary>
internal static class SwordPictures
{
    /// <summary>
    /// Static fields are set in the order they are written. The shapes and ramps that All uses must
    /// therefore stay above it, or its entries would hold null.
    /// </summary>
    private static readonly Shape Plain = Blade(2.3f);
    private static readonly Shape Bar = Box(-5.2f, 10, 10.4f, 2.8f);
    private static readonly Shape Wings = Poly(-8, 14.5f, -5, 9.5f, 0, 9, 5, 9.5f, 8, 14.5f, 4, 12.4f, 0, 12.6f, -4, 12.4f);
    /// <summary>
    /// The second disc cuts away all above y 12.1 on the middle line, which leaves a crescent 3.4
    /// thick there with its horns towards the tip.
    /// </summary>
    private static readonly Shape Moon = Disc(0, 15.5f, 6.8f).Without(Disc(0, 18.5f, 6.4f));
    private static readonly Shape Horns = Poly(-8.5f, 17, -7, 10.5f, 0, 8.6f, 7, 10.5f, 8.5f, 17, 5, 13, 0, 12.8f, -5, 13);
    /// <summary>
    /// The box removes everything above 12.6, so only the lower bowl of the disc is left, from 7.8
    /// up.
    /// </summary>
    private static readonly Shape Cup = Disc(0, 13, 5.2f).Without(Box(-9, 12.6f, 18, 9));
    private static readonly Shape Small = Box(-3.4f, 10, 6.8f, 2.4f, 1);

    private static readonly Shape Curved = Poly(-2.4f, 11, -2.8f, 20, -1.8f, 28, 1.6f, 36.5f, 2.6f, 32, 1.6f, 24, 1.6f, 11);
    /// <summary>
    /// The belly bulges to negative x, the side that lies to the upper left once held, and the end
    /// is flat instead of pointed.
    /// </summary>
    private static readonly Shape Cleaver = Poly(-2, 11, -5.4f, 17, -5.4f, 33, -2, 36, 2.4f, 36, 2.4f, 11);
    private static readonly Shape Waves = Poly(-2, 11, -4, 15, -2, 19, -4, 23, -1.8f, 27, -3, 31, 0.6f, 38, 1.4f, 33, 3.6f, 30, 2, 26, 4, 22, 2, 18,
        4, 14, 2, 11);
    private static readonly Shape Thorns = Poly(-2.4f, 11, -2.6f, 16, -6, 20, -2.8f, 21, -5.6f, 27, -2.6f, 27, 0, 38, 2.6f, 27, 5.6f, 27, 2.8f, 21,
        6, 20, 2.6f, 16, 2.4f, 11);
    /// <summary>
    /// The teeth are on the negative side only, the same side on which Sword paints a ground edge.
    /// </summary>
    private static readonly Shape Jagged = Poly(-2.6f, 11, -2.6f, 16, -4.4f, 18, -2.6f, 20, -4.4f, 23, -2.4f, 25, -3.6f, 28, 0, 37.5f, 2.6f, 31, 2.6f, 11);
    private static readonly Shape Broad = Poly(-3.6f, 11, -4.2f, 29, 0, 38, 4.2f, 29, 3.6f, 11);
    private static readonly Shape Leafy = Poly(-1.6f, 11, -2, 18, -4.4f, 27, 0, 38, 4.4f, 27, 2, 18, 1.6f, 11);
    private static readonly Shape Needle = Poly(-2.6f, 11, -1.6f, 26, 0, 38.5f, 1.6f, 26, 2.6f, 11);
    /// <summary>
    /// One outline forms both prongs: it dips between them to y 16 and leaves a slit 2 wide.
    /// </summary>
    private static readonly Shape Twin = Poly(-4.2f, 11, -4.2f, 30, -2.4f, 37.5f, -1, 30, -1, 16, 1, 16, 1, 30, 2.4f, 37.5f, 4.2f, 30, 4.2f, 11);

    /// <summary>
    /// Oak is the very same ramp as Stuff.Wood, while the others are colours of their own.
    /// </summary>
    private static readonly Ramp Oak = Stuff.Wood, Pale = Ramp.Of(0xD8B070, 1.2f), Night = Ramp.Of(0x40527E, 1.3f), Ghost = Ramp.Of(0x9C6CF0, 1.3f);
    private static readonly Ramp Blood = Ramp.Of(0xD84038, 1.2f), Ember = Ramp.Of(0xA02820, 1.35f), Honey = Ramp.Of(0xF6B028, 1.3f),
        Storm = Ramp.Of(0x7890B0, 1.25f);

    /// <param name="Edge">The colour of a ground edge.</param>
    /// <param name="Core">A glow along the middle.</param>
    /// <param name="Crack">A bolt that runs through the blade.</param>
    /// <param name="Stripes">Rings of another stuff across the blade.</param>
    public sealed record Look(Ramp Blade, Shape Form, Ramp Guard, Shape GuardForm, Ramp Grip, Rgba? Gem = null,
        Rgba? Edge = null, Rgba? Core = null, Rgba? Crack = null, Ramp? Stripes = null);

    /// <summary>Swords by the names of their pictures; the ones in hands are painted in the same colours.</summary>
    public static readonly Dictionary<string, Look> All = new()
    {
        ["DefaultWoodSword"] = new(Oak, Plain, Stuff.DarkWood, Bar, Stuff.DarkWood),
        ["GleamWoodSword"] = new(Pale, Leafy, Stuff.Green, Wings, Stuff.Wood, Stuff.Yellow[6], Edge: Stuff.Yellow[6]),
        ["SilentWhisperWoodSword"] = new(Stuff.DarkWood, Curved, Stuff.Teal, Small, Stuff.Teal, Edge: Stuff.Teal[5]),
        ["EclipseRequiemWoodSword"] = new(Ramp.Of(0x5A3458, 1.2f), Broad, Stuff.Orange, Moon, Stuff.Black, Stuff.Yellow[6], Core: Stuff.Orange[4]),
        ["DefaultStoneSword"] = new(Stuff.Stone, Plain, Stuff.Steel, Bar, Stuff.DarkWood),
        ["RiftStoneSword"] = new(Stuff.Stone, Broad, Stuff.Steel, Small, Stuff.Black, Stuff.Violet[6], Crack: Stuff.Violet[6]),
        ["NightsEdgeStoneSword"] = new(Night, Jagged, Stuff.Black, Wings, Stuff.Violet, Stuff.Sky[6], Edge: Stuff.Sky[5]),
        ["StormWraithStoneSword"] = new(Storm, Leafy, Stuff.Steel, Horns, Stuff.Blue, Stuff.Yellow[6], Crack: Stuff.Yellow[6]),
        ["DefaultIronSword"] = new(Stuff.Iron, Plain, Stuff.Steel, Bar, Stuff.Leather),
        ["CleaveIronSword"] = new(Stuff.Iron, Cleaver, Stuff.Steel, Small, Stuff.Red),
        ["CrimsonSwiftIronSword"] = new(Blood, Curved, Stuff.Iron, Cup, Stuff.Black, Edge: Stuff.White[6]),
        ["CelestialVanguardIronSword"] = new(Stuff.White, Broad, Stuff.Gold, Wings, Stuff.Blue, Stuff.Sky[5], Core: Stuff.Sky[4]),
        ["DefaultDiamondSword"] = new(Stuff.Diamond, Plain, Stuff.Teal, Bar, Stuff.DarkWood),
        ["SparkDiamondSword"] = new(Stuff.Diamond, Needle, Stuff.Yellow, Wings, Stuff.Blue, Stuff.White[6], Crack: Stuff.White[6]),
        ["EchoStrikeDiamondSword"] = new(Stuff.Diamond, Twin, Stuff.Iron, Bar, Stuff.Violet, Stuff.Pink[5]),
        ["PhantomDevastatorDiamondSword"] = new(Ghost, Thorns, Stuff.Teal, Horns, Stuff.Black, Stuff.Diamond[6], Core: Stuff.Diamond[5]),
        ["DefaultGoldSword"] = new(Stuff.Gold, Plain, Ramp.Of(0xC07C24, 1.2f), Bar, Stuff.DarkWood),
        ["BlazeGoldSword"] = new(Stuff.Orange, Waves, Stuff.Gold, Small, Stuff.Red, Stuff.Yellow[6], Core: Stuff.Yellow[5]),
        ["RoyalGuardGoldSword"] = new(Stuff.Gold, Needle, Stuff.Iron, Cup, Stuff.Red, Stuff.Red[4]),
        ["InfernalGenesisGoldSword"] = new(Ember, Thorns, Stuff.Gold, Horns, Stuff.Black, Stuff.Yellow[6], Core: Stuff.Orange[5]),
        ["BeeQueenSword"] = new(Honey, Leafy, Stuff.Black, Wings, Honey, Stuff.Orange[4], Stripes: Stuff.Black),
    };

    public static void Add(PictureBook book)
    {
        foreach ((string name, Look look) in All)
            book.Add(name, () => Sword(look));
    }

    /// <summary>
    /// Half is the distance from middle line to edge, so 2.3 gives a blade 4.6 wide. Like the other
    /// blades it starts at 11, where the guard later hides its root.
    /// </summary>
    private static Shape Blade(float half) => Poly(-half, 11, -half, 33.5f, 0, 37.5f, half, 33.5f, half, 11);

    /// <summary>
    /// The order of the steps is the layering: blade, its decorations, grip, pommel, guard, gem.
    /// Whatever should be partly hidden must come earlier, and Outlined comes last to follow the
    /// whole silhouette.
    /// </summary>
    private static Tile Sword(Look look)
    {
        Tile tile = Tile.Sprite();
        // Two faces meet in the middle line; the upper left one catches the light.
        tile.Form(look.Blade, look.Form.Held(), 1.1f, 1.3f, grain: (x, y) => Across(x, y) < -0.2f ? 1.2f : -1.1f);
        // Only the blade is on the tile yet, so the alpha test keeps the rings on it; after the
        // grip they would cover that too. Three of every seven units are striped, and half the
        // distance from the middle bends the rings. On the middle line, 18 along gives 78 % 7 = 1,
        // striped, and 20 gives 80 % 7 = 3, bare.
        if (look.Stripes is { } stripes)
            tile.Each((x, y, c) => c.A != 0 && (Along(x, y) - MathF.Abs(Across(x, y)) * 0.5f + 60) % 7 < 3 ? stripes[Across(x, y) < 0 ? 4 : 2] : c);
        // A point counts as inside only if all three terms are negative: within the blade, less
        // than 1.15 from its outline, and left of the middle. A depth of 0.5 passes, while a depth
        // of 2 gives 2 - 1.15 = 0.85 and fails. Here x is upright, since Held is applied
        // afterwards; the cast gives the lambda the type that Held needs.
        if (look.Edge is { } ground)
            tile.Flat(ground, ((Shape)((x, y) => MathF.Max(MathF.Max(look.Form(x, y), -look.Form(x, y) - 1.15f), x + 0.3f))).Held());
        // The glow runs from 13 to 32 and so stops short of the tip.
        if (look.Core is { } glow)
            tile.Flat(glow, Box(-0.45f, 13, 0.9f, 19).Held());
        // Each rod begins at the end of the last, which keeps the bolt unbroken from 14 to 31.
        if (look.Crack is { } bolt)
            tile.Flat(bolt, Rod(1, 14, -1, 19, 0.5f).Or(Rod(-1, 19, 1.2f, 22, 0.5f), Rod(1.2f, 22, -1, 27, 0.5f), Rod(-1, 27, 0.4f, 31, 0.5f)).Held());
        // The wrapping changes shade every 1.42 units: 5 along gives 3, odd and dark, and 6 gives
        // 4, even and light. The grip ends at 11, where the blade begins.
        tile.Form(look.Grip, Box(-1.45f, 2, 2.9f, 9).Held(), 1, 1.4f, grain: (x, y) => (int)(Along(x, y) / 1.42f) % 2 == 0 ? 0.8f : -1);
        tile.Form(look.Guard, Disc(0, 1.5f, 2.1f).Held(), 2, 2);
        // Painted after blade and grip so that it covers the joint between them.
        tile.Form(look.Guard, look.GuardForm.Held(), 1.3f, 2);
        if (look.Gem is { } stone)
        {
            // The stone sits in the middle of the guard and has to follow it. The glint then fills
            // only its upper left corner.
            tile.Flat(stone, Box(-1.1f, 10.2f, 2.2f, 2.2f).Held());
            tile.Flat(stone.Mix(Rgba.Grey(255), 0.6f), Box(-1.1f, 11.4f, 0.9f, 0.9f).Held());
        }
        return tile.Outlined();
    }
}
