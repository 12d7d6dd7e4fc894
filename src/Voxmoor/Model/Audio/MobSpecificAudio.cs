/*
 * Maps sounds tied to one action, such as a fox eating or a bow being drawn, to their clips. The
 * constructor turns each row of Table into an AudioClipContainer through Clips, and lookup and
 * unloading are inherited from ManagedAudio. Most containers load on their first request. A type
 * without a row gives null.
 */
using Voxmoor.Enums.Audio;
using static Voxmoor.Enums.Audio.MobSpecificAudioType;

namespace Voxmoor.Model.Audio;

public interface IMobSpecificAudio : IManagedAudio<MobSpecificAudioType>;

public class MobSpecificAudio : ManagedAudio<MobSpecificAudioType>, IMobSpecificAudio
{
    /// <summary>A path with a count stands for numbered clips.</summary>
    private static readonly (MobSpecificAudioType Type, string Path, int Count)[] Table =
    [
        (EndermanPortal, "Enderman/Portal/EndermanPortal", 2),
        (EndermanStare, "Enderman/Stare/Stare", 0),
        (GhastFireball, "Ghast/Fireball/GhastFireball", 3),
        (WitchAmbient, "Witch/Ambient/WitchAmbient", 0),
        (WitchDrink, "Witch/Drink/WitchDrink", 2),
        (WitchThrow, "Witch/Throw/WitchThrow", 2),
        (CreeperHisses, "Creeper/Hisses", 0),
        (EvokerCastSpell, "Evoker/Cast/EvokerCast", 5),
        (EvokerFangsAttack, "EvokerFangs/EvokerFangs", 6),
        (HorseArmorEquips, "Horse/ArmorEquips/HorseArmorEquips1", 0),
        (EquineSaddleEquips, "Horse/SaddleEquips/HorseSaddleEquips1", 0),
        (EquineFootsteps, "Horse/Footsteps/HorseFootsteps", 2),
        (EquineJump, "Horse/Jump/HorseJump", 0),
        (EquineEat, "Horse/Eat/HorseEat", 2),
        (FoalEat, "Foal/Eat/FoalEat1", 0),
        (PigFootsteps, "Pig/Footsteps/PigFootsteps", 4),
        (BoatPaddleWater, "Boat/Water/BoatPaddleWater", 8),
        (BoatPaddleLand, "Boat/Land/BoatPaddleLand", 6),
        (BoatTakeDamage, "Boat/TakeDamage/BoatTakeDamage", 2),
        (ArrowStuck, "Arrow/ArrowStuck", 0),
        (FoxSleep, "Fox/Sleep/FoxSleep", 3),
        (FoxSpits, "Fox/Spits/FoxSpits", 0),
        (FoxEats, "Fox/Eats/FoxEats", 0),
        (BatTakesOff, "Bat/TakesOff/BatTakesOff", 0),
        (PandaEat, "Panda/Eat/PandaEat", 3),
        (PandaSneeze, "Panda/Sneeze/PandaSneeze", 0),
        (PandaWhimper, "Panda/Whimper/PandaWhimper", 0),
        (BowShot, "Items/BowShot", 0),
        (PullingBow, "Items/PullingBow", 0),
        (BeeAggressive, "Bee/BeeAggressive", 0),
        (BeehiveEnter, "Bee/BeehiveEnter", 2),
        (BeePollinate, "Bee/BeePollinate", 0),
        (CamelEat, "Camel/Eat/CamelEat", 0),
        (CamelFootsteps, "Camel/Footsteps/CamelFootsteps", 0),
        (BeeQueenSpawnBees, "BeeQueen/BeeQueenSpawnBees", 0),
        (BeeQueenSpawning, "BeeQueen/BeeQueenSpawning", 0),
    ];

    /// <summary>
    /// Only BowShot and PullingBow are loaded at once. UnloadResources drops them like the others,
    /// and then they too wait for their next request.
    /// </summary>
    public MobSpecificAudio()
    {
        foreach (var (type, path, count) in Table)
            AudioClipContainers[type] = Clips(path, count, type is BowShot or PullingBow);
    }

    /// <summary>
    /// Builds a container from a path relative to Audio/. A count of 0 takes the path as one file,
    /// so a digit at its end, as in HorseArmorEquips1, is part of the name. Without settings the
    /// container falls back to AudioSettings.DefaultVariable.
    /// </summary>
    internal static AudioClipContainer Clips(string path, int count, bool preload, AudioSettings? settings = null)
    {
        path = "Audio/" + path;
        // Splits folder from base name, since the numbered constructor wants them apart:
        // Enderman/Portal/EndermanPortal with count 2 gives the folder Audio/Enderman/Portal and
        // the files EndermanPortal1 and EndermanPortal2. The prefix added above guarantees a
        // slash, so cut is never -1.
        var cut = path.LastIndexOf('/');
        // The settings are passed by name because randomPlay stands before them; it keeps its
        // default of true, so numbered clips are picked at random.
        return count == 0
            ? new AudioClipContainer(path, preload, settings)
            : new AudioClipContainer(path[..cut], count, path[(cut + 1)..], preload, settings: settings);
    }
}
