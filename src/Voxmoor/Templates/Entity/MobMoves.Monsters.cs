/*
 * Builds the animator controllers of creatures that crawl, fly or bounce, and of two things that
 * do not walk: snapping jaws and a pair of oars. The creature methods follow one pattern: a local
 * function turns a length and a few strengths into a looping clip, and the method calls it once
 * per state with other numbers. Each turn or move is a function of phase, which runs from 0 to 1
 * over the clip, so a loop closes only when Wave gets a whole multiple of it. The states then go
 * into the layers of a new Controller(), with Standing last in its layer because its condition is
 * always true. MobTemplates passes the creature methods to For, which keeps the finished
 * controller under the creature's name.
 */
using GameEngine.Animation;
using Voxmoor.Data.Bodies;

namespace Voxmoor.Templates.Entity;

// What crawls, flies and bounces.
internal static partial class MobMoves
{
    /// <summary>Eight legs: neighbours step against each other.</summary>
    public static AnimatorController ManyLegged(BodyPlan plan)
    {
        // Knees stand above the back, feet on the ground.
        float[] spread = [34, 11, -11, -34];
        // Swing sets the whole gait: the yaw of the legs, 0.7 of it as their lift, and the bob of
        // the body. Run uses 24 and Stand only 2, so standing is the same scuttle made nearly
        // still.
        AnimationClip Scuttle(string name, float length, float swing)
        {
            var clip = Clip(name, length);
            for (var i = 0; i < 4; i++)
            {
                // The shift is 0 for pairs 0 and 2 and 0.5 for pairs 1 and 3. Both values are
                // locals of the loop body, so each lambda keeps its own; a lambda that read i
                // would see 4 after the loop.
                var (yaw, shift) = (spread[i], i % 2 * 0.5f);
                // The lift runs a quarter cycle ahead of the yaw and is cut off below zero, so the
                // leg is up only while its yaw grows. For pair 0 with swing 24 it peaks at phase 0
                // with 22 + 16.8 = 38.8 degrees.
                clip.Turn($"legR{i + 1}",
                    phase => new Vector3(0, -yaw + Wave(phase, shift) * swing, 22 + MathF.Max(0, Wave(phase, shift + 0.25f)) * swing * 0.7f));
                // Angles are mirrored and shifted by another half cycle, so the left leg of a pair
                // lifts when the right one is down: for pair 0 at phase 0.5 instead of 0.
                clip.Turn($"legL{i + 1}",
                    phase => new Vector3(0, yaw - Wave(phase, shift + 0.5f) * swing, -22 - MathF.Max(0, Wave(phase, shift + 0.75f)) * swing * 0.7f));
                clip.Turn($"footR{i + 1}", phase => new Vector3(0, 0, -14)).Turn($"footL{i + 1}", phase => new Vector3(0, 0, 14));
            }

            // An empty TailBone means a body without a tail.
            if (plan.TailBone.Length > 0)
                clip.Turn(plan.TailBone, phase => new Vector3(Wave(phase) * 3, 0, 0));
            // The body bobs twice per cycle, once for each set of legs. Run reaches 0.012 * 24 /
            // 10 = 0.029 blocks, Stand 0.0024.
            return clip.Move(plan.BodyBone, phase => Up(Wave(phase * 2) * 0.012f * swing / 10));
        }

        // This clip serves the Idle and Eat pauses below; the blow itself is the next one.
        var leap = Scuttle("Attack", 0.5f, 6);
        // Keys are in seconds and end at the clip's length, while the lambdas take the phase. The
        // body rears by 16 degrees, tips 10 the other way, and Bump carries it 0.25 forward and
        // 0.1 up at mid-clip, returning to zero at the end.
        var strike = Clip("Attack", 0.5f, ClipWrap.Once).Turn(plan.BodyBone, (0, Vector3.Zero), (0.14f, X(-16)), (0.26f, X(10)), (0.5f, Vector3.Zero))
            .Move(plan.BodyBone, phase => new Vector3(0, Bump(phase) * 0.1f, Bump(phase) * 0.25f));
        // The test for a tail also decides about the claws, so a body that has a TailBone is
        // expected to have tail2, tail3, clawR and clawL too.
        if (plan.TailBone.Length > 0)
        {
            // The two joints turn against each other: while tail2 whips over to 44, tail3 goes to
            // -40, which keeps the end of the tail from curling further.
            strike.Turn("tail2", (0, Vector3.Zero), (0.16f, X(-20)), (0.28f, X(44)), (0.5f, Vector3.Zero))
                .Turn("tail3", (0, Vector3.Zero), (0.16f, X(10)), (0.28f, X(-40)), (0.5f, Vector3.Zero))
                .Turn("clawR", phase => new Vector3(0, Bump(phase) * -24, 0))
                .Turn("clawL", phase => new Vector3(0, Bump(phase) * 24, 0));
        }

        // The strike has a layer of its own and turns no leg, so the legs can go on with the state
        // of the base layer.
        return Controller()
            .Layer("Base",
                Running(Scuttle("Run", 0.26f, 24)),
                Walking(Scuttle("Walk", 0.5f, 17)),
                Pause("Idle", leap),
                Pause("Eat", leap),
                Standing(Scuttle("Stand", 3, 2)))
            .Layer("Strike", Once("Attack", strike));
    }

    /// <summary>
    /// Moves the five named segments directly and uses the plan only for Butt, so a body with other
    /// segment names needs its own method. Its attack shares the base layer with the gait instead
    /// of lying over it.
    /// </summary>
    public static AnimatorController Crawler(BodyPlan plan)
    {
        string[] segments = ["head", "seg1", "seg2", "seg3", "seg4"];
        // A wave runs from the head backwards. Sideways travel is tied to the swing by the divisor
        // 400: Run with 22 shifts a segment by 0.055 blocks, Stand with 3 by 0.0075.
        AnimationClip Wriggle(string name, float length, float swing)
        {
            var clip = Clip(name, length);
            for (var i = 0; i < segments.Length; i++)
            {
                // Each segment is 0.18 of a cycle behind the one before it, so seg4 lags the head
                // by 0.72. The turn below runs 0.2 ahead of the sideways move.
                var shift = -i * 0.18f;
                clip.Move(segments[i], phase => new Vector3(Wave(phase, shift) * swing / 400, 0, 0))
                    .Turn(segments[i], phase => new Vector3(0, Wave(phase, shift + 0.2f) * swing, 0));
            }

            return clip;
        }

        return Controller()
            .Layer("Base",
                Once("Attack", Butt(plan, 0.2f)),
                Pause("Eat", Wriggle("Eat", 0.6f, 6)),
                Pause("Idle", Wriggle("Idle", 1.2f, 12)),
                Running(Wriggle("Run", 0.22f, 22)),
                Walking(Wriggle("Walk", 0.4f, 17)),
                Standing(Wriggle("Stand", 2.4f, 3)));
    }

    /// <summary>Is squeezed before it jumps and stretched when it flies.</summary>
    public static AnimatorController SlimeMoves(BodyPlan plan)
    {
        // The root is off the ground from phase 0.1 to 0.6, and the cut at zero keeps it from
        // sinking for the rest. The stretch is positive from 0.02 to 0.52 and squashes after that,
        // deepest at 0.77, while it sits. The core follows 0.12 later with 0.6 of the strength.
        // With high at 0 the body only pulses on the spot.
        AnimationClip Bounce(string name, float length, float high, float soft) => Clip(name, length)
            .Move("Root", phase => Up(MathF.Max(0, Wave(phase, -0.1f)) * high)).Scale("Root", phase => Stretch(Wave(phase, -0.02f) * soft))
            .Scale("core", phase => Stretch(Wave(phase, -0.14f) * soft * 0.6f));
        return Controller()
            .Layer("Base",
                Once("Attack", Bounce("Attack", 0.5f, 0.2f, 0.3f)),
                Pause("Eat", Bounce("Eat", 0.8f, 0, 0.12f)),
                Pause("Idle", Bounce("Idle", 1, 0, 0.1f)),
            Running(Bounce("Run", 0.5f, 0.36f, 0.3f)), Walking(Bounce("Walk", 0.75f, 0.28f, 0.24f)), Standing(Bounce("Stand", 1.8f, 0, 0.045f)));

        // Gets thinner as it gets taller, so the bulk looks roughly kept: 0.3 gives (0.82, 1.3,
        // 0.82) and -0.3 gives (1.18, 0.7, 1.18).
        static Vector3 Stretch(float by) => new(1 - by * 0.6f, 1 + by, 1 - by * 0.6f);
    }

    public static AnimatorController BatMoves(BodyPlan plan)
    {
        // The wing ends trail by 0.15 of a beat with 0.7 of the swing, which bends the wing. The
        // body moves against the wings, 0.1 of a beat late. The head takes back 24 of the 28
        // degrees that the body leans, so it looks almost straight ahead.
        AnimationClip Flap(string name, float length, float swing) => Clip(name, length)
            .Turn("wingR", phase => new Vector3(0, 0, Wave(phase) * swing)).Turn("wingL", phase => new Vector3(0, 0, -Wave(phase) * swing))
            .Turn("wingEndR", phase => new Vector3(0, 0, Wave(phase, -0.15f) * swing * 0.7f))
            .Turn("wingEndL", phase => new Vector3(0, 0, -Wave(phase, -0.15f) * swing * 0.7f))
            .Move(plan.BodyBone, phase => Up(-Wave(phase, -0.1f) * 0.06f))
            .Turn(plan.BodyBone, _ => X(28))
            .Turn(plan.HeadBone, _ => X(-24));
        // Wrapped in its wings, head down.
        var sleep = Clip("Sleep", 4)
            .Turn(plan.BodyBone, phase => new Vector3(180 + Wave(phase) * 2, 0, 0))
            .Move(plan.BodyBone, _ => Up(0.28f))
            .Turn("wingR", _ => new Vector3(0, 96, 0))
            .Turn("wingL", _ => new Vector3(0, -96, 0))
            .Turn("wingEndR", _ => new Vector3(0, 84, 0))
            .Turn("wingEndL", _ => new Vector3(0, -84, 0));
        // Sleep is listed before the rest and takes the longest fade, 0.5, since the body has to
        // turn by about 180 degrees to hang.
        return Controller()
            .Layer("Base",
                Loop("Sleep", sleep, Is("IsSleeping"), 0.5f),
                Once("Attack", Flap("Attack", 0.15f, 60)),
                Pause("Eat", Flap("Eat", 0.25f, 40)),
                Pause("Idle", Flap("Idle", 0.25f, 40)),
                Running(Flap("Run", 0.16f, 56)),
                Walking(Flap("Walk", 0.22f, 50)),
                Standing(Flap("Stand", 0.26f, 46)));
    }

    public static AnimatorController BeeMoves(BodyPlan plan)
    {
        // The wings beat 12 times per clip, so the length also sets their pace: 15 beats a second
        // in Run, about 8.6 in Stand. The body sways once sideways and twice up and down per
        // cycle, which draws a lying eight.
        AnimationClip Buzz(string name, float length, float lean, float wobble) => Clip(name, length)
            .Turn("wingR", phase => new Vector3(0, 0, 12 + Wave(phase * 12) * 34))
            .Turn("wingL", phase => new Vector3(0, 0, -12 - Wave(phase * 12) * 34))
            .Move(plan.BodyBone, phase => new Vector3(Wave(phase) * wobble, Wave(phase * 2) * wobble, 0))
            .Turn(plan.BodyBone, phase => new Vector3(lean, 0, Wave(phase) * 4))
            .Turn("bodyBack", phase => X(-6 + Wave(phase * 2) * 5))
            .Turn("feet", _ => X(lean));
        // Leans back by 10 and brings the rear forward to 54 degrees at mid-clip; Bump is 0 at
        // both ends, so that turn starts and ends at rest.
        var sting = Buzz("Attack", 0.5f, -10, 0.02f).Turn("bodyBack", phase => X(54 * Bump(phase)));
        // Hold takes 0.4 of the 2 seconds to lean in and as much to come back. The shaking is not
        // scaled by it but needs no easing, because a whole number of waves is zero at both ends.
        var pollinate = Clip("Pollinate", 2, ClipWrap.Once)
            .Turn(plan.BodyBone, phase => new Vector3(34 * Hold(phase), 0, Wave(phase * 8) * 9))
            .Turn("wingR", phase => new Vector3(0, 0, Wave(phase * 30) * 20))
            .Turn("wingL", phase => new Vector3(0, 0, -Wave(phase * 30) * 20));
        return Controller()
            .Layer("Base", Once("Attack", sting),
                Once("Pollinate", pollinate, 0.2f),
                Pause("Eat", Buzz("Eat", 1, 24, 0.02f)),
                Pause("Idle", Buzz("Idle", 1.2f, 0, 0.08f)),
                Running(Buzz("Run", 0.8f, 18, 0.03f)),
                Walking(Buzz("Walk", 0.9f, 10, 0.03f)),
                Standing(Buzz("Stand", 1.4f, 0, 0.05f)));
    }

    public static AnimatorController BeeQueenMoves(BodyPlan plan)
    {
        // Arms and legs swing in opposite phase around a resting angle, -24 and 14, and the legs
        // run 0.2 of a cycle ahead of the arms. Only lean differs between hovering and travelling.
        AnimationClip Hang(string name, float length, float lean) => Clip(name, length)
            .Turn("wingR", phase => new Vector3(0, 0, 14 + Wave(phase * 14) * 30))
            .Turn("wingL", phase => new Vector3(0, 0, -14 - Wave(phase * 14) * 30))
            .Move("hipsCTRL", phase => Up(Wave(phase) * 0.08f))
            .Turn("hipsCTRL", _ => X(lean))
            .Turn("armR", phase => X(-24 + Wave(phase) * 12))
            .Turn("armL", phase => X(-24 - Wave(phase) * 12))
            .Turn("legR", phase => X(14 + Wave(phase, 0.2f) * 8))
            .Turn("legL", phase => X(14 - Wave(phase, 0.2f) * 8));
        // Hold reaches its full value after 0.32 seconds and leaves it at 1.28, so the arms stay
        // raised for most of the clip.
        var summon = Clip("SummonBee", 1.6f, ClipWrap.Once)
            .Turn("armR", phase => new Vector3(-150 * Hold(phase), 0, 20))
            .Turn("armL", phase => new Vector3(-150 * Hold(phase), 0, -20))
            .Turn(plan.BodyBone, phase => X(-22 * Hold(phase)))
            .Turn(plan.HeadBone, phase => X(-20 * Hold(phase)));
        var hurt = Clip("TookDamage", 0.5f, ClipWrap.Once).Turn(plan.BodyBone, phase => new Vector3(-24 * Bump(phase), Wave(phase * 2) * 14, 0))
            .Turn(plan.HeadBone, phase => new Vector3(18 * Bump(phase), 0, 0));
        var strike = Hang("Attack", 0.7f, 0).Turn("armR", phase => X(-100 * Bump(phase))).Turn("armL", phase => X(-100 * Bump(phase)));
        // Blows, summoning and pain lie on a second layer, so the flight of the base layer can go
        // on beneath them.
        return Controller()
            .Layer("Base",
                Pause("Eat", Hang("Eat", 1.6f, 0)),
                Pause("Idle", Hang("Idle", 2, 0)),
                Running(Hang("Run", 1, 24)),
                Walking(Hang("Walk", 1.3f, 12)),
                Standing(Hang("Stand", 1.8f, 0)))
            .Layer("Spells", Once("Attack", strike), Once("SummonBee", summon, 0.2f), Once("TookDamage", hurt));
    }

    public static AnimatorController FlowerMoves(BodyPlan plan)
    {
        string[] stems = ["Stem1", "Stem2", "Stem3", "Stem4"];
        // Stems trail each other by a tenth of a cycle, and x and z are a quarter cycle apart, so
        // the tip circles instead of nodding. In the flower's model each stem hangs on the one
        // before it, so the turns add up towards the top.
        AnimationClip Sway(string name, float length, float swing, float stretch = 0)
        {
            var clip = Clip(name, length);
            for (var i = 0; i < stems.Length; i++)
            {
                var shift = -i * 0.1f;
                clip.Turn(stems[i], phase => new Vector3(Wave(phase, shift) * swing, 0, Wave(phase, shift + 0.25f) * swing));
            }

            // Without a stretch the scale of Stem4 is not touched at all. Heal passes 0.2, and the
            // absolute value makes two swells per cycle, each up to 1.2.
            return stretch == 0 ? clip : clip.Scale("Stem4", phase => new Vector3(1 + MathF.Abs(Wave(phase)) * stretch));
        }

        // There is no Walk or Run here, so a change of movement type only ends the pauses and
        // leaves Stand.
        return Controller()
            .Layer("Base",
                Once("TookDamage", Sway("TookDamage", 0.4f, 16)),
                Once("Attack", Sway("Attack", 0.5f, 12)),
                Pause("Eat", Sway("Eat", 1, 6)),
                Pause("Idle", Sway("Idle", 2, 6)),
                Loop("Heal", Sway("Heal", 1.2f, 7, 0.2f), Is("IsHealing")),
                Standing(Sway("Stand", 4, 4)));
    }

    public static AnimatorController PhantomMoves(BodyPlan plan)
    {
        // One wave runs outward and backward: wing ends 0.16 late, tail 0.2, tail end 0.35. The
        // body rises while the wings go down.
        AnimationClip Glide(string name, float length, float swing) => Clip(name, length)
            .Turn("wingR", phase => new Vector3(0, 0, 6 + Wave(phase) * swing))
            .Turn("wingL", phase => new Vector3(0, 0, -6 - Wave(phase) * swing))
            .Turn("wingEndR", phase => new Vector3(0, 0, Wave(phase, -0.16f) * swing))
            .Turn("wingEndL", phase => new Vector3(0, 0, -Wave(phase, -0.16f) * swing))
            .Turn("tail", phase => X(Wave(phase, -0.2f) * 9)).Turn("tailEnd", phase => X(Wave(phase, -0.35f) * 14))
            .Move(plan.BodyBone, phase => Up(-Wave(phase) * 0.06f));
        return Controller()
            .Layer("Base",
                Once("Attack", Glide("Attack", 0.5f, 40)),
                Pause("Eat", Glide("Eat", 1, 20)),
                Pause("Idle", Glide("Idle", 2, 14)),
                Running(Glide("Run", 0.7f, 32)),
                Walking(Glide("Walk", 1.2f, 24)),
                Standing(Glide("Stand", 1.6f, 20)));
    }

    /// <summary>Out of the ground, shut, and back.</summary>
    public static AnimatorController Snap(BodyPlan plan) => Controller().Layer("Base", new AnimatorState
    {
        Name = "Snap",
        When = _ => true,
        Fade = 0,
        Clip = Clip("Snap", 1.1f, ClipWrap.ClampForever).Move("root", (0, Up(-0.8f)), (0.2f, Vector3.Zero), (0.8f, Vector3.Zero), (1.1f, Up(-0.85f)))
            .Turn("jawF", (0, X(10)), (0.25f, X(52)), (0.42f, X(-6)), (0.8f, X(-6)), (1, X(20)))
            .Turn("jawB", (0, X(-10)), (0.25f, X(-52)), (0.42f, X(6)), (0.8f, X(6)), (1, X(-20))),
    });

    /// <summary>
    /// Reads the parameters while playing, so one clip serves all steering. Strafe is taken from
    /// the right oar and added to the left: Forward 1 and Strafe 1 give 0 and 2, which Stroke
    /// limits to 1, so only the left oar pulls. The factor (1, -1, -1) mirrors the stroke for the
    /// left side.
    /// </summary>
    public static AnimatorController Row(BodyPlan plan) => Controller().Layer("Base", Loop("Row", Clip("Row", 1.4f)
        .Turn("oarR", (phase, p) => Stroke(phase, p.GetFloat("Forward") - p.GetFloat("Strafe")))
        .Turn("oarL", (phase, p) => Stroke(phase, p.GetFloat("Forward") + p.GetFloat("Strafe")) * new Vector3(1, -1, -1)),
        _ => true));

    /// <summary>Through the water and back above it.</summary>
    private static Vector3 Stroke(float phase, float effort)
    {
        // Forward and Strafe together can exceed 1, and the sweep must not pass 32 degrees.
        effort = Math.Clamp(effort, -1, 1);
        // Effort scales and reverses the sweep but not the dip, so a negative effort rows
        // backwards. The dip runs between -28 and -4, a quarter cycle off the sweep; at exactly
        // zero effort the oar rests at -16.
        return new Vector3(0, Wave(phase) * 32 * effort, -16 - (effort == 0 ? 0 : Wave(phase, 0.25f) * 12));
    }
}
