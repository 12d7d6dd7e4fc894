/*
 * Registers recipes for the player, held items, splash potions and the weather, and builds the
 * longer ones in methods of their own. Add gives a SoundBook lambdas, or the method Rain itself,
 * and the book runs them with dice seeded from the path when the sound is rendered. Chew, Gulps,
 * Rain and Thunder draw from the dice they are handed, so the number and order of draws are part
 * of the sound. Add and Each change the wave they are called on, which is why some results below
 * are not assigned.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.BlockSounds;
using static Voxmoor.Content.Sounds.Matter;
using static Voxmoor.Content.Sounds.StepSounds;

namespace Voxmoor.Content.Sounds;

/// <summary>Players, what they hold, potions and the weather.</summary>
public static class PlayerSounds
{
    /// <summary>
    /// Used for dying and suffocating. The pain sounds build a new Voice for each take instead, so
    /// that their pitch can vary between 150 and 215.
    /// </summary>
    private static readonly Voice Person = new(165, 1.08f, 0.12f, 0.12f);

    public static void Add(SoundBook book)
    {
        // The nine pain takes become Pain01 to Pain09, each drawing its own pitch, length and
        // vowels in that order. DangerousChunk alternates 311 and 293.7 twice, about 0.23 s each.
        // In the elytra loop the sines make 3, 7 and 5 whole waves, so at u = 1 they are back
        // where they began; a fractional number would leave a jump there. Its band stays between
        // 260 and 780.
        book.Add("Player/Pain/Pain0", 9, d => new Voice(d.Float(150, 215), 1.08f, 0.2f, 0.18f)
                .Say(d.Float(0.2f, 0.3f), d.Of("ae", "oa", "ea", "ao"), d, u => 1.25f - 0.45f * u, 0.15f).Add(Thud(0.12f, d, 105), 0, 0.25f), 0.17f)
            .Add("Player/EnemyDying", d => Person.Say(0.75f, "aou", d, u => 1.25f - 0.7f * u, 0.12f).Add(Cloth(0.3f, d, 1), 0.5f, 0.8f))
            .Add("Player/Suffocate", d => Person.Say(0.4f, "mru", d, u => 1 - 0.25f * u).Add(Wave.Noise(0.4f, d).Band(900, 1).Swell(0.5f, 2), 0, 0.25f))
            .Add("Player/Slash",
                d => Whoosh(0.28f, d, u => 1300 + 3600 * MathF.Sin(u * 3), 1.6f, 0.35f)
                    .Add(Strike(0.25f, d, 1, new(3200, 0.16f, 1), new(5100, 0.12f, 0.8f)), 0.09f, 0.3f).Add(Thud(0.14f, d, 120), 0.09f, 0.6f))
            .Add("Player/Swing", d => Whoosh(0.24f, d, u => 450 + 1000 * MathF.Sin(u * 3), 1.5f, 0.45f), 0.08f)
            .Add("Player/Jump", d => Cloth(0.2f, d, 0.3f).Add(Whoosh(0.18f, d, u => 400 + 800 * u, 1.5f), 0, 0.4f), 0.07f)
            .Add("Player/Grounded", d => Blow(0.24f, d, 90).Add(Cloth(0.25f, d, 0.7f), 0, 0.5f).Add(Grains(0.2f, d, 10, 700, 3000, 0.012f), 0.01f), 0.12f)
            .Add("Player/DoubleJump", d => Whoosh(0.45f, d, u => 500 + 2600 * u, 2, 0.5f).Add(Shimmer(0.6f, d, 740), 0.04f, 0.3f), 0.14f)
            .Add("Player/Drinking", d => Gulps(d, 3), 0.14f)
            .Add("Player/Eating", d => Chew(d, 2), 0.15f)
            .Add("Player/ShieldBlocking",
                d => Wood(0.35f, d, 1).Add(Strike(0.4f, d, 0.9f, new(610, 0.2f, 1), new(1490, 0.16f, 0.8f), new(2700, 0.1f, 0.5f)), 0, 0.7f)
                    .Add(Thud(0.2f, d, 90), 0, 0.9f))
            .Add("Player/DangerousChunk",
                d => Wave.Tone(0.9f, u => u % 0.5f < 0.25f ? 311 : 293.7f, _ => 0.7f)
                    .Drive(1.5f)
                    .Low(1600)
                    .Swell(0.3f, 0.6f)
                    .Add(Rumble(0.9f, d, 90).Swell(), 0, 0.3f),
                0.16f)
            .Add("Player/TeleportFinish",
                d => Whoosh(0.9f, d, u => 3200 - 2500 * u, 3, 0.2f).Add(Shimmer(1.1f, d, 659.3f, falling: true), 0, 0.55f).Room(0.9f, 0.4f), 0.16f)
            .AddLoop("Player/FlyingWithElytra",
                d => Wave.Noise(6, d).Band(u => 520 + 170 * MathF.Sin(u * MathF.Tau * 3) + 90 * MathF.Sin(u * MathF.Tau * 7), 0.7f)
                .Each((x, u) => x * (0.8f + 0.2f * MathF.Sin(u * MathF.Tau * 5))).Seamless(0.8f), 0.12f);

        // Squared curves start slowly and then hurry: the firework's whoosh goes from 900 through
        // 1850 at half time to 4700. The pop's tone has a half sine as its volume, zero at both
        // ends, so it starts and stops without a jump.
        book.Add("Items/BowShot",
            d => Instruments.String(0.35f, 118, d, 0.6f, 0.35f).Add(Whoosh(0.3f, d, u => 2600 - 1700 * u, 2, 0.2f), 0.02f, 0.5f)
                .Add(Wood(0.15f, d, 0.6f), 0, 0.5f))
            .Add("Items/PullingBow", d => Creak(0.7f, d, 28, 95, 560).Add(Wave.Tone(0.7f, u => 90 + 80 * u, u => 0.15f * u)), 0.09f)
            .Add("Items/BreakItem",
                d => Wood(0.3f, d, 1).Add(Strike(0.3f, d, 1, new(1750, 0.08f, 1), new(3400, 0.05f, 0.8f)), 0, 0.6f)
                    .Add(Grains(0.35f, d, 24, 1200, 6000, 0.01f), 0.02f))
            .Add("Items/EquipItem", d => Cloth(0.26f, d, 0.4f).Add(Click(d, 1500), 0.08f, 0.4f), 0.11f)
            .Add("Items/EquipShield", d => Cloth(0.24f, d, 0.6f).Add(Wood(0.25f, d, 0.6f), 0.07f, 0.7f).Add(Click(d, 2300), 0.1f, 0.3f), 0.14f)
            .Add("Items/FireworkLaunch",
                d => Whoosh(1.3f, d, u => 900 + 3800 * u * u, 3, 0.25f).Add(Wave.Tone(1.1f, u => 700 + 1900 * u, u => 0.25f * (1 - u)), 0.05f)
                    .Add(Fire(0.5f, d).Swell(0.1f), 0, 0.5f))
            .Add("Items/Flint",
                d => Strike(0.12f, d, 1, new(3100, 0.03f, 1), new(4700, 0.025f, 0.9f)).Add(Grains(0.12f, d, 16, 3500, 9000, 0.006f), 0.01f)
                    .Add(Whoosh(0.4f, d, u => 700 + 900 * u, 1), 0.08f, 0.45f),
                0.15f)
            .Add("Items/Pop", d => Wave.Tone(0.12f, u => 380 + 900 * u * u, u => MathF.Sin(u * MathF.PI)).Add(Click(d, 900), 0, 0.12f), 0.11f)
            .Add("Items/Throwing", d => Whoosh(0.3f, d, u => 500 + 1400 * MathF.Sin(u * 2.8f), 1.8f, 0.4f), 0.12f)
            .Add("Items/ThrowingSnowball",
                d => Whoosh(0.26f, d, u => 700 + 1100 * MathF.Sin(u * 2.8f), 1.3f, 0.35f).Add(Grains(0.15f, d, 14, 700, 2200, 0.01f), 0, 0.25f),
                0.11f);

        // Glass breaks first, shards follow at 0.01 s and liquid at 0.02 s. Under water, Low is
        // applied to the glass before it joins the splash, so the splash is not dulled with it.
        book.Add("SplashPotion/SplashPotion", 3, d => Glass(0.4f, d, 1).Add(Shards(0.6f, d, 18), 0.01f).Add(Splash(0.5f, d), 0.02f, 0.7f))
            .Add("SplashPotion/SplashPotionInWater", 7,
                d => Splash(0.55f, d, 1.2f).Add(Glass(0.2f, d, 0.4f).Low(2600), 0, 0.4f).Add(Bubbles(0.6f, d, 14, 260, 900), 0.1f, 0.7f));

        book.AddLoop("Weather/Rain", Rain, 0.13f)
            .Add("Weather/Lightning", d => Thunder(5, d), 0.28f)
            .Add("Weather/FireExtinguishing", d => Wave.Noise(0.9f, d).High(2600).Decay(0.8f, 0.01f).Add(Bubbles(0.4f, d, 10, 500, 1800), 0, 0.2f), 0.13f);
    }

    /// <summary>
    /// Bites start 0.2 s apart, and the grains of each last 0.17 s, which keeps them distinct. The
    /// gain is drawn after the bite's own sounds, because arguments are evaluated from left to
    /// right. Zero bites leave just the 0.1 s starting wave.
    /// </summary>
    public static Wave Chew(Dice d, int bites)
    {
        var all = new Wave(0.1f);
        for (int i = 0; i < bites; i++)
            all.Add(Grains(0.17f, d, 26, 700, 4200, 0.014f, 0.7f).Add(Cloth(0.14f, d, 0.4f), 0, 0.7f).Add(Click(d, 620), 0, 0.3f), i * 0.2f, d.Float(0.75f, 1));
        return all;
    }

    /// <summary>
    /// Also makes the witch's drinking sound. Gulps start 0.24 s apart, so three of them begin at
    /// 0, 0.24 and 0.48 s.
    /// </summary>
    public static Wave Gulps(Dice d, int count)
    {
        var all = new Wave(0.1f);
        for (int i = 0; i < count; i++)
        {
            // The tone rises from 150 to 410 but has reached only 215 at half time, which gives
            // the upward flick at the end of a swallow.
            all.Add(Wave.Tone(0.14f, u => 150 + 260 * u * u, u => MathF.Sin(u * MathF.PI)).Add(Bubbles(0.15f, d, 3, 260, 620), 0.03f, 0.6f)
                .Add(Wave.Noise(0.1f, d).Band(700, 1.2f).Swell(), 0, 0.25f),
                i * 0.24f);
        }

        return all;
    }

    private static Wave Rain(Dice d)
    {
        const float seconds = 8.8f;
        // Gain halves the high band only, because the lower one is added after it.
        Wave rain = Wave.Noise(seconds, d).Band(5200, 0.35f).Gain(0.5f).Add(Wave.Noise(seconds, d).Band(1300, 0.5f), 0, 0.22f);
        // 900 drops over 8.8 s are about 100 a second.
        for (int i = 0; i < 900; i++)
        {
            // Drawn once per drop and outside the lambda; a draw inside it would give a new pitch
            // each time Tone asks for one.
            float hertz = d.Float(900, 4800);
            // The latest start is 8.78 s and a drop lasts 0.012 s, so none runs past the end and
            // lengthens the loop. Cubing the draw makes loud drops rare: 0.5 becomes a gain of
            // 0.16, 0.9 one of 0.95.
            rain.Add(Wave.Tone(0.012f, u => hertz * (1 + 0.5f * u), u => (1 - u) * (1 - u)), d.Float() * (seconds - 0.02f), MathF.Pow(d.Float(), 3) * 1.3f);
        }
        // Comes last, so that the drops are joined over the seam along with the noise.
        return rain.Seamless(0.8f);
    }

    /// <summary>A crack close by, then the sky's long answer.</summary>
    private static Wave Thunder(float seconds, Dice d)
    {
        Wave thunder = Wave.Noise(0.5f, d).Low(u => 9000 - 7600 * u).Decay(0.4f, 0.001f).Gain(2.2f);
        // The roll fades in over the first twentieth, 0.25 s of 5, and decays to about 0.04 of its
        // strength by the end.
        Wave roll = Rumble(seconds, d, 150).Each((x, u) => x * MathF.Exp(-3.2f * u) * MathF.Min(1, u * 20));
        // A random starting phase, drawn once so that the whole roll shares it.
        float wave = d.Float() * 6;
        // The factor stays between 0.24 and 1, so the roll surges and sinks but never breaks off.
        roll.Each((x, u) => x * (0.62f + 0.38f * MathF.Sin(wave + u * 37) * MathF.Sin(u * 17 + 1)));
        return thunder.Add(roll, 0.06f, 1.5f).Add(Grains(1.4f, d, 40, 200, 2500, 0.05f), 0.05f, 0.8f).Room(2, 0.4f);
    }
}
