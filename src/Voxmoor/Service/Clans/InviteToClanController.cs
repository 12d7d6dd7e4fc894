/*
 * Runs the dialog in which a clan invites players. A signal opens it, the view reports searches
 * and marked users, and these go on to the friends model and the clans service. It closes once the
 * invitations are sent, or when the account no longer has a clan.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Options;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Service.Clans;

public interface IInviteToClanController
{
    void OnFindUsersClicked(string text);

    void OnInviteButtonClicked(HashSet<long> selectedUserIds);
}

public sealed class InviteToClanController(Friends friends, IClansService clansService, IAccount account)
    : ViewController<IInviteToClanDialog>, IInviteToClanController
{
    public void OnFindUsersClicked(string text) => friends.FindUsers(text);

    public void OnInviteButtonClicked(HashSet<long> selectedUserIds)
    {
        // All stops at the first request that fails. The dialog then stays open, though the
        // invitations before that one have gone out. An empty selection counts as success and
        // closes the dialog.
        if (selectedUserIds.All(clansService.AcceptClanApplicant))
            CloseView();
    }

    /// <param name="uncheckUser">Takes the last mark back, when there is no room.</param>
    public void OnMarkUserClicked(Action uncheckUser) => View.ProcessSelectionUser(uncheckUser);

    protected override void InitSignals()
    {
        Subscribe<ShowInviteToClanSignal>(_ => ShowView());
        Subscribe<AccountUpdatedSignal>(_ =>
        {
            if (account.ClanId == null)
                CloseView();
        });
        base.InitSignals();
    }

    protected override void OnEscapePressed()
    {
        // Sends another search before the base class handles the key.
        friends.FindUsers("");
        base.OnEscapePressed();
    }
}
