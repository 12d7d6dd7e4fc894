using Voxmoor.Enums.Audio;
using Voxmoor.Model.Particles;

namespace Voxmoor.Model.Map.Block;

/// <summary>What is heard and seen when a block or an item is used.</summary>
public struct UsageEffect
{
    /// <summary>Which parts play; none for the empty effect.</summary>
    public UsageBlockEffectType Type { get; set; }

    public PlayerAudioType AudioType { get; set; }

    /// <summary>1 when absent.</summary>
    public float? AudioPitch { get; set; }

    /// <summary>1 when absent.</summary>
    public float? Volume { get; set; }

    public ParticleProperty ParticleProperty { get; set; }

    public static UsageEffect Sound(PlayerAudioType audio) =>
        new() { Type = UsageBlockEffectType.Audio, AudioType = audio };
}
