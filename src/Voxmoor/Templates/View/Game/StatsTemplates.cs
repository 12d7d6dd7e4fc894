/*
 * Builds the rows of ten icons for lives, hunger, oxygen, absorption, armour and the horse's
 * lives. The template methods only choose sign, size and side; Row does all the work. It names the
 * icons 0 to 9 from left to right and gives each the full picture, so a fresh row looks full.
 */
using System.Globalization;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.Game;

/// <summary>The rows of small signs above the hotbar.</summary>
internal static class StatsTemplates
{
    private const int Icons = 10;

    /// <summary>A bar is as wide as ten of them.</summary>
    private const float Large = 16.25f;
    private const float Small = 12.5f;

    [Template("View/Game/HUD/Stats/LivesStats")]
    public static SceneObject Lives() => Row("LivesStats", "life", Large, false, true);

    [Template("View/Game/HUD/Stats/HungerStats")]
    public static SceneObject Hunger() => Row("HungerStats", "eat", Large, true, true);

    [Template("View/Game/HUD/Stats/OxygenStats")]
    public static SceneObject Oxygen() => Row("OxygenStats", "oxygen", Large, true);

    [Template("View/Game/HUD/Stats/AbsorptionStats")]
    public static SceneObject Absorption() => Row("AbsorptionStats", "absorption", Small, false);

    [Template("View/Game/HUD/Stats/ArmorStats")]
    public static SceneObject Armor() => Row("ArmorStats", "armor", Small, false);

    [Template("View/Game/HUD/Stats/HorseLivesStats")]
    public static SceneObject HorseLives() => Row("HorseLivesStats", "horse-life", Large, true);

    private static SceneObject Row(string name, string sign, float side, bool toRight, bool hops = false)
    {
        var root = Theme.Root(name, TemplateUnits.Fine).Sized(Icons * side, side);
        if (hops)
            root.SceneObject.AddComponent<IconHop>();
        for (var i = 0; i < Icons; i++)
        {
            var icon = Theme.Picture(root, i.ToString(CultureInfo.InvariantCulture), $"HUD/Stats/{sign}-full", type: PictureType.Simple);
            // The icons run from left to right in both cases; only the edge they hang on differs.
            // At a side of 16.25, icon 0 begins 162.5 before the right edge, or at 0 from the left
            // one. In a root of just ten sides both give the same places, but they part as soon as
            // its width changes.
            var from = toRight ? (i - Icons) * side : i * side;
            icon.Hang(toRight ? 1 : 0, from, toRight ? 1 : 0, from + side, 0, 0, 1, 0);
        }

        return root.SceneObject;
    }
}
