/*
 * Checks two prompts: a trade invitation that is refused for the player, and an input dialog that
 * is answered with Enter. Both tests share one WholeGame per test instance, which Dispose ends.
 * They record what happens in a list, popups in one and answers in the other, and compare it only
 * after enough frames have passed for a wrong entry to turn up.
 */
using GameEngine.Input;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>Dialogs that wait for an answer.</summary>
public sealed class PromptTests : IDisposable
{
    private readonly WholeGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AMutedPlayersInvitationIsRefusedWithoutAWord()
    {
        _game.Enter(MenuCard.Survival);
        var (room, me) = _game.OnServer(player => (player.Room.Id, player.Id));
        var bob = _game.Meanwhile(() => RawClient.LogInAsync(_game.Server, "bob"));
        // Bob's id has to be muted before he joins and invites, as the invitation is judged when
        // it comes in.
        Prefs.MutedEnemyIds.Value = $"{bob.Id}";
        List<string> notices = [];
        _game.Get<MySignals>().Subscribe<ShowPopupSignal>(signal => notices.Add(signal.Model.Message));
        _game.Meanwhile(async () =>
        {
            await bob.JoinAsync(room);
            await bob.Send(new pTradeAction { Contract = new pTradeContract { PartnerId = me } });
            // Waits for an event with a decision that was made and is negative; a contract that is
            // still open has no partner decision and is passed over.
            await bob.Expect<pTradeEvent>(news => news.Contract is { HasPartnerDecision: true, PartnerDecision: false });
        });

        // What the server says now arrives after all of the trade.
        _game.OnServer(player => player.Whisper(new Line("Server/CommandDone", "marker")));
        _game.Until(() => _game.Reads("marker"), "the server's line");
        // Gives popups that were published along with the last news time to reach the list.
        _game.Robot.Frames(2);
        Assert.DoesNotContain(LangResources.Trading.CommonDealRejectedPopup, notices);
    }

    [Fact]
    public void EnterAnswersOnlyWhatTheButtonAllowsAndOpensNoChat()
    {
        _game.Enter(MenuCard.Creative);
        List<string> answers = [];
        // The dimmed case comes first, so a wrongly accepted "forbidden" would stand in the list
        // before "allowed" and fail the comparison.
        Ask("forbidden", isDimmed: true);
        _game.Robot.Click("InputWithDescriptionWindow/NegativeButton");
        _game.Until(() => !_game.Robot.Sees("InputWithDescriptionWindow"), "the map");
        Ask("allowed", isDimmed: false);

        Assert.Equal(["allowed"], answers);
        Assert.False(_game.Robot.Sees("ChatView"));

        void Ask(string text, bool isDimmed)
        {
            _game.Get<SignalBus>().Publish(new ShowInputDialogSignal("Name?").Input("", false, text, 20).WithDescription("Any", null, isDimmed)
                .OnOk(answers.Add).OnCancel());
            // Enter must not be pressed before the text field has the keyboard, or it would go to
            // the map instead of the dialog.
            _game.Until(() => _game.Reads(text) && TextEntry.IsActive, "the question");
            _game.Robot.Press(Key.Enter);
            _game.Robot.Frames(5);
        }
    }
}
