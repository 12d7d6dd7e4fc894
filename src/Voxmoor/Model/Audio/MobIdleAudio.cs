/*
 * Lists which idle sound belongs to which kind of mob, for Audio.GetRandomIdle. The constructor
 * adds two groups whose paths follow from the enum name, one with a 1 at the end and one without,
 * and then the kinds that share files or need their own number or pitch. BeeQueen has no row here.
 */
using static Voxmoor.Enums.MobType;

namespace Voxmoor.Model.Audio;

public interface IMobIdleAudio : IMobsManagedAudio;

public class MobIdleAudio : MobsManagedAudio, IMobIdleAudio
{
    public MobIdleAudio()
    {
        // Wolf gives Audio/Wolf/Idle/WolfIdle, so the enum name must match both folder and file.
        foreach (var kind in new[]
                 {
                     Chicken, Spider, Slime, Rabbit, Skeleton, Silverfish, Ocelot, Wolf, IronGolem, Camel, Goat, Ostrich, Scorpion,
                     Unknown, Fox, Panda,
                 })
        {
            Add($"Audio/{kind}/Idle/{kind}Idle", kind);
        }

        // These files end in 1, so Pig gives Audio/Pig/Idle/PigIdle1; moving a kind to the loop
        // above would look for a file without the digit.
        foreach (var kind in new[] { Pig, Sheep, Cow, Witch })
            Add($"Audio/{kind}/Idle/{kind}Idle1", kind);
        AddYoung("Audio/Pig/Idle/PigIdle1", Piglet);
        AddYoung("Audio/Sheep/Idle/SheepIdle1", Lamb);
        AddYoung("Audio/Chicken/Idle/ChickenIdle", Chick);
        // Calf plays the cow's file with a pitch range of its own, 1.3 to 1.78, so it is added
        // with explicit settings instead of through AddYoung.
        Add("Audio/Cow/Idle/CowIdle1", 0, new AudioSettings(1.3f, 1.78f), Calf);
        AddYoung("Audio/Ocelot/Idle/OcelotIdle", OcelotKitten);
        AddYoung("Audio/Wolf/Idle/WolfIdle", Wolfling);
        AddYoung("Audio/Camel/Idle/CamelIdle", CamelBaby);
        AddYoung("Audio/Goat/Idle/GoatIdle", Goatling);
        AddYoung("Audio/Ostrich/Idle/OstrichIdle", OstrichBaby);
        AddYoung("Audio/Fox/Idle/FoxIdle", FoxBaby);
        AddYoung("Audio/Panda/Idle/PandaIdle", PandaBaby);
        AddYoung("Audio/Bee/BeeIdle", BeeBaby);
        Add("Audio/Bee/BeeIdle", Bee);
        Share("Audio/Zombie/Idle/ZombieIdle", 0, AudioSettings.DefaultVariable, Zombie, ZombiePigman, Creeper);
        Share("Audio/Zombie/Idle/ZombieIdle", 0, Young, ZombieBaby, ZombiePigmanBaby);
        Add("Audio/Blaze/Idle/BlazeIdle", 3, Blaze);
        Add("Audio/MagmaCube/Idle/MagmaCubeIdle", 2, MagmaCube);
        Add("Audio/Enderman/Idle/EndermanIdle", 4, Enderman);
        Add("Audio/Ghast/Idle/GhastIdle", 5, Ghast);
        Add("Audio/Evoker/Idle/EvokerIdle", 2, Evoker);
        Add("Audio/Vex/Idle/VexIdle", 2, Vex);
        Add("Audio/Vindicator/Idle/VindicatorIdle", 3, Vindicator);
        Add("Audio/Bat/Idle/BatIdle", 3, Bat);
        Add("Audio/Phantom/Idle/PhantomIdle", 2, Phantom);
        // Horse stands here with Donkey and Mule, not in the loop above, because its row needs the
        // number 2.
        Add("Audio/Horse/Idle/HorseIdle", 2, Horse, Donkey, Mule);
        AddYoung("Audio/Horse/Idle/HorseIdle", 2, Foal, DonkeyBaby, MuleBaby);
    }
}
