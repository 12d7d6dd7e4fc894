using GameEngine.Timing;

namespace Voxmoor.View.Entity;

/// <summary>Rules that are made for 60 frames a second, at any frame rate.</summary>
public static class PerFrame
{
    private const float FramesPerSecond = 60;

    /// <summary>How many frames of 1/60 s this one stands for.</summary>
    public static float Frames => FrameTime.DeltaTime > 0 ? FrameTime.DeltaTime * FramesPerSecond : 1;

    /// <summary>The part of a way to go in this frame, when that many are gone in a frame of 1/60 s.</summary>
    public static float Share(float part)
    {
        var frames = Frames;
        return MathU.Approximately(frames, 1, 0.01f) ? part : 1 - MathF.Pow(1 - part, frames);
    }
}
