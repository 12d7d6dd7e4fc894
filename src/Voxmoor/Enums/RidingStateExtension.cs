/*
 * Counts a mob as ridden whether or not the player steers it; a boat doesn't count.
 */
namespace Voxmoor.Enums;

public static class RidingStateExtension
{
    public static bool IsRidingMob(this RidingState state) =>
        state is RidingState.UncontrolledRiding or RidingState.ControlledRidingMob;
}
