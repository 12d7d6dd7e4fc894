using System.Numerics;

namespace GameEngine.Audio;

/// <summary>What a voice reads: mostly forwards, and from the start again when it loops.</summary>
internal interface ISamples
{
    /// <summary>Left and right; silence beyond the end.</summary>
    Vector2 this[int frame] { get; }
}
