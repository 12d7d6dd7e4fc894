using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates;

// The head of windows and dialogs.
public static partial class Theme
{
    public const float PlankButtonWidth = 40;
    public const float PlankButtonHeight = Heights.Plank - 2 * Gaps.Tight;

    /// <summary>What a button and its gaps take at one end of a plank.</summary>
    public const float PlankEnd = PlankButtonWidth + 2 * Gaps.Small;

    public static Sprite Plank(Component parent, string name = "Plank") => Picture(parent, name, "Wood");

    /// <summary>A line of large letters, as on a plank.</summary>
    public static UILabelAdvanced Title(Component parent, string name = "Title", string text = "Title")
    {
        var title = Text(parent, name, text, TitleSize, ThemeColors.TitleText);
        (title.Bold, title.MaxLineCount) = (true, 1);
        return title;
    }

    /// <summary>A control's place at the left or right end of the plank that it is put on.</summary>
    public static T OnPlank<T>(this T part, WidgetPivot end, float width = PlankButtonWidth, float from = 0) where T : Component =>
        part.Pin(end, width, PlankButtonHeight, Gaps.Tight + from);
}
