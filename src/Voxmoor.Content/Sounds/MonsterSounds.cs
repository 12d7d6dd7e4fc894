/*
 * Registers recipes for monster, boat and arrow sounds; no samples are made while Add runs. Each
 * recipe is a lambda that SoundBook.Render calls later, with dice seeded from the sound's path. It
 * starts from one wave, made by a shared Voice or by helpers such as Hiss, Rattle and Squelch, and
 * layers others over it at a start time and gain. Order inside a recipe matters: an effect in the
 * chain works on what has been added so far, and the dice are drawn from left to right, so moving
 * a step changes the result. Cackle and Backwards shape the witch's laugh and the enderman's idle
 * call.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.Creatures;
using static Voxmoor.Content.Sounds.Matter;

namespace Voxmoor.Content.Sounds;

/// <summary>What comes at night and from below, and boats and arrows.</summary>
public static class MonsterSounds
{
    /// <summary>
    /// The voices are shared by several recipes each, so that one monster keeps its character
    /// whether it idles, attacks or dies. Changing a number here changes every sound spoken with
    /// that voice.
    /// </summary>
    private static readonly Voice Zombie = new(82, 0.9f, 0.7f, 0.35f);
    /// <summary>
    /// Cackle speaks with copies of this voice at other pitches; the remaining witch sounds use it
    /// as it stands.
    /// </summary>
    private static readonly Voice Witch = new(290, 1.25f, 0.35f, 0.15f);
    /// <summary>
    /// The scream, the hit and the stare replace Pitch through "with", which makes a copy, so this
    /// voice stays as it is for the idle and dying sounds.
    /// </summary>
    private static readonly Voice Enderman = new(70, 0.62f, 0.5f, 0.4f, 21, 0.4f);
    private static readonly Voice Ghast = new(520, 0.85f, 0.12f, 0.25f, 5, 0.35f);
    private static readonly Voice Evoker = new(128, 0.95f, 0.25f, 0.12f);
    private static readonly Voice Vindicator = new(104, 0.9f, 0.45f, 0.12f);
    private static readonly Voice Vex = new(760, 1.7f, 0.3f, 0.3f, 24, 0.4f);
    private static readonly Voice Phantom = new(430, 1, 0.45f, 0.45f, 9, 0.3f);
    /// <summary>
    /// Speaks for the bee queen as well as the iron golem. The queen's recipes pass it curves that
    /// start at 2 or higher, so a change made for the golem must be heard on her too.
    /// </summary>
    private static readonly Voice Golem = new(48, 0.5f, 0.4f, 0.1f);
    private static readonly Voice Stranger = new(190, 1, 0.3f, 0.2f, 6, 0.3f);

    /// <summary>
    /// Where a count is given, the book appends 1, 2 and so on to the path and registers the same
    /// lambda for each. The takes differ because each full path seeds its own dice, so a recipe
    /// that drew nothing from them would give equal takes. Renaming a path therefore also changes
    /// how it sounds. A recipe without a loudness gets the book's 0.2.
    /// </summary>
    public static void Add(SoundBook book)
    {
        // In these recipes u runs from 0 to 1 over the length of the sound. The zombie's idle
        // curve starts at 0.9, peaks at 1.15 near u = 0.6 and ends at about 1.03; hurt and death
        // fall, attack rises. The creeper's hiss is multiplied by 0.25 at its start and 1.25 at
        // its end, five times as much, so it swells up to the last moment. The fire joins after
        // that Each and keeps a swell of its own.
        book.Add("Zombie/Idle/ZombieIdle", d => Zombie.Say(1.3f, "uoar", d, u => 0.9f + 0.25f * MathF.Sin(u * 2.6f), 0.4f))
            .Add("Zombie/Hurt/ZombieHurt", 2, d => Zombie.Say(0.4f, "ar", d, u => 1.5f - 0.4f * u, 0.12f))
            .Add("Zombie/Attack/ZombieAttack", 2, d => Zombie.Say(0.6f, "rao", d, u => 1.1f + 0.3f * u, 0.5f))
            .Add("Zombie/Die/ZombieDie", d => Zombie.Say(1.3f, "aorm", d, u => 1.4f - 0.8f * u, 0.1f).Add(StepSounds.Cloth(0.3f, d, 1), 1, 0.7f))
            .Add("Creeper/Hisses", d => Hiss(1.4f, d, 4300).Each((x, u) => x * (0.25f + u)).Add(BlockSounds.Fire(1.4f, d).Swell(0.8f), 0, 0.3f), 0.16f);

        // Fades come before the layers they must not touch. The dying skeleton's rattle sinks to
        // 0.3 of its strength, but the wood added afterwards keeps its full knock; the dying
        // spider's hiss goes to nothing while its rattle and squelch carry on. Together takes its
        // parts as start, gain and wave, and the waves are built in the order listed before it
        // runs, so reordering the scorpion's parts changes which dice each one gets.
        book.Add("Skeleton/Idle/SkeletonIdle", d => Rattle(0.75f, d, 16, 1250), 0.14f)
            .Add("Skeleton/Hurt/SkeletonHurt", 2, d => Rattle(0.35f, d, 34, 1500).Add(StepSounds.Wood(0.2f, d, 1), 0, 0.5f), 0.16f)
            .Add("Skeleton/Die/SkeletonDie", d => Rattle(1, d, 30, 1150).Each((x, u) => x * (1 - u * 0.7f)).Add(StepSounds.Wood(0.3f, d, 0.8f), 0, 0.4f), 0.17f)
            .Add("Spider/Idle/SpiderIdle", d => Hiss(0.8f, d, 3100, 0.7f).Add(Rattle(0.5f, d, 26, 2600), 0.1f, 0.35f), 0.13f)
            .Add("Spider/Hurt/SpiderHurt", 4, d => Hiss(0.35f, d, 3900, 0.5f).Add(Peep(0.2f, 2500, 1700), 0, 0.25f).Add(Squelch(0.2f, d, 0.7f), 0, 0.4f))
            .Add("Spider/Attack/SpiderAttack", 2, d => Hiss(0.4f, d, 3300, 0.8f).Add(BlockSounds.Click(d, 1500), 0.24f).Add(BlockSounds.Click(d, 1100), 0.29f))
            .Add("Spider/Die/SpiderDie",
                d => Hiss(0.9f, d, 3300, 0.6f).Each((x, u) => x * (1 - u)).Add(Rattle(0.9f, d, 18, 2200), 0.05f, 0.5f).Add(Squelch(0.4f, d), 0.3f, 0.5f))
            .Add("Scorpion/Idle/ScorpionIdle", d => Rattle(0.7f, d, 38, 3100).Add(Hiss(0.5f, d, 5200), 0.1f, 0.25f), 0.12f)
            .Add("Scorpion/Hurt/ScorpionHurt", d => Hiss(0.3f, d, 5600, 0.4f).Add(BlockSounds.Click(d, 1900), 0, 0.7f), 0.15f)
            .Add("Scorpion/Attack/ScorpionAttack",
                d => Together(
                    (0, 1, BlockSounds.Click(d, 1300)),
                    (0.09f, 1, BlockSounds.Click(d, 1500)),
                    (0.1f, 0.9f, Whoosh(0.2f, d, u => 900 + 2600 * u, 2))),
                0.16f)
            .Add("Scorpion/Die/ScorpionDie", d => Hiss(0.8f, d, 4800, 0.3f).Each((x, u) => x * (1 - u)).Add(Rattle(0.8f, d, 22, 2700), 0, 0.6f))
            .Add("Silverfish/Idle/SilverfishIdle", d => Rattle(0.45f, d, 60, 4200).Add(Peep(0.1f, 3900, 4700), 0.1f, 0.2f), 0.09f)
            .Add("Silverfish/Hurt/SilverfishHurt", d => Peep(0.12f, 4800, 3300).Add(Rattle(0.2f, d, 60, 4400), 0, 0.7f), 0.12f)
            .Add("Silverfish/Attack/SilverfishAttack", d => Rattle(0.25f, d, 75, 3600).Add(BlockSounds.Click(d, 2400), 0.1f), 0.12f)
            .Add("Silverfish/Die/SilverfishDie", d => Peep(0.35f, 4500, 1900).Add(Rattle(0.4f, d, 40, 3800), 0, 0.7f), 0.13f);

        // The blaze's idle whoosh follows 260 + 240 * sin(9u), which swings between 20 and 500.
        // The swing has to stay smaller than the base, or the value would drop below zero. Its
        // hurt and die paths carry their 1 in the text because they are added without a count;
        // giving them one would append a second digit, as in BlazeDie11.
        book.Add("Slime/Idle/SlimeIdle", d => Squelch(0.4f, d), 0.13f)
            .Add("Slime/Hurt/SlimeHurt", d => Squelch(0.3f, d, 0.75f))
            .Add("Slime/Attack/SlimeAttack", 2, d => Squelch(0.4f, d, 0.9f).Add(Thud(0.2f, d, 100), 0, 0.6f))
            .Add("Slime/Die/SlimeDie", d => Squelch(0.7f, d, 1.1f).Add(Bubbles(0.7f, d, 18, 200, 900), 0.1f))
            .Add("MagmaCube/Idle/MagmaCubeIdle", 2, d => Squelch(0.5f, d, 1.5f).Add(BlockSounds.Fire(0.5f, d), 0, 0.4f), 0.15f)
            .Add("MagmaCube/Hurt/MagmaCubeHurt", d => Squelch(0.35f, d, 1.2f).Add(Hiss(0.3f, d, 3600), 0, 0.3f))
            .Add("MagmaCube/Attack/MagmaCubeAttack", 2, d => Squelch(0.45f, d, 1.6f).Add(Thud(0.35f, d, 58), 0))
            .Add("MagmaCube/Die/MagmaCubeDie", d => Squelch(0.9f, d, 1.5f).Add(BlockSounds.Fire(0.9f, d), 0, 0.6f).Add(Hiss(0.7f, d, 3000), 0.1f, 0.3f))
            .Add("Blaze/Idle/BlazeIdle", 3, d => BlockSounds.Fire(1.2f, d).Add(Whoosh(1.2f, d, u => 260 + 240 * MathF.Sin(u * 9), 1.5f), 0, 0.8f), 0.14f)
            .Add("Blaze/Hurt/BlazeHurt1", d => Strike(0.4f, d, 1, new(880, 0.2f, 1), new(1710, 0.16f, 0.8f)).Add(BlockSounds.Fire(0.4f, d), 0, 0.6f))
            .Add("Blaze/Attack/BlazeAttack", 3, d => Whoosh(0.7f, d, u => 380 + 1600 * u, 1, 0.3f).Add(BlockSounds.Fire(0.7f, d), 0, 0.8f))
            .Add("Blaze/Die/BlazeDie1",
                d => Whoosh(1.2f, d, u => 1300 - 1000 * u, 1, 0.15f).Add(BlockSounds.Fire(1.2f, d), 0, 0.8f).Add(Hiss(0.9f, d, 3400), 0.2f, 0.35f));

        // Backwards comes before Room, so only the enderman's voice is reversed and whatever Room
        // adds still runs forwards. In the stare, Drive acts on the tone alone, since the voice
        // joins later; that tone climbs from 62 to 88 and its volume from 0 to 1, so it creeps in
        // from silence. The dying witch starts her last cry at 0.4 s, over the end of a third
        // laugh that lasts from 0.32 to 0.47 s. Her drinking shares PlayerSounds.Gulps with the
        // player, so changing that helper changes both.
        book.Add("Witch/Idle/WitchIdle1", d => Cackle(d, 4))
            .Add("Witch/Ambient/WitchAmbient", d => Witch.Say(0.9f, "moem", d, u => 0.8f + 0.35f * MathF.Sin(u * 7)))
            .Add("Witch/Hurt/WitchHurt", d => Witch.Say(0.3f, "ae", d, u => 1.5f - 0.4f * u, 0.12f))
            .Add("Witch/Death/WitchDeath", d => Cackle(d, 3).Add(Witch.Say(0.9f, "eaou", d, u => 1.5f - 1.05f * u, 0.1f), 0.4f))
            .Add("Witch/Drink/WitchDrink", 2, d => PlayerSounds.Gulps(d, 3), 0.14f)
            .Add("Witch/Throw/WitchThrow", 2, d => Witch.Say(0.2f, "ea", d).Add(Whoosh(0.35f, d, u => 600 + 1500 * u, 1.8f), 0.05f), 0.15f)
            .Add("Enderman/Idle/EndermanIdle", 4, d => Backwards(Enderman.Say(d.Float(0.7f, 1.1f), d.Of("oau", "uoe", "aou"), d)).Room(0.9f, 0.4f), 0.15f)
            .Add("Enderman/Scream/EndermanScream", 4,
                d => (Enderman with { Pitch = d.Float(240, 330), Rough = 0.8f }).Say(0.9f, "aea", d, u => 0.9f + 0.4f * MathF.Sin(u * 3), 0.3f)
                    .Room(0.8f, 0.35f))
            .Add("Enderman/Hurt/EndermanHit", 4, d => (Enderman with { Pitch = 130 }).Say(0.35f, "ar", d, u => 1.4f - 0.4f * u, 0.12f).Room(0.4f, 0.3f))
            .Add("Enderman/Die/EndermanDie1", d => Enderman.Say(1.5f, "aoum", d, u => 2.2f - 1.6f * u, 0.1f).Room(1.2f, 0.45f))
            .Add("Enderman/Portal/EndermanPortal", 2,
                d => Whoosh(0.6f, d, u => 2900 - 2300 * u, 4, 0.2f).Add(Wave.Tone(0.5f, u => 900 - 700 * u, u => 1 - u), 0, 0.5f).Room(0.7f, 0.4f),
                0.16f)
            .Add("Enderman/Stare/Stare",
                d => Wave.Tone(2.2f, u => 62 + 26 * u, u => u)
                    .Drive(3)
                    .Add((Enderman with { Pitch = 150 }).Say(2.2f, "uaeu", d, u => 0.8f + 0.7f * u, 0.9f), 0, 0.8f)
                    .Room(0.9f, 0.4f))
            .Add("Ghast/Idle/GhastIdle", 5,
                d => Ghast.Say(d.Float(0.8f, 1.4f), d.Of("iau", "eiu", "uie"), d, u => 0.8f + 0.35f * MathF.Sin(u * 3)).Room(1.6f, 0.5f), 0.15f)
            .Add("Ghast/GhastHurt", d => Ghast.Say(0.5f, "iea", d, u => 1.4f - 0.4f * u, 0.12f).Room(1, 0.4f))
            .Add("Ghast/Die/GhastDie", d => Ghast.Say(1.6f, "ieaou", d, u => 1.4f - 0.95f * u, 0.1f).Room(1.5f, 0.45f))
            .Add("Ghast/Fireball/GhastFireball", 3,
                d => Whoosh(0.8f, d, u => 300 + 900 * MathF.Sin(u * 3), 0.9f, 0.2f).Add(BlockSounds.Fire(0.8f, d), 0, 0.9f).Add(Thud(0.3f, d, 62), 0, 0.8f));

        // A count of 1 is not the same as no count: the vindicator's and the vex's death become
        // VindicatorDeath1 and VexDeath1, and dropping the number would change both path and seed.
        // The evoker's cast draws one of three notes for each of its five takes, so at least two
        // takes share a note. The fangs' whoosh lasts 0.16 s, and the click and the wood start at
        // exactly 0.16 s, so that the bite lands as the rush ends; move these numbers together.
        book.Add("Evoker/Idle/EvokerIdle", 2, d => Evoker.Say(0.7f, "mom", d, u => 1 + 0.1f * MathF.Sin(u * 9)))
            .Add("Evoker/Hurt/EvokerHurt", 4, d => Evoker.Say(0.28f, "ao", d, u => 1.4f - 0.4f * u, 0.12f))
            .Add("Evoker/Attack/EvokerAttack", 3, d => Evoker.Say(0.5f, "aeo", d, u => 1.2f + 0.2f * u))
            .Add("Evoker/Cast/EvokerCast", 5,
                d => BlockSounds.Shimmer(1.3f, d, d.Of(392f, 440f, 466.2f)).Add(Evoker.Say(1.1f, "omom", d, _ => 1), 0, 0.7f).Room(1.2f, 0.45f),
                0.17f)
            .Add("Evoker/Death/EvokerDeath", 2, d => Evoker.Say(1, "aoum", d, u => 1.4f - 0.7f * u, 0.1f))
            .Add("EvokerFangs/EvokerFangs", 6,
                d => Grains(0.2f, d, 14, 300, 1800, 0.02f)
                    .Add(Whoosh(0.16f, d, u => 500 + 1500 * u, 1.5f), 0, 0.6f)
                    .Add(BlockSounds.Click(d, 750), 0.16f, 2)
                    .Add(StepSounds.Wood(0.25f, d, 1), 0.16f, 0.8f))
            .Add("Vindicator/Idle/VindicatorIdle", 3, d => Vindicator.Say(d.Float(0.4f, 0.8f), d.Of("mrm", "rom", "mom"), d))
            .Add("Vindicator/Hurt/VindicatorHit", 4, d => Vindicator.Say(0.27f, "ar", d, u => 1.4f - 0.4f * u, 0.12f))
            .Add("Vindicator/Attack/VindicatorAttack", 2,
                d => Vindicator.Say(0.45f, "rao", d, u => 1.2f + 0.2f * u).Add(Whoosh(0.3f, d, u => 600 + 1700 * u, 1.6f), 0.1f, 0.6f))
            .Add("Vindicator/Death/VindicatorDeath", 1, d => Vindicator.Say(1, "aorm", d, u => 1.4f - 0.75f * u, 0.1f))
            .Add("Vex/Idle/VexIdle", 2, d => Vex.Say(0.5f, "iei", d, u => 1 + 0.2f * MathF.Sin(u * 11)).Room(0.6f, 0.35f), 0.12f)
            .Add("Vex/Charge/VexCharge",
                d => Vex.Say(0.7f, "eia", d, u => 0.9f + 0.7f * u, 0.7f).Add(Whoosh(0.6f, d, u => 900 + 2600 * u, 2.5f, 0.7f), 0.1f, 0.6f), 0.16f)
            .Add("Vex/Hurt/VexHit", 2, d => Vex.Say(0.2f, "ie", d, u => 1.4f - 0.4f * u, 0.12f), 0.16f)
            .Add("Vex/Death/VexDeath", 1, d => Vex.Say(0.7f, "ieau", d, u => 1.4f - 1 * u, 0.1f).Room(0.7f, 0.4f), 0.16f)
            .Add("Phantom/Idle/PhantomIdle", 2,
                d => Phantom.Say(1.1f, "aeu", d, u => 1.1f - 0.25f * u).Add(Wings(0.9f, d, 4, 320), 0, 0.7f).Room(1.1f, 0.4f), 0.14f)
            .Add("Phantom/Attack/PhantomAttack", 2,
                d => Phantom.Say(0.7f, "ea", d, u => 1 + 0.6f * u, 0.5f).Add(Whoosh(0.6f, d, u => 500 + 1500 * u, 1.5f), 0, 0.8f))
            .Add("Phantom/Hurt/PhantomHurt", d => Phantom.Say(0.35f, "ae", d, u => 1.5f - 0.5f * u, 0.12f))
            .Add("Phantom/Die/PhantomDie", d => Phantom.Say(1.2f, "eaou", d, u => 1.5f - 1.05f * u, 0.1f).Room(1, 0.4f));

        // The attack swings for 0.3 s, but thud and metal already strike at 0.2 s, inside the tail
        // of the whoosh. The death is a collapse in stages: one strike at once, a second at 0.25
        // s, then thud and debris together at 0.5 s.
        book.Add("IronGolem/Idle/IronGolemIdle", d => Creak(0.8f, d, 14, 28, 260).Add(Golem.Say(0.8f, "omo", d), 0, 0.4f), 0.13f)
            .Add("IronGolem/Hurt/IronGolemHurt", 2,
                d => Strike(0.7f, d, 1, new(310, 0.4f, 1), new(770, 0.35f, 0.9f), new(1290, 0.25f, 0.7f), new(2300, 0.12f, 0.4f)))
            .Add("IronGolem/Attack/IronGolemAttack",
                d => Whoosh(0.3f, d, u => 200 + 700 * u, 1).Add(Thud(0.4f, d, 55), 0.2f, 1.6f)
                    .Add(Strike(0.5f, d, 0.8f, new(260, 0.3f, 1), new(640, 0.2f, 0.7f)), 0.2f))
            .Add("IronGolem/Die/IronGolemDie",
                d => Together(
                    (0, 1, Strike(1, d, 1, new(240, 0.6f, 1), new(590, 0.5f, 0.8f), new(1130, 0.4f, 0.6f))),
                    (0.25f, 0.9f, Strike(0.9f, d, 1, new(310, 0.5f, 1), new(830, 0.4f, 0.8f))),
                    (0.5f, 1, Thud(0.6f, d, 46)),
                    (0.5f, 0.8f, Grains(0.8f, d, 40, 300, 2800, 0.03f))))
            .Add("Unknown/Idle/UnknownIdle", d => Stranger.Say(0.6f, "moe", d))
            .Add("Unknown/Scared/UnknownScared", d => Stranger.Say(0.35f, "ea", d, u => 1.4f - 0.3f * u, 0.12f))
            .Add("Unknown/Die/UnknownDie", d => Stranger.Say(0.8f, "aeou", d, u => 1.4f - 0.8f * u, 0.1f));

        // Each and Swell shape the buzzing before the voice is added, so the queen's voice is not
        // faded with it. Her death cry falls from 3.6 to 1 on the curve, while her attack rises
        // from 2 to 3. The growl of the spawning sound starts at 1.5 s and lasts 1.2 s, so it ends
        // at 2.7 s, just after the 2.6 s of buzzing.
        book.Add("BeeQueen/BeeQueenAttack", d => Buzz(0.8f, d, 120, 1).Each((x, u) => x * (0.4f + u)).Add(Golem.Say(0.8f, "rar", d, u => 2 + u), 0, 0.8f))
            .Add("BeeQueen/BeeQueenDeath",
                d => Buzz(2.2f, d, 110, 1).Each((x, u) => x * (1 - u)).Add(Golem.Say(2, "aeorm", d, u => 3.6f - 2.6f * u, 0.1f)).Room(1.5f, 0.35f),
                0.24f)
            .Add("BeeQueen/BeeQueenSpawnBees",
                d => Buzz(1.4f, d, 215, 1).Swell(0.6f, 1).Add(Buzz(1.4f, d, 268, 1).Swell(0.6f, 1)).Add(Squelch(0.4f, d), 0, 0.7f))
            .Add("BeeQueen/BeeQueenSpawning",
                d => Buzz(2.6f, d, 92, 1)
                    .Swell(0.8f, 1)
                    .Add(Rumble(2.6f, d, 90).Swell(0.8f, 1), 0, 0.5f)
                    .Add(Golem.Say(1.2f, "ra", d, u => 2 + 1.5f * u, 0.4f), 1.5f),
                0.22f)
            .Add("BeeQueen/BeeQueenTakeDamage", d => Golem.Say(0.5f, "ar", d, u => 4 - u, 0.12f).Add(Buzz(0.5f, d, 150, 1).Swell(0.1f, 1), 0, 0.7f));

        // Small offsets put the impact first: the boat's creak follows the wood by 0.04 s, and the
        // arrow's string trembles 0.005 s after the hit.
        book.Add("Boat/TakeDamage/BoatTakeDamage", 2,
                d => StepSounds.Wood(0.4f, d, 1).Add(Creak(0.2f, d, 70, 30, 400), 0.04f, 0.5f).Add(Thud(0.2f, d, 85), 0, 0.8f))
            .Add("Arrow/ArrowStuck", d => StepSounds.Wood(0.3f, d, 0.9f).Add(Instruments.String(0.3f, 155, d, 0.5f, 0.25f), 0.005f, 0.4f), 0.16f);
    }

    /// <summary>
    /// Strings together short laughs, each lower and quieter than the last. With a count of 4 the
    /// pitches are 380, 354, 328 and 302, and the gains 1, 0.9, 0.8 and 0.7. Keep the count at 10
    /// or below: the gain is 0 for the eleventh laugh and negative after it.
    /// </summary>
    private static Wave Cackle(Dice d, int count)
    {
        // Only a starting length. Four laughs reach to 0.63 s, so this relies on Add to lengthen
        // the wave.
        var all = new Wave(0.1f);
        // Laughs start 0.16 s apart and last 0.15 s, which leaves a gap of 0.01 s between them. A
        // longer laugh would run into the next.
        for (int i = 0; i < count; i++)
            all.Add((Witch with { Pitch = 380 - i * 26 }).Say(0.15f, "ea", d, u => 1.15f - 0.25f * u), i * 0.16f, 1 - i * 0.1f);
        return all;
    }

    /// <summary>
    /// Reverses the samples in place and returns the same wave, not a copy. Pass it a wave that
    /// nobody else needs forwards, such as one fresh from Say.
    /// </summary>
    private static Wave Backwards(Wave wave)
    {
        Array.Reverse(wave.Samples);
        return wave;
    }
}
