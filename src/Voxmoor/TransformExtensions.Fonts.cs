/*
 * Walks the labels below a transform and hands each to the ChangeLabelFont for a single label,
 * which sets scale, font and line spacing. A UILabelAdvanced takes the scale itself; for other
 * labels Rescale changes the font size and keeps the former one in OriginalSizes until a font of
 * full scale returns. A missing transform is logged by IsMissing, and nothing is changed.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using GameEngine.Scene;
using GameEngine.Text;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor;

// Gives all texts below an object the font of the current language.
public static partial class TransformExtensions
{
    private const int ReportedTraceLength = 5000;

    private static readonly Color VoxmoorforgeLabelColor = Color.White;

    // System fonts are drawn smaller; this is how a label finds back to its own size.
    private static readonly ConditionalWeakTable<Label, StrongBox<int>> OriginalSizes = [];

    public static void ChangeLabelFont(this ITransform transform, Font font) => transform.Transform.ChangeLabelFont(font);

    /// <summary>The older form, which also colours the labels of one edition.</summary>
    /// <param name="isNew">Later, the labels have colours of their own.</param>
    public static void ChangeLabelFont(this Transform? transform, Font font, bool isNew = true)
    {
        if (IsMissing(transform, nameof(ChangeLabelFont)))
            return;
        foreach (var label in transform!.GetComponentsInChildrenRecursively<Label>())
        {
            if (Constants.IsVoxmoorForge)
            {
                // Skips the font as well as the colour, so in this edition the text of an input
                // field keeps both.
                if (label.IsLabelInsideInput())
                    continue;
                // Plain labels pass too, as the pattern matches only an advanced label that has
                // opted out of colouring.
                if (isNew && label is not UILabelAdvanced { ChangeFontColor: false })
                {
                    label.Color = VoxmoorforgeLabelColor;
                    label.Effect = LabelEffect.Outline;
                }
            }

            label.ChangeLabelFont(font);
        }
    }

    public static void ChangeFont(this Transform? transform, Font font)
    {
        if (IsMissing(transform, nameof(ChangeFont)))
            return;
        foreach (var label in transform!.GetComponentsInChildrenRecursively<Label>())
        {
            // Labels that have the font already are left alone, along with their size and spacing.
            if (label.Font != font)
                label.ChangeLabelFont(font);
        }
    }

    public static void ChangeLabelFont(this Label label, Font font)
    {
        var scale = font.IsDynamic ? 0.8f : 1;
        if (label is UILabelAdvanced advanced)
        {
            // Leaves before anything is set, so such a label keeps its font, scale and spacing.
            if (!advanced.SupportsFontChange)
                return;
            advanced.SetFontScale(scale);
        }
        else
        {
            Rescale(label, scale);
        }

        label.Font = font;
        // Written at each change, so a label's own spacing is lost: it is -4 for a single line in
        // a dynamic font and 0 otherwise.
        label.SpacingY = font.IsDynamic && !label.MultiLine ? -4 : 0;
    }

    /// <summary>Whether the label shows what is typed into an input field.</summary>
    public static bool IsLabelInsideInput(this Label label) =>
        label.SceneObject.GetComponentInParent<InputField>() is { } input && input.Label == label;

    private static void Rescale(Label label, float scale)
    {
        // An entry means that the label is shrunk at present.
        if (OriginalSizes.TryGetValue(label, out var original))
        {
            // Already shrunk, so going from one dynamic font to another must not shrink it again
            // or save the smaller size as its own.
            if (scale < 1)
                return;
            label.FontSize = original.Value;
            // With the entry gone, the next shrinking saves whatever size the label has by then.
            OriginalSizes.Remove(label);
        }
        else if ((int)(label.Height * scale) is var fitting && scale < 1 && fitting < label.FontSize)
        {
            // The limit comes from the label's height, not from its font size. At height 20 and
            // size 20, 20 * 0.8 gives 16, so 20 is saved and 16 set. At height 30 the limit is 24,
            // and size 20 stays with no entry.
            OriginalSizes.Add(label, new StrongBox<int>(label.FontSize));
            label.FontSize = fitting;
        }
    }

    /// <summary>
    /// Logs instead of throwing, so a caller must return when this is true. The stack trace shows
    /// who passed the missing transform.
    /// </summary>
    private static bool IsMissing(Transform? transform, string operation)
    {
        if (transform.Exists())
            return false;
        Loggers.GUI.Error($"Argument transform is null in {operation}: {new StackTrace().Dump(ReportedTraceLength)}");
        return true;
    }
}
