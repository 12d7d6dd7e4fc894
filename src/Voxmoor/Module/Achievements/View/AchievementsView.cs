/*
 * Shows the achievement groups of the selected half, survival or bosses, next to the entries of
 * one group. UpdateData chooses the half, finds a group, rebuilds the group rows and then calls
 * SelectGroup, which marks the row and fills the entry list in order of state. Both halves have
 * their own groups widget but share one table, so the widget in use is tracked in a field and
 * cleared on a change. Later updates of single tasks arrive as signals and refresh a badge, a row
 * and the progress text without rebuilding the lists.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Achievements.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Texts = Voxmoor.Enums.LangResources.Achievements;

namespace Voxmoor.Module.Achievements.View;

public interface IAchievementsView : IView
{
    void SelectGroup(string groupName);

    /// <param name="groupName">None: the first group with a reward to claim.</param>
    /// <param name="id">The entry that the player should see.</param>
    void UpdateData(string? groupName, string? id);
}

public sealed class AchievementsTemplate : BaseViewTemplate
{
    public Sprite Widget { get; set; } = null!;
    public ScrollView AchievementScrollView { get; set; } = null!;
    public Panel AchievementsListPanel { get; set; } = null!;
    public Panel GroupsListPanel { get; set; } = null!;
    public Table GroupTable { get; set; } = null!;
    public Table AchievementTable { get; set; } = null!;
    public UILabelAdvanced ProgressValue { get; set; } = null!;
}

/// <summary>One half of the achievements: its groups on the left, what there is to do in the chosen one on the right.</summary>
public sealed class AchievementsView : View<AchievementsTemplate>, IAchievementsView
{
    private static readonly Color BossCategoryTitleColor = Color.FromBytes(255, 90, 0);
    private static readonly Color BossCategoryTitleShadowColor = Color.FromBytes(253, 136, 3);
    private static readonly Color DefaultCategoryTitleColor = Color.FromBytes(72, 196, 220);
    private static readonly Color DefaultCategoryTitleShadowColor = Color.FromBytes(95, 227, 244);

    /// <summary>
    /// Rewards ready to claim come first and claimed ones last; a state missing here is placed
    /// after all of these by PlaceOf.
    /// </summary>
    private static readonly pTaskState[] TasksOrder = [pTaskState.Done, pTaskState.Active, pTaskState.Rewarded, pTaskState.DoubleRewarded];

    private readonly IAchievements _achievements;
    private readonly AchievementGroupsWidget _survivalGroupsWidget;
    private readonly AchievementGroupsWidget _bossesGroupsWidget;
    private readonly AchievementsWidget _achievementsWidget;
    /// <summary>
    /// The groups widget whose rows are in the shared table now. Row lookups and badges go through
    /// it, so it has to change together with the half.
    /// </summary>
    private AchievementGroupsWidget _selectedGroupsWidget;
    /// <summary>
    /// The row marked as chosen, or null while the group list is being rebuilt.
    /// </summary>
    private IAchievementGroupListItemView? _activeGroupItemView;

    public AchievementsView(AchievementsTemplate template, IAchievements achievements, ILocalizationService localizationService,
        IGenericFactory<AchievementGroupListItemView> groupFactory, IGenericFactory<AchievementListItemView> itemFactory)
        : base(template, localizationService)
    {
        _achievements = achievements;
        template.Template.BackButton.Clicked += OnEscapePressed;
        // The order is handed over as a function over All, so it can be read from the current
        // tasks and not from those known at construction. Both groups widgets fill this table,
        // hence names from all tasks and not from one half.
        template.GroupTable.FollowOrder(() => achievements.All.Select(static task => AchievementGroupsWidget.NameOf(task)));
        _survivalGroupsWidget = Groups(Model.Achievements.SurvivalCategoryName);
        _bossesGroupsWidget = Groups(Model.Achievements.BossesCategoryName);
        _selectedGroupsWidget = _survivalGroupsWidget;
        _achievementsWidget = new AchievementsWidget(template.AchievementTable, itemFactory);
        _achievementsWidget.OnUpdate += Invalidate;

        // The filter is a function as well, evaluated against the tasks of the moment. It takes
        // the categories directly below the given half.
        AchievementGroupsWidget Groups(string half) =>
            new(template.GroupTable, groupFactory, () => achievements.All.Where(task => task.IsCategory && task.ParentId == half));
    }

    private string Half => _achievements.SelectedType == AchievementsType.Bosses
        ? Model.Achievements.BossesCategoryName
        : Model.Achievements.SurvivalCategoryName;

    public void UpdateData(string? groupName, string? id)
    {
        var isBosses = _achievements.SelectedType == AchievementsType.Bosses;
        var groups = isBosses ? _bossesGroupsWidget : _survivalGroupsWidget;
        if (groups != _selectedGroupsWidget)
        {
            // The rows of the other half must leave the shared table before the new widget fills
            // it, or both halves would stand there together.
            _selectedGroupsWidget.Clear();
            _selectedGroupsWidget = groups;
        }

        var title = Template.Template.Title;
        title.Text = isBosses ? Texts.Bosses : Texts.AchievementsLabel;
        title.Color = isBosses ? BossCategoryTitleColor : DefaultCategoryTitleColor;
        title.EffectColor = isBosses ? BossCategoryTitleShadowColor : DefaultCategoryTitleShadowColor;
        Template.Widget.SceneObject.SetActive(true);
        // Null means that the given name is unknown or, with no name given, that the half has no
        // category. There is nothing to show then, so the view logs the known categories and
        // closes.
        if (FindGroup(groupName) is not { } group)
        {
            Log.Error($"Achievements. Not found category with name: {groupName}; categories: " +
                      string.Join("; ", _achievements.All.Where(static task => task.IsCategory)));
            OnEscapePressed();
            return;
        }

        // Forgetting the chosen row lets SelectGroup run in full for a group that was already
        // open. Otherwise its early return could keep the old entries.
        _activeGroupItemView = null;
        // SelectGroup looks up the group's row, so the rows have to exist before it is called.
        _selectedGroupsWidget.Update();
        Invalidate();
        SelectGroup(group.Id);
        Template.GroupsListPanel.GetComponent<ScrollView>().ResetUpdateDelayed(2, true);
        // Badges sit on the group rows, so they too wait until the rows are built.
        RefreshBadges();
        // The entry is found only if it belongs to the group just selected; for another Id the
        // list stays at its start.
        if (!string.IsNullOrEmpty(id) && _achievementsWidget.GetView(RowKeys.Of(id)) is { } entry)
            Template.AchievementScrollView.CenterDelayed(entry.Transform);
    }

    public void SelectGroup(string groupName)
    {
        // Nothing happens for an unknown group, for one without a row in the current half, or for
        // the row that is already chosen.
        if (Model.Achievements.ById(groupName) is not { } group || _selectedGroupsWidget.GetView(RowKeys.Of(groupName)) is not { } item ||
            (item == _activeGroupItemView && item.Selected))
        {
            return;
        }

        Template.AchievementsListPanel.FadeIn(0.7f, 0.3f, 0, 3);
        Template.GroupsListPanel.FadeIn(0.7f, 0.3f, 0, 3);
        _activeGroupItemView?.Deselect();
        _activeGroupItemView = item;
        item.Select();
        // OrderBy is stable, so entries with equal places keep the order they have in All. The
        // spread makes a new list, which the widget may change without touching the model.
        _achievementsWidget.SetModel([.. EntriesOf(group).OrderBy(PlaceOf)]);
        UpdateProgress();
        Template.AchievementScrollView.ResetUpdateDelayed(2);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<AchievementUpdatedSignal>(signal => OnTaskUpdated(signal.Achievement), true);
    }

    private pTask? FindGroup(string? groupName)
    {
        // A given name is taken as it is, without a look at the half or at rewards. Only an empty
        // or null name leads to the search below: if the first group has just active tasks and the
        // second a Done one, the second is chosen.
        if (!string.IsNullOrEmpty(groupName))
            return Model.Achievements.ById(groupName);
        var half = _achievements.All.Where(task => task.ParentId == Half).ToArray();
        // Not simply the first category of all: that is the root, which no list shows.
        return half.FirstOrDefault(group => ChildrenOf(group.Id).Any(static task => task.State == pTaskState.Done)) ??
               half.FirstOrDefault(static task => task.IsCategory);
    }

    private IEnumerable<pTask> ChildrenOf(string id) => _achievements.All.Where(task => task.ParentId == id);

    private IEnumerable<pTask> EntriesOf(pTask group)
    {
        // Survival groups get one more entry for their skin. Its progress counts the finished
        // tasks, claimed or not, so 3 finished of 4 give 3/4. It is added at the end, but sorting
        // by state may move it up.
        var tasks = ChildrenOf(group.Id).ToArray();
        return _achievements.SelectedType == AchievementsType.Survival ? [.. tasks, SkinEntry(group, tasks)] : tasks;
    }

    /// <summary>What the group itself brings: a skin, when everything in it is done.</summary>
    private static pTask SkinEntry(pTask group, pTask[] tasks) => new()
    {
        Id = group.Id,
        ParentId = group.Id,
        IsCategory = true,
        Name = "SKINS",
        Progress = tasks.Count(static task => task.State is pTaskState.Done or pTaskState.Rewarded or pTaskState.DoubleRewarded),
        RequiredProgress = tasks.Length,
        Reward = new pMoney { Amount = 0, Currency = pCurrency.Coins },
        State = group.State,
    };

    /// <summary>
    /// Gives the sort key: Done 0, Active 1, Rewarded 2, DoubleRewarded 3, and 4 for others such as
    /// Locked. Boss fights all get -1, so their state does not move them and they keep the order of
    /// All.
    /// </summary>
    private static int PlaceOf(pTask task)
    {
        if (task.Type == pTaskType.KillBoss)
            return -1;
        var place = Array.IndexOf(TasksOrder, task.State);
        return place < 0 ? TasksOrder.Length : place;
    }

    private void UpdateProgress()
    {
        var entries = _achievementsWidget.Entries;
        // Counts claimed entries, unlike the skin entry, which also counts Done. With 4 tasks, 2
        // of them rewarded and 1 Done, the skin entry shows 3/4 and this text 2/5 while the skin
        // itself is unclaimed.
        Template.ProgressValue.Text = $"{entries.Count(static task => task.State is pTaskState.Rewarded or pTaskState.DoubleRewarded)}/{entries.Count}";
    }

    private void RefreshBadges()
    {
        // The length pattern fails for a null or empty ParentId, which leaves out the root
        // categories that have no row.
        foreach (var group in _achievements.AllSelected.Where(static task => task is { IsCategory: true, ParentId.Length: > 0 }))
            RefreshBadge(group.Id);
    }

    /// <summary>
    /// A badge lights up when the group itself or one of its direct children waits to be claimed. A
    /// group without a row in the current widget is passed over.
    /// </summary>
    private void RefreshBadge(string groupId) => _selectedGroupsWidget.GetView(RowKeys.Of(groupId))?.UpdateNotificationBadgeState(
        _achievements.All.Any(task => task.State == pTaskState.Done && (task.Id == groupId || task.ParentId == groupId)));

    private void OnTaskUpdated(pTask task)
    {
        // A category carries its own badge, while a task shows on its parent's. The badge is
        // refreshed even when the task belongs to a group that is not open; Replace then finds no
        // such entry and leaves the list alone. The changed entry keeps its place until the group
        // is filled again.
        RefreshBadge(task.IsCategory ? task.Id : task.ParentId);
        _achievementsWidget.Replace(task);
        UpdateProgress();
    }
}
