namespace Voxmoor.Model.Audio;

public interface IMobsManagedAudio : IManagedAudio<MobType>
{
    /// <summary>None for kinds that make no such sound.</summary>
    AudioData? GetRandomSound(MobType mobType);
}

/// <summary>
/// The sounds that one occasion has for all kinds of mobs. A table lists rules: which kinds share which clips, and which of
/// them are young and so sound higher.
/// </summary>
public abstract class MobsManagedAudio() : ManagedAudio<MobType>(new MobTypeComparer()), IMobsManagedAudio
{
    protected static AudioSettings Young { get; } = new(1.3f, 1.7f);

    public AudioData? GetRandomSound(MobType mobType) =>
        AudioClipContainers.TryGetValue(mobType, out var container) ? container.RandomClipWithSettings : null;

    /// <summary>One clip, or with a count numbered clips of that name.</summary>
    protected void Add(string path, int count, AudioSettings settings, params ReadOnlySpan<MobType> kinds)
    {
        foreach (var kind in kinds)
            AudioClipContainers[kind] = Make(path, count, settings);
    }

    protected void Add(string path, params ReadOnlySpan<MobType> kinds) => Add(path, 0, AudioSettings.DefaultVariable, kinds);

    protected void Add(string path, int count, params ReadOnlySpan<MobType> kinds) =>
        Add(path, count, AudioSettings.DefaultVariable, kinds);

    protected void AddYoung(string path, params ReadOnlySpan<MobType> kinds) => Add(path, 0, Young, kinds);

    protected void AddYoung(string path, int count, params ReadOnlySpan<MobType> kinds) => Add(path, count, Young, kinds);

    /// <summary>Kinds that use one container together.</summary>
    protected void Share(string path, int count, AudioSettings settings, params ReadOnlySpan<MobType> kinds)
    {
        var container = Make(path, count, settings);
        foreach (var kind in kinds)
            AudioClipContainers[kind] = container;
    }

    private static AudioClipContainer Make(string path, int count, AudioSettings settings)
    {
        var cut = path.LastIndexOf('/');
        return count == 0
            ? new AudioClipContainer(path, settings: settings)
            : new AudioClipContainer(path[..cut], count, path[(cut + 1)..], settings: settings);
    }
}

public sealed class MobTypeComparer : IEqualityComparer<MobType>
{
    public bool Equals(MobType x, MobType y) => (int)x == (int)y;

    public int GetHashCode(MobType obj) => (int)obj;
}
