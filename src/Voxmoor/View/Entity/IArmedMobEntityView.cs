/*
 * Adds to a mob's view a way to end its aiming.
 */
namespace Voxmoor.View.Entity;

public interface IArmedMobEntityView : IMobEntityView
{
    void StopAimingAnimation();
}
