using Voxmoor.Model.Options;
using Voxmoor.Model.View.GameConfiguration;

namespace Voxmoor.Service.Options;

/// <summary>The one writer of the rules that span several preferences.</summary>
public interface IOptionsService
{
    /// <summary>Whether the potion may be offered once more.</summary>
    bool CanDisplayBuyInvPrPotionWindow { get; }

    int FillInventoryThresholdInPercent { get; }
    int HealthInPercentToShowBuyInvPrPotionDialog { get; }
    int MaxSquaredDistanceInChunksToShowTeleportButton { get; }

    /// <summary>−1 until the configuration has been processed.</summary>
    int MinFogDistanceInMeters { get; }

    IOptions Options { get; }

    void AddRecentJoinRoom(long roomId);

    void IncreaseNumberOfDisplayBuyInvPrPotionWindow();

    /// <summary>Restores the default options.</summary>
    void Reset();

    /// <summary>The season is over.</summary>
    void RestoreTexturePack();

    void SetEnemyMuted(long playerId, bool isMuted);

    /// <summary>Takes over the knobs of a configuration that was just processed.</summary>
    void SetGameConfigurationOptionsSettings(GlobalSettings settings, BundleSettings bundle);

    void SetGamesStartedAfterDeath(int count);

    /// <summary>Remembers the player's own pack.</summary>
    void SetSeasonalTexturePack(TexturePack seasonal);

    void SetTexturePack(TexturePack pack);

    void SetWSATouchControl(bool enabled);
}
