using GameEngine.Injection;
using Voxmoor.Controller.Friendship;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Module.Chat;
using Voxmoor.Module.Friendship;
using Voxmoor.Module.Friendship.View;
using Voxmoor.Module.Leaderboard;
using Voxmoor.Module.Leaderboard.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Leaderboard.Navigation;
using Zorv.Signal;

namespace Showcase.Pages;

/// <summary>Talking to others, friends, clans and ranks.</summary>
internal static class SocialPages
{
    private static readonly string[] Names = ["Willowbrook", "Brave Miner 27", "Ann", "Captain Thunderstone", "Tom", "Miss Marigold", "Zed"];

    [ShowcasePage("chat")]
    public static void Chat(Stage stage)
    {
        var container = PrepareChat(stage);
        Say(container);
        container.Resolve<MySignals>().Publish(new ShowChatViewSignal());
    }

    [ShowcasePage("chat-hud")]
    public static void ChatInHud(Stage stage) => HudPages.ShowHud<SurvivalHUDController>(stage, (container, hud) =>
    {
        BindPlayer(container);
        container.Install<ChatInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        Say(container);
        hud.Show();
    });

    [ShowcasePage("chat-settings")]
    public static void ChatSettings(Stage stage) => PrepareChat(stage).Resolve<MySignals>().Publish(new ShowChatSettingsSignal());

    [ShowcasePage("chat-languages")]
    public static void ChatLanguages(Stage stage)
    {
        var container = PrepareChat(stage);
        container.Resolve<IChatSettings>().SetExcludedLanguages("de;fr");
        container.Resolve<MySignals>().Publish(new ShowFilterLanguageSignal());
    }

    [ShowcasePage("friends")]
    public static void Friends(Stage stage) => ShowFriends(stage, static view => view.Select(3, true, false));

    [ShowcasePage("friends-settings")]
    public static void FriendSettings(Stage stage) => ShowFriends(stage, static view => view.Select(4, false, true));

    private static void ShowFriends(Stage stage, Action<IFriendshipView> select)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 40;
        BindPlayer(container);
        BindFriends(container);
        container.Resolve<MySignals>().Publish(new ShowFriendsViewSignal());
        GameEngine.Loop.GameLoop.Step();
        GameEngine.Loop.GameLoop.Step();
        select(container.Resolve<IFriendshipView>());
    }

    internal static void BindFriends(Container container)
    {
        _ = new PlayerSkins(new SampleWorld().Container.Resolve<Voxmoor.View.Materials.IMaterialResources>());
        Serve<ISetupProtocolSettings>(container, static settings => settings.ReturnsForAll(100));
        Serve<IClansService>(container, static clans =>
        {
            clans.MyClanInfo.Returns(new Voxmoor.Model.Network.Multiplayer.ClanInfo(
                new pClan { Id = 7, Name = "Night Owls", Tag = "OWLS", Size = 12, MaxSize = 14 }));
            clans.ReturnsForAll(true);
        });
        Serve<IProcessEventService>(container);
        Serve<Voxmoor.Service.Configuration.IGameConfigurationService>(container);
        Serve<IFriendshipTwoCheckboxDialogController>(container);
        Serve<ITwoCheckboxInputDialogController>(container);
        Serve<Voxmoor.Controller.Account.IAccountController>(container);
        container.Install<FriendshipInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        var friends = container.Resolve<Voxmoor.Module.Friendship.Model.Friends>();
        friends.Update([.. Enumerable.Range(1, 12).Select(id => new pFriend
        {
            User = new pUser
            {
                Id = id, Nickname = Names[id % Names.Length], Skin = id % 5, Status = (pUserStatus)(id % 3 + 1),
            },
            Status = id < 3 ? pFriendStatus.Received : pFriendStatus.Approved,
            IsFavorite = id is 3 or 5,
            Permissions = id % 4,
            RequestedPermissions = id == 6 ? 1 : 0,
        })]);
        for (var i = 0; i < 5; i++)
        {
            friends.OnChatMessage("Hello! Have you seen my horse? It ran away when the thunder came.", 3, false, false);
            friends.OnChatMessage(i == 2
                ? "No."
                : "It stands in front of the big barn and eats all the wheat. I can bring it to you later, if you want to wait.",
                3, false, true);
        }

        friends.OnChatMessage("Hi", 7, false, false);
    }

    [ShowcasePage("leaderboard")]
    public static void Leaderboard(Stage stage) => ShowLeaderboard(stage);

    [ShowcasePage("leaderboard-rewards")]
    public static void LeaderboardRewards(Stage stage) => ShowLeaderboard(stage).Resolve<LeaderboardTemplate>().InfoButton.SimulateClick();

    private static Container ShowLeaderboard(Stage stage)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 60;
        BindPlayer(container);
        BindFriends(container);
        var prices = new long[] { 1000, 500, 250, 100, 100, 50, 50, 50 };
        var shops = Substitute.For<IShops>();
        shops.GetMiniGameRewards().LeaderboardCategory.Returns(
            [.. prices.Select(price => new Voxmoor.Module.Sales.Model.FakeShopItem { Price = Money.Coins(price) })]);
        _ = new Voxmoor.Service.SharedLoggedInContext(container.Resolve<IFriends>(), Substitute.For<ICurrentRoom>(), shops);
        container.Install<LeaderboardInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        container.Resolve<MySignals>().Publish(new ShowLeaderboardSignal(5));
        GameEngine.Loop.GameLoop.Step();
        var answer = new pLeaderBoardEvent { RoomId = 5, SecondsTillReset = 200_000, Player = Row(42) };
        answer.Leaders.AddRange(Enumerable.Range(1, 20).Select(Row));
        container.Resolve<Voxmoor.Module.Leaderboard.Leaderboard>().Update(answer);
        GameEngine.Loop.GameLoop.Step();
        return container;

        static pPlayerStats Row(int place) => new()
        {
            User = new pUser { Id = place, Nickname = Names[place % Names.Length], Skin = place % 5 },
            Rating = place,
            Kills = 4000 / place,
            Deaths = 77 * place % 50,
            Games = 300 - place,
            Wins = 90 / place,
            Coins = 12000 / place,
        };
    }

    internal static void Say(Container container)
    {
        var signals = container.Resolve<MySignals>();
        for (var i = 0; i < 12; i++)
        {
            signals.Publish(new AddChatMessageSignal(ChatMessageType.System, null,
                i % 2 == 0
                    ? "<Willowbrook> Does anybody have a saddle?"
                    : "<[00FF00]Brave Miner[FFFFFF]> [FFC857]Yes, two of them! Come to the big lighthouse in the north, " +
                        "behind the mountains with the snow on them, and bring some bread.",
                null));
            signals.Publish(new AddChatMessageSignal(ChatMessageType.Death, i % 2 == 0 ? "Ann" : null, "Tom fell from a high place", null));
        }
    }

    internal static void BindPlayer(Container container)
    {
        Serve<IAccount>(container, static account =>
        {
            account.Id.Returns(1);
            account.ClanId.Returns(7);
            account.Coins.Returns(1250);
            account.Gems.Returns(84);
        });
        Serve<IToolsService>(container, static tools => tools.SetupProtocolSettings.ReturnsForAll(100));
        Serve<IProcessActionService>(container);
        Serve<IItemStackFactory>(container);
    }

    /// <summary>Unless there is something better already.</summary>
    private static void Serve<T>(Container container, Action<T>? prepare = null) where T : class
    {
        if (container.HasBinding(typeof(T)))
            return;
        var substitute = container.BindSubstitute<T>();
        prepare?.Invoke(substitute);
    }

    private static Container PrepareChat(Stage stage)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 40;
        BindPlayer(container);
        container.Install<ChatInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        return container;
    }
}
