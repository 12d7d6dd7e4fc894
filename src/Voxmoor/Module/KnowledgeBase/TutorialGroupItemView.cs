/*
 * Draws the rows of the topic list and reports which one was clicked. GroupWidget shows one
 * TutorialGroupItemView for each view model it is given. A click travels from the row's button,
 * with the row's current model, to the widget's own event, where TutorialView selects the topic.
 */
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.KnowledgeBase;

public sealed class TutorialGroupItemTemplate : UIListItemTemplate
{
    public UIStateButton SelectButton { get; set; } = null!;
}

/// <param name="Index">The topic's number.</param>
/// <param name="SubGroup">Not the head of a chapter.</param>
public sealed record GroupItemViewModel(int Index, string Name, bool SubGroup, bool Selected);

/// <summary>A topic in the list.</summary>
public sealed class TutorialGroupItemView : UIListItemView<TutorialGroupItemTemplate, GroupItemViewModel>
{
    private static readonly Color GroupTextColor = Color.FromBytes(144, 185, 3);

    public TutorialGroupItemView(TutorialGroupItemTemplate template) : base(template) => template.SelectButton.Clicked += () =>
    {
        // A row without a model has no topic to report, so its click is dropped.
        if (Model is { } model)
            Selected?.Invoke(model);
    };

    public event Action<GroupItemViewModel>? Selected;

    public override void Show(string name, GroupItemViewModel model)
    {
        base.Show(name, model);
        var button = Template.SelectButton;
        button.Text = model.Name;
        // Only the unselected head of a chapter gets the group colour; a selected head and every
        // subtopic are white.
        button.Label!.Color = model is { SubGroup: false, Selected: false } ? GroupTextColor : Color.White;
        // Alpha 0 leaves a subtopic without a visible background, while a head gets an opaque one;
        // the other colour channels stay as they are.
        button.DefaultColor = button.DefaultColor with { A = model.SubGroup ? 0 : 1 };
        button.Active = model.Selected;
    }

    public override void Hide()
    {
        // Cuts the handlers that GroupWidget.Update adds; otherwise a row shown again would still
        // call the old ones.
        Selected = null;
        base.Hide();
    }
}

public sealed class GroupWidget(Grid grid, IGenericFactory<TutorialGroupItemView> itemFactory, Func<IEnumerable<GroupItemViewModel>> model)
    : StandardWidget<GroupItemViewModel, TutorialGroupItemView>(grid, itemFactory, model, static group => group.Index, static group => $"{group.Index}")
{
    public event Action<GroupItemViewModel>? Selected;

    public override void Update()
    {
        base.Update();
        foreach (var item in Items())
            item.Selected += group => Selected?.Invoke(group);
    }
}
