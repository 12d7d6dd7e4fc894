/*
 * Builds the arm clips for the controller in the other half of the class, which plays them on its
 * "Hands" layer. Strikes and digging run through timed keys, while bow, food and shields hold a
 * pose that Wave makes tremble. Calls placed inside a clip tell the game when a blow or a bite
 * lands, so moving a key usually means moving its call too.
 */
using GameEngine.Animation;
using static Voxmoor.Templates.Models.PersonRig;

namespace Voxmoor.Templates.Entity;

// What the arms do.
internal static partial class PersonMoves
{
    /// <summary>
    /// One swing serves two states: Once for a single blow, Loop for steady digging. The first and
    /// last keys are equal, so the loop closes without a jump.
    /// </summary>
    private static AnimationClip Dig(ClipWrap wrap) => new AnimationClip("Dig", 0.42f, wrap)
        .Turn(RightArm, (0, new Vector3(-40, 0, 0)), (0.14f, new Vector3(-128, 8, 0)), (0.28f, new Vector3(-48, -22, 0)), (0.42f, new Vector3(-40, 0, 0)))
        .Turn(Chest, (0, Vector3.Zero), (0.14f, new Vector3(-3, 14, 0)), (0.28f, new Vector3(5, -12, 0)), (0.42f, Vector3.Zero))
        .Call(0.27f, "OnHitTargetBlock");

    /// <summary>
    /// The hit falls on the 0.17 key, where the arm reaches farthest forward at -96 degrees.
    /// </summary>
    private static AnimationClip Punch() => new AnimationClip("Attack", 0.32f)
        .Turn(RightArm, (0, new Vector3(-20, 0, 0)), (0.08f, new Vector3(10, 0, 12)), (0.17f, new Vector3(-96, -14, 0)), (0.32f, Vector3.Zero))
        .Turn(Chest, (0, Vector3.Zero), (0.08f, new Vector3(0, 16, 0)), (0.17f, new Vector3(4, -22, 0)), (0.32f, Vector3.Zero))
        .Call(0.17f, "OnHit");

    /// <summary>From over the right shoulder down to the left.</summary>
    private static AnimationClip Slash() => new AnimationClip("SwordAttack", 0.36f)
        .Turn(RightArm, (0, new Vector3(-30, 0, 0)), (0.1f, new Vector3(-150, 26, 0)), (0.22f, new Vector3(-52, -58, 0)), (0.36f, Vector3.Zero))
        .Turn(Chest, (0, Vector3.Zero), (0.1f, new Vector3(-4, 20, 0)), (0.22f, new Vector3(7, -24, 0)), (0.36f, Vector3.Zero))
        .Turn(LeftArm, (0, Vector3.Zero), (0.1f, new Vector3(-24, 0, -10)), (0.22f, new Vector3(22, 0, -14)), (0.36f, Vector3.Zero))
        .Call(0.2f, "OnHit");

    /// <summary>The right hand holds the bow, the left one draws the string.</summary>
    private static AnimationClip Aim() => new AnimationClip("Aim", 2, ClipWrap.Loop)
        .Turn(RightArm, phase => new Vector3(-90 + Wave(phase) * 0.7f, -6, 0))
        .Turn(LeftArm, phase => new Vector3(-84 - Wave(phase) * 0.7f, 42, 0));

    /// <summary>
    /// The call sits halfway through the 0.3 second loop, and the nod runs a fifth of a cycle ahead
    /// of the hand.
    /// </summary>
    private static AnimationClip Eat() => new AnimationClip("Eat", 0.3f, ClipWrap.Loop)
        .Turn(RightArm, phase => new Vector3(-98 + Wave(phase) * 7, -34, 0))
        .Turn(Head, phase => new Vector3(7 + Wave(phase, 0.2f) * 4, 0, 0))
        .Call(0.15f, "OnEat");

    private static AnimationClip LeftShield() => new AnimationClip("LeftShield", 2, ClipWrap.Loop)
        .Turn(LeftArm, phase => new Vector3(-72 + Wave(phase), 62, 0));

    private static AnimationClip RightShield() => new AnimationClip("RightShield", 2, ClipWrap.Loop)
        .Turn(RightArm, phase => new Vector3(-72 + Wave(phase), -62, 0));
}
