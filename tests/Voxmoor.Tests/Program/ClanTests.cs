/*
 * Plays the life of clans through the game's windows, with a second user, bob, who only sends and
 * receives protocol messages. The robot clicks for the player, and after each step the test waits
 * for the client's clan service, the account or the text on the screen to show what the server
 * answered. In the first test the player leads and bob is refused, invited, admitted, promoted and
 * gone; in the second bob leads, and the player is invited and then removed. Steps build on each
 * other, so their order can't be changed.
 */
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>A clan from its first day to its last, through the windows of its leader. The other member has no windows.</summary>
public sealed class ClanTests
{
    [Fact]
    public void AClanIsFoundedJoinedLedAndLeft()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var (robot, account, clans) = (game.Robot, game.Get<IAccount>(), game.Get<IClansService>());
        var bob = Wait(() => RawClient.LogInAsync(game.Server, "bob"));
        // The name that the server gives him comes from his id: id 7 is called Player7. The search
        // and the rows of the lists below are found by it.
        var bobsName = $"Player{bob.Id}";

        robot.Click("ClansButton");
        robot.Click("ReceivedInvitationsButton");
        robot.Click("ClansRating/SafeArea/Content/CreateClanButton");
        game.Type("CreateClan/SafeArea/Content/ClanNameInput", "Moles of the North");
        game.Type("CreateClan/SafeArea/Content/TagInput", "mole");
        game.Type("CreateClan/SafeArea/Content/DescriptionInput", "We dig!");
        robot.Click("EditLogoButton");
        robot.Click("ClanIconEditor/SafeArea/Content/SaveButton");
        game.Until(ShowsLogo, "the new logo");
        robot.Click("CreateClan/SafeArea/Content/PositiveButton");
        // The role belongs to the account and the record to the clan service, so the test waits
        // until both are there.
        game.Until(() => account.ClanRole == ClanRole.Leader && !clans.MyClanInfo.IsEmpty, "the new clan");
        game.Until(() => game.Reads("Moles of the North"), "the new clan in the list behind the dialog");

        // The notice that he was invited comes with the request.
        Wait(() => bob.Send(new pUpdateUserAccountAction { RejectsNewClans = true }));
        // His own updated account shows that the server has taken the setting, so the invitation
        // below can't overtake it.
        Wait(() => bob.Expect<pUserAccountUpdatedEvent>(news => news.UserAccount.User.RejectsNewClans));
        game.Until(() => clans.MyClanInfo.Size == 1, "the clan's own record");
        // He hasn't applied, so to the server this is an invitation, which his setting refuses.
        clans.AcceptClanApplicant(bob.Id);
        game.Until(() => game.Reads(LangResources.Clans.InvitationRefused), "the refusal");
        Wait(() => bob.Send(new pUpdateUserAccountAction { RejectsNewClans = false }));
        Wait(() => bob.Expect<pUserAccountUpdatedEvent>(news => !news.UserAccount.User.RejectsNewClans));

        // Who is invited may say no, and ask later.
        robot.Click("Buttons1/Button0");
        game.Type("InviteToClanWindow/Card/SearchInput", bobsName);
        robot.Click("InviteToClanWindow/Card/SearchInput/ActionButton");
        // The row is named after the user's name and id, so the click finds bob and nobody else.
        robot.Click($"01-0-Friend-{bobsName}-{bob.Id}");
        robot.Click("InviteToClanWindow/Card/SendButton");
        // Skips lists that are still empty and takes the first one with an invitation in it.
        var clan = Assert.Single(Wait(() => bob.Expect<pClanInvitationsEvent>(news => news.Clans.Count > 0)).Clans);
        // The tag was typed in small letters and comes back as capitals.
        Assert.Equal(("Moles of the North", "MOLE", "We dig!"), (clan.Name, clan.Tag, clan.Description));
        // Without a role, and with himself as the target, this message declines the invitation.
        // Sent as a member, the same message leaves the clan, as he does further down.
        Wait(() => bob.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = bob.Id }));
        // The empty list confirms the refusal before he asks to join, so that his request isn't
        // taken for a yes to the invitation.
        Wait(() => bob.Expect<pClanInvitationsEvent>(news => news.Clans.Count == 0));
        Wait(() => bob.Send(new pJoinClanAction { ClanId = clan.Id, Message = "May I dig with you?" }));
        game.Until(() => clans.ClanApplicants.Count == 1, "an applicant");

        robot.Click("ClansRating/SafeArea/Plank/BackButton");
        // The same button opened the list of clans before; now that the player has a clan, it
        // opens that clan.
        robot.Click("ClansButton");
        robot.Click("MyClan/SafeArea/Content/SettingsButton");
        robot.Click("ClanSettings/SafeArea/Content/ViewApplicantsButton");
        game.ClickText(bobsName);
        game.Until(() => game.Reads("May I dig with you?"), "the applicant's words");
        robot.Click("ClanApplicants/SafeArea/Content/ApproveButton");
        game.Until(() => clans.MyClanMembers.Count == 2, "the new member");
        robot.Click("ClanApplicants/SafeArea/Plank/BackButton");
        game.Until(() => game.Reads("[2/15]"), "the new size in a window that was covered meanwhile");

        robot.Click("ClanSettings/SafeArea/Content/EditClanButton");
        game.Until(ShowsLogo, "the old logo");
        robot.Click("EditLogoButton");
        robot.Click("ClanIconEditor/SafeArea/Plank/BackButton");
        game.Until(ShowsLogo, "the old logo again");
        // The field still holds "We dig!", and typing adds to it, which gives "We dig! Deep."
        // below.
        game.Type("CreateClan/SafeArea/Content/DescriptionInput", " Deep.");
        robot.Click("CreateClan/SafeArea/Content/PositiveButton");
        game.Until(() => clans.MyClanInfo.Description == "We dig! Deep.", "the new description");
        robot.Click("ClanSettings/SafeArea/Content/UpgradeButton");
        robot.Click("UpgradeClanWindow/PositiveButton");
        game.Until(() => clans.MyClanInfo.Level == 2, "the next level");
        robot.Click("ClanSettings/SafeArea/Plank/BackButton");

        game.ClickText(bobsName);
        robot.Click("ChangeClanRole");
        game.ClickText(LangResources.Get("Officer", "Clans"));
        robot.Click("Buttons2/Button0");
        // Reads the member's record by his id, so the wait ends only when the server's answer has
        // reached the client.
        game.Until(() => clans.MyClanMembers[bob.Id].ClanRole == ClanRole.Officer, "the promotion");
        robot.Press(Key.Escape);

        robot.Click("MyClan/SafeArea/Content/ChatButton");
        game.Type("ClanChat/SafeArea/Content/MessageInput", "Who has a lamp?");
        robot.Press(Key.Enter);
        // Bob gets the message through the server, which shows that it left the client and went to
        // the whole clan.
        Assert.Equal("Who has a lamp?", Wait(() => bob.Expect<pClanChatEvent>()).Message);
        Wait(() => bob.Send(new pChatAction { ClanId = clan.Id, Message = "I have two." }));
        game.Until(() => game.Reads($"{bobsName}> I have two."), "the answer");
        robot.Click("ClanChat/SafeArea/Plank/BackButton");

        // A leader can't leave the others behind.
        Wait(() => bob.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = bob.Id }));
        // The leader is now alone, so he may leave, and the clan ends with him.
        game.Until(() => clans.MyClanInfo.Size == 1, "the farewell");
        robot.Click("MyClan/SafeArea/Content/SettingsButton");
        robot.Click("ClanSettings/SafeArea/Content/LeaveClanButton");
        robot.Click("Buttons2/Button0");
        // Both the account and the window have to let go of the clan.
        game.Until(() => account.ClanId == null && !robot.Sees("MyClanView"), "the end of the clan");
    }

    [Fact]
    public void AnAcceptedInvitationLeadsIntoTheClanAndBackToTheMenu()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var robot = game.Robot;
        var bob = Wait(() => RawClient.LogInAsync(game.Server, "bob"));
        // Bob founds the clan by message, so that this time the player is the one who is invited.
        Wait(() => bob.Send(new pCreateClanAction { Clan = new pClan { Name = "Moor Hens", Tag = "HENS" } }));
        var clan = Wait(() => bob.Expect<pMyClanEvent>()).Clan;
        // A role together with another user's id makes this an invitation. Its target id is used
        // again below to remove him.
        var invitation = new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = game.Get<IAccount>().Id, Role = pClanRole.Soldier };
        robot.Click("ClansButton");
        robot.Click("ClansRating/SafeArea/Content/CreateClanButton");
        // Sent while the player has the form for a clan of his own open, so the invitation has to
        // reach the list behind it.
        Wait(() => bob.Send(invitation));
        game.Until(() => game.Get<IClansService>().ClanInvitations.Count == 1, "the invitation");
        robot.Wait(0.5);
        robot.Click("CreateClan/SafeArea/Plank/BackButton");

        robot.Click("ReceivedInvitationsButton");
        game.ClickText("Moor Hens");
        robot.Click("ClanInfo/SafeArea/Content/PositiveButton");
        game.Until(() => game.Reads("[Clan HENS] Moor Hens"), "the clan's own window");

        robot.Click("MyClan/SafeArea/Content/SettingsButton");
        robot.Click("ClanSettings/SafeArea/Content/NotificationSettingsButton");
        // The leader names no role, which removes the player while he is two windows deep in the
        // clan's settings.
        Wait(() => bob.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = invitation.TargetUserId }));
        game.Until(() => robot.Sees("ClansRatingView"), "the other clans, as he was removed from this one");
        robot.Click("ClansRating/SafeArea/Plank/BackButton");
        game.Until(() => robot.Sees("MainMenuView"), "the menu");
    }

    /// <summary>
    /// Looks through every scene root for the widget of that name. One without a texture doesn't
    /// count, so the wait lasts until the picture is there.
    /// </summary>
    private static bool ShowsLogo() => SceneRoots.All.SelectMany(static root => root.GetComponentsInChildren<TextureWidget>())
        .Any(static widget => widget is { Name: "ClanLogoTexture", MainTexture: not null });

    // Away from the game's thread, to which its answers would come back.
    private static T Wait<T>(Func<Task<T>> start) => Task.Run(start).Result;

    /// <summary>
    /// Blocks until the inner task has ended as well, and throws its failure as an
    /// AggregateException.
    /// </summary>
    private static void Wait(Func<Task> start) => Task.Run(start).Wait();
}
