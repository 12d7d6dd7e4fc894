/*
 * Follows a respawn from none through running to done; the default value is None.
 */
namespace Voxmoor.Enums;

public enum RespawnState
{
    None = 0,
    Respawning = 1,
    Respawned = 2,
}
