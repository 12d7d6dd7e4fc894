using GameEngine.Audio;

namespace Voxmoor.Model.Audio;

/// <summary>Sounds by a key.</summary>
public interface IManagedAudio<in T>
{
    /// <param name="canLoad">False: only what is loaded already.</param>
    AudioClip? GetAudioClip(T key, bool canLoad);

    /// <summary>Forgets the clips; they are loaded again when they are needed.</summary>
    void UnloadResources();
}

public abstract class ManagedAudio<T>(IEqualityComparer<T>? comparer = null) : IManagedAudio<T> where T : notnull
{
    public Dictionary<T, AudioClipContainer> AudioClipContainers { get; } = new(comparer);

    public virtual AudioClip? GetAudioClip(T key, bool canLoad) =>
        AudioClipContainers.TryGetValue(key, out var container) && (canLoad || container.Ready) ? container.RandomClip : null;

    public virtual void UnloadResources()
    {
        foreach (var container in AudioClipContainers.Values)
            container.Unload();
    }
}
