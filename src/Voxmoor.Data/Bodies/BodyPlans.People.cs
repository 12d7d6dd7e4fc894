/*
 * Builds the plans of two-legged figures, and with them a pair of fangs and a boat. A method first
 * makes the trunk and head, then runs a loop over the two sides in which a signed x places both
 * limbs with one set of formulas. Bones without boxes mark hands, tools and seats. Since a bone's
 * joint is fixed when its path is first named, and missing parents take the joint of the child
 * that called for them, parents must be named before what hangs from them.
 */
using System.Numerics;

namespace Voxmoor.Data.Bodies;

// What goes on two legs.
public static partial class BodyPlans
{
    /// <summary>
    /// The plans are made again at each read. Zombies and skeletons share Person and differ by
    /// scale and thickness of limb; the others have a method each.
    /// </summary>
    private static BodyPlan[] OnTwoLegs =>
    [
        Person("Zombie", 0.97f), Person("ZombieBaby", 0.5f), Person("Skeleton", 0.99f, 2), Enderman("Enderman"), IronGolem("IronGolem"),
        Witch("Witch"), Evoker("Evoker"), Vindicator("Vindicator"), Vex("Vex"), Trader("Trader"), Fangs("EvokerFangs"), Boat("Boat"),
    ];

    /// <summary>As large and as jointed as players, so that their armour fits.</summary>
    /// <param name="limb">How thick arms and legs are.</param>
    private static BodyPlan Person(string name, float scale, float limb = 4)
    {
        // The given scale is cut by a twentieth, so 0.97 becomes 0.9215, while the large head is
        // chosen by the scale as given: 0.5 is below 0.7 and gets 1.45. Legs, trunk and head stack
        // to 12 + 12 + 8 = 32 texels, two blocks before scaling.
        var plan = new BodyPlan(name, scale * 0.95f) { HeadScale = scale < 0.7f ? 1.45f : 1 }
            .Bone("hips", 0, 12, 0)
            .Body("hips/chest", 0, 12, 0).Mid("body", 12, -2, 8, 12, 4)
            .Layer("ValentineArrow").Box("arrow", 1, 17, -5, 1, 1, 10)
            .Head("hips/chest/head", 0, 24, 0).Mid("head", 24, -4, 8, 8, 8)
            .Layer("Hat").Mid("hatRim", 30.5f, -5, 10, 1, 10).Mid("hat", 31.5f, -3.5f, 7, 3.5f, 7)
            .Layer("PatrickClover").Mid("clover", 32, -0.3f, 3.4f, 3.4f, 0.6f);
        // The sign turns the right side's measures into the left's; right is +x.
        foreach (var (side, sign) in new[] { ('R', 1f), ('L', -1f) })
        {
            // The box is centred on 6 or -6 whatever the thickness: a limb of 4 spans 4 to 8 on
            // the right, one of 2 spans 5 to 7. The shoulder joint lies further in, at 5. The hand
            // has no box and only marks where things are held.
            plan.Bone($"hips/chest/arm{side}", 5 * sign, 22, 0).Box("arm", 6 * sign - limb / 2, 12, -limb / 2, limb, 12, limb)
                .Bone($"hips/chest/arm{side}/hand{side}", 6 * sign, 13.5f, 0)
                .Bone($"hips/leg{side}", 2 * sign, 12, 0).Box("leg", 2 * sign - limb / 2, 0, -limb / 2, limb, 12, limb);
        }

        // Goes back to the left hand made in the loop, whose last bone was a leg. The layer has to
        // follow this call, as going to a bone clears it.
        return plan.Bone("hips/chest/armL/handL")
            .Layer("ChristmasCandy")
            .Box("candy", -6.6f, 6, 0, 1.2f, 11, 1.2f)
            .Box("candyHook", -6.6f, 16, 1.2f, 1.2f, 1.2f, 3);
    }

    /// <summary>
    /// The two arms hang from different parents, the right from neck and the left from bodyTop, so
    /// turning the neck moves the right arm only. The head is a child of bodyTop too and does not
    /// follow the neck.
    /// </summary>
    private static BodyPlan Enderman(string name)
    {
        // The common start of the upper bones' paths. Bones are found by their exact path, so a
        // different spelling would start a second chain.
        const string spine = "root/hipsControl/hips/bodyBottom/bodyTop";
        // The first call also gives root and hipsControl their joint at (0, 28, 0), the height of
        // the legs. Neck, ItemContainer and Item carry no boxes; the last two lie between the
        // hands, at x = 0.5.
        return Make(name)
            .Bone("root/hipsControl/hips", 0, 28, 0)
            .Body("root/hipsControl/hips/bodyBottom", 0, 28, 0).Mid("waist", 27, -1.6f, 5, 4, 3.2f)
            .Bone(spine, 0, 31, 0).Mid("chest", 30.5f, -2, 8, 8, 4)
            .Bone($"{spine}/neck", 0, 38, 0)
            .Bone($"{spine}/neck/armTopR", 5, 37, 0)
            .Box("armTop", 4, 27, -1, 2, 11, 2)
            .Bone($"{spine}/neck/armTopR/armMidR", 5, 27.5f, 0)
            .Box("armMid", 4.1f, 19, -0.9f, 1.8f, 9, 1.8f)
            .Bone($"{spine}/neck/armTopR/armMidR/armBottomR", 5, 19.5f, 0).Box("hand", 4.1f, 13, -0.9f, 1.8f, 6.5f, 1.8f)
            .Bone($"{spine}/neck/armTopR/armMidR/armBottomR/ItemContainer", 0.5f, 13, 0.6f)
            .Bone($"{spine}/neck/armTopR/armMidR/armBottomR/ItemContainer/Item", 0.5f, 13, 0.6f)
            .Bone($"{spine}/armTopL", -5, 37, 0)
            .Box("armTop", -6, 27, -1, 2, 11, 2)
            .Bone($"{spine}/armTopL/armMidL", -5, 27.5f, 0)
            .Box("armMid", -5.9f, 19, -0.9f, 1.8f, 9, 1.8f)
            .Bone($"{spine}/armTopL/armMidL/armBottomL", -5, 19.5f, 0).Box("hand", -5.9f, 13, -0.9f, 1.8f, 6.5f, 1.8f)
            .Head($"{spine}/head", 0, 38.5f, 0).Mid("head", 38.5f, -3.8f, 7.6f, 7.6f, 7.6f)
            .Bone("root/legR", 1.8f, 28, 0).Box("leg", 0.8f, 0, -1, 2, 28, 2).Bone("root/legL", -1.8f, 28, 0).Box("leg", -2.8f, 0, -1, 2, 28, 2);
    }

    /// <summary>
    /// The marks on arms and hands are layers of their own for each side, so each can be shown
    /// alone.
    /// </summary>
    private static BodyPlan IronGolem(string name)
    {
        const string body = "Root/HipsCTRL/HipsB/BodyB";
        // The hips box hangs from HipsB, the parent of BodyB, so turning the trunk leaves the hips
        // still. BodyBone becomes BodyB, the last part of the path.
        var plan = Make(name)
            .Bone("Root/HipsCTRL/HipsB", 0, 16, 0).Mid("hips", 14, -3, 9, 5, 6)
            .Body(body, 0, 18, 0).Mid("body", 18, -5.5f, 18, 13, 11).Mid("plate", 20, 5, 10, 8, 1)
            .Head($"{body}/head", 0, 31, 1).Mid("head", 31, -2.6f, 8, 9.4f, 8).Mid("jaw", 30, 4, 8.6f, 3.4f, 2.4f).Mid("nose", 33, 5.4f, 2, 3, 1.6f);
        // With the left first, the left boxes are placed in the picture and the right ones reuse
        // them mirrored.
        foreach (var (side, x) in new[] { ('L', -11.5f), ('R', 11.5f) })
        {
            // Every box starts at x less half its width, which serves both sides: the right
            // shoulder spans 8.5 to 14.5 and sinks half a texel into the trunk, whose half width
            // is 9. A mark has the width and depth of the limb beneath and grows by 0.3 to lie
            // around it. The next Bone ends the layer, so the forearm is skin again.
            plan.Bone($"{body}/ArmTop{side}B", x, 29, 0).Box("shoulder", x - 3, 25, -3.4f, 6, 7, 6.8f).Box("arm", x - 2.2f, 15, -2.6f, 4.4f, 10, 5.2f)
                .Layer($"MarkArm{side}").Box("mark", x - 2.2f, 18, -2.6f, 4.4f, 3, 5.2f, 0.3f)
                .Bone($"{body}/ArmTop{side}B/ArmC{side}B", x, 16, 0).Box("forearm", x - 2.6f, 6, -3, 5.2f, 10, 6).Box("fist", x - 3, 1.6f, -3.4f, 6, 5, 6.8f)
                .Layer($"MarkHand{side}").Box("markHand", x - 2.6f, 10, -3, 5.2f, 3, 6, 0.3f);
        }

        // Hung from Root and not from the hips, so the legs stay put when the hips turn.
        foreach (var (side, x) in new[] { ('L', -3.6f), ('R', 3.6f) })
            plan.Bone($"Root/leg{side}", x, 15, 0).Box("leg", x - 2.6f, 0, -2.8f, 5.2f, 15.5f, 5.6f);
        return plan;
    }

    /// <summary>
    /// The hat is made of plain boxes on the head bone with no layer, so it belongs to the body
    /// itself and follows the head.
    /// </summary>
    private static BodyPlan Witch(string name)
    {
        const string body = "root/spin/body";
        // The bone spin has no box; everything but the legs hangs below it, so turning it turns
        // trunk, head and arms over standing legs.
        var plan = Make(name).Bone("root/spin", 0, 10, 0)
            .Body(body, 0, 12, 0).Mid("body", 11, -2.6f, 8, 12, 5.2f).Mid("skirt", 3, -3.4f, 9.6f, 9, 6.8f)
            .Head($"{body}/head", 0, 23, 0).Mid("head", 23, -3.6f, 7.4f, 8, 7.4f).Mid("nose", 25, 3.6f, 1.8f, 3, 2.6f).Mid("hair", 20, -4.2f, 8.2f, 10, 3)
            .Mid("hatRim", 29.6f, -6, 12, 1.2f, 12)
            .Mid("hat", 30.8f, -3.4f, 7, 4, 7)
            .Mid("hatMid", 34.8f, -2.8f, 4.4f, 3.6f, 4.4f)
            .Mid("hatTop", 38, -3.6f, 2, 2.6f, 2);
        // The side letters are small because they end up in bone names such as arm_tr.
        foreach (var (side, x) in new[] { ('r', 5.4f), ('l', -5.4f) })
        {
            // Three nested joints, then a hand without a box: turning arm_t carries the whole arm,
            // arm_c the sleeve and what follows, arm_b the wrist and hand.
            plan.Bone($"{body}/arm_t{side}", x, 21.5f, 0)
                .Box("arm", x - 1.5f, 16.5f, -1.8f, 3, 6, 3.6f)
                .Bone($"{body}/arm_t{side}/arm_c{side}", x, 17, 0)
                .Box("sleeve", x - 1.8f, 13, -2, 3.6f, 4, 4)
                .Bone($"{body}/arm_t{side}/arm_c{side}/arm_b{side}", x, 13, 0).Box("wrist", x - 1.1f, 10.5f, -1.1f, 2.2f, 3, 2.2f)
                .Bone($"{body}/arm_t{side}/arm_c{side}/arm_b{side}/hand_{side}", x, 10.8f, 0);
        }

        // The path must match the right arm from the loop letter for letter, and must come after
        // it: made earlier, the bottle would give its own joint to all the arm bones above it.
        return plan.Bone($"{body}/arm_tr/arm_cr/arm_br/hand_r/Bottle", 5.4f, 10.6f, 0.6f, new Vector3(0, 0, 0))
            .Bone("root/legR", 2, 4, 0).Box("leg", 0.6f, 0, -1.6f, 2.8f, 4.4f, 3.6f).Bone("root/legL", -2, 4, 0).Box("leg", -3.4f, 0, -1.6f, 2.8f, 4.4f, 3.6f);
    }

    /// <summary>
    /// The robe hangs from the body bone and ends at 1.5, so it hides the legs but for their lowest
    /// part and does not move with them.
    /// </summary>
    private static BodyPlan Evoker(string name)
    {
        var plan = Make(name)
            .Body("root/body", 0, 12, 0).Mid("body", 12, -2.6f, 8, 12, 5.2f).Mid("robe", 1.5f, -3.2f, 8.8f, 11, 6.4f).Mid("collar", 21, -3.4f, 10, 4, 6.8f)
            .Head("root/body/head", 0, 24, 0)
            .Mid("head", 24, -3.6f, 7.4f, 8.4f, 7.4f)
            .Mid("beard", 19, 2.8f, 4.4f, 6, 1.6f)
            .Mid("brow", 29, 3.4f, 6.6f, 1.2f, 0.9f);
        // The one x serves arms and legs; the legs derive theirs by division.
        foreach (var (side, x) in new[] { ('R', 5.6f), ('L', -5.6f) })
        {
            // Arm, sleeve and hand share one bone, so the arm has no elbow. The leg's middle is
            // 5.6 / 2.8 = 2, which makes the right leg span 0.5 to 3.5 and the left -3.5 to -0.5.
            plan.Bone($"root/body/arm{side}", x, 22, 0)
                .Box("arm", x - 1.7f, 15, -2, 3.4f, 8.5f, 4)
                .Box("sleeve", x - 2.2f, 11.6f, -2.5f, 4.4f, 4, 5)
                .Box("hand", x - 1.2f, 10, -1.2f, 2.4f, 2, 2.4f)
                .Bone($"root/leg{side}", x / 2.8f, 3, 0).Box("leg", x / 2.8f - 1.5f, 0, -1.6f, 3, 3.2f, 4);
        }

        return plan;
    }

    /// <summary>
    /// The belt hangs from bodyB and the trunk from its child bodyT, so the figure can bend at the
    /// waist while the belt stays.
    /// </summary>
    private static BodyPlan Vindicator(string name)
    {
        const string body = "root/bodyB/bodyT";
        // The hood covers only the back of the head, z -4 to 1, and has no layer, so it counts as
        // skin and is kept apart from other sides in the same plane.
        var plan = Make(name)
            .Bone("root/bodyB", 0, 11, 0).Mid("belt", 11, -2.4f, 8, 4, 4.8f)
            .Body(body, 0, 14, 0).Mid("body", 14.5f, -2.9f, 9.4f, 9.5f, 5.8f)
            .Head($"{body}/head", 0, 24, 0)
            .Mid("head", 24, -3.5f, 7, 7.6f, 7)
            .Mid("hood", 24.4f, -4, 7.8f, 7.8f, 5, 0.1f)
            .Mid("nose", 26, 3.4f, 1.8f, 2.4f, 1.4f);
        foreach (var (side, x) in new[] { ('R', 6.5f), ('L', -6.5f) })
        {
            // The joints armC and armB lie at one point, and only armB has a box; armC is a step
            // in the path that can be turned on its own. The leg's middle is 6.5 / 3.2, about
            // 2.03, so the two legs leave a gap of about a quarter texel.
            plan.Bone($"{body}/armT{side}", x, 22, 0).Box("arm", x - 1.9f, 17, -2.1f, 3.8f, 6.5f, 4.2f).Bone($"{body}/armT{side}/armC{side}", x, 17.5f, 0)
                .Bone($"{body}/armT{side}/armC{side}/armB{side}", x, 17.5f, 0).Box("forearm", x - 1.7f, 11, -1.9f, 3.4f, 6.5f, 3.8f)
                .Bone($"{body}/armT{side}/armC{side}/armB{side}/hand{side}", x, 12, 0)
                .Bone($"root/leg{side}", x / 3.2f, 11.5f, 0).Box("leg", x / 3.2f - 1.9f, 0, -2, 3.8f, 11.8f, 4);
        }

        // Marks where the tool is held, at the same point as the right hand. It follows the loop
        // so that the arm bones above already have their own joints.
        return plan.Bone($"{body}/armTR/armCR/armBR/handR/Tool", 6.5f, 12, 0);
    }

    /// <summary>
    /// There are no legs; the wisp below the trunk hangs from the body bone and moves with it.
    /// </summary>
    private static BodyPlan Vex(string name)
    {
        // The wings have a bone each, so that they can beat apart. The left box starts at -(0.8 +
        // 6.4) = -7.2.
        var plan = Make(name)
            .Body("Root/body", 0, 5, 0).Mid("body", 3.4f, -1.3f, 3.6f, 4.6f, 2.6f).Mid("wisp", 0.6f, -1, 2.4f, 3, 2)
            .Head("Root/body/head", 0, 8, 0).Mid("head", 8, -2.4f, 5.4f, 4.8f, 4.8f).Pair("ear", 2.4f, 10, -0.8f, 2.4f, 1.4f, 0.8f)
            .Bone("Root/body/wingR", 0.8f, 7, -1.2f)
            .Box("wing", 0.8f, 3.6f, -1.6f, 6.4f, 5.4f, 0.4f)
            .Bone("Root/body/wingL", -0.8f, 7, -1.2f)
            .Box("wing", -7.2f, 3.6f, -1.6f, 6.4f, 5.4f, 0.4f);
        foreach (var (side, x) in new[] { ('R', 2.5f), ('L', -2.5f) })
        {
            // Upper arm and hand bend at 5.6, and the hand box reaches up to the same height. The
            // bone called hand has no box and only marks the grip.
            plan.Bone($"Root/body/armT{side}", x, 7.4f, 0)
                .Box("arm", x - 0.7f, 5.4f, -0.7f, 1.4f, 2.4f, 1.4f)
                .Bone($"Root/body/armT{side}/armM{side}", x, 5.6f, 0)
                .Box("hand", x - 0.65f, 3.4f, -0.65f, 1.3f, 2.2f, 1.3f)
                .Bone($"Root/body/armT{side}/armM{side}/hand{side}", x, 3.6f, 0);
        }

        // Shares the point of the right hand's joint; being a child, it follows the arm.
        return plan.Bone("Root/body/armTR/armMR/handR/Tool", 2.5f, 3.6f, 0);
    }

    /// <summary>The clothes of the seasons share one picture.</summary>
    private static BodyPlan Trader(string name)
    {
        // Shared by every path of the upper body, so that all calls find the same bones.
        const string spine = "Root/Hips/Spine";
        // Names the picture, not a layer. Boxes that give it are packed into a sheet of their own,
        // apart from the skin, though each garment keeps its own layer.
        const string holiday = "Holiday";
        // Short enough for his hat to stay under his name.
        var plan = Make(name, 0.92f)
            .Bone("Root/Hips", 0, 12, 0)
            .Body(spine, 0, 12, 0).Mid("body", 12, -2.5f, 8.4f, 11.5f, 5).Mid("apron", 6, -2.9f, 8.8f, 7, 5.8f)
            .Layer("HolidayBody", holiday)
            .Mid("coat", 12, -2.5f, 8.4f, 11.5f, 5, 0.35f)
            .Layer("HolidayBodyBottom", holiday)
            .Mid("skirt", 6, -2.9f, 8.8f, 7, 5.8f, 0.35f)
            .Bone($"{spine}/Chest", 0, 20, 0).Mid("bag", 12, -6, 7, 9, 3.4f)
            .Head($"{spine}/Chest/Head", 0, 23.5f, 0)
            .Mid("head", 23.5f, -3.8f, 7.6f, 8, 7.6f)
            .Mid("nose", 26, 3.8f, 2, 2.6f, 1.6f)
            .Mid("hatRim", 30.4f, -6, 12, 1, 12).Mid("hat", 31.2f, -3.6f, 7.2f, 3.6f, 7.2f)
            .Layer("HolidayHat", holiday).Mid("festiveHat", 31, -4, 8, 4.2f, 8, 0.2f);
        // The left is built first, so the right limbs reuse its places in the picture, mirrored.
        foreach (var (side, x) in new[] { ('L', -5.9f), ('R', 5.9f) })
        {
            var arm = $"{spine}/Chest/UpperArm{side}";
            var leg = $"Root/Hips/UpperLeg{side}";
            // Brings the legs in from the arms' line: 5.9 / 2.8 is about 2.1.
            var hip = x / 2.8f;
            // Each joint takes its skin box first, then the layer, then the garment over it, grown
            // so that it lies outside. Going to the next bone clears both layer and picture; a
            // plain box added before that would land in the holiday clothes. The cuff covers only
            // the upper part of the forearm, from 13 where the arm begins at 11.4.
            plan.Bone(arm, x, 22, 0)
                .Box("arm", x - 1.7f, 17, -1.9f, 3.4f, 6.3f, 3.8f)
                .Layer($"HolidayArmT{side}", holiday)
                .Box("sleeve", x - 1.7f, 17, -1.9f, 3.4f, 6.3f, 3.8f, 0.35f)
                .Bone($"{arm}/LowerArm{side}", x, 17.3f, 0)
                .Box("forearm", x - 1.6f, 11.4f, -1.8f, 3.2f, 6, 3.6f)
                .Layer($"HolidayArmB{side}", holiday)
                .Box("cuff", x - 1.6f, 13, -1.8f, 3.2f, 4.4f, 3.6f, 0.35f)
                .Bone(leg, hip, 12, 0)
                .Box("thigh", hip - 1.8f, 6, -2, 3.6f, 6.4f, 4)
                .Bone($"{leg}/LowerLeg{side}", hip, 6, 0)
                .Box("shin", hip - 1.7f, 0, -1.9f, 3.4f, 6, 3.8f)
                .Bone($"{leg}/LowerLeg{side}/Foot{side}", hip, 1.5f, 0)
                .Box("shoe", hip - 1.9f, 0, -2.2f, 3.8f, 2.4f, 5.6f)
                .Layer($"HolidayBoot{side}", holiday)
                .Box("boot", hip - 1.9f, 0, -2.2f, 3.8f, 2.4f, 5.6f, 0.3f);
        }

        return plan;
    }

    /// <summary>
    /// Both jaws are hinged at the ground, at z 1 and -1, and so can open and close against each
    /// other. They are equal in name and size and share one picture; both are centred on x = 0, so
    /// neither is mirrored.
    /// </summary>
    private static BodyPlan Fangs(string name) => Make(name)
        .Body("root", 0, 0, 0)
        .Bone("root/jawF", 0, 0, 1).Mid("jaw", 0, 0.4f, 7, 10, 2.6f).Mid("tooth", 10, 1.2f, 1.4f, 2.4f, 1).Pair("fang", 1.6f, 10, 1.2f, 1.4f, 3.6f, 1)
        .Bone("root/jawB", 0, 0, -1).Mid("jaw", 0, -3, 7, 10, 2.6f).Mid("tooth", 10, -2.2f, 1.4f, 2.4f, 1).Pair("fang", 1.6f, 10, -2.2f, 1.4f, 3.6f, 1);

    /// <summary>
    /// The hull is one bone, which is also the body bone, and each oar has its own at the rim, so
    /// both can row apart. PlayerPoint has no box and marks a place below the floor. A left oar
    /// starts at -(7.5 + 13) = -20.5.
    /// </summary>
    private static BodyPlan Boat(string name) => Make(name)
        .Body("boat", 0, 2, 0)
        .Mid("floor", 1, -11, 12, 2, 22)
        .Pair("side", 6, 2, -11, 2, 6, 22)
        .Mid("bow", 2, 11, 12, 7, 2)
        .Mid("stern", 2, -13, 12, 6, 2)
        .Mid("bench", 4.4f, -5, 12, 1, 4)
        .Bone("boat/PlayerPoint", 0, -3.5f, -1)
        .Bone("boat/oarR", 8, 8, 1).Box("oar", 7.5f, 7.4f, 0.4f, 13, 1.2f, 1.2f).Box("blade", 20, 6, 0.6f, 6, 4, 0.8f)
        .Bone("boat/oarL", -8, 8, 1).Box("oar", -20.5f, 7.4f, 0.4f, 13, 1.2f, 1.2f).Box("blade", -26, 6, 0.6f, 6, 4, 0.8f);
}
