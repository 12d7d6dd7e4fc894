/*
 * Plays the part of an advertising network with posters from the game itself. Initialize checks
 * that there is a poster and reports each requested kind as loaded or failed; Show then creates a
 * banner or a screen from a template and reports the result to the listener. One banner and one
 * screen can exist at a time, held in _banner and _screen.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.Ads.Posters;

/// <summary>The game's own advertising network: it shows posters as a banner, as a card over the whole screen, or as a short video.</summary>
public sealed class PosterMediation(IPosterSource posters, IUIRootInheritor uiRoot) : IAdMediation
{
    private const int BannerHeightInDp = 60;
    private const int PostersInVideo = 3;

    private IAdMediationListener _listener = null!;
    private AdsType _loaded;
    private PosterBanner? _banner;
    private PosterScreen? _screen;

    public void Initialize(AdMediationSettings settings, IAdMediationListener listener)
    {
        _listener = listener;
        listener.OnInitialized([]);
        var hasPosters = posters.Next() is not null;
        // Set before the reports below, so a listener that asks IsLoaded from within OnLoaded gets
        // the right answer.
        _loaded = hasPosters ? settings.Types : 0;
        foreach (var type in Enum.GetValues<AdsType>().Where(type => settings.Types.HasFlag(type)))
        {
            if (hasPosters)
                listener.OnLoaded(type, type == AdsType.Banner ? BannerHeightInDp : 0);
            else
                listener.OnFailedToLoad(type);
        }
    }

    /// <summary>
    /// While a poster screen is open, no other fullscreen or rewarded ad counts as loaded; a banner
    /// is not affected.
    /// </summary>
    public bool IsLoaded(AdsType type, OffsetDirection banner = OffsetDirection.None) =>
        _loaded.HasFlag(type) && (type == AdsType.Banner || _screen == null);

    public void Show(AdsType type, OffsetDirection banner = OffsetDirection.None)
    {
        if (IsLoaded(type) && (type == AdsType.Banner ? TryShowBanner(banner) : TryShowScreen(type)))
            _listener.OnShown(type);
        else
            _listener.OnFailedToLoad(type);
    }

    public void HideBanner(OffsetDirection banner)
    {
        _banner?.SceneObject.Destroy();
        _banner = null;
    }

    private bool TryShowBanner(OffsetDirection edge)
    {
        // A banner that is already up changes its posters by itself, so it is kept and reported as
        // shown.
        if (_banner is not null)
            return true;
        if (posters.Next() is not { } poster)
            return false;
        var strip = edge == OffsetDirection.Bottom ? uiRoot.Template.BannerBottomWidget : uiRoot.Template.BannerTopWidget;
        _banner = Make<PosterBanner>(strip.SceneObject);
        _banner.Show(poster, posters, strip);
        return true;
    }

    private bool TryShowScreen(AdsType type)
    {
        var isVideo = type == AdsType.Rewarded;
        // Turns without a poster are dropped, so a video may have fewer than three. PosterScreen
        // shares its 6 seconds evenly: 2 for each of three.
        var shown = Enumerable.Range(0, isVideo ? PostersInVideo : 1).Select(_ => posters.Next()).OfType<Poster>().ToList();
        if (shown.Count == 0)
            return false;
        _screen = Make<PosterScreen>(uiRoot.Template.SceneObject);
        _screen.Show(shown, isVideo, finished =>
        {
            // Cleared before the report, so a listener may ask for the next ad at once.
            _screen = null;
            _listener.OnClosed(type, finished);
        });
        return true;
    }

    /// <summary>
    /// The template is found by the class name, as in View/Ads/PosterBanner, so renaming a class
    /// means renaming its template too.
    /// </summary>
    private static T Make<T>(SceneObject parent) where T : Component =>
        TemplateLibrary.Instantiate($"View/Ads/{typeof(T).Name}", parent: parent).GetComponent<T>()!;
}
