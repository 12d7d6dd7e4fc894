using GameEngine.Animation;
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Particles;
using GameEngine.Physics;
using GameEngine.Ui;

namespace GameEngine.Loop;

/// <summary>Puts the parts of the engine into the frame loop, each in its stage.</summary>
public static class EngineSystems
{
    /// <summary>Call once at the start, and again after each reset of the loop.</summary>
    public static void Install()
    {
        InputQueue.Install();
        UiEvents.Install();
        GameLoop.AddTo<Stages.Animate.Tweens>(static () => Tweening.Tweens.Step(FrameTime.DeltaTime, FrameTime.UnscaledDeltaTime));
        GameLoop.AddTo<Stages.Animate.Animators>(ClipPlayer.AdvanceAll);
        GameLoop.AddTo<Stages.Animate.Animators>(Animator.AdvanceAll);
        GameLoop.AddTo<Stages.Animate.Particles>(RigidBody.MoveAll);
        GameLoop.AddTo<Stages.Animate.Particles>(ParticleSystem.AdvanceAll);
        Rendering.Install();
        AudioMixer.Install();
    }
}
