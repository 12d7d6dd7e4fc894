/*
 * Paints wolves, cats, foxes, pandas, bats, bees and a flower onto the parts of their body plans.
 * All maps skin names to the methods, which start from a fresh Hide, lay a ground coat, add
 * markings by position, and put faces on near the end. Where there are variants, an index picks
 * the colours and extra strokes. Hides are changed in place, so the order of strokes decides what
 * stays visible. Stripes come from remainders of a coordinate, which need a value that is not
 * negative.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Bodies;
using static Voxmoor.Data.Bodies.BodySide;

namespace Voxmoor.Content.Mobs;

/// <summary>Wolves, cats, foxes, pandas, bats and bees.</summary>
internal static class WildSkins
{
    /// <summary>
    /// Wolves have three entries but two looks: index 0 stays 0, while 1 and 2 both become 1.
    /// </summary>
    public static readonly MobSkin[] All =
    [
        new("Wolf", 3, (plan, i) => Wolf(plan, Math.Min(i, 1))), new("Wolfling", 3, (plan, i) => Wolf(plan, Math.Min(i, 1))),
        new("Cat", 7, Cat, "Ocelot"), new("Kitten", 7, Cat, "OcelotKitten"), new("Fox", 2, Fox), new("FoxBaby", 2, Fox), new("Panda", 7, Panda),
        new("PandaBaby", 7, Panda), new("Bat", Bat), new("Bee", Bee), new("BeeBaby", Bee), new("BeeQueen", BeeQueen), new("MagicFlower", MagicFlower),
    ];

    public static Hide Wolf(BodyPlan plan, int index)
    {
        int coat = index == 0 ? 0x8E8E98 : 0xB8A48E;
        var hide = new Hide(plan, 131 + index).Coat("*", coat, 1.2f).Coat("chest neck", Ramp.Of(coat).Shift(-1), 1.5f);
        // The light underside climbs towards the front: at height 9 a point is light at Z 6 but
        // keeps its coat at Z 4.
        hide.Where("body chest neck head", at => at.Y < (at.Z > 5 ? 10 : 7.6f), 0xE8E2DA).Where("legF legB tail", at => at.Y < 4.4f, 0xE8E2DA)
            .Coat("muzzle", 0xEAE4DC, 0.6f);
        // The limits on Z and height leave the back and the tip of the ear in the coat colour.
        hide.Where("ear", at => at.Z > 7.5f && at.Y < 15, 0x4A3A40)
            .Rect("muzzle", Front, 2, 0, 3, 2, 0x1E1820)
            .Rect("muzzle", Top, 1, 5, 5, 3, 0x2A2228)
            .Rect("muzzle", Front, 1, 4, 5, 1, 0x5A4A4A);
        hide.Eyes("head", 2, 4, index == 0 ? 0x3A5A7A : 0x5A3A1E, 2, 3, 0xF4F4F0);
        hide.Coat("collar", 0xD8343A, 0.5f).Rect("collar", Front, 5, 7, 3, 3, 0xF0C850);
        // Only the eyes of this head are there.
        return hide.Each("angryEyes", (_, _, _, _) => Rgba.Clear)
            .Stamp("angryEyes", Front, 1, 3, Ramp.Of(0xD8343A), "00.......00\n000.....000\n0450...0540\n.33.....33.", Ramp.Of(0x202020));
    }

    public static Hide Cat(BodyPlan plan, int index)
    {
        // The wild one has spots; then tabby, black with a white bib, orange, siamese, white and calico.
        (int coat, int belly, int eyes) = index switch
        {
            0 => (0xE8B860, 0xF6EAD0, 0x5AA04A),
            1 => (0x9A8A78, 0xE8DED0, 0x8AC04A),
            2 => (0x2E2A32, 0xF4F0EA, 0xE8C83A),
            3 => (0xE8903A, 0xF8E4C8, 0x6AB04A),
            4 => (0xEADCC6, 0xF4ECDE, 0x4A90D8),
            5 => (0xF6F2EC, 0xFFFFFF, 0x5AB0D8),
            _ => (0xF4EEE4, 0xFFFFFF, 0x9AB04A),
        };
        // The pale belly ends at 6.4, just under the stripes that start at 6.5, so the two never
        // meet.
        var hide = new Hide(plan, 141 + index)
            .Coat("*", coat, 0.9f)
            .Where("body", at => at.Y < 6.4f, belly)
            .Where("head", at => at.Y < 8.4f && at.Z > 8, belly)
            .Coat("muzzle", belly, 0.3f);
        if (index == 0)
            hide.Patches("body head legF legB tail tailEnd", 0x6A4022, 1.5f, 0.34f);
        if (index is 1 or 3)
        {
            // In C# the remainder of a negative number is negative and would pass the test, so the
            // absolute value is taken first. Stripes then lie at distances 0 to 1, 3 to 4 and so
            // on from the middle, and the one across Z 0 is two wide.
            hide.Where("body tail tailEnd", at => MathF.Abs(at.Z) % 3 < 1 && at.Y > 6.5f, Ramp.Of(coat).Shift(-3))
                .Where("head", at => at.Y > 9.6f && MathF.Abs(at.X) % 2 < 0.6f, Ramp.Of(coat).Shift(-3));
        }

        if (index == 4)
        {
            // Covers the belly colour that the muzzle got above, so it has to come after the
            // ground strokes and before the nose and mouth.
            hide.Coat("ear tail tailEnd muzzle", 0x5A4238).Where("legF legB", at => at.Y < 2.6f, 0x5A4238)
                .Where("head", at => at.Z > 9.6f && at.Y < 9.6f, 0x6A4E40);
        }

        // The dark patches go on second and lie over the orange ones where both fall on the same
        // spot.
        if (index == 6)
            hide.Patches("body head legB tail", 0xE08A3A, 4, 0.36f).Patches("body head ear", 0x3A3238, 4, 0.26f, 3);
        hide.Rect("muzzle", Front, 2, 0, 2, 1, 0xD8787E).Rect("muzzle", Front, 1, 2, 4, 1, 0x9A6A64);
        // Three layers: the iris over columns 1 to 3, the pupil down column 2, then a single light
        // pixel in the corner. In another order the iris would hide the rest.
        return hide.Both("head", 1, 3, 3, 3, eyes).Both("head", 2, 3, 1, 3, 0x16121A).Both("head", 1, 3, 1, 1, 0xFFFFFF);
    }

    public static Hide Fox(BodyPlan plan, int index)
    {
        // Any index but 0 gives the pale fox, whose legs and ear tips turn blue-grey instead of
        // dark brown.
        int coat = index == 0 ? 0xE8782E : 0xE8ECF0;
        int dark = index == 0 ? 0x3E2A28 : 0xB8C4D0;
        var hide = new Hide(plan, 151 + index)
            .Coat("*", coat, 1.1f)
            .Where("body", at => at.Y < 6, 0xF8F0E4)
            .Where("tail", at => at.Z < -11.5f, 0xFBF7F0)
            .Coat("muzzle", 0xFBF4EA, 0.4f);
        // Leaving out the middle 1.2 on either side keeps a strip of coat between the light
        // cheeks.
        hide.Where("head", at => at.Y < 8 && MathF.Abs(at.X) > 1.2f, 0xFBF4EA).Where("legF legB", at => at.Y < 3.6f, dark)
            .Where("ear", at => at.Y > 12.6f, dark);
        hide.Rect("muzzle", Front, 2, 0, 3, 2, 0x1E1820).Rect("muzzle", Top, 2, 4, 3, 2, 0x2A2228);
        return hide.Eyes("head", 2, 4, 0x2A1A18, 2, 3, 0xFFFFFF);
    }

    public static Hide Panda(BodyPlan plan, int index)
    {
        // Usual, lazy, worried, playful, brown, weak and angry.
        int dark = index == 4 ? 0x7A4A30 : 0x2C2A32, light = index == 4 ? 0xF0DCC0 : 0xF4F1EA;
        var hide = new Hide(plan, 161 + index)
            .Coat("*", light)
            .Where("body", at => at.Z > 2.2f, dark)
            .Coat("thigh paw ear tail", dark)
            .Coat("muzzle", Ramp.Of(light).Shift(1), 0.4f);
        hide.Rect("muzzle", Front, 4, 0, 4, 3, 0x1E1820).Rect("muzzle", Front, 3, 5, 6, 1, 0x5A4A4A);
        // Dark rings around the eyes, which tell the mood.
        hide.Both("head", 3, 6, 6, 6, dark).Both("head", 2, 8, 6, 6, dark);
        // The lazy panda gets lids two rows high and the angry one a single row; the others have
        // none.
        int lid = index switch { 1 => 2, 2 => 0, 6 => 1, _ => 0 };
        hide.Eyes("head", 5, 8, index == 5 ? 0x5A7A9A : 0x0E0C10, 3, 3, 0xFFFFFF);
        // Starts on row 8, where the eyes start too, and must follow them, or the eyes would be
        // drawn over the lid.
        if (lid > 0)
            hide.Both("head", 4, 8, 4, lid, dark);
        if (index == 2)
            hide.Both("head", 5, 5, 4, 1, 0x8A8A90);
        if (index == 3)
            hide.Rect("muzzle", Front, 4, 6, 4, 2, 0xE8606A);
        // Runs down column 7 over rows 3 to 6, across the mouth on row 5, so it is drawn after the
        // mouth.
        if (index == 5)
            hide.Rect("muzzle", Front, 7, 3, 1, 4, 0x9AD0E8);
        if (index == 6)
            hide.Both("head", 4, 5, 4, 2, 0x16141A);
        return hide;
    }

    public static Hide Bat(BodyPlan plan)
    {
        var hide = new Hide(plan, 171)
            .Coat("*", 0x5A4438, 1.2f)
            .Coat("head", 0x6E5444)
            .Coat("wing wingEnd", 0x3E2E32, 0.8f)
            .Where("body", at => at.Z > 1.2f && MathF.Abs(at.X) < 1.4f, 0x9A7A60);
        // Adding height to the distance from the middle slants the lines, and the absolute value
        // mirrors them from one wing to the other.
        hide.Each("wing wingEnd", (at, side, _, old) => side is Front or Back && (MathF.Abs(at.X) * 1.1f + at.Y) % 4 < 0.6f ? Rgba.Hex(0x6E5048) : old);
        // The inner ear is centred 2 away from the middle on each side, and the coat is kept from
        // height 15 up.
        hide.Each("ear", (at, side, _, old) => side == Front && MathF.Abs(MathF.Abs(at.X) - 2) < 0.7f && at.Y < 15 ? Rgba.Hex(0xC88A8A) : old)
            .Coat("nose", 0xB87870, 0.4f);
        return hide.Eyes("head", 1, 3, width: 3, height: 3).Both("head", 3, 7, 1, 2, 0xFFFFFF);
    }

    public static Hide Bee(BodyPlan plan)
    {
        // The 20.6 keeps the value positive behind the middle and sets where stripes fall. Of
        // every 3.4 along Z, 1.5 is dark: Z 0 leaves 0.2 and is dark, Z 2 leaves 2.2 and stays
        // yellow.
        var hide = new Hide(plan, 181).Coat("*", 0xF2B830, 0.8f).Where("body bodyBack", at => MathF.Abs((at.Z + 20.6f) % 3.4f) < 1.5f, 0x3A2A26, 0.7f);
        hide.Coat("feeler foot sting", 0x2E2222, 0.4f).Coat("wing", 0xE6F2F8, 0.6f).Coat("nectar", 0xFFE070, 1.4f).Rect("head", Front, 4, 9, 4, 1, 0x7A4A20);
        // Both parts are cleared first, so that nothing but the eyes drawn afterwards is left of
        // them.
        hide.Each("eyes evil", (_, _, _, _) => Rgba.Clear).Eyes("eyes", 1, 3, width: 3, height: 5).Both("eyes", 2, 10, 2, 1, 0xF08A6A);
        return hide.Stamp("evil", Front, 1, 2, Ramp.Of(0xD8343A), "00......00\n000....000\n0440..0440\n.33....33.\n.33....33.");
    }

    public static Hide BeeQueen(BodyPlan plan)
    {
        // Stripes work as on the smaller bee but wider, 2.2 dark out of 4.6: Z 0 leaves 2.4 and
        // stays golden, Z -1 leaves 1.4 and is dark.
        var hide = new Hide(plan, 191)
            .Coat("*", 0xF0AE2A)
            .Where("abdomen abdomenEnd", at => (at.Z + 30) % 4.6f < 2.2f, 0x3E2A2E, 0.7f)
            .Coat("fur", 0xFBE6A8, 2.2f)
            .Coat("chest", 0x4A3234);
        // The veins run slantwise over the top and bottom faces; the added 20 keeps the sum
        // positive where Z is below zero.
        hide.Coat("wing", 0xDCEEF8, 0.6f)
            .Each("wing", (at, side, _, old) => side is Top or Bottom && (MathF.Abs(at.X) + at.Z * 0.6f + 20) % 4 < 0.6f ? Rgba.Hex(0x9AC0D8) : old);
        // The red tips above height 31 need the gold beneath them first, as the gold covers the
        // whole points.
        hide.Coat("sting arm feeler jaw", 0x2E2228).Coat("crown crownPoint crownPeak", 0xFFD84A, 0.6f)
            .Where("crownPoint crownPeak", at => at.Y > 31, 0xC8343E, 0.4f);
        return hide.Each("eyes", (_, _, _, _) => Rgba.Clear)
            .Stamp("eyes", Front, 1, 4, Ramp.Of(0x8A1E4A), "44..........44\n.3555....5553.\n.0556....6550.\n..055....550..\n...00....00...", Ramp.Of(0x202020));
    }

    public static Hide MagicFlower(BodyPlan plan)
    {
        var hide = new Hide(plan, 201).Coat("*", 0x4A9A4A).Coat("petal petalBack petalSide", 0xE86AC0, 0.9f).Coat("heart", 0xF8D860, 1.3f);
        // Adding both distances gives a diamond around the middle: a petal point at 4 and 3 makes
        // 7 and turns light, one at 3 and 2 makes 5 and does not.
        hide.Where("petal petalBack petalSide", at => MathF.Abs(at.X) + MathF.Abs(at.Z) > 6, 0xF8A8E0, 0.5f);
        return hide.Eyes("heart", 2, 3, width: 2, height: 3).Rect("heart", Front, 4, 7, 2, 1, 0xA0603A);
    }
}
