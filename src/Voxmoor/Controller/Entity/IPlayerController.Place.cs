namespace Voxmoor.Controller.Entity;

// Where the player is, in the client's coordinates.
public partial interface IPlayerController
{
    Vector3 Position { get; }

    /// <summary>The block that the feet are in.</summary>
    Vector3i Position3I { get; }

    Vector2i ChunkPosition { get; }

    /// <summary>Of length 1.</summary>
    Vector3 LookDirection { get; }

    RespawnState RespawnState { get; set; }
}
