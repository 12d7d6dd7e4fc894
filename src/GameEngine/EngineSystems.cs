using GameEngine.Animation;
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Particles;
using GameEngine.Physics;
using GameEngine.Timing;
using GameEngine.Tweening;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;

namespace GameEngine;

/// <summary>Puts the parts of the engine into the frame loop, each in its stage.</summary>
public static class EngineSystems
{
    private static bool _isInstalled;

    /// <summary>Call before the first frame. Further calls change nothing.</summary>
    public static void Install()
    {
        if (_isInstalled)
            return;
        _isInstalled = true;
        InputQueue.Install();
        UiEvents.Install();
        GameLoop.AddTo<Stages.UiInput>(UiEvents.Process);
        GameLoop.AddTo<Stages.Layout>(UiLayout.Run);
        GameLoop.AddTo<Stages.Animate.Tweens>(static () => Tweens.Step(FrameTime.DeltaTime, FrameTime.UnscaledDeltaTime));
        GameLoop.AddTo<Stages.Animate.Animators>(ClipPlayer.AdvanceAll);
        GameLoop.AddTo<Stages.Animate.Animators>(Animator.AdvanceAll);
        GameLoop.AddTo<Stages.Animate.Particles>(RigidBody.MoveAll);
        GameLoop.AddTo<Stages.Animate.Particles>(ParticleSystem.AdvanceAll);
        Rendering.Install();
        AudioMixer.Install();
    }

    /// <summary>Back to the engine of a fresh program: no objects, no input, time 0, and no hooks but the engine's own.</summary>
    public static void Reset()
    {
        GameLoop.Reset();
        Tweens.Clear();
        InputQueue.Reset();
        UiEvents.Reset();
        UiLayout.Reset();
        _isInstalled = false;
        Install();
    }
}
