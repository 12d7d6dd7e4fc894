/*
 * Answers with lists in which repetition is the weight, so an even draw from one gives each kind
 * its share. Animals and monsters depend on the biome, by way of two shared base lists; the cave
 * list is the same everywhere.
 */
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pMapEntityType;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Which mobs turn up where. A kind that is listed twice comes twice as often.</summary>
internal static class Habitats
{
    public static readonly IReadOnlyList<pMapEntityType> Caves = [Zombie, Skeleton, Skeleton, Spider, Creeper, Silverfish, Bat, Bat];

    /// <summary>
    /// Biomes that spread this list thin it out: sheep are 3 of 9 here, but 3 of 14 on the plains.
    /// </summary>
    private static readonly pMapEntityType[] Farm = [Pig, Pig, Sheep, Sheep, Sheep, Cow, Cow, Chicken, Chicken];

    /// <summary>
    /// Additions shift all shares: the desert's five scorpions make 20 entries of 15, so zombies
    /// fall from 4/15 to 4/20.
    /// </summary>
    private static readonly pMapEntityType[] Night =
        [Zombie, Zombie, Zombie, Zombie, Skeleton, Skeleton, Skeleton, Spider, Spider, Creeper, Creeper, Slime, Witch, Enderman, Phantom];

    /// <summary>
    /// Biomes without an arm of their own get the shared farm array itself, so callers must not
    /// change the result.
    /// </summary>
    public static IReadOnlyList<pMapEntityType> Animals(Biome biome) => biome switch
    {
        Biome.Plains => [.. Farm, Horse, Horse, Donkey, Bee, Bee],
        Biome.Forest or Biome.ForestHills => [.. Farm, Wolf, Fox, Rabbit, Bee],
        Biome.Taiga or Biome.ColdTaiga => [Wolf, Fox, Rabbit, Goat],
        Biome.IcePlains => [Rabbit, Goat],
        Biome.Desert => [Camel, Rabbit],
        Biome.Savanna => [Ostrich, Ostrich, Horse, Mule, Cow, Cow],
        Biome.Jungle => [Ocelot, Panda, Chicken],
        _ => Farm,
    };

    /// <summary>The monsters of the night, under the open sky.</summary>
    public static IReadOnlyList<pMapEntityType> Monsters(Biome biome) => biome switch
    {
        Biome.Desert => [.. Night, Scorpion, Scorpion, Scorpion, Scorpion, Scorpion],
        Biome.Savanna => [.. Night, Scorpion, Scorpion],
        Biome.Swamp => [.. Night, Slime, Slime, Witch],
        Biome.ForestHills => [.. Night, Vindicator, Evoker],
        _ => Night,
    };
}
