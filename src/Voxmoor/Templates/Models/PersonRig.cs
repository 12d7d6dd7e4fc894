/*
 * Defines the skeletons of the player's body and of its wings. BuildBody hangs the chest and legs
 * on the hips, and the head and arms on the chest, so that turning the chest carries the head and
 * arms along but not the legs. Positions are texels of the whole body, not offsets from the parent
 * bone. ArmourModels uses the same joints, which makes armour turn around the same points as the
 * limbs.
 */
using GameEngine.Animation;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Templates.Models;

/// <summary>The body of a player: 32 texels high, looking forward, the right hand at +x.</summary>
public static class PersonRig
{
    public static readonly Vector3 HeadJoint = new(0, 24, 0);
    public static readonly Vector3 ChestJoint = new(0, 12, 0);
    public static readonly Vector3 RightArmJoint = new(5, 22, 0);
    public static readonly Vector3 LeftArmJoint = new(-5, 22, 0);
    public static readonly Vector3 RightLegJoint = new(2, 12, 0);
    public static readonly Vector3 LeftLegJoint = new(-2, 12, 0);

    // Names of bones
    public const string Hips = "hips";
    public const string Chest = "chest";
    public const string Head = "head";
    public const string RightArm = "armR";
    public const string LeftArm = "armL";
    public const string RightLeg = "legR";
    public const string LeftLeg = "legL";
    public const string RightHand = "handR";
    public const string LeftHand = "handL";
    public const string RightWing = "wingR";
    public const string LeftWing = "wingL";

    /// <summary>
    /// Must stay below the joints: static fields are set in the order they are written, and
    /// BuildBody reads them.
    /// </summary>
    public static readonly Rig Body = BuildBody();

    /// <summary>Wings have a picture of their own, of the size that armour has.</summary>
    public static readonly Rig Elytra = BuildElytra();

    private static Rig BuildBody()
    {
        var rig = new Rig("Person", PersonLayout.PictureSize, PersonLayout.PictureSize);
        var hips = rig.Root(Hips, 0, 12);
        var chest = Add(hips, Chest, ChestJoint, -4, 12, PersonLayout.Chest);
        Add(chest, Head, HeadJoint, -4, 24, PersonLayout.Head);
        // The arm's box begins at y 12, so the hand's socket lies 1.5 texels above its lower end.
        Add(chest, RightArm, RightArmJoint, 4, 12, PersonLayout.RightArm).Socket(RightHand, 6, 13.5f, 0);
        Add(chest, LeftArm, LeftArmJoint, -8, 12, PersonLayout.LeftArm).Socket(LeftHand, -6, 13.5f, 0);
        Add(hips, RightLeg, RightLegJoint, 0, 0, PersonLayout.RightLeg);
        Add(hips, LeftLeg, LeftLegJoint, -4, 0, PersonLayout.LeftLeg);
        return rig;
    }

    private static Rig BuildElytra()
    {
        var rig = new Rig("Elytra", PersonLayout.UsedSize, PersonLayout.UsedSize);
        var root = rig.Root("back", 0, 24, -2);
        root.Bone(RightWing, 1, 23, -2.5f).Box(0, 4, -4, 9, 20, 1.5f, 0, 0).Box(7, 8, -4, 4, 12, 1, 24, 0);
        // The right wing mirrored at x 0: its box from 0 to 9 becomes -9 to 0, and the one from 7
        // to 11 becomes -11 to -7.
        root.Bone(LeftWing, -1, 23, -2.5f).Box(-9, 4, -4, 9, 20, 1.5f, 0, 0, mirrored: true).Box(-11, 8, -4, 4, 12, 1, 24, 0, mirrored: true);
        return rig;
    }

    private static RigBone Add(RigBone parent, string name, Vector3 joint, float x, float y, PersonLayout.Box box) =>
        parent.Bone(name, joint.X, joint.Y, joint.Z).Box(x, y, -box.Depth / 2f, box.Width, box.Height, box.Depth, box.X, box.Y);
}
