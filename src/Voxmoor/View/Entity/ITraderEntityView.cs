/*
 * Lets a living entity's view be given a target to look at.
 */
namespace Voxmoor.View.Entity;

public interface ITraderEntityView : ILivingMapEntityView
{
    void SetLookTarget(ILookTarget target);
}
