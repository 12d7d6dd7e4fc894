/*
 * Pages that show the game's own advertisements: a rewarded one, a fullscreen one, a banner, and
 * the boards that stand in the world. The first three go through Show, which puts a
 * PosterMediation on the interface, while Boards places one object for each NativeAdsPlacement in
 * front of the camera. All take their content from Posters, so nothing has to be fetched from an
 * advertiser.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Ads;
using Voxmoor.Ads.Posters;
using Voxmoor.Enums;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Map;
using Voxmoor.View.Shared.AdsTools;

namespace Showcase.Pages;

internal static class AdvertisementPages
{
    [ShowcasePage("ad-video")]
    public static void Video(Stage stage) => Show(stage, AdsType.Rewarded);

    [ShowcasePage("ad-card")]
    public static void Card(Stage stage) => Show(stage, AdsType.Fullscreen);

    [ShowcasePage("ad-banner")]
    public static void Banner(Stage stage) => Show(stage, AdsType.Banner);

    [ShowcasePage("ad-boards")]
    public static void Boards(Stage stage)
    {
        var supplier = Windows.Prepare(stage).Instantiate<PosterBoards>(new Posters());
        stage.LookFrom(new Vector3(1.5f, 3, -6), new Vector3(0, 4, 0));
        foreach (var placement in Enum.GetValues<NativeAdsPlacement>())
        {
            // The value of the placement sets the place in the row: 0 is at x = -2.5, 1 at -0.3,
            // and so on in steps of 2.2. A new placement therefore gets a board here without a
            // change, but may need a wider view.
            new NativeAdsSceneObject(TemplateLibrary.Instantiate("Map/NativeAds").GetComponent<NativeAdsTemplate>()!, supplier)
                .Init(new Vector3((int)placement * 2.2f - 2.5f, 0, 0), placement == NativeAdsPlacement.Trader ? 180 : 0, placement);
        }
    }

    private static void Show(Stage stage, AdsType type)
    {
        var container = Windows.Prepare(stage);
        if (type == AdsType.Banner)
        {
            // The strips lie at the same edge as the banner that is shown below; change both
            // directions together.
            var strips = container.Instantiate<BannerBackgroundsWidget>();
            strips.Show();
            strips.SetBackgroundSize(40, OffsetDirection.Bottom);
        }

        var mediation = new PosterMediation(new Posters(), UiExtensions.UIRoot);
        // The listener is a substitute that does nothing, so what the mediation reports has no
        // effect on the page.
        mediation.Initialize(new AdMediationSettings("", type, "", true, true), Substitute.For<IAdMediationListener>());
        mediation.Show(type, OffsetDirection.Bottom);
    }

    /// <summary>
    /// Gives the same picture and texts each time, so that the page looks alike on each run.
    /// </summary>
    private sealed class Posters : IPosterSource
    {
        public Poster Next() =>
            new(ResourceLibrary.Load<Texture2D>("Images/GameModes/Survival")!, LangResources.Shop.FestTitle, LangResources.Shop.FestDescription, "Store/Sun");
    }
}
