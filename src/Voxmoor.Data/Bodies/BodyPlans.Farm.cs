/*
 * Builds the plans of farm animals, one method for each kind, with the young made by the same
 * method at a smaller scale. Each method starts from Make and chains calls on the plan: Bone,
 * Body, Head and Tail choose a joint, and the boxes after it hang there until the next joint is
 * named. A layer lasts until the next Layer call or joint, so skin boxes come first and dress
 * follows. All positions are in texels of the whole body, not relative to the parent bone.
 */
namespace Voxmoor.Data.Bodies;

// What farmers keep.
public static partial class BodyPlans
{
    /// <summary>
    /// Each read builds all these plans anew, so a caller that wants to keep packed textures must
    /// keep the list. A calf is made by the same calls as a cow, and only the name and the 0.55
    /// handed to Make differ; a change to a box therefore reaches both.
    /// </summary>
    private static BodyPlan[] OnFarms =>
    [
        Cow("Cow"), Cow("Calf", 0.55f), Pig("Pig"), Pig("Piglet", 0.55f), Sheep("Sheep"), Sheep("Lamb", 0.55f), Goat("Goat"), Goat("Goatling", 0.55f),
        Chicken("Chicken"), Chicken("Chick", 0.55f), Ostrich("Ostrich"), Ostrich("OstrichBaby", 0.55f), Rabbit("Rabbit"), Rabbit("RabbitBaby", 0.55f),
    ];

    /// <summary>
    /// CowBodyctrl and Neckctrl are never named alone: Bone makes missing parents at the joint of
    /// the first child, here (0, 14, 0) and (0, 15, 8). Legs comes last and goes to bones of its
    /// own, which ends the valentineHeart layer; the legs thus belong to the skin. They are 10 high
    /// while the trunk begins at 9, so they reach one texel into it.
    /// </summary>
    private static BodyPlan Cow(string name, float scale = 1) => Make(name, scale)
        .Body("Root/CowBodyctrl/Body", 0, 14, 0)
        .Mid("body", 9, -9, 11, 10, 18).Mid("udder", 7.5f, -7, 5, 2, 5)
        .Layer("valentineWings").Pair("wing", 5.5f, 14, -3, 7, 6, 0.5f)
        .Tail("Root/CowBodyctrl/Body/tail", 0, 18, -9).Mid("tail", 8, -10.4f, 1.5f, 10, 1.5f).Mid("tuft", 6, -10.9f, 2.5f, 3, 2.5f)
        .Bone("Root/CowBodyctrl/Neckctrl/NeckLow", 0, 15, 8).Mid("neck", 12, 7, 6, 7, 4)
        .Bone("Root/CowBodyctrl/Neckctrl/NeckLow/NeckTop", 0, 17, 10).Layer("patricTie").Mid("tie", 9, 11.2f, 3, 5, 0.6f)
        .Head("Root/CowBodyctrl/Neckctrl/NeckLow/NeckTop/Head", 0, 17, 10)
        .Mid("head", 13, 10, 8, 8, 6).Mid("muzzle", 12, 16, 6.5f, 4.5f, 2.5f)
        .Pair("horn", 3, 20.5f, 12, 1.5f, 3, 1.5f).Pair("ear", 4, 17, 12, 3.5f, 2, 1)
        .Layer("christmasHat").Mid("hatRim", 21, 10.5f, 6, 1.5f, 5).Mid("hat", 22.5f, 11.5f, 4, 3.5f, 3)
        .Layer("patrickClover").Mid("clover", 21, 12.5f, 3, 3, 0.5f)
        .Layer("valentineHeart").Mid("heart", 22, 12.5f, 4, 4, 1)
        .Legs("Root/CowBodyctrl", 3.4f, 5.6f, -6.4f, 4, 10);

    /// <summary>
    /// PlayerPoint has no box and only marks a place. As the first path named, it also sets the
    /// joint of root to (0, 4.5, 0); named later, root would take its joint from the body.
    /// </summary>
    private static BodyPlan Pig(string name, float scale = 1)
    {
        // The saddle repeats the trunk's corner and size and lies outside it only through its grow
        // of 0.35. Its own picture is packed apart from the skin: it unfolds to 2 * (11 + 16) = 54
        // by 9 + 16 = 25 texels, which gives a picture of 64 by 32.
        var plan = Make(name, scale)
            .Bone("root/PlayerPoint", 0, 4.5f, 0)
            .Body("root/hips/body", 0, 9, 0).Mid("body", 4.5f, -8, 11, 9, 16)
            .Layer("PigSaddle", "PigSaddle").Mid("saddle", 4.5f, -8, 11, 9, 16, 0.35f)
            .Layer("valentineWings").Pair("wing", 5.5f, 10, -3, 6, 5, 0.5f)
            .Tail("root/hips/body/tail", 0, 11, -8).Mid("tail", 10, -9.5f, 1.2f, 1.2f, 2).Mid("curl", 11, -9.5f, 1.2f, 2, 1.2f)
            .Head("root/hips/body/head", 0, 10, 7)
            .Mid("head", 6, 7, 9, 8.5f, 7).Pair("ear", 1.8f, 13.5f, 11, 3, 3, 1)
            .Layer("christmasEarMuffs").Pair("muff", 4.5f, 9, 9, 2, 4, 4).Mid("band", 14.5f, 10.5f, 13, 1, 1.5f)
            .Layer("patrickHatV2").Mid("greenRim", 14.5f, 8, 8, 1, 6).Mid("greenHat", 15.5f, 9, 5.5f, 4, 4)
            .Layer("valentineHeart").Mid("heart", 16, 10.5f, 4, 4, 1)
            .Bone("root/hips/body/head/mouth", 0, 8, 14).Mid("snout", 7, 14, 4.6f, 3.4f, 1.8f)
            .Layer("patrickBeard").Mid("beard", 3.5f, 13, 7, 4, 1.5f);
        // The legs hang from hips, beside the body bone, so turning the body leaves them where
        // they are. With 3.3 to the middle and 3.6 of width, a right leg spans x 1.5 to 5.1.
        return plan.Legs("root/hips", 3.3f, 4.8f, -5.2f, 3.6f, 5.5f);
    }

    /// <summary>The wool is a body around the body; its grey takes any colour.</summary>
    private static BodyPlan Sheep(string name, float scale = 1) => Make(name, scale)
        .Body("root/hips/body", 0, 12, 0).Mid("body", 8, -7, 7, 7.5f, 14)
        .Layer("Wool").Mid("wool", 7, -8.5f, 11, 10.5f, 17)
        .Layer("valentineWingsM").Pair("wing", 5.5f, 13, -3, 7, 6, 0.5f)
        .Tail("root/hips/body/tail", 0, 13, -8).Layer("Wool").Mid("woolTail", 11, -10.3f, 3, 3.5f, 2)
        .Head("root/hips/body/head", 0, 15, 7)
        .Mid("head", 12, 7, 6, 7, 7.5f).Pair("ear", 3, 15, 9.5f, 3.5f, 1.6f, 1.2f)
        .Layer("Wool").Mid("woolHead", 16, 6, 7, 4.5f, 6)
        .Layer("christmasHatBlue").Mid("hatRim", 20, 6.5f, 6, 1.5f, 5).Mid("hat", 21.5f, 7.5f, 4, 3.5f, 3)
        .Layer("patrickHat").Mid("greenRim", 20, 5.5f, 8, 1, 7).Mid("greenHat", 21, 6.8f, 5, 4, 4)
        .Layer("valentineHeart").Mid("heart", 21, 8, 4, 4, 1)
        .Legs("root/hips", 2.4f, 4.6f, -4.8f, 3, 9);

    /// <summary>
    /// The chest is 0.6 wider than the trunk and the muzzle starts half a texel inside the head, so
    /// neighbouring boxes overlap instead of leaving a gap. Head hangs from neck and moves with it,
    /// while the legs hang from root.
    /// </summary>
    private static BodyPlan Goat(string name, float scale = 1) => Make(name, scale)
        .Body("root/body", 0, 12, 0).Mid("body", 8, -8, 8, 8, 15).Mid("chest", 7, 3, 8.6f, 9, 5)
        .Tail("root/body/tail", 0, 15, -8).Mid("tail", 14.5f, -10, 2, 3, 2)
        .Bone("root/body/neck", 0, 14, 7).Mid("neck", 12, 6, 4.5f, 7, 4)
        .Head("root/body/neck/head", 0, 17, 8)
        .Mid("head", 15, 7.5f, 5.5f, 6, 7).Mid("muzzle", 14.5f, 14, 4.2f, 4, 2.5f).Mid("beard", 10.5f, 13, 2, 4, 1.5f)
        .Pair("hornRoot", 0.7f, 20.5f, 9, 1.6f, 3, 1.6f).Pair("horn", 0.9f, 22.5f, 6, 1.3f, 1.5f, 4).Pair("ear", 2.7f, 17.5f, 9.5f, 3.2f, 1.4f, 1)
        .Legs("root", 2.6f, 5, -5.6f, 3, 9);

    /// <summary>
    /// Wings and legs use Box on two bones, because Pair would put both boxes on one bone and they
    /// could not swing apart. A left box starts at minus the right one's start and width: the foot
    /// at 0.4 with width 2.4 becomes -2.8. Keep name and size equal on both sides, or the left
    /// loses the mirrored picture it shares with the right.
    /// </summary>
    private static BodyPlan Chicken(string name, float scale = 1) => Make(name, scale)
        .Body("root/body", 0, 5, 0).Mid("body", 3.5f, -4, 6, 5.5f, 7.5f)
        .Tail("root/body/tail", 0, 8, -3.5f).Mid("tail", 7, -6, 3.5f, 4, 2.5f)
        .Bone("root/body/wingR", 3, 8.5f, 1).Box("wing", 3, 4.5f, -3, 1, 4, 6)
        .Bone("root/body/wingL", -3, 8.5f, 1).Box("wing", -4, 4.5f, -3, 1, 4, 6)
        .Head("root/body/head", 0, 8, 3)
        .Mid("head", 7.5f, 2, 4, 5.5f, 3.6f)
        .Mid("beak", 9, 5.6f, 2, 1.4f, 1.8f)
        .Mid("comb", 12.6f, 2.4f, 1, 1.6f, 2.8f)
        .Mid("wattle", 7.2f, 5.5f, 1.4f, 1.8f, 0.8f)
        .Bone("root/legR", 1.6f, 4, 0).Box("leg", 1.1f, 0.4f, -0.5f, 1, 3.8f, 1).Box("foot", 0.4f, 0, -1, 2.4f, 0.5f, 3)
        .Bone("root/legL", -1.6f, 4, 0).Box("leg", -2.1f, 0.4f, -0.5f, 1, 3.8f, 1).Box("foot", -2.8f, 0, -1, 2.4f, 0.5f, 3);

    /// <summary>
    /// Thigh, leg and foot sit on one bone with its joint at 13, the top of the thigh, so the whole
    /// leg swings stiffly from the hip. The left side is worked out by hand, for example the thigh
    /// from 1 with width 2.8 to -3.8; change both sides together.
    /// </summary>
    private static BodyPlan Ostrich(string name, float scale = 1) => Make(name, scale)
        .Body("root/body", 0, 15, 0).Mid("body", 12, -6, 9, 8, 12).Mid("back", 14, -8, 6, 5, 3)
        .Tail("root/body/tail", 0, 18, -7).Mid("tail", 16, -11, 6, 5, 4)
        .Bone("root/body/wingR", 4.5f, 18.5f, 2).Box("wing", 4.5f, 13, -6, 1.2f, 6, 9)
        .Bone("root/body/wingL", -4.5f, 18.5f, 2).Box("wing", -5.7f, 13, -6, 1.2f, 6, 9)
        .Bone("root/body/neck", 0, 17, 5).Mid("neck", 16, 4.6f, 2.2f, 11, 2.2f)
        .Head("root/body/neck/head", 0, 26, 5.5f)
        .Mid("head", 25.5f, 4, 3.6f, 3.4f, 4)
        .Mid("beak", 26, 8, 2.6f, 1.6f, 2.6f)
        .Mid("crest", 28.6f, 4.4f, 1.6f, 1.2f, 2.4f)
        .Bone("root/legR", 2.3f, 13, 0)
        .Box("thigh", 1, 8, -1.6f, 2.8f, 5, 3.2f)
        .Box("leg", 1.7f, 0.6f, -0.7f, 1.4f, 8, 1.4f)
        .Box("foot", 1.3f, 0, -1, 2.2f, 0.9f, 4)
        .Bone("root/legL", -2.3f, 13, 0)
        .Box("thigh", -3.8f, 8, -1.6f, 2.8f, 5, 3.2f)
        .Box("leg", -3.1f, 0.6f, -0.7f, 1.4f, 8, 1.4f)
        .Box("foot", -3.5f, 0, -1, 2.2f, 0.9f, 4);

    /// <summary>
    /// The bones have the names that Legs would give, but are made by hand because that helper puts
    /// a single box of one height on each leg, while a hind leg here needs a haunch and a sole. The
    /// sole at 1.5 with width 1.7 starts at -3.2 on the left.
    /// </summary>
    private static BodyPlan Rabbit(string name, float scale = 1) => Make(name, scale)
        .Body("root/body", 0, 3.5f, -2).Mid("body", 1.6f, -4.5f, 5, 5, 7.5f)
        .Tail("root/body/tail", 0, 4.5f, -4.5f).Mid("tail", 3.4f, -6.2f, 2.2f, 2.2f, 2)
        .Head("root/body/head", 0, 5.5f, 2.5f).Mid("head", 4.4f, 1.8f, 4.4f, 4, 4.6f).Mid("nose", 5.3f, 6.3f, 1.2f, 1, 0.4f)
        .Pair("ear", 0.5f, 8.2f, 2.6f, 1.4f, 4.6f, 0.8f)
        .Bone("root/legFR", 1.5f, 2.6f, 2).Box("paw", 0.8f, 0, 1.3f, 1.5f, 2.8f, 1.6f)
        .Bone("root/legFL", -1.5f, 2.6f, 2).Box("paw", -2.3f, 0, 1.3f, 1.5f, 2.8f, 1.6f)
        .Bone("root/legBR", 2.1f, 3, -2.6f).Box("haunch", 1.6f, 1, -4.3f, 1.6f, 3.6f, 3.6f).Box("sole", 1.5f, 0, -4, 1.7f, 1, 4.4f)
        .Bone("root/legBL", -2.1f, 3, -2.6f).Box("haunch", -3.2f, 1, -4.3f, 1.6f, 3.6f, 3.6f).Box("sole", -3.2f, 0, -4, 1.7f, 1, 4.4f);
}
