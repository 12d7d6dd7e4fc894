/*
 * Paints night creatures, fangs and boats through a table of painters that MobSkins.Files runs for
 * each look. Spider, Scorpion, Unknown and the first two Creeper looks end in ShinesWhere, which
 * sets alpha to 255 on the pixels its test picks and to 0 elsewhere. It has to come last, since
 * later paint would bring its own alpha. Shining eyes are laid flat with Both, because the test
 * wants exactly their colour and a shaded coat would miss it.
 */
using System.Numerics;
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Bodies;
using static Voxmoor.Data.Bodies.BodySide;

namespace Voxmoor.Content.Mobs;

/// <summary>What comes at night. Eyes shine in the dark.</summary>
internal static class MonsterSkins
{
    /// <summary>
    /// A painter without an index uses the constructor that sets the count to 0, which gives one
    /// picture in the Single folder. A name at the end is the body's, where it differs from the
    /// picture's.
    /// </summary>
    public static readonly MobSkin[] All =
    [
        new("Spider", 3, Spider), new("Scorpion", 4, Scorpion), new("Silverfish", 6, Silverfish), new("Creeper", 3, Creeper), new("Slime", 3, Slime),
        new("Phantom", 2, Phantom), new("SmallBoat", 6, Boat, "Boat"), new("UnknownMob", Unknown), new("Fangs", Fangs, "EvokerFangs"),
    ];

    public static Hide Spider(BodyPlan plan, int index)
    {
        (int hair, int mark, int eyes) = index switch
        {
            0 => (0x4A3E48, 0x8A4A3E, 0xF04A3A),
            1 => (0x6A4A34, 0xC8924A, 0xF08A2A),
            _ => (0x2E4A52, 0x4AA0A0, 0x8AF03A)
        };
        // The belly mark is a diamond, 2.6 to either side at z -9 and narrower by 0.35 for each
        // unit away: at z -5 it reaches 1.2. The legs are ringed for 1.6 of every 5 units of
        // sideways distance plus height.
        var hide = new Hide(plan, 211 + index)
            .Coat("*", hair, 1.4f)
            .Where("belly", at => MathF.Abs(at.X) < 2.6f - MathF.Abs(at.Z + 9) * 0.35f && at.Y > 8, mark)
            .Where("leg foot", at => (MathF.Abs(at.X) + at.Y) % 5 < 1.6f, mark);
        hide.Coat("fang", 0x2A2228);
        // Two large eyes and four small ones.
        hide.Both("head", 3, 5, 4, 4, eyes).Both("head", 1, 3, 2, 2, eyes).Both("head", 6, 2, 2, 2, eyes).Both("head", 1, 8, 1, 2, eyes);
        return hide.ShinesWhere(c => c == Rgba.Hex(eyes));
    }

    public static Hide Scorpion(BodyPlan plan, int index)
    {
        int shell = index switch { 0 => 0xC8843A, 1 => 0x5A3A34, 2 => 0x3A3A48, _ => 0xD8C090 };
        int eyes = index == 2 ? 0x5AE0F0 : 0xF0D03A;
        // Adding 20 keeps the remainder from going negative behind the middle, as % keeps the sign
        // in C#. At z -1, 19 % 3 is 1 and the shell stays plain; without the shift, -1 would count
        // as a band.
        var hide = new Hide(plan, 221 + index)
            .Coat("*", shell, 0.9f)
            .Where("chest belly", at => (at.Z + 20) % 3 < 0.8f, Ramp.Of(shell).Shift(-2))
            .Coat("claw finger thumb stingRoot", Ramp.Of(shell).Shift(-1))
            .Coat("sting", 0x2A1E22);
        hide.Where("finger thumb", at => at.Z > 15.6f, 0x2A1E22);
        return hide.Both("head", 2, 2, 3, 3, eyes).Both("head", 6, 1, 1, 1, eyes).ShinesWhere(c => c == Rgba.Hex(eyes));
    }

    public static Hide Silverfish(BodyPlan plan, int index)
    {
        // As the stones in which they hide.
        int[] shells = [0x9AA4AE, 0x8A8A88, 0x7A8A62, 0xA8988A, 0x6A6A78, 0xC0B8AC];
        // The shell is indexed directly, so the array needs an entry for each of the six looks in
        // the table.
        var hide = new Hide(plan, 231 + index)
            .Coat("*", shells[index], 1.5f)
            .Where("seg1 seg2 seg3", at => MathF.Abs(at.X) < 0.6f, Ramp.Of(shells[index]).Shift(2))
            .Coat("feeler", 0x4A4A52);
        return hide.Both("head", 0, 1, 2, 2, 0x1A1620);
    }

    /// <summary>Moss over a hollow face; the third picture is the light of lightning around it.</summary>
    public static Hide Creeper(BodyPlan plan, int index)
    {
        if (index == 2)
        {
            // It runs over the body, so nothing of the picture may be empty.
            var charge = new Hide(plan, 241);
            charge.Picture.Each((x, y, _) =>
            {
                // Bolts follow the lines where the noise crosses 0.5: 0.53 gives the white core,
                // 0.6 the blue rim, 0.8 the see-through fill. Here x and y are pixels of the
                // picture, not places on the body.
                float bolt = MathF.Abs(Hide.Noise(3, new Vector3(x, y, 0) / 5) - 0.5f);
                return bolt < 0.05f ? Rgba.Hex(0xE8FBFF) : bolt < 0.13f ? Rgba.Hex(0x6AC8FF) : Rgba.Hex(0x2A5AB8).WithAlpha(70);
            });
            return charge;
        }

        // A puffball that is about to burst: a spotted cap on a pale stalk, and lips pressed shut.
        const int eyes = 0xF8B83A;
        var hide = new Hide(plan, 245 + index)
            .Coat("*", 0xD8C8A4, 1.2f)
            .Where("body", at => (at.X + at.Z + 20) % 2.4f < 0.7f, 0xA8946E)
            .Coat("legF legB", 0x6A4E3A)
            .Coat("head", index == 0 ? 0xB8482E : 0x8A5AA0, 0.7f)
            .Patches("head", 0xF4E8CC, 1.8f, 0.24f)
            .Coat("leaf", 0x8AC84A);
        hide.Both("head", 2, 6, 5, 4, 0x2A1A1E).Both("head", 4, 7, 2, 2, eyes).Both("head", 1, 11, 4, 3, 0xF09A6A).Rect("head", Front, 7, 12, 4, 1, 0x2A1A1E);
        return hide.ShinesWhere(c => c == Rgba.Hex(eyes));
    }

    public static Hide Slime(BodyPlan plan, int index)
    {
        int jelly = index switch { 0 => 0x9AE070, 1 => 0x6AC860, _ => 0x4AA868 };
        // The eyes are split by paint: within 0.9 of the middle they take a jelly colour, their
        // upper outer corners get a white light, and the rest stays dark.
        return new Hide(plan, 251 + index).Coat("core", Ramp.Of(jelly).Shift(-2), 0.8f).Coat("shell", jelly, 0.7f).Coat("eyes mouth", 0x1E3A2A, 0.3f)
            .Each("eyes", (at, _, _, old) => MathF.Abs(at.X) < 0.9f ? Ramp.Of(jelly)[1] : at.Y > 5.2f && MathF.Abs(at.X) > 1.9f ? Rgba.Hex(0xFFFFFF) : old);
    }

    public static Hide Phantom(BodyPlan plan, int index)
    {
        int skin = index == 0 ? 0x4A5A8A : 0xC8703A;
        const int eyes = 0xA8F05A;
        // Bars cross the wings from 3 to 3.7 out, again from 7 to 7.7, and so on. The noise behind
        // z -3.5 is painted after them and breaks them up.
        var hide = new Hide(plan, 261 + index)
            .Coat("*", skin, 1.1f)
            .Where("wing wingEnd", at => (MathF.Abs(at.X) + 1) % 4 < 0.7f, Ramp.Of(skin).Shift(2))
            .Where("wing wingEnd", at => at.Z < -3.5f && Hide.Noise(2, at / 2) > 0.5f, Ramp.Of(skin).Shift(-2));
        return hide.Coat("horn", 0xD8D0C0).Both("head", 1, 2, 4, 2, eyes).Both("head", 1, 1, 3, 1, 0x1E2238).Rect("head", Front, 4, 5, 6, 1, 0x1E2238);
    }

    /// <summary>Nobody knows what it is: a question on legs.</summary>
    public static Hide Unknown(BodyPlan plan)
    {
        var hide = new Hide(plan, 271).Coat("*", 0x8A7AB0, 0.8f).Coat("head", 0x9A8AC0, 0.8f).Eyes("head", 4, 4, 0x1E1820, 3, 4, 0xFFFFFF);
        hide.Stamp("body", Front, 8, 6, Ramp.Of(0xF8E060, 0.4f),
            ".333333.\n33....33\n33....33\n......33\n....333.\n...33...\n...33...\n........\n...33...\n...33...");
        // Nothing shines, so alpha becomes 0 over the whole picture.
        return hide.ShinesWhere(_ => false);
    }

    public static Hide Fangs(BodyPlan plan) => new Hide(plan, 275).Coat("jaw", 0x6A6A78, 1.3f).Coat("tooth fang", 0xF0EADA, 0.6f);

    public static Hide Boat(BodyPlan plan, int index)
    {
        // Oak, spruce, birch, jungle, acacia and dark oak.
        int wood = index switch { 0 => 0xB08A54, 1 => 0x7A5A38, 2 => 0xD8C890, 3 => 0xB07A58, 4 => 0xC0703A, _ => 0x4E3420 };
        var ramp = Ramp.Of(wood);
        return new Hide(plan, 281 + index).Each("*", (at, side, box, _) =>
        {
            // Planks lie along the boat.
            float across = side is Top or Bottom ? at.X : at.Y;
            // Seams are two steps darker: at 3.2 across, 3.3 % 3 is 0.3 and falls in one; at 2 it
            // is 2.1 and does not.
            float seam = (MathF.Abs(across) + 0.1f) % 3 < 0.5f ? -2 : 0;
            // A cell of grain is half a unit across and three along, so it runs with the planks.
            // Adding 90 before the cast avoids a double cell around zero, where -0.5 and 0.5 would
            // both become 0.
            float grain = (Dice.At(7, (int)(across * 2 + 90), (int)((at.Z + at.X) / 3 + 90)) - 0.5f) * 1.6f;
            return ramp[Ramp.Middle + seam + grain + (side == Bottom ? -1.4f : side == Top ? 0.6f : 0)];
        }).Coat("bench oar", ramp.Shift(1), 0.8f).Coat("blade", ramp.Shift(-1), 0.8f);
    }
}
