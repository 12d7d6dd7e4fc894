/*
 * Holds one set of item ids for each kind of animal or group that eats alike, so that callers can
 * ask whether an item is in it. The private Of builds the sets once, when the class is first used,
 * and the fields show them as read-only. The ids come from Ids through the static using.
 */
using static Voxmoor.Data.Ids;

namespace Voxmoor.Data.Entities;

/// <summary>The items that animals can be fed and bred with.</summary>
public static class Diets
{
    /// <summary>Cows, sheep and goats.</summary>
    public static readonly IReadOnlySet<int> Grazer = Of(WheatId);

    /// <summary>Horses, donkeys and mules. Only tame ones are offered hay.</summary>
    public static readonly IReadOnlySet<int> Equine = Of(AppleId, WheatId, SugarId, GoldAppleId, GoldenCarrot, HayBale);

    /// <summary>Chickens and ostriches.</summary>
    public static readonly IReadOnlySet<int> Bird = Of(SeedsId, PumpkinSeedsId, MelonSeedsId, BeetrootSeeds);

    /// <summary>
    /// Raw and cooked meat have different ids, so both must be listed.
    /// </summary>
    public static readonly IReadOnlySet<int> Wolf = Of(
        RawPorkchopId, CookedPorkchopId, RawBeefId, SteakId, RawChickenId, CookedChickenId, RawRabbit, CookedRabbit, RawMuttonId, CookedMuttonId,
        RottenFleshId);

    public static readonly IReadOnlySet<int> Pig = Of(CarrotId, PotatoId, BeetrootId);
    public static readonly IReadOnlySet<int> Rabbit = Of(DandelionId, CarrotId, GoldenCarrot);
    public static readonly IReadOnlySet<int> Ocelot = Of(Fish);
    public static readonly IReadOnlySet<int> Fox = Of(SweetBerriesItemId);
    public static readonly IReadOnlySet<int> Panda = Of(BambooId);
    public static readonly IReadOnlySet<int> Camel = Of(CactusId);
    public static readonly IReadOnlySet<int> Bee = Of(DandelionId, FlowersId);
    /// <summary>
    /// An empty set, not null, so a lookup simply finds nothing.
    /// </summary>
    public static readonly IReadOnlySet<int> None = Of();

    /// <summary>
    /// Repeated ids collapse into one, and a call without arguments gives an empty set.
    /// </summary>
    private static HashSet<int> Of(params int[] itemIds) => [.. itemIds];
}
