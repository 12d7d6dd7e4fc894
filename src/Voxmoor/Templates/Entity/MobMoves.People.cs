/*
 * Builds the animator controllers of creatures on two legs. Upright makes the shared base layer
 * from the names of the limbs and returns the controller, and its callers add an "Attack" layer
 * that lies over the arms, often with the states from Arms. Shambler, VexMoves, GolemMoves and
 * TraderMoves make their own base layers because their gait or pose differs. Angles follow the
 * rule of the class: a negative turn about x raises a hanging limb forward. Names of bones are
 * passed as plain text, so they must match the body's plan.
 */
using GameEngine.Animation;
using Voxmoor.Data.Bodies;

namespace Voxmoor.Templates.Entity;

// What goes on two legs. The upper layer covers the arms with what they do.
internal static partial class MobMoves
{
    /// <summary>Drags one leg and reaches for its prey.</summary>
    public static AnimatorController Shambler(BodyPlan plan)
    {
        // The left leg swings 0.6 as far around -4 instead of 0: with swing 28 it goes from -20.8
        // to 12.8, the right one from -28 to 28. The arms stay raised and tremble twice per cycle,
        // and the hips sink whenever the legs are apart.
        AnimationClip Drag(string name, float length, float swing) => Clip(name, length)
            .Turn("legR", phase => X(Wave(phase) * swing))
            .Turn("legL", phase => X(-Wave(phase) * swing * 0.6f - 4))
            .Turn("chest", phase => new Vector3(8, Wave(phase) * 6, Wave(phase) * 5))
            .Turn("armR", phase => new Vector3(-74 + Wave(phase * 2) * 6, 0, 4))
            .Turn("armL", phase => new Vector3(-62 - Wave(phase * 2) * 7, 0, -4))
            .Turn("head", phase => new Vector3(-6, 0, 8 + Wave(phase) * 3))
            .Move("hips", phase => Up(-MathF.Abs(Wave(phase)) * 0.03f));
        // One clip serves Idle, Eat and Stand, so this creature shows no separate pause.
        var stand = Clip("Stand", 4)
            .Turn("armR", phase => new Vector3(-28 + Wave(phase) * 5, 0, 4))
            .Turn("armL", phase => new Vector3(-18 - Wave(phase) * 5, 0, -4))
            .Turn("head", phase => new Vector3(6, Wave(phase) * 12, 9))
            .Turn("chest", phase => new Vector3(6 + Wave(phase) * 2, 0, 3));
        return Controller()
            .Layer("Base", Pause("Idle", stand), Pause("Eat", stand), Running(Drag("Run", 0.5f, 40)), Walking(Drag("Walk", 0.95f, 28)), Standing(stand))
            .Layer("Attack", Arms("armR", "armL", bow: true));
    }

    /// <summary>Loose and rattling, with the bow held ready.</summary>
    public static AnimatorController Archer(BodyPlan plan) =>
        Upright(plan, "legR", "legL", "armR", "armL", "chest", "head", 0.72f, 34, 5, carry: new Vector3(-56, -26, 0))
            .Layer("Attack", Arms("armR", "armL", bow: true));

    /// <summary>
    /// Its bones are armTR, armTL and bodyT rather than armR, armL and chest. With bow set to
    /// false, Shoot lifts the right arm high instead of aiming.
    /// </summary>
    public static AnimatorController Fighter(BodyPlan plan) =>
        Upright(plan, "legR", "legL", "armTR", "armTL", "bodyT", "head", 0.62f, 38, 3).Layer("Attack", Arms("armTR", "armTL", bow: false));

    public static AnimatorController EndermanMoves(BodyPlan plan)
    {
        // Bends the middle joints, which Upright never turns, so that both forearms come forward
        // under the load.
        var carry = Clip("Carry", 2)
            .Turn("armTopR", phase => new Vector3(-34 + Wave(phase) * 2, -8, 0))
            .Turn("armMidR", _ => X(-42))
            .Turn("armTopL", phase => new Vector3(-34 + Wave(phase) * 2, 8, 0))
            .Turn("armMidL", _ => X(-42));
        // Both arms rise to -150 in 0.16 seconds and fall by 110 degrees in the next 0.14. Four
        // states use this same motion under their own names.
        AnimationClip Slam(string name) => Clip(name, 0.5f, ClipWrap.Once)
            .Turn("armTopR", (0, X(-20)), (0.16f, X(-150)), (0.3f, X(-40)), (0.5f, X(-10)))
            .Turn("armTopL", (0, X(-20)), (0.16f, X(-150)), (0.3f, X(-40)), (0.5f, X(-10)));
        // The blows are one-time states, while carrying lasts as long as the MovingBlock switch is
        // on.
        return Upright(plan, "legR", "legL", "armTopR", "armTopL", "bodyTop", "head", 0.9f, 26, 1)
            .Layer("Attack",
                Once("Attack", Slam("Attack")),
                Once("AttackWithBlock", Slam("AttackWithBlock")),
                Once("SwordAttack", Slam("SwordAttack")),
                Once("Shoot", Slam("Shoot")),
                Loop("MovingBlock", carry, Is("MovingBlock")));
    }

    public static AnimatorController Caster(BodyPlan plan)
    {
        // The arms go up within 0.36 seconds, stay until 1.44 and come down. A larger out_ spreads
        // them: 0 keeps them upright, 34 opens them wide. The five small waves of 10 degrees end
        // at zero, so they need no Hold.
        AnimationClip Cast(string name, float out_) => Clip(name, 1.8f, ClipWrap.Once)
            .Turn("armR", phase => new Vector3(-156 * Hold(phase), 0, out_ + Wave(phase * 5) * 10))
            .Turn("armL", phase => new Vector3(-156 * Hold(phase), 0, -out_ - Wave(phase * 5) * 10))
            .Turn("head", phase => X(-14 * Hold(phase)));
        // All spells share one shape and differ in their spread; the two that have a name of their
        // own also fade in more slowly, 0.15 against 0.08.
        return Upright(plan, "legR", "legL", "armR", "armL", "body", "head", 0.8f, 24, 2)
            .Layer("Attack", Once("Attack", Cast("Attack", 0)), Once("CastFangs", Cast("CastFangs", 4), 0.15f), Once("CastVex", Cast("CastVex", 34), 0.15f));
    }

    public static AnimatorController WitchMoves(BodyPlan plan)
    {
        // Different edges stagger the motion: the arm turns inward by 0.32 seconds, is fully
        // raised at 0.48, and the head is tipped back only at 0.64. The call comes at 1.5, inside
        // the 1.6 seconds of the clip.
        var drink = Clip("Drinking", 1.6f, ClipWrap.Once)
            .Turn("arm_tr", phase => new Vector3(-96 * Hold(phase, 0.3f), -22 * Hold(phase), 0))
            .Turn("arm_cr", phase => X(-62 * Hold(phase, 0.3f)))
            .Turn("head", phase => X(-26 * Hold(phase, 0.4f)))
            .Call(1.5f, "OnDrinkingEnd");
        // One looping pose for the three one-time states and for Aim, which holds it as long as
        // IsAiming is on.
        var aim = Clip("Aim", 0.9f).Turn("arm_tr", phase => X(-150 + Wave(phase) * 16)).Turn("arm_cr", phase => X(-24));
        return Upright(plan, "legR", "legL", "arm_tr", "arm_tl", "body", "head", 0.7f, 26, 4)
            .Layer("Attack", Once("Drinking", drink, 0.15f), Once("Attack", aim), Once("SwordAttack", aim), Once("Shoot", aim),
                Loop("Aim", aim, Is("IsAiming")));
    }

    public static AnimatorController VexMoves(BodyPlan plan)
    {
        // The head takes back 0.7 of the lean: in Run the body tips by 34 degrees and the head
        // returns 23.8, so it still looks ahead. The wings beat 8 times per clip, a whole number,
        // so the loop closes.
        AnimationClip Hover(string name, float length, float lean) => Clip(name, length)
            .Turn("wingR", phase => new Vector3(0, 20 + Wave(phase * 8) * 32, 0))
            .Turn("wingL", phase => new Vector3(0, -20 - Wave(phase * 8) * 32, 0))
            .Move("body", phase => Up(Wave(phase) * 0.05f))
            .Turn("body", _ => X(lean))
            .Turn("head", _ => X(-lean * 0.7f))
            .Turn("armTL", phase => new Vector3(14 + Wave(phase) * 8, 0, -10))
            .Turn("armTR", phase => new Vector3(-14 - Wave(phase) * 8, 0, 10));
        // Turns only the right arm, so wings, body and left arm can keep to the base layer during
        // an attack.
        var charge = Clip("Charge", 0.5f).Turn("armTR", phase => X(-172 + Wave(phase) * 8));
        return Controller()
            .Layer("Base",
                Pause("Idle", Hover("Idle", 1, 0)),
                Pause("Eat", Hover("Eat", 1, 0)),
                Running(Hover("Run", 0.8f, 34)),
                Walking(Hover("Walk", 1, 22)),
                Standing(Hover("Stand", 1.2f, 4)))
            .Layer("Attack", Once("Attack", charge), Once("SwordAttack", charge), Once("Shoot", charge), Loop("Charge", charge, Is("IsAiming")));
    }

    /// <summary>The ground shakes. Its blow comes from below.</summary>
    public static AnimatorController GolemMoves(BodyPlan plan)
    {
        // Arms swing against the legs with 0.7 of their angle. The hips sink twice per cycle, when
        // the legs are spread, and roll once, a quarter cycle off the step, so the weight goes
        // from side to side.
        AnimationClip Stomp(string name, float length, float swing) => Clip(name, length)
            .Turn("legR", phase => X(Wave(phase) * swing))
            .Turn("legL", phase => X(-Wave(phase) * swing))
            .Turn("HipsCTRL", phase => new Vector3(0, 0, Wave(phase, 0.25f) * 4))
            .Move("HipsCTRL", phase => Up(-MathF.Abs(Wave(phase)) * 0.05f))
            .Turn("ArmTopRB", phase => X(-Wave(phase) * swing * 0.7f)).Turn("ArmTopLB", phase => X(Wave(phase) * swing * 0.7f))
            .Turn("head", phase => new Vector3(0, Wave(phase) * -4, 0));
        // Both arms draw back to 34, then swing up through 170 degrees in 0.18 seconds. OnHit is
        // called at 0.3, just before the top of the swing at 0.32, so moving these keys means
        // moving the call too.
        var blow = Clip("Attack", 0.7f, ClipWrap.Once)
            .Turn("ArmTopRB", (0, X(20)), (0.14f, X(34)), (0.32f, X(-136)), (0.7f, Vector3.Zero))
            .Turn("ArmTopLB", (0, X(20)), (0.14f, X(34)), (0.32f, X(-136)), (0.7f, Vector3.Zero))
            .Call(0.3f, "OnHit");
        // Holds out the right arm alone, fully raised after 0.48 seconds. It is used on the upper
        // layer under the name "Idle", the same as the pause in the base layer that looks around,
        // so the two belong together.
        var arms = Clip("Idle", 2.4f, ClipWrap.Once).Turn("ArmTopRB", phase => X(-78 * Hold(phase))).Turn("ArmCRB", phase => X(-20 * Hold(phase)));
        var stand = Clip("Stand", 5)
            .Turn("head", phase => new Vector3(0, Wave(phase) * 14, 0))
            .Turn("ArmTopRB", phase => X(Wave(phase) * 2))
            .Turn("ArmTopLB", phase => X(-Wave(phase) * 2));
        return Controller()
            .Layer("Base",
                Pause("Idle", LookAround(plan)),
                Pause("Eat", stand),
                Running(Stomp("Run", 0.8f, 30)),
                Walking(Stomp("Walk", 1.3f, 22)),
                Standing(stand))
            .Layer("Attack", Once("Attack", blow, 0.05f), Pause("Idle", arms, 0.3f));
    }

    /// <summary>
    /// Has a single state that is always allowed. The right arm stays bent in front with the
    /// forearm moving twice per cycle; the left one hangs.
    /// </summary>
    public static AnimatorController TraderMoves(BodyPlan plan) => Controller()
        .Layer("Base",
            Standing(Clip("Stand", 5).Turn("UpperArmR", phase => new Vector3(-34 + Wave(phase) * 4, 0, 6))
                .Turn("LowerArmR", phase => X(-52 + Wave(phase * 2) * 8))
        .Turn("UpperArmL", phase => new Vector3(Wave(phase) * 4, 0, -5)).Turn("LowerArmL", _ => X(-10))
        .Turn("Spine", phase => new Vector3(Wave(phase) * 1.2f, Wave(phase, 0.2f) * 3, 0))));

    /// <param name="loose">How much the chest and the head swing.</param>
    /// <param name="carry">How the right arm is turned for what it holds; it swings less then.</param>
    private static AnimatorController Upright(BodyPlan plan, string legR, string legL, string armR, string armL, string chest, string head,
        float length, float swing, float loose, Vector3 carry = default)
    {
        // The body sinks with spread legs, so that the feet stay on the ground.
        var leg = plan.Bones.First(bone => bone.Name == legR).Joint.Y / 16;
        // The body drops by the leg's length times 1 - cos of its present angle: a hip joint at 12
        // gives a leg of 0.75 blocks, which at 34 degrees sinks by about 0.13. The move goes to
        // the first bone of the plan, so that one has to carry the rest. A default carry means an
        // empty hand and swings by 0.8 of the stride; any other keeps the arm in its pose and
        // swings by only 0.2.
        AnimationClip Stride(string name, float seconds, float wide) => Clip(name, seconds)
            .Move(plan.Bones[0].Name, phase => Up(leg * (MathF.Cos(Wave(phase) * wide * MathF.PI / 180) - 1)))
            .Turn(legR, phase => X(Wave(phase) * wide))
            .Turn(legL, phase => X(-Wave(phase) * wide))
            .Turn(armR, phase => carry + new Vector3(-Wave(phase) * wide * (carry == default ? 0.8f : 0.2f), 0, 3))
            .Turn(armL, phase => new Vector3(Wave(phase) * wide * 0.8f, 0, -3))
            .Turn(chest, phase => new Vector3(3, Wave(phase) * loose, 0))
            .Turn(head, phase => new Vector3(0, -Wave(phase) * loose, Wave(phase * 2) * loose * 0.5f));
        // The carry pose is added here and in the look below as well; otherwise the held thing
        // would drop whenever the creature stops.
        var stand = Clip("Stand", 4)
            .Turn(armR, phase => carry + new Vector3(Wave(phase) * 3, 0, 4))
            .Turn(armL, phase => new Vector3(-Wave(phase) * 3, 0, -4))
            .Turn(head, phase => new Vector3(0, Wave(phase) * (4 + loose), 0))
            .Turn(chest, phase => X(Wave(phase, 0.3f)));
        // Serves both pauses. The head goes 46 degrees to one side and then to the other, while
        // the right arm lifts 30 degrees from its carry pose.
        var look = Clip("Idle", 2.4f, ClipWrap.Once).Turn(head, phase => new Vector3(0, Wave(phase) * 46, 0))
            .Turn(armR, phase => carry + X(-30 * Hold(phase)));
        // Running is derived from walking, at 0.6 of the time and 1.3 of the swing: a walk of 0.72
        // seconds and 34 degrees becomes a run of 0.432 seconds and 44.2 degrees.
        return Controller()
            .Layer("Base", Pause("Idle", look, 0.2f), Pause("Eat", look, 0.2f), Running(Stride("Run", length * 0.6f, swing * 1.3f)),
                Walking(Stride("Walk", length, swing)), Standing(stand));
    }

    /// <summary>Blows, and a bow that is drawn in 3.3 seconds.</summary>
    private static AnimatorState[] Arms(string right, string left, bool bow)
    {
        // Twist is the yaw at the top of the blow and its opposite at the bottom, so 26 cuts
        // slantwise across 52 degrees while 0 goes straight down.
        AnimationClip Chop(string name, float twist) => Clip(name, 0.42f, ClipWrap.Once)
            .Turn(right, (0, X(-90)), (0.12f, new Vector3(-168, twist, 0)), (0.24f, new Vector3(-34, -twist, 0)), (0.42f, X(-20)));
        // With a bow the right arm stays level and the left one turns in from 34 to 22 degrees
        // during the first third, 1.1 seconds, and then holds. Without one, the right arm waves
        // overhead in a loop of a second.
        var raised = bow
            ? Clip("Shoot", 3.3f, ClipWrap.Once).Turn(right, phase => new Vector3(-90, -8, 0))
                .Turn(left, phase => new Vector3(-88, 34 - 12 * Math.Min(1, phase * 3), 0))
            : Clip("Shoot", 1).Turn(right, phase => new Vector3(-150 + Wave(phase) * 8, 0, 0));
        // Attack uses both arms, SwordAttack only the right, leaving the left to the layer below.
        // Shoot lasts as long as IsAiming is on.
        return
        [
            Once("Attack", Chop("Attack", 0).Turn(left, (0, X(-80)), (0.12f, X(-130)), (0.24f, X(-50)), (0.42f, X(-20)))),
            Once("SwordAttack", Chop("SwordAttack", 26)),
            Loop("Shoot", raised, Is("IsAiming"), 0.15f),
        ];
    }
}
