/*
 * Moves the crumb particles to the spot being hit, turns them towards a given point and plays them
 * until DigStop stops the system.
 */
using Testables;
using Testables.Module;

namespace Voxmoor.View.SFX;

public class BlockHitSfxView([Resource("Particles/BlockHit")] TestableSceneObject obj)
    : CrumbsView(obj, 0.00625f), IBlockHitSfxView
{
    public void ItemOnHitTargetBlock(Vector3 position, Vector3 lookAt, Vector2 textureOffset, Color color)
    {
        Show(textureOffset, color);
        Transform.Position = position;
        Transform.LookAt(lookAt);
        System.Play();
    }

    public void DigStop() => System.Stop();
}
