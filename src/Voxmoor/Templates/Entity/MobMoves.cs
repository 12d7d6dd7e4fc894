/*
 * Holds what the gaits of all creatures are made of, and the entry point that hands out finished
 * controllers. For looks up the plan of a body, runs the given method on it and keeps the result
 * by name. Such a method starts with Controller, which declares the parameters, fills clips
 * through Clip and the gait helpers, and wraps them in states with Loop, Once, Pause, Walking,
 * Running or Standing. Motion comes from three curves over the phase: Wave for cycles, Bump for a
 * single swell and Hold for a pose that is kept.
 */
using GameEngine.Animation;
using Voxmoor.Data.Bodies;

namespace Voxmoor.Templates.Entity;

/// <summary>
/// How creatures move. Each kind has its own gait, made of a few functions for legs, heads and tails. A negative turn about x
/// raises a hanging limb forward, a positive one lowers a head.
/// </summary>
internal static partial class MobMoves
{
    /// <summary>
    /// Holds a MobMovementType as an int. Moves tests it as a set of bits, while Pause compares the
    /// whole value with Stop.
    /// </summary>
    private const string Type = "MovementType";
    private const string Speed = "MovementSpeed";

    /// <summary>
    /// One controller per creature name, handed to every creature of that name, so a change to it
    /// reaches them all.
    /// </summary>
    private static readonly Dictionary<string, AnimatorController> Known = [];

    /// <summary>Everything that views may tell an animator, whatever the body makes of it.</summary>
    private static readonly string[] Switches =
    [
        "IsAiming", "IsSitting", "IsSleeping", "IsEating", "IsRolling", "IsHealing", "EatGrass", "WagTail", "MovingBlock", "TailState", "Forward", "Strafe",
    ];

    /// <summary>
    /// Only the name is the key: on a second call the given moves are ignored and the first result
    /// comes back. One name must therefore go with one method.
    /// </summary>
    public static AnimatorController For(string name, Func<BodyPlan, AnimatorController> moves) =>
        Known.TryGetValue(name, out var known) ? known : Known[name] = moves(BodyPlans.Get(name));

    /// <summary>
    /// Speed starts at 1, so a walk plays at its own pace until something sets another value.
    /// </summary>
    private static AnimatorController Controller() => new AnimatorController().Parameters(Switches).Parameter(Type).Parameter(Speed, 1);

    /// <summary>
    /// One common bit is enough, and a value without the wanted bit, such as 0, never matches.
    /// </summary>
    private static Func<AnimatorParameters, bool> Moves(MobMovementType type) => p => (p.GetInt(Type) & (int)type) != 0;

    private static Func<AnimatorParameters, bool> Is(string name) => p => p.GetBool(name);

    private static AnimatorState Loop(string name, AnimationClip clip, Func<AnimatorParameters, bool> when, float fade = 0.2f) =>
        new() { Name = name, Clip = clip, When = when, Fade = fade };

    /// <summary>
    /// Sets neither When nor Until, so unlike Loop and Pause it ties its start and end to no
    /// parameter.
    /// </summary>
    private static AnimatorState Once(string name, AnimationClip clip, float fade = 0.08f) => new() { Name = name, Clip = clip, Fade = fade };

    /// <summary>What it does while it has nowhere to go.</summary>
    private static AnimatorState Pause(string name, AnimationClip clip, float fade = 0.08f) =>
        new() { Name = name, Clip = clip, Fade = fade, Until = p => p.GetInt(Type) != (int)MobMovementType.Stop };

    /// <summary>
    /// The only state whose playback follows MovementSpeed; Running keeps the pace of its clip.
    /// </summary>
    private static AnimatorState Walking(AnimationClip clip) => new() { Name = "Walk", Clip = clip, When = Moves(MobMovementType.Walk), SpeedBy = Speed };

    private static AnimatorState Running(AnimationClip clip) => new() { Name = "Run", Clip = clip, When = Moves(MobMovementType.Run) };

    /// <summary>
    /// Its condition always holds, so it belongs at the end of a layer, behind the states with
    /// narrower conditions.
    /// </summary>
    private static AnimatorState Standing(AnimationClip clip) => Loop("Stand", clip, _ => true, 0.25f);

    private static AnimationClip Clip(string name, float length, ClipWrap wrap = ClipWrap.Loop) => new(name, length, wrap);

    /// <summary>
    /// Shift counts in whole cycles: 0.25 starts at the peak, 0.5 reverses the sign. Multiply the
    /// phase only by whole numbers in a loop, or the pose jumps where it starts again.
    /// </summary>
    private static float Wave(float phase, float shift = 0) => MathF.Sin((phase + shift) * MathF.Tau);

    /// <summary>Rises and falls once, softly.</summary>
    private static float Bump(float phase) => (1 - MathF.Cos(Math.Clamp(phase, 0, 1) * MathF.Tau)) / 2;

    /// <summary>Goes up fast, stays and comes back.</summary>
    private static float Hold(float phase, float edge = 0.2f) => Math.Clamp(MathF.Min(phase, 1 - phase) / edge, 0, 1);

    private static Vector3 X(float degrees) => new(degrees, 0, 0);

    private static Vector3 Up(float blocks) => new(0, blocks, 0);

    /// <summary>
    /// Compares names exactly, including case, whereas Neck ignores case and looks only at the
    /// beginning.
    /// </summary>
    private static bool Has(BodyPlan plan, string bone) => plan.Bones.Any(other => other.Name == bone);

    /// <summary>Where the neck begins, or else the head.</summary>
    private static string Neck(BodyPlan plan) =>
        plan.Bones.FirstOrDefault(bone => bone.Name.StartsWith("neck", StringComparison.OrdinalIgnoreCase))?.Name ?? plan.HeadBone;

    /// <summary>The upper and the lower joint of a leg such as "FR".</summary>
    private static (string Top, string? Low) Leg(BodyPlan plan, string leg) =>
        Has(plan, $"paw{leg}T") ? ($"paw{leg}T", $"paw{leg}C") : ($"leg{leg}", null);

    /// <summary>Four legs in pairs.</summary>
    /// <param name="shifts">When each one steps: front right, front left, back right, back left.</param>
    private static AnimationClip Legs(this AnimationClip clip, BodyPlan plan, float swing, params float[] shifts)
    {
        // This order ties each leg to its shift, so callers must pass shifts in the same order,
        // and at least four of them, or the loop runs past the end.
        string[] legs = ["FR", "FL", "BR", "BL"];
        for (var i = 0; i < 4; i++)
        {
            var (top, low) = Leg(plan, legs[i]);
            var shift = shifts[i];
            // With two joints the upper one swings both ways, while the lower one only bends, up
            // to 1.3 of the swing: 39 degrees for a swing of 30. A leg with a single joint skips
            // that.
            clip.Turn(top, phase => X(Wave(phase, shift) * swing));
            // The foot is lifted while the leg swings forward.
            if (low != null)
                clip.Turn(low, phase => X(MathF.Max(0, -Wave(phase, shift + 0.25f)) * swing * 1.3f));
        }

        return clip;
    }

    /// <summary>
    /// Diagonal legs step together, front right with back left. Body and head rise twice per cycle,
    /// once for each pair, while the roll goes once.
    /// </summary>
    private static AnimationClip Pace(BodyPlan plan, string name, float length, float swing, float bob, float nod) => Clip(name, length)
        .Legs(plan, swing, 0, 0.5f, 0.5f, 0)
        .Move(plan.BodyBone, phase => Up(MathF.Abs(Wave(phase)) * bob))
        .Turn(plan.BodyBone, phase => new Vector3(0, 0, Wave(phase) * 1.5f))
        .Turn(Neck(plan), phase => X(Wave(phase * 2) * nod))
        .WithTail(plan, 1.4f, 14);

    /// <summary>
    /// The front legs land 0.12 apart and the hind legs follow half a cycle later, so the body
    /// rises only once per cycle, between 0 and bob. The tail is lifted by 35 degrees.
    /// </summary>
    private static AnimationClip Gallop(BodyPlan plan, float length, float swing, float bob) => Clip("Run", length)
        .Legs(plan, swing, 0, 0.12f, 0.5f, 0.62f)
        .Move(plan.BodyBone, phase => Up((Wave(phase, 0.1f) + 1) / 2 * bob)).Turn(plan.BodyBone, phase => X(Wave(phase, 0.3f) * 7))
        .Turn(Neck(plan), phase => X(Wave(phase, 0.6f) * 8 + 6)).WithTail(plan, 1, 8, 35);

    private static AnimationClip Breathe(BodyPlan plan, float length = 4) => Clip("Stand", length)
        .Turn(Neck(plan), phase => new Vector3(Wave(phase) * 2, Wave(phase / 1, 0.3f) * 3, 0))
        .Scale(plan.BodyBone, phase => new Vector3(1 + Wave(phase * 2) * 0.008f))
        .WithTail(plan, 1, 6);

    /// <summary>
    /// Times is rounded to a whole number so that the wag closes with the loop: the 1.4 from Pace
    /// becomes 1. A body without a tail gets its clip back unchanged.
    /// </summary>
    private static AnimationClip WithTail(this AnimationClip clip, BodyPlan plan, float times, float swing, float lift = 0) =>
        plan.TailBone.Length == 0
            ? clip
            : clip.Turn(plan.TailBone, phase => new Vector3(lift, Wave(phase * MathF.Round(times)) * swing, Wave(phase * MathF.Round(times)) * swing / 2));

    /// <summary>Down to the grass, where it chews.</summary>
    private static AnimationClip Graze(BodyPlan plan, string name, float length, float neck, float head,
        ClipWrap wrap = ClipWrap.Once) => Clip(name, length, wrap)
        .Turn(Neck(plan), phase => X(neck * (wrap == ClipWrap.Once ? Hold(phase) : 1) + Wave(phase * 6) * 2))
        .WithHead(plan, phase => X(head * (wrap == ClipWrap.Once ? Hold(phase) : 1) + Wave(phase * 6, 0.2f) * 4));

    /// <summary>
    /// Without a neck, Neck has already returned the head, so a second turn would fall on the same
    /// bone and is left out.
    /// </summary>
    private static AnimationClip WithHead(this AnimationClip clip, BodyPlan plan, Func<float, Vector3> turn) =>
        Neck(plan) == plan.HeadBone ? clip : clip.Turn(plan.HeadBone, turn);

    /// <summary>
    /// Equal neighbouring keys make the gaze rest, from 0.5 to 1.1 on one side and from 1.7 to 2.2
    /// on the other.
    /// </summary>
    private static AnimationClip LookAround(BodyPlan plan) => Clip("Idle", 2.6f, ClipWrap.Once)
        .Turn(Neck(plan), (0, Vector3.Zero),
            (0.5f, new Vector3(-6, 32, 0)),
            (1.1f, new Vector3(-6, 32, 0)),
            (1.7f, new Vector3(0, -28, 0)),
            (2.2f, new Vector3(0, -28, 0)),
            (2.6f, Vector3.Zero));

    /// <summary>
    /// The head strikes down at 0.26 seconds, phase 0.52, right where Bump has the body furthest
    /// forward.
    /// </summary>
    private static AnimationClip Butt(BodyPlan plan, float lunge = 0.18f) => Clip("Attack", 0.5f, ClipWrap.Once)
        .Move(plan.BodyBone, phase => new Vector3(0, 0, Bump(phase) * lunge))
        .Turn(Neck(plan), (0, Vector3.Zero), (0.14f, X(-22)), (0.26f, X(30)), (0.5f, Vector3.Zero));
}
