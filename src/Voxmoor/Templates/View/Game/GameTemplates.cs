/*
 * Builds separate objects for the running game: the root of its view, a plain sprite, overlays for
 * damage and for what covers the eyes, the cube cursor and the direction arrow. The methods don't
 * call each other, and each returns a new object. Only Game attaches a typed template; the others
 * leave their parts to be found by name or component. Depths order the overlays: -3 to -1 for what
 * covers the eyes, 80 and 81 for damage.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game;

namespace Voxmoor.Templates.View.Game;

/// <summary>The in-game view and what lies over the whole screen.</summary>
internal static class GameTemplates
{
    [Template("View/Game/Game")]
    public static SceneObject Game()
    {
        var root = Theme.ScreenRoot("Game");
        var template = root.SceneObject.AddComponent<GameViewTemplate>();
        // The root itself serves as the safe area, while the full screen gets an area of its own
        // below it.
        template.Widget = template.SafeAreaWidget = root;
        template.FullScreenWidget = Theme.Area(root, "FullScreen");
        Theme.Group(root, "HUD");
        return root.SceneObject;
    }

    [Template("CustomSprite")]
    public static SceneObject CustomSprite()
    {
        var sprite = Theme.RootPicture("CustomSprite", "Dot");
        sprite.Type = PictureType.Simple;
        sprite.Sized(16, 16);
        return sprite.SceneObject;
    }

    [Template("View/Game/Survival/Damage")]
    public static SceneObject Damage()
    {
        var root = Theme.ScreenRoot("Damage");
        var flash = Theme.Picture(root, "Flash", "White", new(0.85f, 0.08f, 0.05f)).Depth(80).Fill();
        // Behind the bodies of the interface: the arrow would stick out of it by half.
        flash.Transform.LocalPosition = new(0, 0, 100);
        Fade(flash, 0.38f, 0.35f);
        var mark = Theme.Icon(root, "Direction", "Up", new(1, 0.25f, 0.2f)).Depth(81).Sized(40, 30);
        Fade(mark, 0.95f, 1);
        return root.SceneObject;

        // Prepares a fade to nothing but leaves it switched off, so nothing runs until the tween
        // is enabled. The flash goes from 0.38 to 0 in 0.35 seconds, the mark from 0.95 to 0 in a
        // whole one.
        static void Fade(Widget widget, float from, float seconds)
        {
            var fade = widget.SceneObject.AddComponent<TweenAlpha>();
            (fade.From, fade.To, fade.Duration, fade.Enabled) = (from, 0, seconds, false);
        }
    }

    // What lies over the eyes is behind the HUD, which begins at depth 0.
    [Template("View/Game/Survival/BlockBackground")]
    public static SceneObject BlockBackground()
    {
        var root = Theme.ScreenRoot("BlockBackground");
        // The cracks lie one depth above the block and fill it, so sizing the block sizes both.
        var block = Theme.Texture(root, "Block").Depth(-3);
        Theme.Texture(block, "Cracks").Depth(-2).Fill();
        return root.SceneObject;
    }

    [Template("View/Game/Survival/PumpkinBlur")]
    public static SceneObject PumpkinBlur()
    {
        var root = Theme.ScreenRoot("PumpkinBlur");
        Theme.Picture(root, "Holes", "PumpkinHoles", type: PictureType.Simple).Depth(-1).Fill();
        return root.SceneObject;
    }

    [Template("Map/CubeCursor")]
    public static SceneObject CubeCursor()
    {
        // Only the mesh is set here; unlike Draw below, this gives the renderer no material.
        var cursor = new SceneObject("CubeCursor");
        cursor.AddComponent<MeshRenderer>().Mesh = Cube.Mesh;
        return cursor;
    }

    [Template("View/Game/HUD/DirectionArrow")]
    public static SceneObject DirectionArrow()
    {
        var root = Theme.Root("DirectionArrow");
        var arrow = Theme.Area(root, "Arrow", tappable: true).Sized(90, 46);
        arrow.SceneObject.AddComponent<UIButtonAdv>();
        // The arrow turns on a ground that is seen from above, like the world's.
        var ground = Theme.Group(arrow, "Ground");
        // The tilt sits on a parent of the model, so the model can turn about its own axis and the
        // ground keeps its slant.
        ground.Transform.LocalEulerAngles = new(-62, 0, 0);
        var model = Theme.Group(ground.Transform, "Model");
        // The rim is a child of the model and turns along with it. Its scale multiplies: 22 * 1.25
        // = 27.5.
        Draw(model, 22);

        // A larger one below it stays white, and sets it off against sky and grass.
        Draw(Theme.Group(model.Transform, "Rim"), 1.25f).LocalPosition = new(0.02f, 0, 0.05f);
        var label = Theme.Text(root, "TargetChunkLabel", "[0:0]", 20).Sized(280, 46);

        // Blue letters mostly stand against the sky.
        (label.Bold, label.Effect, label.EffectColor) = (true, LabelEffect.Outline, Color.White);
        Theme.MakeTappable(label);
        return root.SceneObject;

        // Each call makes a material of its own, so colouring the model leaves the rim white. The
        // transform is returned so that the caller can shift what was drawn.
        static Transform Draw(SceneObject obj, float scale)
        {
            var renderer = obj.AddComponent<MeshRenderer>();
            (renderer.Mesh, renderer.SharedMaterial) = (ArrowMesh.Make(), new Material("Unlit/Texture") { MainTexture = Texture2D.White });
            (obj.Layer, obj.Transform.LocalScale) = (Layers.Ui, new(scale));
            return obj.Transform;
        }
    }
}
