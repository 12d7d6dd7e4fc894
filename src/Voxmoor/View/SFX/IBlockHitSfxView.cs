using GameEngine.Graphics;
using Testables.Interface;

namespace Voxmoor.View.SFX;

/// <summary>The dust of a block that is being dug.</summary>
public interface IBlockHitSfxView : IReleasable
{
    /// <param name="lookAt">The eye that the dust flies to.</param>
    /// <param name="textureOffset">The place in the atlas that gives the colours.</param>
    void ItemOnHitTargetBlock(Vector3 position, Vector3 lookAt, Vector2 textureOffset, Color color);

    void DigStop();

    void UpdateMaterial(Material material);
}
