/*
 * Shows groups of achievements as rows with a title, a picture and a badge.
 * AchievementGroupsWidget makes the rows from a source of tasks, and each row fills itself in
 * Show. A click only reports the group to the controller, which tells the window; the row is
 * marked when Select is called from outside. That mark is kept nowhere but in the opacity of the
 * button's background.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.Achievements.Controller;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;
using Texts = Voxmoor.Enums.LangResources.Achievements;

namespace Voxmoor.Module.Achievements.View;

public sealed class AchievementGroupListItemTemplate : UIListItemTemplate
{
    public Label Label { get; set; } = null!;
    public Sprite Sprite { get; set; } = null!;
    public UIButtonAdv Button { get; set; } = null!;
    public Sprite ButtonBackground { get; set; } = null!;
    public Sprite NotificationBadge { get; set; } = null!;
}

public interface IAchievementGroupListItemView
{
    bool Selected { get; }

    void Deselect();

    void Select();

    void UpdateNotificationBadgeState(bool isEnabled);
}

/// <summary>A group of achievements in the list on the left.</summary>
public sealed class AchievementGroupListItemView : UIListItemView<AchievementGroupListItemTemplate, pTask>, IAchievementGroupListItemView
{
    /// <summary>
    /// Almost transparent, and far enough from 1 for Selected to tell them apart.
    /// </summary>
    private const float Unselected = 0.01f;

    public AchievementGroupListItemView(AchievementGroupListItemTemplate template, IAchievementsController controller) : base(template) =>
        template.Button.Clicked += () =>
        {
            // A click on a row without a group is ignored.
            if (Model is { } group)
                controller.OnGroupSelected(group);
        };

    /// <summary>
    /// Reads the mark back from the background, with a tolerance because alpha is a float: 1 is
    /// selected, 0.01 isn't.
    /// </summary>
    public bool Selected => Math.Abs(Template.ButtonBackground.Alpha - 1) < 1e-6f;

    /// <summary>
    /// The details dialog uses this too, so a category has the same title in both places.
    /// </summary>
    public static string TitleOf(string groupId) => LangResources.Get($"{groupId.ToCamelCase()}Group", Texts.SheetTitle);

    public override void Show(string name, pTask model)
    {
        base.Show(name, model);
        Template.Label.Text = TitleOf(model.Id);
        Template.Sprite.SpriteName = $"Groups/{model.Id.ToCamelCase()}";
        // A row may be shown again for another group, so the old mark and badge are cleared; the
        // current ones have to be set after Show.
        Deselect();
        UpdateNotificationBadgeState(false);
    }

    public override void Hide()
    {
        // A hidden row must not go on answering that it is selected.
        Deselect();
        base.Hide();
    }

    public void Select() => Template.ButtonBackground.Alpha = 1;

    public void Deselect() => Template.ButtonBackground.Alpha = Unselected;

    public void UpdateNotificationBadgeState(bool isEnabled) => Template.NotificationBadge.SceneObject.SetActive(isEnabled);
}

/// <summary>
/// The groups come as a function, so the widget can ask for them as they are at that time. Rows are
/// told apart by a key made from the task's id.
/// </summary>
public sealed class AchievementGroupsWidget(Table table, IGenericFactory<AchievementGroupListItemView> itemFactory, Func<IEnumerable<pTask>> model)
    : StandardWidget<pTask, AchievementGroupListItemView>(table, itemFactory, model, static task => RowKeys.Of(task.Id), NameOf)
{
    /// <summary>
    /// Where the conversion gives null, the id itself serves as the name.
    /// </summary>
    public static string NameOf(pTask task) => task.Id.ToCamelCase() ?? task.Id;
}
