/*
 * Answers questions about the modes and servers of the current configuration and keeps the
 * player's choice. Most lookups search the flat list, where a mode stands before its nested ones,
 * so the first match follows the order of the document. Server lookups and the build flags read
 * _configuration and need it to be set. SetLastPlayedMode picks Server along with the mode, and
 * GetDynamicLocalization depends on that choice.
 */
using Voxmoor.Enums.View.GameConfiguration;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization.Data;

namespace Voxmoor.Service.Configuration;

// Questions about modes and servers, and the choice of a mode.
public partial class GameConfigurationService
{
    /// <summary>
    /// An int and not a bool, so that Interlocked can test and set it in one step.
    /// </summary>
    private static int _isServerChecked;

    public GameConfigurationMode? LastPlayedMode { get; set; }
    public GameConfigurationServer Server { get; set; } = null!;
    public AdsConfiguration AdsConfiguration => _configuration!.AdsConfiguration;
    public bool TvBlockDialogEnabled => _configuration!.TvBlockDialogEnabled;
    /// <summary>
    /// Both flags look for the absence of the other type: with Creative and Survival modes present
    /// both are false, with neither both are true.
    /// </summary>
    public bool IsCreativeOnlyBuild => !_configuration!.HasType(GameConfigurationType.Survival);
    public bool IsSurvivalOnlyBuild => !_configuration!.HasType(GameConfigurationType.Creative);

    /// <summary>
    /// The mode is looked up first on purpose: before the first configuration the list is empty,
    /// the test ends there and _configuration is not touched.
    /// </summary>
    public bool SkipMainMenu => GetFirstNonContainerMode() is { } mode && mode.Type != GlobalGameType.OwnedRooms &&
                                Prefs.GamesStarted.Value == 0 && _configuration!.SkipMainMenu &&
                                mode.Server.UpdateUrgency != ClientUpdateUrgency.Critical;

    /// <summary>
    /// Changes only the configuration in memory; the next one that is processed brings its own
    /// value.
    /// </summary>
    public void ResetSkipMainMenu() => _configuration!.SkipMainMenu = false;

    public GameConfigurationMode? GetFirstNonContainerMode() => _flatListOfModes.Find(mode => !mode.IsContainer);

    public GameConfigurationMode? GetModeById(int id)
    {
        // int.MinValue means that no mode is asked for, so it gives null without a log entry.
        if (id == int.MinValue)
            return null;
        // Collects all matches, not just the first, to be able to report duplicates; the first one
        // still wins.
        var found = _flatListOfModes.FindAll(mode => mode.Id == id);
        if (found.Count > 1)
            Log.Warn($"Duplicate modes by id: {id}");
        else if (found.Count == 0)
            Log.Info(() => $"There is no modes by id: {id}");
        return found.FirstOrDefault();
    }

    public GameConfigurationMode? GetModeForGlobalGameType(GlobalGameType gameType) =>
        _flatListOfModes.Find(mode => mode.Type == gameType);

    public GameConfigurationMode? GetModeByGameType(GameType gameType) =>
        _flatListOfModes.Find(mode => mode.IsGameTypeEquals(gameType));

    /// <summary>
    /// Compares no server: if two servers both have a room 12, the mode that comes first in the
    /// list is returned. GetModeForRoom also checks the server.
    /// </summary>
    public GameConfigurationMode? GetModeByRoomId(long roomId, GameType? gameType = null) =>
        _flatListOfModes.Find(mode => mode.RoomId == roomId && (gameType is not { } type || mode.IsGameTypeEquals(type)));

    public List<GameConfigurationMode> GetModesByRoomId(long roomId, GlobalGameType? globalGameType = null) =>
        _flatListOfModes.FindAll(mode => mode.RoomId == roomId && (globalGameType == null || mode.Type == globalGameType));

    /// <summary>
    /// Rooms with an owner share the OwnedRooms mode of their server, so their own id is not
    /// compared.
    /// </summary>
    public GameConfigurationMode? GetModeForRoom(pRoom room) => _flatListOfModes.Find(mode =>
        mode.ServerId == room.ServerId && (room.HasOwnerId ? mode.Type == GlobalGameType.OwnedRooms : mode.RoomId == room.Id));

    public List<GameConfigurationMode> GetModesByServerId(int id) => _flatListOfModes.FindAll(mode => mode.ServerId == id);

    public bool HasRoom(long roomId) => _flatListOfModes.Exists(mode => mode.RoomId == roomId);

    public bool HasServer(int id) => _flatListOfModes.Exists(mode => mode.ServerId == id);

    public GameConfigurationServer? GetServerById(long serverId) =>
        _configuration!.Servers.Find(server => server.Id == serverId);

    /// <summary>
    /// Searches by id in the current configuration, because Server may be an object from an earlier
    /// one. If the id is gone, the result is an empty localization.
    /// </summary>
    public DynamicLocalization GetDynamicLocalization() =>
        GetServerById(Server.Id)?.DynamicLocalization ?? new DynamicLocalization();

    public string GetGameModeTitle(GameType gameType, pRoom? room)
    {
        if (room is not null && GetModeForRoom(room)?.CurrentCaptions.Top is { Length: > 0 } title)
            return title;
        Log.Error($"Missing Game Mode Title for game type: {gameType}");
        return gameType.ToLocalizedString();
    }

    public void SetLastPlayedMode(int id)
    {
        // If id 7 is unknown and the first playable mode has id 3, then 3 is chosen and saved.
        // With no playable mode, nothing changes.
        if ((GetModeById(id) ?? GetFirstNonContainerMode()) is { } mode)
            SetLastPlayedMode(mode);
    }

    public void SetLastPlayedMode(GameConfigurationMode gameConfigurationMode)
    {
        LastPlayedMode = gameConfigurationMode;
        // A container's own server is not used: the current one is kept, or else the first mode's
        // or the first in the list is taken.
        var server = gameConfigurationMode.IsContainer
            ? Server ?? _configuration!.Modes.FirstOrDefault()?.Server ?? _configuration.Servers[0]
            : gameConfigurationMode.Server;
        // Only Server is swapped here; LastPlayedMode stays as chosen, so its server and Server
        // may differ.
        if (server.UpdateUrgency == ClientUpdateUrgency.Critical)
            server = FindServerForThisBuild() ?? server;
        Server = server;
        Prefs.LastPlayedGameConfigurationMode.Value = gameConfigurationMode.Id;
    }

    public void UpdateModesPlayersCount(IList<pRoom> rooms)
    {
        Log.Info(() => $"UpdateModesPlayersCount: rooms.Count={rooms.Count}");
        foreach (var room in rooms)
        {
            if (DeviceInfo.IsDebugBuild)
                Log.Info(() => $"Room: id={room.Id} server_id={room.ServerId} online={room.Online}");
            // Several modes may share a room, and each gets the count.
            var modes = _flatListOfModes.FindAll(mode => mode.ServerId == room.ServerId && mode.RoomId == room.Id);
            foreach (var mode in modes)
                mode.SetOnlineCount(room.Online);
            if (modes.Count == 0)
            {
                Log.Warn("Got a room from the server with no mode binding. " +
                         $"pRoom: id = {room.Id}; server_id {room.ServerId}");
            }
        }
    }

    /// <summary>Notes in the log, once in a run, when the configuration server's name leads nowhere.</summary>
    public static void CheckConfigServerAddr()
    {
        // The address is tested first, so one that can't be parsed does not use up the single
        // check. Exchange returns the old value: 0 for the first caller, 1 for later ones.
        if (!Uri.TryCreate(Constants.ConfigServerURL, UriKind.Absolute, out var server) ||
            Interlocked.Exchange(ref _isServerChecked, 1) != 0)
        {
            return;
        }

        Tasks.Root.ExecLater(() =>
        {
            try
            {
                System.Net.Dns.GetHostAddresses(server.Host);
            }
            catch (System.Net.Sockets.SocketException e)
            {
                Loggers.GameConfiguration.Error($"The configuration server {server.Host} has no address", e);
            }
        });
    }

    /// <summary>
    /// With build 120, a server with CriticalVersion 120 is accepted and one with 121 is not. It
    /// must also host a top-level mode; null leaves the caller with the server it had.
    /// </summary>
    private GameConfigurationServer? FindServerForThisBuild()
    {
        Log.Info(() => "Server has CriticalVersion > Constants.ClientVersion.\r\n" +
                       "Finding any server which will allow us to connect");
        var found = _configuration!.Servers.Find(server => server.CriticalVersion <= Constants.ClientBuildNumber &&
                                                           _configuration.Modes.Exists(mode => mode.ServerId == server.Id));
        Log.Info(() => found == null
            ? "Don't have any servers with CriticalVersion <= Constants.ClientVersion."
            : $"Found server. {found.FullAddress} will be used.");
        return found;
    }
}
