/*
 * Shows a help window whose link buttons can be switched on and off. The constructor ties each of
 * them to a HelpType and raises ButtonClicked with it, so what a press opens is left to the
 * listener. Initialize takes a mask of the links to show and lays the table out again; it can be
 * called repeatedly, as the handlers are attached once, in the constructor.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.MainMenu.OnlineHelpView;

public interface IOnlineHelpView : IView
{
    /// <summary>
    /// Carries the type of the one button pressed, unlike the mask that Initialize takes.
    /// </summary>
    event Action<HelpType>? ButtonClicked;

    /// <param name="type">The buttons that lead somewhere.</param>
    void Initialize(HelpType type, int buttonsActionsCount);
}

public sealed class OnlineHelpView : View, IOnlineHelpView
{
    /// <summary>
    /// A constant, because the Specify attributes below build their paths from it and attribute
    /// arguments have to be known at compile time.
    /// </summary>
    private const string Buttons = "SafeArea/Content/Table/";

    [Specify] private readonly Widget _widget = null!;
    [Specify("SafeArea")] private readonly Widget _offsetableWidget = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _label = null!;
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _backButton = null!;
    [Specify("SafeArea/Content/Table")] private readonly Table _table = null!;
    [Specify(Buttons + "Wiki")] private readonly UIButtonAdv _wikiButton = null!;
    [Specify(Buttons + "Videos")] private readonly UIButtonAdv _videosButton = null!;
    [Specify(Buttons + "WebSite")] private readonly UIButtonAdv _webSiteButton = null!;
    [Specify(Buttons + "Support")] private readonly UIButtonAdv _supportButton = null!;
    [Specify(Buttons + "Forum")] private readonly UIButtonAdv _forumButton = null!;
    [Specify(Buttons + "Discord")] private readonly UIButtonAdv _discordButton = null!;
    [Specify(Buttons + "Facebook")] private readonly UIButtonAdv _facebookButton = null!;
    [Specify(Buttons + "Twitter")] private readonly UIButtonAdv _twitterButton = null!;
    [Specify(Buttons + "RateUs")] private readonly UIButtonAdv _rateUsButton = null!;
    [Specify(Buttons + "More")] private readonly UIButtonAdv _moreButton = null!;
    [Specify(Buttons + "ReportProblem")] private readonly UIButtonAdv _problemReportButton = null!;

    /// <summary>
    /// The buttons that the mask governs. The one for reporting a problem is left out, so
    /// Initialize never hides it.
    /// </summary>
    private readonly Dictionary<HelpType, UIButtonAdv> _links;
    private int _buttonsActionsCount;

    public OnlineHelpView(
        [Resource("View/MainMenu/OnlineHelpView", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _links = new Dictionary<HelpType, UIButtonAdv>
        {
            [HelpType.Wiki] = _wikiButton,
            [HelpType.Videos] = _videosButton,
            [HelpType.WebSite] = _webSiteButton,
            [HelpType.Support] = _supportButton,
            [HelpType.Forum] = _forumButton,
            [HelpType.Discord] = _discordButton,
            [HelpType.Facebook] = _facebookButton,
            [HelpType.Twitter] = _twitterButton,
            [HelpType.RateUs] = _rateUsButton,
            [HelpType.More] = _moreButton,
        };
        // Each turn of the foreach has its own type variable, so every handler reports the type of
        // its own button.
        foreach (var (type, button) in _links)
            button.Clicked += () => ButtonClicked?.Invoke(type);
        _problemReportButton.Clicked += () => ButtonClicked?.Invoke(HelpType.ReportProblem);
        // The back button takes the same way as the Escape key, so that both leave the window
        // alike.
        _backButton.Clicked += OnEscapePressed;
    }

    public event Action<HelpType>? ButtonClicked;

    public void Initialize(HelpType type, int buttonsActionsCount)
    {
        // Each link needs a bit of its own in the mask: for Wiki | Forum those two buttons are
        // enabled and the other eight disabled.
        foreach (var (link, button) in _links)
            button.Enabled = (type & link) != 0;
        // The count comes from the caller and isn't compared with the mask, so the two have to
        // agree: 4 gives one column, 5 gives two.
        _buttonsActionsCount = buttonsActionsCount;
        // A column for a few, two for many.
        _table.Columns = _buttonsActionsCount < 5 ? 1 : 2;
        // Comes last, because the layout depends on which buttons are enabled and on the number of
        // columns.
        _table.Reposition();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _label.Text = LangResources.OnlineHelp.Name;
        _facebookButton.Text = LangResources.OnlineHelp.Facebook;
        _forumButton.Text = LangResources.OnlineHelp.Forum;
        _supportButton.Text = LangResources.OnlineHelp.Support;
        _twitterButton.Text = LangResources.OnlineHelp.Twitter;
        _videosButton.Text = LangResources.OnlineHelp.YouTube;
        _webSiteButton.Text = LangResources.OnlineHelp.WebSite;
        _wikiButton.Text = LangResources.OnlineHelp.Wiki;
        _discordButton.Text = LangResources.OnlineHelp.Discord;
        _problemReportButton.Text = LangResources.Messages.ReportTheProblem;
        _moreButton.Text = LangResources.MainMenu.More;
        _rateUsButton.Text = LangResources.MainMenu.Rate;
    }

    protected override Widget GetLegacyContentWidget() => _widget;

    protected override Widget GetLegacySafeArea() => _offsetableWidget;
}
