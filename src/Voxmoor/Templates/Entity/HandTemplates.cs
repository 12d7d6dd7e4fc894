using GameEngine.Animation;
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;

namespace Voxmoor.Templates.Entity;

/// <summary>What belongs to the player's own eyes: the camera, and the hands before it.</summary>
internal static class HandTemplates
{
    /// <summary>Only the hands' own camera draws it.</summary>
    private const int HandLayer = Layers.ToolUi;

    /// <summary>Turns the items so that they point to the middle of the view.</summary>
    private const float Yaw = 12;
    private const float Roll = 8;

    private const float RigScale = 0.7f;

    [Template("Entity/Player")]
    public static SceneObject Player()
    {
        var root = new SceneObject("Player");
        var tweener = new SceneObject("PositionTweener", root);
        var sway = tweener.AddComponent<TweenPosition>();
        // A step to each side, dipping with each: a figure of eight that ends where it began.
        sway.Duration = 0.7f;
        sway.Detour = static part => new Vector3(0.025f * MathF.Sin(MathF.Tau * part), 0.02f * (MathF.Cos(2 * MathF.Tau * part) - 1) / 2, 0);
        sway.Enabled = false;
        var container = new SceneObject("CameraContainer", tweener);
        var eyes = new SceneObject("Camera", container) { Tag = Camera.MainTag };
        root.AddComponent<AudioListener>().Facing = eyes.Transform;
        var camera = eyes.AddComponent<Camera>();
        camera.CullingMask = Layers.All & ~Layers.Mask(Layers.Ui, HandLayer, Layers.Skin);
        var twitch = eyes.AddComponent<TweenRotation>();
        (twitch.From, twitch.To, twitch.Duration) = (new Vector3(0, 0, 9), Vector3.Zero, 0.3f);
        twitch.Enabled = false;
        Bubbles(eyes);
        Flames(eyes);
        Swirls(eyes);
        new SceneObject("ToolEndPoint", eyes).Transform.LocalPosition = new Vector3(0.25f, -0.2f, 0.6f);
        return root;
    }

    [Template("Entity/PlayerHand")]
    public static SceneObject Hands()
    {
        var root = new SceneObject("PlayerHand") { Layer = HandLayer };
        var camera = root.AddComponent<Camera>();
        (camera.Clear, camera.Depth, camera.FieldOfView, camera.Near, camera.Far) = (CameraClear.DepthOnly, 1, 70, 0.05f, 20);
        camera.CullingMask = Layers.Mask(HandLayer);
        // What one holds must not hide where one goes.
        var rig = new SceneObject("Rig", root) { Layer = HandLayer };
        (rig.Transform.LocalScale, rig.Transform.LocalPosition) = (new Vector3(RigScale), new Vector3(0.53f, -0.38f, 0.45f));
        var right = Hand(rig, "RightItem", Yaw);
        right.AddComponent<AnimationEventHandler>();
        right.GetComponent<ClipPlayer>()!.Add(HandMoves.Right());
        var model = right.Transform.Find("Grip/Model")!.SceneObject;
        new SceneObject("ToolEndPoint", model) { Layer = HandLayer };
        new SceneObject("Particles", model) { Layer = HandLayer }.AddComponent<MeshRenderer>();
        var left = Hand(rig, "LeftItem", -Yaw);
        left.GetComponent<ClipPlayer>()!.Add(HandMoves.Left());
        return root;
    }

    private static SceneObject Hand(SceneObject rig, string name, float yaw)
    {
        var hand = new SceneObject(name, rig) { Layer = HandLayer };
        hand.Transform.LocalEulerAngles = new Vector3(0, yaw, MathF.Sign(yaw) * Roll);
        hand.AddComponent<ClipPlayer>();
        var grip = new SceneObject("Grip", hand) { Layer = HandLayer };
        new SceneObject("Model", grip) { Layer = HandLayer }.AddComponent<MeshRenderer>();
        return hand;
    }

    private static ParticleSystem Particles(SceneObject eyes, string name, float lifetime, float size, float rate)
    {
        var particles = new SceneObject(name, eyes).AddComponent<ParticleSystem>();
        particles.Transform.LocalPosition = new Vector3(0, -0.4f, 0.9f);
        particles.PlayOnEnable = false;
        particles.StartLifetime = lifetime;
        particles.StartSize = size;
        particles.RateOverTime = rate;
        particles.IsLocal = true;
        return particles;
    }

    private static void Bubbles(SceneObject eyes)
    {
        var bubbles = Particles(eyes, "BubblesParticle", 1.2f, 0.04f, 12);
        (bubbles.StartSpeed, bubbles.Gravity, bubbles.StartColor) = (0.3f, -0.5f, new Color(0.8f, 0.93f, 1, 0.7f));
        (bubbles.Loop, bubbles.Duration) = (false, 1);
    }

    private static void Flames(SceneObject eyes)
    {
        var fire = Particles(eyes, "BurningParticle", 0.6f, 0.16f, 40);
        fire.Transform.LocalPosition = new Vector3(0, -0.65f, 0.9f);
        (fire.StartSpeed, fire.Gravity) = (0.25f, -1);
        fire.ColorOverLifetime = age => Color.Lerp(new Color(1, 0.8f, 0.25f), new Color(0.9f, 0.25f, 0.05f, 0), age);
        fire.SizeOverLifetime = age => 1 - age * 0.7f;
    }

    private static void Swirls(SceneObject eyes)
    {
        var effect = Particles(eyes, "StatusEffect", 5, 0.05f, 4);
        (effect.StartSpeed, effect.Gravity, effect.PlayOnEnable) = (0.05f, -0.04f, true);
        effect.SceneObject.SetActive(false);
    }
}
