/*
 * Paints farm animals onto the boxes of a body plan, one picture for each look. MobSkins.Files
 * reads the table, fetches the body by name and calls the painter with each index below the count.
 * A painter starts a fresh Hide, coats everything, then lays smaller marks over it; later paint
 * replaces earlier, so the order of calls matters. Cow, Pig and Sheep pass through Seasonal, which
 * colours the holiday parts.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Bodies;
using static Voxmoor.Data.Bodies.BodySide;

namespace Voxmoor.Content.Mobs;

/// <summary>Cows, pigs, sheep, goats, chickens, ostriches and rabbits.</summary>
internal static class FarmSkins
{
    /// <summary>
    /// Young animals share the adult's painter but get their own body, which is looked up by this
    /// name. A higher count would only repeat a painter's default colours, except for Rabbit, whose
    /// coats are an array and would throw.
    /// </summary>
    public static readonly MobSkin[] All =
    [
        new("Cow", 4, Cow), new("Calf", 3, Cow), new("Pig", 3, Pig), new("Piglet", 3, Pig), new("Sheep", 2, Sheep), new("Lamb", 2, Sheep),
        new("Goat", 3, Goat), new("Goatling", 3, Goat), new("Chicken", 3, Chicken), new("Chick", 3, Chicken), new("Ostrich", 3, Ostrich),
        new("OstrichBaby", 3, Ostrich), new("Rabbit", 7, Rabbit), new("RabbitBaby", 7, Rabbit),
    ];

    public static Hide Cow(BodyPlan plan, int index)
    {
        // Spotted, red, dark; and rose for lovers.
        (int coat, int patch, float share) = index switch
        {
            0 => (0xF2EDE4, 0x3A3036, 0.47f),
            1 => (0xA85F36, 0xF0E4D2, 0.3f),
            2 => (0x4A3A38, 0xE8DCCB, 0.22f),
            _ => (0xF7E3E6, 0xE8839A, 0.45f)
        };
        // The share is a threshold, not an exact area: 0.47 paints where the noise exceeds 0.53.
        // The listed parts read one noise field in body space, so a patch can run on from neck to
        // body.
        var hide = new Hide(plan, 11 + index).Coat("*", coat).Patches("body neck head legF legB tail", patch, 6, share);
        hide.Coat("udder", 0xF0A8A0).Coat("tuft", patch).Coat("horn", 0xE8DEC4).Coat("ear", index == 0 ? patch : coat)
            .Where("legF legB", at => at.Y < 1.6f, 0x4A4040).Coat("muzzle", 0xEDB3A4, 0.6f);
        hide.Both("muzzle", 2, 3, 2, 2, 0x8C4A48).Rect("muzzle", Front, 3, 7, 7, 1, 0xB06A62);
        // A blaze between the eyes.
        hide.Where("head", at => MathF.Abs(at.X) < 1.2f && at.Z > 15.5f, index == 0 ? 0xF2EDE4 : 0xF4EADB).Eyes("head", 1, 4, width: 3, height: 4);
        return Seasonal(hide);
    }

    public static Hide Pig(BodyPlan plan, int index)
    {
        int skin = index switch { 0 => 0xF0A6A0, 1 => 0xE8C0A0, _ => 0xC98B7E };
        var hide = new Hide(plan, 21 + index).Coat("*", skin, 0.7f, 0.8f);
        if (index == 1)
            hide.Patches("body head legF legB", 0x5A4640, 5, 0.33f);
        if (index == 2)
            hide.Where("body legF", at => at.Z > 1 && at.Z < 5, 0xF2D8CC);
        hide.Where("legF legB", at => at.Y < 1.2f, 0x8A5650).Coat("snout", Ramp.Of(skin).Shift(1), 0.4f).Where("ear", at => at.Z > 11.5f, 0xD87E80);
        hide.Both("snout", 2, 2, 2, 3, 0x9C4E50).Eyes("head", 2, 5, width: 2, height: 3, white: 0xFFFFFF);
        hide.Rect("head", Front, 6, 14, 6, 1, 0xB86A68).Both("head", 2, 10, 3, 2, 0xF08A8C);
        return Seasonal(hide);
    }

    /// <summary>
    /// The seed leaves out the index, so both looks have the same grain and differ only in the
    /// wool. Setting the alpha of head, ears and legs has to stay the last step, because painting
    /// replaces the whole colour, alpha included.
    /// </summary>
    public static Hide Sheep(BodyPlan plan, int index)
    {
        var hide = new Hide(plan, 31).Coat("*", 0xE4CFB6, 0.6f).Coat("head ear", 0xD9BFA2, 0.6f).Where("legF legB", at => at.Y < 1.6f, 0x5A4A44);
        if (index == 0)
            Wool(hide);
        hide.Where("ear", at => at.Z > 10.2f, 0xE8A8A0).Eyes("head", 1, 5, width: 2, height: 3, white: 0xFFFFFF);
        hide.Rect("head", Front, 4, 10, 4, 2, 0x8A5E56).Rect("head", Front, 5, 12, 2, 1, 0x6E4844);
        // The wool's dye also falls on the trunk, where a shorn sheep still shows it.
        return Seasonal(hide).Each("head ear legF legB", static (_, _, _, old) => old.WithAlpha(Blocks.EarthTiles.Untinted));
    }

    public static Hide Goat(BodyPlan plan, int index)
    {
        int coat = index switch { 0 => 0xEDE6DA, 1 => 0x8E6E54, _ => 0x6A6670 };
        var hide = new Hide(plan, 41 + index)
            .Coat("*", coat)
            .Coat("chest", Ramp.Of(coat).Shift(index == 0 ? 0 : -1))
            .Coat("hornRoot horn", 0x6E6258, 1.5f)
            .Coat("beard", 0xF4EEE2);
        if (index > 0)
            hide.Where("body", at => at.Y < 10, 0xE8DCC8).Where("head", at => MathF.Abs(at.X) < 1, 0xF0E6D4);
        // The second test lies inside the first: at height 1 the hoof colour wins, at height 3
        // only the lower leg is painted.
        hide.Where("legF legB", at => at.Y < 4, index == 0 ? 0xB8A890 : 0x3E3434).Where("legF legB", at => at.Y < 1.4f, 0x2E2828)
            .Coat("muzzle", Ramp.Of(coat).Shift(1));
        hide.Both("muzzle", 3, 2, 1, 2, 0x5A4444).Rect("muzzle", Front, 4, 6, 2, 1, 0x6E5450);
        // Slit pupils.
        return hide.WideEyes("head", 4, 3, 0xE8B848, slit: 0x1E1820);
    }

    public static Hide Chicken(BodyPlan plan, int index)
    {
        // The plan's name picks the palette. A chick also skips the green tail and the pale
        // patches, and its comb and wattle take the coat's colour.
        bool isChick = plan.Name == "Chick";
        int coat = isChick ? (index switch { 0 => 0xF7D34E, 1 => 0xE0B060, _ => 0x8A6E58 }) : index switch { 0 => 0xF6F2EA, 1 => 0xB8662E, _ => 0x4A4450 };
        var hide = new Hide(plan, 51 + index)
            .Coat("*", coat, 0.9f)
            .Coat("wing", Ramp.Of(coat).Shift(-1))
            .Coat("tail", index == 1 && !isChick ? 0x2E5A4A : coat);
        if (index == 2 && !isChick)
            hide.Patches("body wing tail", 0xE8E2D8, 2, 0.35f);
        hide.Coat("beak", 0xF2A83A, 0.4f).Coat("leg foot", 0xE8983A, 0.5f).Coat("comb wattle", isChick ? coat : 0xD8343A, 0.5f);
        return hide.Eyes("head", 0, 3, width: 2, height: 3);
    }

    public static Hide Ostrich(BodyPlan plan, int index)
    {
        bool isBaby = plan.Name == "OstrichBaby";
        int feathers = isBaby ? 0xC8A06A : index switch { 0 => 0x3A343C, 1 => 0x8A7664, _ => 0x5A6A7A };
        var hide = new Hide(plan, 61 + index).Coat("*", 0xE0B49A, 0.6f).Coat("body back wing", feathers, 1.5f).Coat("tail", isBaby ? feathers : 0xF2EEE6, 1.4f);
        // For adults the patches have the feathers' own colour, but with roughness 1 instead of
        // 1.5, so only the grain changes.
        hide.Where("wing", at => at.Y < 15 && !isBaby, 0xF2EEE6, 1.5f).Patches("body back", isBaby ? 0x5A4434 : feathers, 2, 0.4f);
        hide.Coat("neck", index == 1 ? 0xE8A090 : 0xD9B8A6, 0.5f).Coat("beak", 0xE89A4A, 0.4f).Coat("crest", feathers).Coat("foot", 0x9A7A6A);
        return hide.Eyes("head", 0, 1, width: 3, height: 3, white: -1).Both("head", 0, 0, 3, 1, 0x4A3A3A);
    }

    public static Hide Rabbit(BodyPlan plan, int index)
    {
        // Looks 1 and 5 start from the same white; 5 then gets dark patches and 1 red eyes.
        int[] coats = [0xA8825E, 0xF4F0EA, 0x3E3840, 0xE0B070, 0x9A9AA4, 0xF4F0EA, 0xC8743C];
        int coat = coats[index];
        var hide = new Hide(plan, 71 + index).Coat("*", coat, 1.1f).Coat("tail", 0xF8F4EE).Coat("nose", 0xE88A90, 0.3f);
        if (index == 5)
            hide.Patches("body head haunch ear", 0x3E3840, 3.4f, 0.42f);
        if (index is 0 or 3 or 6)
            hide.Where("body", at => at.Y < 3, 0xF0E4D0).Where("head", at => at.Y < 5.6f && at.Z > 4.5f, 0xF0E4D0);
        // Pink lies on the front, between 0.75 and 1.65 from the middle on either side: 1.5 is
        // painted, 0.5 is not.
        hide.Each("ear", (at, side, _, old) => side == Front && MathF.Abs(MathF.Abs(at.X) - 1.2f) < 0.45f ? Rgba.Hex(0xE8A0A0) : old);
        return hide.Eyes("head", 0, 2, index == 1 ? 0xC8383E : 0x1E1820, 2, 3);
    }

    /// <summary>Light grey curls, for dyes.</summary>
    public static void Wool(Hide hide)
    {
        var wool = Ramp.Grey(232, 9);
        // Noise moves the shade up to three steps from the middle: 0.75 on a top side gives 1.5 +
        // 0.6, so 2.1 steps up. The fixed seed gives the same curls at the same place on any body.
        hide.Each("wool woolHead woolTail", (at, side, _, _) =>
            wool[Ramp.Middle + (Hide.Noise(7, at / 1.4f) - 0.5f) * 6 + (side == Bottom ? -1.5f : side == Top ? 0.6f : 0)]);
    }

    /// <summary>What creatures wear on holidays.</summary>
    private static Hide Seasonal(Hide hide)
    {
        // Parts that a body lacks are skipped without an error, so one list serves different
        // animals. Goat and Chicken don't come here: a beard would turn green and a wing white.
        hide.Coat("hatRim", 0xF4F4F0, 0.6f).Coat("hat band", 0xD8343A, 0.6f).Coat("muff", 0xE8484A).Coat("heart", 0xF04A6A, 0.5f);
        hide.Coat("wing", 0xFBF6F2, 0.8f).Coat("clover greenHat greenRim tie beard", 0x3E9A4A, 0.6f);
        // Clears the corners of the leaves, so it must follow the coat that fills them. With reach
        // 1.5 a point goes if it is over 1.125 sideways and over 1.05 from the middle of its
        // 3-high row: x 1.3, y 0.3 is cleared, x 1.3, y 1.5 stays.
        hide.Clear("clover", (at, _) => Outside(at, 1.5f));
        return hide;

        static bool Outside(System.Numerics.Vector3 at, float reach) => MathF.Abs(at.X) > reach * 0.75f && MathF.Abs(at.Y % 3 - 1.5f) > reach * 0.7f;
    }
}
