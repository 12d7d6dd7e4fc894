/*
 * Names the biomes by number and gives each its climate through extension methods, which derive
 * everything from the enum value and hold no state.
 */
namespace Voxmoor.LocalServer.Terrain;

/// <summary>The biomes that the generator makes, under the numbers that clients tint by.</summary>
internal enum Biome
{
    Ocean = 0,
    Plains = 1,
    Forest = 4,
    Taiga = 5,
    Swamp = 6,
    IcePlains = 12,
    Desert = 17,
    ForestHills = 18,
    Jungle = 21,
    ColdTaiga = 30,
    Savanna = 35,
}

internal static class BiomeClimate
{
    /// <summary>
    /// Ocean, Plains and Swamp fall through to 0.8, as would a new biome without its own line.
    /// </summary>
    public static float Temperature(this Biome biome) => biome switch
    {
        Biome.Forest or Biome.ForestHills => 0.7f,
        Biome.Taiga => 0.25f,
        Biome.IcePlains => 0f,
        Biome.ColdTaiga => -0.5f,
        Biome.Desert => 2f,
        Biome.Jungle => 0.95f,
        Biome.Savanna => 1.2f,
        _ => 0.8f,
    };

    public static bool CanPrecipitate(this Biome biome) => biome is not (Biome.Desert or Biome.Savanna);

    /// <summary>
    /// These two are the ones at 0 degrees or below; Taiga, at 0.25, doesn't count.
    /// </summary>
    public static bool IsCold(this Biome biome) => biome is Biome.IcePlains or Biome.ColdTaiga;
}
