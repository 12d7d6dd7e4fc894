namespace Voxmoor.Controller.Entity;

/// <summary>Steers the local player.</summary>
public partial interface IPlayerController
{
    /// <summary>The horizontal direction that the player looks in.</summary>
    CardinalDirections GetPlayerDirection();
}
