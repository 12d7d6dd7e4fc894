/*
 * Gives clan rows their colours. HighlightListItem decides which pair of colours the button has,
 * and Select switches between the two, so a row can stand out and be chosen at once.
 */
using Testables;
using Voxmoor.Service.Localization;
using Voxmoor.View.Game.Shared.ListItem;
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.Clans;

/// <summary>A row that can be chosen, and can stand out.</summary>
public interface IClanListItem : ISelectableListItem
{
    void HighlightListItem(bool state);
}

/// <summary>A row that stands out is green.</summary>
public abstract class ClanListItem : LabelListItem, IClanListItem
{
    private static readonly Color Own = Color.FromBytes(20, 130, 50);
    private static readonly Color OwnSelected = Color.FromBytes(20, 100, 50);
    private static readonly Color Other = Color.FromBytes(97, 105, 111);
    private static readonly Color OtherSelected = Color.FromBytes(125, 136, 143);

    protected ClanListItem(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        Button.Selectable = true;
        // GetLabels is virtual and runs here, before the body of a subclass's constructor, so
        // overrides may use only what the base constructor has already bound.
        if (!Constants.IsAlternativeDesign)
            return;
        foreach (var label in GetLabels())
            label.Color = Constants.LabelColor;
    }

    public virtual void Select(bool state)
    {
        // Leaves the button alone when its state wouldn't change.
        if (Button.IsSelected != state)
            Button.SetSelectedState(state);
    }

    public void HighlightListItem(bool state)
    {
        var (color, selected) = state ? (Own, OwnSelected)
            : Constants.IsAlternativeDesign ? ((Color)Constants.ButtonUnselectedColor, (Color)Constants.ButtonSelectedColor)
            : (Other, OtherSelected);
        // All states but the unselected one share a colour, so a row under the pointer looks just
        // like a chosen one.
        Button.HoverColor = Button.PressedColor = Button.DisabledColor = Button.SelectedColor = selected;
        Button.UnselectedColor = color;
    }
}
