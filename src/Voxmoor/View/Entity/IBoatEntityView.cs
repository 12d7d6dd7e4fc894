/*
 * Extends the riding view with paddles driven by forward and strafe values.
 */
namespace Voxmoor.View.Entity;

public interface IBoatEntityView : IRidingEntityView
{
    /// <summary>Moves the paddles.</summary>
    void UpdateForwardAndStrafing(float forward, float strafe);
}
