/*
 * Shows the game's clan windows with made-up clans, members and messages. Most pages go through
 * Show, which binds what the views need, creates the view, lets the page prepare it, puts it on
 * the view stack, runs a frame and then lets the page finish it. So a page hands over its data in
 * one or both of two steps, before and after the view is shown. Invite goes another way: it
 * installs the clan module itself and opens the window with a signal. Clan and Logo supply the
 * data that the pages share.
 */
using GameEngine.Injection;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.View.Clans;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Tools.Utils.Textures.Data;
using Voxmoor.View.Clans;
using Voxmoor.View.Clans.ClanChat;
using Voxmoor.View.Clans.IconEditor;
using Voxmoor.View.Clans.NotificationSettings;
using Voxmoor.View.Factory;
using Voxmoor.View.Factory.ChatItemFactory;
using Voxmoor.View.Factory.TextureListItemFactory;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.ListItems;
using Zorv.Signal;
using Zorv.View;

namespace Showcase.Pages;

/// <summary>The windows around clans.</summary>
internal static class ClanPages
{
    /// <summary>
    /// Made once and used by several pages, so a page should not change it. The id 3 gives the clan
    /// the name and tag of the owls.
    /// </summary>
    private static readonly ClanInfo Owls = new(Clan(3));

    [ShowcasePage("clans")]
    public static void Rating(Stage stage) => Show<ClansRatingView>(stage, view =>
    {
        var model = new ClansRatingWindowItemsListViewModel();
        // Each third clan is called "Night Owls", the others carry their number.
        model.Initialize(Enumerable.Range(1, 30).ToDictionary(static id => (long)id, Clan));
        view.SetModel(model);
    }, static view =>
    {
        view.SetInvitationNotificationActive(true);
        view.Refresh(true);
    });

    [ShowcasePage("clan")]
    public static void MyClan(Stage stage) => Show<MyClanView>(stage, view =>
    {
        var model = new MyClanWindowItemsListViewModel();
        // Member 1 is the leader, 2 and 3 are officers, and the other nine are soldiers. The
        // status runs through the values 0 to 3, and each member was last here one day earlier
        // than the one before.
        model.Initialize(Enumerable.Range(1, 12).ToDictionary(static id => (long)id, static id => new User(new pUser
        {
            Id = id,
            Nickname = $"Willow {id * 37}",
            ClanRole = id == 1 ? pClanRole.Leader : id < 4 ? pClanRole.Officer : pClanRole.Soldier,
            Status = (pUserStatus)(id % 4),
            LastLoginAt = DateTimeOffset.UtcNow.AddDays(-id).ToUnixTimeMilliseconds(),
        })), ClanMembersSortingType.Role);
        view.SetModel(model);
    }, static view => view.SetClanInfo(Owls));

    /// <summary>
    /// Nothing is needed before the view is shown; all values are set on it afterwards.
    /// </summary>
    [ShowcasePage("clan-settings")]
    public static void Settings(Stage stage) => Show<ClanSettingsView>(stage, static _ => { }, view =>
    {
        view.SetClanMembersAmount(12, 20);
        view.SetUserCoinsAmount("1250");
        view.SetClanUpgradeButtonName(LangResources.Clans.UpgradeButton);
        view.ActivateLeaveClanButton(false);
        view.SetLogoIcon(Logo().FinalIconTexture);
    });

    [ShowcasePage("clan-applicants")]
    public static void Applicants(Stage stage) => Show<ClanApplicantsView>(stage, view =>
    {
        var model = new ClanApplicantItemsListViewModel();
        model.Initialize(Enumerable.Range(1, 5).ToDictionary(static id => (long)id, static id => new pClanApplicant
        {
            User = new pUser { Id = id, Nickname = $"Applicant {id}" },
            CreatedAt = id,
            Message = "Hello! I build castles and bridges, and I'm here every evening. May I join you? I can bring my own horse and a lot of wool.",
        }));
        var stats = new UserStatsListViewModel();
        // 90061 seconds are 1 day, 1 hour, 1 minute and 1 second, so each part of a written
        // duration has a value to show.
        stats.Initialize(new pUserStats { PveFrags = 12, BlocksPut = 3400, SecondsPlayed = 90061 });
        view.SetModel(model);
        view.SetStatsModel(stats);
        // Selects the second applicant in the order of the model, so the model must have its items
        // by now. The items are pairs with the applicant in Second.
        model.SelectedApplicant = (pClanApplicant)model.Items[1].Second;
    }, static view => view.Refresh(true));

    /// <summary>
    /// Both switches are set before the view is shown; the rest keep their defaults.
    /// </summary>
    [ShowcasePage("clan-notifications")]
    public static void Notifications(Stage stage) => Show<ClanNotificationSettingsView>(stage, static view => view.UserJoinedClan = view.LeaderChanged = true);

    [ShowcasePage("clan-info")]
    public static void Info(Stage stage) => Show<ClanInfoView>(stage, static _ => { }, view =>
    {
        view.SetModel(new ClanInfoWindowViewModel(Clan(3), LangResources.Clans.AcceptInvitationButton, true));
        view.SetLogoTexture(Logo().FinalIconTexture);
    });

    [ShowcasePage("clan-request")]
    public static void Request(Stage stage) => Show<RequestToJoinClanView>(stage, static _ => { }, view =>
    {
        view.NameLabel = "[OWLS] Night Owls";
        view.SetLogo(Logo().FinalIconTexture);
    });

    /// <summary>
    /// The window in its form for changing a clan that exists, filled with the data of the owls.
    /// </summary>
    [ShowcasePage("clan-create")]
    public static void Create(Stage stage) => Show<CreateClanView>(stage, static _ => { }, view =>
    {
        view.SetWindowName(LangResources.Clans.EditClanWindowName);
        view.SetInitialView(Owls);
        view.SetLanguage("uk");
        view.SetPositiveButtonName(LangResources.Clans.SaveButton);
        // The sum of the prices below, 300 for the name and 200 for the logo, as the tag has none.
        // It is not computed here, so change them together.
        view.SetPositiveButtonPrice(500);
        view.SetAvailableCoins(1250);
        view.SetEditClanNamePrice(Money.Coins(300), false);
        view.SetEditClanTagPrice(null, true);
        view.SetEditLogoPrice(Money.Coins(200), false);
        view.SetLogoIcon(Logo().FinalIconTexture);
    });

    [ShowcasePage("clan-logo")]
    public static void LogoEditor(Stage stage) => Show<ClanIconEditorView>(stage, view =>
    {
        // One service for all three values, so that the parts offered, the parts chosen and the
        // finished icon belong together.
        var icon = Logo();
        view.Initialize(icon.TextureData, icon.SelectedTextures);
        view.UpdateIcon(icon.FinalIconTexture);
    });

    [ShowcasePage("clan-chat")]
    public static void Chat(Stage stage) => Show<ClanChatView>(stage, view =>
    {
        var model = new ChatListViewModel();
        model.Initialize(
        [
            .. Enumerable.Range(1, 9)
                .Select(i => new ChatMessage(i % 3 == 0 ? "I'll be there." : "Willow> We meet at the bridge when the sun goes down. Bring torches!",
                    i % 3 == 0, true))
        ]);
        view.SetModel(model);
        // Comes after the model is set and before the refresh, all of it while the view is not yet
        // on the stack.
        view.Subscribe();
        view.Refresh(true);
    });

    [ShowcasePage("clan-upgrade")]
    public static void Upgrade(Stage stage) => Show<UpgradeClanDialog>(stage, view => view.SetParameters(4, Logo().FinalIconTexture, 2500));

    /// <summary>
    /// Needs the real module instead of a single view, so it doesn't use Show and repeats the part
    /// of its setup that it shares.
    /// </summary>
    [ShowcasePage("clan-invite")]
    public static void Invite(Stage stage)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 40;
        SocialPages.BindPlayer(container);
        SocialPages.BindFriends(container);
        // A bare null has no type by which the container could match it to a parameter;
        // Argument.Of states it.
        container.Install<Voxmoor.Module.Clan.ClanInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        // Published last, when the module is installed and its objects are created, so that there
        // is someone to hear it.
        container.Resolve<MySignals>().Publish(new ShowInviteToClanSignal());
    }

    /// <summary>
    /// Makes a new service on each call. Load comes before its textures are read.
    /// </summary>
    private static ClanIconCreationService Logo()
    {
        var icon = new ClanIconCreationService();
        icon.Load();
        return icon;
    }

    /// <summary>
    /// All values follow from the id, so a page looks alike on each run. Clan 3 has a fame of 3000,
    /// 4 members, the language "uk" and is open. Fame falls as the id grows, and the size stays
    /// between 1 and 20, the maximum. The id may not be 0, as the fame is divided by it.
    /// </summary>
    private static pClan Clan(int id) => new()
    {
        Id = id,
        Name = id % 3 == 0 ? "Night Owls" : $"Builders of the North {id}",
        Tag = id % 3 == 0 ? "OWLS" : "NORD",
        Fame = 9000 / id,
        Size = id % 20 + 1,
        MaxSize = 20,
        Level = 3,
        Language = id % 2 == 0 ? "de" : "uk",
        IsClosed = id % 5 == 0,
        Description = "We build at night and sleep by day. Everybody who likes lanterns is welcome.",
    };

    private static void Show<TView>(Stage stage, Action<TView> prepare, Action<TView>? afterwards = null) where TView : class, IView
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 40;
        SocialPages.BindPlayer(container);
        var icon = Logo().FinalIconTexture;
        // Answers for each clan with the same icon but with the id that was asked for, so that the
        // caller can match the two. The 0 only names the call; ReturnsForAnyArgs ignores it.
        container.BindSubstitute<IClanLogosContainer>().GetIconAsync(0).ReturnsForAnyArgs(call => new TextureInfo(call.Arg<long>(), icon));
        container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        container.Bind<ITextureListItem>().To<TextureListItem>();
        container.Bind<ITextureListItemFactory>().To<TextureListItemFactory>();
        container.Bind<IChatItem>().To<ChatItem>();
        container.Bind<IChatItemFactory>().To<ChatItemFactory>();
        // Binds the lists and factories next to ClanWindow by their names: a class goes to the
        // interface called "I" and its own name, or to itself if it has none. A new class of that
        // kind is found without a change here. Namespaces below that one are not searched.
        foreach (var type in typeof(ClanWindow).Assembly.GetTypes().Where(type => type is { IsAbstract: false, IsNested: false, IsInterface: false } &&
                     type.Namespace == typeof(ClanWindow).Namespace && (type.Name.Contains("List") || type.Name.Contains("Factory"))))
        {
            container.Bind(type.GetInterface($"I{type.Name}") ?? type).To(type);
        }

        container.Bind<IClanChatItemsList>().To<ClanChatItemsList>();
        // Only after all bindings, since the container fills the view's dependencies from them.
        var view = container.Instantiate<TView>();
        prepare(view);
        container.Resolve<IViewStack>().Show(view);
        // One frame passes with the view on the stack before the page sets the rest of its values.
        GameEngine.Loop.GameLoop.Step();
        afterwards?.Invoke(view);
    }
}
