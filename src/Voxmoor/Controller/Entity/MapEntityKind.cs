/*
 * Holds the table that tells, for each kind of moving entity, which view and model classes belong
 * to it and how many views to prepare and keep. ByType leads from the server's type to one kind,
 * or to two where the young have a view of their own: Sheep has two entries, Spider one, so check
 * the length before reading the second. A type without an entry makes the indexer throw. The four
 * named kinds stand outside that table, All lists kinds for those who walk through them, and
 * MakeView builds a view from a kind.
 */
using GameEngine.Injection;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Mobs;

namespace Voxmoor.Controller.Entity;

/// <summary>One kind of what the server moves.</summary>
/// <param name="View">The class that shows it. It asks for its model, and the container has the rest.</param>
/// <param name="Start">Views that are made as soon as one is wanted.</param>
/// <param name="Max">Views that are kept while idle.</param>
/// <param name="AtOnce">Wanted so suddenly that its views are made beforehand.</param>
public sealed record MapEntityKind(Type View, Type Model, uint Start, uint Max, bool AtOnce)
{
    /// <summary>
    /// Not included in All, so code that walks All has to deal with this kind by itself. Start and
    /// Max are equal here: the 10 views made at first are also the most that are kept idle.
    /// </summary>
    public static readonly MapEntityKind Enemy = Of<EnemyBlockView, Enemy>(10, 10);
    /// <summary>
    /// Shares its model class with the Egg entry of ByType but has a view of its own, so the two
    /// remain different kinds.
    /// </summary>
    public static readonly MapEntityKind SpawnEgg = Of<SpawnEggEntityView, EggEntity>(3, 10, atOnce: true);
    public static readonly MapEntityKind UnknownProjectile = Of<UnknownProjectileEntityView, UnknownProjectileEntity>(3, 10, atOnce: true);
    /// <summary>
    /// With a start of 0 no views are made in advance, yet up to 20 may be kept once they are idle.
    /// </summary>
    public static readonly MapEntityKind UnknownMob = Of<UnknownMobView, UnknownMob>(0, 20);

    /// <summary>The grown one, then its young if that is a kind of its own.</summary>
    public static readonly IReadOnlyDictionary<pMapEntityType, MapEntityKind[]> ByType = new Dictionary<pMapEntityType, MapEntityKind[]>
    {
        [pMapEntityType.ItemEntity] = [Of<DroppableItemView, DroppableItem>(20, 100)],
        [pMapEntityType.Pig] = [Of<PigMobView, PigMob>(10, 20), Of<PigletMobView, PigletMob>(10, 20)],
        [pMapEntityType.Sheep] = [Of<SheepAdultMobView, SheepMob>(10, 20), Of<LambMobView, LambMob>(10, 20)],
        [pMapEntityType.Cow] = [Of<CowMobView, CowMob>(10, 20), Of<CalfMobView, CalfMob>(10, 20)],
        [pMapEntityType.Zombie] = [Of<ZombieAdultMobView, ZombieMob>(10, 20), Of<ZombieBabyMobView, ZombieBabyMob>(10, 20)],
        [pMapEntityType.Spider] = [Of<SpiderMobView, SpiderMob>(10, 20)],
        [pMapEntityType.Arrow] = [Of<ArrowEntityView, ArrowEntity>(15, 40, atOnce: true)],
        [pMapEntityType.Creeper] = [Of<CreeperMobView, CreeperMob>(10, 20)],
        [pMapEntityType.Chicken] = [Of<ChickenAdultMobView, ChickenMob>(10, 20), Of<ChickMobView, ChickMob>(10, 20)],
        [pMapEntityType.Snowball] = [Of<SnowballEntityView, SnowballEntity>(5, 10, atOnce: true)],
        [pMapEntityType.Rabbit] = [Of<RabbitMobView, RabbitMob>(10, 20), Of<RabbitChildMobView, RabbitChildMob>(10, 20)],
        [pMapEntityType.Slime] = [Of<SlimeMobView, SlimeMob>(5, 10)],
        [pMapEntityType.PrimedTnt] = [Of<TNTItemView, TNTItem>(10, 20)],
        [pMapEntityType.Skeleton] = [Of<SkeletonMobView, SkeletonMob>(10, 20)],
        [pMapEntityType.SplashPotion] = [Of<SplashEntityView, SplashEntity>(5, 10, atOnce: true)],
        [pMapEntityType.Egg] = [Of<EggEntityView, EggEntity>(5, 10, atOnce: true)],
        [pMapEntityType.Lightning] = [Of<LightningEntityView, LightningEntity>(1, 1, atOnce: true)],
        [pMapEntityType.FallingBlock] = [Of<FallingBlockEntityView, FallingBlockEntity>(10, 20)],
        [pMapEntityType.Witch] = [Of<WitchMobView, WitchMob>(5, 10)],
        [pMapEntityType.Ocelot] = [Of<OcelotMobView, OcelotMob>(10, 20), Of<OcelotKittenMobView, OcelotKittenMob>(10, 20)],
        [pMapEntityType.Wolf] = [Of<WolfMobView, WolfMob>(15, 30), Of<WolflingMobView, WolflingMob>(15, 30)],
        [pMapEntityType.Silverfish] = [Of<SilverfishMobView, SilverfishMob>(5, 10)],
        [pMapEntityType.IronGolem] = [Of<IronGolemMobView, IronGolemMob>(5, 10)],
        [pMapEntityType.Enderman] = [Of<EndermanMobView, EndermanMob>(10, 20)],
        [pMapEntityType.Trader] = [Of<TraderEntityView, TraderEntity>(1, 2)],
        [pMapEntityType.GhastFireball] = [Of<FireballEntityView, FireballEntity>(5, 10, atOnce: true)],
        [pMapEntityType.Fireball] = [Of<FireballEntityView, FireballEntity>(5, 10, atOnce: true)],
        [pMapEntityType.Camel] = [Of<CamelMobView, CamelMob>(10, 20), Of<CamelBabyMobView, CamelBabyMob>(10, 20)],
        [pMapEntityType.Goat] = [Of<GoatMobView, GoatMob>(5, 10), Of<GoatlingMobView, GoatlingMob>(5, 10)],
        [pMapEntityType.Ostrich] = [Of<OstrichMobView, OstrichMob>(10, 20), Of<OstrichBabyMobView, OstrichBabyMob>(10, 20)],
        [pMapEntityType.Scorpion] = [Of<ScorpionMobView, ScorpionMob>(10, 20)],
        [pMapEntityType.Evoker] = [Of<EvokerMobView, EvokerMob>(5, 100)],
        [pMapEntityType.EvokerFang] = [Of<EvokerFangsEntityView, EvokerFangsEntity>(5, 10)],
        [pMapEntityType.Vex] = [Of<VexMobView, VexMob>(5, 10)],
        [pMapEntityType.Vindicator] = [Of<VindicatorMobView, VindicatorMob>(5, 10)],
        [pMapEntityType.Horse] = [Of<HorseMobView, HorseMob>(10, 20), Of<FoalMobView, FoalMob>(10, 20)],
        [pMapEntityType.Donkey] = [Of<DonkeyMobView, DonkeyMob>(10, 20), Of<DonkeyBabyMobView, DonkeyBabyMob>(10, 20)],
        [pMapEntityType.Mule] = [Of<MuleMobView, MuleMob>(10, 20), Of<MuleBabyMobView, MuleBabyMob>(10, 20)],
        [pMapEntityType.SmallBoat] = [Of<BoatEntityView, BoatEntity>(10, 20)],
        [pMapEntityType.Fox] = [Of<FoxMobView, FoxMob>(10, 20), Of<FoxBabyMobView, FoxBabyMob>(10, 20)],
        [pMapEntityType.Bat] = [Of<BatMobView, BatMob>(10, 30)],
        [pMapEntityType.Phantom] = [Of<PhantomMobView, PhantomMob>(10, 30)],
        [pMapEntityType.Panda] = [Of<PandaMobView, PandaMob>(5, 20), Of<PandaBabyMobView, PandaBabyMob>(5, 20)],
        [pMapEntityType.EnderPearl] = [Of<EnderPearlEntityView, EnderPearlEntity>(0, 5, atOnce: true)],
        [pMapEntityType.Bee] = [Of<BeeMobView, BeeMob>(10, 30), Of<BeeBabyMobView, BeeBabyMob>(10, 20)],
        [pMapEntityType.MagicFlower] = [Of<MagicFlowerMobView, MagicFlowerMob>(0, 10)],
        [pMapEntityType.BeeQueen] = [Of<BeeQueenMobView, BeeQueenMob>(0, 1)],
    };

    /// <summary>
    /// Distinct works by value, because records compare their members. GhastFireball and Fireball
    /// have equal entries and come out as one kind; giving one of them another Start or Max would
    /// yield two kinds with the same view class. The query runs anew on each enumeration but
    /// returns the same stored instances. Static fields are initialized from top to bottom, so as a
    /// field placed above ByType this would find it null.
    /// </summary>
    public static IEnumerable<MapEntityKind> All => ByType.Values.SelectMany(kinds => kinds)
        .Concat([SpawnEgg, UnknownProjectile, UnknownMob]).Distinct();

    /// <summary>
    /// The model is instantiated first and passed to the view as an argument; the container
    /// resolves the view's other dependencies. The cast holds for kinds made through Of, whereas
    /// the record's public constructor accepts any type.
    /// </summary>
    public IMapEntityView MakeView(Container container) => (IMapEntityView)container.Instantiate(View, container.Instantiate(Model));

    /// <summary>
    /// The constraints let the compiler reject a class that isn't a view or a model, which the
    /// plain Type values of the record can't do. Nothing compares start with max, so keep start at
    /// or below max when adding an entry. Leaving out atOnce means that views are made only when
    /// the first is wanted.
    /// </summary>
    private static MapEntityKind Of<TView, TModel>(uint start, uint max, bool atOnce = false) where TView : IMapEntityView where TModel : IEntity =>
        new(typeof(TView), typeof(TModel), start, max, atOnce);
}
