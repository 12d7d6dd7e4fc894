namespace Voxmoor.Scripts.Enums;

/// <summary>The biomes by the number that a chunk carries.</summary>
public enum BiomeType
{
    Ocean = 0,
    Plains = 1,
    Desert = 2,
    Mountains = 3,
    Forest = 4,
    Taiga = 5,
    Swamp = 6,
    River = 7,
    IcePlains = 12,
    Beach = 16,
    DesertHills = 17,
    ForestHills = 18,
    TaigaHills = 19,
    Jungle = 21,
    JungleHills = 22,
    BirchForest = 27,
    ColdTaiga = 30,
    Savanna = 35,
}
