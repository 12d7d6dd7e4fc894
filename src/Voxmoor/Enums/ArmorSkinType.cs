namespace Voxmoor.Enums;

/// <summary>The looks of an armour set.</summary>
public enum ArmorSkinType
{
    Default = 0,
    Traveler = 1,
    Lord = 2,
    Hunter = 3,
    Fisherman = 4,
    Cyborg = 5,
    Quant = 6,
    Nano = 7,
    Gothic = 8,
    Invader = 9,
    Aegis = 10,
    Celestial = 11,
    Maya = 12,
    Aztek = 13,
    Sentinel = 14,
    Guardian = 15,
    Feline = 16,
    Warden = 17,
    Imperium = 18,
    Mistweave = 19,
    Archon = 20,
    BeeQueen = 21,
}
