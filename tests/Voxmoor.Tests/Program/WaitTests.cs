/*
 * The constructor wraps the server's answer function, so that requests of one chosen type are
 * refused or left without any answer, while others are answered as before. Refuse picks the type,
 * makes the request and waits until the server has met it and the client shows no spinner or
 * loading text. The tests go through windows of the menu, of clans and of a map in this way, and
 * later steps build on maps, clans and windows that earlier ones left. The fields are shared
 * between the test and the server's handler, and are therefore volatile.
 */
using GameEngine.Input;
using GameEngine.Ui.Controls;
using Voxmoor.Controller;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Requests;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Leaderboard.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.PlayerList;
using Voxmoor.Tools.Map;
using Xunit;
using Zorv.Signal;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Tests.Program;

/// <summary>Whatever the server refuses, and for whatever reason, nobody goes on waiting for it, nor takes it for done.</summary>
public sealed class WaitTests : IDisposable
{
    private readonly WholeGame _game = new();
    /// <summary>
    /// One type is refused at a time; the tests set UnknownAction0 when they want everything
    /// answered again.
    /// </summary>
    private volatile Type _refused;
    private volatile ActionError _error = ActionError.InternalServer;
    private volatile bool _isSilent;
    /// <summary>
    /// Requests that are met with silence count too.
    /// </summary>
    private volatile int _refusals;

    public WaitTests()
    {
        var realm = _game.Server.Realm;
        // The former function is kept, since the new one hands it all messages that aren't to be
        // refused.
        var answer = realm.Answer;
        realm.Answer = (session, message) =>
        {
            if (message.Type != _refused)
            {
                answer(session, message);
                return;
            }

            if (!_isSilent)
                RequestTable.Refuse(session, message, _error);
            // The count rises after the refusal has been sent, so whoever sees it knows that the
            // request has been dealt with.
            _refusals++;
        };
        _game.Expect("InternalServer");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ForTheAccountAndPlayersMaps()
    {
        var robot = _game.Robot;
        _game.ToMenu();
        var options = (OptionsController)_game.Get<IOptionsController>();
        Refuse(Type.LogoutAction, _game.Get<IAccountController>().ProcessLogout);
        Refuse(Type.ChangePasswordAction, () => options.OnPasswordChanged("secret", "another"));
        _game.ClickText("OK");

        // The switch has shown the player's wish already.
        robot.Click("PlayerProfileButton");
        Refuse(Type.UpdateUserAccountAction, () => robot.Click("DeclineClanInvite"));
        _game.Until(() => !Sight.Find("DeclineClanInvite").First().GetComponent<Toggle>()!.Value, "the switch to go back");
        _game.ClickText("OK");
        _game.ClickText("OK");
        robot.Press(Key.Escape);

        Refuse(Type.ListRoomsAction, () => robot.Click("List/Container/2"));
        robot.Click("Tabs/Find");
        _game.Type("Find/Input", "cave");
        Refuse(Type.FindRoomsAction, () => robot.Click("Find/ActionButton"));
        robot.Click("Tabs/OwnMaps");
        robot.Click("OwnMaps/ActionButton");
        robot.Click("Container/Flat");
        Refuse(Type.CreateRoomAction, () => robot.Click("Create/PositiveButton"));
        _game.ClickText("OK");
        // The same button now succeeds, as Refuse has lifted the refusal. The map made here is the
        // one that is edited, deleted and joined below.
        robot.Click("Create/PositiveButton");
        _game.UntilOnMap();
        robot.Press(Key.Escape);
        robot.Click("QuitButton");

        robot.Click("Tabs/OwnMaps");
        robot.Click("Flat/EditButton");
        Refuse(Type.EditRoomAction, () => robot.Click("Create/PositiveButton"));
        _game.ClickText("OK");
        robot.Press(Key.Escape);
        robot.Click("OwnMaps/ActionButton");
        robot.Click("Container/Hills");
        // Choosing Hills ends in a purchase, where Flat led to the creation of a room, so the same
        // button covers another request.
        Refuse(Type.PurchaseAction, () => robot.Click("Create/PositiveButton"));
        robot.Press(Key.Escape);
        robot.Click("Flat/DeleteButton");
        Refuse(Type.DeleteRoomAction, () => _game.ClickText("Yes"));
        _game.ClickText("OK");

        _game.Expect("DoubleJoinMap|already on map");
        // This error stays in force to the end of the test, so the deletion of the account is
        // refused with it as well.
        _error = ActionError.DoubleJoinMap;
        Refuse(Type.JoinMapAction, () => robot.Click("ScrollView/Container/Flat"));
        _game.ClickText("OK");
        _game.ToMenu();
        Refuse(Type.DeleteAccountAction, options.OnAccountDeleted);
        _game.ClickText("OK");
    }

    [Fact]
    public void ForClansRanksAndNumbers()
    {
        var robot = _game.Robot;
        _game.ToMenu();
        var bob = _game.Meanwhile(() => RawClient.LogInAsync(_game.Server, "bob"));

        // A permission that a friend is asked for has an hour-glass.
        var friends = (Friends)SharedLoggedInContext.Instance.Friends;
        _game.Meanwhile(() => bob.Send(new pFriendshipRequestAction { TargetUserId = _game.Get<IAccount>().Id }));
        _game.Until(() => friends.Requests().Any(), "the request");
        friends.FriendshipReply(bob.Id, true, FriendPermissions.None);
        _game.Until(() => friends.IsFriend(bob.Id), "the friend");
        Refuse(Type.ChangeFriendshipAction, () => friends.RequestPermissions(bob.Id, FriendPermissions.AllowTeleport));
        // No window shows this wait, so the friend's own record is checked: the pending request
        // must be back at none.
        _game.Until(() => friends.ById(bob.Id)!.MyPermissionsRequest == FriendPermissions.None, "the end of the wait for a permission");

        _game.Meanwhile(() => bob.Send(new pCreateClanAction { Clan = new pClan { Name = "Moor Hens", Tag = "HENS", IsAutoJoined = true } }));
        var theirs = _game.Meanwhile(() => bob.Expect<pMyClanEvent>()).Clan;
        robot.Click("ClansButton");
        (_isSilent, _refused) = (true, Type.LoadImageAction);
        // Silence is set by hand here, because Refuse doesn't look for the spinner, and this step
        // must see it come before it goes without an answer.
        _game.ClickText("Moor Hens");
        _game.Until(() => robot.Sees("SpinnerView"), "the wait for the clan's logo");
        _game.Until(() => !robot.Sees("SpinnerView"), "its end without an answer");
        _isSilent = false;
        Refuse(Type.JoinClanAction, () => robot.Click("ClanInfo/SafeArea/Content/PositiveButton"));
        robot.Press(Key.Escape);
        _game.Type("Filters/SearchInput", "Moor");
        Refuse(Type.ListClansAction, () => robot.Press(Key.Enter));
        robot.Click("ClansRating/SafeArea/Plank/BackButton");

        // Pictures come one after the other, and those that don't hold up none.
        var clans = _game.Get<IClansService>();
        _refused = Type.LoadImageAction;
        // All 30 logos are asked for at once. IsCompleted is also true for failed tasks, so
        // refused pictures count as long as none is left pending.
        var logos = Task.WhenAll(Enumerable.Range(1, 30).Select(id => clans.LoadClanLogo(id)));
        _game.Until(() => logos.IsCompleted, "the end of the wait for pictures");
        _refused = Type.UnknownAction0;

        clans.CreateClan(new pClan { Name = "Moles of the North", Tag = "MOLE" });
        // The clan must exist before Bob can ask to join it by its id. Unlike his own clan, it
        // isn't set to join automatically, so he becomes an applicant.
        _game.Until(() => clans is { UpgradeClanAllowed: true, MyClanInfo.IsEmpty: false }, "a clan");
        _game.Meanwhile(() => bob.Send(new pSetClanRoleAction { ClanId = theirs.Id, TargetUserId = bob.Id }));
        _game.Meanwhile(() => bob.Send(new pJoinClanAction { ClanId = clans.MyClanInfo.Id, Message = "May I?" }));
        _game.Until(() => clans.ClanApplicants.Count == 1, "an applicant");
        _game.Get<MySignals>().Publish(new ShowClanApplicantsSignal());
        _game.ClickText($"Player{bob.Id}");
        Refuse(Type.SetClanRoleAction, () => robot.Click("ClanApplicants/SafeArea/Content/ApproveButton"));
        _game.Get<IUpgradeClanController>().Show();
        Refuse(Type.UpdateClanAction, () => robot.Click("UpgradeClanWindow/PositiveButton"));
        Refuse(Type.GetLeaderBoardAction, () => _game.Get<MySignals>().Publish(new ShowLeaderboardSignal(1)));
        robot.Press(Key.Escape);
        robot.Press(Key.Escape);

        // Who is sent away gets no numbers for his cards.
        _game.Get<IMainMenuController>().ShowGameModesPlayersCountSpinner();
        // The spinner must be seen first, or its absence after the ban would prove nothing.
        _game.Until(() => IsWaiting, "the wait for numbers");
        var realm = _game.Server.Realm;
        // The message is posted to the realm's loop, so the list of those online is read there and
        // not on the test's thread.
        realm.Loop.Post(() => realm.Online[_game.Get<IAccount>().Id].Send(new pRemoteLogoutEvent { Reason = pRemoteLogoutReason.UserBanned }));
        _game.Until(() => _game.Reads("This device is banned") && !IsWaiting, "the end of the wait for numbers");
    }

    [Fact]
    public void OnAMap()
    {
        var robot = _game.Robot;
        _game.Enter(MenuCard.Survival);
        Refuse(Type.ListPlayersAction, () => _game.Get<MySignals>().Publish(new ShowPlayersListViewSignal()));
        // It can be asked again.
        Refuse(Type.ListPlayersAction, () => robot.Click("Content/ActionButton"));
        robot.Press(Key.Escape);
        var teleports = _game.Get<ITeleportService>();
        Refuse(Type.TeleportAction, () => teleports.TeleportToChunk(new Vector2i(0, 0)));
        robot.Press(Key.Escape);
        Refuse(Type.LeaveMapAction, () => robot.Click("QuitButton"));
        robot.Press(Key.Escape);
        robot.Click("RespawnButton");
        Refuse(Type.SuicideAction, () => _game.ClickText("Yes"));

        // Without any answer, death ends the wait.
        _isSilent = true;
        _refused = Type.TeleportAction;
        teleports.TeleportToChunk(new Vector2i(0, 0));
        _game.OnServer(player => player.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall));
        // All three must hold: the death is shown, the spinner is gone, and the service itself no
        // longer believes in a teleport.
        _game.Until(() => _game.Reads("You died") && !IsWaiting && !teleports.IsTeleporting, "the end of the teleport");
        _isSilent = false;
        _game.ClickText("Respawn");
        // The silence is over, so this request gets a real refusal; Refuse also replaces the type
        // that was set for the teleport.
        Refuse(Type.RespawnAction, () => _game.ClickText("Spawn zone"));
    }

    [Fact]
    public void NewsOfOtherThingsEndNoWait()
    {
        _game.Enter(MenuCard.Survival);
        var me = _game.Get<IAccount>().Id;
        var bob = _game.Join("bob");
        _game.Until(() => _game.Get<IEntityViewService>().Enemies.ContainsKey(bob.Id), "another player");
        _game.Get<MySignals>().Publish(new InviteToTradeSignal(new User(new pUser { Id = bob.Id })));
        // Once Bob has the invitation, the wait for his answer is known to have begun on the
        // server's side too.
        _game.Meanwhile(() => bob.Expect<pTradeEvent>());
        GetReward(1234);
        // Bob's decision of false is the answer that was waited for, so this news, unlike the
        // reward before it, has to end the wait.
        Trade(new pTradeContract { PartnerId = me, MyDecision = false });
        _game.Until(() => !IsWaiting, "the partner's answer");

        (_isSilent, _refused) = (true, Type.TeleportAction);
        _game.Get<ITeleportService>().TeleportToChunk(new Vector2i(0, 0));
        GetReward(5678);
        // This contract carries no decision, so it is an invitation and not an answer, and the
        // wait for the teleport must outlast it.
        Trade(new pTradeContract { PartnerId = me });
        // Its notice may stand behind others, but when the next reward is told, the invitation has come.
        _game.Meanwhile(() => bob.Expect<pTradeEvent>(news => news.SourcePlayer.User.Id == bob.Id && !news.Contract.HasMyDecision));
        // This reward is sent after the invitation. When the client shows it, a wait that still
        // stands has survived both.
        GetReward(9012);

        // Each call uses another amount, 1234, 5678 and 9012, so the text on the screen can't come
        // from an earlier reward.
        void GetReward(int coins)
        {
            _game.OnServer(player => player.Reward(coins));
            _game.Until(() => _game.Reads($"{coins}"), "the reward");
            Assert.True(IsWaiting, "Other news ended the wait.");
        }

        void Trade(pTradeContract contract) => _game.Meanwhile(() => bob.Send(new pTradeAction { Contract = contract }));
    }

    /// <summary>
    /// Either sign counts as waiting, as some windows show a spinner and others a text.
    /// </summary>
    private bool IsWaiting => _game.Robot.Sees("Spinner") || _game.Reads("Loading");

    /// <summary>
    /// The count is cleared and the type set before the request is made, so even a quick one is
    /// caught and an earlier refusal doesn't count. The error and the silence stay as the test has
    /// set them.
    /// </summary>
    private void Refuse(Type type, Action ask)
    {
        (_refusals, _refused) = (0, type);
        ask();
        _game.Until(() => _refusals > 0, $"the request {type}");
        // This comes second because nothing may be shown as waiting before the request is under
        // way, and the check would then pass too early.
        _game.Until(() => !IsWaiting, $"the end of the wait for {type}");
        _refused = Type.UnknownAction0;
    }
}
