/*
 * Paints people-like creatures, from zombies to the trader, from a body plan and, where there are
 * several looks, an index. MobSkins.Files runs the table's painters and calls Festive separately
 * for the trader's seasonal pictures. Painters start with one coat over everything and add clothes
 * and face on top, since later paint replaces earlier. Zombie and Skeleton use Dark to get a
 * shadow from their own colour and end in Dress, which colours hats and holiday parts. Only
 * Enderman turns alpha into a mark for what shines.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Bodies;
using static Voxmoor.Data.Bodies.BodySide;

namespace Voxmoor.Content.Mobs;

/// <summary>What goes on two legs.</summary>
internal static class PeopleSkins
{
    public static readonly MobSkin[] All =
    [
        new("Zombie", 12, Zombie), new("ZombieBaby", 6, Zombie), new("Skeleton", 7, Skeleton), new("Vex", 2, Vex), new("Trader", 6, Trader),
        new("Enderman", Enderman), new("Evoker", Evoker), new("IronGolem", IronGolem), new("Vindicator", Vindicator), new("Witch", Witch),
    ];

    /// <summary>
    /// Nine outfits serve adult looks 2 to 10 and baby looks 1 to 5, counted from 0 after the
    /// husks. Husks and look 11 get their colours in Zombie.
    /// </summary>
    private static readonly (int Shirt, int Trousers)[] Rags =
    [
        (0xC8B48A, 0x6A3A34), (0xA04A3A, 0x5A4A3A), (0x8A8A4A, 0x3A4A5A), (0x6A5A9A, 0x4A3A3A), (0xC8A05A, 0x5A6A4A), (0x4A6AA0, 0x3A3A3A),
        (0x9A9A9A, 0x6A4A3A), (0x5A8A5A, 0x7A6A4A), (0xB87A8A, 0x4A4A5A),
    ];

    public static Hide Zombie(BodyPlan plan, int index)
    {
        bool isBaby = plan.Name == "ZombieBaby";
        // Adults have two husks, looks 0 and 1; babies have one, look 0. The table gives babies
        // six looks, so the tests for 11 concern adults.
        bool isHusk = index < (isBaby ? 1 : 2);
        int skin = isHusk ? (index == 0 ? 0xD2B47C : 0xB8945E) : index == 11 ? 0xB0A8C0 : 0x6E9A5A;
        (int shirt, int trousers) = isHusk
            ? (index == 0 ? (0x7A3A62, 0xEADFC4) : (0xB04A32, 0x3E4A66))
            : index == 11 ? (0xE0607A, 0x8A3A5A) : Rags[(index - (isBaby ? 1 : 2)) % Rags.Length];
        // The trousers' hem wavers between 1.6 and 3.6, as noise from 0 to 1 is doubled; bare skin
        // shows below it.
        var hide = new Hide(plan, 291 + index)
            .Coat("*", skin, 1.2f)
            .Patches("head arm", isHusk ? 0x7A6040 : 0x4A7444, 2.4f, 0.3f)
            .Coat("body", shirt)
            .Where("leg", at => at.Y > 1.6f + Hide.Noise(3, at) * 2, trousers);
        // Order matters on the body: holes show skin through the shirt, then the trousers cover
        // everything below 13, holes included. Sleeves end raggedly between 17 and 20.
        hide.Where("arm", at => at.Y > 17 + Hide.Noise(5, at) * 3, shirt).Where("body", at => Hide.Noise(9, at / 1.6f) > 0.76f, skin)
            .Where("body", at => at.Y < 13, trousers);
        hide.Where("head", at => at.Y > 30.6f + Hide.Noise(1, at) && !isHusk, index == 11 ? 0x8A4A6A : 0x3E5A34);
        // Sunken eyes, one larger than the other, and a crooked mouth.
        hide.Both("head", 2, 6, 4, 4, Dark(skin))
            .Rect("head", Front, 3, 7, 3, 3, 0xF0EAC0)
            .Rect("head", Front, 11, 7, 2, 2, 0xF0EAC0)
            .Rect("head", Front, 4, 8, 1, 1, 0x301818)
            .Rect("head", Front, 11, 8, 1, 1, 0x301818);
        hide.Rect("head", Front, 5, 12, 6, 2, 0x3A2420).Rect("head", Front, 6, 12, 1, 1, 0xE8E0C0).Rect("head", Front, 9, 13, 1, 1, 0xE8E0C0);
        return Dress(hide);
    }

    /// <summary>
    /// Gaps between the ribs are dark where the remainder of height by 2.2 is below 1: at 16 it is
    /// 0.6, a gap; at 17 it is 1.6, bone. The middle stays bone as a spine, and top and bottom
    /// sides are left alone.
    /// </summary>
    public static Hide Skeleton(BodyPlan plan, int index)
    {
        int bone = index switch { 0 => 0xA8B8C0, 1 => 0xE4DECE, 2 => 0xD8CCB0, 3 => 0xC8C8C4, 4 => 0xE8D8C0, 5 => 0xBEB8A4, _ => 0xF0C8D0 };
        var hide = new Hide(plan, 311 + index).Coat("*", bone, 0.8f);
        // Ribs, and joints in the limbs.
        hide.Each("body",
            (at, side, _, old) => side is Top or Bottom
                ? old
                : at.Y > 15 && at.Y % 2.2f < 1 && MathF.Abs(at.X) > 0.7f
                    ? Rgba.Hex(0x3A363C)
                    : at.Y is < 15 and > 13 && MathF.Abs(at.X) > 1 ? Rgba.Hex(0x2E2A30) : old);
        // One test serves both limbs: above 12 it looks for an elbow at 17.5, otherwise for a knee
        // at 6, with 0.6 to either side.
        hide.Where("arm leg", at => MathF.Abs(at.Y - (at.Y > 12 ? 17.5f : 6)) < 0.6f, Dark(bone));
        // The cloth leaves the ribs bare between 14 and 20 and starts above the knee's dark band,
        // which ends at 6.6.
        if (index == 0)
            hide.Where("body", at => at.Y > 20 || at.Y < 14, 0x5A7080).Where("leg", at => at.Y > 7, 0x4A5A68);
        hide.Both("head", 2, 6, 4, 4, 0x1E1A20).Both("head", 3, 7, 2, 2, index == 0 ? 0x7AD8F0 : index == 6 ? 0xF04A7A : 0x6A2A2A)
            .Rect("head", Front, 7, 10, 2, 2, 0x2E2A30);
        // Five dark lines, at 3, 5, 7, 9 and 11, leave bone between them as teeth.
        for (int x = 3; x < 13; x += 2)
            hide.Rect("head", Front, x, 13, 1, 2, 0x3A363C);
        return Dress(hide);
    }

    /// <summary>A walker of the moor: bog oak with pale lichen, and marsh lights for eyes.</summary>
    public static Hide Enderman(BodyPlan plan)
    {
        const int eyes = 0xF8C850, pupils = 0xFFF6D8;
        // Up to 3 units of noise are added to the height before the remainder is taken, which
        // makes the dark rings waver.
        var hide = new Hide(plan, 321)
            .Coat("*", 0x24484A, 1.2f)
            .Where("*", at => (at.Y + Hide.Noise(2, at / 2) * 3) % 7 < 1, 0x16282E)
            .Patches("*", 0x7E9C88, 2.2f, 0.2f)
            .Both("head", 2, 4, 3, 5, eyes)
            .Both("head", 3, 5, 1, 3, pupils);
        hide.Rect("head", Front, 6, 11, 2, 3, 0x0E1A1E);
        // Both colours have to be named, or the pupils would lose their shine inside shining eyes.
        return hide.ShinesWhere(c => c == Rgba.Hex(eyes) || c == Rgba.Hex(pupils));
    }

    /// <summary>A walking stove: blued iron with brass bands, and a fire behind its grate.</summary>
    public static Hide IronGolem(BodyPlan plan)
    {
        const int brass = 0xD0A04A, soot = 0x2A2C34, ember = 0xFFA53A;
        // Brass bands are measured from the bottom of each box, not of the body, so each piece of
        // a limb gets one 1.4 high wherever it hangs.
        var hide = new Hide(plan, 331)
            .Coat("*", 0x7A8696, 0.7f)
            .Coat("shoulder jaw nose", brass, 0.6f)
            .Coat("plate hips", 0x525C6C, 0.5f)
            .Each("body arm forearm leg", (at, _, box, old) => (at - box.Min).Y < 1.4f ? Rgba.Hex(brass) : old)
            .Coat("mark markHand", 0x3A8AD0, 0.5f);
        foreach (int x in new[] { 1, 17 })
        {
            foreach (int y in new[] { 1, 13 })
                hide.Rect("plate", Front, x, y, 2, 2, brass);
        }

        hide.Rect("plate", Front, 4, 4, 12, 9, soot);
        // Flames stand at 5, 9 and 13, two pixels wide, and the soot left between them reads as
        // the grate. Their lowest rows, 9 to 11, are brighter.
        for (int x = 5; x < 15; x += 4)
            hide.Rect("plate", Front, x, 5, 2, 7, ember).Rect("plate", Front, x, 9, 2, 3, 0xFFE08A);
        return hide.Both("head", 1, 6, 7, 4, soot).Both("head", 3, 7, 3, 2, ember);
    }

    public static Hide Witch(BodyPlan plan)
    {
        var hide = new Hide(plan, 341)
            .Coat("*", 0x5A3A72)
            .Coat("head wrist", 0xBCC490, 0.5f)
            .Coat("nose", 0xACB880, 0.4f)
            .Coat("hair", 0xD8D4CC, 1.6f)
            .Coat("leg", 0x2E2A36)
            .Coat("hat hatMid hatTop hatRim", 0x3A2E4A)
            .Where("hat", at => at.Y < 32.2f, 0x7AC04A);
        // The belt comes last to cover the patches on the body, while patches may cross the hem
        // painted before them.
        hide.Where("skirt", at => at.Y < 5, 0x3A2650).Patches("skirt body", 0x7A5296, 3, 0.25f).Where("body", at => at.Y < 12.8f, 0xC8A04A);
        hide.Rect("nose", Front, 1, 3, 1, 1, 0x6A7A3E);
        return hide.Eyes("head", 2, 5, 0x5A2A7A, 2, 3, 0xFFFFFF).Both("head", 1, 3, 4, 1, 0x6E6A62).Rect("head", Front, 4, 12, 7, 1, 0x6A3A4A);
    }

    public static Hide Evoker(BodyPlan plan)
    {
        // The test of z keeps the gold stripe on the front half; the dark hem is painted after it
        // and cuts it off below 3.
        var hide = new Hide(plan, 351)
            .Coat("*", 0x3A3A52)
            .Coat("head hand", 0xA8B0AC, 0.5f)
            .Coat("beard brow", 0xE8E6E0, 1.4f)
            .Coat("collar sleeve", 0xD8B048, 0.7f)
            .Where("robe body", at => MathF.Abs(at.X) < 1.1f && at.Z > 0, 0xD8B048)
            .Where("robe", at => at.Y < 3, 0x24243A);
        hide.Where("head", at => at.Y > 30.6f, 0x5A6268);
        return hide.Eyes("head", 2, 6, 0x3A8A5A, 2, 3, 0xFFFFFF).Rect("head", Front, 6, 10, 3, 3, 0x909A96);
    }

    public static Hide Vindicator(BodyPlan plan)
    {
        var hide = new Hide(plan, 361)
            .Coat("*", 0x4A4A44)
            .Coat("head nose forearm", 0xA4ACA6, 0.5f)
            .Coat("hood", 0x2E3A34)
            .Coat("body arm", 0x3E5248)
            .Coat("belt", 0x6A4A2E)
            .Coat("leg", 0x3A342E)
            .Where("leg", at => at.Y < 3, 0x241E1A);
        // The strap runs diagonally, through x 0 at height 19 and x 3 at height 22. With no test
        // of z it lies on front and back alike.
        hide.Where("body", at => MathF.Abs(at.X - (at.Y - 19)) < 0.8f, 0x8A5A34).Rect("belt", Front, 6, 2, 4, 4, 0xE0C060);
        return hide.Eyes("head", 2, 6, 0x7A2A2A, 2, 2, 0xFFFFFF).Both("head", 1, 4, 5, 1, 0x2A2E2C).Rect("head", Front, 4, 12, 6, 1, 0x4A3A3A);
    }

    public static Hide Vex(BodyPlan plan, int index)
    {
        int skin = index == 0 ? 0x9AB8D0 : 0xE86A5A;
        // The veins use the absolute x, so both wings match.
        var hide = new Hide(plan, 371 + index)
            .Coat("*", skin, 0.7f)
            .Coat("wing", Ramp.Of(skin).Shift(2), 0.6f)
            .Coat("wisp", Ramp.Of(skin).Shift(-1))
            .Where("wing", at => (MathF.Abs(at.X) + at.Y) % 2.6f < 0.6f, Ramp.Of(skin).Shift(-1));
        return hide.Both("head", 1, 3, 3, 3, 0x22303E).Both("head", 2, 4, 1, 1, index == 0 ? 0xD8F4FF : 0xFFE070).Rect("head", Front, 3, 7, 5, 1, 0x22303E);
    }

    public static Hide Trader(BodyPlan plan, int index)
    {
        (int coat, int apron, int hat, int skin) = index switch
        {
            0 => (0x2E7A8A, 0xE8C86A, 0xB8783A, 0xD89A6C),
            1 => (0x8A3A4A, 0xE8DCC0, 0x4A3A34, 0xF0C8A4),
            2 => (0x4A7A3A, 0xC89A5A, 0xE0C070, 0xA46C46),
            3 => (0x5A4A8A, 0xE0A0B0, 0x3A3060, 0xE8B488),
            4 => (0xC8703A, 0x3A5A6A, 0x8A4A2A, 0xB87A4E),
            _ => (0x3A4450, 0xD8D8DC, 0x6A7480, 0xF2D0B0),
        };
        var hide = new Hide(plan, 381 + index)
            .Coat("*", coat)
            .Coat("apron", apron)
            .Where("body", at => MathF.Abs(at.X) < 2.6f && at.Z > 0 && at.Y < 21, apron)
            .Coat("head nose", skin, 0.5f)
            .Coat("forearm", skin, 0.5f)
            .Where("forearm", at => at.Y > 13.6f, coat);
        hide.Coat("hat hatRim", hat)
            .Where("hat", at => at.Y < 32.2f, apron)
            .Coat("thigh shin", 0x5A4A44)
            .Coat("shoe", 0x3E2A22)
            .Coat("bag", 0x9A6A3E, 1.3f);
        // Hair is painted before the eyes and brows so that it can't cover them.
        hide.Where("head", at => at.Z < -2.4f || at.Y > 30, 0x5A3A26);
        return hide.Eyes("head", 2, 6, 0x3A5A7A, 2, 3, 0xFFFFFF).Both("head", 1, 4, 4, 1, 0x5A3A26).Both("head", 1, 10, 3, 2, 0xE08A6A)
            .Both("head", 4, 12, 1, 1, 0x5A2A20).Both("head", 5, 13, 3, 1, 0x5A2A20);
    }

    /// <summary>The trader's clothes of a season.</summary>
    public static Hide Festive(string season)
    {
        (int cloth, int trim) = season switch { "Christmas" => (0xC8303A, 0xF8F6F0), "SaintPatricksDay" => (0x2E8A42, 0xE8C24A), _ => (0xE8708E, 0xFBE8EE) };
        // The third argument picks the plan's Holiday picture, with its size and only its boxes,
        // so no coat here reaches the trader's everyday skin. A season other than the two named
        // above gets the last pair of colours.
        return new Hide(BodyPlans.Get("Trader"), 391, "Holiday")
            .Coat("*", cloth, 0.8f)
            .Where("skirt", at => at.Y < 7.4f, trim)
            .Where("cuff", at => at.Y < 14, trim)
            .Where("boot", at => at.Y > 1.8f, trim)
            .Where("festiveHat", at => at.Y < 32.2f, trim).Where("coat", at => MathF.Abs(at.X) < 0.8f && at.Z > 0, trim);
    }

    /// <summary>
    /// Takes the lowest step of the colour's ramp and packs it as 0xRRGGBB, the form that Both and
    /// Where accept: 0x12, 0x34 and 0x56 become 0x123456. Alpha is dropped.
    /// </summary>
    private static int Dark(int rgb)
    {
        Rgba c = Ramp.Of(rgb)[0];
        return c.R << 16 | c.G << 8 | c.B;
    }

    /// <summary>
    /// Parts that the body lacks are skipped. Candy stripes slant, as height and z are added: at z
    /// 0, height 1 gives 21 % 2.4 = 1.8, red, and height 2 gives 0.4, white.
    /// </summary>
    private static Hide Dress(Hide hide) => hide.Coat("hat hatRim", 0x7A5A3A)
        .Where("hat", at => at.Y < 32.6f, 0x3A2A22)
        .Coat("clover", 0x3E9A4A)
        .Coat("arrow", 0xE8486A, 0.5f)
        .Each("candy candyHook", (at, _, _, _) => (at.Y + at.Z + 20) % 2.4f < 1.2f ? Rgba.Hex(0xF8F4F0) : Rgba.Hex(0xD8303A));
}
