/*
 * Draws the rows of the recipe list and reports clicks by row id. RecipesWidget gets its rows from
 * a function and ties each to a view by Id, and CraftListItemView colours, indents and marks its
 * template to suit the row. When rows come or go, the base widget's update does the work; when
 * only their look has changed, SoftUpdate calls Show again on the views that are there.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.Map.Craft.Controller;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Map.Craft.View;

public sealed class CraftListItemTemplate : UIListItemTemplate
{
    public UIButtonAdv Button { get; set; } = null!;

    /// <summary>Marks the chosen one.</summary>
    public Widget Frame { get; set; } = null!;

    /// <summary>Tells whether a group is open.</summary>
    public Sprite Arrow { get; set; } = null!;
    public ItemIconTemplate ItemIcon { get; set; } = null!;
    public new Label Name { get; set; } = null!;
}

/// <summary>A recipe, or the head of a group of them.</summary>
public sealed class CraftListItemView : UIListItemView<CraftListItemTemplate, CraftListItemViewModel>
{
    private const int SubItemIndent = 70;

    private static readonly Color TextColor = Color.FromBytes(190, 205, 216);
    private static readonly Color CraftableTextColor = Color.FromBytes(114, 253, 82);
    private static readonly Color BackgroundColor = Color.FromBytes(21, 23, 24);
    private static readonly Color SubItemBackgroundColor = Color.FromBytes(62, 72, 79);

    public CraftListItemView(CraftListItemTemplate template, CraftController controller) : base(template) =>
        template.Button.Clicked += () =>
        {
            // The model is read at the click and not when the handler is attached, so the id sent
            // is that of the row shown now. Without a model the click does nothing.
            if (Model is { } model)
                controller.OnListItemClicked(model.Id);
        };

    public override void Show(string name, CraftListItemViewModel model)
    {
        base.Show(name, model);
        var isSubItem = model.Type == CraftListItemType.SubItem;
        // Both states get the same colour, so the background only tells sub rows from the others;
        // the choice is shown by the frame.
        Template.Button.UnselectedColor = Template.Button.SelectedColor = isSubItem ? SubItemBackgroundColor : BackgroundColor;
        Template.Button.SetColorsSelectedState(false);
        Template.Arrow.Enabled = model.IsGroup;
        Template.Arrow.Transform.LocalEulerAngles = new Vector3(0, 0, model.Type == CraftListItemType.ExpandedGroup ? 0 : 90);
        Template.Name.Color = Template.Arrow.Color = model.CanBeCrafted ? CraftableTextColor : TextColor;
        Template.Frame.SceneObject.SetActive(model.Selected);
        // The anchor is written for both cases, so the indent doesn't depend on what the view
        // showed before.
        Template.Frame.LeftAnchor.Absolute = isSubItem ? SubItemIndent : 0;
        Template.Frame.ResetAndUpdateAnchors();
        Template.ItemIcon.Initialize(model.Result);
        Template.Name.Text = model.Name;
    }

    /// <summary>Outside the grid, so that it comes back as the last one.</summary>
    public override void Hide()
    {
        // Moves the row one level up, beside its former parent; without a grandparent it stays
        // where it is.
        if (Template.Transform.Parent?.Parent is { } above)
            Template.Transform.SetParent(above);
        base.Hide();
    }
}

/// <summary>
/// Rows are told apart by Id, which works for an open group because its head has a negated id and
/// its recipes keep their own.
/// </summary>
public sealed class RecipesWidget(Grid grid, IGenericFactory<CraftListItemView> itemFactory, Func<IEnumerable<CraftListItemViewModel>> model, Action onUpdate)
    : StandardWidget<CraftListItemViewModel, CraftListItemView>(grid, itemFactory, model, static item => item.Id, static item => item.Result.ItemName, onUpdate)
{
    /// <summary>The same rows look different.</summary>
    public void SoftUpdate()
    {
        // A row that has no view is passed over, so this suits only changes that leave the set of
        // rows as it was.
        foreach (var item in Models)
            GetView(item.Id)?.Show(GetListItemName(item), item);
    }
}
