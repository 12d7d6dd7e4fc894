namespace Voxmoor.Enums;

/// <summary>What using a block or an item plays.</summary>
[Flags]
public enum UsageBlockEffectType : byte
{
    Audio = 1,
    Particle = 2,
}
