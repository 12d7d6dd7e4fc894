/*
 * Replaces colours in place with those from Constants. The sprite and row methods do nothing
 * unless the alternative design is on, whereas UpdateButtonColors doesn't check, so a direct
 * caller decides that itself. Sprites are told apart only by the names of their scene objects, so
 * renaming an object can change its colours.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Ui;

/// <summary>Recolours windows in the edition with the blue design.</summary>
public static class AlternativeDesign
{
    /// <summary>
    /// Matched whole and by case: "Icon" keeps its colours, "MoneyIcon" gets the background
    /// gradient.
    /// </summary>
    private static readonly HashSet<string> KeptSprites = ["Coin", "Gem", "Icon", "CurrencyIcon", "ValidationFrame"];

    private static readonly Dictionary<string, Color32> PlainSprites = new()
    {
        ["SearchInput"] = Constants.SearchInputBackground,
        ["CrossIcon"] = Constants.CloseButton,
    };

    /// <param name="parent">All sprites from here down, by the names of their objects.</param>
    public static void UpdateSpritesAndLabelColors(Transform parent, Label? header = null, ICollection<string>? skipped = null)
    {
        if (!Constants.IsAlternativeDesign)
            return;
        // Includes inactive objects, so parts that are shown later are coloured too.
        foreach (var sprite in parent.SceneObject.GetComponentsInChildren<Sprite>(true))
        {
            var name = sprite.SceneObject.Name;
            // Tested before the special names, so a caller can exempt even "BackButton". Children
            // of a skipped sprite are still visited and judged by their own names.
            if (skipped?.Contains(name) == true || KeptSprites.Contains(name))
                continue;
            if (PlainSprites.TryGetValue(name, out var color))
            {
                sprite.Color = color;
            }
            else if (name == "BackButton")
            {
                UpdateButtonColors(sprite.GetComponent<Button>()!);
            }
            else if (name == "Label")
            {
                SetGradient(sprite, Constants.TopStripGradientTop, Constants.TopStripGradientBottom);
                sprite.Color = Color.White;
            }
            else
            {
                SetGradient(sprite, Constants.BackgroundGradientTop, Constants.BackgroundGradientBottom);
            }
        }
    }

    /// <summary>Colours a row of a list, and the texts on it.</summary>
    public static void UpdateRowColors(UIButtonAdv row, IEnumerable<Label> labels)
    {
        if (!Constants.IsAlternativeDesign)
            return;
        foreach (var label in labels)
            label.Color = Constants.LabelColor;
        // Four states share one colour, so hovering over a selected row changes nothing; only the
        // unselected state differs.
        row.HoverColor = row.PressedColor = row.DisabledColor = row.SelectedColor = Constants.ButtonSelectedColor;
        row.UnselectedColor = Constants.ButtonUnselectedColor;
    }

    /// <summary>Gives buttons the light blue of the design, in place of their own colour.</summary>
    public static void UpdateButtonColors(params IEnumerable<Button> buttons)
    {
        Color color = Constants.ButtonDefaultColor;
        foreach (var button in buttons)
        {
            // Each button needs a Sprite on its own object. The gradient goes off, and hover and
            // pressed shades are derived from the one default colour.
            button.GetComponent<Sprite>()!.ApplyGradient = false;
            (button.HoverColor, button.PressedColor, button.DefaultColor) = (color.Lighter(), color.Darker(), color);
        }
    }

    private static void SetGradient(Sprite sprite, Color32 top, Color32 bottom)
    {
        sprite.ApplyGradient = true;
        sprite.GradientTop = top;
        sprite.GradientBottom = bottom;
    }
}
