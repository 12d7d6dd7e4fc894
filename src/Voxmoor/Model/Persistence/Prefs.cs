/*
 * Declares the stored preferences as static properties, each tying a key to a default. Static
 * initializers run from top to bottom, so a default that reads another preference must stand below
 * it. Some defaults depend on the device's hardware level or platform. Lists are stored as
 * separated text and parsed by the properties near the end. Values that belong to one account sit
 * in Account, which Initialize swaps at sign-in and OnDeleteAccount clears and resets.
 */
using GameEngine.Platform;
using Voxmoor.Config;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Zorv.Persistence;

namespace Voxmoor.Model.Persistence;

/// <summary>
/// Everything the game keeps between runs, made together at the first use. The stored keys must never change, slips of the
/// pen included.
/// </summary>
public static class Prefs
{
    // Account and session
    public static Pref<string> UserAuthEmail { get; } = Pref.Create("UserAuthEmail", "");
    /// <summary>
    /// The key differs from the property's name, and SecretPrefs.IsSecret compares against the key.
    /// A preference that holds a secret must therefore be listed there by its key, not by its name
    /// here.
    /// </summary>
    public static Pref<string> UserAuthId { get; } = Pref.Create("AkkaServerAuthId", "-1");
    public static Pref<string> UserAuthKey { get; } = Pref.Create("AkkaServerAuthKey", "");
    public static Pref<string> FacebookId { get; } = Pref.Create("FacebookIdKey", "");
    /// <summary>
    /// The default takes the clock's ticks when the class is initialized, so it differs from run to
    /// run for as long as no name is stored.
    /// </summary>
    public static Pref<string> Nickname { get; } = Pref.Create("PlayerName", $"Player{DateTime.Now.Ticks}");
    public static Pref<long> SkinId { get; } = Pref.Create("Skin", 0L);
    public static Pref<SessionType> LastSessionType { get; } = Pref.Create("LastSessionType", SessionType.None);
    public static Pref<GameType> LastGameType { get; } = Pref.Create("LastGameType", GameType.Survival);
    public static Pref<GameType> LastConnectionGameType { get; } =
        Pref.Create("LastConnectionGameType", GameType.Survival);
    public static Pref<int> LastPlayedGameConfigurationMode { get; } =
        Pref.Create("LastPlayedGameConfigurationMode", int.MinValue);
    public static Pref<RoomType> LastRoomType { get; } = Pref.Create("LastRoomType", RoomType.Unknown);
    /// <summary>
    /// The key really is spelled "RecentRomsIds"; correcting it would lose the list that players
    /// already have. The text holds ids joined by hyphens, as RecentRoomIdsList reads them.
    /// </summary>
    public static Pref<string> RecentRoomIds { get; } = Pref.Create("RecentRomsIds", "");
    /// <summary>
    /// Pairs of room id and liked flag as separated text; read it through RatedRoomsIdsDict.
    /// </summary>
    public static Pref<string> RatedRoomsIds { get; } = Pref.Create("RatedRoomIds", "");
    public static Pref<int> GamesStarted { get; } = Pref.Create("GamesStarted", 0);
    public static Pref<int> GamesStartedAfterDeath { get; } = Pref.Create("GamesStartedAfterDeath", 0);
    public static Pref<int> DeathCount { get; } = Pref.Create("DeathCount", 0);
    public static Pref<bool> HadEverRentedChunk { get; } = Pref.Create("HadEverRentedChunk", false);
    public static Pref<string> ParentalControlPassword { get; } = Pref.Create("ParentalControlPassword", "");

    // Configuration, rating and start-up
    public static Pref<string> CachedXMLConfigChecksum { get; } = Pref.Create("cachedXMLConfigChecksum", "");
    public static Pref<bool> UseProdTestConfig { get; } = Pref.Create("UseProdTestConfig", false);
    public static Pref<bool> TermsOfServiceAccepted { get; } = Pref.Create("TermsOfServiceAccepted", false);
    public static Pref<int> BuildNumber { get; } = Pref.Create("BuildNumber", 0);
    /// <summary>
    /// Each set logs the value and flushes the store at once, so the flag doesn't wait for a later
    /// Save that might not come if the process is killed.
    /// </summary>
    public static Pref<bool> IsApplicationStarted { get; } = Pref.Create("ApplicationIsStarted", false).OnSet(started =>
    {
        Loggers.Options.Info(() => $"ApplicationIsStarted: {started}");
        Save();
    });
    public static Pref<int> RateUsPeriod { get; } = Pref.Create("RateUsPeriod", 0);
    public static Pref<int> RateUsCooldown { get; } = Pref.Create("RateUsCooldown", 0);
    public static Pref<bool> Rated { get; } = Pref.Create("Rated", false);
    public static Pref<bool> IsLastEventPositiveForRating { get; } = Pref.Create("IsLastEventPositiveForRating", false);
    public static Pref<bool> KnowledgeBaseFromGameMenuWasShown { get; } =
        Pref.Create("KnowledgeBaseFromGameMenuWasShown", false);
    public static Pref<bool> KnowledgeBaseFromMainMenuWasShown { get; } =
        Pref.Create("KnowledgeBaseFromMainMenuWasShown", false);
    public static Pref<int> BannerAdsCallsCount { get; } = Pref.Create("BannerAdsCallsCount", 0);
    public static Pref<int> FullscreenAdsCallsCount { get; } = Pref.Create("FullscreenAdsCallsCount", 0);

    // Graphics, view and performance
    public static Pref<TexturePack> TexturePack { get; } =
        Pref.Create("TexturePack", GlobalConfig.GetDefaultTexturePack());
    public static Pref<string> TexturePackBeforeSeasonal { get; } = Pref.Create("TexturePackBeforeSeasonal", "");
    /// <summary>
    /// Needs only a level above Weak, so clouds start switched on for devices that don't reach the
    /// IsStrong level asked for by fancy graphics. The key speaks of skies.
    /// </summary>
    public static Pref<bool> EnableClouds { get; } =
        Pref.Create("EnableSkies", DeviceInfo.HardwareLevel > HardwareLevel.Weak);
    public static Pref<bool> FancyGraphics { get; } = Pref.Create("FancyGraphics", IsStrong);
    /// <summary>
    /// Off by default on Android however strong the device is; elsewhere it follows IsStrong.
    /// </summary>
    public static Pref<bool> Shadows { get; } =
        Pref.Create("Shadows", DeviceInfo.Platform != DeviceInfo.PlatformType.Android && IsStrong);
    /// <summary>
    /// A radius counted in chunklets, 4 on strong devices and 2 on others. The ViewDistance row of
    /// the options shows this number.
    /// </summary>
    public static Pref<int> ChunkletLookRadius { get; } = Pref.Create("ChunkLoadRadius", IsStrong ? 4 : 2);
    public static Pref<int> FieldOfView { get; } = Pref.Create("FieldOfView", 60);
    public static Pref<bool> DisableNight { get; } = Pref.Create("DisableNight", false);
    public static Pref<CameraMode> CameraMode { get; } = Pref.Create("CameraMode", default(CameraMode));
    public static Pref<bool> EnableFPS { get; } = Pref.Create("EnableFPS", false);
    /// <summary>
    /// Holds a number although its key reads like a switch.
    /// </summary>
    public static Pref<int> AverageFPSInterval { get; } = Pref.Create("EnableAverageFPS", 0);
    public static Pref<bool> FrameProfilerEnabled { get; } = Pref.Create("FrameProfilerEnabled", false);
    public static Pref<long> SlowMainThreadTaskQueueTicks { get; } =
        Pref.Create("SlowMainThreadTaskQueueTicks", 40_000_000_000L);
    public static Pref<long> ANRFrameDurationTicks { get; } = Pref.Create("ANRFrameDurationTicks", 41_000_000L);
    public static Pref<long> SlowFrameDurationTicks { get; } = Pref.Create("SlowFrameDurationTicks", 10_000_000L);
    /// <summary>
    /// The default is the enum member with the value 0, here Standard. Giving 0 to another member
    /// would change what new players start with.
    /// </summary>
    public static Pref<SkinsStyle> SkinsStyle { get; } = Pref.Create("SkinsStyle", default(SkinsStyle));

    // Sound and controls
    public static Pref<float> MusicVolume { get; } = Pref.Create("MusicValue", 0.1f);
    public static Pref<float> SoundVolume { get; } = Pref.Create("SoundValue", 0.3f);
    public static Pref<float> Sensitivity { get; } = Pref.Create("Sensitivity", 0.5f);
    public static Pref<bool> InvertYAxis { get; } = Pref.Create("InvertYAxis", false);
    public static Pref<bool> HideMovePad { get; } = Pref.Create("HideMovePad", false);
    public static Pref<bool> HorizontalMovementMode { get; } = Pref.Create("HorizontalMovementMode", true);
    public static Pref<bool> IsFlying { get; } = Pref.Create("IsFlying", false);
    public static Pref<bool> WSATouchControl { get; } = Pref.Create("WSATouchControl", false);
    /// <summary>
    /// Reads WSATouchControl, so it must stay below it: higher up, that property would still be
    /// null, and on WSA the whole class would fail to initialize. The default is true on
    /// standalone, true on WSA without touch control, and false on WSA with it or on other
    /// platforms. It is worked out once, so changing the touch setting later doesn't alter it
    /// during the run.
    /// </summary>
    public static Pref<bool> IsSplitControlMode { get; } =
        Pref.Create("SplitControlsMode", DeviceInfo.IsStandalone || DeviceInfo.IsWSA && !WSATouchControl.Value);
    public static Pref<InfoButtonOnPlayersState> InfoButtonOnPlayersState { get; } =
        Pref.Create("InfoButtonOnPlayersState", default(InfoButtonOnPlayersState));
    /// <summary>
    /// An int with a default of 10, stored under a key that speaks of hiding.
    /// </summary>
    public static Pref<int> HighlightRentedChunks { get; } = Pref.Create("AutoHideMyChunks", 10);
    public static Pref<bool> EnableAutoHighlightMyChunks { get; } = Pref.Create("EnableAutoHighlightMyChunks", true);
    public static Pref<bool> SpawnZoneWarningAlwaysShow { get; } = Pref.Create("SpawnZoneWarningAlwaysShow", true);

    // Chat
    public static Pref<bool> EnableChat { get; } = Pref.Create("EnableChat", true);
    public static Pref<bool> EnableChatBubbles { get; } = Pref.Create("EnableChatBubbles", true);
    public static Pref<Color> ChatMessageColor { get; } = Pref.Create("ChatMessageColor", Color.White);
    public static Pref<Vector2> ChatWidgetSize { get; } = Pref.Create("ChatWidgetSize", Vector2.Zero);
    public static Pref<bool> ChatWidgetVisible { get; } = Pref.Create("ChatWidgetVisible", true);
    /// <summary>
    /// Languages separated by semicolons; ChatExcludedLanguagesList splits them.
    /// </summary>
    public static Pref<string> ChatFilterSelection { get; } = Pref.Create("ChatFilterSelection", "");
    public static Pref<bool> ClanChatNotificationsEnabled { get; } = Pref.Create("ClanChatNotificationsEnabled", true);
    /// <summary>
    /// Ids joined by hyphens, the form that MutedEnemyIdsList expects.
    /// </summary>
    public static Pref<string> MutedEnemyIds { get; } = Pref.Create("MutedEnemyIds", "");

    // Notifications, hints and events
    public static Pref<bool> IsNotificationEnabled { get; } = Pref.Create("NotificationEnabled", DeviceInfo.IsMobile);
    public static Pref<string> PushMessagingToken { get; } = Pref.Create("PushMessagingToken", "");
    public static Pref<string> NotificationIds { get; } = Pref.Create("NotificationIds", "");
    public static Pref<string> ScheduledNotificationIds { get; } =
        Pref.Create("ScheduledNotificationsIds", "0-0-0-0-0");
    public static Pref<int> DailyQuestsNotificationId { get; } = Pref.Create("DailyQuestsNotificationId", -1);
    public static Pref<DailyQuestsNotificationType> DailyQuestsNotificationState { get; } =
        Pref.Create("DailyQuestsNotificationType", DailyQuestsNotificationType.None);
    public static Pref<long> NextDailyQuestsTimeMs { get; } = Pref.Create("NextDailyQuestsTimeMs", 0L);
    public static Pref<long> TimeShownFestNotification { get; } = Pref.Create("TimeShownFestNotification", 0L);
    /// <summary>
    /// The key says Notifications where the property says Popup.
    /// </summary>
    public static Pref<bool> DisableMansionFinderPopup { get; } =
        Pref.Create("DisableMansionFinderNotifications", false);
    public static Pref<bool> IsFirstFillInventoryMoreThanThreshold { get; } =
        Pref.Create("IsFirstFillInventoryMoreThanThreshold", false);
    public static Pref<bool> IsFirstDeathWithoutInvPrPotion { get; } =
        Pref.Create("IsFirstDeathWithoutInvPrPotion", true);
    public static Pref<int> NumberOfDisplayBuyInvPrPotionWindow { get; } =
        Pref.Create("NumberOfDisplayBuyInvPrPotionWindow", 0);

    // Debug
    public static Pref<string> DevModeToServerRelation { get; } = Pref.Create("DevModeToServerRelation", "");
    public static Pref<string> DevServersAddresses { get; } = Pref.Create("DevServersAddresses", "");
    public static Pref<int> ReporterShow { get; } = Pref.Create("ReporterShow", -1);

    /// <summary>What belongs to the account that is signed in, or to nobody yet.</summary>
    public static AccountPrefs Account { get; set; } = new(null);

    /// <summary>
    /// There is no separate mute flag: a volume of 0 is what switches the sound off.
    /// </summary>
    public static bool SoundEnabled => SoundVolume.Value > 0;
    /// <summary>
    /// Parses the stored text at each read. Adding to the returned list changes nothing in the
    /// store; the joined text has to be assigned to RecentRoomIds for that.
    /// </summary>
    public static List<long> RecentRoomIdsList => RecentRoomIds.Value.FromHyphenSeparatedStringToList<long>();

    public static List<long> MutedEnemyIdsList => MutedEnemyIds.Value.FromHyphenSeparatedStringToList<long>();

    /// <summary>
    /// Empty parts are dropped, so "en;;de" gives two entries and not three.
    /// </summary>
    public static List<string> ChatExcludedLanguagesList =>
        ChatFilterSelection.Value.FromSemicolonSeparatedStringToList(removeEmpty: true);

    /// <summary>Whether a room was liked, by its id.</summary>
    public static IndexedDictionary<long, bool> RatedRoomsIdsDict
    {
        // Builds a new dictionary at each read, with the rooms in the order in which the parsed
        // one lists them. Changes to it don't reach RatedRoomsIds, and a caller with several
        // lookups does better to keep the result.
        get
        {
            var rooms = new IndexedDictionary<long, bool>();
            foreach (var (id, liked) in RatedRoomsIds.Value
                         .FromSemicolonSeparatedStringToDictionary<OrderedDictionary<long, bool>, long, bool>())
            {
                rooms.Add(id, liked);
            }

            return rooms;
        }
    }

    /// <summary>
    /// Must remain a computed property. The initializers above use it, and a static field
    /// initialized down here would still be false when they run.
    /// </summary>
    private static bool IsStrong => DeviceInfo.HardwareLevel >= HardwareLevel.Powerful2Tier;

    /// <summary>Reads all stored values now.</summary>
    public static void Init()
    {
    }

    public static void Save() => Preferences.Store.Flush();

    /// <summary>An account without a language of its own keeps the one that the player has read until now.</summary>
    public static void Initialize(long accountId)
    {
        // Taken before Account is replaced, because afterwards the language read so far can't be
        // reached through it.
        var language = Account.CurrentLanguage.Value;
        Account = new AccountPrefs(accountId);
        // Writes only if the account has no stored language and its default differs. Say the
        // player has read "de" and the system's language is "en": account 42 without a
        // "Language_42" would start in "en", so "de" is stored for it. An account with a stored
        // language keeps that one.
        if (!Account.CurrentLanguage.Exists() && Account.CurrentLanguage.Value != language)
            Account.CurrentLanguage.Value = language;
    }

    public static void OnDeleteAccount(long accountId)
    {
        // Must come before the replacement, since the old object holds the list of preferences to
        // remove. Only account preferences go; the static ones in this class stay. The new object
        // uses the key without an id.
        Account.RemoveAll();
        Account = new AccountPrefs(null);
    }
}
