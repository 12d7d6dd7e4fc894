/*
 * Defines the one animator controller for player figures and the clips of its "Body" layer. Each
 * clip method returns a fresh clip, and all of them run once, when the static Controller is
 * initialised. Keyed clips follow fixed times; the others compute a pose from the phase of the
 * cycle, and some also read the animator's parameters, so a gait changes without changing state.
 * Wave drives the cyclic motion, while Stride, Sideways and Effort turn parameters into
 * amplitudes.
 */
using GameEngine.Animation;
using Voxmoor.Protocol;
using static Voxmoor.Templates.Models.PersonRig;

namespace Voxmoor.Templates.Entity;

/// <summary>
/// How players move. A negative turn about x raises a hanging limb forward. The lower layer walks and sits, the upper one
/// covers the arms with what they do.
/// </summary>
internal static partial class PersonMoves
{
    /// <summary>
    /// Used both to decide whether Walk applies and to set its pace, so both follow the same
    /// parameter.
    /// </summary>
    private const string Speed = "MovementSpeed";
    /// <summary>
    /// Holds a HandGesture cast to int. The declaration in Controller and the test in Does must use
    /// the same name.
    /// </summary>
    private const string Gesture = "HandGesture";

    /// <summary>
    /// The order of states is their priority: Stand's condition is true at all times, so it has to
    /// stay last, and a swimmer who also moves must meet Swim before Walk. LeftShield likewise
    /// precedes RightShield, because both answer to StartShielding and only the left one asks for
    /// more. Dig, Attack and SwordAttack have neither condition nor trigger, so no parameter
    /// selects them. With NoGesture and no such strike, nothing in "Hands" applies. Walk tests the
    /// absolute speed, so a negative speed counts as walking too.
    /// </summary>
    public static readonly AnimatorController Controller = new AnimatorController()
        .Parameters("IsFlying", "IsSwimming", "IsSprinting", "IsSitting", "SitInBoat", "HoldingLeftShield", "Forward", "Strafe", Speed, "IsDying")
        .Parameter(Gesture, (int)HandGesture.NoGesture)
        .Layer("Body",
            new AnimatorState { Name = "Die", Clip = Die(), Trigger = "IsDying", Fade = 0.05f },
            new AnimatorState { Name = "Row", Clip = Row(), When = p => p.GetBool("SitInBoat") },
            new AnimatorState { Name = "Sit", Clip = Sit(), When = p => p.GetBool("IsSitting") },
            new AnimatorState { Name = "Swim", Clip = Swim(), When = p => p.GetBool("IsSwimming") },
            new AnimatorState { Name = "Fly", Clip = Fly(), When = p => p.GetBool("IsFlying"), Fade = 0.3f },
            new AnimatorState { Name = "Walk", Clip = Walk(), When = p => MathF.Abs(p.GetFloat(Speed)) > 0.01f, SpeedBy = Speed },
            new AnimatorState { Name = "Stand", Clip = Stand(), When = _ => true, Fade = 0.2f })
        .Layer("Hands",
            new AnimatorState { Name = "Dig", Clip = Dig(ClipWrap.Once), Fade = 0.05f },
            new AnimatorState { Name = "Attack", Clip = Punch(), Fade = 0.05f },
            new AnimatorState { Name = "SwordAttack", Clip = Slash(), Fade = 0.05f },
            new AnimatorState { Name = "KeepDigging", Clip = Dig(ClipWrap.Loop), When = Does(HandGesture.StartDigging), Fade = 0.08f },
            new AnimatorState { Name = "Aim", Clip = Aim(), When = Does(HandGesture.StartAiming) },
            new AnimatorState { Name = "Eat", Clip = Eat(), When = Does(HandGesture.StartEating) },
            new AnimatorState { Name = "LeftShield", Clip = LeftShield(), When = p => p.GetBool("HoldingLeftShield") && Does(HandGesture.StartShielding)(p) },
            new AnimatorState { Name = "RightShield", Clip = RightShield(), When = Does(HandGesture.StartShielding) });

    /// <summary>
    /// Makes a condition for one gesture. LeftShield calls the returned function at once with its
    /// own parameters, to join it with a second test.
    /// </summary>
    private static Func<AnimatorParameters, bool> Does(HandGesture gesture) => p => p.GetInt(Gesture) == (int)gesture;

    /// <summary>
    /// A sine whose phase and shift are counted in whole cycles, so 0.25 gives 1 and 0.75 gives -1.
    /// Clips multiply the phase only by whole numbers, which keeps the loop's end equal to its
    /// start. In Walk, Wave(phase * 2, 0.25f) - 1 is 0 at phase 0 and -2 at phase 0.25: the
    /// walker's hips drop by 0.05 just when the legs are widest apart.
    /// </summary>
    private static float Wave(float phase, float shift = 0) => MathF.Sin((phase + shift) * MathF.Tau);

    /// <summary>
    /// The arms mirror each other, and the shifts let chest and arms lag or lead slightly, so the
    /// parts don't move in step.
    /// </summary>
    private static AnimationClip Stand() => new AnimationClip("Stand", 4, ClipWrap.Loop)
        .Turn(RightArm, phase => new Vector3(Wave(phase) * 2, 0, 3 + Wave(phase, 0.1f) * 1.5f))
        .Turn(LeftArm, phase => new Vector3(-Wave(phase) * 2, 0, -3 - Wave(phase, 0.1f) * 1.5f))
        .Turn(Chest, phase => new Vector3(Wave(phase, 0.3f) * 0.8f, 0, 0))
        .Move(Head, phase => new Vector3(0, Wave(phase) * 0.006f, 0));

    /// <summary>A whole stride. Who sprints leans forward and swings wide; who goes aside turns the hips there.</summary>
    private static AnimationClip Walk() => new AnimationClip("Walk", 0.62f, ClipWrap.Loop)
        .Move(Hips, (phase, p) => new Vector3(0, (Wave(phase * 2, 0.25f) - 1) * (p.GetBool("IsSprinting") ? 0.05f : 0.025f), 0))
        .Turn(Hips, (_, p) => new Vector3(0, Sideways(p) * 35, 0))
        .Turn(Chest, (phase, p) => new Vector3(p.GetBool("IsSprinting") ? 12 : 2, Wave(phase) * 5 - Sideways(p) * 28, 0))
        .Turn(RightLeg, (phase, p) => new Vector3(Wave(phase) * Stride(p), 0, 1))
        .Turn(LeftLeg, (phase, p) => new Vector3(-Wave(phase) * Stride(p), 0, -1))
        .Turn(RightArm, (phase, p) => new Vector3(-Wave(phase) * Stride(p) * 0.85f - 4, 0, 3))
        .Turn(LeftArm, (phase, p) => new Vector3(Wave(phase) * Stride(p) * 0.85f - 4, 0, -3));

    /// <summary>
    /// Degrees a leg swings to either side of upright. Arms take 0.85 of it, so a walker's arms
    /// swing 32.3 degrees against 38 for the legs.
    /// </summary>
    private static float Stride(AnimatorParameters p) => p.GetBool("IsSprinting") ? 55 : 38;

    /// <summary>
    /// Gives -1 to 1 and swaps sides when going backwards: Strafe 1 with Forward -1 gives -1, so
    /// Walk turns the hips by -35 degrees and the chest 28 the other way. A Forward of 0 counts as
    /// forwards.
    /// </summary>
    private static float Sideways(AnimatorParameters p) => Math.Clamp(p.GetFloat("Strafe"), -1, 1) * (p.GetFloat("Forward") < 0 ? -1 : 1);

    /// <summary>
    /// Each arm makes one full turn per loop, the left half a turn apart from the right, so -360
    /// meets 0 without a jump. The legs kick three times in that span.
    /// </summary>
    private static AnimationClip Swim() => new AnimationClip("Swim", 1.1f, ClipWrap.Loop)
        .Turn(RightArm, phase => new Vector3(-360 * phase, 0, 8))
        .Turn(LeftArm, phase => new Vector3(-360 * phase - 180, 0, -8))
        .Turn(RightLeg, phase => new Vector3(Wave(phase * 3) * 16, 0, 2))
        .Turn(LeftLeg, phase => new Vector3(-Wave(phase * 3) * 16, 0, -2))
        .Turn(Chest, phase => new Vector3(0, Wave(phase) * 10, 0))
        .Turn(Head, phase => new Vector3(-55, 0, 0));

    /// <summary>
    /// The hips lean with Forward and Strafe as they come, without a clamp: Forward 1 leans 18
    /// degrees. The legs sway on separate sides, the right between 2 and 14 degrees, the left
    /// between -12 and 0.
    /// </summary>
    private static AnimationClip Fly() => new AnimationClip("Fly", 2.4f, ClipWrap.Loop)
        .Move(Hips, phase => new Vector3(0, Wave(phase) * 0.03f, 0))
        .Turn(Hips, (_, p) => new Vector3(p.GetFloat("Forward") * 18, 0, -p.GetFloat("Strafe") * 10))
        .Turn(RightArm, phase => new Vector3(12 + Wave(phase) * 4, 0, 16 + Wave(phase, 0.2f) * 5))
        .Turn(LeftArm, phase => new Vector3(12 + Wave(phase) * 4, 0, -16 - Wave(phase, 0.2f) * 5))
        .Turn(RightLeg, phase => new Vector3(8 + Wave(phase, 0.5f) * 6, 0, 3))
        .Turn(LeftLeg, phase => new Vector3(-6 - Wave(phase, 0.5f) * 6, 0, -3));

    /// <summary>
    /// The legs hold still; only arms and chest stir.
    /// </summary>
    private static AnimationClip Sit() => new AnimationClip("Sit", 3, ClipWrap.Loop)
        .Turn(RightLeg, _ => new Vector3(-62, 42, 0)).Turn(LeftLeg, _ => new Vector3(-62, -42, 0))
        .Turn(RightArm, phase => new Vector3(-38 + Wave(phase) * 3, -8, 0)).Turn(LeftArm, phase => new Vector3(-38 + Wave(phase) * 3, 8, 0))
        .Turn(Chest, phase => new Vector3(Wave(phase) * 1.5f, 0, 0));

    /// <summary>Rows as long as the boat is driven.</summary>
    private static AnimationClip Row() => new AnimationClip("Row", 1.4f, ClipWrap.Loop)
        .Turn(RightLeg, _ => new Vector3(-84, 8, 0)).Turn(LeftLeg, _ => new Vector3(-84, -8, 0))
        .Turn(Chest, (phase, p) => new Vector3(Wave(phase) * 10 * Effort(p), 0, 0))
        .Turn(RightArm, (phase, p) => new Vector3(-58 + Wave(phase) * 26 * Effort(p), Wave(phase, 0.25f) * 14 * Effort(p), 0))
        .Turn(LeftArm, (phase, p) => new Vector3(-58 + Wave(phase) * 26 * Effort(p), -Wave(phase, 0.25f) * 14 * Effort(p), 0));

    /// <summary>
    /// Scales the strokes from 0 to 1. Forward 0.5 and Strafe 0.25 give 0.75, and both at 1 are
    /// capped at 1. At 0 the clip still runs, but the arms rest at -58 degrees.
    /// </summary>
    private static float Effort(AnimatorParameters p) => Math.Min(1, MathF.Abs(p.GetFloat("Forward")) + MathF.Abs(p.GetFloat("Strafe")));

    /// <summary>Falls on the back and stays there.</summary>
    private static AnimationClip Die() => new AnimationClip("Die", 1.2f, ClipWrap.ClampForever)
        .Turn(Hips, (0, Vector3.Zero),
            (0.25f, new Vector3(12, 0, 0)),
            (0.75f, new Vector3(-88, 0, 0)),
            (0.87f, new Vector3(-80, 0, 0)),
            (1, new Vector3(-90, 0, 0)))
        .Move(Hips, (0, Vector3.Zero), (0.25f, new Vector3(0, -0.04f, 0)), (0.75f, new Vector3(0, -0.62f, -0.3f)))
        .Turn(RightArm, (0, Vector3.Zero), (0.5f, new Vector3(-70, 0, 40)), (0.9f, new Vector3(0, 0, 62)))
        .Turn(LeftArm, (0, Vector3.Zero), (0.5f, new Vector3(-50, 0, -40)), (0.9f, new Vector3(0, 0, -48)))
        .Turn(RightLeg, (0, Vector3.Zero), (0.6f, new Vector3(-25, 0, 0)), (1, new Vector3(0, 0, 9)))
        .Turn(LeftLeg, (0, Vector3.Zero), (0.6f, new Vector3(-10, 0, 0)), (1, new Vector3(0, 0, -7)))
        .Turn(Head, (0, Vector3.Zero), (0.3f, new Vector3(20, 0, 0)), (1, new Vector3(0, 18, 0)))
        .Call(1.15f, "OnDied");
}
