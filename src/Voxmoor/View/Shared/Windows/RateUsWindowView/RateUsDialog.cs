/*
 * Asks for a rating of one to five stars, with a picture that changes with the choice. A click on
 * a star stores its number in _selectedRate, clears the red frames and redraws through Show. The
 * positive button always raises PositiveButtonClicked, but it passes the click on to the base
 * dialog just when a star has been chosen; until then it turns the frames red to ask for one.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.DialogWindow;
using Zorv.View;

namespace Voxmoor.View.Shared.Windows.RateUsWindowView;

/// <summary>One of the five stars.</summary>
public sealed class Star : Behaviour
{
    private static readonly Color PlainFrame = Color.FromBytes(123, 150, 172);
    private static readonly Color MissingFrame = new(1, 0, 0);

    public Sprite StarSprite { get; set; } = null!;
    public Sprite Frame { get; set; } = null!;
    public UIButtonAdv Button { get; set; } = null!;

    public void Highlight(bool value) => StarSprite.Enabled = value;

    /// <summary>
    /// Red asks for a missing choice; the plain colour is the normal look.
    /// </summary>
    public void MarkAsRed(bool value) => Frame.Color = value ? MissingFrame : PlainFrame;
}

public sealed class RateUsTemplate : BaseTemplate
{
    public Star Star1 { get; set; } = null!;
    public Star Star2 { get; set; } = null!;
    public Star Star3 { get; set; } = null!;
    public Star Star4 { get; set; } = null!;
    public Star Star5 { get; set; } = null!;
    public TextureWidget Texture { get; set; } = null!;
}

public interface IRateUsDialog : ITwoButtonsMessageDialog
{
    /// <summary>Also raised while no star is chosen yet.</summary>
    event Action? PositiveButtonClicked;

    /// <summary>From 0; −2 before the first choice.</summary>
    int Rating { get; }
}

public sealed class RateUsDialog : TwoButtonsDialog, IRateUsDialog
{
    private const string Pictures = "Images/RateUs/Star";

    private readonly RateUsTemplate _template;
    private readonly Star[] _stars;
    /// <summary>
    /// The number of the chosen star, 1 to 5, or −1 before a choice. Rating is one less: the fourth
    /// star gives 3.
    /// </summary>
    private int _selectedRate = -1;

    public RateUsDialog(RateUsTemplate template, ILocalizationService localizationService)
        : base(new EngineSceneObject(template.SceneObject), localizationService)
    {
        _template = template;
        _stars = [template.Star1, template.Star2, template.Star3, template.Star4, template.Star5];
        for (var i = 0; i < _stars.Length; i++)
        {
            // A new variable for each pass. The lambdas would otherwise share i, which is 5 once
            // the loop has ended.
            var rate = i + 1;
            _stars[i].Button.Clicked += () => StarOnClicked(rate);
        }

        PositiveButton.DisableClickSound();
        Reset();
    }

    public event Action? PositiveButtonClicked;

    public int Rating => _selectedRate - 1;

    public override bool SupportsBanner => false;

    protected override bool HasLegacyAlignment => false;

    protected override void OnVisible()
    {
        // The texts are set each time the dialog appears, so they follow a change of language.
        CloseByOutsideClick = false;
        SetParameters(LangResources.Messages.RateUsMessage, LangResources.MainMenu.HavingFun, LangResources.Windows.RateNow);
        Reset();
        base.OnVisible();
    }

    protected override void NegativeButtonOnClicked()
    {
        OnEscapePressed();
        AnalyticsWrapper.LogEvent("CloseRate");
    }

    protected override void PositiveButtonOnClick()
    {
        // Raised before the check, so a listener has to look at Rating to tell a real rating from
        // a click without a choice.
        PositiveButtonClicked?.Invoke();
        // No star yet: the dialog is not confirmed and the frames turn red.
        if (_selectedRate < 1)
            MarkStars(true);
        else
            OnButtonClicked(WindowButtonType.Positive);
    }

    private void Reset() => Show(0);

    private void StarOnClicked(int rate)
    {
        _selectedRate = rate;
        // The choice is made, so the red frames have done their work.
        MarkStars(false);
        Show(rate);
    }

    /// <summary>
    /// Show(3) loads the picture Images/RateUs/Star3 and lights the stars at 0, 1 and 2. Show(0)
    /// lights none and needs a picture of its own, Star0.
    /// </summary>
    private void Show(int rate)
    {
        _template.Texture.MainTexture = ResourceLibrary.Load<Texture2D>($"{Pictures}{rate}");
        for (var i = 0; i < _stars.Length; i++)
            _stars[i].Highlight(i < rate);
    }

    private void MarkStars(bool red)
    {
        foreach (var star in _stars)
            star.MarkAsRed(red);
    }
}
