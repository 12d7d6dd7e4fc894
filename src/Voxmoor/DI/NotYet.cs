using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Ads;
using Voxmoor.Controller.Game;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Zorv.Signal;

// What the program already asks for and nobody has built yet: interfaces as they will be named, and stand-ins that answer
// "not available". Whoever builds one takes its lines out of here.
#pragma warning disable CS0067, CS1591, SA1402, SA1403

namespace Voxmoor.Model.Options
{
    public partial interface IAccount
    {
        event Action? DailyBonusDataChanged;
        event Action? Updated;
        string? AuthNickname { get; set; }
        string? AuthPassword { get; set; }
        bool BonusAvailable { get; }
        long BonusTimeLeftMs { get; }
        long Coins { get; }
        long Gems { get; }
        bool HasRestoreSessionSecret { get; }
        bool IsLoggedIn { get; set; }
        IDictionary<Currency, long> Money { get; }
        int OwnedRoomsCount { get; set; }
        string PlayerName { get; }
        long SessionSecret { get; }
        long SkinId { get; }
        void ClearSession();
        void Delete();
        void Initialize(long accountId);
        void ResetBonusTimeLeft();
        void UpdateInfo(pUserAccount account, long? sessionSecret = null);
    }

    /// <summary>Keeps what a session needs.</summary>
    public sealed class Account : IAccount
    {
        public event Action? DailyBonusDataChanged;
        public event Action? Updated;
        public string? AuthNickname { get; set; }
        public string? AuthPassword { get; set; }
        public bool BonusAvailable => false;
        public long BonusTimeLeftMs => long.MaxValue;
        public long Coins => Money[Currency.Coins];
        public long Gems => Money[Currency.Gems];
        public bool HasRestoreSessionSecret => SessionSecret != 0;
        public long Id { get; private set; }
        public bool IsLoggedIn { get; set; }
        public IDictionary<Currency, long> Money { get; } = new Dictionary<Currency, long> { [Currency.Gems] = 0, [Currency.Coins] = 0 };
        public int OwnedRoomsCount { get; set; }
        public string PlayerName { get; private set; } = "";
        public long SessionSecret { get; private set; }
        public long SkinId { get; private set; }
        public void ClearSession() => SessionSecret = 0;
        public void Delete() => SessionSecret = 0;
        public void Initialize(long accountId) => Prefs.Initialize(accountId);

        public void ResetBonusTimeLeft()
        {
        }

        public void UpdateInfo(pUserAccount account, long? sessionSecret = null)
        {
            SessionSecret = sessionSecret ?? SessionSecret;
            (Id, PlayerName, SkinId) = (account.User.Id, account.User.Nickname, account.User.Skin);
            (Money[Currency.Coins], Money[Currency.Gems]) = (account.Coins, account.Gems);
            Updated?.Invoke();
        }
    }
}

namespace Voxmoor.Model.Core
{
    public class User(pUser user)
    {
        public long Id => user.Id;
        public string Nickname => user.Nickname;
        public pRoom? Room => user.Room;
    }

    public interface IFriend
    {
        long Id { get; }
        string Nickname { get; }
        pRoom? Room { get; }
        bool AllowsChunksEdit { get; }
        bool AllowsTeleport { get; }
    }

    public interface IFriends
    {
        IFriend? ById(long userId);
        FriendshipStatus GetStatus(long userId);
        bool HasUnread();
        bool IsFriend(long userId);
        bool IsTeleportAllowed(long toUserId, bool friendshipRequired);
    }

    public sealed class NoFriends : IFriends
    {
        public IFriend? ById(long userId) => null;
        public FriendshipStatus GetStatus(long userId) => FriendshipStatus.None;
        public bool IsFriend(long userId) => false;
        public bool HasUnread() => false;
        public bool IsTeleportAllowed(long toUserId, bool friendshipRequired) => !friendshipRequired;
    }

    public interface IFest;
}

namespace Voxmoor.Model.Common
{
    public sealed class StartGameParams
    {
        public StartGameParams(GameType gameType, long friendId) => (GameType, FriendId, Room) = (gameType, friendId, new pRoom { Id = long.MinValue });
        public StartGameParams(GameType gameType, pRoom room, long friendId) => (GameType, Room, FriendId) = (gameType, room, friendId);
        public StartGameParams(GameConfigurationMode mode) : this(mode.GameType, long.MinValue) => Update(mode);
        public StartGameParams(pRoom room) : this(room.GameMode.ToGameType(), room, long.MinValue)
        {
        }

        public StartGameParams(GameType gameType, QuitGameParams quit)
        {
            GameType = gameType;
            FriendId = quit.User?.Id ?? long.MinValue;
            Room = quit.NextRoom ?? quit.User?.Room;
            (AchievementCategory, IsStartGameAfterAdParams) = (quit.AchievementCategory, quit.IsStartGameAfterAdParams);
        }

        public string? AchievementCategory { get; set; }
        public long FriendId { get; set; }
        public pRoom? Room { get; set; }
        public GameType GameType { get; set; }
        public bool IsStartGameAfterAdParams { get; set; }
        public void Update(GameConfigurationMode mode) => Room = new pRoom { Id = mode.RoomId, ServerId = mode.ServerId };
        public void ResetFriendId() => FriendId = long.MinValue;
    }

    public sealed class QuitGameParams
    {
        public QuitGameParams()
        {
        }

        public QuitGameParams(StartGameParams start, bool isStartGameAfterAdParams) =>
            (NextRoom, StartGameType, AchievementCategory, IsStartGameAfterAdParams) =
            (start.Room, start.GameType, start.AchievementCategory, isStartGameAfterAdParams);

        public string? AchievementCategory { get; set; }
        public bool IsRoomAccessible { get; set; } = true;
        public pRoom? NextRoom { get; set; }
        public pRoom? RoomToRate { get; set; }
        public GameType? StartGameType { get; set; }
        public User? User { get; set; }
        public bool ForcedSocketClosure { get; set; }
        public bool IsStartGameAfterAdParams { get; set; }
    }
}

namespace Service.PushMessaging
{
    public interface IPushMessagingService
    {
        long GetSenderId();
        void SendPushToken();
    }

    public sealed class NoPushMessaging : IPushMessagingService
    {
        public long GetSenderId() => long.MinValue;

        public void SendPushToken()
        {
        }
    }
}

namespace Voxmoor.Service.Notification
{
    public interface IServerNotificationListenerService
    {
        void ShowQueuedWindow();
    }

    public sealed class NoServerNotifications : IServerNotificationListenerService
    {
        public void ShowQueuedWindow()
        {
        }
    }

    public static class EngineNotifications
    {
        public static int SendNotification(string title, string message, DateTime fireTime) => 0;

        public static void CancelNotification(int id)
        {
        }

        public static void CancelAllNotifications()
        {
        }
    }
}

namespace Voxmoor.Service.CrashWatcher
{
    public interface ICrashWatcherService
    {
        event Action<CrashWatcherService.CheckCrashDialogResult>? CrashDialogClosed;
        bool CrashedLastTime { get; }
        void CheckCrash(bool topNotificationInsteadDialog);
    }

    public sealed class CrashWatcherService : ICrashWatcherService
    {
        public enum CheckCrashDialogResult
        {
            NoAction = 0,
            ChangeViewDistance = 1,
            Reconnect = 2,
        }

        public event Action<CheckCrashDialogResult>? CrashDialogClosed;
        public bool CrashedLastTime => false;

        public void CheckCrash(bool topNotificationInsteadDialog)
        {
        }
    }
}

namespace Voxmoor.Service.Clans
{
    public interface IClansService
    {
        void RequestMyClanInfo();
    }

    public interface IRedDotNotificationService
    {
        event Action? NotificationDataUpdated;
        Task<bool> HasAnyClanNotification();
        bool HasUnreadChatMessages();
    }

    public sealed class NoClans : IClansService, IRedDotNotificationService, Voxmoor.Controller.Clans.IClanManager
    {
        public event Action? NotificationDataUpdated;
        public bool IsShown => false;
        public Task<bool> HasAnyClanNotification() => Task.FromResult(false);
        public bool HasUnreadChatMessages() => false;

        public void RequestMyClanInfo()
        {
        }
    }
}

namespace Voxmoor.Controller.Clans
{
    public interface IClanManager
    {
        bool IsShown { get; }
    }
}

namespace Voxmoor.Ads
{
    public interface IAdsManager
    {
        event Action? FullscreenAdDismissed;
        event Action<bool>? RewardedAdClosed;
        event Action? RewardedAdFailedToLoad;
        bool IsRewardedAdReady { get; }
        bool SkipDisplayingFullscreenAdOnce { get; set; }
        bool ShowFullscreenAd(FullscreenAdLocation location, bool ignoreTimeLimit);
        void ShowRewardedAd();
    }

    public sealed class NoAds : IAdsManager
    {
        public event Action? FullscreenAdDismissed;
        public event Action<bool>? RewardedAdClosed;
        public event Action? RewardedAdFailedToLoad;
        public bool IsRewardedAdReady => false;
        public bool SkipDisplayingFullscreenAdOnce { get; set; }
        public bool ShowFullscreenAd(FullscreenAdLocation location, bool ignoreTimeLimit) => false;
        public void ShowRewardedAd() => RewardedAdFailedToLoad?.Invoke();
    }
}

namespace Voxmoor.Controller.Game
{
    public interface IGameProcessController : IReleasable
    {
        event Action? GameQuit;
        QuitGameParams QuitGameParameters { get; set; }
        long RoomId { get; }
        pRoom? Room { get; }
        IGameInitializer GameInitializer { get; }
        void OnConnectionLost();
        void ForceQuit(bool sendLeaveMap);
        void Initialize(IGameInitializer gameInitializer, StartGameParams startGameParams, Bounds2i mapBounds);
        void LeaveMap();
        void PauseGame(bool isPaused);
        void ProcessJoinMapSucceeded(pPlayer player, bool showAd);
        void ProcessMapLeft(Voxmoor.Model.Network.Protobuf.Event.MapLeftEvent protoEvent);
        void ProcessMapRejoined(pPlayer playerInfo, IList<pChunkPosition> chunkPositions);
        void ProcessRestoreSessionSucceeded();
        void ProcessRoomUpdate(pRoom room);
        void QuitGame(bool closeSocket);
        void SetPartOfDay(pPartOfDay partOfDay);
        void SetWeather(pWeatherState weatherState);
        void TeleportToPlayer(User user);
    }

    public sealed class NoGames : IGameInitializerFactory
    {
        public IGameInitializer? GetGameInitializer(GameType gameType, pRoom room) => null;
    }
}

namespace Voxmoor.Controller.Shared.Options
{
    public interface IOptionsController
    {
        event Action? AccountDeleteRequested;
        event Action<string, string>? PasswordChanged;
        event Action? CopyDeviceIdClicked;
        bool IsShown { get; }
        void Show(bool inGame);
        void ShowAndHighlightItem(OptionsItemType itemType, bool inGame);
        void ShowUserAuthPasswordInputWindow();
        void Refresh();
        void InitializeMultipleInputWindowViewModel();
        void ResetMultipleInputWindowViewModel();
    }

    public sealed class NoOptions : IOptionsController
    {
        public event Action? AccountDeleteRequested;
        public event Action<string, string>? PasswordChanged;
        public event Action? CopyDeviceIdClicked;
        public bool IsShown => false;

        public void Show(bool inGame)
        {
        }

        public void ShowAndHighlightItem(OptionsItemType itemType, bool inGame)
        {
        }

        public void ShowUserAuthPasswordInputWindow()
        {
        }

        public void Refresh()
        {
        }

        public void InitializeMultipleInputWindowViewModel()
        {
        }

        public void ResetMultipleInputWindowViewModel()
        {
        }
    }
}

namespace Voxmoor.Controller.Shared.Windows.DailyBonusWindow
{
    public interface IDailyBonusDialogController : IUIElementController
    {
        event Action<ClaimState>? ClaimButtonClicked;
        void Show(bool forceShow, bool rewardedAdsReady);
        void Update();
    }
}

namespace Voxmoor.Controller.OnlineHelp
{
    public interface IOnlineHelpController : IUIElementController;
}

namespace Voxmoor.Controller.OwnedRooms
{
    public interface IOwnedRoomsController : IUIElementController
    {
        void SetRoomIdToHighlightInOwnMaps(long roomId);
        void ShowLastStateAndRefreshLikes();
        void ShowViewAndRequestRooms();
    }
}

namespace Voxmoor.Controller.Shared.Windows.ReportProblemWindow
{
    public interface IReportProblemDialogController
    {
        event Action? Closed;
        void ShowProblemReport(string? initialEmail, bool skipReportSend);
    }

    public sealed class NoReports : IReportProblemDialogController
    {
        public event Action? Closed;
        public void ShowProblemReport(string? initialEmail, bool skipReportSend) => Closed?.Invoke();
    }
}

namespace Voxmoor.Service.Audio
{
    public sealed class BgMusic
    {
        public static void Play(string soundKey)
        {
        }

        public static void Stop()
        {
        }

        public static void Pause()
        {
        }

        public static void UnPause()
        {
        }
    }
}

namespace Voxmoor.Tools
{
    public static class PlayTimeReporter
    {
        public static bool IsPaused { get; set; }

        public static void StartRecordingPlayTime(GameType gameType)
        {
        }

        public static void ReportPlayTime(GameType gameType)
        {
        }

        public static void StartRecordingInitialMapBuilding(int lookRadius, HardwareLevel deviceTier)
        {
        }
    }

    public static class ProblemReportData
    {
        public static void AddHeader(Func<string> line)
        {
        }
    }

    public static class UserTextValidator
    {
        public static bool CheckEmail(string email) => email.Contains('@');
        public static string? ValidatePlayerName(ref string name, int min, int max) => name.Length < min || name.Length > max ? name : null;
    }
}


namespace Voxmoor.Service.Clans.Icon
{
    public interface IClanLogosContainer
    {
        void DisposeAllIcons();
    }

    public interface IClanIconCreationService
    {
        void Release();
    }

    public sealed class NoIcons : IClanLogosContainer, IClanIconCreationService
    {
        public void DisposeAllIcons()
        {
        }

        public void Release()
        {
        }
    }
}

namespace Voxmoor.Service.Options
{
    public sealed class OptionsService : IOptionsService, IOptions
    {
        public IOptions Options => this;
        public bool GameUpdated => false;
        public IDictionary<int, int> ModeToServerRelation { get; } = new Dictionary<int, int>();

        public void SetGameConfigurationOptionsSettings(GlobalSettings settings, BundleSettings bundle)
        {
        }

        public void SetWSATouchControl(bool isTouch)
        {
        }

        public void SetSeasonalTexturePack(TexturePack pack)
        {
        }

        public void RestoreTexturePack()
        {
        }
    }

    public partial interface IOptionsService
    {
        void SetWSATouchControl(bool isTouch);
        void SetSeasonalTexturePack(TexturePack pack);
        void RestoreTexturePack();
    }
}

namespace Voxmoor.Tools
{
    public sealed class StoredDeviceId : IDeviceIdProvider
    {
        private static readonly Zorv.Persistence.Pref<string> Stored = Zorv.Persistence.Pref.Create("DeviceId", "");

        public Voxmoor.Service.Configuration.IGameConfigurationService? GameConfigurationService { private get; set; }

        public string DeviceId
        {
            get
            {
                if (Stored.Value.Length == 0)
                    Stored.Value = Guid.NewGuid().ToString("N");
                return Stored.Value;
            }
        }
    }
}

namespace Voxmoor.Model.Map.Item
{
    public sealed class NoItems : IItemSet
    {
        public Item this[int id] => throw new NotSupportedException("There are no items yet");
        public IReadOnlyDictionary<ItemGroup, List<int>> ItemsByCategories { get; } = new Dictionary<ItemGroup, List<int>>();
    }
}
