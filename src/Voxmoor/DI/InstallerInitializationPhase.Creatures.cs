using Voxmoor.Model.Entity;
using Voxmoor.Service.Collision;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Mobs;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Everything that the server moves: the views and who keeps them.</summary>
    private void BindCreatures()
    {
        Single<IMapEntityViewManager, MapEntityViewManager>();
        Single<IDroppableItemViewManager, DroppableItemViewManager>();
        Single<ISplashEntityViewManager, SplashEntityViewManager>();
        Single<IEnemyViewManager, EnemyViewManager>();
        Single<IEntityViewService, EntityViewService>();
        Single<IProjectileCollisionService, ProjectileCollisionService>();
        Open(typeof(ICollisionEntityService<>), typeof(CollisionEntityService<>));
        Phase(static container => container.Bind<IEntityMovementInterpolator>()
            .ToMethod(static _ => new SmoothMovementInterpolator(0.02f, 0.2f)).Into(typeof(PhantomMobView)));
        Transient<IBeeMob, BeeMob>();
        Transient<IBeeBabyMob, BeeBabyMob>();
        Transient<IBeeQueenMob, BeeQueenMob>();
        Transient<IMagicFlowerMob, MagicFlowerMob>();
        Template<ZombieAdultMobTemplate>("Entity/Zombie", "Zombie", MapEntityViewManager.MobsHolderName);
        Template<ZombieMobTemplate>("Entity/ZombieBaby", "ZombieBaby", MapEntityViewManager.MobsHolderName);
        Template<SkeletonMobTemplate>("Entity/Skeleton", "Skeleton", MapEntityViewManager.MobsHolderName);
        Transient<ICowMobView, CowMobView>();
        Transient<ICalfMobView, CalfMobView>();
        Transient<IPigMobView, PigMobView>();
        Transient<IPigletMobView, PigletMobView>();
        Transient<ISheepAdultMobView, SheepAdultMobView>();
        Transient<ILambMobView, LambMobView>();
        Transient<IGoatMobView, GoatMobView>();
        Transient<IGoatlingMobView, GoatlingMobView>();
        Transient<IChickenAdultMobView, ChickenAdultMobView>();
        Transient<IChickMobView, ChickMobView>();
        Transient<IOstrichMobView, OstrichMobView>();
        Transient<IOstrichBabyMobView, OstrichBabyMobView>();
        Transient<IRabbitMobView, RabbitMobView>();
        Transient<IRabbitChildMobView, RabbitChildMobView>();
        Transient<IHorseMobView, HorseMobView>();
        Transient<IFoalMobView, FoalMobView>();
        Transient<IDonkeyMobView, DonkeyMobView>();
        Transient<IDonkeyBabyMobView, DonkeyBabyMobView>();
        Transient<IMuleMobView, MuleMobView>();
        Transient<IMuleBabyMobView, MuleBabyMobView>();
        Transient<ICamelMobView, CamelMobView>();
        Transient<ICamelBabyMobView, CamelBabyMobView>();
        Transient<IWolfMobView, WolfMobView>();
        Transient<IWolflingMobView, WolflingMobView>();
        Transient<IOcelotMobView, OcelotMobView>();
        Transient<IOcelotKittenMobView, OcelotKittenMobView>();
        Transient<IFoxMobView, FoxMobView>();
        Transient<IFoxBabyMobView, FoxBabyMobView>();
        Transient<IPandaMobView, PandaMobView>();
        Transient<IPandaBabyMobView, PandaBabyMobView>();
        Transient<IBatMobView, BatMobView>();
        Transient<IBeeMobView, BeeMobView>();
        Transient<IBeeBabyMobView, BeeBabyMobView>();
        Transient<IBeeQueenMobView, BeeQueenMobView>();
        Transient<IMagicFlowerMobView, MagicFlowerMobView>();
        Transient<ISpiderMobView, SpiderMobView>();
        Transient<IScorpionMobView, ScorpionMobView>();
        Transient<ISilverfishMobView, SilverfishMobView>();
        Transient<ICreeperMobView, CreeperMobView>();
        Transient<ISlimeMobView, SlimeMobView>();
        Transient<IPhantomMobView, PhantomMobView>();
        Transient<IZombieAdultMobView, ZombieAdultMobView>();
        Transient<IZombieBabyMobView, ZombieBabyMobView>();
        Transient<ISkeletonMobView, SkeletonMobView>();
        Transient<IEndermanMobView, EndermanMobView>();
        Transient<IIronGolemMobView, IronGolemMobView>();
        Transient<IWitchMobView, WitchMobView>();
        Transient<IEvokerMobView, EvokerMobView>();
        Transient<IVindicatorMobView, VindicatorMobView>();
        Transient<IVexMobView, VexMobView>();
        Transient<IUnknownMobView, UnknownMobView>();
        Transient<ITraderEntityView, TraderEntityView>();
        Transient<IBoatEntityView, BoatEntityView>();
        Transient<IEvokerFangsEntityView, EvokerFangsEntityView>();
        Transient<IDroppableItemView, DroppableItemView>();
        Transient<IFallingBlockEntityView, FallingBlockEntityView>();
        Transient<ITNTItemView, TNTItemView>();
        Transient<ILightningEntityView, LightningEntityView>();
        Transient<IArrowEntityView, ArrowEntityView>();
        Transient<IEggEntityView, EggEntityView>();
        Transient<ISpawnEggEntityView, SpawnEggEntityView>();
        Transient<IEnderPearlEntityView, EnderPearlEntityView>();
        Transient<ISnowballEntityView, SnowballEntityView>();
        Transient<ISplashEntityView, SplashEntityView>();
        Transient<IFireballEntityView, FireballEntityView>();
        Transient<IUnknownProjectileEntityView, UnknownProjectileEntityView>();
    }
}
