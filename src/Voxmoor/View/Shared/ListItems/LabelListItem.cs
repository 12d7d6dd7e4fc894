/*
 * Gives a list row a text whose font comes from the localization service. The full Initialize
 * first runs the base set-up for parent, width, value and scroll view, then sets the text and the
 * font. A subclass with more labels overrides GetLabels so that the font reaches them too.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Shared.ListItems;

public class LabelListItem(TestableSceneObject obj, ILocalizationService localizationService) : ListItem(obj), ILabelListItem
{
    private readonly ILocalizationService _localizationService = localizationService;

    [Specify("Label")]
    protected virtual Label Label { get; set; } = null!;

    /// <summary>
    /// The text doubles as the name of the row.
    /// </summary>
    public virtual void Initialize(ITransform parent, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth) =>
        Initialize(parent, text, text, value, fontType, scrollView, int.MinValue);

    public virtual void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView,
        int itemsWidth)
    {
        Initialize(parent, name, value, scrollView, itemsWidth);
        Label.Text = text;
        SetFontType(fontType);
    }

    /// <summary>The labels whose font follows the row's kind of text.</summary>
    protected virtual IEnumerable<Label> GetLabels()
    {
        yield return Label;
    }

    /// <param name="type">The font falls back on others letter by letter, so what players typed needs none of its own.</param>
    protected virtual void SetFontType(FontType type)
    {
        foreach (var label in GetLabels())
        {
            // Rows are reused, so the font is compared at each initialization and changed only
            // where it differs from the service's present one.
            if (label.Font != _localizationService.LabelFont)
                label.ChangeLabelFont(_localizationService.LabelFont);
        }
    }
}
