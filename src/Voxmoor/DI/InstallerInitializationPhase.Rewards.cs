/*
 * Registers where posters come from, how they are shown on boards in the map, and the services for
 * rewards, sharing and screenshots. Advertisements run through IAdMediation and
 * INativeAdsSupplier, so another source needs new classes on these lines and no change in the
 * services that use them.
 */
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Ads;
using Voxmoor.Ads.Posters;
using Voxmoor.Service.MediaShare;
using Voxmoor.Service.MediaShare.ScreenshotMakerWindowView;
using Voxmoor.Service.NativeAds;
using Voxmoor.Service.Rewards;
using Voxmoor.View.Map;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Advertisements and what is paid for watching and sharing.</summary>
    private void BindRewards()
    {
        Single<IPosterSource, GamePosters>();
        Single<IAdMediation, PosterMediation>();
        Single<INativeAdsSupplier, PosterBoards>();
        Transient<INativeAdsSceneObject, NativeAdsSceneObject>();
        Template<NativeAdsTemplate>("Map/NativeAds", "NativeAds", "MapSceneObjects/NativeAds");
        Single<INativeAdsService, NativeAdsService>();
        AtOnce<IAdsManager, AdsManager>();
        AtOnce<IRewardService, RewardService>();
        Single<IMediaShareService, MediaShareService>();
        // The Screenshots scene object is created inside the method, so it appears on the first
        // request and, thanks to Single, just once.
        Phase(container => container.Bind<IScreenshotMakerService>()
            .ToMethod(_ => new ScreenshotMakerService(new EngineSceneObject(new SceneObject("Screenshots")))).Single());
    }
}
