namespace Voxmoor.Enums;

/// <summary>What the player rides and who steers.</summary>
public enum RidingState
{
    None = 0,
    UncontrolledRiding = 1,
    ControlledRidingMob = 2,
    ControlledBoat = 3,
}
