/*
 * One test enters a survival map in a whole game, sends a chat line and waits until the global
 * chat holds it. It then publishes, one after another, the signals that open a row of windows, and
 * waits for each window before it asks for the next. Two tables pair the name of a window's scene
 * object with the action that opens it. The test closes none of them, so each must open over
 * whatever the earlier ones left behind.
 */
using Voxmoor.Module.Chat;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Service;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Leaderboard.Navigation;
using Voxmoor.Tools.UiExtensions;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>The windows around other players find everything that they need in a running game.</summary>
public sealed class SocialWindowsTests
{
    private static readonly (string View, Action<MySignals> Open)[] OfTheMenu =
    [
        ("FriendshipView", static signals => signals.Publish(new ShowFriendsViewSignal())),
        ("LeaderboardDialog", static signals => signals.Publish(new ShowLeaderboardSignal(1))),
        ("InviteToClanDialog", static signals => signals.Publish(new ShowInviteToClanSignal())),
        ("ClansRatingView", static signals => signals.Publish(new ShowClanViewSignal())),
    ];

    private static readonly (string View, Action<MySignals> Open)[] OfMaps =
    [
        ("ChatView", static signals => signals.Publish(new ShowChatViewSignal())),
        ("ChatSettingsDialog", static signals => signals.Publish(new ShowChatSettingsSignal())),
        ("FilterLanguageDialog", static signals => signals.Publish(new ShowFilterLanguageSignal())),
    ];

    [Fact]
    public void AllWindowsOpenAndThePlayerIsHeard()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        // The chat comes from the context of the map, so this can only follow Enter.
        SharedMapContext.Instance!.Resolve<IChatController>().OnSubmitClicked("Hello, world");
        game.Until(() => SharedMapContext.Instance.Resolve<IChat>().GetMessagesQuantityOfType(Enums.View.ChatType.Global, 30)
            .Any(line => line.Message.Contains("Hello, world")), "the answer to a greeting", 10);
        var signals = game.Get<MySignals>();
        foreach (var (view, open) in OfMaps.Concat(OfTheMenu))
        {
            open(signals);
            // An object that merely exists under the root isn't enough; the robot must see it too.
            game.Until(() => UiExtensions.UIRoot.SceneObject.Find(view) != null && game.Robot.Sees(view), view, 5);
            game.Robot.Wait(0.2);
        }
    }
}
