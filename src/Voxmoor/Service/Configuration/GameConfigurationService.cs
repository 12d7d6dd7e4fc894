/*
 * Brings a configuration into force and announces it. DownloadConfiguration feeds the cached text
 * and later the downloaded one into OnConfigurationDownloaded, which queues the processing on the
 * main thread. There PrepareFirstPlayable settles on a document with modes, the flat list is
 * rebuilt, logs and options are updated, and a downloaded text is cached. _configuration is
 * replaced only then, just before the event and the signal, so listeners find the list and the
 * configuration in agreement.
 */
using Voxmoor.Config;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Options;
using Voxmoor.Signals.Configuration.Model;
using Zorv.Logger;

namespace Voxmoor.Service.Configuration;

using GameConfiguration = Model.View.GameConfiguration.GameConfiguration;

/// <summary>
/// Gets the game configuration: the last download first, then a fresh one. Every text that arrives, an empty one too, ends
/// in one announcement, so that the start of the game never waits in vain.
/// </summary>
public partial class GameConfigurationService : BaseService, IGameConfigurationService
{
    private readonly IDownloader _downloader;
    private readonly IOptionsService _optionsService;
    private readonly IGameConfigurationProcessor _gameConfigurationProcessor;
    /// <summary>
    /// Each mode together with its nested ones, refilled in place for every configuration. The
    /// lookups by id, room and type search here.
    /// </summary>
    private readonly List<GameConfigurationMode> _flatListOfModes = [];
    /// <summary>
    /// Null until the first text has been processed, which is also how the first announcement is
    /// told from later ones.
    /// </summary>
    private GameConfiguration? _configuration;
    private string _configurationURL = "";

    public GameConfigurationService(IDownloader downloader, IOptionsService optionsService,
        IGameConfigurationProcessor gameConfigurationProcessor, IDeviceIdProvider deviceIdProvider)
    {
        _downloader = downloader;
        _optionsService = optionsService;
        _gameConfigurationProcessor = gameConfigurationProcessor;
        deviceIdProvider.GameConfigurationService = this;
        // Passed as a function because no server is chosen yet at this point; until one is, the
        // header stays empty.
        ProblemReportData.AddHeader(() => Server is { } server ? $"Server = Id: {server.Id}, {server.Address}:{server.Port}" : "");
    }

    public event Action<bool>? ConfigurationObtained;

    public override Enum LoggerGroup => LogGroup.Conf;
    public IGameConfiguration Configuration => _configuration!;
    public string RawConfigurationText { get; private set; } = "";

    public void DownloadConfiguration()
    {
        _configurationURL = Prefs.UseProdTestConfig.Value ? Constants.ProdTestConfigurationURL : Constants.ConfigurationURL;
        UseCachedConfiguration();
        // Must come after UseCachedConfiguration: the handler unsubscribes itself, so the cached
        // text would otherwise remove the subscription before the download arrives.
        _downloader.ConfigurationDownloaded += OnConfigurationDownloaded;
        Log.Info(() => $"Downloading configuration:\r\n{_configurationURL}");
        _downloader.DownloadConfiguration(_configurationURL);
    }

    private void UseCachedConfiguration()
    {
        var file = Constants.CachedGameConfig;
        // Development, editor and debug runs skip the early start from the cache and wait for the
        // download.
        if (!file.Exists || Constants.IsDevelopmentBuild || DeviceInfo.IsEditor || DeviceInfo.IsDebugBuild)
            return;
        try
        {
            var text = File.ReadAllText(file.FullName);
            // A text that fails the check is just passed over here; the download follows in any
            // case.
            if (_gameConfigurationProcessor.IsValidConfig(text))
                OnConfigurationDownloaded(text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn("Can't read the cached configuration", e);
        }
    }

    private void OnConfigurationDownloaded(string text)
    {
        _downloader.ConfigurationDownloaded -= OnConfigurationDownloaded;
        // The queued action reads this property when it runs, not the parameter. If the download
        // arrives before the cached text was processed, both actions work on the download.
        RawConfigurationText = text;
        // Which one is the first is decided when it is processed: a fast download must not make a second first one.
        Tasks.Root.ExecInMain(() => ProcessDownloadedConfiguration(_configuration == null,
            _gameConfigurationProcessor.Deserialize(RawConfigurationText)));
    }

    private void ProcessDownloadedConfiguration(bool initialDownloadedConfiguration, GameConfiguration configuration)
    {
        // Comes before PrepareFirstPlayable, so that its fallback goes to the assets and not to a
        // copy cached before the update. A downloaded text is cached anew further down.
        if (_optionsService.Options.GameUpdated)
            _gameConfigurationProcessor.DeleteCachedConfiguration();
        configuration = PrepareFirstPlayable(configuration);
        // Kept to carry the player counts over, as the new modes are new objects. If mode 5 had 40
        // players it shows 40 again, while a mode with an unknown id keeps its own value.
        var before = _flatListOfModes.ToArray();
        _flatListOfModes.Clear();
        AddWithNested(configuration.Modes);
        // The server tells how many play only when the menu asks.
        foreach (var mode in _flatListOfModes)
            mode.PlayersCount = Array.Find(before, other => other.Id == mode.Id)?.PlayersCount ?? mode.PlayersCount;
        if (!DeviceInfo.IsDebugBuild)
        {
            LogsConfig.Update(configuration.LogToReportConfigurations
                .Select(log => new LogConfiguration(log.NameFilter, log.LogLevel, log.GroupFilter)));
        }

        _optionsService.SetGameConfigurationOptionsSettings(configuration.GlobalSettings, configuration.BundleSettings);
        // By now the configuration is known to have modes. One from the cache, the assets or the
        // defaults does not overwrite the cached file.
        if (configuration.GameConfigurationOrigin == GameConfigurationOrigin.Downloaded)
            CacheDownload();
        _configuration = configuration;
        ConfigurationObtained?.Invoke(initialDownloadedConfiguration);
        Publish(new GameConfigurationUpdatedSignal(this));
        Log.Info(() => $"Configuration is {configuration.GameConfigurationOrigin.ToString().SplitByCapitalLetter()}");
    }

    /// <summary>A document can be read and still leave nothing to play. Then the next one of the chain gets its turn.</summary>
    private GameConfiguration PrepareFirstPlayable(GameConfiguration configuration)
    {
        if (Prepare(configuration))
            return configuration;
        // Any other origin means that Deserialize has already been through the cache and the
        // assets, so only the defaults are left.
        if (configuration.GameConfigurationOrigin == GameConfigurationOrigin.Downloaded)
        {
            Log.Error("The downloaded configuration has no mode that can be played");
            // Empty text makes the processor skip the download and start with its cached copy.
            configuration = _gameConfigurationProcessor.Deserialize("");
            if (Prepare(configuration))
                return configuration;
        }
        Log.Error("Failed to deserialize or deserialized configuration contains 0 modes! " +
                  "Using fail-safe defaults GameConfiguration.UseDefaults()");
        configuration = new GameConfiguration();
        configuration.UseDefaults();
        Prepare(configuration);
        return configuration;
    }

    /// <summary>
    /// Changes the servers first, so that ProcessPostDeserialize works with the final ones. The
    /// second count catches a document that had modes but has none left afterwards.
    /// </summary>
    private bool Prepare(GameConfiguration configuration)
    {
        if (configuration.Modes.Count == 0)
            return false;
        if (DeviceInfo.IsDebugBuild)
            ApplyChosenServers(configuration);
        UseNamedServer(configuration);
        configuration.ProcessPostDeserialize();
        return configuration.Modes.Count > 0;
    }

    /// <summary>The choices of the debug screen.</summary>
    private void ApplyChosenServers(GameConfiguration configuration)
    {
        var chosen = _optionsService.Options.ModeToServerRelation;
        foreach (var mode in configuration.Modes.SelectMany(WithNested))
        {
            // With mode 4 on server 1 and a choice of 4 to 2, the mode moves to server 2. If the
            // document has no server 2, it stays where it is.
            if (!chosen.TryGetValue(mode.Id, out var serverId) || serverId == mode.ServerId)
                continue;
            if (configuration.Servers.Find(server => server.Id == serverId) is { } found)
                mode.MoveTo(found);
            else
                Log.Error($"Can't find server with id: {serverId}");
        }
    }

    /// <summary>A server named at the start of the program wins over the document's.</summary>
    private static void UseNamedServer(GameConfiguration configuration)
    {
        if (DeploymentSettings.GameServerOverride is not { } named)
            return;
        // Every server gets the same address, so whichever one a mode uses leads there. The ids
        // stay, and lookups by id still work.
        foreach (var server in configuration.Servers)
            (server.Address, server.Port) = (named.First, named.Second);
    }

    private void CacheDownload()
    {
        // A release build that was pointed at a develop address still uses the configuration for
        // this run but does not store it.
        if (_configurationURL.Contains("develop", StringComparison.OrdinalIgnoreCase) &&
            !DeviceInfo.IsEditor && !Constants.IsDevelopmentBuild)
        {
            Log.Error($"Configuration URL contains word 'develop': {_configurationURL}");
        }
        else if (RawConfigurationText.Length > 0)
        {
            _gameConfigurationProcessor.SaveDownloadedToCachedConfigurationFile(RawConfigurationText);
        }
    }

    private void AddWithNested(IEnumerable<GameConfigurationMode> modes) => _flatListOfModes.AddRange(modes.SelectMany(WithNested));

    /// <summary>
    /// Puts a mode before its children: A with B, B with C, then D gives A, B, C, D. The
    /// processor's depth limit also bounds this recursion for documents that were read.
    /// </summary>
    private static IEnumerable<GameConfigurationMode> WithNested(GameConfigurationMode mode) =>
        [mode, .. mode.NestedModes.SelectMany(WithNested)];
}
