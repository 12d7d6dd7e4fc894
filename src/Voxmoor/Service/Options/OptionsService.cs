/*
 * Keeps the rules between stored preferences, the editable options and the limits from the game
 * configuration. Construction runs Initialize, which first cleans up after an old build and then,
 * in debug builds, loads the chosen servers. The limits arrive later through
 * SetGameConfigurationOptionsSettings; until then they are zero, and the fog distance is −1. Reset
 * puts back a fixed list of preferences and runs Initialize again.
 */
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Zorv.Persistence;
using Zorv.Signal;

namespace Voxmoor.Service.Options;

public class OptionsService : BaseService, IOptionsService
{
    private const int MaxSavedRoomsIdsCount = 30;

    /// <summary>Runs of this build and older ones are followed by a clean-up.</summary>
    private const int LastOldBuild = 163;

    private readonly IEditableOptions _options;
    /// <summary>
    /// Set by the clean-up after an old build and not taken back, so each configuration that
    /// arrives in this run zeroes the rate-us period.
    /// </summary>
    private bool _isNewVersionOfGame;
    /// <summary>
    /// Upper bound for SetGamesStartedAfterDeath.
    /// </summary>
    private int _gamesWithoutDeathForShowRateUs;
    private int _maxNumberOfDisplayBuyInvPrPotionWindow;
    private int _maxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup;
    /// <summary>
    /// Counts this run only; the count over all runs is in Prefs.
    /// </summary>
    private int _numberOfDisplayBuyInvPrPotionWindow;

    public OptionsService(IEditableOptions options)
    {
        // Must come first, because Initialize writes to the options.
        _options = options;
        Initialize();
    }

    public override Enum LoggerGroup => LogGroup.Option;

    public IOptions Options => _options;
    public int FillInventoryThresholdInPercent { get; private set; }
    public int HealthInPercentToShowBuyInvPrPotionDialog { get; private set; }
    public int MaxSquaredDistanceInChunksToShowTeleportButton { get; private set; }
    public int MinFogDistanceInMeters { get; private set; } = -1;

    /// <summary>
    /// Both limits must still be unreached. With 2 per run and 5 overall, a third offer in one run
    /// is refused even if only 2 are stored. Before the configuration arrives both limits are 0, so
    /// the answer is false.
    /// </summary>
    public bool CanDisplayBuyInvPrPotionWindow =>
        _numberOfDisplayBuyInvPrPotionWindow < _maxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup
        && Prefs.NumberOfDisplayBuyInvPrPotionWindow.Value < _maxNumberOfDisplayBuyInvPrPotionWindow;

    protected override void InitSignals()
    {
        // Losing the focus counts as stopped, just like quitting; gaining it again sets the flag
        // back.
        Subscribe<AppFocusChangedSignal>(signal => SetAppStarted(signal.InFocus));
        Subscribe<AppQuitSignal>(_ => SetAppStarted(false));
    }

    public void SetGameConfigurationOptionsSettings(GlobalSettings settings, BundleSettings bundle)
    {
        FillInventoryThresholdInPercent = settings.FillInventoryThresholdInPercent.Value;
        if (_isNewVersionOfGame)
            Prefs.RateUsPeriod.Value = 0;
        _gamesWithoutDeathForShowRateUs = settings.GamesWithoutDeathForShowRateUs.Value;
        _maxNumberOfDisplayBuyInvPrPotionWindow = settings.MaxNumberOfDisplayBuyInvPrPotionWindow.Value;
        _maxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup =
            settings.MaxNumberOfDisplayBuyInvPrPotionWindowSinceAppStartup.Value;
        HealthInPercentToShowBuyInvPrPotionDialog = settings.HealthInPercentToShowBuyInvPrPotionDialog.Value;
        var distance = settings.MaxDistanceInChunksToShowTeleportButton.Value;
        // Squared here so that callers can compare squared distances without a root: 5 chunks
        // become 25.
        MaxSquaredDistanceInChunksToShowTeleportButton = distance * distance;
        _options.SetGameConfigurationOptionsSettings(settings);
        MinFogDistanceInMeters = settings.MinFogDistanceInMeters.Value;
    }

    public void IncreaseNumberOfDisplayBuyInvPrPotionWindow()
    {
        _numberOfDisplayBuyInvPrPotionWindow++;
        Prefs.NumberOfDisplayBuyInvPrPotionWindow.Value++;
    }

    public void AddRecentJoinRoom(long roomId)
    {
        var rooms = Prefs.RecentRoomIdsList;
        // Removing the room first moves a known one to the front instead of listing it twice:
        // joining 7 with 3, 7, 9 stored gives 7, 3, 9. The oldest beyond 30 drop out.
        rooms.Remove(roomId);
        rooms.Insert(0, roomId);
        Prefs.RecentRoomIds.Value = rooms.Take(MaxSavedRoomsIdsCount).ToHyphenSeparatedString();
    }

    public void SetEnemyMuted(long playerId, bool isMuted)
    {
        var muted = Prefs.MutedEnemyIdsList;
        // An id is added only when absent, so that one Remove is enough to unmute.
        if (!isMuted)
            muted.Remove(playerId);
        else if (!muted.Contains(playerId))
            muted.Add(playerId);
        Prefs.MutedEnemyIds.Value = muted.ToHyphenSeparatedString();
    }

    /// <summary>
    /// With a limit of 5, a count of 7 is stored as 5 and −1 as 0. Before the configuration arrives
    /// the limit is 0, so 0 is stored whatever the count.
    /// </summary>
    public void SetGamesStartedAfterDeath(int count) =>
        Prefs.GamesStartedAfterDeath.Value = MathU.Clamp(count, 0, _gamesWithoutDeathForShowRateUs);

    public void SetTexturePack(TexturePack pack) => _options.SetTexturePack(pack);

    public void SetSeasonalTexturePack(TexturePack seasonal)
    {
        // Once in a season, so that a later choice of the player stays.
        if (Prefs.TexturePackBeforeSeasonal.Exists())
            return;
        // Read before the switch, or the player's own pack would be lost. The stored name also
        // marks the seasonal pack as already applied.
        Prefs.TexturePackBeforeSeasonal.Value = _options.TexturePack.ToString();
        SetTexturePack(seasonal);
    }

    public void RestoreTexturePack()
    {
        // With nothing saved, or a name that is no known pack, the present pack stays.
        if (!Prefs.TexturePackBeforeSeasonal.Exists()
            || !Enum.TryParse<TexturePack>(Prefs.TexturePackBeforeSeasonal.Value, out var pack))
        {
            return;
        }

        SetTexturePack(pack);
        // Clears the mark, so that SetSeasonalTexturePack works again in the next season.
        Prefs.TexturePackBeforeSeasonal.Remove();
    }

    public void SetWSATouchControl(bool enabled)
    {
        // Switching touch control off also forces split control; switching it on leaves that
        // preference as it is.
        if (!enabled)
            Prefs.IsSplitControlMode.Value = true;
        Prefs.WSATouchControl.Value = enabled;
    }

    // The choice of servers in debug builds.

    public void SetServerAddresses(IDictionary<int, Couple<string, int>> addresses)
    {
        // Options and preference change together: the options serve this run, and Initialize reads
        // the preference in debug builds.
        _options.SetServerAddresses(addresses);
        var text = addresses.ToSemicolonSeparatedString();
        Prefs.DevServersAddresses.Value = text;
        if (text.Length > 0)
            Loggers.GameConfiguration.Info(() => "Saving server addresses: " + text);
    }

    public void SetModeToServerRelation(IDictionary<int, int> relation)
    {
        _options.SetModeToServerRelation(relation);
        Prefs.DevModeToServerRelation.Value = relation.ToSemicolonSeparatedString();
    }

    public void Reset()
    {
        foreach (var pref in ResettablePrefs)
            pref.Reset();
        // Writes the present addresses to their preference before Initialize reads it, so that a
        // reset keeps the choice of servers.
        SetServerAddresses(_options.ServerAddresses);
        Initialize();
    }

    /// <summary>
    /// What is not listed survives a reset, such as muted players, recent rooms and the build
    /// number.
    /// </summary>
    private static IPref[] ResettablePrefs =>
    [
        Prefs.SoundVolume, Prefs.DisableNight, Prefs.EnableClouds, Prefs.EnableFPS, Prefs.InvertYAxis,
        Prefs.IsSplitControlMode, Prefs.HorizontalMovementMode, Prefs.HideMovePad, Prefs.IsNotificationEnabled,
        Prefs.EnableAutoHighlightMyChunks, Prefs.AverageFPSInterval, Prefs.FancyGraphics, Prefs.Shadows,
        Prefs.InfoButtonOnPlayersState, Prefs.ChunkletLookRadius, Prefs.FieldOfView, Prefs.MusicVolume,
        Prefs.HighlightRentedChunks, Prefs.WSATouchControl,
    ];

    private static void SetAppStarted(bool isStarted) => Prefs.IsApplicationStarted.Value = isStarted;

    private void Initialize()
    {
        // Comes before the reading below, because the clean-up replaces the stored servers with
        // empty choices.
        ResetNeededOptionsIfGameUpdated();
        if (!DeviceInfo.IsDebugBuild)
            return;
        _options.SetModeToServerRelation(
            Prefs.DevModeToServerRelation.Value.FromSemicolonSeparatedStringToDictionary<Dictionary<int, int>, int, int>());
        if (Prefs.DevServersAddresses.Value.Length > 0)
        {
            _options.SetServerAddresses(
                Prefs.DevServersAddresses.Value.FromSemicolonSeparatedStringToCoupleDictionary<int, string, int>());
        }
    }

    private void ResetNeededOptionsIfGameUpdated()
    {
        var lastBuild = Prefs.BuildNumber.Value;
        // A stored build of 150 runs the clean-up and reports an update. A stored 0 runs it too,
        // but reports an update only in development builds. A stored 170 skips it.
        if (lastBuild <= LastOldBuild)
        {
            _isNewVersionOfGame = true;
            SetServerAddresses(new Dictionary<int, Couple<string, int>>());
            SetModeToServerRelation(new Dictionary<int, int>());
            Prefs.Rated.Value = false;
            Prefs.RateUsPeriod.Value = 0;
            // Weak devices lose fancy graphics and shadows, Powerful ones only the shadows; any
            // other level keeps both settings.
            if (DeviceInfo.HardwareLevel == HardwareLevel.Weak)
                Prefs.FancyGraphics.Value = false;
            if (DeviceInfo.HardwareLevel is HardwareLevel.Weak or HardwareLevel.Powerful)
                Prefs.Shadows.Value = false;
            Prefs.Save();
            _options.SetGameUpdated(lastBuild > 0 || Constants.IsDevelopmentBuild);
        }

        // Stored in either case, so that the next start compares with this build.
        Prefs.BuildNumber.Value = Constants.ClientBuildNumber;
    }
}
