/*
 * Keeps the message, the place and the respawn settings of the latest death for the death window.
 */
using Voxmoor.Enums.View;
using Zorv.Model;

namespace Voxmoor.Module.Map.Death.Model;

public interface IDeath
{
    string DeathMessage { get; }
    string DeathCoordinate { get; }
    RespawnSettings RespawnSettings { get; }

    void Init(string message, string deathCoordinate, RespawnSettings respawnSettings);
}

/// <summary>The last death of the player, and the ways back.</summary>
public sealed class Death : BaseModel, IDeath
{
    public string DeathMessage { get; private set; } = "";
    public string DeathCoordinate { get; private set; } = "";
    public RespawnSettings RespawnSettings { get; private set; }

    /// <summary>
    /// Replaces all three values together, so nothing of an earlier death is left. It publishes no
    /// update, so the caller shows the view afterwards.
    /// </summary>
    public void Init(string message, string deathCoordinate, RespawnSettings respawnSettings) =>
        (DeathMessage, DeathCoordinate, RespawnSettings) = (message, deathCoordinate, respawnSettings);
}
