/*
 * Describes in one table what each kind of mob sounds like when idle, hurt, dying or attacking. A
 * MobSounds row joins the kinds that share files, split into grown and young, and a MobSound names
 * one path with its count and pitch. Special holds the rows written by hand, and All adds a
 * generated row for each kind that Special doesn't name. An occasion left out of a row is null and
 * isn't filled with a generated name, so Pig has no attack sound. Paths lack the leading Audio/
 * that MobSpecificAudio.Clips puts in front.
 */
using static Voxmoor.Enums.MobType;

namespace Voxmoor.Model.Audio;

/// <summary>The sounds of a kind of mob and of those that sound like it.</summary>
/// <param name="Young">They sound higher.</param>
public sealed record MobSounds(MobType[] Grown, MobType[] Young, MobSound? Idle = null, MobSound? Hurt = null, MobSound? Die = null, MobSound? Attack = null)
{
    /// <summary>
    /// Starts at 1.3, above the 1.2 where AudioSettings.DefaultVariable ends, so the two ranges
    /// never overlap; a random value of 0.5 gives a pitch of 1.5. It must stay above Special,
    /// because static fields are set in the order they are written: below it, the Chicken death row
    /// would silently store a null Pitch. That row names High although Chicken is grown, just as
    /// the Chick death row names DefaultVariable although Chick is young.
    /// </summary>
    public static readonly AudioSettings High = new(1.3f, 1.7f);

    /// <summary>Whoever isn't here has one sound for each occasion, called after him and it.</summary>
    private static readonly MobSounds[] Special =
    [
        new([Pig], [Piglet], "Pig/Idle/PigIdle1", "Pig/Scared/PigScared", "Pig/Die/PigDie"),
        new([Chicken], [], "Chicken/Idle/ChickenIdle", "Chicken/Scared/ChickenScared", new("Chicken/Die/ChickenDie", 3, High)),
        new([], [Chick], "Chicken/Idle/ChickenIdle", "Chick/Scared/ChickScared", new("Chick/Die/ChickDie", 3, AudioSettings.DefaultVariable)),
        new([Sheep], [], "Sheep/Idle/SheepIdle1", "Sheep/Scared/SheepScared", "Sheep/Die/SheepDie"),
        new([], [Lamb], "Sheep/Idle/SheepIdle1", "Lamb/Scared/LambScared", "Lamb/Die/LambDie"),
        new([Cow], [], "Cow/Idle/CowIdle1", "Cow/Scared/CowScared", "Cow/Die/CowDie"),
        new([], [Calf], new("Cow/Idle/CowIdle1", Pitch: new(1.3f, 1.78f)), "Calf/Scared/CalfScared", "Calf/Die/CalfDie1"),
        new([Goat], [Goatling], "Goat/Idle/GoatIdle", "Goat/Scared/GoatScared", "Goat/Die/GoatDie"),
        new([Ostrich], [OstrichBaby], "Ostrich/Idle/OstrichIdle", "Ostrich/Scared/OstrichScared", "Ostrich/Die/OstrichDie"),
        new([Rabbit], [], "Rabbit/Idle/RabbitIdle", "Rabbit/Hurt/RabbitHurt", "Rabbit/Die/RabbitDie"),
        new([Horse, Donkey, Mule], [Foal, DonkeyBaby, MuleBaby], new("Horse/Idle/HorseIdle", 2), "Horse/Hurt/HorseHurt", "Horse/Die/HorseDie"),
        new([Camel], [CamelBaby], "Camel/Idle/CamelIdle", "Camel/Hurt/CamelHurt", "Camel/Die/CamelDie"),
        new([Wolf], [Wolfling], "Wolf/Idle/WolfIdle", "Wolf/Hurt/WolfHurt", "Wolf/Die/WolfDie", "Wolf/Attack/WolfAttack"),
        new([Ocelot], [OcelotKitten], "Ocelot/Idle/OcelotIdle", "Ocelot/Hurt/OcelotHurt", "Ocelot/Die/OcelotDie"),
        new([Fox], [FoxBaby], "Fox/Idle/FoxIdle", "Fox/Hurt/FoxHurt", "Fox/Die/FoxDie", "Fox/Attack/FoxAttack"),
        new([Panda], [PandaBaby], "Panda/Idle/PandaIdle", "Panda/Hurt/PandaHurt", "Panda/Die/PandaDie", new("Panda/Attack/PandaAttack", 2)),
        new([Bat], [], new("Bat/Idle/BatIdle", 3), new("Bat/Hurt/BatHurt", 3), "Bat/Die/BatDie"),
        new([Bee], [BeeBaby], "Bee/BeeIdle", Die: "Bee/BeeDeath"),
        new([BeeQueen], [], Hurt: "BeeQueen/BeeQueenTakeDamage", Die: "BeeQueen/BeeQueenDeath", Attack: "BeeQueen/BeeQueenAttack"),
        new([MagicFlower], []),
        new([Zombie, ZombiePigman, Creeper], [ZombieBaby, ZombiePigmanBaby],
            "Zombie/Idle/ZombieIdle", new("Zombie/Hurt/ZombieHurt", 2), "Zombie/Die/ZombieDie", new("Zombie/Attack/ZombieAttack", 2)),
        new([Skeleton], [], "Skeleton/Idle/SkeletonIdle", new("Skeleton/Hurt/SkeletonHurt", 2), "Skeleton/Die/SkeletonDie"),
        new([Spider], [], "Spider/Idle/SpiderIdle", new("Spider/Hurt/SpiderHurt", 4), "Spider/Die/SpiderDie", new("Spider/Attack/SpiderAttack", 2)),
        new([Slime], [], "Slime/Idle/SlimeIdle", "Slime/Hurt/SlimeHurt", "Slime/Die/SlimeDie", new("Slime/Attack/SlimeAttack", 2)),
        new([MagmaCube], [],
            new("MagmaCube/Idle/MagmaCubeIdle", 2), "MagmaCube/Hurt/MagmaCubeHurt", "MagmaCube/Die/MagmaCubeDie", new("MagmaCube/Attack/MagmaCubeAttack", 2)),
        new([Phantom], [], new("Phantom/Idle/PhantomIdle", 2), "Phantom/Hurt/PhantomHurt", "Phantom/Die/PhantomDie", new("Phantom/Attack/PhantomAttack", 2)),
        new([Witch], [], "Witch/Idle/WitchIdle1", "Witch/Hurt/WitchHurt", "Witch/Death/WitchDeath"),
        new([Enderman], [],
            new("Enderman/Idle/EndermanIdle", 4), new("Enderman/Hurt/EndermanHit", 4), "Enderman/Die/EndermanDie1", new("Enderman/Scream/EndermanScream", 4)),
        new([IronGolem], [],
            "IronGolem/Idle/IronGolemIdle", new("IronGolem/Hurt/IronGolemHurt", 2), "IronGolem/Die/IronGolemDie", "IronGolem/Attack/IronGolemAttack"),
        new([Evoker], [],
            new("Evoker/Idle/EvokerIdle", 2), new("Evoker/Hurt/EvokerHurt", 4), new("Evoker/Death/EvokerDeath", 2), new("Evoker/Attack/EvokerAttack", 3)),
        new([Vindicator], [],
            new("Vindicator/Idle/VindicatorIdle", 3), new("Vindicator/Hurt/VindicatorHit", 4), "Vindicator/Death/VindicatorDeath1",
            new("Vindicator/Attack/VindicatorAttack", 2)),
        new([Vex], [], new("Vex/Idle/VexIdle", 2), new("Vex/Hurt/VexHit", 2), "Vex/Death/VexDeath1", "Vex/Charge/VexCharge"),
        new([Ghast], [], new("Ghast/Idle/GhastIdle", 5), "Ghast/GhastHurt", "Ghast/Die/GhastDie"),
        new([Blaze], [], new("Blaze/Idle/BlazeIdle", 3), "Blaze/Hurt/BlazeHurt1", "Blaze/Die/BlazeDie1", new("Blaze/Attack/BlazeAttack", 3)),
        new([Unknown], [], "Unknown/Idle/UnknownIdle", "Unknown/Scared/UnknownScared", "Unknown/Die/UnknownDie"),
    ];

    /// <summary>
    /// Must stay below Special, which would otherwise still be null here and make the type fail to
    /// initialize. Except removes each kind that Special names as grown or young, so a kind comes
    /// up in just one row. Silverfish isn't in Special and gets Silverfish/Idle/SilverfishIdle and
    /// likewise for Hurt, Die and Attack. A kind newly added to MobType gets four such paths by
    /// itself; one without sounds needs an empty row in Special, as MagicFlower has.
    /// </summary>
    public static readonly MobSounds[] All =
    [
        .. Special,
        .. Enum.GetValues<MobType>().Except(Special.SelectMany(sounds => sounds.Grown.Concat(sounds.Young))).Select(kind => new MobSounds(
            [kind], [], $"{kind}/Idle/{kind}Idle", $"{kind}/Hurt/{kind}Hurt", $"{kind}/Die/{kind}Die", $"{kind}/Attack/{kind}Attack")),
    ];
}

/// <param name="Count">Above 0, the clips are numbered.</param>
/// <param name="Pitch">For a sound that doesn't keep to the pitch of its age.</param>
public sealed record MobSound(string Path, int Count = 0, AudioSettings? Pitch = null)
{
    /// <summary>
    /// Lets a row give a bare string where path alone is enough: "Pig/Die/PigDie" becomes a
    /// MobSound with Count 0 and no Pitch. A sound with numbered clips or its own pitch has to be
    /// written with new.
    /// </summary>
    public static implicit operator MobSound(string path) => new(path);
}
