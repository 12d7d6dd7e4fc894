/*
 * Draws the rows of the achievement list and keeps them in order. AchievementsWidget receives the
 * tasks of a group, gives each a numbered name and hands them to the list base, which shows them
 * through AchievementListItemView. The view turns the state and type of its task into visible
 * parts of the template and passes clicks on to the controller. When a single task changes,
 * Replace swaps it in the stored list and redraws that row without sorting again.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Achievements.Controller;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Shared.ToolButton;
using Voxmoor.View.Ui;
using Texts = Voxmoor.Enums.LangResources.Achievements;

namespace Voxmoor.Module.Achievements.View;

public sealed class AchievementListItemTemplate : UIListItemTemplate
{
    public UIButtonAdv Button { get; set; } = null!;
    public Label Coins { get; set; } = null!;
    public new Label Name { get; set; } = null!;
    public UIButtonAdv ClaimButton { get; set; } = null!;
    public Label Count { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Widget IconBackground { get; set; } = null!;
    public Label Progress { get; set; } = null!;
    public SceneObject Active { get; set; } = null!;
    public SceneObject Complete { get; set; } = null!;
    public SceneObject Lock { get; set; } = null!;
    public Sprite Currency { get; set; } = null!;
    public UIButtonAdv FightButton { get; set; } = null!;
    public SceneObject UnavailableFight { get; set; } = null!;
    public SceneObject SecretReward { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        ClaimButton.Text = Texts.Claim;
        // The label hangs under an object that Show switches off for most states, so the search
        // has to include inactive children (true). Without that a hidden label would not be found.
        FightButton.Text = UnavailableFight.GetComponentInChildren<Label>(true)!.Text = LangResources.Common.Fight;
    }
}

/// <summary>One achievement: how far it is, and what it brings.</summary>
public sealed class AchievementListItemView : UIListItemView<AchievementListItemTemplate, pTask>
{
    private readonly AchievementIcon _icon;

    public AchievementListItemView(AchievementListItemTemplate template, IAchievementsController controller, IToolIcon toolIcon,
        IItemStackFactory itemStackFactory)
        : base(template)
    {
        _icon = new AchievementIcon(toolIcon, template.IconBackground, template.Icon, itemStackFactory);
        // The handlers are attached once, while the task shown may change later. Bind therefore
        // looks up Model at the moment of the click and does nothing if there is none.
        Bind(template.Button, controller.OnItemClicked);
        Bind(template.ClaimButton, task => controller.OnClaimButtonClicked(task.Id));
        Bind(template.FightButton, task => controller.OnFightButtonClicked(task.Id));
    }

    /// <summary>What the list calls a task; a category stands for its skin.</summary>
    public static string TitleOf(pTask task) => task.IsCategory ? $"{Texts.Skin} {AchievementGroupListItemView.TitleOf(task.Id)}" : task.Name;

    public override void Show(string name, pTask model)
    {
        base.Show(name, model);
        // Boss tasks and the rest use different parts for the same states. Locked shows the lock
        // for an ordinary task but the unavailable fight for a boss; Pending brings the fight
        // button for a boss and nothing for others. The completed mark is shared by both.
        var (state, isBoss) = (model.State, model.Type == pTaskType.KillBoss);
        Template.Name.Text = TitleOf(model);
        Template.SecretReward.SetActive(model.Reward == null);
        Template.Active.SetActive(!isBoss && state is (pTaskState.Active or pTaskState.Done));
        Template.Complete.SetActive(state is pTaskState.Rewarded or pTaskState.DoubleRewarded);
        Template.Lock.SetActive(!isBoss && state == pTaskState.Locked);
        Template.ClaimButton.Enabled = !isBoss && state == pTaskState.Done;
        Template.UnavailableFight.SetActive(isBoss && state == pTaskState.Locked);
        Template.FightButton.Enabled = isBoss && state == pTaskState.Pending;
        // The bare count appears from 2 upwards, as a single piece needs no number. With
        // RequiredProgress 1 and Progress 0 the count is hidden and the progress reads 0/1; with
        // RequiredProgress 0 both are hidden.
        Template.Count.SceneObject.SetActive(model is { RequiredProgress: >= 2, IsCategory: false } && state != pTaskState.Locked);
        Template.Count.Text = $"{model.RequiredProgress}";
        Template.Progress.SceneObject.SetActive(model.RequiredProgress != 0 && state != pTaskState.Locked);
        Template.Progress.Text = $"{model.Progress}/{model.RequiredProgress}";
        if (model.Reward is { } reward)
        {
            var money = Money.Create(reward);
            (Template.Coins.Text, Template.Currency.SpriteName) = ($"{money.Amount}", money.GetSpriteName());
            // A skin's entry brings no money.
            Template.Coins.Enabled = Template.Currency.Enabled = money.Amount > 0;
        }

        _icon.Show(model);
    }

    public override void Hide()
    {
        _icon.Hide();
        base.Hide();
    }

    private void Bind(UIButtonAdv button, Action<pTask> action) => button.Clicked += () =>
    {
        if (Model is { } task)
            action(task);
    };
}

/// <summary>The entries of the chosen group, in the order in which they are given.</summary>
public sealed class AchievementsWidget(Table table, IGenericFactory<AchievementListItemView> itemFactory)
    : UIListWidget<pTask, AchievementListItemView>(table, itemFactory)
{
    /// <summary>
    /// Maps a task's Id to its padded position, from which GetListItemName builds the row name.
    /// </summary>
    private readonly Dictionary<string, string> _taskIds = [];
    private List<pTask> _model = [];

    public event Action? OnUpdate;

    public IReadOnlyList<pTask> Entries => _model;

    public void SetModel(List<pTask> entries)
    {
        // The old rows go first, and the new positions are filled in before AddAll, because row
        // names are built from them. Eight digits make text order equal to number order: 00000002
        // comes before 00000010. The given list is kept, not copied, so the caller should hand
        // over one of its own.
        Clear();
        _taskIds.Clear();
        _model = entries;
        foreach (var (index, task) in entries.Index())
            _taskIds[task.Id] = $"{index:00000000}";
        AddAll(entries);
        OnUpdate?.Invoke();
    }

    /// <summary>Draws one entry anew, in its old place.</summary>
    public void Replace(pTask task)
    {
        var index = _model.FindIndex(known => known.Id == task.Id);
        if (index < 0)
            return;
        // The task has the same Id as before, so its position and row name stay the same. This
        // writes into the list that SetModel was given. A task outside the shown group has already
        // been turned away above.
        _model[index] = task;
        AddOrUpdate(task);
        OnUpdate?.Invoke();
    }

    /// <summary>
    /// Whoever looks up a row with GetView must build the key with RowKeys.Of from the task's Id
    /// too, as AchievementsView does.
    /// </summary>
    protected override long Id(pTask model) => RowKeys.Of(model.Id);

    protected override string GetListItemName(pTask model) => $"{_taskIds.GetValueOrDefault(model.Id)}-task";
}
