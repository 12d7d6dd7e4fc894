namespace Voxmoor.Enums;

/// <summary>What the waiting screen waits for.</summary>
public enum WaitingType
{
    None = 0,
    Connecting = 1,
    Teleporting = 2,
    Restoration = 3,
    Saving = 4,
    Respawning = 5,
    RespawningWithCountdown = 6,
    Trading = 7,
    LeavingGame = 8,
}
