/*
 * Plays many runs of the game in a row to see when the player is asked for a rating. Each Run
 * creates a new RateUsController, publishes the signal and releases the controller, so the count
 * survives only in Prefs, which the constructor resets. Answer raises the click on the substituted
 * dialog after that release, and the controller must still act on it.
 */
using GameEngine.Platform;
using GameEngine.Scene;
using Voxmoor.Controller.Shared.Windows.RateUsWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Tests.Core;
using Voxmoor.View.Shared.Windows.RateUsWindowView;
using Xunit;

namespace Voxmoor.Tests.Menus;

public sealed class RateUsTests : InterfaceTest
{
    private readonly ICrashWatcherService _crashes;
    private readonly IThanksAfterReviewDialogController _thanks;
    private readonly IRateUsDialog _question;

    public RateUsTests()
    {
        (Prefs.RateUsPeriod.Value, Prefs.RateUsCooldown.Value, Prefs.Rated.Value) = (0, 0, false);
        _crashes = Container.BindSubstitute<ICrashWatcherService>();
        _thanks = Container.BindSubstitute<IThanksAfterReviewDialogController>();
        _question = Container.BindSubstitute<IRateUsDialog>();
        _question.RootSceneObject.Returns(new SceneObject("RateUs"));
    }

    [Fact]
    public void AsksInTheThirdRunAfterSomethingGood()
    {
        Run();
        Run();
        _question.DidNotReceive().OnVisible();
        // The third run is due but had nothing good in it, so the question waits for the fourth.
        Run(isGood: false);
        _question.DidNotReceive().OnVisible();
        Run();
        _question.Received(1).OnVisible();

        Answer(WindowButtonType.Negative);
        // Five runs of rest, then it counts anew.
        for (var i = 0; i < 7; i++)
            Run();
        _question.Received(1).OnVisible();
        Assert.Equal(2, Prefs.RateUsPeriod.Value);
        Run();
        _question.Received(2).OnVisible();
        _question.Rating.Returns(2);
        Answer(WindowButtonType.Positive);
        // A positive answer ends the asking, even with a rating of 2.
        Run();
        _question.Received(2).OnVisible();
        _thanks.Received().ShowDialog();
    }

    [Fact]
    public void ACrashStartsTheCountAnew()
    {
        // Far enough for a good run to ask at once, so only the crash can hold the question back.
        Prefs.RateUsPeriod.Value = 5;
        _crashes.CrashedLastTime.Returns(true);
        Run();
        _question.DidNotReceive().OnVisible();
        Assert.Equal(0, Prefs.RateUsPeriod.Value);
    }

    /// <summary>
    /// A rating of 2 never reaches the store, 3 makes both store calls, and 4 stops after the first
    /// call because that one returns an error.
    /// </summary>
    [Theory]
    [InlineData(2, null, 0)]
    [InlineData(3, null, 2)]
    [InlineData(4, "Offline", 1)]
    public void GoodRatingsGoOnToTheStoreAndAllAreThanked(int rating, string? storeError, int storeSteps)
    {
        var store = Substitute.For<IStoreReview>();
        store.ReturnsForAll(Task.FromResult(storeError));
        PlatformServices.StoreReview = store;
        Prefs.RateUsPeriod.Value = 5;
        _question.Rating.Returns(rating);
        Run();
        Answer(WindowButtonType.Positive);
        Frame();
        // Reset before the assertions, since the service is static and a failing one would leave
        // the substitute to other tests.
        PlatformServices.StoreReview = null;
        Assert.Equal(storeSteps, store.ReceivedCalls().Count());
        _thanks.Received(1).ShowDialog();
    }

    private void Answer(WindowButtonType button) => _question.ButtonClicked += Raise.Event<Action<WindowButtonType>>(button);

    private void Run(bool isGood = true)
    {
        var controller = Container.Instantiate<RateUsController>();
        Prefs.IsLastEventPositiveForRating.Value = isGood;
        Publish(new ShowRateUsSignal());
        Frame();
        controller.Release();
    }
}
