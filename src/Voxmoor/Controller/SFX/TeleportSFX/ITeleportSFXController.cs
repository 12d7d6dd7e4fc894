using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.SFX.TeleportSFX;

/// <summary>Rings where players come and go.</summary>
public interface ITeleportSFXController : IReleasable
{
    /// <summary>Shows them, unless that player has some already.</summary>
    void Create(long targetId, Vector3 position, HandGesture handGesture);
}
