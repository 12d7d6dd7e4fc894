/*
 * Holds what is known of the player's clan and works out from it what the player may do. The
 * constructor subscribes to the server's events, whose handlers fill the properties here, while
 * the request methods send through the process action service. Levels and prices come from the
 * shop of the logged-in context, and rights from the account's role together with MyClanInfo and
 * MyClanMembers. Until the server has reported a clan, MyClanInfo is ClanInfo.Empty and the
 * collections are empty.
 */
using Voxmoor.Controller.Clans;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;

namespace Voxmoor.Service.Clans;

public partial class ClansService : BaseService, IClansService
{
    private readonly IAccount _account;
    private readonly IProcessActionService _processActionService;
    private readonly IProcessEventService _processEventService;
    private readonly IToolsService _toolsService;
    /// <summary>
    /// DateTime.MinValue makes the first RequestAllClansList go to the server.
    /// </summary>
    private CachedClanRatingData _cachedAllClansData = new(DateTime.MinValue, new Dictionary<long, pClan>());

    public ClansService(
        IAccount account, IProcessActionService processActionService, IProcessEventService processEventService,
        IToolsService toolsService)
    {
        _account = account;
        _processActionService = processActionService;
        _processEventService = processEventService;
        _toolsService = toolsService;
        processEventService.ClansListReceived += OnClansListReceived;
        processEventService.ClansInvitationsReceived += OnClansInvitationsReceived;
        processEventService.MyClanUpdated += OnMyClanUpdated;
        processEventService.ClanMateUpdated += OnClanMateUpdated;
        processEventService.ClanChatReceived += OnClanChatReceived;
        processEventService.ActionSucceeded += OnActionSucceeded;
        processEventService.ActionFailed += OnActionFailed;
        processEventService.LoginSucceeded += (login, _) => OnLogin(login.User.Id);
    }

    public override Enum LoggerGroup => LogGroup.Clan;

    /// <summary>
    /// Emptied in place, so a holder of this list sees it change. ClanApplicants and
    /// ClanInvitations are replaced instead, and must be read again after a signal.
    /// </summary>
    public List<ChatMessage> ChatMessages { get; } = [];
    public IReadOnlyList<pClanApplicant> ClanApplicants { get; private set; } = [];
    public IDictionary<long, pClan> ClanInvitations { get; private set; } = new Dictionary<long, pClan>();
    public ClanInfo MyClanInfo { get; private set; } = ClanInfo.Empty;
    /// <summary>
    /// Ordered, so members stay in the order in which the server listed them, even when one of them
    /// is updated.
    /// </summary>
    public IDictionary<long, User> MyClanMembers { get; } = new OrderedDictionary<long, User>();
    public bool IsOnMap => _toolsService.AppStateManager.IsOnMap;
    public int MaxChatMessageLength => _toolsService.SetupProtocolSettings.MaxChatMessageLength;

    public bool ChatNotificationsEnabled
    {
        get => Prefs.ClanChatNotificationsEnabled.Value;
        set => Prefs.ClanChatNotificationsEnabled.Value = value;
    }

    /// <summary>
    /// Null is allowed for: level and price questions then fall back to 0 or null.
    /// </summary>
    private static IServicesShop? Services => SharedLoggedInContext.Instance.ServicesShop;

    // Levels

    public bool UpgradeClanAllowed => _account.ClanRole >= ClanRole.Officer && MyClanInfo.Level < GetMaxClanLevel();

    /// <summary>
    /// Without a known price the cost counts as 0, so this says nothing about whether an upgrade is
    /// allowed; UpgradeClanAllowed answers that.
    /// </summary>
    public bool IsEnoughMoneyToUpgradeClan => _account.Coins >= (GetUpgradeClanPrice()?.Amount ?? 0);

    /// <summary>
    /// Gives 0 without a shop. IsReachedMaxLevel is then true for a level of 0 or more, and
    /// UpgradeClanAllowed is false.
    /// </summary>
    public int GetMaxClanLevel() => Services?.GetMaxClanLevel() ?? 0;

    public bool IsReachedMaxLevel() => MyClanInfo.Level >= GetMaxClanLevel();

    public Money? GetUpgradeClanPrice() => Services?.GetClanLevelUpgrade(NextLevel)?.Price;

    /// <summary>A clan is bought with its first level.</summary>
    public long GetCreateClanPrice() => Services?.GetClanLevelUpgrade(1)?.Price?.Amount ?? 0;

    /// <summary>
    /// With a maximum of 5, level 3 gives 4, while level 5 gives Min(6, 5) = 5. The price and the
    /// upgrade request both use this, so they speak of the same level.
    /// </summary>
    private int NextLevel => Math.Min(MyClanInfo.Level + 1, GetMaxClanLevel());

    // Rights

    public bool AllowToSendInviteToClan() => _account.ClanId != null && _account.ClanRole >= ClanRole.Officer
        && !MyClanInfo.IsEmpty && MyClanInfo.Size != MyClanInfo.MaxSize;

    /// <summary>
    /// The target must rank strictly lower: an officer can manage a soldier but not another
    /// officer, nor himself. A user who isn't among the known members gives false.
    /// </summary>
    public bool CanManageTargetUser(long userId) => _account.IsUserInClan && _account.ClanRole >= ClanRole.Officer
        && MyClanMembers.TryGetValue(userId, out var member) && member.ClanRole < _account.ClanRole;

    public bool HasUnreadChatMessages() => ChatMessages.Exists(message => !message.IsRead);

    /// <summary>
    /// The popup stays away when its notifications are off or while the player is on a map.
    /// </summary>
    public bool DontShowClanChatPopup() => !ChatNotificationsEnabled || _toolsService.AppStateManager.PlayerOnMap;
}
