/*
 * Registers who keeps the views of map entities, dropped items, splashes and enemies, the services
 * for entity views and collisions, and the models of three mobs. The managers are Single, so a
 * class that adds a view and a class that looks it up meet in the same manager.
 */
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
        // C# does not accept an unbound generic as a type argument, so the pair goes in as Type
        // objects. One line then covers ICollisionEntityService for whatever type it is closed
        // over.
        Open(typeof(ICollisionEntityService<>), typeof(CollisionEntityService<>));
        // Into narrows the binding to PhantomMobView; another class that asks for
        // IEntityMovementInterpolator gets nothing from here.
        Phase(static container => container.Bind<IEntityMovementInterpolator>()
            .ToMethod(static _ => new SmoothMovementInterpolator(0.02f, 0.2f)).Into(typeof(PhantomMobView)));
        Template<ZombieAdultMobTemplate>("Entity/Zombie", "Zombie", MapEntityViewManager.MobsHolderName);
        Template<ZombieMobTemplate>("Entity/ZombieBaby", "ZombieBaby", MapEntityViewManager.MobsHolderName);
        Template<SkeletonMobTemplate>("Entity/Skeleton", "Skeleton", MapEntityViewManager.MobsHolderName);
    }
}
