using Voxmoor.Enums.View;
using Zorv.Model;

namespace Voxmoor.Module.Map.Death.Model;

public interface IDeath
{
    string DeathMessage { get; }
    string DeathCoordinate { get; }
    RespawnSettings RespawnSettings { get; }

    /// <summary>Something that the player lost in this death still lies on the ground.</summary>
    bool HasLostItems { get; }

    /// <summary>The player died with things in his bag. What he has now may be bought since, and is his.</summary>
    bool HadItems { get; set; }

    void Init(string message, string deathCoordinate, RespawnSettings respawnSettings);

    void AddLostItem(long id);

    /// <returns>Whether it was one.</returns>
    bool RemoveLostItem(long id);
}

/// <summary>The last death of the player, and the ways back.</summary>
public sealed class Death : BaseModel, IDeath
{
    private readonly HashSet<long> _lostItems = [];

    public string DeathMessage { get; private set; } = "";
    public string DeathCoordinate { get; private set; } = "";
    public RespawnSettings RespawnSettings { get; private set; }
    public bool HasLostItems => _lostItems.Count > 0;
    public bool HadItems { get; set; }

    public void Init(string message, string deathCoordinate, RespawnSettings respawnSettings) =>
        (DeathMessage, DeathCoordinate, RespawnSettings) = (message, deathCoordinate, respawnSettings);

    public void AddLostItem(long id) => _lostItems.Add(id);

    public bool RemoveLostItem(long id) => _lostItems.Remove(id);
}
