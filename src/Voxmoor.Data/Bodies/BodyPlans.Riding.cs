/*
 * Builds the plans of horses, donkeys, mules, camels and their young as trees of named bones with
 * boxes on them. Equine makes the grown horse kinds step by step, because armour, chests, tails
 * and ears depend on the name, while Foal and Camel are single chains. In each, a bone or layer is
 * opened first and the boxes that belong to it follow, so the order of the calls matters. Ridden
 * gathers the results, and the static dictionary All reads that list once and finds plans by name.
 */
namespace Voxmoor.Data.Bodies;

// What carries riders. Harness, chests and armour have pictures of their own, which all kinds share: so all have the same boxes
// there, in the same order.
public static partial class BodyPlans
{
    /// <summary>
    /// Names must differ from those in the other lists too: All is filled with ToDictionary, which
    /// throws on a repeated key, and then no plan could be fetched at all.
    /// </summary>
    private static BodyPlan[] Ridden =>
    [
        Equine("Horse"), Foal("Foal"), Equine("Donkey"), Foal("DonkeyBaby"), Equine("Mule"), Foal("MuleBaby"), Camel("Camel"), Camel("CamelBaby", 0.52f),
    ];

    /// <summary>The places of legs: right and left, front and back.</summary>
    private static (string Name, float X, float Z, string Armour)[] Paws =>
    [
        ("pawBL", -3, -7, "PawBack"), ("pawBR", 3, -7, "PawBack"), ("pawFL", -3, 6.5f, "PawFront"), ("pawFR", 3, 6.5f, "PawFront"),
    ];

    private static BodyPlan Equine(string name)
    {
        var isHorse = name == "Horse";
        // Donkeys have long ears, short manes and thin tails.
        var ear = isHorse ? 3f : name == "Donkey" ? 6f : 5f;
        // The calls below change this one object and their results are dropped, so the branches
        // can add layers between the shared steps.
        var plan = new BodyPlan(name, isHorse ? 1 : 0.93f) { NeckLean = 26 }
            .Bone("root/player_point", 0, 12.5f, 1)
            .Body("root/body", 0, 16, 0).Mid("body", 11, -10, 10, 9.5f, 21)
            .Layer("Harness", "Harness").Mid("saddle", 11, -5, 10, 9.5f, 9, 0.45f).Mid("seat", 20.3f, -4.5f, 7, 1.5f, 8);
        if (isHorse)
        {
            plan.Layer("ArmorBody", "Armour").Mid("armour", 11, -10, 10, 9.5f, 21, 0.7f);
        }
        else
        {
            // The body is 10 wide, so its sides are at -5 and 5. The chests reach from -9 to -5
            // and from 5 to 9 and just touch it.
            plan.Layer("ChestL", "DonkeyChest").Box("chest", -9, 11.5f, -8, 4, 7, 7)
                .Layer("ChestR", "DonkeyChest").Box("chest", 5, 11.5f, -8, 4, 7, 7);
        }

        plan.Tail("root/body/tail", 0, 19, -10);
        if (isHorse)
            plan.Mid("tail", 9, -12.6f, 3, 11, 3);
        else
            plan.Mid("tail", 10, -11.6f, 1.5f, 9.5f, 1.5f).Mid("tuft", 8, -12.1f, 2.5f, 4, 2.5f);
        // The mane starts at 15, so a horse's ends at 29, two above the neck's top at 27, and the
        // others' at 27.8.
        plan.Bone("root/body/neck", 0, 17, 8).Mid("neck", 14.5f, 6, 4.6f, 12.5f, 6.5f).Mid("mane", 15, 4.4f, 1.8f, isHorse ? 14 : 12.8f, 2.2f);
        if (isHorse)
            plan.Layer("ArmorNeck", "Armour").Mid("armour", 14.5f, 6, 4.6f, 12.5f, 6.5f, 0.55f);
        // Ropes and bit repeat the numbers of the head and of the muzzle below, with 0.3 added at
        // the end. Whoever moves or resizes one must change its twin as well.
        plan.Head("root/body/neck/head", 0, 25, 8.5f)
            .Mid("head", 22.5f, 7, 5.6f, 6, 7).Pair("ear", 1, 28, 8, 1.6f, ear, 1.2f).Mid("forelock", 27.6f, 8.5f, 2.6f, 1.4f, 4.4f)
            .Layer("HarnessRopes", "Harness").Mid("ropes", 22.5f, 7, 5.6f, 6, 7, 0.3f).Mid("bit", 22, 14, 4.6f, 4.5f, 4, 0.3f);
        if (isHorse)
            plan.Layer("ArmorHead", "Armour").Mid("armour", 22.5f, 7, 5.6f, 6, 7, 0.55f);
        plan.Bone("root/body/neck/head/mouthT", 0, 24, 14).Mid("muzzle", 22, 14, 4.6f, 4.5f, 4);
        // Covers only the upper part of the muzzle: both end at 26.5, but the armour starts at
        // 23.5 and the muzzle at 22.
        if (isHorse)
            plan.Layer("ArmorMouthTop", "Armour").Mid("armour", 23.5f, 14, 4.6f, 3, 4, 0.5f);
        // Paws is a property, not a field, so it has a value even while All is being built by the
        // static initializer.
        foreach (var (paw, x, z, armour) in Paws)
        {
            var side = paw[^1];
            plan.Bone($"root/body/{paw}T", x, 12, z).Box(z > 0 ? "thighF" : "thighB", x - 2, 6, z - 2.2f, 4, 7, 4.4f);
            // The last letter of the paw gives the side: pawBL opens the layer ArmorPawBackTopL.
            if (isHorse)
                plan.Layer($"Armor{armour}Top{side}", "Armour").Box("armourTop", x - 2, 6, z - 2.2f, 4, 7, 4.4f, 0.5f);
            // The knee turns at 6.5, in the middle of the stretch from 6 to 7 where thigh and shin
            // overlap, so no gap opens when it bends. The shin's armour starts at 2 and leaves the
            // foot bare.
            plan.Bone($"root/body/{paw}T/{paw}C", x, 6.5f, z).Box("shin", x - 1.6f, 0, z - 1.6f, 3.2f, 7, 3.2f);
            if (isHorse)
                plan.Layer($"Armor{armour}Bottom{side}", "Armour").Box("armourShin", x - 1.6f, 2, z - 1.6f, 3.2f, 5, 3.2f, 0.5f);
        }

        return plan;
    }

    private static BodyPlan Foal(string name)
    {
        var ear = name == "Foal" ? 3f : 5f;
        // Calls the constructor and not Make, which would set a head scale of 1.45 for any scale
        // below 0.7, here 0.62.
        return new BodyPlan(name, 0.62f) { HeadScale = 1.25f, NeckLean = 20 }
            .Body("root/body", 0, 16, 0).Mid("body", 13, -7, 8, 7.5f, 15)
            .Tail("root/body/tail", 0, 19, -7).Mid("tail", 12, -9, 2, 7, 2)
            .Bone("root/body/neck", 0, 18, 6).Mid("neck", 16, 4, 4, 10, 5.5f).Mid("mane", 17, 2.6f, 1.6f, 10, 2)
            .Head("root/body/neck/head", 0, 24, 6.5f)
            .Mid("head", 22.5f, 5, 5.4f, 5.6f, 6.5f)
            .Mid("muzzle", 22, 11.5f, 4.4f, 4.2f, 3)
            .Pair("ear", 1, 27.6f, 6, 1.6f, ear, 1.2f)
            .Legs("root", 2.4f, 4.6f, -5, 3, 14);
    }

    /// <summary>
    /// The seat ends at 27 + 1.5 = 28.5, and the player point is nine below that, at 19.5. The
    /// calf's scale of 0.52 makes Make enlarge its head.
    /// </summary>
    private static BodyPlan Camel(string name, float scale = 1) => Make(name, scale)
        .Bone("root/playerPoint", 0, 19.5f, -5)
        .Body("root/hips/body", 0, 22, 0).Mid("body", 17, -12, 11, 10, 22).Mid("hump", 26.5f, -3, 8.6f, 3.5f, 11).Mid("humpTop", 30, -1.2f, 6, 2.6f, 7.4f)
        .Layer("saddle", "Harness").Mid("saddle", 17.5f, -11.5f, 10, 9.5f, 9, 0.8f).Mid("seat", 27, -11, 7, 1.5f, 8)
        .Layer("chest", "CamelChest").Box("chest", -10, 17, -1, 4, 7, 7).Box("chest", 6, 17, -1, 4, 7, 7)
        .Tail("root/hips/body/tail", 0, 25, -12).Mid("tail", 15, -13.4f, 1.5f, 10, 1.5f).Mid("tuft", 13, -13.9f, 2.5f, 3.5f, 2.5f)
        .Bone("root/hips/body/neckStart", 0, 22, 9).Mid("neckLow", 18.5f, 8, 5, 6.5f, 8)
        .Bone("root/hips/body/neckStart/neckEnd", 0, 23, 14).Mid("neck", 20, 13, 4.6f, 15, 5)
        .Head("root/hips/body/neckStart/neckEnd/head", 0, 34, 14.5f)
        .Mid("head", 32, 13, 5.6f, 5.8f, 7).Mid("muzzle", 31.5f, 20, 4.6f, 4.4f, 4).Pair("ear", 2, 37, 13.5f, 1.6f, 2, 1)
        .Layer("harness", "Harness").Mid("ropes", 32, 13, 5.6f, 6, 7, 0.3f).Mid("bit", 31.5f, 20, 4.6f, 4.5f, 4, 0.3f)
        .Legs("root/hips", 3.4f, 7.4f, -9.2f, 3.8f, 18);
}
