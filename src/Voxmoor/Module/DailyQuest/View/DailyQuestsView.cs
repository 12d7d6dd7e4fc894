/*
 * Shows the tasks of the day with a countdown to the next ones, or a message and a play button's
 * state when there are none. The model is read afresh by Refresh, which runs when the window
 * becomes visible and on DailyQuestsUpdatedSignal, and which has the widget rebuild its rows. The
 * countdown goes its own way: UpdateTimer asks the model on every engine update and touches the
 * label only when the text differs.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.DailyQuest.Controller;
using Voxmoor.Module.DailyQuest.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.DailyQuests.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.DailyQuest.View;

public interface IDailyQuestsView : IView;

public sealed class DailyQuestsTemplate : BaseViewTemplate
{
    /// <summary>
    /// The properties must be assigned before DailyQuestsView is constructed, since its constructor
    /// already wires the buttons and the table.
    /// </summary>
    public Label TimerLabel { get; set; } = null!;
    public Table QuestsContainer { get; set; } = null!;
    public Label MessageLabel { get; set; } = null!;
    public UIButtonAdv PlayButton { get; set; } = null!;

    /// <summary>The part that holds the list.</summary>
    public SceneObject QuestsGO { get; set; } = null!;

    public ScrollView ScrollView { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Windows.DailyQuests;
        MessageLabel.Text = LangResources.Messages.DailyQuestsInSurvivalMode;
        PlayButton.Text = LangResources.Common.Letsgo;
    }
}

/// <summary>The tasks of the day, or where to find them.</summary>
public sealed class DailyQuestsView : View<DailyQuestsTemplate>, IDailyQuestsView
{
    private readonly IDailyQuests _model;
    private readonly DailyQuestsWidget _widget;
    /// <summary>
    /// The clock text last written, against which UpdateTimer compares to leave an unchanged label
    /// alone.
    /// </summary>
    private string _time = "";

    public DailyQuestsView(DailyQuestsTemplate template, IDailyQuests model, IDailyQuestsController controller,
        IGenericFactory<DailyQuestListItemView> itemFactory, ILocalizationService localizationService) : base(template, localizationService)
    {
        _model = model;
        template.Template.BackButton.Clicked += OnEscapePressed;
        template.PlayButton.Clicked += controller.OnPlayButtonClicked;
        // The order is a delegate over the model, so it follows the current tasks instead of those
        // present at construction.
        template.QuestsContainer.FollowOrder(() => model.Tasks.Select(static task => task.Id));
        _widget = new DailyQuestsWidget(template.QuestsContainer, itemFactory, () => model.Tasks);
        _widget.OnUpdate += Invalidate;
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Template.Title);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<DailyQuestsUpdatedSignal>(_ => Refresh(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        Refresh();
        // The language may have changed since the timer was last written.
        _time = "";
        UpdateTimer();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        UpdateTimer();
    }

    private void Refresh()
    {
        // The list and the message exclude each other, so both must be switched from the same
        // property.
        Template.QuestsGO.SetActive(_model.HasAnyQuest);
        Template.MessageLabel.SceneObject.SetActive(!_model.HasAnyQuest);
        Template.PlayButton.Enabled = _model.IsPlayButtonEnabled;
        _widget.Update();
        Template.ScrollView.ResetUpdateDelayed(2, true);
    }

    private void UpdateTimer()
    {
        // Seconds are dropped: 3 h 7 min 59 s gives 03:07, and the label is next written when the
        // minute changes.
        var left = _model.TimeToNewQuests;
        var time = $"{left.Hours:00}:{left.Minutes:00}";
        if (time == _time)
            return;
        _time = time;
        Template.TimerLabel.Text = $"{LangResources.Messages.NewQuestsTimer}: [9BDB47]{time}";
    }
}

/// <summary>
/// Rows are named by the task's id, the same value that the view gives to FollowOrder; change both
/// together or the order no longer finds its rows.
/// </summary>
public sealed class DailyQuestsWidget(Table table, IGenericFactory<DailyQuestListItemView> itemFactory, Func<IEnumerable<pTask>> model)
    : StandardWidget<pTask, DailyQuestListItemView>(table, itemFactory, model, static task => RowKeys.Of(task.Id), static task => task.Id);
