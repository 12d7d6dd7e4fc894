using GameEngine.Graphics;
using GameEngine.Input;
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
        Rendering.Install();
    }
}
