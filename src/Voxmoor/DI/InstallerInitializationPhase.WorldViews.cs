using Voxmoor.Model.DamageSource;
using Voxmoor.Model.Entity;
using Voxmoor.View.Audio;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Game;
using Voxmoor.View.Game.PortalSFX;
using Voxmoor.View.Map;
using Voxmoor.View.SFX;
using Voxmoor.View.Shared.Windows.NameTagInputWindow;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>What stands, moves and glows in the world, and some more windows.</summary>
    private void BindWorldViews()
    {
        Transient<IChunkletSceneObject, ChunkletSceneObject>();
        Transient<IChunkletColliderSceneObject, ChunkletColliderSceneObject>();
        Single<IDamageSourceLibrary, DamageSourceLibrary>();
        Phase(static container => container.Bind<IEntityMovementInterpolator>().To<SmoothMovementInterpolator>().Into(typeof(Player)));
        Transient<IEntityMovementInterpolator, EntityMovementInterpolator>();
        Single<NameTagInputDialog>();
    }
}
