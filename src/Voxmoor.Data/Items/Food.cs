/*
 * Maps item numbers to hunger points through one fixed table, with separate constants for a bite
 * of cake and for the poisonous kind of fish.
 */
namespace Voxmoor.Data.Items;

/// <summary>How many points of hunger eating an item takes away, out of 20.</summary>
public static class Food
{
    /// <summary>
    /// Keyed by item number alone, so the kinds of raw fish share one value. The cake has no entry,
    /// because it counts by the bite.
    /// </summary>
    private static readonly Dictionary<int, int> Points = new()
    {
        [Ids.AppleId] = 4,
        [Ids.MushroomStewId] = 6,
        [Ids.BreadId] = 5,
        [Ids.RawPorkchopId] = 3,
        [Ids.CookedPorkchopId] = 8,
        [Ids.GoldAppleId] = 4,
        [Ids.Fish] = 2,
        [Ids.CookedFish] = 5,
        [Ids.CookieId] = 2,
        [Ids.MelonId] = 2,
        [Ids.RawBeefId] = 3,
        [Ids.SteakId] = 8,
        [Ids.RawChickenId] = 2,
        [Ids.CookedChickenId] = 6,
        [Ids.RottenFleshId] = 4,
        [Ids.SpiderEyeId] = 2,
        [Ids.CarrotId] = 3,
        [Ids.PotatoId] = 1,
        [Ids.CookedPotatoId] = 5,
        [Ids.PoisonousPotatoId] = 2,
        [Ids.GoldenCarrot] = 6,
        [Ids.PumpkinPieId] = 8,
        [Ids.RawRabbit] = 3,
        [Ids.CookedRabbit] = 5,
        [Ids.RabbitStew] = 10,
        [Ids.RawMuttonId] = 2,
        [Ids.CookedMuttonId] = 6,
        [Ids.BeetrootId] = 1,
        [Ids.BeetrootSoup] = 6,
        [Ids.SweetBerriesItemId] = 2,
        [Ids.HoneyBottleItemId] = 6,
    };

    /// <summary>One bite of a cake.</summary>
    public const int CakeBite = 2;

    /// <summary>The kind of raw fish that poisons.</summary>
    public const int Pufferfish = 3;

    /// <summary>
    /// An item without an entry gives 0 instead of an exception: steak gives 8, a stick 0.
    /// </summary>
    public static int PointsOf(int itemId) => Points.GetValueOrDefault(itemId);
}
