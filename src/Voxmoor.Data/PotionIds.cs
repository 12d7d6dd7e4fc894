namespace Voxmoor.Data;

/// <summary>
/// The numbers of all potions, which are the metadata of their items: 8192 and the number of the effect, and 32 for a stronger
/// or 64 for a longer one.
/// </summary>
/// <remarks>Not static, so that the table of their looks can inherit the constants.</remarks>
public abstract class PotionIds
{
    public const short Stronger = 32;
    public const short Longer = 64;

    public const short Water = 0;
    public const short Luck = 15;
    public const short Awkward = 16;
    public const short Thick = 32;
    public const short MundaneExtended = 64;
    public const short Mundane = 8192;
    public const short Regeneration = 8193;
    public const short Regeneration2 = 8225;
    public const short RegenerationPlus = 8257;
    public const short Swiftness = 8194;
    public const short Swiftness2 = 8226;
    public const short SwiftnessPlus = 8258;
    public const short FireResist = 8195;
    public const short FireResistPlus = 8259;
    public const short Poison = 8196;
    public const short Poison2 = 8228;
    public const short PoisonPlus = 8260;
    public const short Healing = 8197;
    public const short Healing2 = 8229;
    public const short NightVision = 8198;
    public const short NightVisionPlus = 8262;
    public const short Weakness = 8200;
    public const short WeaknessPlus = 8264;
    public const short Strength = 8201;
    public const short Strength2 = 8233;
    public const short StrengthPlus = 8265;
    public const short Slowness = 8202;
    public const short Slowness2 = 8234;
    public const short SlownessPlus = 8266;
    public const short Leaping = 8203;
    public const short Leaping2 = 8235;
    public const short LeapingPlus = 8267;
    public const short Harming = 8204;
    public const short Harming2 = 8236;
    public const short WaterBreathing = 8205;
    public const short WaterBreathingPlus = 8269;
    public const short Invisibility = 8206;
    public const short InvisibilityPlus = 8270;
}
