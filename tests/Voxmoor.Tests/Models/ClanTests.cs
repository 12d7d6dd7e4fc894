/*
 * Tests the clan service and the sorted list of members. The constructor sets up an officer with
 * the id 1 in clan 7 and raises MyClanUpdated, so each service test starts with three members and
 * one applicant. Server events are raised on the substitute _events, and requests end at the
 * substitute _actions, whose return values decide whether they succeed. The sorting tests use only
 * the list view model, and one of them switches the language, which is global and has to be set
 * back.
 */
using GameEngine.Graphics;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Models;

public class ClanTests
{
    private readonly IProcessEventService _events = Substitute.For<IProcessEventService>();
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly IAccount _account = Substitute.For<IAccount>();
    private readonly ClansService _clans;

    public ClanTests()
    {
        _account.Id.Returns(1);
        _account.ClanId.Returns(7);
        _account.IsUserInClan.Returns(true);
        _account.ClanRole.Returns(ClanRole.Officer);
        _actions.IsOnline.Returns(true);
        _clans = new ClansService(_account, _actions, _events, Substitute.For<IToolsService>());
        _clans.Initialize(new MySignals(new SignalBus()));
        // Raised only after Initialize, because the service must already be listening to take the
        // clan in.
        _events.MyClanUpdated += Raise.Event<Action<pClan>>(new pClan
        {
            Id = 7,
            Name = "Owls",
            Size = 3,
            MaxSize = 10,
            Members = { User(1, pClanRole.Officer), User(2, pClanRole.Soldier), User(3, pClanRole.Leader) },
            Applicants = { new pClanApplicant { User = new pUser { Id = 9 } } },
        });
    }

    [Fact]
    public void OfficersManageSoldiersOnly()
    {
        // User 2 is a soldier, below the officer. User 3 is the leader, and 9 only an applicant
        // and no member.
        Assert.Equal((true, false, false), (_clans.CanManageTargetUser(2), _clans.CanManageTargetUser(3), _clans.CanManageTargetUser(9)));
        Assert.True(_clans.AllowToSendInviteToClan());
        // The role is asked anew at each call, so a demotion counts without any news of the clan.
        _account.ClanRole.Returns(ClanRole.Soldier);
        Assert.False(_clans.CanManageTargetUser(2));
        Assert.False(_clans.AllowToSendInviteToClan());
    }

    [Fact]
    public void NewsWithoutMembersKeepThoseThatAreKnown()
    {
        // This message has no members or applicants, which means unchanged and not none: 3 and 1
        // remain, while the level is taken over.
        _events.MyClanUpdated += Raise.Event<Action<pClan>>(new pClan { Id = 7, Level = 2 });
        Assert.Equal((3, 1, 2), (_clans.MyClanMembers.Count, _clans.ClanApplicants.Count, _clans.MyClanInfo.Level));
        // A list with one applicant who has no user is how the message says that none are left.
        _events.MyClanUpdated += Raise.Event<Action<pClan>>(new pClan { Id = 7, Applicants = { new pClanApplicant() } });
        Assert.Empty(_clans.ClanApplicants);
    }

    [Fact]
    public void WhoLeavesHasNoClanAtOnce()
    {
        _events.ClanChatReceived += Raise.Event<Action<pUser, string>>(new pUser { Id = 2, Nickname = "Bo" }, "hi");
        Assert.Equal("Bo> hi", Assert.Single(_clans.ChatMessages).Message);
        // Without a connection he stays.
        _clans.LeaveClan();
        Assert.False(_clans.MyClanInfo.IsEmpty);
        // Until here the substitute returned false, its default, and LeaveClan kept the clan. The
        // call that counts names clan 7, the player's own id 1 and null as the role.
        _actions.SetClanRoleAction(7, 1, null).Returns(true);
        _clans.LeaveClan();
        Assert.True(_clans.MyClanInfo.IsEmpty);
        Assert.Empty(_clans.ChatMessages);
        Assert.Empty(_clans.MyClanMembers);
    }

    [Fact]
    public void WhoIsRemovedHasNoUnreadMessages()
    {
        _events.ClanChatReceived += Raise.Event<Action<pUser, string>>(new pUser { Id = 2, Nickname = "Bo" }, "hi");
        // A clan without an id means that the player is no longer in one.
        _events.MyClanUpdated += Raise.Event<Action<pClan>>(new pClan());
        Assert.False(_clans.HasUnreadChatMessages());
    }

    [Theory]
    [InlineData(Limits.MaxClanLogoSide, true)]
    [InlineData(Limits.MaxClanLogoSide + 1, false)]
    public async Task ALargerLogoThanAnyClanMayHaveIsntShown(int side, bool isShown)
    {
        _account.IsLoggedIn.Returns(true);
        // The image arrives while the request for it is still being made, so the service must be
        // ready for the answer before it calls LoadImageAction.
        _actions.When(actions => actions.LoadImageAction(5)).Do(_ =>
            _events.ImageLoaded += Raise.Event<Action<ulong, byte[]>>(5UL, new Texture2D(side, side).EncodePng()));
        Assert.Equal(isShown, await _clans.LoadClanLogo(5) is not null);
    }

    [Fact]
    public void MembersAreSortedAsThePlayerLikes()
    {
        var members = new OrderedDictionary<long, User>
        {
            [1] = new(User(1, pClanRole.Soldier, pUserStatus.Online)),
            [2] = new(User(2, pClanRole.Leader, lastLogin: 5)),
            [3] = new(User(3, pClanRole.Officer, pUserStatus.Online)),
            [4] = new(User(4, pClanRole.Soldier, lastLogin: 9)),
        };
        var list = new MyClanWindowItemsListViewModel();
        Assert.Empty(list.Items);
        list.Initialize(members, ClanMembersSortingType.Role);
        // Among the two soldiers the one who is online, 1, comes before 4.
        Assert.Equal([2, 3, 1, 4], Ids(list));
        list.SortingType = ClanMembersSortingType.Online;
        // Those online come first, the officer before the soldier, then the others by their last
        // login, 9 before 5.
        Assert.Equal([3, 1, 4, 2], Ids(list));
        list.Reversed = true;
        list.Reset();
        Assert.Equal([2, 4, 1, 3], Ids(list));
        // An unknown id gives 0, which is also the index of the first item, so 0 doesn't prove
        // that someone was found.
        Assert.Equal((2, 0), (list.GetItemIndexById(1), list.GetItemIndexById(77)));
    }

    /// <summary>
    /// Swedish puts Ö after Z, German beside O. Sorting by character codes would fail as well: it
    /// puts the small a of anna after the capitals, and І before А.
    /// </summary>
    [Theory]
    [InlineData("sv", "anna Bob Zed Öst")]
    [InlineData("de", "anna Bob Öst Zed")]
    [InlineData("uk", "Андрій Іван Яна")]
    public void NamesAreSortedAsTheLanguageDoes(string language, string expected)
    {
        LangResources.SwitchLanguage(language);
        try
        {
            var list = new MyClanWindowItemsListViewModel();
            // The names go in backwards, so a list that kept the order of its input would fail.
            var users = expected.Split(' ').Reverse().Index().Select(static name => new User(new pUser { Id = name.Index, Nickname = name.Item }));
            list.Initialize(users.ToDictionary(static user => user.Id), ClanMembersSortingType.Nickname);
            Assert.Equal(expected, string.Join(' ', list.Items.Select(static item => item.First)));
        }
        finally
        {
            LangResources.SwitchLanguage("en");
        }
    }

    private static IEnumerable<long> Ids(MyClanWindowItemsListViewModel list) => list.Items.Select(item => ((User)item.Second).Id);

    /// <summary>
    /// The nickname is the id as text, and a member is offline with a last login of 0 unless a test
    /// says otherwise.
    /// </summary>
    private static pUser User(long id, pClanRole role, pUserStatus status = pUserStatus.Offline, long lastLogin = 0) =>
        new() { Id = id, Nickname = $"{id}", ClanRole = role, Status = status, LastLoginAt = lastLogin };
}
