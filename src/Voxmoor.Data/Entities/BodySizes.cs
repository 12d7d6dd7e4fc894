namespace Voxmoor.Data.Entities;

/// <summary>The boxes of players and of everything that moves on a map, by the type number in its messages.</summary>
public static class BodySizes
{
    public static readonly BodySize Player = new(1.8f, 0.6f);

    /// <summary>How far below the top of the box a player's eyes are.</summary>
    public const float EyeOffset = 0.2f;

    private static readonly BodySize Default = new(1, 1);

    private static readonly Dictionary<int, (BodySize Grown, BodySize Baby)> ByType = new()
    {
        [1] = Same(0.4f, 0.4f),                      // dropped item
        [2] = (new(1, 1.5f), new(0.5f, 0.75f)),      // pig
        [3] = (new(1.3f, 0.9f), new(0.65f, 0.5f)),   // sheep
        [4] = (new(1.3f, 0.9f), new(0.65f, 0.95f)),  // cow
        [5] = (new(1.95f, 0.6f), new(0.975f, 0.4f)), // zombie
        [6] = Same(0.9f, 0.9f),                      // spider
        [7] = Same(0.07f, 0.07f),                    // arrow
        [8] = Same(1.8f, 0.6f),                      // creeper
        [9] = (new(0.7f, 0.4f), new(0.35f, 0.45f)),  // chicken
        [10] = Same(0.25f, 0.25f),                   // snowball
        [11] = (new(0.7f, 0.7f), new(0.35f, 0.35f)), // rabbit
        [14] = Same(1.99f, 0.6f),                    // skeleton
        [15] = Same(0.4f, 0.4f),                     // splash potion
        [16] = Same(0.25f, 0.25f),                   // egg
        [17] = Same(0, 0),                           // lightning
        [19] = Same(1.95f, 0.6f),                    // witch
        [20] = (new(0.7f, 0.6f), new(0.35f, 0.3f)),  // ocelot
        [21] = (new(0.85f, 0.6f), new(0.425f, 0.3f)),// wolf
        [22] = Same(0.3f, 0.4f),                     // silverfish
        [23] = Same(2.7f, 1.4f),                     // iron golem
        [24] = Same(2.9f, 0.6f),                     // enderman
        [27] = Same(2, 0.6f),                        // trader
        [29] = Same(0.3125f, 0.3125f),               // ghast's fireball
        [30] = (new(2.375f, 0.9f), new(1.1875f, 0.45f)), // camel
        [31] = (new(1.3f, 0.9f), new(0.65f, 0.5f)),  // goat
        [32] = (new(1.7f, 0.9f), new(1, 0.45f)),     // ostrich
        [33] = Same(0.9f, 0.9f),                     // scorpion
        [36] = Same(1.95f, 0.6f),                    // evoker
        [37] = Same(0.8f, 0.5f),                     // evoker's fangs
        [38] = Same(0.8f, 0.7f),                     // vex
        [40] = Same(0.3125f, 0.3125f),               // fireball
        [41] = Same(1.95f, 0.6f),                    // vindicator
        [42] = (new(1.6f, 0.99f), new(0.8f, 0.6982f)),  // horse
        [43] = (new(1.5f, 0.99f), new(0.75f, 0.6982f)), // donkey
        [44] = (new(1.5f, 0.99f), new(0.75f, 0.6982f)), // mule
        [45] = Same(0.5625f, 0.99f),                 // boat
        [46] = (new(0.7f, 0.6f), new(0.35f, 0.3f)),  // fox
        [47] = Same(0.9f, 0.5f),                     // bat
        [48] = Same(0.5f, 0.9f),                     // phantom
        [49] = (new(1.25f, 1.3f), new(0.625f, 0.65f)), // panda
        [50] = Same(0.25f, 0.25f),                   // ender pearl
        [51] = (new(0.6f, 0.7f), new(0.3f, 0.35f)),  // bee
        [52] = Same(0.98f, 0.98f),                   // magic flower
        [53] = Same(2, 1),                           // bee queen
    };

    public static BodySize Of(int entityType, bool isBaby = false)
    {
        if (!ByType.TryGetValue(entityType, out var sizes))
            return Default;
        return isBaby ? sizes.Baby : sizes.Grown;
    }

    private static (BodySize, BodySize) Same(float height, float width)
    {
        var size = new BodySize(height, width);
        return (size, size);
    }
}
