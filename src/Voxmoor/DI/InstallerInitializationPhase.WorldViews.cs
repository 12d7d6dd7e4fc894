using Voxmoor.Model.DamageSource;
using Voxmoor.Model.Entity;
using Voxmoor.View.Audio;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Game;
using Voxmoor.View.Game.PortalSFX;
using Voxmoor.View.Game.SpawnZoneHighlighter;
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
        Single<IBlockCrashSfxView, BlockCrashSfxView>();
        Single<IBlockHitSfxView, BlockHitSfxView>();
        Transient<IChestHighlighterSceneObject, ChestHighlighterSceneObject>();
        Single<IDamageSourceLibrary, DamageSourceLibrary>();
        Transient<ISoulFxView, SoulFxView>();
        Transient<IHomePointSceneObject, HomePointSceneObject>();
        Single<IDestinationReachSceneObject, DestinationReachSceneObject>();
        Transient<IWayPointSceneObject, WayPointSceneObject>();
        Single<IReportProblemDialog, ReportProblemDialog>();
        Phase(static container => container.Bind<IEntityMovementInterpolator>().To<SmoothMovementInterpolator>().Into(typeof(Player)));
        Transient<IEntityMovementInterpolator, EntityMovementInterpolator>();
        Transient<ITeleportSFXView, TeleportSFXView>();
        Single<NameTagInputDialog>();
    }
}
