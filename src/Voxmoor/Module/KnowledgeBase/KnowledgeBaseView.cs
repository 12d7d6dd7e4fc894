/*
 * Shows a small menu that leads on to the tutorial or to the tips. ShowKnowledgeBaseSignal makes
 * the controller show the view; a click runs from the template's button through the view to the
 * controller, which only publishes another signal. TutorialController listens for both signals and
 * opens the window, so the menu holds no reference to it.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.KnowledgeBase.Navigation;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Zorv.Signal;

namespace Voxmoor.Module.KnowledgeBase;

public sealed record ShowTipsSignal : INavigationSignal;

public interface IKnowledgeBaseController
{
    void OnTutorialButtonClicked();

    void OnTipsButtonClicked();
}

public sealed class KnowledgeBaseController : ViewController<IKnowledgeBaseView>, IKnowledgeBaseController
{
    /// <summary>
    /// No topic is named here, so the signal's own default reaches TutorialView, which falls back
    /// to its first listed topic if that one is not listed.
    /// </summary>
    public void OnTutorialButtonClicked() => Publish(new ShowTutorialSignal());

    public void OnTipsButtonClicked() => Publish<ShowTipsSignal>();

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowKnowledgeBaseSignal>(_ => ShowView());
    }
}

public interface IKnowledgeBaseView : IView;

public sealed class KnowledgeBaseTemplate : BaseViewTemplate
{
    public Label TutorialTitle { get; set; } = null!;
    public Label TipsTitle { get; set; } = null!;
    public UIButtonAdv TutorialButton { get; set; } = null!;
    public UIButtonAdv TipsButton { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Windows.KnowledgeBase;
        TutorialTitle.Text = LangResources.Windows.Tutorial;
        TipsTitle.Text = LangResources.Common.Tips;
        // Both buttons carry the same caption; only the two titles above tell them apart.
        TutorialButton.Text = TipsButton.Text = LangResources.Common.Learn;
    }
}

/// <summary>Leads to the tutorial and to the tips.</summary>
public sealed class KnowledgeBaseView : View<KnowledgeBaseTemplate>, IKnowledgeBaseView
{
    public KnowledgeBaseView(KnowledgeBaseTemplate template, IKnowledgeBaseController controller, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        // The back button takes the same way out as the escape key.
        template.Template.BackButton.Clicked += OnEscapePressed;
        template.TutorialButton.Clicked += controller.OnTutorialButtonClicked;
        template.TipsButton.Clicked += controller.OnTipsButtonClicked;
    }
}
