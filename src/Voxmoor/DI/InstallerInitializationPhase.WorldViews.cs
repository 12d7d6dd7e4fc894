/*
 * Registers the objects that are drawn or heard in the world, such as chunklets, clouds, way
 * points and effects, together with a few dialogs. The calls queue phases on the main container
 * and build nothing themselves. Things that can exist many times are bound as Transient, while
 * views that serve the whole world are Single, so state kept in a Single is shared by all its
 * users.
 */
using Voxmoor.Model.DamageSource;
using Voxmoor.Model.Entity;
using Voxmoor.View.Audio;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Environment;
using Voxmoor.View.Map;
using Voxmoor.View.SFX;
using Voxmoor.View.Shared.Windows.NameTagInputWindow;
using Voxmoor.View.Shared.Windows.ReportProblemView;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>What stands, moves and glows in the world, and some more windows.</summary>
    private void BindWorldViews()
    {
        Transient<IChunkletSceneObject, ChunkletSceneObject>();
        Transient<ITextMeshSceneObject, TextMeshSceneObject>();
        Transient<IEnchantedTableBookSceneObject, EnchantedTableBookSceneObject>();
        Transient<IChunkletColliderSceneObject, ChunkletColliderSceneObject>();
        Transient<ICloudSceneObject, CloudSceneObject>();
        Transient<ISunSceneObject, SunSceneObject>();
        Transient<IStarSceneObject, StarSceneObject>();
        Transient<IMoonSceneObject, MoonSceneObject>();
        Single<IBlockCrashSfxView, BlockCrashSfxView>();
        Single<IBlockHitSfxView, BlockHitSfxView>();
        Transient<ISoundSourceView, SoundSourceView>();
        Transient<IChestHighlighterSceneObject, ChestHighlighterSceneObject>();
        // Has no contract of its own, so it's requested by class.
        Transient<PhysicsDeathAnimation>();
        Single<IDamageSourceLibrary, DamageSourceLibrary>();
        Transient<ISoulFxView, SoulFxView>();
        Transient<IHomePointSceneObject, HomePointSceneObject>();
        Single<IDestinationReachSceneObject, DestinationReachSceneObject>();
        Transient<IWayPointSceneObject, WayPointSceneObject>();
        Single<IReportProblemDialog, ReportProblemDialog>();
        Single<IWeatherView, WeatherView>();
        // Two bindings of one contract: this one holds only for what is injected into Player, and
        // keeps a single smooth interpolator. The next has no condition and serves the other
        // entities without sharing one object, so their interpolation states stay apart.
        Phase(static container => container.Bind<IEntityMovementInterpolator>().To<SmoothMovementInterpolator>().Into(typeof(Player)));
        Transient<IEntityMovementInterpolator, EntityMovementInterpolator>();
        Transient<IEntityFoodParticles, EntityFoodParticles>();
        BindEntityParticles();
        Transient<ITeleportSFXView, TeleportSFXView>();
        Single<NameTagInputDialog>();
    }
}
