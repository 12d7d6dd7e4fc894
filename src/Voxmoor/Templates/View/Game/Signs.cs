/*
 * Builds single signs of the HUD: a status effect that can be tapped, a stat that fills up
 * vertically, and a lone picture beside the position bar. Each method returns a root whose picture
 * is a placeholder, to be replaced through the child named Icon or Sprite.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>The small signs at the edge of the HUD.</summary>
internal static class Signs
{
    private const float Side = 30;

    [Template("View/Game/HUD/StatusEffectItem")]
    public static SceneObject StatusEffect()
    {
        var ground = Theme.RootPicture("StatusEffectItem", "Button", ThemeColors.Button, TemplateUnits.Fine).Sized(Side, Side);
        Theme.MakeTappable(ground);
        var button = ground.SceneObject.AddComponent<UIButtonAdv>();
        (button.HoverColor, button.PressedColor) = (ThemeColors.Button.Lighter(), ThemeColors.Button.Darker());
        // 22.5 wide, which leaves a rim of 3.75 of the button on each side.
        Theme.Picture(ground, "Icon", "HUD/StatusEffect/UnknownStatusEffect", type: PictureType.Simple).Sized(Side * 0.75f, Side * 0.75f);
        // Blinks down to an alpha of 0.2 for as long as it is enabled; it starts switched off.
        var blinking = ground.SceneObject.AddComponent<TweenAlpha>();
        (blinking.To, blinking.Duration, blinking.Style, blinking.Enabled) = (0.2f, 0.6f, TweenStyle.Loop, false);
        return ground.SceneObject;
    }

    [Template("View/Game/HUD/MiscStatsItem")]
    public static SceneObject MiscStats()
    {
        var root = Theme.RootPicture("MiscStatsItem", "White", ThemeColors.Accent, TemplateUnits.Fine);
        // Only the coloured ground is filled by amount. The icon is a picture of its own and stays
        // whole at any level.
        root.Type = PictureType.Filled;
        root.FillDirection = FillDirection.Vertical;
        root.Sized(Side, Side);
        Theme.Picture(root, "Icon", "HUD/NoneIcon", type: PictureType.Simple).Sized(Side * 0.75f, Side * 0.75f);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/SpriteDisplayer")]
    public static SceneObject SpriteDisplayer()
    {
        var root = Theme.Root("SpriteDisplayer");
        // The sign is pinned to this area's upper edge with a negative distance, which lifts it
        // 108 above that edge.
        var panel = Theme.Area(root, "Panel").Fill();

        // The root hangs below the band of the position bar, in the way of the arrow. The sign stands beside the bar.
        Theme.Picture(panel, "Sprite", "HUD/NoneIcon", type: PictureType.Simple).Pin(WidgetPivot.Top, Side, Side, 102, -108);
        return root.SceneObject;
    }
}
