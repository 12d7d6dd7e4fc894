using Voxmoor.Model.Map.Block;
using Keys = Voxmoor.Enums.LangResources.Potions;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>
/// All potions, by the metadata of their items: 8192 and the number of the effect, and 32 for a stronger or 64 for a longer
/// one.
/// </summary>
public static class PotionHelper
{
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

    public static readonly IReadOnlyDictionary<short, PotionInfo> ItemPotionInfos;
    public static readonly IReadOnlyDictionary<short, Color32> InfoPotionColors;

    static PotionHelper()
    {
        var infos = new Dictionary<short, PotionInfo>();
        var colors = new Dictionary<short, Color32>();
        ItemPotionInfos = infos;
        InfoPotionColors = colors;

        var water = BlockColors.DefaultCauldronWaterColor;
        Add(Keys.Water, "water", water, (Water, ""));
        Add(Keys.Luck, "luck", new(49, 156, 24), (Luck, ""));
        Add(Keys.Awkward, "water", water, (Awkward, ""));
        Add(Keys.Thick, "water", water, (Thick, ""));
        Add(Keys.MundaneExtended, "water", water, (MundaneExtended, ""));
        Add(Keys.Mundane, "water", water, (Mundane, ""));
        Add(Keys.Regeneration, "regeneration", new(234, 44, 174), (Regeneration, ""), (Regeneration2, " II"), (RegenerationPlus, " +"));
        Add(Keys.Swiftness, "swiftness", new(253, 92, 255), (Swiftness, ""), (Swiftness2, " II"), (SwiftnessPlus, " +"));
        Add(Keys.FireResistance, "fire_resistance", new(255, 234, 0), (FireResist, ""), (FireResistPlus, " +"));
        Add(Keys.Poison, "of_poison", new(144, 255, 0), (Poison, ""), (Poison2, " II"), (PoisonPlus, " +"));
        Add(Keys.Healing, "healing", new(255, 83, 66), (Healing, ""), (Healing2, " II"));
        Add(Keys.NightVision, "night_vision", new(57, 224, 255), (NightVision, ""), (NightVisionPlus, " +"));
        Add(Keys.Weakness, "weakness", new(45, 181, 106), (Weakness, ""), (WeaknessPlus, " +"));
        Add(Keys.Strength, "strength", new(115, 100, 255), (Strength, ""), (Strength2, " II"), (StrengthPlus, " +"));
        Add(Keys.Slowness, "slowness", new(187, 160, 0), (Slowness, ""), (Slowness2, " IV"), (SlownessPlus, " +"));
        Add(Keys.Leaping, "leaping", new(255, 156, 87), (Leaping, ""), (Leaping2, " II"), (LeapingPlus, " +"));
        Add(Keys.Harming, "harming", new(102, 35, 35), (Harming, ""), (Harming2, " II"));
        Add(Keys.WaterBreathing, "water_breathing", new(100, 166, 255), (WaterBreathing, ""), (WaterBreathingPlus, " +"));
        Add(Keys.Invisibility, "invisibility", new(145, 255, 166), (Invisibility, ""), (InvisibilityPlus, " +"));

        void Add(string key, string texture, Color32 color, params (short Metadata, string Suffix)[] forms)
        {
            foreach (var (metadata, suffix) in forms)
            {
                infos.Add(metadata, new PotionInfo(texture, key, suffix));
                colors.Add(metadata, color);
            }
        }
    }
}
