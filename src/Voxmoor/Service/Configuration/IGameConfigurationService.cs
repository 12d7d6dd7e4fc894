using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization.Data;

namespace Voxmoor.Service.Configuration;

/// <summary>Which modes and servers there are, and which of them the player uses.</summary>
public interface IGameConfigurationService
{
    /// <summary>A configuration is in force; true for the first of the run. Raised on the main thread.</summary>
    event Action<bool>? ConfigurationObtained;

    AdsConfiguration AdsConfiguration { get; }

    /// <summary>None before the first announcement.</summary>
    IGameConfiguration Configuration { get; }

    GameConfigurationMode? LastPlayedMode { get; set; }

    /// <summary>The latest text that was received.</summary>
    string RawConfigurationText { get; }

    /// <summary>Hosts the mode chosen last; none before one was chosen.</summary>
    GameConfigurationServer Server { get; set; }

    /// <summary>A first launch may go straight into the first mode.</summary>
    bool SkipMainMenu { get; }

    bool IsCreativeOnlyBuild { get; }
    bool IsSurvivalOnlyBuild { get; }
    bool TvBlockDialogEnabled { get; }

    /// <summary>Uses a good cached copy at once and asks the configuration server for a newer one.</summary>
    void DownloadConfiguration();

    /// <summary>The translations that came for the current server.</summary>
    DynamicLocalization GetDynamicLocalization();

    string GetGameModeTitle(GameType gameType, pRoom? room);
    GameConfigurationMode? GetModeByGameType(GameType gameType);
    GameConfigurationMode? GetModeById(int id);
    GameConfigurationMode? GetFirstNonContainerMode();
    GameConfigurationMode? GetModeByRoomId(long roomId, GameType? gameType = null);
    GameConfigurationMode? GetModeForGlobalGameType(GlobalGameType gameType);
    GameConfigurationMode? GetModeForRoom(pRoom room);
    List<GameConfigurationMode> GetModesByRoomId(long roomId, GlobalGameType? globalGameType = null);
    List<GameConfigurationMode> GetModesByServerId(int id);
    GameConfigurationServer? GetServerById(long serverId);
    bool HasRoom(long roomId);

    /// <summary>Whether some mode is hosted there.</summary>
    bool HasServer(int id);

    void ResetSkipMainMenu();

    /// <summary>Also chooses the server, one that accepts this build if there is any, and remembers the mode.</summary>
    void SetLastPlayedMode(GameConfigurationMode gameConfigurationMode);

    /// <summary>The mode with this id, or else the first one that can be played.</summary>
    void SetLastPlayedMode(int id);

    void UpdateModesPlayersCount(IList<pRoom> rooms);
}
