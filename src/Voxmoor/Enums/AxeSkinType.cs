namespace Voxmoor.Enums;

/// <summary>The looks of an axe.</summary>
public enum AxeSkinType
{
    Default = 0,
    TimberCleaver = 1,
    WoodlandSlayer = 2,
    ElderwoodCutter = 3,
    RockSplitter = 4,
    Earthshatter = 5,
    ColossusBreaker = 6,
    Ironbane = 7,
    SentinelsReaver = 8,
    TitansBane = 9,
    GildedBlade = 10,
    SovereignsReaver = 11,
    SolsticeReaper = 12,
    CrystalChopper = 13,
    RadiantReaver = 14,
    EternitysEdge = 15,
}
