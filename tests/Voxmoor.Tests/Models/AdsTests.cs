/*
 * Drives AdsManager and RewardService without a real ad network. A published signal reaches
 * RewardService, which asks AdsManager for a video; the test then plays the network by calling the
 * listener, and the answer comes back through the callback in the signal. Frame must be called in
 * between, so that work left for the main thread can run. Prefs are static and outlive a test, so
 * the one that depends on the call count sets it itself.
 */
using GameEngine.Graphics;
using Voxmoor.Ads;
using Voxmoor.Ads.Posters;
using Voxmoor.Core.Tasks;
using Voxmoor.Enums;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Network;
using Voxmoor.Service.Rewards;
using Voxmoor.Signals.Reward.Navigation;
using Voxmoor.Tests.Network;
using Voxmoor.View.UIRootInheritor;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Models;

public class AdsTests
{
    private readonly Mediation _mediation = new();
    private readonly MainThread _mainThread = new();
    private readonly SignalBus _signals = new();

    public AdsTests() => _signals.Initialize(new MainThreadExecutor());

    [Fact]
    public void FullScreenAdsSpareNewPlayersAndWaitBetweenTwo()
    {
        Prefs.FullscreenAdsCallsCount.Value = 0;
        var ads = Manager(Entry(AdsType.Fullscreen));
        // Manager sets FullscreenStartFrom to 1, so a count of 0 is still too low.
        Assert.False(ads.ShowFullscreenAd(FullscreenAdLocation.Loading, false));
        Prefs.FullscreenAdsCallsCount.Value = 1;
        // The flag is used up by the refusal that follows, and the next call shows an ad.
        ads.SkipDisplayingFullscreenAdOnce = true;
        Assert.False(ads.ShowFullscreenAd(FullscreenAdLocation.Loading, false));
        Assert.True(ads.ShowFullscreenAd(FullscreenAdLocation.Loading, false));
        // Even with true as its second argument a call is refused while the ad before it is under
        // way.
        Assert.False(ads.ShowFullscreenAd(FullscreenAdLocation.Loading, true));
        _mediation.Listener!.OnShown(AdsType.Fullscreen);
        Assert.True(ads.IsDisplayingFullscreenAds);
        _mediation.Listener.OnFailedToLoad(AdsType.Fullscreen);
        // The failure ends the ad, but the cooldown of 60 still runs. Only the call with true gets
        // past it.
        Assert.False(ads.ShowFullscreenAd(FullscreenAdLocation.Loading, false));
        Assert.True(ads.ShowFullscreenAd(FullscreenAdLocation.Loading, true));
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, -1)]
    [InlineData(5, 1)]
    [InlineData(9, 1)]
    public void ADrawPicksByWeight(int draw, int picked)
    {
        // A draw belongs to a config if it is above its start and at most start plus weight. The
        // first covers 1 to 3 and the second 5 to 9, so 4 falls into the gap and picks none.
        AdsManager.AdConfig[] configs = [Config(3, 0), Config(5, 4)];
        Assert.Equal(picked < 0 ? null : configs[picked], AdsManager.GetActiveNetwork(configs, draw));

        static AdsManager.AdConfig Config(int weight, int start) =>
            new(AdsType.Fullscreen, "mediation", weight, start, OffsetDirection.Top, [], null);
    }

    [Fact]
    public void AVideoPaysOnlyWhenWatchedToItsEnd()
    {
        var ads = Manager(Entry(AdsType.Rewarded));
        var rewards = new RewardService(ads, Substitute.For<IProcessEventService>());
        rewards.Initialize(new MySignals(_signals));
        var answers = new List<bool>();
        foreach (var finished in new[] { true, false })
        {
            Ask();
            _mediation.Listener!.OnShown(AdsType.Rewarded);
            // The last argument tells whether the video was watched to its end, and it decides the
            // answer. The frame after it delivers that answer.
            _mediation.Listener.OnClosed(AdsType.Rewarded, finished);
            _mainThread.Frame();
        }

        // With nothing loaded the request is answered with false at once, though the listener
        // hears nothing. That is the third answer.
        _mediation.Loaded = false;
        Ask();
        Assert.Equal([true, false, false], answers);

        // Publishes a request whose callback notes the answer, then runs a frame so that the
        // request is handled before the test goes on.
        void Ask()
        {
            _signals.Publish(new RequestRewardedVideoSignal(RewardedActionSourceType.DailyQuest, answers.Add));
            _mainThread.Frame();
        }
    }

    [Fact]
    public void AVideoWhosePicturesCannotBeReadFailsAndPaysNothing()
    {
        var posters = Substitute.For<IPosterSource>();
        posters.Next().Returns(new Poster(Texture2D.White, "Title", "Text"));
        var ads = Manager(new PosterMediation(posters, Substitute.For<IUIRootInheritor>()), Entry(AdsType.Rewarded));
        var rewards = new RewardService(ads, Substitute.For<IProcessEventService>());
        rewards.Initialize(new MySignals(_signals));
        Assert.True(ads.IsRewardedAdReady);

        // The poster was there when readiness was asked and is gone when the video is requested.
        // The request must still be answered, once and with false, and the manager mustn't go on
        // as if it were displaying.
        posters.Next().Returns((Poster?)null);
        var answers = new List<bool>();
        _signals.Publish(new RequestRewardedVideoSignal(RewardedActionSourceType.DailyQuest, answers.Add));
        _mainThread.Frame();
        _mainThread.Frame();
        Assert.Equal([false], answers);
        Assert.False(ads.IsDisplayingRewardedAds);
    }

    [Fact]
    public void LinksOfTasksKeepTheirParametersApart()
    {
        var task = new pPayableTask { Type = pPayableTaskType.FacebookPost, Url = "https://example.org/?a=1&b=2#c" };
        // The address is escaped as a whole. Otherwise its own & would start a new parameter of
        // the outer link, and its # would cut off the rest.
        Assert.EndsWith("?u=https%3A%2F%2Fexample.org%2F%3Fa%3D1%26b%3D2%23c", RewardService.LinkOf(task), StringComparison.Ordinal);
    }

    private static AdSettings Entry(AdsType type) => new() { Enabled = true, Type = type, Name = "Mediation", Id = "key", Weight = 1 };

    private AdsManager Manager(params AdSettings[] entries) => Manager(_mediation, entries);

    /// <summary>
    /// The substitutes get their values before the manager is initialized with them. After both
    /// Initialize calls the mediation holds its listener, which the tests need to report events.
    /// </summary>
    private AdsManager Manager(IAdMediation mediation, params AdSettings[] entries)
    {
        var settings = new AdsConfiguration { Enabled = true, FullscreenCooldown = 60, FullscreenStartFrom = 1, Ads = [.. entries] };
        var configuration = Substitute.For<IGameConfigurationService>();
        configuration.AdsConfiguration.Returns(settings);
        var account = Substitute.For<IAccount>();
        account.Id.Returns(5);
        var ads = new AdsManager(account, configuration, mediation);
        ads.Initialize(new MySignals(_signals));
        ads.Initialize();
        return ads;
    }

    /// <summary>
    /// Show does nothing, so no ad ever starts or ends by itself: a test has to report each step
    /// through Listener, which is null until Initialize.
    /// </summary>
    private sealed class Mediation : IAdMediation
    {
        /// <summary>
        /// One answer for all ad types and banner places.
        /// </summary>
        public bool Loaded { get; set; } = true;

        public IAdMediationListener? Listener { get; private set; }

        public void Initialize(AdMediationSettings settings, IAdMediationListener listener) => Listener = listener;

        public bool IsLoaded(AdsType type, OffsetDirection banner) => Loaded;

        public void Show(AdsType type, OffsetDirection banner)
        {
        }

        public void HideBanner(OffsetDirection banner)
        {
        }
    }
}
