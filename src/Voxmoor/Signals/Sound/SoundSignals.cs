using Voxmoor.Enums.Audio;
using Zorv.Signal;

namespace Voxmoor.Signals.Sound;

/// <summary>A sound of players, items, blocks or the weather: at a place in the world, or equally loud everywhere without one.</summary>
public sealed record PlayPlayerSoundSignal(
    PlayerAudioType AudioType, Vector3? Position, bool IsLoop = false, bool Enqueue = true,
    float MaxDistance = 10, float Volume = 1, float Pitch = 1) : IPlaySoundSignal
{
    public PlayPlayerSoundSignal(PlayerAudioType audioType, bool isLoop = false, bool enqueue = true, float maxDistance = 10,
        float volume = 1) : this(audioType, null, isLoop, enqueue, maxDistance, volume)
    {
    }
}

public sealed record StopPlayerSoundSignal(PlayerAudioType AudioType) : IPlaySoundSignal;

/// <summary>A step of a ridden mob or a stroke of a boat; dropped while the last one of the same id still sounds.</summary>
public sealed record PlayMobStepSoundSignal(
    MobSpecificAudioType AudioType, long MobId, Vector3 Position) : IPlaySoundSignal;

/// <summary>A player's step; without a position it is the local player's own.</summary>
public sealed record PlayStepSoundSignal(
    long EntityId, Vector3? Position, BlockMaterialType MaterialType) : IPlaySoundSignal
{
    public PlayStepSoundSignal(long entityId, BlockMaterialType materialType) : this(entityId, null, materialType)
    {
    }
}

public sealed record PlayMobSoundSignal(
    MobSpecificAudioType AudioType, Vector3? Position = null, bool Loop = false) : IPlaySoundSignal;

public sealed record StopMobSoundSignal(MobSpecificAudioType AudioType) : IPlaySoundSignal;

public sealed record PlayHurtSoundSignal(MobType MobType, Vector3 Position) : IPlaySoundSignal;

public sealed record PlayDieSoundSignal(MobType MobType, Vector3? Position) : IPlaySoundSignal;

public sealed record PlayAttackSoundSignal(MobType MobType, Vector3 Position) : IPlaySoundSignal;

public sealed record PlayIdleSoundSignal(MobType MobType, Vector3 Position) : IPlaySoundSignal;

/// <summary>Silences everything; on leaving a map the loaded sounds go as well.</summary>
public sealed record StopSoundsSignal(bool UnloadResources) : IPlaySoundSignal;

/// <summary>Switches all but the interface's sounds.</summary>
public sealed record SetEnableAudioSignal(bool Enable) : IPlaySoundSignal;

public sealed record PlayGuiAudioSignal(GuiAudioType AudioType) : IPlaySoundSignal;

public sealed record PlayDigSoundSignal(BlockMaterialType MaterialType) : IPlaySoundSignal;

/// <summary>A sound that the server names. Taunts of the seekers' game last for a time, and 0 seconds ends one.</summary>
public sealed record PlayMiniGamesSoundSignal(
    string SoundKey, int? DurationSeconds, Vector3? Position) : IPlaySoundSignal;
