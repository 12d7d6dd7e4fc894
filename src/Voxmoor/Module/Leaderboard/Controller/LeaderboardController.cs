/*
 * Opens the leaderboard of a room and sends the request for its data. The answer does not come
 * back here: the Leaderboard model receives it and signals the dialog. Only a failed request
 * returns to this controller, and a clicked player is passed on to the user info window.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Model.Core;
using Voxmoor.Module.Leaderboard.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Leaderboard.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;

namespace Voxmoor.Module.Leaderboard.Controller;

public interface ILeaderboardController
{
    void OnSelectClicked(pUser user);
}

public sealed class LeaderboardController(ILeaderboard leaderboard, IProcessActionService processActionService, IFriends friends)
    : ViewController<ILeaderboardView>, ILeaderboardController
{
    /// <summary>
    /// Put into RoomId while the window is closed, as a number that no answer is expected to carry.
    /// </summary>
    private const long NoRoom = long.MinValue;

    public void OnSelectClicked(pUser user)
    {
        AnalyticsWrapper.LogEvent("ShowUserInfo");
        Publish(new ShowUserInfoViewSignal(
            UserInfoWindowModel.CreateFrom(user, friends.GetStatus(user.Id)), UserInfoShowSource.Leaderboard, UserInfoTeleportButtonStatus.Disabled));
    }

    protected override void InitSignals()
    {
        Subscribe<ShowLeaderboardSignal>(signal =>
        {
            // Set before the request, because the model drops an answer whose room differs from
            // this one.
            leaderboard.RoomId = signal.RoomId;
            processActionService.GetLeaderBoardAction(signal.RoomId);
            ShowView();
        });
        // After a failure no update follows to take the loading label away, so it is hidden from
        // here.
        SubscribeToActionFailed(pMessage.Types.Type.GetLeaderBoardAction, _ => View.EndLoading(), true);
        base.InitSignals();
    }

    protected override void OnEscapePressed()
    {
        base.OnEscapePressed();
        // So that late answers are ignored.
        leaderboard.RoomId = NoRoom;
    }
}
