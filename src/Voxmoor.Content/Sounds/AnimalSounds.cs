/*
 * Registers the sounds of animals in the SoundBook that AllSounds.Book passes to Add. Each entry
 * pairs a name with a function that builds a wave from a Dice. Most cries come from a Voice that
 * says a few letters along a curve, while breath, wings, peeps and buzzing are built from noise
 * and tones. The curves take u from 0 at the start of a sound to 1 at its end. Chewing, cloth,
 * hooves and clicks are borrowed from the other sound classes, so changes there are heard here
 * too.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.Creatures;
using static Voxmoor.Content.Sounds.Matter;

namespace Voxmoor.Content.Sounds;

/// <summary>Animals of farm and forest.</summary>
public static class AnimalSounds
{
    /// <summary>
    /// One voice serves several cries of an animal, so a change here alters them together. Cries
    /// that need another timbre copy the voice using with and replace only some values, which
    /// leaves the shared one as it is.
    /// </summary>
    private static readonly Voice Cow = new(108, 0.72f, 0.16f, 0.06f);
    private static readonly Voice Calf = new(205, 0.95f, 0.12f, 0.08f);
    private static readonly Voice Pig = new(118, 1.02f, 0.65f, 0.3f);
    private static readonly Voice Sheep = new(265, 1.12f, 0.14f, 0.12f, 8.5f, 0.6f);
    private static readonly Voice Lamb = new(470, 1.4f, 0.08f, 0.1f, 9.5f, 0.5f);
    private static readonly Voice Goat = new(225, 1.05f, 0.22f, 0.14f, 12, 0.75f);
    /// <summary>
    /// Only the grown chicken speaks with this voice; the chicks use Peep.
    /// </summary>
    private static readonly Voice Hen = new(480, 1.75f, 0.12f, 0.14f);
    private static readonly Voice Ostrich = new(88, 0.85f, 0.12f, 0.15f);
    private static readonly Voice Horse = new(520, 0.9f, 0.22f, 0.2f, 13, 0.6f);
    private static readonly Voice Camel = new(84, 0.7f, 0.7f, 0.2f, 16, 0.4f);
    /// <summary>
    /// The Ocelot sounds use this voice.
    /// </summary>
    private static readonly Voice Cat = new(560, 1.6f, 0.05f, 0.08f);
    /// <summary>
    /// The Wolf sounds use this voice. Hurt, attack and death replace its Pitch, so changing it
    /// here moves only the bark.
    /// </summary>
    private static readonly Voice Dog = new(205, 1.1f, 0.35f, 0.15f);
    private static readonly Voice Fox = new(620, 1.55f, 0.3f, 0.2f);
    private static readonly Voice Panda = new(170, 0.95f, 0.3f, 0.2f, 11, 0.35f);
    private static readonly Voice Rabbit = new(1150, 2.1f, 0.08f, 0.25f);

    /// <summary>
    /// In Together each entry gives the start in seconds, the strength and the wave; Wave.Add takes
    /// the wave first, then start and strength.
    /// </summary>
    public static void Add(SoundBook book)
    {
        // The idle curve rises from 0.86 to 1.16 a little past the middle and sinks to about 0.96,
        // the arch of a calm moo. Fright starts high at 1.3, and death falls from 1.2 to 0.7. Many
        // animals below follow this pattern: an arch or gentle slope at rest, a high start when
        // hurt, the longest fall at death.
        book.Add("Cow/Idle/CowIdle1", d => Cow.Say(1.35f, "muom", d, u => 0.86f + 0.3f * MathF.Sin(u * 2.8f), 0.4f))
            .Add("Cow/Scared/CowScared", d => Cow.Say(0.5f, "uam", d, u => 1.3f - 0.25f * u))
            .Add("Cow/Die/CowDie", d => Cow.Say(1, "oaum", d, u => 1.2f - 0.5f * u, 0.15f))
            .Add("Calf/Scared/CalfScared", d => Calf.Say(0.45f, "uem", d, u => 1.2f - 0.2f * u))
            .Add("Calf/Die/CalfDie1", d => Calf.Say(0.7f, "eaum", d, u => 1.2f - 0.45f * u, 0.15f));

        // Two grunts with a gap of 0.04 seconds lie over a faint breath of noise. The squeals need
        // a far higher Pitch than the grunts, so they use changed copies of the voice.
        book.Add("Pig/Idle/PigIdle1",
            d => Together(
                (0, 1, Pig.Say(0.2f, "ro", d, u => 1.1f - 0.3f * u)),
                (0.24f, 0.8f, Pig.Say(0.16f, "re", d)),
                (0, 0.3f, Wave.Noise(0.35f, d).Band(900, 2).Swell())))
            .Add("Pig/Scared/PigScared", d => (Pig with { Pitch = 420, Rough = 0.35f }).Say(0.5f, "eie", d, u => 0.9f + 0.4f * MathF.Sin(u * 3)))
            .Add("Pig/Die/PigDie", d => (Pig with { Pitch = 460, Rough = 0.45f }).Say(0.8f, "iear", d, u => 1.2f - 0.7f * u, 0.12f));

        // Sheep, lamb and goat share nearly the same letters and curves, so it is mainly the
        // numbers of their voices that tell them apart.
        book.Add("Sheep/Idle/SheepIdle1", d => Sheep.Say(0.85f, "mea", d, u => 1.05f - 0.12f * u, 0.2f))
            .Add("Sheep/Scared/SheepScared", d => Sheep.Say(0.5f, "ea", d, u => 1.25f - 0.2f * u, 0.15f))
            .Add("Sheep/Die/SheepDie", d => Sheep.Say(0.95f, "eaom", d, u => 1.15f - 0.45f * u, 0.12f))
            .Add("Lamb/Scared/LambScared", d => Lamb.Say(0.45f, "mea", d, u => 1.1f - 0.1f * u))
            .Add("Lamb/Die/LambDie", d => Lamb.Say(0.7f, "eaom", d, u => 1.15f - 0.4f * u, 0.12f))
            .Add("Goat/Idle/GoatIdle", d => Goat.Say(0.75f, "mea", d, u => 1.08f - 0.15f * u, 0.2f))
            .Add("Goat/Scared/GoatScared", d => Goat.Say(0.55f, "eae", d, u => 1.35f - 0.25f * u, 0.15f))
            .Add("Goat/Die/GoatDie", d => Goat.Say(0.95f, "eaom", d, u => 1.25f - 0.55f * u, 0.12f));

        // Two short clucks at 0 and 0.16 seconds lead to a longer one at 0.33, whose curve climbs
        // from 0.95 to 1.45 and drops back to about 1.2. The chick peeps upwards when scared, and
        // at death glides down to 2100 from a random start.
        book.Add("Chicken/Idle/ChickenIdle",
            d => Together(
                (0, 0.7f, Hen.Say(0.09f, "o", d)),
                (0.16f, 0.7f, Hen.Say(0.09f, "o", d)),
                (0.33f, 1, Hen.Say(0.24f, "oae", d, u => 0.95f + 0.5f * MathF.Sin(u * 2.6f)))))
            .Add("Chicken/Scared/ChickenScared", d => Hen.Say(0.3f, "ae", d, u => 1.6f - 0.5f * u, 0.1f).Add(Wings(0.35f, d, 16), 0.02f, 0.25f))
            .Add("Chicken/Die/ChickenDie", 3, d => Hen.Say(0.5f, "aeo", d, u => 1.5f - 0.9f * u, 0.1f).Add(Wings(0.4f, d, 14), 0.05f, 0.25f))
            .Add("Chick/Scared/ChickScared", d => Together((0, 1, Peep(0.08f, 3100, 4300)), (0.11f, 1, Peep(0.08f, 3300, 4500))), 0.12f)
            .Add("Chick/Die/ChickDie", 3, d => Peep(0.3f, d.Float(3900, 4500), 2100), 0.12f)
            .Add("Ostrich/Idle/OstrichIdle", d => Together((0, 1, Ostrich.Say(0.35f, "uou", d)), (0.42f, 1, Ostrich.Say(0.6f, "uou", d, u => 1.1f - 0.2f * u))))
            .Add("Ostrich/Scared/OstrichScared", d => (Ostrich with { Pitch = 210, Rough = 0.5f, Breath = 0.3f }).Say(0.4f, "ear", d, u => 1.2f - 0.3f * u))
            .Add("Ostrich/Die/OstrichDie", d => (Ostrich with { Pitch = 190, Rough = 0.5f }).Say(0.9f, "aou", d, u => 1.25f - 0.8f * u, 0.12f));

        // The dice choose between snort and whinny each time the idle function runs. At death the
        // snort starts at 0.8 seconds, while the whinny of 1.1 seconds is still sounding, so the
        // two run into each other. The equipment sounds layer cloth with leather or metal, each
        // starting slightly later than the one before.
        book.Add("Horse/Idle/HorseIdle", 2, d => d.Chance(0.5f) ? Snort(0.6f, d) : Whinny(d, 1.3f))
            .Add("Horse/Hurt/HorseHurt", d => Horse.Say(0.5f, "iea", d, u => 1.3f - 0.4f * u, 0.12f))
            .Add("Horse/Die/HorseDie", d => Whinny(d, 1.1f).Add(Snort(0.7f, d), 0.8f, 0.8f))
            .Add("Horse/Jump/HorseJump", d => Snort(0.3f, d).Add(StepSounds.Hoof(d, 0.3f, 300), 0.05f))
            .Add("Horse/Eat/HorseEat", 2, d => PlayerSounds.Chew(d, 3), 0.14f)
            .Add("Foal/Eat/FoalEat1", d => PlayerSounds.Chew(d, 2), 0.12f)
            .Add("Horse/SaddleEquips/HorseSaddleEquips1",
                d => StepSounds.Cloth(0.4f, d, 0.8f).Add(Creak(0.4f, d, 35, 70, 480), 0.05f, 0.5f).Add(BlockSounds.Click(d, 2300), 0.3f, 0.4f), 0.15f)
            .Add("Horse/ArmorEquips/HorseArmorEquips1",
                d => Together(
                    (0, 1, StepSounds.Cloth(0.3f, d, 0.6f)),
                    (0.04f, 0.8f, Rattle(0.5f, d, 14, 2100)),
                    (0.1f, 0.4f, Strike(0.5f, d, 1, new(1800, 0.3f, 1), new(2900, 0.25f, 0.8f)))),
                0.16f);

        // The idle curve stays between 0.95 and 1.15, which keeps the long groan flat; hurt and
        // death begin at 1.5 and 1.4.
        book.Add("Camel/Idle/CamelIdle", d => Camel.Say(1.3f, "mrom", d, u => 0.95f + 0.2f * MathF.Sin(u * 3), 0.4f))
            .Add("Camel/Hurt/CamelHurt", d => Camel.Say(0.6f, "rar", d, u => 1.5f - 0.3f * u, 0.2f))
            .Add("Camel/Die/CamelDie", d => Camel.Say(1.2f, "raom", d, u => 1.4f - 0.7f * u, 0.12f))
            .Add("Camel/Eat/CamelEat", d => PlayerSounds.Chew(d, 3), 0.14f);

        // The idle miaow arches from about 1.0 up to 1.4 and back. The wolf's growl is the
        // opposite of its yelps: Pitch drops to 92, Rough rises to 0.85 and the curve climbs from
        // 0.9 to 1.2, where the yelps fall.
        book.Add("Ocelot/Idle/OcelotIdle", d => Cat.Say(0.65f, "miau", d, u => 0.85f + 0.55f * MathF.Sin(u * 2.5f + 0.3f), 0.4f))
            .Add("Ocelot/Hurt/OcelotHurt",
                d => (Cat with { Rough = 0.3f }).Say(0.35f, "ia", d, u => 1.5f - 0.4f * u, 0.12f).Add(Hiss(0.4f, d, 4600), 0.05f, 0.3f))
            .Add("Ocelot/Die/OcelotDie", d => (Cat with { Rough = 0.2f }).Say(0.8f, "iaou", d, u => 1.45f - 0.9f * u, 0.12f))
            .Add("Wolf/Idle/WolfIdle", d => Together((0, 1, Bark(d)), (0.3f, 0.85f, Bark(d))))
            .Add("Wolf/Hurt/WolfHurt", d => (Dog with { Pitch = 640, Rough = 0.05f }).Say(0.3f, "ie", d, u => 1.25f - 0.5f * u, 0.15f))
            .Add("Wolf/Attack/WolfAttack", d => (Dog with { Pitch = 92, Rough = 0.85f, Breath = 0.3f }).Say(0.7f, "rar", d, u => 0.9f + 0.3f * u, 0.6f))
            .Add("Wolf/Die/WolfDie", d => (Dog with { Pitch = 560, Rough = 0.08f }).Say(0.9f, "ieu", d, u => 1.3f - 0.8f * u, 0.1f))
            .Add("Fox/Idle/FoxIdle",
                d => Together((0, 0.8f, Fox.Say(0.13f, "ae", d)), (0.22f, 1, Fox.Say(0.14f, "ae", d)), (0.44f, 0.9f, Fox.Say(0.16f, "ae", d))), 0.16f)
            .Add("Fox/Hurt/FoxHurt", d => Fox.Say(0.28f, "iea", d, u => 1.5f - 0.5f * u, 0.12f))
            .Add("Fox/Attack/FoxAttack", d => (Fox with { Pitch = 240, Rough = 0.7f }).Say(0.35f, "re", d).Add(BlockSounds.Click(d, 1200), 0.2f, 0.5f))
            .Add("Fox/Die/FoxDie", d => Fox.Say(0.75f, "ieao", d, u => 1.5f - 1.05f * u, 0.1f))
            .Add("Fox/Eats/FoxEats", d => PlayerSounds.Chew(d, 2), 0.13f)
            .Add("Fox/Spits/FoxSpits", d => Hiss(0.16f, d, 2600).Add(Bubbles(0.1f, d, 3, 500, 1200), 0, 0.5f), 0.13f)
            .Add("Fox/Sleep/FoxSleep", 3, d => Breathing(1.6f, d, 620), 0.06f);

        // The sneeze draws in with a curve rising from 1.2 to 2.0. The hiss bursts out at 0.28
        // seconds, just before the voice ends at 0.3, and is the stronger of the two.
        book.Add("Panda/Idle/PandaIdle", d => Panda.Say(0.75f, "mea", d, u => 1.1f - 0.1f * u))
            .Add("Panda/Hurt/PandaHurt", d => Panda.Say(0.4f, "ae", d, u => 1.6f - 0.4f * u, 0.12f))
            .Add("Panda/Attack/PandaAttack", 2, d => (Panda with { Pitch = 115, Rough = 0.7f }).Say(0.45f, "rao", d, u => 1.1f - 0.2f * u, 0.3f))
            .Add("Panda/Die/PandaDie", d => Panda.Say(1, "aeum", d, u => 1.5f - 0.85f * u, 0.1f))
            .Add("Panda/Eat/PandaEat", 3, d => PlayerSounds.Chew(d, 2).Add(StepSounds.Bamboo(0.2f, d, 0.5f), 0.02f, 0.5f), 0.14f)
            .Add("Panda/Sneeze/PandaSneeze", d => Panda.Say(0.3f, "ea", d, u => 1.2f + 0.8f * u, 0.9f).Add(Hiss(0.25f, d, 3600), 0.28f, 1.3f))
            .Add("Panda/Whimper/PandaWhimper", d => (Panda with { Pitch = 430, Rough = 0.03f }).Say(0.7f, "miu", d, u => 1.2f - 0.35f * u), 0.13f)
            .Add("Rabbit/Idle/RabbitIdle",
                d => Together((0, 0.7f, Hiss(0.05f, d, 2600)), (0.09f, 1, Hiss(0.05f, d, 2800)), (0.19f, 0.6f, Rabbit.Say(0.07f, "i", d))), 0.08f)
            .Add("Rabbit/Hurt/RabbitHurt", d => Rabbit.Say(0.2f, "ie", d, u => 1.3f - 0.3f * u, 0.12f), 0.15f)
            .Add("Rabbit/Die/RabbitDie", d => Rabbit.Say(0.5f, "iea", d, u => 1.45f - 0.75f * u, 0.1f), 0.16f);

        // The third peep starts at a random moment from 0.14 seconds on, after the second has
        // ended at 0.11, so the rhythm varies but the peeps do not overlap.
        book.Add("Bat/Idle/BatIdle", 3,
            d => Together((0, 0.8f, Peep(0.035f, 6800, 5200)), (0.07f, 1, Peep(0.04f, 7400, 5600)), (d.Float(0.14f, 0.2f), 0.9f, Peep(0.05f, 7000, 4900))),
            0.08f)
            .Add("Bat/Hurt/BatHurt", 3, d => Peep(0.14f, d.Float(6200, 7200), 3900).Add(Wings(0.2f, d, 22), 0, 0.5f), 0.12f)
            .Add("Bat/Die/BatDie", d => Peep(0.4f, 6800, 2100).Add(Wings(0.4f, d, 18), 0, 0.5f), 0.13f)
            .Add("Bat/TakesOff/BatTakesOff", d => Wings(0.7f, d, 17, 900), 0.12f);

        // The angry buzz is a loop, so it is made Seamless and has no Swell, whose fading would be
        // heard in each round. In the death sound the sine of u * u switches between full and 0.15
        // strength about 25 times, ever faster, while 1 - u fades it to silence. Entering the hive
        // lowers the filter from 4200 to 700, which muffles the bee as it fades.
        book.Add("Bee/BeeIdle", d => Buzz(1.1f, d, 205).Swell(0.4f, 1), 0.1f)
            .AddLoop("Bee/BeeAggressive", d => Buzz(1.9f, d, 285, 1).Seamless(0.3f), 0.14f)
            .Add("Bee/BeePollinate", d => Buzz(1.2f, d, 165, 0.6f).Swell(0.5f, 1), 0.09f)
            .Add("Bee/BeeDeath", d => Buzz(0.6f, d, 250, 1).Each((x, u) => x * (1 - u) * (MathF.Sin(u * u * 160) > -0.3f ? 1 : 0.15f)), 0.14f)
            .Add("Bee/BeehiveEnter", 2, d => Buzz(0.45f, d, 230).Each((x, u) => x * (1 - u)).Low(u => 4200 - 3500 * u), 0.1f);
    }

    /// <summary>
    /// The voice falls quickly from 1.25 to 0.7, and a burst of noise lasting 0.06 seconds at half
    /// strength gives the bark its hard start.
    /// </summary>
    private static Wave Bark(Dice d) =>
        Dog.Say(0.17f, "ao", d, u => 1.25f - 0.55f * u, 0.15f).Add(Wave.Noise(0.06f, d).Band(1100, 1).Decay(0.06f, 0.004f), 0, 0.5f);

    /// <summary>
    /// The sine lifts the curve from about 1.25 to 1.33 in the first quarter; then the square term
    /// takes over and pulls it down to about 0.57. The shape stretches with the length.
    /// </summary>
    private static Wave Whinny(Dice d, float seconds) =>
        Horse.Say(seconds, "ieear", d, u => 1.05f + 0.35f * MathF.Sin(u * 2.2f + 0.6f) - 0.6f * u * u, 0.25f);

    /// <summary>
    /// The sine makes the lips flutter by moving the strength between 0.1 and 1. Since u * seconds
    /// is the time passed, the flutter stays near 175 / 6.28 = 28 beats a second for short and long
    /// snorts alike.
    /// </summary>
    private static Wave Snort(float seconds, Dice d) =>
        Wave.Noise(seconds, d).Band(u => 1000 - 450 * u, 0.8f).Swell(0.15f, 1.2f).Each((x, u) => x * (0.55f + 0.45f * MathF.Sin(u * seconds * 175)));

    /// <summary>
    /// Two breaths, the first 1.3 times as high as the second. For 1.6 seconds the first lasts
    /// 0.67, and the second runs from 0.8 to 1.52, which leaves a short pause between them and
    /// another at the end.
    /// </summary>
    private static Wave Breathing(float seconds, Dice d, float hertz) =>
        Wave.Noise(seconds * 0.42f, d)
            .Band(hertz * 1.3f, 2)
            .Swell(0.5f, 1)
            .Add(Wave.Noise(seconds * 0.45f, d).Band(hertz, 2).Swell(0.3f, 1), seconds * 0.5f, 0.8f);
}
