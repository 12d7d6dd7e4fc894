/*
 * Builds two tables with the same keys, one for the texture and name of each potion and one for
 * its colour. The static constructor fills both once, before their first use, and ItemPotion reads
 * the first through Info. Each potion is one call to Add, with its forms listed as pairs of
 * metadata and name suffix.
 */
using Voxmoor.Data;
using Voxmoor.Model.Map.Block;
using Keys = Voxmoor.Enums.LangResources.Potions;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>The looks and names of all potions.</summary>
/// <remarks>Inherits their numbers, so that they can be written as its constants.</remarks>
public abstract class PotionHelper : PotionIds
{
    public static readonly IReadOnlyDictionary<short, PotionInfo> ItemPotionInfos;
    public static readonly IReadOnlyDictionary<short, Color32> InfoPotionColors;

    static PotionHelper()
    {
        // The fields are typed as read-only, so the entries are added through these local
        // references to the same dictionaries.
        var infos = new Dictionary<short, PotionInfo>();
        var colors = new Dictionary<short, Color32>();
        ItemPotionInfos = infos;
        InfoPotionColors = colors;

        var water = BlockColors.DefaultCauldronWaterColor;
        // The potions without a colour of their own share the "water" texture and the cauldron's
        // water colour, and differ only in key and metadata.
        Add(Keys.Water, "water", water, (Water, ""));
        Add(Keys.Luck, "luck", new(49, 156, 24), (Luck, ""));
        Add(Keys.Awkward, "water", water, (Awkward, ""));
        Add(Keys.Thick, "water", water, (Thick, ""));
        Add(Keys.MundaneExtended, "water", water, (MundaneExtended, ""));
        Add(Keys.Mundane, "water", water, (Mundane, ""));
        // This makes three entries with one key, texture and colour, told apart by " II" and " +".
        Add(Keys.Regeneration, "regeneration", new(234, 44, 174), (Regeneration, ""), (Regeneration2, " II"), (RegenerationPlus, " +"));
        Add(Keys.Swiftness, "swiftness", new(253, 92, 255), (Swiftness, ""), (Swiftness2, " II"), (SwiftnessPlus, " +"));
        Add(Keys.FireResistance, "fire_resistance", new(255, 234, 0), (FireResist, ""), (FireResistPlus, " +"));
        // The texture differs from the key here: with ItemPotion's prefix it becomes
        // "potion_of_poison".
        Add(Keys.Poison, "of_poison", new(144, 255, 0), (Poison, ""), (Poison2, " II"), (PoisonPlus, " +"));
        Add(Keys.Healing, "healing", new(255, 83, 66), (Healing, ""), (Healing2, " II"));
        Add(Keys.NightVision, "night_vision", new(57, 224, 255), (NightVision, ""), (NightVisionPlus, " +"));
        Add(Keys.Weakness, "weakness", new(45, 181, 106), (Weakness, ""), (WeaknessPlus, " +"));
        Add(Keys.Strength, "strength", new(115, 100, 255), (Strength, ""), (Strength2, " II"), (StrengthPlus, " +"));
        // The second form is labelled " IV", unlike the " II" of the others.
        Add(Keys.Slowness, "slowness", new(187, 160, 0), (Slowness, ""), (Slowness2, " IV"), (SlownessPlus, " +"));
        Add(Keys.Leaping, "leaping", new(255, 156, 87), (Leaping, ""), (Leaping2, " II"), (LeapingPlus, " +"));
        Add(Keys.Harming, "harming", new(102, 35, 35), (Harming, ""), (Harming2, " II"));
        Add(Keys.WaterBreathing, "water_breathing", new(100, 166, 255), (WaterBreathing, ""), (WaterBreathingPlus, " +"));
        Add(Keys.Invisibility, "invisibility", new(145, 255, 166), (Invisibility, ""), (InvisibilityPlus, " +"));

        void Add(string key, string texture, Color32 color, params (short Metadata, string Suffix)[] forms)
        {
            foreach (var (metadata, suffix) in forms)
            {
                // A metadata number used twice makes this throw inside the static constructor,
                // which leaves the whole type unusable. New forms therefore need numbers of their
                // own.
                infos.Add(metadata, new PotionInfo(texture, key, suffix));
                colors.Add(metadata, color);
            }
        }
    }
}
