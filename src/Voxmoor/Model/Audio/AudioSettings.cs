namespace Voxmoor.Model.Audio;

/// <summary>How far the pitch of a sound may vary; 1 is as recorded.</summary>
public sealed record AudioSettings(float MinPitch, float MaxPitch)
{
    public static AudioSettings DefaultVariable { get; } = new(0.8f, 1.2f);

    /// <summary>No variation.</summary>
    public static AudioSettings Default { get; } = new(1, 1);

    public float RandomPitch() => MinPitch + (MaxPitch - MinPitch) * Random.Shared.NextSingle();
}
