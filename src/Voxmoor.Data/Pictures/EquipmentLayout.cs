using Voxmoor.Data.Items;

namespace Voxmoor.Data.Pictures;

/// <summary>
/// The picture of everything that bodies wear and hold. Armour is unfolded like a skin, twice as fine, and fills the upper
/// half; tools take 32 × 32 texels each below.
/// </summary>
public static class EquipmentLayout
{
    public const int Size = 1024;
    public const int ArmourSize = 128;
    public const int ToolSize = 32;

    /// <summary>The looks of armour, each with its material; the wings, and what horses wear.</summary>
    public static readonly string[] Armour = Words.Of("""
        DefaultLeather TravelerLeather LordLeather HunterLeather FishermanLeather DefaultChain MistweaveChain ArchonChain
        DefaultIron CyborgIron QuantIron NanoIron GothicIron InvaderIron DefaultGold AegisGold CelestialGold MayaGold
        AztekGold DefaultDiamond SentinelDiamond GuardianDiamond FelineDiamond WardenDiamond ImperiumDiamond DefaultUnknown
        BeeQueenBeeQueen Elytra HorseLeather HorseIron HorseGold HorseDiamond
        """);

    public static readonly string[] Tools =
    [
        .. ItemPictures.Swords, .. ItemPictures.Axes, .. ItemPictures.Shields,
        .. ItemKinds.All.Where(kind => kind.Use is ItemUse.Pickaxe or ItemUse.Shovel or ItemUse.Hoe or ItemUse.Bow or ItemUse.Crossbow)
            .Select(kind => kind.Picture!),
    ];

    /// <summary>Place and size of a picture, from the upper left corner.</summary>
    public static IEnumerable<(string Name, int X, int Y, int Size)> Places()
    {
        for (var i = 0; i < Armour.Length; i++)
            yield return (Armour[i], i % (Size / ArmourSize) * ArmourSize, i / (Size / ArmourSize) * ArmourSize, ArmourSize);
        for (var i = 0; i < Tools.Length; i++)
            yield return (Tools[i], i % (Size / ToolSize) * ToolSize, Size / 2 + i / (Size / ToolSize) * ToolSize, ToolSize);
    }
}
