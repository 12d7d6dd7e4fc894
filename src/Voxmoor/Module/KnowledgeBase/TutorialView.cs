/*
 * Shows tutorial or tips in one window, with a list of topics and the pages of the chosen one.
 * ShowTips and ShowTutorial first set the window type and the matching list, then select a topic,
 * then set title, navigation and picture shape. Each selection goes through SelectGroup, which
 * marks the row, sets the page and calls ShowPage to load picture and text. Arrows go through
 * Turn, which moves to a neighbouring topic when the pages run out. The loaded picture is held
 * only while the window is visible.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Config;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.KnowledgeBase;

public interface ITutorialView : IView
{
    void ShowTips();

    void ShowTutorial(TutorialType group);
}

public sealed class TutorialTemplate : BaseViewTemplate
{
    public Grid GroupsContainer { get; set; } = null!;
    public UIScrollViewAdv GroupsScrollView { get; set; } = null!;
    public UIScrollViewAdv DescriptionScrollView { get; set; } = null!;
    public Widget ImageFrame { get; set; } = null!;
    public TextureWidget Image { get; set; } = null!;

    /// <summary>Holds the arrows and the page's number.</summary>
    public SceneObject Navigation { get; set; } = null!;

    public UIButtonAdv LeftArrow { get; set; } = null!;
    public UIButtonAdv RightArrow { get; set; } = null!;
    public Label NavigationLabel { get; set; } = null!;
    public Label GroupName { get; set; } = null!;
    public Label Description { get; set; } = null!;
}

/// <summary>A picture book: topics on the left, the chosen one's picture and text on the right. Tips have several pages.</summary>
public sealed partial class TutorialView : View<TutorialTemplate>, ITutorialView
{
    /// <summary>
    /// Width divided by height: FitImage divides the frame's width by it to get the height.
    /// </summary>
    private const float TipsImageAspectRatio = 1.846473f;
    private const float TutorialImageAspectRatio = 1.55f;
    private const string Tips = "Tips";
    private const string Tutorial = "Tutorial";

    /// <summary>The heads of chapters.</summary>
    public static readonly TutorialType[] TutorialGroupTypes =
    [
        TutorialType.FirstSteps, TutorialType.PreparingForNight, TutorialType.FirstNight, TutorialType.Equipment,
        TutorialType.GameFeatures, TutorialType.GameModes,
    ];

    private readonly List<GroupItemViewModel> _tipGroups;
    private readonly List<GroupItemViewModel> _tutorialGroups;
    /// <summary>
    /// The image's colour as the template brings it, read before ShowPage turns it white;
    /// ReleaseImage puts it back.
    /// </summary>
    private readonly Color _defaultImageColor;
    private readonly GroupWidget _groupWidget;
    /// <summary>
    /// One of the two lists above, not a copy. It must change together with _windowType, because
    /// that decides whether an index is read as a TipType or a TutorialType.
    /// </summary>
    private List<GroupItemViewModel> _shownGroups;
    private string _windowType = Tips;
    private int _selectedGroupIndex;
    /// <summary>
    /// Counts from 0. SelectGroup may leave int.MaxValue here, which ShowPage clamps to the last
    /// page.
    /// </summary>
    private int _selectedImageIndex;
    /// <summary>
    /// The picture this view has asked for and must release. The load callback compares it with its
    /// own page, so a picture that arrives late is ignored.
    /// </summary>
    private HandledAssetReference<Texture2D>? _imageReference;

    public TutorialView(TutorialTemplate template, IGenericFactory<TutorialGroupItemView> itemFactory, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        // A topic without pages has nothing to show.
        _tipGroups = [.. Groups<TipType>(Tips, [])];
        // Topics in TutorialGroupTypes become heads and the others subtopics. The tips pass no
        // heads, so each tip counts as a subtopic.
        _tutorialGroups = [.. Groups(Tutorial, TutorialGroupTypes)];
        _shownGroups = _tipGroups;
        _defaultImageColor = template.Image.Color;
        template.Template.BackButton.Clicked += OnEscapePressed;
        // The picture's size is worked out from the frame, so it has to be fitted again when the
        // frame changes.
        template.ImageFrame.DimensionsChanged += FitImage;
        template.LeftArrow.Clicked += () => Turn(-1);
        template.RightArrow.Clicked += () => Turn(1);
        // These strings are the names GroupWidget gives its rows, so both must change together.
        // The lambda reads the field on each call and so follows a switch of lists.
        template.GroupsContainer.FollowOrder(() => _shownGroups.Select(static group => $"{group.Index}"));
        _groupWidget = new GroupWidget(template.GroupsContainer, itemFactory, () => _shownGroups);
        _groupWidget.OnUpdate += Invalidate;
        _groupWidget.Selected += group => SelectGroup(group.Index, false);
    }

    public void ShowTips()
    {
        (_windowType, _shownGroups) = (Tips, _tipGroups);
        // If no listed tip has the number 0, SelectGroup takes the first one in the list.
        SelectGroup(0, false);
        Show(LangResources.Common.Tips, true);
    }

    public void ShowTutorial(TutorialType group)
    {
        (_windowType, _shownGroups) = (Tutorial, _tutorialGroups);
        SelectGroup((int)group, false);
        Show(LangResources.Windows.Tutorial, false);
    }

    /// <summary>The picture was given back when another window covered this one.</summary>
    protected override void OnVisible()
    {
        // OnHidden has cleared the image reference, so ShowPage sees a different page and loads
        // the picture again. The index is 0 until a topic has been selected, and ShowPage would
        // throw for a topic without pages, since it clamps to a range that ends at -1.
        base.OnVisible();
        if (_selectedGroupIndex != 0)
            ShowPage();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        ReleaseImage();
    }

    /// <summary>
    /// A topic missing from the configuration, or one without a page list, yields an empty list
    /// instead of null, so callers can simply count.
    /// </summary>
    private static IReadOnlyList<HandledAssetReference<Texture2D>> PagesOf(string windowType, int index) =>
        (windowType == Tips ? GlobalConfig.Instance.Tips.Get((TipType)index) : GlobalConfig.Instance.Tutorial.Get((TutorialType)index))?.Tips ?? [];

    /// <summary>
    /// The enum member's name is the key of the topic's title, and ShowPage adds the page's number
    /// for the text: Moving has its title under "Moving" and its first page under "Moving_0".
    /// </summary>
    private static string KeyOf(string windowType, int index) => windowType == Tips ? $"{(TipType)index}" : $"{(TutorialType)index}";

    /// <summary>
    /// Goes through the enum in the order of its values, keeps the topics that have pages and
    /// builds their rows, none of them selected yet.
    /// </summary>
    private static IEnumerable<GroupItemViewModel> Groups<T>(string windowType, T[] heads) where T : struct, Enum =>
        Enum.GetValues<T>().Select(static type => (Type: type, Index: Convert.ToInt32(type)))
            .Where(topic => PagesOf(windowType, topic.Index).Count > 0)
            .Select(topic => new GroupItemViewModel(topic.Index, TextOf(windowType, KeyOf(windowType, topic.Index)), !heads.Contains(topic.Type), false));

    private static string TextOf(string windowType, string key) => LangResources.Get(key, windowType);

    private void Show(string title, bool hasNavigation)
    {
        Template.Template.Title.Text = title;
        Template.Navigation.SetActive(hasNavigation);
        // Must be set before FitImage, which reads it. With the tutorial's 1.55, a frame 820 wide
        // and 220 high loses 20 each way and gives a picture of about 310 by 200.
        Template.Image.AspectRatio = hasNavigation ? TipsImageAspectRatio : TutorialImageAspectRatio;
        FitImage();
        // The first topic is chosen: a place that was scrolled to in the other list would hide it.
        Template.GroupsScrollView.ResetUpdateDelayed(2, true);
    }

    /// <summary>
    /// Makes one topic the current one and shows its first page, or its last when the player came
    /// to it by turning backwards.
    /// </summary>
    private void SelectGroup(int groupIndex, bool lastImage)
    {
        // With no topics there is nothing to fall back on, and the lines below would fail on the
        // empty list.
        if (_shownGroups.Count == 0)
            return;
        if (!_shownGroups.Exists(group => group.Index == groupIndex))
            groupIndex = _shownGroups[0].Index;
        _selectedGroupIndex = groupIndex;
        // The view models are immutable, so each is replaced by a copy and exactly the chosen one
        // is marked. A foreach would throw here, because the list is written to during the loop.
        for (var i = 0; i < _shownGroups.Count; i++)
            _shownGroups[i] = _shownGroups[i] with { Selected = _shownGroups[i].Index == groupIndex };
        // The number of pages is not looked up here: ShowPage clamps the value, so a topic with
        // four pages opens at index 3.
        _selectedImageIndex = lastImage ? int.MaxValue : 0;
        _groupWidget.Update();
        ShowPage();
    }
}
