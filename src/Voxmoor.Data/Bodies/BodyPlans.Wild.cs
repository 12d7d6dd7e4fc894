/*
 * Builds the plans of wild animals, flying creatures and the magic flower, each as a chain that
 * opens a bone or layer and then adds its boxes. Wolf, Cat, Fox and Bee serve grown and young
 * alike through a scale, and Make enlarges the head when that is below 0.7. The pandas share
 * PandaBody and then add their own bones for food, since their paths differ. InTheWild lists the
 * results for the dictionary All, which looks plans up by name.
 */
namespace Voxmoor.Data.Bodies;

// What lives in woods, meadows and the air.
public static partial class BodyPlans
{
    /// <summary>
    /// The list is built anew at each read. All reads it once, so later calls of Get with the same
    /// name hand out the same plan object.
    /// </summary>
    private static BodyPlan[] InTheWild =>
    [
        Wolf("Wolf"), Wolf("Wolfling", 0.55f), Cat("Ocelot"), Cat("OcelotKitten", 0.55f), Fox("Fox", "foxRoot"), Fox("FoxBaby", "babyFoxRoot", 0.55f),
        Panda("Panda"), PandaBaby("PandaBaby"), Bat("Bat"), Bee("Bee"), Bee("BeeBaby", 0.6f), BeeQueen("BeeQueen"), MagicFlower("MagicFlower"),
    ];

    /// <summary>
    /// The collar is a layer on the neck bone and so is opened before the head. The angry eyes
    /// repeat the head's box with 0.06 added, which keeps them just outside its faces; if the head
    /// is resized, they must follow.
    /// </summary>
    private static BodyPlan Wolf(string name, float scale = 1) => Make(name, scale)
        .Body("root/hips/body", 0, 9, 0).Mid("body", 6, -8, 6, 6, 9).Mid("chest", 5.6f, -0.5f, 7.4f, 7.2f, 6.5f)
        .Tail("root/hips/body/tail", 0, 11, -7.5f).Mid("tail", 4, -9.6f, 2.6f, 8, 2.6f)
        .Bone("root/hips/body/neck", 0, 10, 5.5f).Mid("neck", 8, 5, 5, 5, 2.4f)
        .Layer("collar").Mid("collar", 7.9f, 5.4f, 5.6f, 5.6f, 1.4f, 0.1f)
        .Head("root/hips/body/neck/head", 0, 11, 6.5f)
        .Mid("head", 8, 6.5f, 6.4f, 6, 4.6f).Mid("muzzle", 8, 11, 3.2f, 3, 3.6f).Pair("ear", 1.2f, 13.6f, 7, 2, 2.6f, 1)
        .Layer("angryEyes").Mid("angryEyes", 8, 6.5f, 6.4f, 6, 4.6f, 0.06f)
        .Legs("root/hips", 1.9f, 3.6f, -6, 2.4f, 7);

    /// <summary>
    /// The tail has two parts, so that it can bend: the first reaches back to -13, where the second
    /// turns. The second box runs from -19 to -12.5, and the overlap of 0.5 hides the joint.
    /// </summary>
    private static BodyPlan Cat(string name, float scale = 1) => Make(name, scale)
        .Body("root/body", 0, 7, 0).Mid("body", 5, -7, 4.6f, 4.6f, 13)
        .Tail("root/body/tail", 0, 9, -7).Mid("tail", 7.8f, -13, 1.2f, 1.2f, 6.5f)
        .Bone("root/body/tail/tailEnd", 0, 8.4f, -13).Mid("tailEnd", 7.8f, -19, 1.2f, 1.2f, 6.5f)
        .Head("root/body/head", 0, 8.5f, 6)
        .Mid("head", 6.6f, 5.4f, 5.4f, 4.6f, 4.8f).Mid("muzzle", 6.6f, 10.2f, 3, 2, 0.9f).Pair("ear", 1, 11, 6.6f, 1.7f, 1.8f, 1)
        .Legs("root", 1.3f, 4.4f, -5.4f, 1.8f, 5.6f);

    /// <summary>
    /// The root's name is a parameter because grown and young foxes have different ones, and it
    /// begins each path here. The food pivot lies at the tip of the muzzle, 9.8 + 3 = 12.8. The
    /// bones from there to Item have no boxes: they only mark a place.
    /// </summary>
    private static BodyPlan Fox(string name, string root, float scale = 1) => Make(name, scale)
        .Body($"{root}/bodyCtrl/body", 0, 7, 0).Mid("body", 4.6f, -6, 5.6f, 5.4f, 11.5f)
        .Tail($"{root}/bodyCtrl/body/tail", 0, 8.4f, -5.6f).Mid("tail", 6, -14.5f, 4, 4, 9)
        .Head($"{root}/bodyCtrl/body/head", 0, 8.6f, 5)
        .Mid("head", 6, 4.6f, 7, 5.6f, 5.2f).Mid("muzzle", 6, 9.8f, 3.2f, 2.2f, 3).Pair("ear", 1.4f, 11.4f, 5.6f, 2.2f, 2.6f, 1)
        .Bone($"{root}/bodyCtrl/body/head/foodPivot", 0, 6.4f, 12.8f).Bone($"{root}/bodyCtrl/body/head/foodPivot/ItemContainer", 0, 6.2f, 12)
        .Bone($"{root}/bodyCtrl/body/head/foodPivot/ItemContainer/Item", 0, 6.2f, 12)
        .Legs($"{root}/bodyCtrl", 1.7f, 3.8f, -4.4f, 2, 5);

    private static BodyPlan Panda(string name)
    {
        const string body = "PandaRoot/bodyCtrl/body";
        var paw = $"{body}/pawFRT/pawFRC/pawFRB/footFRE/footFRS/foodPoint";
        // PandaBody comes first because it makes the bones down to pawFRB, on which these hang.
        // They carry no boxes and step forward from 6 to 7, inside the right front paw, which ends
        // at 7.6.
        return PandaBody(name, 1, "PandaRoot").Bone($"{body}/pawFRT/pawFRC/pawFRB/footFRE", 4.6f, 1, 6)
            .Bone($"{body}/pawFRT/pawFRC/pawFRB/footFRE/footFRS", 4.6f, 1, 6.5f)
            .Bone(paw, 4.6f, 1, 7).Bone($"{paw}/ItemContainer", 4.6f, 1, 7);
    }

    private static BodyPlan PandaBaby(string name)
    {
        // The young one has no footFRE and footFRS between paw and food point, so its path is
        // shorter. The point itself has the grown panda's numbers, as the size comes from the
        // scale of 0.55.
        const string paw = "BabyPandaRoot/bodyCtrl/body/pawFRT/pawFRC/pawFRB/foodPoint";
        return PandaBody(name, 0.55f, "BabyPandaRoot").Bone(paw, 4.6f, 1, 7).Bone($"{paw}/ItemContainer", 4.6f, 1, 7);
    }

    /// <summary>
    /// Holds what both pandas share. Only the root's name and the scale differ, so a change of
    /// shape here reaches both.
    /// </summary>
    private static BodyPlan PandaBody(string name, float scale, string root)
    {
        var body = $"{root}/bodyCtrl/body";
        var plan = Make(name, scale)
            .Body(body, 0, 12, -2).Mid("body", 6, -11, 14, 12, 19).Tail($"{body}/tail", 0, 12, -11).Mid("tail", 11, -13, 3.4f, 3.4f, 2.4f)
            .Head($"{body}/head", 0, 13, 7.5f)
            .Mid("head", 8.5f, 7.5f, 12, 9.6f, 8)
            .Mid("muzzle", 9, 15.5f, 6, 4, 1.8f)
            .Pair("ear", 3.6f, 17, 10, 3.6f, 3, 1.2f);
        foreach (var (leg, x, z) in new[] { ("pawFR", 4.6f, 4.8f), ("pawFL", -4.6f, 4.8f), ("pawBR", 4.6f, -7.6f), ("pawBL", -4.6f, -7.6f) })
        {
            // Thigh and paw are centred on the leg: at x = 4.6 the thigh spans 2 to 7.2. It starts
            // at 3.5 and the paw ends at 4, so they overlap around the joint at 4. The middle
            // bone, ending in C, has no box but must stay in the path of the one ending in B.
            plan.Bone($"{body}/{leg}T", x, 8, z).Box("thigh", x - 2.6f, 3.5f, z - 2.6f, 5.2f, 5.5f, 5.2f)
                .Bone($"{body}/{leg}T/{leg}C", x, 4, z).Bone($"{body}/{leg}T/{leg}C/{leg}B", x, 4, z).Box("paw", x - 2.5f, 0, z - 2.4f, 5, 4, 5.2f);
        }

        return plan;
    }

    /// <summary>
    /// Box takes the lowest corner, so the left wing can't just have its sign turned: the right one
    /// spans 2 to 9 and the left one starts at -9. The wing ends join there, from 9 to 15 and from
    /// -15 to -9.
    /// </summary>
    private static BodyPlan Bat(string name) => Make(name)
        .Body("root/body", 0, 6, 0).Mid("body", 2.5f, -1.8f, 4, 6.5f, 3.6f)
        .Head("root/body/head", 0, 9, 0)
        .Mid("head", 8.6f, -2.2f, 5, 4.6f, 4.6f)
        .Mid("nose", 9.4f, 2.4f, 1.6f, 1.2f, 0.8f)
        .Pair("ear", 0.8f, 12.8f, -0.8f, 2.4f, 3.2f, 0.8f)
        .Bone("root/body/wingR", 2, 8, 0)
        .Box("wing", 2, 3, -0.3f, 7, 6, 0.5f)
        .Bone("root/body/wingR/wingEndR", 9, 8, 0)
        .Box("wingEnd", 9, 2.4f, -0.3f, 6, 6.4f, 0.5f)
        .Bone("root/body/wingL", -2, 8, 0)
        .Box("wing", -9, 3, -0.3f, 7, 6, 0.5f)
        .Bone("root/body/wingL/wingEndL", -9, 8, 0)
        .Box("wingEnd", -15, 2.4f, -0.3f, 6, 6.4f, 0.5f)
        .Bone("root/body/feet", 0, 2.6f, 0).Pair("foot", 0.5f, 1.2f, -0.5f, 0.9f, 1.5f, 1);

    /// <summary>
    /// Nectar and sting are layers of the back part and move with it. The normal and the evil eyes
    /// fill the same box, so they would coincide if both were shown. The left wing starts at -8.1,
    /// which is -1.6 - 6.5.
    /// </summary>
    private static BodyPlan Bee(string name, float scale = 1) => Make(name, scale)
        .Body("BeeRoot/body", 0, 5.5f, 0).Mid("body", 2.4f, -1, 7, 6.4f, 5)
        .Bone("BeeRoot/body/bodyBack", 0, 5.5f, -1).Mid("bodyBack", 2.7f, -6, 6.4f, 5.8f, 5)
        .Layer("nectar").Pair("nectar", 3.2f, 2.4f, -3.6f, 1.2f, 2.6f, 2.6f)
        .Layer("sting").Mid("sting", 4.8f, -8, 0.9f, 0.9f, 2)
        .Head("BeeRoot/body/head", 0, 5.5f, 4).Mid("head", 2.8f, 4, 6, 5.6f, 2.6f).Pair("feeler", 0.9f, 8.2f, 5.4f, 0.8f, 2.2f, 0.8f)
        .Layer("normalEyes").Mid("eyes", 2.8f, 4, 6, 5.6f, 2.6f, 0.06f)
        .Layer("evilEyes").Mid("evil", 2.8f, 4, 6, 5.6f, 2.6f, 0.06f)
        .Bone("BeeRoot/body/wingR", 1.6f, 8.8f, 0.5f).Box("wing", 1.6f, 8.8f, -3.5f, 6.5f, 0.3f, 4.5f)
        .Bone("BeeRoot/body/wingL", -1.6f, 8.8f, 0.5f).Box("wing", -8.1f, 8.8f, -3.5f, 6.5f, 0.3f, 4.5f)
        .Bone("BeeRoot/body/feet", 0, 2.6f, 1).Pair("foot", 1.2f, 1, 1.4f, 0.8f, 1.6f, 0.8f).Pair("foot", 1.2f, 1, -0.8f, 0.8f, 1.6f, 0.8f);

    /// <summary>
    /// The abdomen hangs on the hips, which are the parent of the upper body, so turning the hips
    /// moves everything, and turning bodyTop leaves the abdomen still. The crown ends at 28 + 1.8 =
    /// 29.8, where its points and peak begin. The legs reuse the name and size of the arms' box.
    /// </summary>
    private static BodyPlan BeeQueen(string name) => Make(name)
        .Bone("root/hipsCTRL", 0, 14, 0).Mid("abdomen", 5, -10, 11, 11, 10).Mid("abdomenEnd", 4, -15, 7.5f, 7.5f, 5).Mid("sting", 6.5f, -19, 1.8f, 1.8f, 4)
        .Body("root/hipsCTRL/bodyTop", 0, 15, 0).Mid("chest", 11, 0, 9, 10, 8).Mid("fur", 17, 1, 10, 5, 7.6f)
        .Head("root/hipsCTRL/bodyTop/head", 0, 21, 5)
        .Mid("head", 20, 3, 9, 8, 7)
        .Pair("feeler", 1.8f, 28, 9, 1, 4, 1)
        .Mid("crown", 28, 3.6f, 7, 1.8f, 5)
        .Pair("crownPoint", 2.3f, 29.8f, 7.4f, 1.2f, 1.8f, 1.2f)
        .Pair("crownPoint", 2.3f, 29.8f, 3.6f, 1.2f, 1.8f, 1.2f)
        .Mid("crownPeak", 29.8f, 7.4f, 1.4f, 2.8f, 1.2f)
        .Pair("jaw", 0.8f, 19, 10, 1.4f, 2.2f, 1.4f)
        .Layer("eyesAngry").Mid("eyes", 20, 3, 9, 8, 7, 0.08f)
        .Bone("root/hipsCTRL/bodyTop/wingR", 3, 20.5f, 1).Box("wing", 3, 20.5f, -9, 14, 0.4f, 9)
        .Bone("root/hipsCTRL/bodyTop/wingL", -3, 20.5f, 1).Box("wing", -17, 20.5f, -9, 14, 0.4f, 9)
        .Bone("root/hipsCTRL/bodyTop/armR", 3.4f, 13, 5)
        .Box("arm", 2.8f, 5.5f, 4.4f, 1.6f, 8, 1.6f)
        .Bone("root/hipsCTRL/bodyTop/armL", -3.4f, 13, 5)
        .Box("arm", -4.4f, 5.5f, 4.4f, 1.6f, 8, 1.6f)
        .Bone("root/hipsCTRL/bodyTop/legR", 3.4f, 12, 2)
        .Box("arm", 2.8f, 4, 1.4f, 1.6f, 8, 1.6f)
        .Bone("root/hipsCTRL/bodyTop/legL", -3.4f, 12, 2)
        .Box("arm", -4.4f, 4, 1.4f, 1.6f, 8, 1.6f);

    /// <summary>
    /// Each stem box is 3.4 high and starts 3 above the last, so they overlap by 0.4, and the upper
    /// bones turn within that overlap, at 3.2, 6.2 and 9.2. The second leaf lies 0.1 higher than
    /// the first, or their faces would coincide where they cross. MagicFlowerHeal is a mere point
    /// inside the heart.
    /// </summary>
    private static BodyPlan MagicFlower(string name) => Make(name)
        .Bone("root", 0, 0, 0).Mid("leaf", 0, -6, 3.4f, 0.5f, 12).Box("leafAcross", -6, 0.1f, -1.7f, 12, 0.5f, 3.4f)
        .Body("root/Stem1", 0, 0, 0).Mid("stem", 0, -0.9f, 1.8f, 3.4f, 1.8f)
        .Bone("root/Stem1/Stem2", 0, 3.2f, 0).Mid("stem", 3, -0.9f, 1.8f, 3.4f, 1.8f).Pair("smallLeaf", 0.8f, 4, -0.9f, 3.4f, 0.5f, 1.8f)
        .Bone("root/Stem1/Stem2/Stem3", 0, 6.2f, 0).Mid("stem", 6, -0.9f, 1.8f, 3.4f, 1.8f)
        .Head("root/Stem1/Stem2/Stem3/Stem4", 0, 9.2f, 0).Mid("heart", 9.2f, -2.4f, 4.8f, 4.8f, 4.8f)
        .Mid("petal", 10.2f, 2.2f, 3.6f, 1, 4.4f).Mid("petalBack", 10.2f, -6.6f, 3.6f, 1, 4.4f).Pair("petalSide", 2.2f, 10.2f, -1.8f, 4.4f, 1, 3.6f)
        .Bone("root/Stem1/Stem2/Stem3/Stem4/MagicFlowerHeal", 0, 13, 0);
}
