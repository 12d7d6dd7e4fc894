/*
 * Maps kinds of mobs to the clips they play on one occasion: idling, being hurt, dying or
 * attacking. The base constructor walks MobSounds.All once, lets the subclass's selector pick the
 * sound of its occasion, and files it under the grown and the young kinds. GetRandomSound only
 * reads that table, so the four subclasses differ in nothing but their selector.
 */
namespace Voxmoor.Model.Audio;

public interface IMobsManagedAudio : IManagedAudio<MobType>
{
    /// <summary>None for kinds that make no such sound.</summary>
    AudioData? GetRandomSound(MobType mobType);
}

public interface IMobIdleAudio : IMobsManagedAudio;

public interface IMobHurtAudio : IMobsManagedAudio;

public interface IMobDieAudio : IMobsManagedAudio;

public interface IMobAttackAudio : IMobsManagedAudio;

/// <summary>The sounds that one occasion has for all kinds of mobs.</summary>
public abstract class MobsManagedAudio : ManagedAudio<MobType>, IMobsManagedAudio
{
    protected MobsManagedAudio(Func<MobSounds, MobSound?> occasion) : base(new MobTypeComparer())
    {
        foreach (var sounds in MobSounds.All)
        {
            // A null from the selector leaves these kinds out of the table, which is why
            // GetRandomSound gives null for them.
            if (occasion(sounds) is not { } sound)
                continue;
            Add(sounds.Grown, sound, AudioSettings.DefaultVariable);
            // High applies only if the sound has no pitch of its own; one that does sounds the
            // same for grown and young.
            Add(sounds.Young, sound, MobSounds.High);
        }
    }

    public AudioData? GetRandomSound(MobType mobType) =>
        AudioClipContainers.TryGetValue(mobType, out var container) ? container.RandomClipWithSettings : null;

    private void Add(MobType[] kinds, MobSound sound, AudioSettings pitch)
    {
        // The indexer overwrites, so a kind listed twice keeps the later sound.
        foreach (var kind in kinds)
            AudioClipContainers[kind] = MobSpecificAudio.Clips(sound.Path, sound.Count, preload: false, sound.Pitch ?? pitch);
    }
}

public class MobIdleAudio() : MobsManagedAudio(static sounds => sounds.Idle), IMobIdleAudio;

public class MobHurtAudio() : MobsManagedAudio(static sounds => sounds.Hurt), IMobHurtAudio;

public class MobDieAudio() : MobsManagedAudio(static sounds => sounds.Die), IMobDieAudio;

public class MobAttackAudio() : MobsManagedAudio(static sounds => sounds.Attack), IMobAttackAudio;

public sealed class MobTypeComparer : IEqualityComparer<MobType>
{
    public bool Equals(MobType x, MobType y) => (int)x == (int)y;

    public int GetHashCode(MobType obj) => (int)obj;
}
