/*
 * Builds two separate object trees for the first-person view. Player makes the main camera under a
 * tweener that sways it, with the particle effects that hang before the eyes. Hands makes a second
 * camera and two rigs, each built by Rig and then filled by Hand, and gives their ClipPlayers the
 * clips of HandMoves. The two cameras share the work by layer: the main one leaves out HandLayer
 * and the other draws nothing else.
 */
using GameEngine.Animation;
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using Voxmoor.Templates.Particles;
using Voxmoor.View.Entity;

namespace Voxmoor.Templates.Entity;

/// <summary>What belongs to the player's own eyes: the camera, and the hands before it.</summary>
internal static class HandTemplates
{
    /// <summary>Only the hands' own camera draws it.</summary>
    private const int HandLayer = Layers.ToolUi;

    /// <summary>Turns the items so that they point to the middle of the view.</summary>
    private const float Yaw = 12;
    /// <summary>
    /// Takes the sign of the yaw in Hand, so the left hand leans the other way: yaw 12 goes with
    /// roll 8, yaw -12 with roll -8.
    /// </summary>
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
        // At part 0.25 this gives x 0.025 and y -0.02, at 0.5 both are 0, at 0.75 x is -0.025 and
        // y -0.02 again. Start and end are both zero, so repeating it makes no jump.
        sway.Detour = static part => new Vector3(0.025f * MathF.Sin(MathF.Tau * part), 0.02f * (MathF.Cos(2 * MathF.Tau * part) - 1) / 2, 0);
        sway.Enabled = false;
        var container = new SceneObject("CameraContainer", tweener);
        var eyes = new SceneObject("Camera", container) { Tag = Camera.MainTag };
        // The listener sits on the root but takes its direction from the camera, so hearing
        // follows the view.
        root.AddComponent<AudioListener>().Facing = eyes.Transform;
        var camera = eyes.AddComponent<Camera>();
        // Without HandLayer in this exclusion the hands would be drawn a second time by the main
        // camera.
        camera.CullingMask = Layers.All & ~Layers.Mask(Layers.Ui, HandLayer, Layers.Skin);
        // Once enabled, the view starts tilted by 9 degrees and levels out within 0.3 seconds.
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
        // Clearing only the depth keeps the picture of the main camera and lets the hands be drawn
        // over it, even where a wall is nearer than they are. Depth 1 puts this camera after one
        // with a lower depth.
        var camera = root.AddComponent<Camera>();
        (camera.Clear, camera.Depth, camera.FieldOfView, camera.Near, camera.Far) = (CameraClear.DepthOnly, 1, 70, 0.05f, 20);
        camera.CullingMask = Layers.Mask(HandLayer);
        var right = Hand(Rig(root, "Rig", 1), "RightItem", Yaw);
        right.AddComponent<AnimationEventHandler>();
        right.GetComponent<ClipPlayer>()!.Add(HandMoves.Right());
        // The path relies on the names that Hand gives to its children; renaming one there makes
        // this lookup fail.
        var model = right.Transform.Find("Grip/Model")!.SceneObject;
        new SceneObject("ToolEndPoint", model) { Layer = HandLayer };
        new SceneObject("Particles", model) { Layer = HandLayer }.AddComponent<MeshRenderer>();
        var left = Hand(Rig(root, "LeftRig", -1), "LeftItem", -Yaw);
        left.GetComponent<ClipPlayer>()!.Add(HandMoves.Left());
        return root;
    }

    /// <summary>What one holds must not hide where one goes.</summary>
    /// <param name="side">1 for the right hand, -1 for the left one.</param>
    private static SceneObject Rig(SceneObject root, string name, int side)
    {
        var rig = new SceneObject(name, root) { Layer = HandLayer };
        rig.Transform.LocalScale = new Vector3(RigScale);
        rig.AddComponent<HandRig>().Place = new Vector3(0.53f * side, -0.38f, 0.45f);
        return rig;
    }

    /// <summary>
    /// The rig must come from Rig, since its HandRig is told here which hand it carries. Both
    /// callers also rely on the ClipPlayer added here to take their clips.
    /// </summary>
    private static SceneObject Hand(SceneObject rig, string name, float yaw)
    {
        var hand = new SceneObject(name, rig) { Layer = HandLayer };
        hand.Transform.LocalEulerAngles = new Vector3(0, yaw, MathF.Sign(yaw) * Roll);
        hand.AddComponent<ClipPlayer>();
        rig.GetComponent<HandRig>()!.Hand = hand.Transform;
        var grip = new SceneObject("Grip", hand) { Layer = HandLayer };
        new SceneObject("Model", grip) { Layer = HandLayer }.AddComponent<MeshRenderer>();
        return hand;
    }

    /// <summary>They rise from all along the lower edge of the view.</summary>
    private static ParticleSystem Particles(SceneObject eyes, string name, string picture, float lifetime, float size, float rate, float speed)
    {
        // Lifetime, size and speed are upper limits, and the lower limit is 0.6 of each: a size of
        // 0.035 gives 0.021 to 0.035. The system does not play by itself unless the caller changes
        // that, as Swirls does.
        var particles = Emitters.Add(new SceneObject(name, eyes), picture, glows: false);
        particles.Transform.LocalPosition = new Vector3(0, -0.3f, 0.4f);
        (particles.PlayOnEnable, particles.IsLocal, particles.RateOverTime) = (false, true, rate);
        particles.StartLifetime = new FloatRange(lifetime * 0.6f, lifetime);
        particles.StartSize = new FloatRange(size * 0.6f, size);
        particles.StartSpeed = new FloatRange(speed * 0.6f, speed);
        // Fades slowly at first and then faster: opacity is 0.85 at birth, about 0.64 at half its
        // life and 0 at the end.
        particles.ColorOverLifetime = static age => new Color(1, 1, 1, 0.85f * (1 - age * age));
        (particles.Shape.Kind, particles.Shape.Scale, particles.Shape.Rotation) = (EmissionKind.Box, new Vector3(1, 0.05f, 0), new Vector3(-90, 0, 0));
        return particles;
    }

    private static void Bubbles(SceneObject eyes)
    {
        // Without a loop, each play lasts one second and lets out about 16 bubbles.
        var bubbles = Particles(eyes, "BubblesParticle", "Bubble", lifetime: 1.2f, size: 0.035f, rate: 16, speed: 0.45f);
        (bubbles.Loop, bubbles.Duration) = (false, 1);
    }

    private static void Flames(SceneObject eyes) =>
        Particles(eyes, "BurningParticle", "Flame", lifetime: 0.8f, size: 0.2f, rate: 50, speed: 0.32f).SizeOverLifetime = static age => 1 - age * 0.7f;

    private static void Swirls(SceneObject eyes)
    {
        var effect = Particles(eyes, "StatusEffect", "Magic", lifetime: 3, size: 0.03f, rate: 2, speed: 0.05f);
        // This one starts by being shown: its object is inactive, and activating it sets the
        // particles going without a call to play.
        effect.PlayOnEnable = true;
        effect.SceneObject.SetActive(false);
    }
}
