/*
 * Builds the clips that move the hands in the first-person view. Right returns the clips for
 * walking, digging, building, eating, bow, crossbow and shield, while Left has only a shield clip;
 * both get that one from Shield. HandTemplates.Hands adds each list to the ClipPlayer of its hand.
 * Clips that follow one another meet in a shared pose, and some call a named event at a set
 * second.
 */
using GameEngine.Animation;

namespace Voxmoor.Templates.Entity;

/// <summary>How the hands move before the player's eyes. The clips move the whole hand, which the empty name means.</summary>
internal static class HandMoves
{
    private const string Hand = "";

    /// <summary>
    /// EatBegin ends in this pose, EatDo swings around it and EatEnd starts from it, so the hand
    /// does not jump between the three.
    /// </summary>
    private static readonly Vector3 Mouth = new(-1.15f, 0.14f, -0.35f);
    private static readonly Vector3 MouthTurn = new(8, -38, 12);
    /// <summary>
    /// BowBegin goes on from here to 0.08 further back, at z -0.2, and BowLoop starts at that same
    /// point.
    /// </summary>
    private static readonly Vector3 Sight = new(-0.62f, 0.22f, -0.12f);
    private static readonly Vector3 SightTurn = new(0, 12, 0);

    /// <summary>
    /// The times of events are tied to the keys: DigTool calls OnHitTargetBlock at 0.17, just when
    /// the swing reaches its farthest key. Move one and the other must follow.
    /// </summary>
    public static AnimationClip[] Right() =>
    [
        new AnimationClip("WalkTool", 0.7f, ClipWrap.Loop)
            .Move(Hand, phase => new Vector3(MathF.Sin(phase * MathF.Tau) * 0.035f, -MathF.Abs(MathF.Cos(phase * MathF.Tau)) * 0.03f, 0)),
        new AnimationClip("DigTool", 0.32f)
            .Move(Hand, (0, Vector3.Zero), (0.08f, new(0.02f, 0.16f, -0.1f)), (0.17f, new(-0.38f, -0.06f, 0.28f)), (0.32f, Vector3.Zero))
            .Turn(Hand, (0, Vector3.Zero), (0.08f, new(-22, 6, -4)), (0.17f, new(48, -26, 14)), (0.32f, Vector3.Zero))
            .Call(0.17f, "OnHitTargetBlock"),
        new AnimationClip("BuildTool", 0.22f)
            .Move(Hand, (0, Vector3.Zero), (0.08f, new(-0.16f, 0.02f, 0.3f)), (0.22f, Vector3.Zero))
            .Turn(Hand, (0, Vector3.Zero), (0.08f, new(18, -10, 4)), (0.22f, Vector3.Zero)),
        new AnimationClip("EatBegin", 0.22f).Move(Hand, (0, Vector3.Zero), (0.22f, Mouth)).Turn(Hand, (0, Vector3.Zero), (0.22f, MouthTurn)),
        new AnimationClip("EatDo", 0.32f, ClipWrap.Loop)
            .Move(Hand, phase => Mouth + new Vector3(0, MathF.Sin(phase * MathF.Tau) * 0.06f, 0)).Turn(Hand, _ => MouthTurn).Call(0.16f, "OnEat"),
        new AnimationClip("EatEnd", 0.2f).Move(Hand, (0, Mouth), (0.2f, Vector3.Zero)).Turn(Hand, (0, MouthTurn), (0.2f, Vector3.Zero)),
        new AnimationClip("BowBegin", 1)
            .Move(Hand, (0, Vector3.Zero), (0.25f, Sight), (1, Sight + new Vector3(0, 0, -0.08f)))
            .Turn(Hand, (0, Vector3.Zero), (0.25f, SightTurn), (1, SightTurn))
            .Call(0.5f, "OnBowStepOne").Call(1, "OnBowStepTwo"),
        new AnimationClip("BowLoop", 0.12f, ClipWrap.PingPong)
            .Move(Hand, phase => Sight + new Vector3(phase * 0.008f, MathF.Sin(phase * MathF.Tau) * 0.005f, -0.08f)).Turn(Hand, _ => SightTurn),
        new AnimationClip("BowEnd", 0.2f).Move(Hand, (0, Sight), (0.2f, Vector3.Zero)).Turn(Hand, (0, SightTurn), (0.2f, Vector3.Zero)),
        new AnimationClip("CrossbowCharging", 2.5f)
            .Move(Hand, (0, Vector3.Zero), (0.3f, new(-0.55f, 0.26f, 0)), (2.3f, new(-0.55f, 0.2f, -0.1f)), (2.5f, Vector3.Zero))
            .Turn(Hand, (0, Vector3.Zero), (0.3f, new(10, 12, 0)), (2.3f, new(14, 12, 0)), (2.5f, Vector3.Zero))
            .Call(0.825f, "OnCrossbowStep1").Call(1.65f, "OnCrossbowStep2").Call(2.5f, "OnCrossbowStep3"),
        Shield("RightShieldBlocking", 1),
    ];

    public static AnimationClip[] Left() => [Shield("LeftShieldBlocking", -1)];

    /// <summary>
    /// side mirrors what differs between the hands: x is -0.46 for 1 and 0.46 for -1, and yaw and
    /// roll change sign too. ClampForever holds the raised pose after 0.18 seconds.
    /// </summary>
    private static AnimationClip Shield(string name, int side) => new AnimationClip(name, 0.18f, ClipWrap.ClampForever)
        .Move(Hand, (0, Vector3.Zero), (0.18f, new(-0.46f * side, 0.5f, 0.1f))).Turn(Hand, (0, Vector3.Zero), (0.18f, new(-4, -20 * side, 6 * side)));
}
