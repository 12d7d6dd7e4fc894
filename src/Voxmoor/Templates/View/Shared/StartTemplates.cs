/*
 * Builds three independent roots: an object that carries the scene's installer, a black cover for
 * fades, and a logo screen. They share no state. The cover and the logo each get an alpha tween
 * whose ends are set here, but only the cover's tween starts switched off.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.DI;
using Voxmoor.Module.EntryPointLogo;

namespace Voxmoor.Templates.View.Shared;

internal static class StartTemplates
{
    [Template("Scripts")]
    public static SceneObject Scripts()
    {
        var scripts = new SceneObject("Scripts");
        scripts.AddComponent<SceneInstaller>();
        return scripts;
    }

    /// <summary>Clear until it fades in.</summary>
    [Template("View/Shared/ScreenFader")]
    public static SceneObject ScreenFader()
    {
        var root = Theme.Root("ScreenFader");
        // The largest short, 32767, keeps the cover over widgets of ordinary depth.
        Theme.Backdrop(root, "Cover", Color.Black).Depth(short.MaxValue);
        // Equal to the tween's From, so switching the tween on starts from what is already shown,
        // without a jump.
        root.Alpha = 0;
        var fade = root.SceneObject.AddComponent<TweenAlpha>();
        (fade.From, fade.To, fade.Enabled) = (0, 1, false);
        return root.SceneObject;
    }

    [Template("View/Shared/EntryPointLogo")]
    public static SceneObject EntryPointLogo()
    {
        var root = Theme.Root("EntryPointLogo");
        var template = root.SceneObject.AddComponent<EntryPointLogoTemplate>();
        template.FullScreenWidget = Theme.Backdrop(root, "Background", Color.FromHex("14191E"));
        template.SafeAreaWidget = Theme.Area(root, "Content");
        var logo = Theme.Logo(template.SafeAreaWidget, "Logo").Pin(WidgetPivot.Center, 420, 84);
        var glow = logo.SceneObject.AddComponent<TweenAlpha>();
        (glow.From, glow.To, glow.Duration, glow.Style) = (1, 0.75f, 1.2f, TweenStyle.PingPong);
        return root.SceneObject;
    }
}
