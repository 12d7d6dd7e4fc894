/*
 * Lists which death sound belongs to which kind of mob, for Audio.GetRandomDie. The constructor
 * first adds the kinds whose path follows directly from their name, then those that borrow another
 * kind's files or have a different folder or file name. Young kinds mostly point to the files of
 * their grown ones.
 */
using static Voxmoor.Enums.MobType;

namespace Voxmoor.Model.Audio;

public interface IMobDieAudio : IMobsManagedAudio;

public class MobDieAudio : MobsManagedAudio, IMobDieAudio
{
    public MobDieAudio()
    {
        // The enum name becomes both folder and file, so Pig gives Audio/Pig/Die/PigDie. Renaming
        // an enum member therefore changes the path that is looked for.
        foreach (var kind in new[]
                 {
                     Pig, Sheep, Cow, Spider, Slime, Rabbit, Skeleton, Silverfish, Ocelot, Wolf, IronGolem, Ghast, MagmaCube,
                     Camel, Goat, Ostrich, Scorpion, Unknown, Horse, Fox, Bat, Panda, Phantom,
                 })
        {
            Add($"Audio/{kind}/Die/{kind}Die", kind);
        }

        AddYoung("Audio/Lamb/Die/LambDie", Lamb);
        AddYoung("Audio/Calf/Die/CalfDie1", Calf);
        AddYoung("Audio/Pig/Die/PigDie", Piglet);
        AddYoung("Audio/Ocelot/Die/OcelotDie", OcelotKitten);
        AddYoung("Audio/Wolf/Die/WolfDie", Wolfling);
        AddYoung("Audio/Camel/Die/CamelDie", CamelBaby);
        AddYoung("Audio/Goat/Die/GoatDie", Goatling);
        AddYoung("Audio/Ostrich/Die/OstrichDie", OstrichBaby);
        AddYoung("Audio/Fox/Die/FoxDie", FoxBaby);
        AddYoung("Audio/Panda/Die/PandaDie", PandaBaby);
        AddYoung("Audio/Bee/BeeDeath", BeeBaby);
        // These borrow the horse's file, as Donkey and Mule do in the next row; Horse itself is in
        // the loop above.
        AddYoung("Audio/Horse/Die/HorseDie", Foal, DonkeyBaby, MuleBaby);
        Add("Audio/Horse/Die/HorseDie", Donkey, Mule);
        Share("Audio/Zombie/Die/ZombieDie", 0, AudioSettings.DefaultVariable, Zombie, ZombiePigman, Creeper);
        Share("Audio/Zombie/Die/ZombieDie", 0, Young, ZombieBaby, ZombiePigmanBaby);
        Add("Audio/Witch/Death/WitchDeath", Witch);
        Add("Audio/Bee/BeeDeath", Bee);
        Add("Audio/BeeQueen/BeeQueenDeath", BeeQueen);
        // The 1 belongs to the file name here, as it does for Blaze, whereas Vex and Vindicator
        // pass it as a separate argument.
        Add("Audio/Enderman/Die/EndermanDie1", Enderman);
        Add("Audio/Blaze/Die/BlazeDie1", Blaze);
        AddYoung("Audio/Chicken/Die/ChickenDie", 3, Chicken);
        Add("Audio/Chick/Die/ChickDie", 3, Chick);
        Add("Audio/Evoker/Death/EvokerDeath", 2, Evoker);
        Add("Audio/Vex/Death/VexDeath", 1, Vex);
        Add("Audio/Vindicator/Death/VindicatorDeath", 1, Vindicator);
    }
}
