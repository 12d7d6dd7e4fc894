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
    private readonly List<string> _thanks = [];
    private readonly SceneObject _window = new("RateUs");
    private Action<WindowButtonType>? _answer;
    private bool _crashed;
    private int _rating;
    private int _shown;

    public RateUsTests()
    {
        (Prefs.RateUsPeriod.Value, Prefs.RateUsCooldown.Value, Prefs.Rated.Value) = (0, 0, false);
        Container.Bind<ICrashWatcherService>().ToInstance(Fake.Of<ICrashWatcherService>((method, _) => method.Name == "get_CrashedLastTime" ? _crashed : null));
        Container.Bind<IThanksAfterReviewDialogController>().ToInstance(Fake.Of<IThanksAfterReviewDialogController>((method, _) =>
        {
            _thanks.Add(method.Name);
            return null;
        }));
        Container.Bind<IRateUsDialog>().ToInstance(Fake.Of<IRateUsDialog>((method, arguments) =>
        {
            if (method.Name == "add_ButtonClicked")
                _answer = (Action<WindowButtonType>)arguments[0]!;
            if (method.Name == "OnVisible")
                _shown++;
            return method.Name == "get_Rating" ? _rating : method.ReturnType == typeof(SceneObject) ? _window : null;
        }));
    }

    [Fact]
    public void AsksInTheThirdRunAfterSomethingGood()
    {
        Run();
        Run();
        Assert.Equal(0, _shown);
        Run(isGood: false);
        Assert.Equal(0, _shown);
        Run();
        Assert.Equal(1, _shown);

        _answer!(WindowButtonType.Negative);
        // Five runs of rest, then it counts anew.
        for (var i = 0; i < 7; i++)
            Run();
        Assert.Equal((1, 2), (_shown, Prefs.RateUsPeriod.Value));
        Run();
        Assert.Equal(2, _shown);
        _rating = 2;
        _answer(WindowButtonType.Positive);
        Run();
        Assert.Equal((2, 1), (_shown, _thanks.Count));
    }

    [Fact]
    public void ACrashStartsTheCountAnew()
    {
        Prefs.RateUsPeriod.Value = 5;
        _crashed = true;
        Run();
        Assert.Equal((0, 0), (_shown, Prefs.RateUsPeriod.Value));
    }

    [Theory]
    [InlineData(2, null, 0)]
    [InlineData(3, null, 2)]
    [InlineData(4, "Offline", 1)]
    public void GoodRatingsGoOnToTheStoreAndAllAreThanked(int rating, string? storeError, int storeSteps)
    {
        var steps = 0;
        PlatformServices.StoreReview = Fake.Of<IStoreReview>((_, _) =>
        {
            steps++;
            return Task.FromResult(storeError);
        });
        (Prefs.RateUsPeriod.Value, _rating) = (5, rating);
        Run();
        _answer!(WindowButtonType.Positive);
        Frame();
        PlatformServices.StoreReview = null;
        Assert.Equal((storeSteps, 1), (steps, _thanks.Count));
    }

    private void Run(bool isGood = true)
    {
        var controller = Container.Instantiate<RateUsController>();
        Prefs.IsLastEventPositiveForRating.Value = isGood;
        Publish(new ShowRateUsSignal());
        Frame();
        controller.Release();
    }
}
