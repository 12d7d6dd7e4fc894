/*
 * Builds the plans of monsters, from many-legged crawlers to a slime and a winged phantom. Each
 * method starts a plan with Make, then names joints and hangs boxes on the joint named last;
 * helpers add legs to a plan that already has its body. Bones are found again by path, which lets
 * later calls return to a joint and add a shell to it. Where joints are nested, turning one
 * carries those below it.
 */
namespace Voxmoor.Data.Bodies;

// What comes at night and lives underground.
public static partial class BodyPlans
{
    /// <summary>
    /// The plans are built again at each read. The string is the name of the plan itself, and no
    /// scale is given.
    /// </summary>
    private static BodyPlan[] Monsters =>
    [
        Spider("Spider"), Scorpion("Scorpion"), Silverfish("Silverfish"), Creeper("Creeper"), Slime("Slime"), Phantom("Phantom"), UnknownMob("UnknownMob"),
    ];

    /// <summary>
    /// Chest and belly meet at z = -3 on the same bone, so they move as one.
    /// </summary>
    private static BodyPlan Spider(string name)
    {
        var plan = Make(name)
            .Body("root/body", 0, 7, 0).Mid("chest", 4.5f, -3, 6.5f, 5.5f, 6.5f).Mid("belly", 4, -14.5f, 11, 8.5f, 11.5f)
            .Head("root/body/head", 0, 7, 3.5f).Mid("head", 4, 3.5f, 8, 7, 6).Pair("fang", 1, 2.6f, 8.6f, 1.4f, 2.4f, 1.2f);
        // The legs start at x = 3.2, just inside the chest, whose half width is 3.25, and end at
        // 12.7.
        return ManyLegs(plan, "root/body", 3.2f, 5.6f, 2.6f, 1.7f, 9.5f);
    }

    /// <summary>
    /// The tail is a chain of four nested bones, so a bend near the trunk carries all that follows,
    /// the sting included. Its three boxes called tail differ in size and so get separate places in
    /// the picture.
    /// </summary>
    private static BodyPlan Scorpion(string name)
    {
        // Each claw's four boxes share one bone and move together. The left ones are mirrored by
        // hand: the claw from 2.6 with width 4 starts at -6.6.
        var plan = Make(name)
            .Body("root/body", 0, 5, 0).Mid("chest", 3, -5, 8, 4.6f, 10).Mid("belly", 3.2f, -10, 7, 4, 5.5f)
            .Head("root/body/head", 0, 5, 4).Mid("head", 3, 4.6f, 6.6f, 4.2f, 3.4f)
            .Bone("root/body/clawR", 3.4f, 5, 5)
            .Box("arm", 3.4f, 4, 4.4f, 2, 2, 6.5f)
            .Box("claw", 2.6f, 3.2f, 10.5f, 4, 3.4f, 2.8f)
            .Box("finger", 5, 3.5f, 13.2f, 1.6f, 2.8f, 4.4f)
            .Box("thumb", 2.6f, 3.8f, 13.2f, 1.2f, 2.2f, 3.4f)
            .Bone("root/body/clawL", -3.4f, 5, 5)
            .Box("arm", -5.4f, 4, 4.4f, 2, 2, 6.5f)
            .Box("claw", -6.6f, 3.2f, 10.5f, 4, 3.4f, 2.8f)
            .Box("finger", -6.6f, 3.5f, 13.2f, 1.6f, 2.8f, 4.4f)
            .Box("thumb", -3.8f, 3.8f, 13.2f, 1.2f, 2.2f, 3.4f)
            .Tail("root/body/tail", 0, 6, -9.5f).Mid("tail", 4.6f, -14, 3, 3, 5)
            .Bone("root/body/tail/tail2", 0, 6, -13).Mid("tail", 6, -14.6f, 2.8f, 9, 2.8f)
            .Bone("root/body/tail/tail2/tail3", 0, 15, -13).Mid("tail", 14.6f, -14.4f, 2.6f, 2.6f, 7)
            .Bone("root/body/tail/tail2/tail3/sting", 0, 16, -7.4f).Mid("stingRoot", 13.8f, -7.8f, 3, 3.4f, 3).Mid("sting", 11.6f, -5.8f, 1.2f, 3, 1.2f);
        // Shorter and closer than a spider's: with a gap of 2.3 the legs stand at z 3.45, 1.15,
        // -1.15 and -3.45.
        return ManyLegs(plan, "root/body", 3.6f, 4, 2.3f, 1.4f, 6.5f);
    }

    /// <summary>Four legs on each side, called legR1 to legR4 and legL1 to legL4, lying flat.</summary>
    private static BodyPlan ManyLegs(BodyPlan plan, string body, float x, float y, float gap, float thick, float length)
    {
        // The number in a bone's name is i + 1, so legR1 and legL1 are the foremost pair.
        for (var i = 0; i < 4; i++)
        {
            // Spreads the legs evenly around z = 0: the factors are 1.5, 0.5, -0.5 and -1.5, which
            // for a gap of 2.6 gives 3.9, 1.3, -1.3 and -3.9.
            var z = (1.5f - i) * gap;
            // The foot is a child at the outer end of the leg, so it follows the leg and can bend
            // against it. Its top reaches 0.05 of the length into the leg, since it is 0.9 long
            // and starts 0.85 below the leg's underside. All legs have one name and size, and so
            // do all feet; each set shares one place in the picture, mirrored on the left.
            plan.Bone($"{body}/legR{i + 1}", x, y, z).Box("leg", x, y - thick / 2, z - thick / 2, length, thick, thick)
                .Bone($"{body}/legR{i + 1}/footR{i + 1}", x + length, y, z)
                .Box("foot", x + length - thick, y - thick / 2 - length * 0.85f, z - thick / 2, thick, length * 0.9f, thick)
                .Bone($"{body}/legL{i + 1}", -x, y, z).Box("leg", -x - length, y - thick / 2, z - thick / 2, length, thick, thick)
                .Bone($"{body}/legL{i + 1}/footL{i + 1}", -x - length, y, z)
                .Box("foot", -x - length, y - thick / 2 - length * 0.85f, z - thick / 2, thick, length * 0.9f, thick);
        }

        return plan;
    }

    /// <summary>
    /// The segments hang from root side by side, not from one another, so each can sway without
    /// dragging the next. Neighbours overlap by 0.2 along z to close the joints: seg1 starts at
    /// -0.4 and seg2 ends at -0.2.
    /// </summary>
    private static BodyPlan Silverfish(string name) => Make(name)
        .Head("root/head", 0, 1.5f, 3).Mid("head", 0, 2.6f, 3, 2.4f, 2.4f).Pair("feeler", 0.5f, 1.8f, 4.8f, 0.4f, 0.4f, 2.6f)
        .Body("root/seg1", 0, 1.5f, 1).Mid("seg1", 0, -0.4f, 5, 4, 3.2f)
        .Bone("root/seg2", 0, 1.5f, -1).Mid("seg2", 0, -2.8f, 4.2f, 3.2f, 2.6f)
        .Bone("root/seg3", 0, 1.2f, -3.4f).Mid("seg3", 0, -5.4f, 3, 2.2f, 2.8f)
        .Tail("root/seg4", 0, 0.8f, -5.4f).Mid("seg4", 0, -8, 1.8f, 1.4f, 2.8f);

    /// <summary>
    /// The ChargedShell boxes copy the box beneath and grow by 1. The layer is named again after
    /// Head because going to a bone clears it.
    /// </summary>
    private static BodyPlan Creeper(string name)
    {
        var plan = Make(name)
            .Body("root/body", 0, 6, 0).Mid("body", 5.5f, -2.6f, 8, 13, 5.2f)
            .Layer("ChargedShell").Mid("shell", 5.5f, -2.6f, 8, 13, 5.2f, 1)
            .Head("root/body/head", 0, 18, 0).Mid("head", 18, -4.2f, 8.6f, 8.4f, 8.4f).Pair("leaf", 0.6f, 26, -1, 2.4f, 3, 1)
            .Layer("ChargedShell").Mid("shellHead", 18, -4.2f, 8.6f, 8.4f, 8.4f, 1);
        // Must come before the loop below, which looks these bones up by path.
        plan.Legs("root", 2.2f, 3.6f, -3.6f, 4, 6);
        // Goes back to each leg to put a shell box on the same bone, so that the shell moves with
        // the leg.
        foreach (var leg in new[] { "legFR", "legFL", "legBR", "legBL" })
        {
            // Reads the place from the name: the last letter is the side, the fourth is front or
            // back, so legBL gives (-2.2, -3.6). The numbers repeat those given to Legs and must
            // change with them.
            var (x, z) = (leg[^1] == 'R' ? 2.2f : -2.2f, leg[3] == 'F' ? 3.6f : -3.6f);
            // Without coordinates, Bone only finds the leg and leaves its joint alone; a leg not
            // yet made would get its joint at the origin.
            plan.Bone($"root/{leg}").Layer("ChargedShell").Box("shellLeg", x - 2, 0, z - 2, 4, 6, 4, 0.8f);
        }

        return plan;
    }

    /// <summary>
    /// The shell hangs from Root and the core from a child of it, so the core can move inside the
    /// shell. The eyes stand 0.4 out of the core's face but stay within the shell.
    /// </summary>
    private static BodyPlan Slime(string name) => Make(name)
        .Body("Root/core", 0, 0, 0).Mid("core", 1, -3, 6, 6, 6).Mid("eyes", 4, 2.4f, 5.4f, 2, 1).Mid("mouth", 2, 2.6f, 2, 1, 0.8f)
        .Bone("Root").Layer("shell").Mid("shell", 0, -4, 8, 8, 8);

    /// <summary>
    /// Each wing has two bones, the outer joined at x = 9.8 where the inner box ends, so the tip
    /// can flap further than the root of the wing. The left boxes start at -(2.8 + 7) = -9.8 and
    /// -(9.8 + 8) = -17.8.
    /// </summary>
    private static BodyPlan Phantom(string name) => Make(name)
        .Body("root/body", 0, 4, 0).Mid("body", 2.6f, -6, 5.6f, 3, 9)
        .Head("root/body/head", 0, 4, 3).Mid("head", 2.4f, 2.8f, 7, 3.6f, 5.4f).Pair("horn", 2.2f, 5.6f, 3.4f, 1.2f, 2, 1.2f)
        .Tail("root/body/tail", 0, 4, -6)
        .Mid("tail", 3.2f, -12, 3, 2, 6.4f)
        .Bone("root/body/tail/tailEnd", 0, 4, -12)
        .Mid("tailEnd", 3.6f, -18, 1.4f, 1.2f, 6.4f)
        .Bone("root/body/wingR", 2.8f, 4.6f, 0)
        .Box("wing", 2.8f, 4, -5.5f, 7, 1, 8.5f)
        .Bone("root/body/wingR/wingEndR", 9.8f, 4.6f, 0)
        .Box("wingEnd", 9.8f, 4.1f, -5, 8, 0.7f, 8)
        .Bone("root/body/wingL", -2.8f, 4.6f, 0)
        .Box("wing", -9.8f, 4, -5.5f, 7, 1, 8.5f)
        .Bone("root/body/wingL/wingEndL", -9.8f, 4.6f, 0)
        .Box("wingEnd", -17.8f, 4.1f, -5, 8, 0.7f, 8);

    /// <summary>
    /// Legs leaves its last leg as the current bone; Head then names its own path, so the head does
    /// not land on a leg.
    /// </summary>
    private static BodyPlan UnknownMob(string name) => Make(name)
        .Body("root/body", 0, 12, 0).Mid("body", 6, -5, 12, 13, 10).Legs("root", 3.2f, 2.4f, -2.4f, 3.6f, 6.5f)
        .Head("root/body/head", 0, 18, 0).Mid("head", 18.5f, -4, 9, 6, 8);
}
