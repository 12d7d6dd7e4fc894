/*
 * Paints the hides of horses, donkeys, mules and camels, and the saddles, chests and armour that
 * go over them. All pairs names with methods that take a body plan, some with an index as well,
 * and give back a Hide; Spots and Armour stand outside that list. A Hide is painted in place and
 * passed along the chain, so later strokes cover earlier ones and their order matters. Horse,
 * Donkey and Mule share Finish for mane, hooves, muzzle and eyes. The worn pieces set pixels they
 * do not need to Rgba.Clear.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Bodies;
using static Voxmoor.Data.Bodies.BodySide;

namespace Voxmoor.Content.Mobs;

/// <summary>Horses and their kin, with what they carry.</summary>
internal static class RidingSkins
{
    /// <summary>
    /// Static fields are set in the order they are written, so Horses is still null while this list
    /// is built. The entries therefore hold methods to be called later, not finished hides. The 7
    /// for horses and foals matches the seven pairs in Horses.
    /// </summary>
    public static readonly MobSkin[] All =
    [
        new("Horse", 7, Horse), new("Foal", 7, Horse), new("Camel", 3, Camel), new("CamelBaby", 3, Camel), new("Donkey", Donkey),
        new("DonkeyBaby", Donkey), new("Mule", Mule), new("MuleBaby", Mule), new("Harness", Harness, "Horse"), new("PigSaddle", PigSaddle, "Pig"),
        new("DonkeyChest", plan => Chest(plan, "DonkeyChest"), "Donkey"), new("CamelChest", plan => Chest(plan, "CamelChest"), "Camel"),
    ];

    /// <summary>
    /// Picked by position in Horse, so an index outside 0 to 6 throws. Finish also compares against
    /// two of these colours by value, so changing them here changes the markings as well.
    /// </summary>
    private static readonly (int Coat, int Mane)[] Horses =
    [
        (0xF0EAE0, 0x8E8478), (0xD8A868, 0xF0E2C0), (0xB0623A, 0x3A2A28), (0x7A4A30, 0x2E2224), (0x3A3238, 0x1E1A20), (0x9A9AA2, 0xE0E0E4),
        (0x5A3A2E, 0xD8B888),
    ];

    public static Hide Horse(BodyPlan plan, int index)
    {
        (int coat, int mane) = Horses[index];
        return Finish(new Hide(plan, 81 + index).Coat("*", coat), coat, mane);
    }

    /// <summary>
    /// Finish gives the tail the mane colour, so the coat colour has to be laid over it afterwards.
    /// The mule does the same.
    /// </summary>
    public static Hide Donkey(BodyPlan plan) => Finish(new Hide(plan, 91).Coat("*", 0x9A8E86), 0x9A8E86, 0x4A4240).Coat("tail", 0x9A8E86);

    public static Hide Mule(BodyPlan plan) => Finish(new Hide(plan, 92).Coat("*", 0x6A4634), 0x6A4634, 0x2E2220).Coat("tail", 0x6A4634);

    public static Hide Camel(BodyPlan plan, int index)
    {
        // Any index other than 0 or 1 gets the pale coat, so nothing throws here.
        int coat = index switch { 0 => 0xD8A866, 1 => 0xB8804A, _ => 0xEAD8B8 };
        var hide = new Hide(plan, 95 + index)
            .Coat("*", coat)
            .Coat("hump humpTop tuft", Ramp.Of(coat).Shift(-1), 1.6f)
            .Where("neckLow", at => at.Y < 20, Ramp.Of(coat).Shift(-2), 1.6f);
        hide.Coat("muzzle", Ramp.Of(coat).Shift(1), 0.6f).Where("legF legB", at => at.Y < 1.6f, 0x6A4E3A);
        hide.Both("muzzle", 3, 3, 1, 2, 0x5A3E34).Rect("muzzle", Front, 4, 7, 2, 1, 0x7A5444);
        // Heavy lids.
        return hide.WideEyes("head", 3, 4, 0x1E1820, lid: 0x9A7048);
    }

    /// <summary>Marks over the coat: none, a blaze with white socks, dots, clouds and a dark saddle.</summary>
    public static Hide Spots(BodyPlan plan, int index)
    {
        // No ground coat is laid down, so whatever the marks and hooves leave out stays as the new
        // Hide made it. An index without a case gets hooves alone.
        var hide = new Hide(plan, 101 + index);
        var white = Ramp.Of(0xF6F2EC);
        bool Blaze(System.Numerics.Vector3 at) => MathF.Abs(at.X) < 1.1f;
        switch (index)
        {
            case 1:
                hide.Where("head", Blaze, white).Where("muzzle", Blaze, white).Where("shin legF legB", at => at.Y < 5, white);
                break;
            case 2:
                hide.Patches("body neck thighF thighB legF legB", 0xF6F2EC, 1.8f, 0.3f);
                break;
            case 3:
                hide.Patches("body neck head thighF thighB legF legB", 0xF6F2EC, 6, 0.46f);
                break;
            case 4:
                // Halving the position makes the noise change half as fast along the body, which
                // gives patches twice as large.
                hide.Where("body thighB legB", at => at.Z < -2 && Hide.Noise(4, at / 2) > 0.42f, Ramp.Of(0x2E2628));
                break;
        }

        // Runs after the marks so that hooves stay dark under white socks: with index 1 a leg is
        // white at height 3 but hoof-coloured at height 1.
        return hide.Where("shin legF legB", at => at.Y < 1.6f, 0x3A302E);
    }

    public static Hide Harness(BodyPlan plan)
    {
        Rgba strap = Rgba.Hex(0x5A3220), buckle = Rgba.Hex(0xE8C050);
        var hide = new Hide(plan, 111, "Harness").Coat("saddle", 0x8A4A2A).Coat("seat", 0xA85E34, 0.7f);
        // The top stays whole, while the other faces keep the strip from -2.4 to 1.6 along Z, so
        // the flaps hang narrower than the seat.
        hide.Each("saddle", (at, side, _, old) => side is Front or Back ? Rgba.Clear : side is not Top && at.Z is < -2.4f or > 1.6f ? Rgba.Clear : old);
        // Only straps of the bridle are there.
        hide.Each("ropes", (at, _, box, _) => MathF.Abs(at.Z - box.Min.Z - 5.4f) < 0.6f || MathF.Abs(at.Y - box.Min.Y - 2.4f) < 0.55f ? strap : Rgba.Clear);
        // Distances count from the low corner of the box, so the strap runs from 0.45 to 1.55
        // along Z wherever the part sits. The buckle replaces it on the left and right between
        // heights 1.2 and 2.8.
        hide.Each("bit",
            (at, side, box, _) => MathF.Abs(at.Z - box.Min.Z - 1) < 0.55f
                ? side is Left or Right && MathF.Abs(at.Y - box.Min.Y - 2) < 0.8f ? buckle : strap
                : Rgba.Clear);
        return hide;
    }

    public static Hide PigSaddle(BodyPlan plan)
    {
        var hide = new Hide(plan, 112, "PigSaddle").Coat("saddle", 0x9A5630);
        // The tests run in order: ends away, top kept, then the girth between -1.8 and 0.2 along
        // Z. Because the girth comes before the height test, it goes on below 10.5, where the
        // flaps stop.
        return hide.Each("saddle", (at, side, _, old) => side is Front or Back || at.Z is < -4.5f or > 3 ? Rgba.Clear
            : side == Top ? old : MathF.Abs(at.Z + 0.8f) < 1 ? Rgba.Hex(0x5A3220) : at.Y > 10.5f ? old : Rgba.Clear);
    }

    public static Hide Chest(BodyPlan plan, string picture)
    {
        var hide = new Hide(plan, 113, picture).Coat("chest", 0xA87238, 1.3f);
        return hide.Each("chest", (at, side, box, old) =>
        {
            var from = at - box.Min;
            // Bands run along the bottom, the top and the lid line at 4.6; the upright ones are
            // for the left and right faces.
            bool edge = from.Y < 0.6f || from.Y > box.Size.Y - 0.6f || MathF.Abs(from.Y - 4.6f) < 0.35f
                || ((side is Left or Right) && (from.Z < 0.6f || from.Z > box.Size.Z - 0.6f));
            // The lock is tested before the bands, since it lies across the lid line and would
            // otherwise be cut by it.
            return side is Left or Right && MathF.Abs(from.Z - 3.5f) < 0.8f && MathF.Abs(from.Y - 4.4f) < 1
                ? Rgba.Hex(0xE0C060)
                : edge ? Rgba.Hex(0x5A3A1E) : old;
        });
    }

    /// <summary>Plates in grey; the material gives the colour.</summary>
    public static Tile Armour(string material)
    {
        var plates = Ramp.Grey(material == "Leather" ? 176 : 190, 15);
        var trim = Ramp.Grey(228, 9);
        return new Hide(BodyPlans.Get("Horse"), 121, "Armour").Each("*", (at, side, box, _) =>
        {
            var from = at - box.Min;
            bool isTrim = from.Y < 0.8f || from.Y > box.Size.Y - 0.7f || (side is Left or Right && (from.Z < 0.7f || from.Z > box.Size.Z - 0.7f));
            // Takes the lowest 2.4 off flat armour boxes, except on their top face. It wins over
            // the trim below, so such a box has no rim along its lower edge.
            bool isHole = box.Part == "armour" && box.Size.Y < 7 && side != Top && from.Y < 2.4f;
            // Leather gets a seam every 4 along Z. Other materials get rows 2.5 high whose joints
            // shift by one each row: at Z 0 in the lowest row, at Z 4 in the next.
            float tone = material == "Leather"
                ? (from.Z % 4 < 0.5f ? -1.6f : 0)
                : (from.Z + MathF.Floor(from.Y / 2.5f)) % 5 < 0.5f || from.Y % 2.5f < 0.5f ? -1.5f : 0.3f;
            return isHole
                ? Rgba.Clear
                : isTrim ? trim[3 + (side == Bottom ? -2 : 0)] : plates[Ramp.Middle + tone + (side == Top ? 0.8f : side == Bottom ? -1 : 0)];
        }).Picture;
    }

    private static Hide Finish(Hide hide, int coat, int mane)
    {
        // The muzzle ramp is shifted down from the coat, but up for the coat 0x3A3238, the fifth
        // in Horses.
        hide.Coat("mane forelock tail tuft", mane, 1.8f).Coat("muzzle", Ramp.Of(coat).Shift(coat == 0x3A3238 ? 1 : -1), 0.6f)
            .Where("shin legF legB", at => at.Y < 1.6f, 0x3A302E);
        // This mane belongs to the third pair in Horses and serves as its mark: that horse gets
        // dark shins from just above the hoof up to 5.5.
        if (mane == 0x3A2A28)
            hide.Where("shin", at => at.Y is > 1.6f and < 5.5f, 0x4A3230);
        hide.Both("muzzle", 2, 4, 2, 2, 0x3A2A2C).Rect("muzzle", Front, 3, 8, 4, 1, 0x4A3434);
        return hide.WideEyes("head", 3, 4, 0x1E1820);
    }
}
