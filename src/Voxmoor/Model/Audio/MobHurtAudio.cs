/*
 * Lists which sound a kind of mob makes when hurt, for Audio.GetRandomHurt. The files lie in two
 * sorts of folder, Hurt and Scared, so the constructor has a loop for each and then adds the kinds
 * that fit neither pattern. Bee and BeeBaby have no row here.
 */
using static Voxmoor.Enums.MobType;

namespace Voxmoor.Model.Audio;

public interface IMobHurtAudio : IMobsManagedAudio;

public class MobHurtAudio : MobsManagedAudio, IMobHurtAudio
{
    public MobHurtAudio()
    {
        // Rabbit gives Audio/Rabbit/Hurt/RabbitHurt; a kind belongs in this list only if its
        // folder and file are named that way.
        foreach (var kind in new[]
                 {
                     Slime, Rabbit, Silverfish, Witch, Ocelot, Wolf, MagmaCube, Camel, Scorpion, Horse, Fox, Panda, Phantom,
                 })
        {
            Add($"Audio/{kind}/Hurt/{kind}Hurt", kind);
        }

        // Same scheme with Scared in place of Hurt, so Cow gives Audio/Cow/Scared/CowScared.
        foreach (var kind in new[] { Pig, Chicken, Sheep, Cow, Goat, Ostrich, Unknown })
            Add($"Audio/{kind}/Scared/{kind}Scared", kind);
        // Unlike the young in the rows below, these have files of their own, so the path is built
        // from their own names.
        foreach (var kind in new[] { Lamb, Chick, Calf })
            AddYoung($"Audio/{kind}/Scared/{kind}Scared", kind);
        AddYoung("Audio/Pig/Scared/PigScared", Piglet);
        AddYoung("Audio/Ocelot/Hurt/OcelotHurt", OcelotKitten);
        AddYoung("Audio/Wolf/Hurt/WolfHurt", Wolfling);
        AddYoung("Audio/Camel/Hurt/CamelHurt", CamelBaby);
        AddYoung("Audio/Goat/Scared/GoatScared", Goatling);
        AddYoung("Audio/Ostrich/Scared/OstrichScared", OstrichBaby);
        AddYoung("Audio/Fox/Hurt/FoxHurt", FoxBaby);
        AddYoung("Audio/Panda/Hurt/PandaHurt", PandaBaby);
        AddYoung("Audio/Horse/Hurt/HorseHurt", Foal, DonkeyBaby, MuleBaby);
        Add("Audio/Horse/Hurt/HorseHurt", Donkey, Mule);
        Share("Audio/Zombie/Hurt/ZombieHurt", 2, AudioSettings.DefaultVariable, Zombie, ZombiePigman, Creeper);
        Share("Audio/Zombie/Hurt/ZombieHurt", 2, Young, ZombieBaby, ZombiePigmanBaby);
        Add("Audio/Skeleton/Hurt/SkeletonHurt", 2, Skeleton);
        Add("Audio/Spider/Hurt/SpiderHurt", 4, Spider);
        // The file is called EndermanHit although its folder is Hurt; Vex and Vindicator differ in
        // the same way.
        Add("Audio/Enderman/Hurt/EndermanHit", 4, Enderman);
        Add("Audio/IronGolem/Hurt/IronGolemHurt", 2, IronGolem);
        Add("Audio/Evoker/Hurt/EvokerHurt", 4, Evoker);
        Add("Audio/Vex/Hurt/VexHit", 2, Vex);
        Add("Audio/Vindicator/Hurt/VindicatorHit", 4, Vindicator);
        Add("Audio/Bat/Hurt/BatHurt", 3, Bat);
        Add("Audio/Ghast/GhastHurt", Ghast);
        Add("Audio/Blaze/Hurt/BlazeHurt1", Blaze);
        Add("Audio/BeeQueen/BeeQueenTakeDamage", BeeQueen);
    }
}
