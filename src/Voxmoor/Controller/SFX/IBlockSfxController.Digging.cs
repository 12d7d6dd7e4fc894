using Testables.Interface;

namespace Voxmoor.Controller.SFX;

// While a block is being dug.
public partial interface IBlockSfxController : IReleasable
{
    void DigStart(Vector3i blockPosition, Color32 particlesLight);

    void DigStop();

    /// <summary>A blow: sound and dust.</summary>
    void ItemOnHitTargetBlock(Vector3 eyePosition);
}
