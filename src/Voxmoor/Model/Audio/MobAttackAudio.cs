/*
 * Lists which attack sound belongs to which kind of mob. The constructor fills the table through
 * Add, AddYoung and Share, inherited from MobsManagedAudio, and Audio.GetAttackSound asks it.
 * Kinds such as Pig and Sheep have no row here. Each kind is named once.
 */
using static Voxmoor.Enums.MobType;

namespace Voxmoor.Model.Audio;

public interface IMobAttackAudio : IMobsManagedAudio;

public class MobAttackAudio : MobsManagedAudio, IMobAttackAudio
{
    public MobAttackAudio()
    {
        Share("Audio/Zombie/Attack/ZombieAttack", 2, AudioSettings.DefaultVariable, Zombie, ZombiePigman, Creeper);
        // Same path and number as the grown zombies above, but with Young for the pitch; a renamed
        // file must be changed in both rows.
        Share("Audio/Zombie/Attack/ZombieAttack", 2, Young, ZombieBaby, ZombiePigmanBaby);
        Add("Audio/Spider/Attack/SpiderAttack", 2, Spider);
        Add("Audio/Slime/Attack/SlimeAttack", 2, Slime);
        Add("Audio/Silverfish/Attack/SilverfishAttack", Silverfish);
        // The folder is Scream here and Charge for Vex, so these paths can't be built from the
        // kind's name.
        Add("Audio/Enderman/Scream/EndermanScream", 4, Enderman);
        Add("Audio/Wolf/Attack/WolfAttack", Wolf);
        AddYoung("Audio/Wolf/Attack/WolfAttack", Wolfling);
        Add("Audio/IronGolem/Attack/IronGolemAttack", IronGolem);
        Add("Audio/MagmaCube/Attack/MagmaCubeAttack", 2, MagmaCube);
        Add("Audio/Scorpion/Attack/ScorpionAttack", Scorpion);
        Add("Audio/Blaze/Attack/BlazeAttack", 3, Blaze);
        Add("Audio/Vindicator/Attack/VindicatorAttack", 2, Vindicator);
        Add("Audio/Vex/Charge/VexCharge", Vex);
        Add("Audio/Evoker/Attack/EvokerAttack", 3, Evoker);
        Add("Audio/Fox/Attack/FoxAttack", Fox);
        AddYoung("Audio/Fox/Attack/FoxAttack", FoxBaby);
        Add("Audio/Panda/Attack/PandaAttack", 2, Panda);
        AddYoung("Audio/Panda/Attack/PandaAttack", 2, PandaBaby);
        Add("Audio/Phantom/Attack/PhantomAttack", 2, Phantom);
        Add("Audio/BeeQueen/BeeQueenAttack", BeeQueen);
    }
}
