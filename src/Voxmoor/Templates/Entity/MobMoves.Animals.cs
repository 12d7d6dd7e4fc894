/*
 * Builds the animation controllers for four-legged animals and birds, one method for each way of
 * moving. Each takes a BodyPlan, makes its special clips from functions of the phase, and joins
 * them with the shared gaits and gestures into a layer called Base. There the Once entries come
 * first, then the Pause entries, and Standing comes last. Some controllers add a second layer for
 * the tail, so that it moves beside whatever the body does. Clips address bones by name, partly
 * through the plan and partly as fixed names such as legBR, so a plan must have the bones its
 * method uses.
 */
using GameEngine.Animation;
using Voxmoor.Data.Bodies;

namespace Voxmoor.Templates.Entity;

// Animals on four legs, and birds.
internal static partial class MobMoves
{
    /// <summary>Heavy and slow; the head nods with each step.</summary>
    public static AnimatorController Grazer(BodyPlan plan) => Controller().Layer("Base",
        Once("Attack", Butt(plan)), Pause("Eat", Graze(plan, "Eat", 2.4f, 58, 8)), Pause("Idle", LookAround(plan)),
        Running(Gallop(plan, 0.55f, 42, 0.07f)), Walking(Pace(plan, "Walk", 1.1f, 26, 0.03f, 3)), Standing(Breathe(plan)));

    /// <summary>Short quick steps with a stiff back.</summary>
    public static AnimatorController Trotter(BodyPlan plan) => Controller().Layer("Base",
        Once("Attack", Butt(plan)), Pause("Eat", Graze(plan, "Eat", 2, 32, 12)), Pause("Idle", LookAround(plan)),
        Running(Pace(plan, "Run", 0.36f, 46, 0.06f, 4)), Walking(Pace(plan, "Walk", 0.68f, 32, 0.025f, 2)), Standing(Breathe(plan, 3)));

    /// <summary>Wolves and cats: long soft strides, a low head, and a tail that tells the mood.</summary>
    public static AnimatorController Hunter(BodyPlan plan)
    {
        // The body tips by -34 and the neck turns by 34, which cancels it and keeps the head
        // level; change both together. The hind legs are folded and lowered, as the body itself
        // sinks by only 0.1. Wolves get another tail angle than the rest.
        var sit = Clip("Sit", 3)
            .Turn(plan.BodyBone, _ => X(-34))
            .Move(plan.BodyBone, phase => new Vector3(0, -0.1f + Wave(phase) * 0.005f, -0.04f))
            .Turn(Neck(plan), phase => new Vector3(34, Wave(phase) * 8, 0))
            .Turn("legBR", _ => X(-78))
            .Turn("legBL", _ => X(-78))
            .Move("legBR", _ => new Vector3(0, -0.24f, 0))
            .Move("legBL", _ => new Vector3(0, -0.24f, 0))
            .WithTail(plan, 2, 16, plan.Name.StartsWith("Wolf", StringComparison.Ordinal) ? 108 : 60);
        // Reads TailState while the clip plays, so a new mood shows without a change of clip.
        // State 1 holds the tail stiff at 72, state 2 swings it widely, and other values, 0
        // included, give the low tail with a slight sway.
        var mood = Clip("Mood", 0.9f).Turn(plan.TailBone, (phase, p) => p.GetInt("TailState") switch
        {
            1 => new Vector3(72, 0, 0),
            2 => new Vector3(42, Wave(phase) * 26, 0),
            _ => new Vector3(30, Wave(phase) * 6, 0),
        });
        var controller = Controller().Layer("Base",
            Once("Attack", Butt(plan, 0.3f)), Pause("Eat", Graze(plan, "Eat", 1.8f, 46, 10)), Pause("Idle", LookAround(plan)),
            Loop("Sit", sit, Is("IsSitting")),
            Running(Gallop(plan, 0.44f, 50, 0.09f)), Walking(Pace(plan, "Walk", 0.8f, 32, 0.02f, 2)), Standing(Breathe(plan)));
        // The layer pauses while the wolf sits, because the sitting clip moves the tail itself
        // through WithTail and both would drive the same bone. Plans whose names do not begin with
        // Wolf get no mood at all.
        return plan.Name.StartsWith("Wolf", StringComparison.Ordinal) ? controller.Layer("Tail", Loop("Mood", mood, p => !p.GetBool("IsSitting"))) : controller;
    }

    /// <summary>
    /// Sleeping has a clip of its own here, which calls OnFoxSleep at second 2, halfway through its
    /// 4 seconds.
    /// </summary>
    public static AnimatorController FoxMoves(BodyPlan plan)
    {
        // The head's 32 undoes the body's -32, so the fox looks straight ahead while it sits.
        var sit = Clip("Sit", 3)
            .Turn(plan.BodyBone, _ => X(-32))
            .Move(plan.BodyBone, _ => new Vector3(0, -0.06f, -0.02f))
            .Turn(plan.HeadBone, phase => new Vector3(32, Wave(phase) * 10, 0))
            .Turn("legBR", _ => X(-76)).Turn("legBL", _ => X(-76)).Move("legBR", _ => Up(-0.18f)).Move("legBL", _ => Up(-0.18f)).WithTail(plan, 1, 18, 46);
        // Curled up, the nose under the tail.
        var sleep = Clip("Sleep", 4)
            .Move(plan.BodyBone, phase => Up(-0.26f + Wave(phase) * 0.01f))
            .Turn(plan.HeadBone, _ => new Vector3(8, -62, 12))
            .Turn(plan.TailBone, _ => new Vector3(-4, -112, 0))
            .Turn("legFR", _ => X(-84)).Turn("legFL", _ => X(-84)).Turn("legBR", _ => X(84)).Turn("legBL", _ => X(84))
            .Move("legFR", _ => Up(-0.24f)).Move("legFL", _ => Up(-0.24f)).Move("legBR", _ => Up(-0.24f)).Move("legBL", _ => Up(-0.24f)).Call(2, "OnFoxSleep");
        return Controller().Layer("Base",
            Once("Attack", Butt(plan, 0.3f)),
            Pause("Eat", Graze(plan, "Eat", 1.6f, 40, 0)),
            Pause("Idle", LookAround(plan)),
            Loop("Sleep", sleep, Is("IsSleeping"), 0.5f),
            Loop("Sit", sit, Is("IsSitting")),
            Running(Gallop(plan, 0.4f, 52, 0.1f)), Walking(Pace(plan, "Walk", 0.62f, 36, 0.025f, 3)), Standing(Breathe(plan)));
    }

    /// <summary>
    /// Wagging lies in a layer of its own and depends only on WagTail, so the tail can swing while
    /// the Base layer stands, walks or grazes.
    /// </summary>
    public static AnimatorController Equine(BodyPlan plan)
    {
        // The hind legs turn by 42 against the body's -42 with the same Hold, so they stay upright
        // under the rising body. If one of these numbers changes, the others must too. The front
        // legs add the wave with opposite signs and so paw the air by turns.
        var rear = Clip("RearUp", 1.5f, ClipWrap.Once).Turn(plan.BodyBone, phase => X(-42 * Hold(phase, 0.3f)))
            .Move(plan.BodyBone, phase => new Vector3(0, 0.34f * Hold(phase, 0.3f), 0.1f))
            .Turn("pawFRT", phase => X(-48 * Hold(phase) + Wave(phase * 3) * 22))
            .Turn("pawFLT", phase => X(-40 * Hold(phase) - Wave(phase * 3) * 22))
            .Turn("pawFRC", phase => X(55 * Hold(phase)))
            .Turn("pawFLC", phase => X(55 * Hold(phase)))
            .Turn("pawBRT", phase => X(42 * Hold(phase, 0.3f))).Turn("pawBLT", phase => X(42 * Hold(phase, 0.3f))).Turn("neck", phase => X(14 * Hold(phase)));
        // The legs reach their pose in the first quarter of the clip, which is 0.2 seconds: at
        // phase 0.125 the first is at -26, from 0.25 on at -52. The body meanwhile goes from -12
        // to 8, and ClampForever keeps the last pose for as long as the jump lasts.
        var jump = Clip("Jump", 0.8f, ClipWrap.ClampForever)
            .Turn("pawFRT", phase => X(-52 * Math.Min(1, phase * 4)))
            .Turn("pawFLT", phase => X(-44 * Math.Min(1, phase * 4)))
            .Turn("pawBRT", phase => X(44 * Math.Min(1, phase * 4)))
            .Turn("pawBLT", phase => X(52 * Math.Min(1, phase * 4)))
            .Turn("pawFRC", _ => X(40)).Turn("pawFLC", _ => X(40)).Turn(plan.BodyBone, phase => X(-12 + phase * 20));
        return Controller().Layer("Base",
            Once("RearUp", rear, 0.15f), Once("Attack", Butt(plan)), Pause("Eat", Graze(plan, "Eat", 2, 34, 20)), Pause("Idle", LookAround(plan)),
            Loop("Jump", jump, Moves(MobMovementType.Jump), 0.1f), Running(Gallop(plan, 0.5f, 44, 0.12f)), Walking(Pace(plan, "Walk", 0.95f, 26, 0.035f, 4)),
            Loop("EatGrass", Graze(plan, "EatGrass", 3, 88, -4, ClipWrap.Loop), Is("EatGrass"), 0.5f), Standing(Breathe(plan)))
            .Layer("Tail", Loop("WagTail", Clip("WagTail", 0.9f).Turn(plan.TailBone, phase => new Vector3(22, Wave(phase) * 34, 0)), Is("WagTail")));
    }

    /// <summary>Both legs of a side together, as camels go.</summary>
    public static AnimatorController CamelMoves(BodyPlan plan)
    {
        // The four offsets form two pairs, 0 with 0.08 and 0.5 with 0.58: the legs of a pair move
        // almost together, half a stride from the other pair. The head turns against the neck by
        // the same amount, so it stays level while the neck swings. Walk, Run and Jump are all
        // made here and differ only in length and swing.
        AnimationClip Amble(string name, float length, float swing) => Clip(name, length)
            .Legs(plan, swing, 0, 0.5f, 0.08f, 0.58f)
            .Turn(plan.BodyBone, phase => new Vector3(0, 0, Wave(phase) * 3.4f))
            .Move(plan.BodyBone, phase => Up(MathF.Abs(Wave(phase)) * 0.04f))
            .Turn("neckStart", phase => X(Wave(phase * 2) * 5)).Turn(plan.HeadBone, phase => X(-Wave(phase * 2) * 5));
        // Each front leg lifts twice in the clip, the left one half a lift behind: at phase 0.25
        // the right leg is in the middle of its lift and the left one at the start of its own.
        var rear = Clip("RearUp", 1.2f, ClipWrap.Once)
            .Turn("neckStart", phase => X(-24 * Hold(phase)))
            .Turn("legFR", phase => X(-34 * Bump(phase * 2 % 1)))
            .Turn("legFL", phase => X(-34 * Bump((phase * 2 + 0.5f) % 1)));
        return Controller().Layer("Base",
            Once("RearUp", rear), Once("Attack", Butt(plan)),
            Pause("Eat", Graze(plan, "Eat", 2.6f, 60, 20)),
            Pause("Idle", LookAround(plan)),
            Loop("Jump", Amble("Jump", 0.7f, 40), Moves(MobMovementType.Jump)),
            Running(Amble("Run", 0.6f, 38)), Walking(Amble("Walk", 1.35f, 24)),
            Loop("EatGrass", Graze(plan, "EatGrass", 3, 96, 8, ClipWrap.Loop), Is("EatGrass"), 0.6f), Standing(Breathe(plan, 5)));
    }

    public static AnimatorController PandaMoves(BodyPlan plan)
    {
        string[] front = ["pawFRT", "pawFLT"], back = ["pawBRT", "pawBLT"];
        // The shared sitting pose of Eat, Eating and Sit. Only the front paws differ: arm is asked
        // for their angle at each phase, while the hind paws stay at -24. A change to the body or
        // head here shows in all three.
        AnimationClip Sit(string name, Func<float, Vector3> arm)
        {
            var clip = Clip(name, 1.2f)
                .Turn(plan.BodyBone, _ => X(-62))
                .Move(plan.BodyBone, phase => new Vector3(0, -0.12f + Wave(phase) * 0.006f, -0.05f))
                .Turn(plan.HeadBone, phase => X(56 + Wave(phase * 2) * 3));
            foreach (var paw in back)
                clip.Turn(paw, _ => X(-24));
            foreach (var paw in front)
                clip.Turn(paw, phase => arm(phase));
            return clip;
        }

        // On its back; cubs have heads larger than that.
        var height = plan.HeadScale > 1 ? -0.05f : -0.24f;
        // A HeadScale of 1 lowers the body by 0.24, one above 1 by only 0.05. BodyRig.BuildBones
        // enlarges the head by that same value, so it needs more room beneath the upturned body.
        var sleep = Clip("Sleep", 4).Turn(plan.BodyBone, _ => new Vector3(0, 0, 178)).Move(plan.BodyBone, phase => Up(height + Wave(phase) * 0.012f));
        foreach (var paw in front.Concat(back))
            sleep.Turn(paw, phase => new Vector3(Wave(phase, paw.Length * 0.1f) * 6 + 14, 0, 0));
        // One whole turn per clip: 360 degrees at the end is the same pose as 0 at the start, so
        // rolling on shows no seam.
        var roll = Clip("Roll", 1.1f).Turn(plan.BodyBone, phase => X(phase * 360))
            .Move(plan.BodyBone, phase => Up(MathF.Abs(Wave(phase)) * 0.5f - Bump(phase) * 0.3f));
        foreach (var paw in front.Concat(back))
            roll.Turn(paw, _ => X(-50));
        return Controller().Layer("Base",
            Once("Attack", Butt(plan)),
            Pause("Eat", Sit("Eat", phase => X(-70 + Wave(phase) * 14))),
            Pause("Idle", LookAround(plan)),
            Loop("Roll", roll, Is("IsRolling")),
            Loop("Sleep", sleep, Is("IsSleeping"), 0.6f),
            Loop("Eating", Sit("Eating", phase => X(-66 + Wave(phase) * 18)), Is("IsEating"), 0.4f),
            Loop("Sit", Sit("Sit", phase => X(-26 + Wave(phase) * 3)), Is("IsSitting"), 0.4f),
            Running(Gallop(plan, 0.7f, 32, 0.06f)), Walking(Pace(plan, "Walk", 1.2f, 22, 0.025f, 3)), Standing(Breathe(plan)));
    }

    /// <summary>The head stays behind at each step and jerks after; the wings beat in the air.</summary>
    public static AnimatorController Bird(BodyPlan plan)
    {
        // The head makes two thrusts per stride, one for each foot. Within each it goes from -0.03
        // to 0.05 in the first 0.3 and slides back over the other 0.7: phase 0.15 gives 0.05,
        // phase 0.325 gives 0.01, and at 0.5 it is at -0.03 again. Both branches give 1 at 0.3, so
        // the motion has no break.
        AnimationClip Step(string name, float length, float swing) => Clip(name, length).Turn("legR", phase => X(Wave(phase) * swing))
            .Turn("legL", phase => X(-Wave(phase) * swing))
            .Move(plan.HeadBone, phase => new Vector3(0, 0, (phase * 2 % 1 < 0.3f ? phase * 2 % 1 / 0.3f : 1 - (phase * 2 % 1 - 0.3f) / 0.7f) * 0.08f - 0.03f))
            .Turn(plan.BodyBone, phase => new Vector3(0, 0, Wave(phase) * 4));
        // The wings use the same numbers with opposite signs, so they beat as mirror images around
        // a spread of 62 degrees.
        var fall = Clip("Fall", 0.16f)
            .Turn("wingR", phase => new Vector3(0, 0, 62 + Wave(phase) * 42))
            .Turn("wingL", phase => new Vector3(0, 0, -62 - Wave(phase) * 42))
            .Turn("legR", _ => X(24))
            .Turn("legL", _ => X(24));
        // Cutting the wave off at 0 lets the head only strike downward, never back past its rest.
        // Hold scales body and head alike, so the pecks fade in and out with the bow.
        var peck = Clip("Eat", 1.4f, ClipWrap.Once).Turn(plan.BodyBone, phase => X(38 * Hold(phase)))
            .Turn(plan.HeadBone, phase => X(MathF.Max(0, Wave(phase * 4)) * 34 * Hold(phase)));
        // The absolute value keeps the right wing at or above 0 and the left at or below it, so
        // neither turns into the body.
        var flutter = Clip("Idle", 1.2f, ClipWrap.Once)
            .Turn("wingR", phase => new Vector3(0, 0, MathF.Abs(Wave(phase * 3)) * 50))
            .Turn("wingL", phase => new Vector3(0, 0, -MathF.Abs(Wave(phase * 3)) * 50))
            .Turn(plan.HeadBone, phase => new Vector3(0, Wave(phase) * 30, 0));
        return Controller()
            .Layer("Base", Once("Attack", Butt(plan, 0.1f)), Pause("Eat", peck), Pause("Idle", flutter),
            Loop("Fall", fall, Moves(MobMovementType.Fall), 0.08f),
            Running(Step("Run", 0.26f, 56)), Walking(Step("Walk", 0.52f, 40)), Standing(Breathe(plan, 3)));
    }

    /// <summary>
    /// The plan needs a bone called legR, whose joint gives the length of the leg; without it First
    /// throws.
    /// </summary>
    public static AnimatorController TallBird(BodyPlan plan)
    {
        var texel = plan.Scale / 16;
        // Both lengths are in units, for Sink below. With a leg of 16 texels and a Scale of 1 they
        // are 1 and 0.1875: a swing of 34 degrees shortens the leg by 0.171, the toe makes up
        // 0.105, and the bird sinks by 0.066. At 10 degrees the toe makes up more than is lost,
        // and the result is held at 0.
        var (leg, toe) = (plan.Bones.First(bone => bone.Name == "legR").Joint.Y * texel, 3 * texel);

        // Legs without knees are shorter when they swing: the bird comes down until its toes touch the ground.
        float Sink(float degrees) => MathF.Max(0, leg * (1 - MathF.Cos(degrees * Rotations.ToRadians)) - toe * MathF.Sin(degrees * Rotations.ToRadians));

        // The root sinks by the angle the legs have at that moment, so both must use the same
        // swing. bob sets the bounce of the body and also how far the wings stand off: 0.14 for
        // running gives 16.8 degrees, 0.04 for walking gives 4.8.
        AnimationClip Step(string name, float length, float swing, float bob) => Clip(name, length)
            .Turn("legR", phase => X(Wave(phase) * swing))
            .Turn("legL", phase => X(-Wave(phase) * swing))
            .Move(plan.BodyBone, phase => Up(MathF.Abs(Wave(phase)) * bob))
            .Move("root", phase => Up(-Sink(MathF.Abs(Wave(phase)) * swing)))
            .Turn("neck", phase => X(Wave(phase * 2) * 9))
            .Turn(plan.HeadBone, phase => X(-Wave(phase * 2) * 9))
            .Turn("wingR", phase => new Vector3(0, 0, bob * 120))
            .Turn("wingL", phase => new Vector3(0, 0, -bob * 120));
        var peck = Clip("Eat", 1.8f, ClipWrap.Once).Turn("neck", phase => X(128 * Hold(phase, 0.3f) + Wave(phase * 5) * 6))
            .Turn(plan.HeadBone, phase => X(-40 * Hold(phase, 0.3f)));
        // The attack is a strike with the neck in place of Butt: it draws back to -26 by 0.12
        // seconds, shoots forward to 52 by 0.22 and is at rest again at 0.45.
        return Controller()
            .Layer("Base",
                Once("Attack", Clip("Attack", 0.45f, ClipWrap.Once).Turn("neck", (0, Vector3.Zero), (0.12f, X(-26)), (0.22f, X(52)), (0.45f, Vector3.Zero))),
                Pause("Eat", peck), Pause("Idle", LookAround(plan)),
            Running(Step("Run", 0.42f, 52, 0.14f)), Walking(Step("Walk", 0.95f, 34, 0.04f)), Standing(Breathe(plan)));
    }

    /// <summary>Only ever jumps.</summary>
    public static AnimatorController Hopper(BodyPlan plan)
    {
        // Negative parts of the wave are cut to 0, so the animal rests on the ground between leaps
        // and never sinks into it. high is the top of the leap in units.
        AnimationClip Hop(string name, float length, float high)
        {
            var clip = Clip(name, length).Move("root", phase => Up(MathF.Max(0, Wave(phase)) * high)).Turn(plan.BodyBone, phase => X(-Wave(phase, 0.08f) * 18));
            foreach (var leg in new[] { "legFR", "legFL" })
                clip.Turn(leg, phase => X(-Wave(phase, -0.05f) * 46));
            // The hind legs follow the same cut wave as the height, so they stretch back only
            // while the animal is in the air. The front legs above run slightly shifted from it.
            foreach (var leg in new[] { "legBR", "legBL" })
                clip.Turn(leg, phase => X(MathF.Max(0, Wave(phase)) * 62));
            return clip;
        }

        var sniff = Clip("Idle", 1.6f, ClipWrap.Once)
            .Turn(plan.BodyBone, phase => X(-44 * Hold(phase)))
            .Move(plan.BodyBone, phase => Up(0.06f * Hold(phase)))
            .Turn(plan.HeadBone, phase => new Vector3(36 * Hold(phase), Wave(phase * 2) * 22, 0));
        // The front legs are lifted with the same Hold as the body that rears up, so they stay at
        // the chest and come down together with it.
        foreach (var leg in new[] { "legFR", "legFL" })
            sniff.Turn(leg, phase => X(-24 * Hold(phase))).Move(leg, phase => new Vector3(0, 0.25f, -0.03f) * Hold(phase));
        return Controller()
            .Layer("Base",
                Once("Attack", Butt(plan, 0.2f)),
                Pause("Eat", Graze(plan, "Eat", 1.4f, 26, 0)),
                Pause("Idle", sniff),
                Running(Hop("Run", 0.34f, 0.3f)),
                Walking(Hop("Walk", 0.55f, 0.2f)),
                Standing(Breathe(plan, 1.6f)));
    }
}
