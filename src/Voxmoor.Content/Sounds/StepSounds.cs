/*
 * Registers footsteps, digging and paddling sounds, and supplies the material sounds they are
 * built from. Add is one chain of recipes, which SoundBook runs later with dice seeded from each
 * path. The material methods strike or scatter a basic sound and layer noise, grains or a thud
 * over it; the public ones also serve the player's and the monsters' recipes, so a change here can
 * be heard there. Force alters the mixture inside a sound, whereas the loudness given to the book
 * is applied when the sound is finished.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.Matter;

namespace Voxmoor.Content.Sounds;

/// <summary>Feet, oars and tools on every material. Steps are soft and short: the next one waits for their end.</summary>
public static class StepSounds
{
    /// <summary>
    /// Seconds for a usual step. Snow, cloth, glass and some others set their own length and do not
    /// follow this value.
    /// </summary>
    private const float Step = 0.3f;
    /// <summary>
    /// Loudness for steps, half the book's usual 0.2, as they repeat constantly.
    /// </summary>
    private const float Soft = 0.1f;
    private const float Dug = 0.17f;

    /// <summary>
    /// A path ending in 0 with a count of 4 gives 01 to 04, while a single take such as Snow/Dig/01
    /// spells its number out. The book compares paths exactly, so the mix of Walk and walk belongs
    /// to the keys and must be kept.
    /// </summary>
    public static void Add(SoundBook book) => book
        .Add("Blocks/Stone/Walk/0", 4, d => Stone(Step, d, 0.55f), Soft)
        .Add("Blocks/Stone/Dig/0", 4, d => Stone(0.34f, d, 1), Dug)
        .Add("Blocks/Wood/Walk/0", 2, d => Wood(Step, d, 0.35f), Soft)
        .Add("Blocks/Wood/Dig/Wood", 2, d => Wood(0.34f, d, 0.8f), Dug)
        .Add("Blocks/Gravel/Walk/0", 4, d => Grains(Step, d, 26, 500, 4200, 0.016f).Add(Thud(0.14f, d, 85), 0, 0.35f), Soft)
        .Add("Blocks/Gravel/Dig/0", 4, d => Grains(0.36f, d, 42, 380, 4600, 0.024f, 0.6f).Add(Thud(0.18f, d, 95), 0, 0.6f), Dug)
        .Add("Blocks/Sand/Walk/0", 3, d => Sand(Step, d), Soft)
        .Add("Blocks/Sand/Dig/0", 2, d => Sand(0.38f, d).Add(Thud(0.16f, d, 80), 0, 0.4f), Dug)
        .Add("Blocks/Grass/Walk/0", 5, d => Grass(Step, d, 0.3f), Soft)
        .Add("Blocks/Grass/Dig/0", 3, d => Grass(0.36f, d, 0.8f), Dug)
        .Add("Blocks/Snow/Walk/0", 3, d => Snow(0.32f, d), Soft)
        .Add("Blocks/Snow/Dig/01", d => Snow(0.38f, d).Add(Thud(0.15f, d, 110), 0, 0.3f), Dug)
        .Add("Blocks/Cloth/Walk/0", 2, d => Cloth(0.28f, d, 0.5f), Soft)
        .Add("Blocks/Cloth/Dig/0", 3, d => Cloth(0.32f, d, 1), Dug)
        .Add("Blocks/Glass/walk/0", 2, d => Glass(0.28f, d, 0.35f), Soft)
        .Add("Blocks/Glass/dig/0", 3, d => Glass(0.5f, d, 1).Add(Shards(0.5f, d, 16), 0.02f, 0.8f), Dug)
        .Add("Blocks/Clay/walk/01",
            d => Blow(0.26f, d, 90).Add(Bubbles(0.2f, d, 5, 260, 700), 0.03f, 0.25f).Add(Wave.Noise(0.2f, d).Low(1100).Decay(0.16f, 0.01f), 0.02f, 0.4f),
            Soft)
        .Add("Blocks/Water/StepsWater", d => Splash(0.32f, d, 1.2f), Soft)
        .Add("Blocks/Bamboo/Walk/Walk1", d => Bamboo(0.28f, d, 0.45f), Soft)
        .Add("Blocks/Bamboo/Dig/Dig1", d => Bamboo(0.34f, d, 0.9f), Dug)
        .Add("Blocks/Bamboo/RemoveBamboo",
            d => Bamboo(0.34f, d, 1).Add(Bamboo(0.3f, d, 0.8f), 0.07f, 0.6f).Add(Grains(0.25f, d, 14, 900, 5000, 0.01f), 0.01f, 0.6f))
        .Add("Pig/Footsteps/PigFootsteps", 4, d => Hoof(d, 0.28f, 380).Low(2500), 0.09f)
        .Add("Horse/Footsteps/HorseFootsteps", 2, d => Hoof(d, 0.3f, 520), 0.12f)
        .Add("Camel/Footsteps/CamelFootsteps",
            d => Blow(0.26f, d, 85).Add(Grains(0.28f, d, 26, 900, 4200, 0.008f)), Soft)
        .Add("Boat/Water/BoatPaddleWater", 8, d => Splash(0.5f, d, 1.3f).Swell(0.3f, 0.6f).Add(Creak(0.2f, d, 20, 34, 330), 0, 0.25f), 0.11f)
        .Add("Boat/Land/BoatPaddleLand", 6, d => Wood(0.3f, d, 0.5f).Add(Grains(0.38f, d, 32, 500, 3300, 0.014f, 0.9f), 0.02f), 0.11f);

    /// <summary>
    /// Force decides how much grit flies: 0.55 gives 16 grains, as the cast cuts off 16.7, and 1
    /// gives 23. The thud grows along with it.
    /// </summary>
    public static Wave Stone(float seconds, Dice d, float force) =>
        Strike(seconds, d, force, new(430, 0.05f, 0.9f), new(930, 0.05f, 1), new(1720, 0.035f, 0.8f), new(2870, 0.025f, 0.6f), new(4300, 0.016f, 0.4f))
            .Add(Grains(seconds * 0.8f, d, (int)(9 + 14 * force), 1000, 6000, 0.011f), 0.006f, 1.6f)
            .Add(Thud(0.1f, d, 125), 0, 0.14f * force);

    /// <summary>
    /// Force also raises the short knock of noise, from a gain of about 0.36 for a step at 0.35 to
    /// 0.49 for digging at 0.8.
    /// </summary>
    public static Wave Wood(float seconds, Dice d, float force) =>
        Strike(seconds, d, force, new(178, 0.16f, 1), new(322, 0.13f, 0.9f), new(585, 0.09f, 0.7f), new(990, 0.06f, 0.45f), new(1640, 0.035f, 0.3f))
            .Add(Wave.Noise(0.05f, d).Band(1300, 0.8f).Decay(0.04f), 0, 0.25f + force * 0.3f);

    /// <summary>
    /// A second, quieter strike follows after 0.02 to 0.05 s, like one cane knocking against
    /// another.
    /// </summary>
    public static Wave Bamboo(float seconds, Dice d, float force) =>
        Strike(seconds, d, force, new(410, 0.14f, 1), new(1180, 0.1f, 0.8f), new(2010, 0.05f, 0.4f))
            .Add(Strike(0.2f, d, force, new(530, 0.1f, 1), new(1560, 0.07f, 0.7f)), d.Float(0.02f, 0.05f), 0.45f);

    /// <summary>
    /// The strike ignores force and always gets 1. Force only lowers the thud, from a gain of about
    /// 0.25 at 0.35 to 0.15 at 1, so a harder blow is mostly ringing.
    /// </summary>
    public static Wave Glass(float seconds, Dice d, float force) =>
        Strike(seconds, d, 1, new(2280, 0.18f, 0.8f), new(3650, 0.22f, 1), new(5140, 0.15f, 0.8f), new(7400, 0.1f, 0.5f), new(9800, 0.07f, 0.35f))
            .Add(Thud(0.1f, d, 170), 0, 0.3f * (1 - force * 0.5f));

    /// <summary>Splinters that fall and ring.</summary>
    public static Wave Shards(float seconds, Dice d, int count)
    {
        var all = new Wave(seconds);
        for (int i = 0; i < count; i++)
        {
            // The power of 1.6 crowds the shards towards the start: a draw of 0.5 lands at 0.33 of
            // the range. Starts end at 0.7 of the length, so with shards of 0.12 s everything fits
            // as long as seconds is at least 0.4.
            float hertz = d.Float(2400, 8800), at = MathF.Pow(d.Float(), 1.6f) * seconds * 0.7f;
            // The second partial sits at 1.53 times the first, 3672 above 2400, which is no whole
            // multiple and so rings like glass rather than like a note.
            all.Add(Strike(0.12f, d, 1, new(hertz, 0.09f, 1), new(hertz * 1.53f, 0.06f, 0.6f)), at, d.Float(0.15f, 0.6f));
        }
        return all;
    }

    /// <summary>
    /// Gain comes before the other layers, so force scales the thud alone; the rustle stays equally
    /// strong for a light or a heavy touch.
    /// </summary>
    public static Wave Cloth(float seconds, Dice d, float force) =>
        Thud(seconds * 0.7f, d, 75).Gain(force).Add(Wave.Noise(seconds, d).Band(u => 900 - 400 * u, 0.6f).Decay(seconds * 0.7f, 0.012f), 0, 0.8f)
            .Add(Grains(seconds, d, 12, 900, 2600, 0.012f), 0, 0.3f);

    /// <summary>
    /// The second partial follows the first at 2.2 times its pitch, so 380 brings 836 and 520
    /// brings 1144. One number is enough to tell a small hoof from a large one.
    /// </summary>
    public static Wave Hoof(Dice d, float seconds, float hertz) =>
        Strike(seconds, d, 0.5f, new(hertz, 0.06f, 1), new(hertz * 2.2f, 0.035f, 0.6f)).Add(Thud(0.14f, d, 85), 0, 0.8f)
            .Add(Grains(seconds, d, 9, 700, 3200, 0.01f), 0.01f, 0.4f);

    private static Wave Sand(float seconds, Dice d) =>
        Wave.Noise(seconds, d).Band(u => 2300 - 900 * u, 0.5f).Swell(0.22f, 2).Gain(0.5f)
            .Add(Grains(seconds, d, 70, 1400, 6500, 0.005f, 0.8f), 0, 0.55f).Add(Thud(0.12f, d, 75), 0.01f, 0.3f);

    /// <summary>
    /// Only the thud depends on force, with a gain of 0.47 for a step at 0.3 and 0.67 for digging
    /// at 0.8.
    /// </summary>
    private static Wave Grass(float seconds, Dice d, float force) =>
        Grains(seconds, d, 34, 2100, 7500, 0.013f, 0.7f).Add(Wave.Noise(seconds, d).Band(3800, 0.5f).Swell(0.3f, 2), 0, 0.2f)
            .Add(Thud(0.16f, d, 95), 0, 0.35f + force * 0.4f);

    /// <summary>
    /// Grains and noise each get their own Swell before they are mixed, and the noise band climbs
    /// from 700 to 1400 as the snow is pressed.
    /// </summary>
    private static Wave Snow(float seconds, Dice d) =>
        Grains(seconds, d, 60, 600, 2400, 0.012f, 1).Swell(0.45f, 1.2f).Add(Wave.Noise(seconds, d).Band(u => 700 + 700 * u, 1.5f).Swell(0.5f, 2), 0, 0.45f);
}
