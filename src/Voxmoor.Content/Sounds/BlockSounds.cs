/*
 * Registers recipes for the sounds of blocks under their names. Each recipe is a function that
 * takes a Dice and builds a Wave by laying struck, rubbed, bubbling or noisy parts over one
 * another, with a start in seconds and a gain for each. Add only hands these functions to the
 * book; the small helpers below it hold the pieces that several recipes share. Within a recipe the
 * parts draw from the same Dice in turn, so reordering them changes the random numbers they get.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.Matter;
using static Voxmoor.Content.Sounds.StepSounds;

namespace Voxmoor.Content.Sounds;

/// <summary>Doors, chests, machines and fluids.</summary>
public static class BlockSounds
{
    public static void Add(SoundBook book)
    {
        // Opening and closing mirror each other. An opening starts with the latch or lock and its
        // creak speeds up, from 34 to 70 jerks a second for the door. A closing creaks more
        // briefly and slows down, from 60 to 30, then wood strikes before the latch falls: the
        // door slams at 0.13 s and latches at 0.17 s. Keep those starts in step if a creak gets
        // longer or shorter.
        book.Add("Blocks/PutBlock", d => Wood(0.22f, d, 0.5f).Add(Stone(0.2f, d, 0.4f), 0, 0.5f).Add(Thud(0.16f, d, 100), 0, 0.7f), 0.16f)
            .Add("Blocks/RemoveBlock",
                d => Grains(0.26f, d, 20, 700, 4200, 0.014f).Add(Stone(0.2f, d, 0.6f), 0, 0.5f).Add(Wave.Tone(0.12f, u => 190 + 240 * u, u => 1 - u), 0, 0.25f),
                0.16f)
            .Add("Blocks/Click", d => Click(d, 1650), 0.12f)
            .Add("Blocks/Lever/Lever", d => Click(d, 900).Add(Click(d, 1400), 0.07f, 0.9f).Add(Wood(0.15f, d, 0.5f), 0.07f, 0.4f), 0.14f)
            .Add("Blocks/Door/DoorOpen", d => Creak(0.34f, d, 34, 70, 420).Gain(0.6f).Add(Latch(d), 0, 0.8f).Add(Wood(0.25f, d, 0.4f), 0.3f, 0.5f))
            .Add("Blocks/Door/DoorClose", d => Creak(0.16f, d, 60, 30, 420).Gain(0.35f).Add(Slam(d, 1), 0.13f).Add(Latch(d), 0.17f, 0.6f))
            .Add("Blocks/TrapDoor/TrapDoorOpen", 4, d => Latch(d).Add(Creak(0.2f, d, 45, 95, 620), 0.02f, 0.5f).Add(Wood(0.24f, d, 0.6f), 0.17f, 0.8f))
            .Add("Blocks/TrapDoor/TrapDoorClose", 4, d => Creak(0.1f, d, 90, 50, 620).Gain(0.4f).Add(Slam(d, 0.7f), 0.08f))
            .Add("Blocks/FenceGate/FenceGateOpen", 2, d => Latch(d).Add(Creak(0.3f, d, 40, 66, 520), 0.02f, 0.7f))
            .Add("Blocks/FenceGate/FenceGateClose", 2, d => Creak(0.16f, d, 62, 44, 520).Gain(0.5f).Add(Wood(0.3f, d, 0.8f), 0.13f).Add(Latch(d), 0.16f, 0.7f))
            .Add("Blocks/Chest/ChestOpen", d => Latch(d).Add(Creak(0.55f, d, 22, 58, 340), 0.06f, 0.9f).Add(Wood(0.3f, d, 0.3f), 0.55f, 0.4f))
            .Add("Blocks/Chest/ChestClose", 3, d => Creak(0.2f, d, 52, 26, 340).Gain(0.5f).Add(Slam(d, 1), 0.17f).Add(Latch(d), 0.21f, 0.6f))
            .Add("Blocks/PrivateChest/PrivateChestOpen", d => Lock(d).Add(Creak(0.45f, d, 24, 60, 360), 0.22f, 0.8f).Add(Shimmer(0.7f, d, 880), 0.2f, 0.25f))
            .Add("Blocks/PrivateChest/PrivateChestClose", d => Slam(d, 1).Add(Lock(d), 0.14f, 0.9f));

        // Functions of u see the place in the part, from 0 at its start to 1 at its end, not
        // seconds. The beacon's tone so falls from 420 to 90 hertz over its 1.2 s, and the band of
        // the flowing water swings between 650 and 1150 hertz almost five times in 5 s. Both fluid
        // loops pass through Seamless last, after all layers are in, so that it works on the whole
        // mix.
        book.Add("Blocks/Anvil/UseAnvil", d => Anvil(1.1f, d).Add(Anvil(0.9f, d), 0.24f, 0.8f).Add(Anvil(1.1f, d), 0.5f, 0.95f), 0.18f)
            .Add("Blocks/Anvil/PutAnvil", d => Anvil(0.9f, d).Add(Thud(0.35f, d, 62), 0, 2.2f).Add(Stone(0.3f, d, 1), 0.01f, 0.8f))
            .Add("Blocks/Beacon/RemoveBeacon",
                d => Glass(0.8f, d, 1).Add(Shimmer(1.4f, d, 1174, falling: true), 0, 0.8f).Add(Wave.Tone(1.2f, u => 420 - 330 * u, u => 1 - u), 0, 0.35f))
            .Add("Blocks/Beehive/BeehiveDrip", d => Bubbles(0.35f, d, 1, 320, 420).Add(Bubbles(0.2f, d, 2, 420, 620), 0.09f, 0.4f), 0.12f)
            .Add("Blocks/Beehive/BeehiveHoneyFill",
                d => Bubbles(0.9f, d, 13, 190, 520).Low(1600).Add(Wave.Noise(0.9f, d).Band(u => 420 + 400 * u, 3).Swell(0.5f, 1), 0, 0.5f))
            .Add("Blocks/Beehive/BeehiveShear", d => Scissors(d).Add(Scissors(d), 0.2f).Add(Bubbles(0.3f, d, 4, 260, 600), 0.26f, 0.3f))
            .Add("Blocks/Beehive/BeehiveWorkInside", d => Creatures.Buzz(1.3f, d, 175, 0.5f).Low(900), 0.08f)
            .Add("Blocks/BrewingStand/Brew", 2,
                d => Bubbles(1.2f, d, 34, 300, 1400).Add(Wave.Noise(1.2f, d).Band(3200, 0.6f).Swell(0.3f, 1), 0, 0.12f).Add(Glass(0.3f, d, 0.4f), 0.02f, 0.3f),
                0.15f)
            .Add("Blocks/Cauldron/CauldronDye", 3, d => Splash(0.5f, d).Add(Bubbles(0.5f, d, 14, 300, 1000), 0.1f, 0.8f), 0.16f)
            .Add("Blocks/EnchantmentTable/Enchant", 3,
                d => Shimmer(1.9f, d, d.Of(587.3f, 659.3f, 784f)).Add(Whoosh(1.6f, d, u => 500 + 2600 * u, 2.5f, 0.7f), 0, 0.35f).Room(1.4f, 0.5f),
                0.16f)
            .Add("Blocks/Furnace/Furnace", 5, d => Fire(1.5f, d), 0.1f)
            .Add("Blocks/TNT/TntExplosion", d => Explosion(2.4f, d), 0.3f)
            .AddLoop("Blocks/Water/Water",
                d => Bubbles(5, d, 190, 380, 1700).Add(Wave.Noise(5, d).Band(u => 900 + 250 * MathF.Sin(u * 30), 0.6f), 0, 0.12f).Seamless(0.7f),
                0.07f)
            .AddLoop("Blocks/Lava/lava",
                d => Bubbles(5, d, 26, 70, 240).Gain(1.2f).Add(Rumble(5, d, 130), 0, 0.3f).Add(Fire(5, d), 0, 0.15f).Seamless(0.7f), 0.1f)
            .Add("Blocks/Water/Gurgle", d => Bubbles(0.9f, d, 24, 160, 620), 0.15f)
            .Add("Blocks/Water/PutWater", d => Splash(0.7f, d, 1.1f).Add(Bubbles(0.6f, d, 16, 240, 900), 0.1f, 0.6f), 0.16f)
            .Add("Blocks/Water/RemoveWater", d => Bubbles(0.55f, d, 18, 320, 1300).Add(Whoosh(0.45f, d, u => 500 + 2200 * u, 1.5f, 0.6f), 0, 0.35f), 0.16f)
            .Add("Blocks/Lava/PutLava",
                d => Bubbles(0.8f, d, 12, 80, 260).Add(Rumble(0.7f, d, 200).Swell(), 0, 0.6f).Add(Wave.Noise(0.7f, d).High(2500).Swell(0.2f, 2), 0, 0.12f),
                0.16f)
            .Add("Blocks/Lava/RemoveLava", d => Bubbles(0.6f, d, 9, 90, 320).Add(Whoosh(0.55f, d, u => 220 + 700 * u, 1.4f, 0.6f), 0, 0.8f), 0.16f);
    }

    /// <summary>
    /// Three modes at 1, 2.3 and 0.45 times the pitch: 900 gives about 900, 2070 and 405 hertz. The
    /// longest falls to a thousandth in 0.03 s, so 0.08 s holds the whole ring.
    /// </summary>
    public static Wave Click(Dice d, float hertz) =>
        Strike(0.08f, d, 0.9f, new(hertz, 0.025f, 1), new(hertz * 2.3f, 0.014f, 0.6f), new(hertz * 0.45f, 0.03f, 0.5f));

    /// <summary>
    /// Crackles over a low rumble. It needs more than 0.05 s, since the crackles start between 0
    /// and that much before the end.
    /// </summary>
    public static Wave Fire(float seconds, Dice d)
    {
        // Rumble already boosts and drives its noise, so it is turned far down here to leave the
        // crackles in front.
        Wave fire = Rumble(seconds, d, 170).Gain(0.06f);
        // Sixteen crackles for each second: 24 in 1.5 s, 80 in 5 s. The cube makes most of them
        // faint and a few loud: a draw of 0.5 gives a gain of 0.4, one of 0.9 gives 2.3.
        for (int i = 0; i < seconds * 16; i++)
            fire.Add(Wave.Noise(0.02f, d).Band(d.Float(900, 4200), 1).Decay(0.012f, 0.0003f), d.Float() * (seconds - 0.05f), MathF.Pow(d.Float(), 3) * 3.2f);
        return fire;
    }

    /// <summary>
    /// The low-pass closes as the blast goes on, from 3670 hertz at the start to about 365 halfway
    /// and 94 at the end. Gain comes before Drive, so the drive works on the boosted noise. The
    /// debris starts 0.12 s late, behind the blow.
    /// </summary>
    public static Wave Explosion(float seconds, Dice d) =>
        Wave.Noise(seconds, d).Low(u => 3600 * MathF.Exp(-5 * u) + 70, 0.6f).Decay(seconds * 0.8f, 0.002f).Gain(4).Drive(1.8f)
            .Add(Thud(0.9f, d, 46), 0, 1.5f).Add(Grains(seconds, d, 60, 120, 1600, 0.05f, 0.9f), 0.12f, 0.7f);

    /// <summary>Small bells that go up a friendly scale, or down.</summary>
    public static Wave Shimmer(float seconds, Dice d, float hertz, bool falling = false)
    {
        // Factors on the base pitch, lowest first: a five-note major scale that runs on past the
        // octave at 2. Falling relies on this order.
        float[] scale = [1, 1.125f, 1.25f, 1.5f, 1.6667f, 2, 2.25f, 2.5f];
        var all = new Wave(seconds);
        for (int i = 0; i < scale.Length; i++)
        {
            float pitch = hertz * scale[falling ? scale.Length - 1 - i : i];
            // Starts lie 0.055 of the length apart: 0.077 s for 1.4 s. The random delay of up to
            // 0.02 s can't swap two notes unless the whole is shorter than about 0.36 s. The last
            // bell ends near 0.89 of the length, so the wave has room for it.
            all.Add(Instruments.Bell(seconds * 0.5f, pitch, d), i * seconds * 0.055f + d.Float(0, 0.02f), d.Float(0.4f, 0.8f));
        }
        return all;
    }

    /// <summary>
    /// The gap between the two clicks is drawn anew, 25 to 40 ms, so latches differ in rhythm as
    /// well as in pitch.
    /// </summary>
    private static Wave Latch(Dice d) => Click(d, 2100).Add(Click(d, 2900), d.Float(0.025f, 0.04f), 0.7f);

    /// <summary>
    /// Three clicks at fixed times; the last is the lowest and loudest, like a bolt that drops
    /// home.
    /// </summary>
    private static Wave Lock(Dice d) => Click(d, 1700).Add(Click(d, 2300), 0.06f).Add(Click(d, 1300), 0.14f, 1.3f);

    /// <summary>
    /// Force scales the thud and the burst of noise but not the wood: 0.7 gives them gains of 0.77
    /// and 0.56.
    /// </summary>
    private static Wave Slam(Dice d, float force) =>
        Wood(0.36f, d, 0.9f).Add(Thud(0.26f, d, 82), 0, 1.1f * force).Add(Wave.Noise(0.12f, d).Low(900).Decay(0.1f), 0, 0.8f * force);

    /// <summary>
    /// The metal starts at 0.1 s, just before the 0.12 s sweep of the blades is over, so the two
    /// run into each other.
    /// </summary>
    private static Wave Scissors(Dice d) =>
        Whoosh(0.12f, d, u => 4200 + 2500 * u, 3, 0.8f).Add(Strike(0.18f, d, 1, new(3900, 0.1f, 1), new(6100, 0.08f, 0.8f)), 0.1f, 0.5f);

    /// <summary>
    /// The modes stand at 1, 2.12, 3.46, 5.6 and more times the lowest, not at whole multiples,
    /// which makes it clang rather than sing a note. The longest rings for 0.9 s, the shortest
    /// length in use.
    /// </summary>
    private static Wave Anvil(float seconds, Dice d) =>
        Strike(seconds, d, 1, new(690, 0.5f, 0.4f), new(1460, 0.9f, 0.7f), new(2390, 0.8f, 1), new(3870, 0.6f, 0.8f), new(5290, 0.4f, 0.5f),
            new(7600, 0.2f, 0.3f));
}
